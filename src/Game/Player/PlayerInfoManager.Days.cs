/*
 * Announces the first look of a day once by the player's Day and once by the UTC date, each
 * remembered in the settings; neither happens while SpCheckLock is set.
 */
namespace BrickVolley;

/// <summary>The first look at the game on a new day.</summary>
public sealed partial class PlayerInfoManager
{
    public void CheckTodayFirstLogin()
    {
        if (SpCheckLock || CurSettingInfo.LastSignInTime == CurPlayerInfo.Day)
            return;
        Log.Debug("firstlogin");
        GlobalValue.IsTodayFirstLogin = true;
        // Stored before the event goes out, so a listener that calls this again stops at the
        // check.
        CurSettingInfo.LastSignInTime = CurPlayerInfo.Day;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn);
        SaveSettingDataToDisk();
    }

    public void CheckUtcTodayFirstLogin()
    {
        if (SpCheckLock || !GameHelper.IsPastDay(CurSettingInfo.UtcLastSignInTime, GameHelper.GetNowUtcDateTime()))
            return;
        CurSettingInfo.UtcLastSignInTime = GameHelper.GetUtcTodayYMD();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC);
        SaveSettingDataToDisk();
    }
}
