using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Freezes up to two bricks when it dies. Hit, its flake whirls.</summary>
public sealed class SnowLaucher : BrickBehaviour, IHitPart
{
    const float flightTime = 0.5f, calming = 2.5f, idleSpeed = 14, hitSpeed = 900;

    /// <summary>Units that a snow shot of any launcher is on its way to.</summary>
    public static readonly List<CellUnit> currentHoldCU = [];

    Node flake = null!;

    /// <summary>Degrees a second.</summary>
    float speed;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SnowLaucher, "snow_launcher", Numbered)
        {
            Burst = "snow", Letters = [new('$', Strength: 0.5f)], Template = "62_SnowLaucher/SnowLaucherInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Picture.Sprite = BrickTemplate.Art("snow_launcher_ball");
        var flake = brick.AddDetail("snow_launcher_flake", "Flake").Node;
        flake.LocalPosition = new(0, 0.05f);
        brick.Add(new SnowLaucher { flake = flake });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.1f });
    }

    public void OnHit(in Contact contact) => speed = hitSpeed;

    protected override void OnFrame()
    {
        speed += (idleSpeed - speed) * (1 - MathF.Exp(-calming * Clock.Delta));
        flake.LocalAngle -= speed * Clock.Delta;
    }

    /// <summary>Message: the player aims. An undo or a restart may have stopped shots.</summary>
    void PlayEnter() => currentHoldCU.Clear();

    /// <summary>Message: it bursts.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle || battle.GetSnowTargets() is not { Count: > 0 } targets)
            return;
        GameSoundManager.instance.playSoundByLock("sound_brick_snow", 0.1f);
        foreach (var target in targets)
        {
            currentHoldCU.Add(target);
            GameEffectManager.instance.ShootSnow(unit.CenterPos(), target, flightTime, target.CenterPos() - target.Node.Position);
            TaskletHandler.instance.StartStaticTasklet(Freeze(target));
        }
        battle.WaitCounterPlusThenMinus(flightTime + 0.1f);
    }

    /// <summary>It may have been destroyed meanwhile, and its object may rest in a pool.</summary>
    static IEnumerator<Wait> Freeze(CellUnit target)
    {
        yield return Wait.Seconds(flightTime);
        currentHoldCU.Remove(target);
        if (target.Alive() && target.GetMainCell() is not null && target.Get<BrickBase>() is { isDie: false })
            target.ChangeCellState(CellState.Ice);
    }
}
