/*
 * Chooses the day's goods and keeps their ids and purchase counts in the player's settings, in the
 * order Push, Ad, Ramdom. InitTodayData sets up a new day; InitPush can also replace the first
 * good alone, and then leaves the counts as they are.
 */
namespace BrickVolley;

/// <summary>Draws the three goods of the daily shop, and sells them.</summary>
public sealed partial class DailyShopDataMgr
{
    /// <summary>Who has fewer diamonds is offered something for a video.</summary>
    const int richPlayer = 1000;
    /// <summary>
    /// The same limit for players who have paid: with 1500 diamonds they get a video, others a
    /// diamond offer.
    /// </summary>
    const int richPayer = 2000;

    /// <summary>
    /// Limit of the pushed good; 0 until InitPush or GetPushLeft has set it.
    /// </summary>
    int pushLimit;

    /// <summary>
    /// Saves before it asks the shop to redraw. If the random draw finds nothing, the old id stays.
    /// </summary>
    public void InitTodayData()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        InitPush();
        settings.DailyShopNIds[1] = DataHelper.DailyShopVOsByType(EDailyShopType.Ad)[0].id;
        settings.DailyShopNIds[2] = Draw(EDailyShopType.Ramdom, _ => true)?.id ?? settings.DailyShopNIds[2];
        settings.DailyShopBuyNRecords =
        [
            new() { dailyShopType = EDailyShopType.Push },
            new() { dailyShopType = EDailyShopType.Ad },
            new() { dailyShopType = EDailyShopType.Ramdom },
        ];
        settings.ShowShopSign = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShowFreeShop);
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshDailyShop);
    }

    public int GetDailyShopTimes(EDailyShopType type) =>
        PlayerInfoManager.instance.CurSettingInfo.DailyShopBuyNRecords.Find(record => record.dailyShopType == type).BuyTimes;

    /// <summary>How often the pushed good can still be had today.</summary>
    public int GetPushLeft()
    {
        // After a restart nothing was drawn, so the limit is read from the saved ids.
        if (pushLimit <= 0)
            pushLimit = PlayerInfoManager.instance.CurSettingInfo.DailyShopNIds.Select(DataHelper.GetDailyShopVO)
                .LastOrDefault(row => row?.type == EDailyShopType.Push)?.limitNum ?? 0;
        return pushLimit - GetDailyShopTimes(EDailyShopType.Push);
    }

    /// <summary>
    /// Without a fitting good, id and limit both stay unchanged.
    /// </summary>
    void InitPush()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        var payment = player.Diamond < (player.IsPayer ? richPayer : richPlayer) ? ECostType.AD : ECostType.Diamond;
        if (Draw(EDailyShopType.Push, row => row.costType == payment) is not { } good)
            return;
        PlayerInfoManager.instance.CurSettingInfo.DailyShopNIds[0] = good.id;
        pushLimit = good.limitNum;
    }

    /// <summary>Nothing, if the player owns or lacks the level for all that fits: yesterday's good stays.</summary>
    static DailyShopVO? Draw(EDailyShopType type, Predicate<DailyShopVO> fits)
    {
        // Drops locked resources and balls owned for good, then picks evenly.
        var rewards = PlayerInfoHelper.Instance;
        var goods = DataHelper.DailyShopVOsByType(type).FindAll(row =>
            fits(row) && rewards.IsUnlockedRes(row.resId[0]) && !rewards.IsMyBallForeverById(row.resId[0]));
        if (goods.Count > 0)
            return goods[Rng.Int(0, goods.Count)];
        Log.Error($"The daily shop has nothing left for its place {type}");
        return null;
    }
}
