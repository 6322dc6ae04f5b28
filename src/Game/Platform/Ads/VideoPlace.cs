namespace BrickVolley;

/// <summary>Where players can ask for a rewarded video; the adverts' service knows the places by these numbers.</summary>
public static class VideoPlace
{
    public const string BeforeLevel = "1";
    public const string Lives = "2";
    public const string Revive = "3";
    public const string AfterLoss = "4";
    public const string Win = "5";
    public const string DailyShop = "7";
    public const string SantaBall = "11";
    public const string SurvivalWin = "12";
    public const string SurvivalRevive = "13";
    public const string DailyShopPush = "14";
}
