namespace BrickVolley;

/// <summary>Rules that depend on the player alone.</summary>
public static partial class GameHelper
{
    /// <summary>The live features of the home screen run.</summary>
    public static bool ActiveIsOpen =>
        PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum < GameSetting.mActiveWWWLV || WebRequest.IsReachable;

    /// <summary>Survival means the rabbit's road now, not the pits.</summary>
    public static bool IsNewSurvival() => PlayerInfoManager.instance?.CurPlayerInfo?.IsOnRabbitRoad == true;

    public static bool IsIapTestA() => PlayerInfoManager.instance?.CurAbTestInfo?.IsAPlanToIapTest() == true;

    public static bool IsBuyCoinNoAds() => PlayerInfoManager.instance?.CurAbTestInfo?.mBuyCoinNoAds == true;

    /// <summary>
    /// Whether a day (yyyymmdd) kept in a save is over. One further ahead than tomorrow was written while the clock was
    /// wrong; waiting for it would take what every day brings.
    /// </summary>
    public static bool IsPastDay(int day, DateTime now) => day < ToYMD(now) || day > ToYMD(now.AddDays(1));
}
