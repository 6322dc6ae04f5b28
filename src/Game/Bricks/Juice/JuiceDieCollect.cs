namespace BrickVolley;

/// <summary>The juice of a fruit that dies flies to the first bottle that still wants it, the lowest and then the leftmost.</summary>
public sealed class JuiceDieCollect : Component
{
    const float flightTime = 0.5f, waitTime = 1;

    static readonly string[] drops = ["orange_juice_bullet", "water_mellon_juice_bullet", "blackberry_juice_bullet", "kiwi_juice_bullet"];

    public JuiceCollectType CollectJuiceType;

    /// <summary>Message: the fruit bursts.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_fruit", 0.06f);
        var fruit = Node.Need<CellUnit>();
        if (BattleBase.Running is not { } battle || FindBottle(fruit.MyGrid) is not { } bottle)
            return;
        var slot = bottle.AddJuiceCounter(CollectJuiceType);
        GameEffectManager.instance.ShootOrangeJuice(fruit.CenterPos(), slot, flightTime, drops[(int)CollectJuiceType]);
        battle.WaitCounterPlusThenMinus(waitTime);
    }

    JuiceBottle? FindBottle(LevelGrid grid) => grid.unitList
        .Where(static unit => unit.GetMainCell() is not null).OrderBy(static unit => unit.GetMainCell()!.Index)
        .Select(static unit => unit.Get<JuiceBottle>()).FirstOrDefault(bottle => bottle?.Takes(CollectJuiceType) == true);
}
