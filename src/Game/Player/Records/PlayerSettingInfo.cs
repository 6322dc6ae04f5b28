namespace BrickVolley;

/// <summary>
/// Switches, counters, offers and rank states: all that isn't the player's progress.
/// Whoever changes it writes it (<c>PlayerInfoManager.SaveSettingDataToDisk</c>).
/// </summary>
public sealed partial class PlayerSettingInfo : ISaved
{
    public static bool ShowBattleDebug;

    public int SaveFileVersion;
    public float SoundVolume = 0.5f;
    public float MusicVolume = 0.5f;
    public bool SpeicalEffect;
    public int GameTimes;
    public int UnlockLevel = 1;
    public string LevelEditorUserName = "";

    // Days (yyyymmdd) whose first login was told: the player's, UTC's, and the data managers'.
    public int LastSignInTime;
    public int UtcLastSignInTime;
    public int LocalLastSignInTime;

    /// <summary>Names this device's save in the cloud; the same as the player record's GUID.</summary>
    public string SaveGuid = "";

    // Daily shop
    public List<DailyShopRecordData> DailyShopRecords = [];
    public List<DailyShopRecordData> DailyShopBuyRecords = [];
    public DailyShopData?[]? DailyShopDatas;
    public int[] DailyShopNIds = new int[3];
    public List<DailyShopBuyRecord> DailyShopBuyNRecords = [];
    public LimitData? Add5Ball;
    public bool ShowShopSign;

    // Offers
    public bool GottedNoviceGift;
    public double NoviceOpenTime;
    public int NoviveTodayOpenTimes;
    public bool Ispurchased;
    public int NoviceWindowOpenTimes;
    public int HalloWeenTodayOpenTimes;
    public bool HalloWeenPackPurchased;
    public int HalloweenPackYear;
    public int ReviveEndDay { get; set; }
    public long ReviveLastUpTime { get; set; }
    public int LastBuyReviveLv { get; set; }

    // Race rank
    public Robot?[] Robots { get; set; } = new Robot?[4];
    public double LastGameEndTime { get; set; }
    public double RaceEndTime { get; set; }
    public int RaceStar { get; set; }
    public int RacesPaid { get; set; }

    // Medal rank
    public List<MedalRankRobot> MedalRankRobots { get; set; } = [];
    public List<MedalRankRobot> TempMedalRankRobots { get; set; } = [];
    public int MedalRank { get; set; }
    public int MedalScore { get; set; }
    public int GoldMedalScore { get; set; }
    public double MedalRankStartTime { get; set; }

    public double LastAddRobotTime { get; set; }
    public double MRLastAddScoreTime { get; set; }
    public int MedalLevelEnterTimes { get; set; }
    public int MedalGotRewardScore { get; set; }
    public int MedalRoundsPaid { get; set; }

    // Saves
    /// <summary>See <see cref="PlayerInfo7.CalendarWeeks"/>.</summary>
    public int CalendarWeeks;

    public int LastShowConflictTime;
    public int ShowConflictCTime;

    /// <summary>1 once the player file holds a <see cref="PlayerInfo7"/>; only files older than that read 0. No rule reads it.</summary>
    public int Version6to7 = 1;

    // The battle's debug sliders. No rule reads them
    public float BallSpeed = 25;
    public float BallSize = 1;
    public float BallDura = 0.02f;
    public float AimSimlateTime = 1.5f;
    public int AimCollisonCount = 4;

    // Advertising
    public long LastDeviceKeepTime;
    public long LastDeviceStartTime;
    public int InterAdLevelEndCounter;
    public long InterAdLevelEndTimeStamp;
    public int InterAdLevelQuitCounter;
    public long InterAdLevelQuitTimeStamp;
    public int InstallVersion = 24;

    public Dictionary<string, bool> TagDic = [];
    public int RewardVideoCount;
    public int InterAdVideoCount;
    public int LoginTimesCount;
    public int ReliftTimeCount;
    public bool PrivateAddAgree { get; set; }
    public int LevelStepCount { get; set; }
    public int LevelLoseCount { get; set; }
    public int LossTimeForNovice;

    // Side modes and events
    public int SurvivalGuideStep { get; set; }
    public List<int> SurvivalGuides = [];
    public int CactusLevelCount { get; set; }
    public int WeekPackStartTime;
    public int WeekPackEndTime;
    public bool AutoShowWeekPack;
    public bool ShowUpdateWebviewFlag;
    public HalloweenPlayerData? halloweenPlayerData;
}
