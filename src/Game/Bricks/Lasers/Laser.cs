/*
 * A ball leaving the trigger harms a row, a column or both at once; the beams are only a picture
 * drawn after that. Build gives the three kinds the same parts but leaves the fields of a
 * direction that is not fired null, and Aim and Blink skip a direction by that. OnTriggerExit does
 * the harm, sets isWork and calls ShowBeams, which starts Blink. EndWait looks at isWork when the
 * volley is over and removes the brick only if it has fired.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Each ball that flies through it fires its beams. Having fired, it is gone after the volley.</summary>
public sealed class Laser : Component
{
    public enum LaserType { Cross, Horizontal, Vertical }

    /// <summary>How wide the beam and its inner line are, frame by frame.</summary>
    static readonly (float Beam, float Core)[] widths = [(0.15f, 0), (0.22f, 0), (0.29f, 0.06f), (0.36f, 0.12f)];

    public LaserType LType;

    /// <summary>Each beam and its inner line, and what stays in the air.</summary>
    public LineView? HLaser, HLaser1, VLaser, VLaser1;
    /// <summary>
    /// Null, like the lines, for a direction that this kind does not fire.
    /// </summary>
    public BeamGlow? HGlow, VGlow;

    public Node ActiveEffect = null!;

    /// <summary>How far a beam ends inside the field's rim.</summary>
    public float offsetL = 0.1f;

    /// <summary>It has fired in this volley.</summary>
    public bool isWork;

    /// <summary>
    /// Held from the start of a blink until HideBeams. Balls that pass meanwhile still do harm and
    /// aim the beams, but start no second blink and no sound.
    /// </summary>
    bool laserBlinkLock;
    CellUnit unit = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.LaserHorizontal, "laser_horizontal", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Trigger, Points = new(35, 0, BrickScoreType.None), Letters = [new('-')], Parts = Build,
        },
        new(BrickType.LaserVertical, "laser_vertical", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Trigger, Points = new(36, 0, BrickScoreType.None), Letters = [new('|')], Parts = Build,
        },
        new(BrickType.LaserCross, "laser_cross", Optional | Airy)
        {
            Shape = BrickShape.Trigger, Points = new(37, 0, BrickScoreType.None), Letters = [new('+')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var laser = brick.Add(new Laser
        {
            LType = brick.Kind.Type switch
            {
                BrickType.LaserHorizontal => LaserType.Horizontal,
                BrickType.LaserVertical => LaserType.Vertical,
                _ => LaserType.Cross,
            },
        });
        // The two tests exclude the opposite kind instead of naming their own, so a cross passes
        // both and gets two beams, while the other kinds get one.
        if (laser.LType != LaserType.Vertical)
            (laser.HLaser, laser.HLaser1, laser.HGlow) = AddBeam(brick, "Horizontal");
        if (laser.LType != LaserType.Horizontal)
            (laser.VLaser, laser.VLaser1, laser.VGlow) = AddBeam(brick, "Vertical");
        var active = brick.AddPicture("laser_active", "ActiveEffect");
        (active.SortingLayer, active.Node.Zoom, laser.ActiveEffect) = ("above_brick", 1.5f, active);
    }

    static (LineView, LineView, BeamGlow) AddBeam(BrickTemplate brick, string name)
    {
        var beam = new LineView { SortingLayer = "above_brick", IsInWorld = true, Color = Color.Hex("#FF4A5E") };
        var core = new LineView { SortingLayer = "above_brick", IsInWorld = true };
        // The core hangs below the beam's node, so switching the beam off hides both. The glow
        // gets a node of its own and does not go dark with the beam.
        brick.AddNode(name).With(new Node("Beam", beam).With(new Node("Core", core)));
        return (beam, core, BeamGlow.AddTo(brick.AddNode(name + "Glow")));
    }

    protected override void OnEnable()
    {
        // A brick that is enabled again starts as unfired, or a shot from its earlier use would
        // remove it at the next EndWait.
        isWork = false;
        HideBeams();
    }

    protected override void OnStart() => unit = Node.Need<CellUnit>();

    /// <summary>
    /// Works when the ball leaves, not when it enters, and once for each exit: three balls through
    /// a cross do three harms of 1 to the row and three to the column. Without a running battle, or
    /// for a contact that is no ball, nothing happens and isWork stays as it was.
    /// </summary>
    protected override void OnTriggerExit(in Contact contact)
    {
        if (contact.Ball() is null || BattleBase.Running is not { } battle)
            return;
        battle.hitBrickCount++;
        if (LType != LaserType.Vertical)
            battle.DoHarmHorizontal(1, unit, HarmType.Laser, 0);
        if (LType != LaserType.Horizontal)
            battle.DoHarmVertical(1, unit, HarmType.Laser, 0);
        isWork = true;
        ShowBeams();
    }

    /// <summary>Message: the volley is over.</summary>
    void EndWait()
    {
        if (isWork)
            Node.Need<BrickBase>().ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    void ShowBeams()
    {
        // Aiming comes before the lock is tested, so a ball that passes during a blink still
        // renews the ends of the lines being shown.
        Aim(HLaser, HLaser1, Direction.Left, Direction.Right);
        Aim(VLaser, VLaser1, Direction.Down, Direction.Up);
        // An inactive node starts no blink and leaves the lock open.
        if (laserBlinkLock || !Node.IsActive)
            return;
        laserBlinkLock = true;
        GameSoundManager.instance.playSoundByLock("sound_brick_laser", 0.15f);
        Run(Blink());
    }

    void Aim(LineView? beam, LineView? core, Direction from, Direction to)
    {
        if (beam is null)
            return;
        // Beam and core share these ends and differ only in width. Each end is worked out from the
        // unit in its own direction, so the brick need not be in the middle of the beam.
        ReadOnlySpan<Vector2> ends = [Beam.End(unit, from, offsetL), Beam.End(unit, to, offsetL)];
        beam.SetPoints(ends);
        core?.SetPoints(ends);
    }

    IEnumerator<Wait> Blink()
    {
        // The directions take turns: for a cross the horizontal beam widens over four frames, then
        // the vertical one over four more. The first stays at its last width of 0.36 until
        // HideBeams ends both together.
        foreach (var (beam, core, glow) in new[] { (HLaser, HLaser1, HGlow), (VLaser, VLaser1, VGlow) })
        {
            if (beam is null || core is null)
                continue;
            beam.Node.Active = ActiveEffect.Active = true;
            // The glow takes its ends from the points that Aim has set, so Aim has to run before
            // the blink starts.
            glow?.Flash(beam.Points[0], beam.Points[1]);
            foreach (var width in widths)
            {
                (beam.Width, core.Width) = width;
                yield return Wait.Frame;
            }
        }
        HideBeams();
    }

    void HideBeams()
    {
        foreach (var beam in new[] { HLaser, VLaser })
            if (beam is not null)
                beam.Node.Active = false;
        // Opens the lock as well as hiding the effect. As OnEnable comes through here, a blink
        // that was cut short cannot keep the brick from blinking in its next use.
        ActiveEffect.Active = laserBlinkLock = false;
    }
}
