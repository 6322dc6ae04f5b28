/*
 * Sets the Halloween pack's HalloWeenTodayOpenTimes back to 0 in the player's settings.
 */
namespace BrickVolley;

public sealed partial class HalloWeenPackDataMgr
{
    public void TodayFirstLogin() => PlayerInfoManager.instance.CurSettingInfo.HalloWeenTodayOpenTimes = 0;
}
