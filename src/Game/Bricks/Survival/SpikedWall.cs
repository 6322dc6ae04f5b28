using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Steps forward in one turn and back in the next. The rabbit must not be where it steps forward.</summary>
public sealed class SpikedWall : BrickBehaviour
{
    const float stepTime = 0.2f;

    /// <summary>By <see cref="Direction"/>: the picture's name, and where the number has room beside the face.</summary>
    static readonly (string Name, Vector2 Number)[] looks =
        [("up", new(0, -0.21f)), ("down", new(0, -0.03f)), ("left", new(0.09f, -0.14f)), ("right", new(-0.09f, -0.14f))];

    bool _isReverse;

    /// <summary>It goes back in its next turn.</summary>
    internal bool IsOut => _isReverse;

    Direction faces => (Direction)Math.Clamp(unit.mStatus, 0, looks.Length - 1);

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SpikedWall, "spiked_wall_up", Numbered | Optional)
        {
            Burst = "spikes", Template = "65_SpikedWall/SpikedWallInBattle", Parts = Build,
            Letters = [Letter('^', Direction.Up), Letter('_', Direction.Down), Letter('{', Direction.Left), Letter('}', Direction.Right)],
        },
    ];

    static BrickLetter Letter(char letter, Direction faces) => new(letter, Hits: 15, Status: (int)faces);

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.1f, Tilt = 4 });
        brick.Add(new Glide());
        brick.Add(new SpikedWall());
    }

    protected override void OnEnable()
    {
        unit.StandDie = faces == Direction.Up;
        brick.PicNumber!.Node.LocalPosition = CellUnit.GetOffset(1, 1) + looks[(int)faces].Number;
        Show();
    }

    /// <summary>Until it has stepped back it sleeps.</summary>
    void Show() => brick.Sp!.Sprite = BrickTemplate.Art($"spiked_wall_{looks[(int)faces].Name}{(_isReverse ? "_back" : "")}");

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (unit.GetMainCell()?.Neighbour(_isReverse ? Opposite(faces) : faces) is not { } next)
            return;
        var kills = !_isReverse && IsDeadlyStep(next);
        if (!kills && !LevelManager.Instance.HasRoom(unit, next))
            return;
        GameSoundManager.instance.playSoundByLock("sound_brick_spikes", 0.1f);
        var glide = Node.Need<Glide>();
        if (kills)
        {
            // Half a step throws the rabbit over.
            var (from, to) = (Node.Position, (Node.Position + next.Node.Position) / 2);
            glide.Along(share => Vector2.Lerp(from, to, Ease.InQuad.At(share)), stepTime,
                static () => EventManager.Instance.DispatchEvent(OZKEvent.EventType.Survival_Game_Rabbit_Die));
            return;
        }
        _isReverse = !_isReverse;
        glide.To(next, stepTime, Ease.InQuad, Show);
    }

    /// <summary>The rabbit stands there, or would stand on the spikes.</summary>
    bool IsDeadlyStep(GridCell next) =>
        (next.Unit is null && faces == Direction.Up ? next.GetUpCell()?.Unit : next.Unit)?.UnitPrefabKey == BrickType.Rabbit;

    internal static Direction Opposite(Direction direction) => direction switch
    {
        Direction.Up => Direction.Down,
        Direction.Down => Direction.Up,
        Direction.Left => Direction.Right,
        _ => Direction.Left,
    };

    void RecyleInPool() => _isReverse = false;
}
