namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    /// <summary>The player goes on from a save of the cloud, maybe that of another device.</summary>
    internal void TakeOver(PlayerInfo7 other)
    {
        LaterTimes.Move(other, other.CalendarWeeks);
        FollowClock();
        CurPlayerInfo.TakeOver(other);
        // What the clock took of this device's player is nothing to the other.
        Keep([]);
        RaisePlayerVersion();
        SaveSettingDataToDisk();
        SaveDataToDisk(0);
    }
}
