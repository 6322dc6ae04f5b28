/*
 * Defines the washer, a brick of two by two cells that shows its damage in three steps and throws
 * up to three bubbles. Each hit reaches DoReduceHp, which turns the share of lost hit points into
 * a number of visible effects. Fill names the cells and hit points of the bubbles, and Shoot draws
 * their flight. The flag _init ties the fresh look to one use of the pooled object: OnEnable sets
 * it and RecyleInPool clears it.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws three soap bubbles. One sees how far it is broken; where that takes many hits, it has a number as well.</summary>
public sealed class Washer : Spawner
{
    const int bubbles = 3, manyHits = 13;

    public int InitBubbleHp = 50;

    /// <summary>Cracks and suds, from little harm to much.</summary>
    public Node[] Effects = [];

    PicNumberTxt counter = null!;

    /// <summary>The look belongs to this use of the object.</summary>
    bool _init;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Washer, "washer", HoldsAim | InLayers | FixedHits | StaysLonger)
        {
            Size = (2, 2), Points = new(49, 1500), Rank = 60000, Letters = [new('W', Hits: 12)], OwnHits = new(2),
            Holds = new(WinConditonType.Bubble, static _ => bubbles), Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var washer = new Washer { Effects = [.. Enumerable.Range(1, 3).Select(harm => brick.AddDetail($"washer_damage_{harm}", "Damage" + harm).Node)] };
        Build(brick, washer, "washer_open", 0);
        washer.counter = brick.AddCounter(42, 80);
        washer.counter.Node.LocalPosition = new(0, -0.13f);
    }

    protected override float OpenTime => 0;

    protected override string Sound => "sound_brick_washer";

    protected override void OnEnable()
    {
        // Being enabled again during the same use must not wipe the damage already shown.
        if (_init)
            return;
        _init = true;
        ShowHarm(0);
    }

    protected override void OnFrame() => counter.Node.Active = !brick.isDie && brick.MaxHp >= manyHits;

    /// <summary>Message: it was hit.</summary>
    void DoReduceHp()
    {
        // Any loss shows at least the first step, because it is rounded up: of 12 hit points, 9
        // left gives 0.25 * 3 = 0.75, so 1, and 3 left gives 2.25, so 3. A maximum of 0 counts as
        // unharmed and avoids the division.
        var left = brick.MaxHp == 0 ? 1 : Math.Clamp((float)brick.hp / brick.MaxHp, 0, 1);
        ShowHarm((int)MathF.Ceiling((1 - left) * Effects.Length));
    }

    void ShowHarm(int harm)
    {
        for (var i = 0; i < Effects.Length; i++)
            Effects[i].Active = i < harm;
    }

    protected override IEnumerable<(BrickType, int, int)> Fill()
    {
        // This may find fewer than three cells. The washer's own cells fill the gap, but only
        // those in row 2 or higher, so there can still be fewer bubbles.
        var cells = Thrown.KeepCells(bubbles);
        // On a full field they take its own place.
        cells.AddRange(unit.cells.Select(static cell => cell.Index)
            .Where(static cell => Thrown.Field.IndexToPoint(cell).Y >= Thrown.LowestRow).Take(bubbles - cells.Count));
        return cells.Select(cell => (BrickType.Bubble, cell, BubbleHp));
    }

    int BubbleHp
    {
        get
        {
            var data = unit.ToCellUnitData(force: true);
            var playerClass = (int)PlayerInfoManager.instance.GetCurPlayerLevelEnum();
            // A seed is a percentage of InitBubbleHp for the player's class, rounded down: 75
            // gives 37 of 50.
            return data.IsHpSeed() ? (int)MathF.Floor(data.GetHpSeedValue(playerClass) / 100f * InitBubbleHp) : InitBubbleHp;
        }
    }

    protected override void Shoot(Vector2 from, Vector2 to, Sprite what) => GameEffectManager.instance.ShootBubble(from, to, FlyDelay);

    void RecyleInPool() => _init = false;
}
