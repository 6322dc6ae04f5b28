namespace BrickVolley;

public static partial class DataHelper
{
    public static EventsVO? GetEventsVO(E_EventSign eventSign) => Get<EventsConfig>()?.list.Find(row => row.eventSign == eventSign);

    public static List<EventsVO> GetUnlockedEventVos() =>
        Get<EventsConfig>()?.list.FindAll(row => row.unlockLevel <= PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum) ?? [];

    public static int GetEventsMinUnlockLv() => Get<EventsConfig>()?.list.Select(row => row.unlockLevel).DefaultIfEmpty().Min() ?? 0;

    public static List<int>? GetEventGiftTargets(E_EventSign eventSign) => GetEventsVO(eventSign)?.giftTargets.ToList();

    public static List<int>? GetEventRewardIds(E_EventSign eventSign) => GetEventsVO(eventSign)?.rewardIds.ToList();

    /// <summary>A gift of that window is earned and not taken. Until it is, no new window begins.</summary>
    public static bool HasEventGift(EventData? window) => window is not null && GetEventsVO(window.eventSign) is { KeepsGifts: true } row
        && row.giftTargets.Count(target => target <= window.Score) > window.GettedGiftNum;

    /// <summary>The race has no row, since it comes by its own days.</summary>
    public static string EventSignToAnalytic(E_EventSign eventSign) =>
        GetEventsVO(eventSign)?.Analytics ?? (eventSign == E_EventSign.RaceRank ? "active_racing_car" : "");

    /// <summary>The player's record of an event whose window is open now.</summary>
    public static EventData? GetRunningEvent(E_EventSign sign)
    {
        var now = GameHelper.GetCurTimestamp();
        return PlayerInfoManager.instance.CurPlayerInfo.EventDatas.Find(data => data.eventSign == sign && data.StartTime <= now && now < data.EndTime);
    }

    /// <summary>Sunday is 0.</summary>
    public static DailyEventsVO? GetDailyEventsVO(int dayOfWeek) =>
        Get<DailyEventsConfig>()?.list.Find(row => (int)row.weekDay == dayOfWeek);

    /// <summary>Today's task as analytics name it.</summary>
    public static string AnalyticDailyActiveType() => GetDailyEventsVO(GameHelper.GetToDayInWeek())?.dailyEventType switch
    {
        EDailyActive.CollectStar => "collect_star",
        EDailyActive.GetGold => "get_gold",
        EDailyActive.HardPass => "hard_pass",
        EDailyActive.PerfectPass => "perfect_pass",
        EDailyActive.DestroyBrick => "destroy_brick",
        EDailyActive.OneShootBrick => "one_shoot_brick",
        EDailyActive.FirstPass => "first_pass",
        _ => "",
    };
}
