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
            Count(battle);
            return;
        }
        if (EffectKey == "")
            return;
        ShowTrail(battle);
        battle.WaitCounterPlusThenMinus(CollectDelay + 0.1f);
        TaskletHandler.instance.StartStaticTasklet(delyCollect(battle, CollectDelay));
    }

    /// <summary>For kinds that are collected without dying in the usual way.</summary>
    public void ForceCollect() => die();

    /// <summary>The brick may be gone by then, and so may the battle.</summary>
    IEnumerator<Wait> delyCollect(BattleBase battle, float f)
    {
        yield return Wait.Seconds(f);
        if (battle.Alive())
            Count(battle);
    }

    void Count(BattleBase battle)
    {
        battle.AddCollectCounter(CollectType, AddNum);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowCollectFx, new TEventArgs<WinConditonType>(CollectType));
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
