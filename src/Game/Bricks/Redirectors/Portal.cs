using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// A ball that flies into an entrance comes out of the portal that it leads to, just as fast. Through an exit it
/// flies on.
/// </summary>
public sealed class Portal : Component, ICatchesBalls
{
    const int isExit = 1;
    const float glowTime = 0.1f;

    /// <summary>Degrees a second, at rest and while balls pass.</summary>
    const float slow = 70, fast = 620;

    static readonly Tone[] tones = [Tone.Blue, Tone.Yellow, Tone.Green, Tone.Red, Tone.Purple];

    /// <summary>The look in each pair's colour.</summary>
    public Sprite[] Entrances = [], Exits = [];

    public SpriteView Ring = null!, Whirl = null!;
    public UseGlow Glow = null!;

    /// <summary>Where balls come out.</summary>
    public Node center = null!;

    CellUnit unit = null!;
    Tone tone = tones[0];

    float lastRing;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Portal, "portal_in_blue", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Own, Points = new(53, 0, BrickScoreType.None), Burst = "bubble", Letters = [new('('), new(')', Status: 1)],
            Parts = Build, Tie = Pair,
        },
    ];

    /// <summary>Each entrance leads to the exit that was drawn in the same order.</summary>
    static void Pair(CellUnitData portal, LevelData level)
    {
        if (portal.GetCellUnitValue(CellUnitDataType.LINKID) >= 0)
            return;
        var ways = level.list.Where(static unit => unit.Kind.Type == BrickType.Portal).ToLookup(static unit => unit.Status == isExit);
        var order = ways[portal.Status == isExit].TakeWhile(unit => unit != portal).Count();
        if (ways[portal.Status != isExit].ElementAtOrDefault(order) is { } partner)
            portal.list.Add(new(CellUnitDataType.LINKID, partner.Id));
    }

    static void Build(BrickTemplate brick)
    {
        var whirl = brick.AddDetail("portal_whirl", "Whirl");
        var light = brick.AddDetail("../Sparks/glow", "Glow");
        light.Size = new(1.3f);
        // Only the hole: a ball should be seen to vanish in it.
        brick.ColliderNode.Add(new CircleCollider { Radius = 0.2f, IsTrigger = true });
        brick.Add(new Portal
        {
            Ring = brick.Picture, Whirl = whirl, Glow = brick.Add(new UseGlow { Light = light, Strength = 0.45f }), center = brick.ColliderNode,
            Entrances = [.. tones.Select(static tone => BrickTemplate.Art("portal_in_" + tone.Name))],
            Exits = [.. tones.Select(static tone => BrickTemplate.Art("portal_out_" + tone.Name))],
        });
    }

    protected override void OnCreate() => unit = Node.Need<CellUnit>();

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.StatusChange, statusChange);
        lastRing = 0;
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.StatusChange, statusChange);

    protected override void OnStart() => toggle();

    void statusChange(EventArgsBase? args)
    {
        if (args is TEventArgs<Node> { Data: var changed } && changed == Node)
            toggle();
    }

    /// <summary>Shows what it is, in the colour of its pair.</summary>
    public void toggle()
    {
        var colour = PairNumber() % tones.Length;
        tone = tones[colour];
        Ring.Sprite = (unit.mStatus == isExit ? Exits : Entrances)[colour];
        Whirl.Color = unit.mStatus == isExit ? tone.Dark : tone.Light;
        Whirl.FlipX = unit.mStatus == isExit;
        Glow.Light.Color = tone.Light;
    }

    protected override void OnFrame() => Whirl.Node.LocalAngle += (slow + (fast - slow) * Glow.Heat) * Clock.Delta;

    /// <summary>Where an entrance leads.</summary>
    Portal? Other => unit.mStatus == isExit ? null : unit.MyGrid.GetUnitByLinkId(unit)?.Get<Portal>();

    public bool CatchesBalls => Other is not null;

    protected override void OnTriggerEnter(in Contact contact)
    {
        if (contact.Ball() is not { } ball || ball.ComesFrom(this) || Other is not { } other)
            return;
        ball.JumpTo(other.center.Position, ball.mRigidbody2D.Velocity, from: other);
        Glow.activeKeepTime += glowTime;
        other.Glow.activeKeepTime += glowTime;
        other.ShowRing();
    }

    void ShowRing()
    {
        if (Clock.Now < lastRing + glowTime)
            return;
        lastRing = Clock.Now;
        GameEffectManager.instance.PlayEffectLego("52_Portal_fx", center.Position, tone.Light);
        GameSoundManager.instance.playSoundByLock("sound_brick_portal", 0.12f);
    }

    /// <summary>Counts the pairs of the whole level, so that each keeps its colour.</summary>
    int PairNumber()
    {
        var levels = LevelManager.Instance;
        return levels.battleLevelController.levelGrid.unitList.Concat(levels.levelController.levelGrid.unitList)
            .Where(static other => other.UnitPrefabKey == BrickType.Portal).Select(PairOf).Where(pair => pair < PairOf(unit)).Distinct().Count();
    }

    static int PairOf(CellUnit portal) =>
        Math.Min(portal.GetCellUnitValue(CellUnitDataType.ID), portal.GetCellUnitValue(CellUnitDataType.LINKID));
}
