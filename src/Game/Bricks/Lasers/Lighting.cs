/*
 * A hit picks a random target and draws the bolt at once, but the harm of 1 follows half a second
 * later. OnHit hands that delay to Strike, and lights a glow on the brick itself that HideEffect
 * puts out after 0.2 seconds.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Each ball that hits it sends a bolt to some other brick.</summary>
public sealed class Lighting : Component, IHitPart
{
    const float boltTime = 0.5f, glowTime = 0.2f;

    public Node ActiveEffct = null!;
    public SpriteView sp1 = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Lighting, "lightning", Numbered)
        {
            Points = new(38, 200), Burst = "sparks", Letters = [new('L', Strength: 0.6f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var glow = brick.AddPicture("lightning_active", "ActiveEffct");
        glow.Node.Zoom = 1.3f;
        brick.Add(new Lighting { ActiveEffct = glow, sp1 = glow });
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => sp1.Order = index + 1;

    protected override void OnEnable() => HideEffect();

    public void OnHit(in Contact contact)
    {
        // Without a battle or a target the hit shows neither bolt nor glow.
        if (BattleBase.Running is not { } battle || battle.GetRandomTarget() is not { } target)
            return;
        GameEffectManager.instance.LightingToTargetPos(Node.Need<CellUnit>().CenterPos(), target.CenterPos());
        // The brick itself may be gone by then.
        TaskletHandler.instance.StartStaticTasklet(Strike(battle, target));
        ActiveEffct.Active = true;
        // Drops the hiding still due from an earlier hit, so the glow lasts its full time: hits at
        // 0 and 0.15 seconds put it out at 0.35, not at 0.2.
        CancelCalls();
        CallLater(nameof(HideEffect), glowTime);
    }

    void HideEffect() => ActiveEffct.Active = false;

    static IEnumerator<Wait> Strike(BattleBase battle, CellUnit target)
    {
        yield return Wait.Seconds(boltTime);
        // Battle and target were chosen before the wait, and either may have ended during it.
        if (battle.Alive() && target.Alive())
            battle.DoHarmToTarget(target, 1, HarmType.Lighting);
    }
}
