namespace BrickVolley;

/// <summary>The tuning values of the game that belong to no table. Levels are main levels, days of the week start with Sunday 0.</summary>
public sealed record GameSettingAsset
{
    public const string Address = "Assets/Scriptable/GameSetting.asset";

    [Template(Address)]
    static GameSettingAsset Build() => new();

    /// <summary>Levels that come with the game.</summary>
    public int MaxLevelCount { get; init; } = 1000;

    /// <summary>Language folder of localised pictures and server texts.</summary>
    public string localization { get; init; } = "en";

    // Battle
    public int AimlinePositionCount { get; init; } = 3;
    public int PropRocketNum { get; init; } = 5;
    public int WithDrawnCost { get; init; } = 50;
    /// <summary>One-shot mode: each undo costs this much more than the one before.</summary>
    public int WithDrawnAddCost { get; init; } = 50;
    public int OneShotEventCost { get; init; } = 200;
    /// <summary>Above this level a player who has revived before pays for it.</summary>
    public int FreeReviveMaxLevel { get; init; } = 20;
    /// <summary>Survival levels that begin with the guide.</summary>
    public int[] SurvivalGuideLvs { get; init; } = [1, 2, 5, 9, 13];

    // Stamina
    public int CostSp { get; init; } = 1;
    public int BuySpCost { get; init; } = 100;
    public int SpReversionTime { get; init; } = 20 * 60;

    // Level from which a feature is there
    public int AdAddBallLevel { get; init; } = 20;
    public int SubscribeUnlock { get; init; } = 20;
    public int DailyActiveUnlockLV { get; init; } = 20;
    public int RaceRankUnlockLV { get; init; } = 40;
    public int PigBankUnLockLV { get; init; } = 60;
    public int MedalUnlockLv { get; init; } = 60;
    /// <summary>The daily bonus starts above this level.</summary>
    public int DailyBonusUnlockLevelCount { get; init; } = 10;
    /// <summary>Below this level the live features run without a network.</summary>
    public int ActiveWWWLV { get; init; } = 100000;

    // Races and medal rounds
    public float RaceRankTime { get; init; } = 1;
    public int MedalODInWeek { get; init; } = 5;
    public int MedalOpenHour { get; init; }
    public int MedalTime { get; init; } = 72;
    public int MedalGoldScore { get; init; } = 100;
    public int MedalSilverScore { get; init; } = 70;
    public int MedalBronzeScore { get; init; } = 30;

    // Packs
    public int NoviceUnlockLevel { get; init; } = 30;
    public int NoviceDay { get; init; } = 3;
    public int NoviceOpenMaxTimes { get; init; } = 1;
    public int WeekPackUnlockLevel { get; init; } = 150;
    public int WeekPackDay { get; init; } = 7;
    public int WeekPackStartInWeek { get; init; } = 5;

    // Easter, by level and by day as yyyymmdd: closed, since nothing takes its carrots
    public int EasterUnlock { get; init; }
    public int EasterMax { get; init; }
    public int EasterStartDay { get; init; }
    public int EasterEndDay { get; init; }

    // Adverts, purchases, rating
    /// <summary>Every so many interstitials the game offers to remove them, and this often at most.</summary>
    public int RemoveAdsBoxAdPlays { get; init; } = 3;
    public int RemoveAdsBoxOpenTimes { get; init; } = 2;
    /// <summary>Country codes of the purchase campaign.</summary>
    public string PurchaseCountry { get; init; } = "US,CA,GB,AU,DE,FR,JP,KR";
    /// <summary>Dollars spent from which a player counts as SR and SSR.</summary>
    public float[] IapInfos { get; init; } = [10, 50];
    public int[] CommentLvs { get; init; } = [15, 40];

    // No rule reads these
    public int ReviveCost { get; init; }
    public float RemoveAdsDiscount { get; init; }
    public int DSPropRequirement { get; init; }
    public int DSReviveRequirement { get; init; }
    public int DSADReviveRequirement { get; init; }
    public int DSBallRequirement { get; init; }
    public int[] DSDiamonSaleNums { get; init; } = [];
    public float[] DSDiamonDiscounts { get; init; } = [];
    public int SurvivalUnlockLv { get; init; }
    public int BackPackUnlock { get; init; }
}
