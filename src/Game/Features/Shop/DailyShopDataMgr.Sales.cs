namespace BrickVolley;

public sealed partial class DailyShopDataMgr
{
    public DailyShopDataMgr() => EventManager.Instance.RegistEvent(OZKEvent.EventType.Data_BallDataChange, OnBallDataChange);

    /// <summary>Today's goods in the order of their places; null where a place has none.</summary>
    public static DailyShopVO?[] Today => [.. PlayerInfoManager.instance.CurSettingInfo.DailyShopNIds.Select(DataHelper.GetDailyShopVO)];

    public int GetLeft(DailyShopVO good) => Math.Max(0, good.limitNum - GetDailyShopTimes(good.type));

    /// <summary>Takes the diamonds, if it costs any, counts it and grants it. A video was seen before.</summary>
    public void BuyDailyShop(EDailyShopType type, DailyShopVO good)
    {
        var manager = PlayerInfoManager.instance;
        if (GetLeft(good) == 0)
            return;
        var prop = DataHelper.GetResVO(good.resId[0]) is { resType: ResType.Item } ? good.resId[0] : 0;
        if (good.costType == ECostType.Diamond && !manager.Pay(good.costB, G_coin_use_g_use_type._daily_shop, prop))
            return;
        var records = manager.CurSettingInfo.DailyShopBuyNRecords;
        if (records.FindIndex(record => record.dailyShopType == type) is >= 0 and var place)
            records[place] = records[place] with { BuyTimes = records[place].BuyTimes + 1 };
        // A copy: what was granted is written into the list.
        if (good.resId[0] == ConstantConfig.COIN_ID)
            PlayerInfoHelper.Instance.Reward([.. good.resId], G_get_scene._rv_shop, RewardUIType.FlyOnly);
        else
            PlayerInfoHelper.Instance.Reward([.. good.resId], G_get_scene._daily_shop, RewardUIType.Normal);
        manager.SaveSettingDataToDisk();
    }

    /// <summary>Who got today's ball elsewhere is offered something else. If it was bought here, its place says so.</summary>
    void OnBallDataChange(EventArgsBase? args)
    {
        if (args is not TEventArgs<BallType> || Today[0] is not { } pushed || GetLeft(pushed) == 0
            || !PlayerInfoHelper.Instance.IsMyBallForeverById(pushed.resId[0]))
            return;
        InitPush();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshDailyShop);
    }
}
