/*
 * Turns AutoShowWeekPack on again in the player's settings.
 */
namespace BrickVolley;

public sealed partial class WeekPackDataMgr
{
    public void TodayFirstLogin() => PlayerInfoManager.instance.CurSettingInfo.AutoShowWeekPack = true;
}
