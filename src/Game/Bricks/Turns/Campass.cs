/*
 * Lets balls hurt a compass only on the side that its needle shows. Balls do no damage by
 * themselves; OnHit compares the touched point with mDir and takes the hit point itself. Init sets
 * the direction from the status, Change turns it on by a quarter, and both call Show to bring
 * picture and mark into line. While it is frozen, the marks are hidden and OnHit does nothing.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A compass: balls hurt it only on the side to which its needle points. That turns with each turn.</summary>
public sealed class Campass : Alternating, IHitPart
{
    /// <summary>
    /// The order is clockwise and must stay so: Change steps through it, Mark computes angles from
    /// it, and the pictures and marks are indexed by it.
    /// </summary>
    public enum EDir { East, South, West, North }

    const float turnTime = 0.35f;

    /// <summary>The directions of the statuses 0 to 3.</summary>
    static readonly EDir[] directions = [EDir.North, EDir.East, EDir.South, EDir.West];

    public EDir mDir;

    /// <summary>By direction: the compass, and the mark beside which balls must hit.</summary>
    public Sprite[] sprites = [];
    /// <summary>
    /// Filled in the order of EDir, as sprites is, because Show uses the same index for both.
    /// </summary>
    public Node[] effects = [];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Campass, "compass_north", Numbered | BallProof | SnowTarget)
        {
            Points = new(48, 2500), Collects = WinConditonType.Pointer, Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var marks = brick.AddNode("Marks");
        brick.AddFreezable(new Campass
        {
            sprites = [.. Enum.GetNames<EDir>().Select(static name => BrickTemplate.Art("compass_" + name.ToLowerInvariant()))],
            effects = [.. Enum.GetValues<EDir>().Select(direction => marks.Add(Mark(direction)))],
        }, "compass_ice");
        brick.Brick.centerObj = brick.ColliderNode;
        // Below the needle.
        brick.Number!.Size = 32;
        brick.Number.Node.LocalPosition = brick.Center - new Vector2(0, 0.27f);
    }

    static Node Mark(EDir direction)
    {
        // The arrow sits above the middle, and turning its parent carries it to its side: East is
        // 0 and gives -90, to the right; South gives -180, below; North gives -360, above again.
        var angle = -90 * ((int)direction + 1);
        var arrow = new SpriteView(BrickTemplate.Art("compass_arrow")) { SortingLayer = "above_brick" };
        return new Node(direction.ToString(), new Animator(new Animation("wait", 0.8f)
            .Shift("Arrow", Ease.InOutSine, (0, new(0, 0.05f)), (0.4f, default), (0.8f, new(0, 0.05f))).Loop()))
        {
            LocalAngle = angle, Active = false,
        }.With(new Node("Arrow", arrow) { LocalPosition = new(0, 0.44f), Zoom = 0.7f });
    }

    protected override void Init()
    {
        // A status outside the table keeps the direction and picture as they are.
        if (unit.mStatus >= directions.Length)
            return;
        mDir = directions[unit.mStatus];
        Show();
    }

    protected override void Change()
    {
        // Wraps round: North is 3, and (3 + 1) % 4 = 0 is East.
        mDir = (EDir)(((int)mDir + 1) % 4);
        Show();
        // The needle comes from where it pointed.
        sp.Node.LocalAngle = 90;
        // The new picture is already in place. Turned by 90, an east needle looks north, and from
        // there it swings to 0.
        sp.Node.TurnTo(0, turnTime).With(Ease.OutBack);
        GameSoundManager.instance.playSoundByLock("sound_brick_switch", 0.2f);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // A turn that was cut short would otherwise leave the needle askew.
        sp.Node.LocalAngle = 0;
    }

    public void OnHit(in Contact contact)
    {
        if (isIce)
            return;
        // Points from the middle to the touched spot, so its angle tells the side.
        var way = contact.Point - Node.Need<BrickBase>().CenterPos();
        // The corners are shared out without overlap: exactly 45 and -45 count as east, 135 and
        // -135 as west.
        if (IsOnSide(mDir, MathUtils.Vector2ToDegree(way)))
            Node.Need<BrickBase>().ReduceHpWithOutCheck(1);
    }

    /// <param name="angle">Of the touched point as seen from the middle: 0 is east, 90 north.</param>
    public static bool IsOnSide(EDir side, float angle) => side switch
    {
        EDir.East => MathF.Abs(angle) <= 45,
        EDir.South => angle is > -135 and < -45,
        EDir.West => MathF.Abs(angle) >= 135,
        _ => angle is > 45 and < 135,
    };

    void Show()
    {
        sp.Sprite = sprites[(int)mDir];
        for (var i = 0; i < effects.Length; i++)
            effects[i].Active = i == (int)mDir;
    }

    protected override void OnFreeze()
    {
        foreach (var effect in effects)
            effect.Active = false;
    }

    /// <summary>
    /// Show takes the mark from mDir again, as OnFreeze has switched them all off.
    /// </summary>
    protected override void OnThaw() => Show();
}
