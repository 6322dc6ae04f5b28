namespace BrickVolley;

/// <summary>Resource ids by name, so that reward lists can be read: [Diamond, 200, AimLine, 30].</summary>
public static class ResId
{
    public const int Diamond = 1003;

    public const int Power = 2001;
    /// <summary>The count is in minutes.</summary>
    public const int EndlessPower = 2002;
    public const int PowerLimit = 2003;

    public const int Hammer = 3001;
    public const int BoxingGlove = 3002;
    public const int DoubleBall = 3003;
    public const int Rocket = 3004;
    /// <summary>The count is in minutes.</summary>
    public const int TimedDoubleBall = 3013;
    public const int RandomProp = 3100;

    public const int ReviveCard = 4001;
    /// <summary>The count is in minutes.</summary>
    public const int AimLine = 5001;
    public const int FiveBalls = 5002;

    public const int SurvivalKey = 7001;
    public const int RemoveAds = 8001;
    public const int SeasonPass = 9001;

    public const int GoldChest = 10020;
    public const int CommonBallChest = 11001;
    public const int RareBallChest = 11002;
    public const int LegendaryBallChest = 11003;

    /// <summary>A count of 1 gives the ball for good, a larger one lends it for so many minutes.</summary>
    public static int Ball(BallType type) => 6000 + (int)type;

    public static int GiftBox(int number) => 10000 + number;
}
