using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// With one hit point left its arrows turn green and nothing hurts it. In the next turn it slides that way as far as it
/// can; then it is red, and the next hit destroys it. One that takes several hits until then counts them on its last lamp.
/// </summary>
public sealed class TrafficLight : BrickBehaviour
{
    const float slideTime = 1;

    /// <summary>Seconds from one lamp to the next.</summary>
    const float untilNextLamp = 0.07f;

    enum Signal { Waits, Goes, Stops }

    /// <summary>By the unit's status.</summary>
    static readonly (int Right, int Up, string Name)[] ways = [(0, 1, "up"), (1, 0, "right"), (0, -1, "down"), (-1, 0, "left")];

    /// <summary>One in each cell.</summary>
    readonly List<SpriteView> lamps = [];

    /// <summary>A lamp by signal.</summary>
    Sprite[] looks = [];

    /// <summary>The lamp behind the hit points.</summary>
    Sprite counting = null!;

    PicNumberTxt counter = null!;

    Signal signal, before;
    float changedAt = float.NegativeInfinity;
    bool isInMove;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Light(BrickType.TrafficLight2x1, 88, 2, 1), Light(BrickType.TrafficLight3x1, 89, 3, 1),
        Light(BrickType.TrafficLight4x1, 90, 4, 1), Light(BrickType.TrafficLight5x1, 91, 5, 1),
        Light(BrickType.TrafficLight1x2, 92, 1, 2), Light(BrickType.TrafficLight1x3, 93, 1, 3),
        Light(BrickType.TrafficLight1x4, 94, 1, 4), Light(BrickType.TrafficLight1x5, 95, 1, 5),
    ];

    static BrickKind Light(BrickType type, int scoreId, int columns, int rows) =>
        new(type, $"traffic_light_{columns}x{rows}", KeepsItsRow | Incurable | Moves)
        {
            Size = (columns, rows), Points = new(scoreId, 500), Rank = 40000, Burst = "lamps",
            Letters = [new('^', Hits: 2), new('>', Hits: 2, Status: 1), new('v', Hits: 2, Status: 2), new('<', Hits: 2, Status: 3)],
            Template = $"52_Traffic_Light/TrafficLight{columns}x{rows}/TrafficLightInBattle{columns}x{rows}", Parts = Build,
        };

    static void Build(BrickTemplate brick)
    {
        var light = new TrafficLight { counter = brick.AddCounter(32, 40), counting = BrickTemplate.Art("traffic_count") };
        for (var row = 0; row < brick.Kind.Rows; row++)
            for (var column = 0; column < brick.Kind.Columns; column++)
            {
                var lamp = brick.AddDetail("traffic_up_off", "Lamp");
                lamp.Node.LocalPosition = new Vector2(column + 0.5f, row + 0.5f) * CellUnit.CellWidth - brick.Center + new Vector2(0, 0.02f);
                light.lamps.Add(lamp);
            }
        var length = Math.Max(brick.Kind.Columns, brick.Kind.Rows);
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.12f / length, Tilt = 4f / length });
        brick.Add(new Glide());
        brick.Add(light);
    }

    (int Right, int Up, string Name) Way => ways[Math.Clamp(unit.mStatus, 0, ways.Length - 1)];

    public override int Taken(int taken, HarmType type) => type == HarmType.BigBomb ? taken : Math.Min(taken, 1);

    /// <summary>Not while it moves, nor for its last hit point when something else is on its way.</summary>
    public override bool IsWorthHitting => !brick.NoEnemy && !(brick.willReduceHp > 0 && brick.hp - brick.willReduceHp == 1);

    /// <summary>Row by row from the lower left.</summary>
    public override int MissileOrder(int order)
    {
        var (column, row) = unit.GetMainCell()?.ToPoint() ?? default;
        return order - column - 20 * row;
    }

    protected override void OnEnable()
    {
        looks = [BrickTemplate.Art($"traffic_{Way.Name}_off"), BrickTemplate.Art($"traffic_{Way.Name}_on"), BrickTemplate.Art("traffic_red")];
        if (isInMove)
            TurnOff();
        Show();
    }

    /// <summary>Message: it has lost hit points.</summary>
    void DoReduceHp()
    {
        if (brick.hp != 1 || signal != Signal.Waits)
            return;
        brick.NoEnemy = true;
        brick.willReduceHp = 0;
        Change(Signal.Goes);
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (signal != Signal.Goes || unit.GetMainCell() is not { } start)
            return;
        if (FindGoal(start) is var goal && goal == start)
        {
            TurnOff();
            return;
        }
        isInMove = true;
        GameSoundManager.instance.playSoundByLock("sound_brick_slide", 0.2f);
        Node.Need<Glide>().To(goal, slideTime, Ease.OutQuad, TurnOff);
    }

    GridCell FindGoal(GridCell start)
    {
        var (right, up, _) = Way;
        var grid = unit.MyGrid;
        var lowest = up < 0 ? grid.GetMostDownRowNumWithUnit() : 0;
        // The last row below the one where new bricks enter; the first step may lead beyond it.
        var highest = grid.RowCount - 3;
        var goal = start;
        while (goal.Neighbour(right, up) is { } next && LevelManager.Instance.HasRoom(unit, next))
        {
            var (bottom, top) = (next.ToPoint().Y, next.ToPoint().Y + unit.RowCount - 1);
            if (bottom < lowest || up > 0 && goal != start && top > highest)
                break;
            goal = next;
        }
        return goal;
    }

    void TurnOff()
    {
        isInMove = brick.NoEnemy = false;
        Change(Signal.Stops);
    }

    void Change(Signal to)
    {
        (before, signal, changedAt) = (signal, to, Clock.Now);
        GameSoundManager.instance.playSoundByLock("sound_brick_traffic", 0.2f);
    }

    protected override void OnFrame() => Show();

    /// <summary>Lamps change one after another, with a jump. Green arrows push the way they will go.</summary>
    void Show()
    {
        var (right, up, _) = Way;
        var isCounting = counter.Node.Active = signal == Signal.Waits && brick.hp > 2;
        for (var i = 0; i < lamps.Count; i++)
        {
            var place = right + up < 0 ? lamps.Count - 1 - i : i;
            var since = Clock.Now - changedAt - place * untilNextLamp;
            var lamp = lamps[i];
            lamp.Sprite = looks[(int)(since < 0 ? before : signal)];
            if (isCounting && place == 0)
                (lamp.Sprite, counter.Node.LocalPosition) = (counting, lamp.Node.LocalPosition);
            lamp.Node.Zoom = since is > 0 and < 0.25f ? 1 + 0.3f * MathF.Sin(MathF.PI * since / 0.25f) : 1;
            lamp.Glow = signal == Signal.Goes && since > 0 ? 0.25f * MathF.Max(0, MathF.Sin(Clock.Now * 6 - place)) : 0;
        }
    }

    void RecyleInPool()
    {
        (signal, before, changedAt) = (Signal.Waits, Signal.Waits, float.NegativeInfinity);
        isInMove = brick.NoEnemy = false;
    }
}
