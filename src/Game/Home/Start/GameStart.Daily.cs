/*
 * Picks the daily event for the current weekday, ends the tasks in other slots, and sets the day's
 * count back to 0 when a task has run out or a new day has begun.
 */
namespace BrickVolley;

public sealed partial class GameStart
{
    /// <summary>The daily challenge is another one each day; what was reached for the last one is gone, but for its prize.</summary>
    public static void CheckDailyActiveData()
    {
        if (PlayerInfoManager.instance?.CurPlayerInfo is not { } player)
            return;
        var manager = PlayerInfoManager.instance;
        var today = (DayOfWeek)GameHelper.GetToDayInWeek();
        GlobalValue.todayData = ConfigManager.Instance.Get<DailyEventsConfig>()?.list.Find(row => row.weekDay == today);
        var targets = player.DailyActiveTarDatas;
        // Without an event for today the cast gives null, which equals no slot, so each task ends.
        for (var slot = 0; slot < targets.Length; slot++)
            if (slot != (int?)GlobalValue.todayData?.dailyEventType)
                player.EndTask(slot);
            else if (targets[slot]?.time is { } end && (end < GameHelper.GetCurTimestamp() || end > GameHelper.GetTomEarlyMorningTimeStamp()))
            {
                player.EndTask(slot);
                manager.DailyActiveCount = 0;
            }
        // The stored time becomes this midnight, so later calls on the same day keep the count.
        var midnight = GameHelper.GetLocalMidnight(GameHelper.GetNowLocalDateTime());
        if (player.DailyActiveTime < midnight)
        {
            manager.SetDailyActiveTime(midnight, true);
            manager.DailyActiveCount = 0;
        }
    }
}
