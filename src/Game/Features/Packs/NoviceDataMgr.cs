namespace BrickVolley;

/// <summary>The starter pack is sold once, for some days from its unlock level on.</summary>
public sealed partial class NoviceDataMgr
{
    /// <summary>It is on sale.</summary>
    public bool Novicing()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return !settings.GottedNoviceGift
            && GameHelper.GetCurTimestamp() < settings.NoviceOpenTime + GameSetting.mNoviceDay * ConstValue.SecondsOfDay
            && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum >= GameSetting.mNoviceUnlockLevel;
    }

    public void TodayFirstLogin()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        settings.NoviveTodayOpenTimes = settings.NoviceWindowOpenTimes = 0;
    }
}
