using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Freed, it flies to the box that it belongs to and opens a lock.</summary>
public sealed class BrickKey : BrickBehaviour
{
    const float flightTime = 0.5f;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.BrickKey, "key", Numbered)
        {
            Points = new(58, 1000), Burst = "gold", Letters = [new('j', Strength: 0.5f)], Parts = Build, Tie = Link,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new BrickKey());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Sway = 6, Softness = 0.08f, Tilt = 14 });
    }

    static void Link(CellUnitData key, LevelData level)
    {
        if (key.GetCellUnitValue(CellUnitDataType.LINKID) < 0 && Lock.Of(key, level) is { } box)
            key.list.Add(new(CellUnitDataType.LINKID, box.Id));
    }

    /// <summary>Message: it is free. A box that still waits for its row counts its keys when it comes.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle || unit.MyGrid.GetUnitByLinkId(unit)?.Get<BrickBase>() is not { isDie: false } box)
            return;
        GameEffectManager.instance.ShootKey(unit.CenterPos(), box.CenterPos(), flightTime);
        battle.WaitCounterPlusThenMinus(flightTime + 0.1f);
        TaskletHandler.instance.StartStaticTasklet(Open());

        IEnumerator<Wait> Open()
        {
            yield return Wait.Seconds(flightTime);
            if (battle.Alive() && box.Alive() && !box.IsRemoved)
                box.ReduceHpWithOutCheck(1);
        }
    }
}
