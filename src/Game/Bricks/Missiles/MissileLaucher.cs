using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// Holds several rockets, as many as its unit's status says. Whenever its hit points are used up it fires one and is
/// whole again; with the last one it dies.
/// </summary>
public sealed class MissileLaucher : Component
{
    const float openTime = 0.5f, closeTime = 0.5f, restTime = 1, lastDelay = 2;

    /// <summary>One for each rocket that is left, at the end of the row.</summary>
    public List<Node> Lights = [];

    /// <summary>The hit points, hidden while it fires.</summary>
    public Node Txt = null!;

    public int ShootMissileNum;
    public int slotNum = 6;

    bool isInit;
    CellUnit cellUnit = null!;
    BrickBase mBrick = null!;
    Animator animator = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.MissileLauncher2x2, "missile_launcher", Numbered | TargetForPlayer)
        {
            Size = (2, 2), Points = new(97, 1500), Burst = "boom", Template = "54_MissileLauncher/MissileLauncherInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var launcher = brick.Add(new MissileLaucher { Txt = brick.Number! });
        (brick.Number!.Size, brick.Number.Node.LocalPosition) = (42, brick.Center + new Vector2(0, -0.27f));
        brick.AddDetail("missile_rocket", "Rocket").Node.LocalPosition = new(0, 0.28f);
        for (var slot = 0; slot < launcher.slotNum; slot++)
        {
            var light = brick.AddDetail("missile_launcher_light", "Light").Node;
            light.LocalPosition = new(slot * 0.2f - 0.5f, -0.53f);
            launcher.Lights.Add(light);
        }
        brick.Add(new Animator(
            new Animation("idle", 0.3f).Zoom("Sp/Rocket", Ease.OutBack, (0, 0.4f), (0.3f, 1)),
            new Animation("open", openTime)
                .Zoom("Sp/Rocket", Ease.InOutSine, (0, 1), (openTime - 0.01f, 1.5f), (openTime, 0))
                .Turn("Sp/Rocket", Ease.Linear, (0, 0), (0.1f, 6), (0.2f, -6), (0.3f, 6), (0.4f, -6), (0.5f, 0))));
    }

    protected override void OnCreate()
    {
        cellUnit = Node.Need<CellUnit>();
        mBrick = Node.Need<BrickBase>();
        animator = Node.Need<Animator>();
    }

    protected override void OnEnable()
    {
        Txt.Active = true;
        mBrick.NoEnemy = false;
        Run(SetUp());
    }

    /// <summary>The unit has its status by then.</summary>
    IEnumerator<Wait> SetUp()
    {
        yield return Wait.FixedStep;
        if (isInit)
            yield break;
        isInit = true;
        ShootMissileNum = 0;
        ShowLights();
    }

    /// <summary>Message: on its way back to the pool.</summary>
    void RecyleInPool()
    {
        isInit = mBrick.NoEnemy = false;
        ShootMissileNum = 0;
        Txt.Active = true;
    }

    /// <summary>Message: it has lost hit points, and gets new ones as long as it has rockets.</summary>
    void DoReduceHp()
    {
        var left = cellUnit.mStatus - ShootMissileNum;
        if (mBrick.hp > 0 || left <= 0)
            return;
        // The rocket belongs to this volley, even if all balls are home before it leaves.
        BattleBase.Running?.WaitCounterPlusThenMinus(openTime + 0.05f);
        ShootMissileNum++;
        animator.SetTrigger("open");
        ShowLights();
        if (left > 1)
        {
            mBrick.RecoverHpTo(mBrick.MaxHp);
            Run(Fire());
        }
        else
        {
            mBrick.RecoverHpTo(1);
            mBrick.ReduceHpDelay(BrickBase.SureKill, HarmType.Missile, lastDelay);
            Run(FireLast());
        }
    }

    IEnumerator<Wait> Fire()
    {
        foreach (var wait in FireLast())
            yield return wait;
        mBrick.NoEnemy = true;
        yield return Wait.Seconds(closeTime);
        mBrick.NoEnemy = false;
        Txt.Active = true;
        yield return Wait.Seconds(restTime);
        animator.SetTrigger("idle");
    }

    IEnumerator<Wait> FireLast()
    {
        mBrick.NoEnemy = true;
        Txt.Active = false;
        yield return Wait.Seconds(openTime);
        if (BattleBase.Running is { } battle)
            Rockets.Fire(battle, cellUnit, GameEffectManager.instance.ShootLaucherRocket);
        mBrick.NoEnemy = false;
    }

    void ShowLights()
    {
        var left = cellUnit.mStatus - ShootMissileNum;
        for (var slot = 0; slot < slotNum; slot++)
            Lights[slot].Active = slot >= slotNum - left;
    }
}
