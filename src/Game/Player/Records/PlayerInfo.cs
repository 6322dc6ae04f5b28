/*
 * Reads an old save by its own names and puts the values directly into a PlayerInfo7. The
 * constructor first fills that record with defaults; Members then offers each current value to Of
 * as the one to fall back on and stores the result. Player is then ready to use, with no second
 * conversion. The order matters where one value is chosen from another, as with the balls.
 */
namespace BrickVolley;

/// <summary>The player record of the first versions, read straight into today's.</summary>
public sealed class PlayerInfo : ISaved
{
    public PlayerInfo7 Player { get; } = new();

    /// <summary>
    /// Has to run before Members: the defaults set here are what several null results fall back on,
    /// among them the list of balls.
    /// </summary>
    public PlayerInfo() => Player.DefaulData();

    public void Members(SaveMembers members)
    {
        Player.SaveFileVersion = members.Of("SaveFileVersion", Player.SaveFileVersion);
        Player.CurrentLevelNum = members.Of("currentLevelNum", Player.CurrentLevelNum);
        Player.Gold = members.Of("mgold", Player.Gold);
        Player.Diamond = members.Of("mdiamond", Player.Diamond);
        Player.Sp = members.Of("msp", Player.Sp);
        // The old file splits the maximum in two, and both parts go into SpMax: 5 and 3 give 8.
        // Without the second part, 0 is added.
        Player.SpMax = members.Of("mSpMax", Player.SpMax) + members.Of("mSpMaxLimit", 0);
        Player.LastChangeSpTime = members.Of("mLastChangeSpTime", Player.LastChangeSpTime);
        // An end, not a duration: the gift runs while this instant lies ahead.
        Player.UnlimitSpTime = members.Of("mUnlimitSpTime", Player.UnlimitSpTime);
        Player.IsGoldPass = members.Of("mIsGoldPass", Player.IsGoldPass);
        Player.GuideId = members.Of("mGuideId", Player.GuideId);
        // A null keeps the default balls instead of an empty list, because MyBalls[0] is needed in
        // the next step and by CurBall.
        Player.MyBalls = members.Of("myBalls", Player.MyBalls) ?? Player.MyBalls;
        // Must follow MyBalls, since both the getter and the fallback choose from that list. The
        // plain setter leaves LastBall alone and sends no event during loading.
        Player.CurBall = members.Of("mCurBall", Player.CurBall) ?? Player.MyBalls[0];
        Player.PropNums = members.Of("mPropNums", Player.PropNums) ?? Player.PropNums;
        Player.star = members.Of("star", Player.star);
        Player.AlreadyFreeRewardStarCount = members.Of("mAlreadyFree", Player.AlreadyFreeRewardStarCount);
        Player.AlreadyClaimRewardStarCount = members.Of("mAlreadyClaim", Player.AlreadyClaimRewardStarCount);
        Player.NewBrickGuideLevel = members.Of("mNewBrickGuideLevel", Player.NewBrickGuideLevel);
        Player.WithDrawnGuide = members.Of("mWithDrawnGuide", Player.WithDrawnGuide);
        Player.GoldPassTime = members.Of("mGoldPassTime", Player.GoldPassTime);
        Player.DailyActiveTime = members.Of("mDailyActiveTime", Player.DailyActiveTime);
        Player.NoviceTime = members.Of("mNoviceTime", Player.NoviceTime);
        Player.HadBuyNovice = members.Of("mHadBuyNovice", Player.HadBuyNovice);
        Player.DailyShopBallTime = members.Of("mDailyShopBallTime", Player.DailyShopBallTime);
        Player.DailyShopBallAdCount = members.Of("mDailyShopBallAdCount", Player.DailyShopBallAdCount);
        // Empty rather than null, because ClockMark.Running goes through this list without a
        // check.
        Player.AddBallLimitDatas = members.Of("AddBallLimitDatas", Player.AddBallLimitDatas) ?? [];
        Player.AimLimitTime = members.Of("AimLimitTime", Player.AimLimitTime);
        // Unlike the lists that become empty, this one and the next keep their defaults on null.
        Player.DailyActiveTarDatas = members.Of("DailyActiveTarDatas", Player.DailyActiveTarDatas) ?? Player.DailyActiveTarDatas;
        Player.DailyActiveChangeValue = members.Of("DailyActiveChangeValue", Player.DailyActiveChangeValue) ?? Player.DailyActiveChangeValue;
        Player.AlreatyGetReardLevelNum = members.Of("mAlreatyGetReardLevelNum", Player.AlreatyGetReardLevelNum);
        Player.CurLevelEnterTimes = members.Of("mCurLevelEnterTimes", Player.CurLevelEnterTimes);
        Player.PropUseCounts = members.Of("PropUseCounts", Player.PropUseCounts) ?? [];
        Player.TotalDiamond = members.Of("TotalDiamond", Player.TotalDiamond);
        Player.TotalRunTime = members.Of("TotalRunTime", Player.TotalRunTime);
        // An instant in spite of its name: PlayerInfo7 compares it with the clock's present time
        // and counts the player's days from it.
        Player.firstLoginTimeSpan = members.Of("firstLoginTimeSpan", Player.firstLoginTimeSpan);
        Player.todayFirstLoginTimeSpan = members.Of("todayFirstLoginTimeSpan", Player.todayFirstLoginTimeSpan);
        Player.ShopEnterTimes = members.Of("ShopEnterTimes", Player.ShopEnterTimes);
        Player.ClaimRewardEnterTimes = members.Of("ClaimRewardEnterTimes", Player.ClaimRewardEnterTimes);
        Player.BuyGoldPassOpenTimes = members.Of("BuyGoldPassOpenTimes", Player.BuyGoldPassOpenTimes);
        Player.OneShotBuy = members.Of("OneShotBuy", Player.OneShotBuy);
        Player.BallPreviewTimes = members.Of("BallPreviewTimes", Player.BallPreviewTimes) ?? [];
        // FollowEvents copies this list before looping over it, so it must not be null.
        Player.EventDatas = members.Of("EventDatas", Player.EventDatas) ?? [];
        Player.WithDrawnCount = members.Of("mWithDrawnCount", Player.WithDrawnCount);
        Player.RepeatedWinCount = members.Of("mRepeatedWinCount", Player.RepeatedWinCount);
        Player.PlayerLevelScore = members.Of("mPlayerLevelScore", Player.PlayerLevelScore);
        Player.ShouldUsePlayerLevelScore = members.Of("mShouldUsePlayerLevelScore", Player.ShouldUsePlayerLevelScore);
    }
}
