using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Only what is stronger than a ball knocks it over. In the next turn it opens, and must be beaten again.</summary>
public sealed class Chicken : BrickBehaviour
{
    const int sits = 0, lies = 1, isOpen = 2;

    public int curStatus;

    /// <summary>By status.</summary>
    public Sprite[] Looks = [];

    public SpriteView Sp = null!;
    public Node Txt = null!, collider = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Chicken, "chicken", Numbered | BallProof)
        {
            Points = new(98, 500), Burst = "feathers", Collects = WinConditonType.Chicken, Template = "55_Chicken/ChickBrickInBattle",
            Letters = [new('N', Strength: 0.4f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Chicken
        {
            Looks = [brick.Picture.Sprite!, BrickTemplate.Art("chicken_hit"), BrickTemplate.Art("chicken_open")],
            Sp = brick.Picture, Txt = brick.Number!, collider = brick.ColliderNode,
        });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.03f, Softness = 0.1f, Tilt = 8 });
    }

    protected override void OnEnable()
    {
        collider.Active = true;
        Show();
    }

    public override int Taken(int taken, HarmType type) => brick.NoEnemy ? 0 : curStatus == sits ? BrickBase.SureKill : taken;

    public override bool IsWorthHitting => !brick.NoEnemy;

    public override int MissileOrder(int order) => curStatus == sits ? 28000 + order : order;

    /// <summary>Message: it lost hit points; the first time it gets them back.</summary>
    void DoReduceHp()
    {
        if (curStatus != sits || brick.hp > 0)
            return;
        brick.hp = brick.MaxHp;
        Become(lies);
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn() => Open();

    /// <summary>Message: after a loss the rows went up again.</summary>
    void RelifeMoveUp() => Open();

    void Open()
    {
        if (curStatus == lies)
            Become(isOpen);
    }

    void Become(int status)
    {
        curStatus = status;
        Show();
        GameSoundManager.instance.playSoundByLock("sound_brick_chicken", 0.1f);
    }

    void Show()
    {
        Sp.Sprite = Looks[curStatus];
        Txt.Active = brick.BallT = curStatus == isOpen;
        brick.NoEnemy = curStatus == lies;
    }

    void RecyleInPool() => curStatus = sits;
}
