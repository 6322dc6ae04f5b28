/*
 * Raises the count of starter box openings on Init and saves it at once;
 * NoviceDataMgr.TodayFirstLogin sets it back to zero.
 */
namespace BrickVolley;

[Controls(UIKey.UI_NoviceBox)]
public sealed class NoviceBoxControl(string key) : PackControl(key)
{
    public override void Init()
    {
        PlayerInfoManager.instance.CurSettingInfo.NoviceWindowOpenTimes++;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }
}
