using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>The first ball through it picks it up, for the boxes of the survival map.</summary>
public sealed class SurivalKey : Component
{
    /// <summary>The key's flight to its counter.</summary>
    public float CollectDelay = 0.3f;

    public Sprite? trailSp;

    /// <summary>Still to be picked up.</summary>
    public bool isActive;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SurivalRewardKey, "survival_key", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Trigger, Burst = "gold", Letters = [new('k')], Template = "53_WaterTrap/SurivalKeyInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new SurivalKey { trailSp = brick.Picture.Sprite });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.04f, Sway = 7 });
        var glow = brick.AddPicture("../Sparks/glow", "Glow");
        (glow.SortingLayer, glow.Size, glow.Color) = ("grid", new(1.7f), Color.Hex("#7AE3FF").WithAlpha(0.5f));
    }

    protected override void OnEnable() => isActive = true;

    protected override void OnTriggerExit(in Contact contact)
    {
        if (!isActive || contact.Ball() is null || BattleBase.Running is not BattleManagerA battle)
            return;
        var brick = Node.Need<BrickBase>();
        GameEffectManager.instance.PlayTrailEffect(trailSp, battle.OnScreens(brick.CenterPos()), CollectDelay, counter: CollectTrail.KeyCounter);
        battle.WaitCounterPlusThenMinus(CollectDelay + 0.1f);
        // The brick is gone by then.
        TaskletHandler.instance.StartStaticTasklet(delyCollect(battle, CollectDelay));
        GameSoundManager.instance.playSound("sound_brick_harvest");
        brick.ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    /// <summary>Message: it is gone. What a bomb destroys is nobody's.</summary>
    void die() => isActive = false;

    static IEnumerator<Wait> delyCollect(BattleManagerA battle, float delay)
    {
        yield return Wait.Seconds(delay);
        if (battle.Alive())
            battle.AddSurivalRewardKeyNum(1);
    }
}
