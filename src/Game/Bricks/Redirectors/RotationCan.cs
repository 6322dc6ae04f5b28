/*
 * While it is free of ice, the can turns each frame, and its trigger sends a ball on from the
 * centre towards the muzzle. Frozen, it stands upright as a solid block as wide as a cell.
 * OnFreeze and OnThaw switch angle, collider and sorting layer together, and isIce stops the
 * turning and shooting in between.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A slowly turning cannon: takes each ball in and shoots it where it points.</summary>
public sealed class RotationCan : Freezable, ICatchesBalls
{
    /// <summary>Of the trigger, and of the block of ice.</summary>
    static readonly Vector2 mouthful = new(0.5f), block = new(CellUnit.CellWidth);

    /// <summary>Degrees a second.</summary>
    public float Speed = 10;

    /// <summary>What turns, and its muzzle.</summary>
    public Node Achtor = null!, GunPos = null!;

    public BoxCollider collider2D = null!;

    bool isInit;
    float recordAngle;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.RotationCan, "rotation_can", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Trigger, Points = new(44, 0, BrickScoreType.None), Letters = [new('T')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var muzzle = brick.Picture.Node.Add(new Node("GunPos") { LocalPosition = new(0, 0.5f) });
        brick.Picture.SortingLayer = "above_brick";
        var can = brick.AddFreezable(new RotationCan { Achtor = brick.Picture, GunPos = muzzle, collider2D = brick.ColliderNode.Need<BoxCollider>() }, "rotation_can_ice");
        can.collider2D.Size = mouthful;
        brick.Add(new Recoil { Barrel = brick.Picture });
    }

    protected override void OnEnable()
    {
        // Only RecyleInPool clears the flag, so a can that is merely switched off and on keeps the
        // angle it has reached.
        if (!isInit)
            InitDir();
    }

    public void InitDir()
    {
        isInit = true;
        // The status counts quarter turns from upright: 1 points right, 2 down, 3 left, and any
        // other value up.
        Achtor.LocalAngle = unit.mStatus switch { 1 => -90, 2 => -180, 3 => 90, _ => 0 };
    }

    void RecyleInPool() => isInit = false;

    protected override void OnFrame()
    {
        if (!isIce && !GameHelper.Pausing())
            Achtor.LocalAngle -= Speed * Clock.Delta;
    }

    protected override void OnTriggerEnter(in Contact contact)
    {
        if (isIce || contact.Ball() is not { } ball || ball.ComesFrom(this) || BattleBase.Running is not { } battle)
            return;
        battle.hitBrickCount++;
        // The ball starts at the centre, inside the trigger. Passing this can as its source lets
        // the ComesFrom check above refuse it, or it could be shot again at once.
        ball.JumpTo(Achtor.Position, GunPos.Position - Achtor.Position, from: this);
        Get<Recoil>()?.Kick();
        GameSoundManager.instance.playSoundByLock("sound_brick_gun", 0.1f);
    }

    /// <summary>
    /// The right side of the tuple is read first, so recordAngle gets the angle from before it is
    /// set to 0.
    /// </summary>
    protected override void OnFreeze()
    {
        (recordAngle, Achtor.LocalAngle) = (Achtor.LocalAngle, 0);
        (collider2D.IsTrigger, collider2D.Size) = (false, block);
        sp.SortingLayer = "brick";
    }

    protected override void OnThaw()
    {
        // Turning goes on from where the ice stopped it.
        Achtor.LocalAngle = recordAngle;
        (collider2D.IsTrigger, collider2D.Size) = (true, mouthful);
        sp.SortingLayer = "above_brick";
    }
}
