namespace BrickVolley;

/// <summary>On bricks whose death counts for a target: sends their picture to the counter, and counts when it lands.</summary>
public sealed class DieCollectAble : Component
{
    public WinConditonType CollectType;
    public int AddNum = 1;

    /// <summary>Must be set: without a trail's effect nothing is counted.</summary>
    public string EffectKey = "Default_trail_fx";

    public bool IsTrail = true;

    /// <summary>The trail's flight, and how long the count waits.</summary>
    public float CollectDelay = 0.3f;

    public Sprite? trailSp;

    /// <summary>Message: the brick dies.</summary>
    public void die()
    {
        if (BattleBase.Running is not { } battle)
            return;
        if (!IsTrail)
        {
            Count(battle, CollectType, AddNum);
            return;
        }
        if (EffectKey == "")
            return;
        ShowTrail(battle);
        CountLater(battle, CollectType, AddNum, CollectDelay);
    }

    /// <summary>When its trail has arrived. The brick may be gone by then, and so may the battle.</summary>
    public static void CountLater(BattleBase battle, WinConditonType type, int number, float delay)
    {
        battle.WaitCounterPlusThenMinus(delay + 0.1f);
        battle.AddArriving(type, number);
        TaskletHandler.instance.StartStaticTasklet(Arrive());

        IEnumerator<Wait> Arrive()
        {
            yield return Wait.Seconds(delay);
            if (!battle.Alive())
                yield break;
            battle.AddArriving(type, -number);
            Count(battle, type, number);
        }
    }

    /// <summary>For kinds that are collected without dying in the usual way.</summary>
    public void ForceCollect() => die();

    static void Count(BattleBase battle, WinConditonType type, int number)
    {
        battle.AddCollectCounter(type, number);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowCollectFx, new TEventArgs<WinConditonType>(type));
    }

    /// <summary>From the field, as the battle's camera sees it, to the counter on the screen.</summary>
    void ShowTrail(BattleBase battle)
    {
        var (from, key, piece) = (Get<CellUnit>()?.CenterPos() ?? Node.Position, EffectKey, 0);
        if (Get<CakePices>() is { cake: { } cake } own)
        {
            (from, key, piece) = (cake.Node.Need<CellUnit>().CenterPos(), "Cake_trail_fx", own.CakeIndex);
            trailSp = Node.GetBelow<SpriteView>(withInactive: true)?.Sprite;
        }
        GameEffectManager.instance.PlayTrailEffect(trailSp, battle.OnScreens(from), CollectDelay, piece, key, CollectTrail.CounterOf(CollectType));
    }
}
