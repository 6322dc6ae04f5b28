/*
 * Sets both of the novice window's counters in the player's settings back to 0.
 */
namespace BrickVolley;

public sealed partial class NoviceDataMgr
{
    public void TodayFirstLogin()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        settings.NoviveTodayOpenTimes = settings.NoviceWindowOpenTimes = 0;
    }
}
