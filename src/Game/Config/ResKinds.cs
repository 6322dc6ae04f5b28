namespace BrickVolley;

/// <summary>What granting a resource does.</summary>
public enum ResType
{
    None,
    Coin,
    Power,
    Item,
    ReviveCard,
    Aim,
    Ball,
    SurKey,
    RemoveAds,
    GoldPass,
    GiftBox,
    BallGiftBox,
}

/// <summary>Sub types of <see cref="ResType.Power"/>: points, unlimited for some minutes, a higher cap.</summary>
public enum PowerType { Normal = 1, Infinite, UpperLimit }

/// <summary>Sub types of <see cref="ResType.Item"/>; the first four are the prop slots of <see cref="EPropType"/>.</summary>
public enum ItemType
{
    None = -1,
    Hammer = 0,
    BoxingGloves = 1,
    AddBall = 2,
    Rocket = 3,
    AddBallTimeLimit = 13,
    RandomItem = 100,
}

public enum EUnLockType { NONE, BYLEVEL, PURCHASE }
