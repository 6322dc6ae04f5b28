/*
 * Keeps one GameSettingAsset in a static field and hands out its values through properties that
 * read it anew on each call. Before LoadGameSetting has finished, they answer with the defaults
 * written in GameSettingAsset. The three settable properties swap the shared record for a changed
 * copy, which lives in memory alone and is dropped by the next successful load.
 */
namespace BrickVolley;

/// <summary>The game settings in force: those of the asset, apart from what a campaign changes during the run.</summary>
public static class GameSetting
{
    /// <summary>
    /// Starts as a record of defaults rather than null, so the getters can be read before loading.
    /// </summary>
    static GameSettingAsset asset = new();

    /// <summary>
    /// Runs only as its caller steps through it: the first step starts the load and hands it out to
    /// be waited for, the second takes the result.
    /// </summary>
    public static IEnumerator<Wait> LoadGameSetting()
    {
        var load = Assets.Load<GameSettingAsset>(GameSettingAsset.Address);
        yield return load;
        // A null result throws before the assignment, so the settings held until then stay in
        // force.
        asset = load.Result ?? throw new InvalidOperationException("GameSetting LoadError Error");
    }

    /// <summary>The last level there is, whether it came with the game or with an update.</summary>
    public static int MaxLevelCount => Math.Max(BuiltInLevelCount, VersionManager.instance?.GetMaxLevel() ?? 0);

    /// <summary>
    /// Includes levels that came with an update, just as MaxLevelCount does; for the shipped ones
    /// alone read BuiltInLevelCount.
    /// </summary>
    public static int MaxLevelInApplication => MaxLevelCount;

    /// <summary>
    /// A floor for MaxLevelCount: with 1000 here, a version maximum of 1200 gives 1200, while 800
    /// or no VersionManager gives 1000.
    /// </summary>
    public static int BuiltInLevelCount => asset.MaxLevelCount;

    public static string mLocalization => asset.localization;

    public static int mAimlinePositionCount => asset.AimlinePositionCount;
    public static int mPropRocketNum => asset.PropRocketNum;
    public static int mWithdrawnCost => asset.WithDrawnCost;
    public static int mWithDrawnAddCost => asset.WithDrawnAddCost;
    public static int mOneShotEventCost => asset.OneShotEventCost;
    /// <summary>
    /// The record's properties are init-only, so the setter puts a copy in place with this one
    /// value changed. Whoever took the earlier record keeps the old number.
    /// </summary>
    public static int mFreeReviveMaxLevel { get => asset.FreeReviveMaxLevel; set => asset = asset with { FreeReviveMaxLevel = value }; }
    /// <summary>
    /// This is the asset's own array, and copies made by the setters share it, so writing to an
    /// element changes the setting for all readers.
    /// </summary>
    public static int[] mSurvivalGuideLvs => asset.SurvivalGuideLvs;

    public static int mCostSp => asset.CostSp;
    public static int mBuySpCost => asset.BuySpCost;
    public static int mSpReversionTime => asset.SpReversionTime;

    public static int mAdAddBallLevel { get => asset.AdAddBallLevel; set => asset = asset with { AdAddBallLevel = value }; }
    public static int mSubscribeUnlock => asset.SubscribeUnlock;
    public static int mDailyActiveUnlockLV => asset.DailyActiveUnlockLV;
    public static int mRaceRankUnlockLV => asset.RaceRankUnlockLV;
    public static int mPigBankUnLockLV => asset.PigBankUnLockLV;
    public static int mMedalUnlockLv => asset.MedalUnlockLv;
    public static int DailyBonusUnlockLevelCount { get => asset.DailyBonusUnlockLevelCount; set => asset = asset with { DailyBonusUnlockLevelCount = value }; }
    public static int mActiveWWWLV => asset.ActiveWWWLV;

    public static float mRaceRankTime => asset.RaceRankTime;
    public static int mMedalODInWeek => asset.MedalODInWeek;
    public static int mMedalOpenHour => asset.MedalOpenHour;
    public static int mMedalTime => asset.MedalTime;
    public static int mMedalGold => asset.MedalGoldScore;
    public static int mMedalSilver => asset.MedalSilverScore;
    public static int mMedalBronze => asset.MedalBronzeScore;

    public static int mNoviceUnlockLevel => asset.NoviceUnlockLevel;
    public static int mNoviceDay => asset.NoviceDay;
    public static int mNoviceOpenMaxTimes => asset.NoviceOpenMaxTimes;
    public static int mWeekPackUnlockLevel => asset.WeekPackUnlockLevel;
    public static int mWeekPackDay => asset.WeekPackDay;
    public static int mWeekPackStartInWeek => asset.WeekPackStartInWeek;

    public static int mEasterUnlock => asset.EasterUnlock;
    public static int mEasterMax => asset.EasterMax;
    public static int mEasterStartDay => asset.EasterStartDay;
    public static int mEasterEndDay => asset.EasterEndDay;

    public static int mRemoveAdsBoxAdPlays => asset.RemoveAdsBoxAdPlays;
    public static int mRemoveAdsBoxOpenTimes => asset.RemoveAdsBoxOpenTimes;
    public static string mPurchaseCountry => asset.PurchaseCountry;
    public static float[] mIapInfos => asset.IapInfos;
    public static int[] mCommentLvs => asset.CommentLvs;
}
