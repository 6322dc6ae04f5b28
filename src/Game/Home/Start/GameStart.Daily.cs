namespace BrickVolley;

public sealed partial class GameStart
{
    /// <summary>The daily challenge is another one each day; what was reached for the last one is gone.</summary>
    public static void CheckDailyActiveData()
    {
        if (PlayerInfoManager.instance?.CurPlayerInfo is not { } player)
            return;
        var manager = PlayerInfoManager.instance;
        var midnight = GameHelper.ToTimestamp(GameHelper.GetNowLocalDateTime().Date) - GameHelper.ToLocalTimes;
        if (player.DailyActiveTime < midnight)
        {
            manager.SetDailyActiveTime(midnight, true);
            manager.DailyActiveCount = 0;
        }
        var today = (DayOfWeek)GameHelper.GetToDayInWeek();
        GlobalValue.todayData = ConfigManager.Instance.Get<DailyEventsConfig>()?.list.Find(row => row.weekDay == today);
        var targets = player.DailyActiveTarDatas;
        for (var slot = 0; slot < targets.Length; slot++)
            if (slot != (int?)GlobalValue.todayData?.dailyEventType)
                targets[slot] = null;
            else if (targets[slot]?.time < GameHelper.GetCurTimestamp())
            {
                targets[slot] = null;
                manager.DailyActiveCount = 0;
            }
    }
}
