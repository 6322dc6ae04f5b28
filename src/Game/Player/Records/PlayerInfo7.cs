namespace BrickVolley;

/// <summary>
/// The player's progress and belongings. One lives for the whole run; <c>PlayerInfoManager</c> owns and saves it.
/// What changes here is only kept once the manager saves, so change it through the manager where it has a way.
/// </summary>
public sealed partial class PlayerInfo7 : ISaved, ILocalDataInterface
{
    public int SaveFileVersion { get; set; }

    /// <summary>Names this save in the cloud.</summary>
    public string GUID = "";

    public string hello = "";
    public string Name { get; set; } = "";
    public int Seed { get; set; }

    // Levels
    public int CurrentLevelNum { get; set; } = 1;
    public int CurLevelEnterTimes { get; set; }
    public int AlreatyGetReardLevelNum { get; set; }
    public int PlayerLevelScore { get; set; } = 5;
    public int ShouldUsePlayerLevelScore { get; set; } = 5;
    public double LastEnterBattleStamp;
    public int RepeatedWinCount { get; set; }

    // Belongings
    public int Gold { get; set; }
    public int Diamond { get; set; }
    public int TotalDiamond { get; set; }
    public int KeyNum { get; set; }

    /// <summary>By <see cref="EPropType"/>; -1 until the first is owned.</summary>
    public List<int> PropNums { get; set; } = [];

    public List<int> PropUseCounts { get; set; } = [];

    /// <summary>At most one of each type.</summary>
    public List<MyBallData> MyBalls { get; set; } = [];

    /// <summary>The ball owned for good that was in use before the last switch.</summary>
    public MyBallData? LastBall { get; set; }

    public int PigBankLv { get; set; }
    public int PigBankDiamond { get; set; }

    // Stamina
    /// <summary>May stand above <see cref="SpMax"/>.</summary>
    public int Sp { get; set; }

    public double LastChangeSpTime { get; set; }
    public double UnlimitSpTime { get; set; }

    /// <summary>See <see cref="EventNumber"/>.</summary>
    public int UnlimitSpNumber { get; set; }

    /// <summary>As <see cref="UnlimitSpNumber"/>, of the season's pass.</summary>
    public int GoldPassNumber { get; set; }

    // Battle
    /// <summary>Balls that a video gave for the next level.</summary>
    public int RoundAddBallNum { get; set; }

    public List<LimitData> AddBallLimitDatas { get; set; } = [];
    public List<LimitData> mAimLimitDatas = [];
    public double AimLimitTime { get; set; }

    /// <summary>1 while an event lengthens the aim line.</summary>
    public int EventAddAim { get => mEventAddAim; set => mEventAddAim = value; }
    public int mEventAddAim;

    public LimitData? LimitAddAim { get; set; }
    public int WithDrawnCount { get; set; }
    public bool Withdrawned { get; set; }

    // Tutorials
    public int GuideId { get; set; }
    public int NewBrickGuideLevel { get; set; }
    public bool WithDrawnGuide { get; set; }
    public bool RecyleGuide { get; set; }
    public bool HaveGuideGoldPass { get; set; }
    public bool HaveGuideGoldPass2 { get; set; }
    public bool HaveGuideGoldPass3 { get; set; }

    // Season pass
    public bool IsGoldPass { get; set; }
    public int star { get; set; }
    public int AlreadyFreeRewardStarCount { get; set; }
    public int AlreadyClaimRewardStarCount { get; set; }
    public double GoldPassTime { get; set; }
    public int GoldPassId { get; set; }
    public int GoldPassIndex { get; set; }

    /// <summary>Gifts reached in seasons that are over, but not taken: pairs of a resource and a count.</summary>
    public List<int> SeasonRest { get; set; } = [];

    // Daily challenge: by EDailyActive
    public bool DailyActiveFirstShowBoxed { get; set; }
    public double DailyActiveTime { get; set; }
    public double DailyBonusTime { get; set; }
    public LimitData?[] DailyActiveTarDatas { get; set; } = new LimitData?[7];

    /// <summary>Progress that hasn't been shown yet.</summary>
    public bool[] DailyActiveChangeValue { get; set; } = new bool[7];

