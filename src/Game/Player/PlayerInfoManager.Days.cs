namespace BrickVolley;

/// <summary>The first look at the game on a new day.</summary>
public sealed partial class PlayerInfoManager
{
    public void CheckTodayFirstLogin()
    {
        var today = GameHelper.GetTodayYMD();
        if (SpCheckLock || CurSettingInfo.LastSignInTime >= today)
            return;
        Log.Debug("firstlogin");
        GlobalValue.IsTodayFirstLogin = true;
        CurSettingInfo.LastSignInTime = today;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn);
        SaveSettingDataToDisk();
    }

    public void CheckUtcTodayFirstLogin()
    {
        var today = GameHelper.GetUtcTodayYMD();
        if (SpCheckLock || CurSettingInfo.UtcLastSignInTime >= today)
            return;
        CurSettingInfo.UtcLastSignInTime = today;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC);
        SaveSettingDataToDisk();
    }
}
