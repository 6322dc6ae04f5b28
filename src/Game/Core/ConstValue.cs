namespace BrickVolley;

public static partial class ConstValue
{
    /// <summary>Extra balls that the add-balls video gives for the next level.</summary>
    public const int RoundAddBallNum = 50;

    /// <summary>Diamonds for the revive that moves the bricks up one row.</summary>
    public const int ReviveCost_oneline = 200;

    public const int LeftIconMax = 3;

    public const int SecondsOfDay = 86400;
    public const int SecondsOfHour = 3600;
    public const int SecondsOfMin = 60;

    // Layout
    public const float GameAdaptate = 0.9f;
    public const float SurvivalGameAdaptate = 0.96f;
    public const float GameCenterRectH = 1438;

    // Keys
    public const string PublicUIKey = "publicui";
    public const string STR_NO_VALUE = "-1";

    // No rule reads these
    public const int RenewBallMaxTimes = 3;
    public const int EnterGameCount = 1;
    public const float MinItemSize = 380;
    public const string ThemePoolKey = "themePool";
    public const string BALL_RARITY = "ui_ball_text_rarity_{0}";

    // Subscriptions
    public const string Week_Product_ID_b = "com.tarnwick.subs_auto_sub_weekly";
    public const string Week_Product_ID_a = "com.tarnwick.subs_auto_sub_weekly_a";
    public const string Month_Product_ID = "com.tarnwick.subs_auto_sub_monthly";

    // Web addresses: settings, empty unless the program fills them in
    public static string ResourceHost { get; set; } = "";
    public static string androidPrivate { get; set; } = "";
    public static string androidTerm { get; set; } = "";
    public static string SubscriptionHelp { get; set; } = "";
    public static string SupportMail { get; set; } = "";

    /// <summary>Where players rate the game.</summary>
    public static string StorePage { get; set; } = "";
}