    // Shop and offers
    public double NoviceTime { get; set; }
    public bool HadBuyNovice { get; set; }
    public int ChristmasId { get; set; }
    public int ChristmasBuiedId { get; set; }
    public double DailyShopBallTime { get; set; }
    public bool CanshowDailyShopBox;
    public int DailyShopBallAdCount { get; set; }

    /// <summary>Minutes.</summary>
    public int DailyShopBallRenewTime { get; set; }

    public int DailyShopBallCost { get; set; }
    public int DailyShopBallSale { get; set; }
    public int FreeTrySantaBall { get; set; }

    /// <summary>Whose tries these are.</summary>
    public int SantaYear { get; set; }

    public bool OneShotBuy { get; set; }
    public bool GotSubscribeReward { get; set; }
    public bool GotFirstSubscibe { get; set; }

    /// <summary>0 without a subscription.</summary>
    public int Subscibetype { get; set; }

    /// <summary>The periods that were paid, the last one at the end.</summary>
    public string AwardSubOrderId { get; set; } = "";

    // Side modes and events
    public bool UnlockSurvivalLV { get; set; }
    public bool SurvivalGuide { get; set; }
    public int GotServivalBoxNum { get; set; }
    public List<SurivalLevelData> SurivalLevelData { get; set; } = [];
    public List<EventData> EventDatas { get; set; } = [];

    /// <summary>Days of the week on which the race rank runs.</summary>
    public List<int>? RaceRankInWeekDays { get; set; }

    public int ShowRaceRank { get; set; }
    public int EasterCoin { get; set; }

    // Who the player is, for offers and reports
    public bool IsPayer { get; set; }
    public bool IsPurchaseUser { get; set; }

    /// <summary>See <see cref="BrickVolley.GrantedOrders"/>.</summary>
    public string GrantedOrders = "";

    /// <summary>See <see cref="PayManager"/>.</summary>
    public string Subscription = "";

    public float TotalPay { get; set; }
    public E_Compaign Compaign { get; set; }
    public E_UserType UserType { get; set; }
    public bool Commented { get; set; }
    public int LastShowInterAdLevel { get => mLastShowInterAdLevel; set => mLastShowInterAdLevel = value; }
    public int mLastShowInterAdLevel;
    public string RegistVersionName { get; set; } = "";
    public int WebviewVersion { get; set; }

    /// <summary>The game clock when the record was last in use.</summary>
    public double SeenTime { get; set; }

    /// <summary>Seconds in the game: they have surely passed, whatever the clock has shown.</summary>
    public double PlayedTime { get; set; }

    /// <summary>Windows of live events and gifts for a time that there were so far: each has its number, so that a wrong clock can't mix them up.</summary>
    public int EventNumber { get; set; }

    /// <summary>Battles begun and won, tasks done, goods bought and used: with as many as before, the player has only looked at the game since.</summary>
    public int Deeds { get; set; }

    /// <summary>How many seconds of each resource were ever given for a time.</summary>
    public List<LimitData> GivenTimes { get; set; } = [];

    /// <summary>Above 0 in older saves, whose times lay whole weeks behind: the week from which they counted. See <see cref="LaterTimes"/>.</summary>
    public int CalendarWeeks { get; set; }

    // Counted for reports
    public float TotalRunTime { get => (float)runTime; set => runTime = value; }

    /// <summary>After some days of play a frame is too short to be seen in a float.</summary>
    double runTime;

    public void AddRunTime(float seconds) => runTime += seconds;

    public double firstLoginTimeSpan { get; set; }
    public bool hadRetentionPoint;

    /// <summary>The local day, yyyymmdd.</summary>
    public int firstLoginTime { get; set; }

    public int firstLoginInWeek { get; set; }
    public double todayFirstLoginTimeSpan { get; set; }
    public double LastLoginTime { get; set; }
    public int TodayGameNum { get; set; }
    public int ShopEnterTimes { get; set; }
    public int ClaimRewardEnterTimes { get; set; }
    public int BuyGoldPassOpenTimes { get; set; }
    public List<BallAnalyData> BallPreviewTimes { get; set; } = [];
    public int TrySantaBallWindowOpen { get; set; }
    public int TrySantaBallWindowClose { get; set; }
    public int SurvivalOpenNum { get; set; }
    public int SurvivalCloseNum { get; set; }
    public int SurvivalEnterNum { get; set; }
}
