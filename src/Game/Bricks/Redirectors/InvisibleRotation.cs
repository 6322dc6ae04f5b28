using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Sends each ball of a volley once where it points, and is gone after a number of volleys.</summary>
public sealed class InvisibleRotation : Component, ICatchesBalls
{
    /// <summary>What turns, and the point that says where to.</summary>
    public Node Achtor = null!, GunPos = null!;

    /// <summary>Volleys left.</summary>
    public int UnitValue;

    bool isInit;
    readonly List<int> ballids = [];
    CellUnit unit = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.InvisibleRotation, "redirector", Optional | Airy)
        {
            Shape = BrickShape.Own, KeepsSettings = true, Template = "60_InvisibleRotation/InvisibleRotationBrickInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var tip = brick.Picture.Node.Add(new Node("GunPos") { LocalPosition = new(0, 0.4f) });
        brick.ColliderNode.Add(new CircleCollider { Radius = 0.25f, IsTrigger = true });
        brick.Add(new InvisibleRotation { Achtor = brick.Picture, GunPos = tip });
        brick.Add(new Recoil { Barrel = brick.Picture });
    }

    protected override void OnCreate() => unit = Node.Need<CellUnit>();

    protected override void OnEnable()
    {
        ballids.Clear();
        if (!isInit)
            InitDir();
    }

    /// <summary>Once until it goes back to the pool.</summary>
    public void InitDir()
    {
        isInit = true;
        UnitValue = unit.GetCellUnitValue(CellUnitDataType.INVISIBLE_COUNT);
        unit.ShowFall = unit.GetCellUnitValue(CellUnitDataType.INVISIBLE_FALL) > 0;
        Achtor.LocalAngle = unit.mStatus;
    }

    /// <summary>Message: a volley begins.</summary>
    void WaitEnter()
    {
        UnitValue--;
        ballids.Clear();
    }

    /// <summary>Message: the volley is over.</summary>
    void EndWait()
    {
        if (UnitValue > 0)
            return;
        LevelManager.Instance.RemoveUnitFromBattleGrid(unit);
        ObjPoolManager.Instance.Recyle(Node, withCreatePool: true);
    }

    void RecyleInPool() => isInit = false;

    protected override void OnTriggerEnter(in Contact contact)
    {
        if (contact.Ball() is not { } ball || ballids.Contains(ball.Id))
            return;
        ballids.Add(ball.Id);
        ball.Head(GunPos.Position - Achtor.Position);
        Get<Recoil>()?.Kick();
        GameSoundManager.instance.playSoundByLock("sound_brick_gun", 0.1f);
    }
}
