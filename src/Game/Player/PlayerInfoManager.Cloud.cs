namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    /// <summary>The player goes on from a save of the cloud, maybe that of another device.</summary>
    internal void TakeOver(PlayerInfo7 other)
    {
        // Its times lie on its own calendar. What runs on this device has to follow first.
        var weeks = other.CalendarWeeks > 0 ? ContentCalendar.Continue(other.CalendarWeeks) : CurPlayerInfo.CalendarWeeks;
        FollowClock();
        CurPlayerInfo.TakeOver(other);
        CurPlayerInfo.CalendarWeeks = CurSettingInfo.CalendarWeeks = weeks;
        RaisePlayerVersion();
        SaveSettingDataToDisk();
        SaveDataToDisk(0);
    }
}
