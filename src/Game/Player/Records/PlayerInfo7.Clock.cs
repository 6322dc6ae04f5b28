namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    internal void Follow(ClockReturn clock)
    {
        var before = clock.Home?.Player;
        UnlimitSpTime = clock.End(UnlimitSpTime, before?.UnlimitSpTime ?? 0);
        FollowSeason(clock, before);
        FollowBalls(clock, before);
        AddBallLimitDatas = clock.Grants(AddBallLimitDatas, before?.AddBallLimitDatas);
        mAimLimitDatas = clock.Grants(mAimLimitDatas, before?.mAimLimitDatas);
        if ((LimitAddAim ??= before?.LimitAddAim) is { } aim)
            aim.time = clock.End(aim.time, before?.LimitAddAim?.time ?? 0);
        FollowEvents(clock, before);
        var beganTooLate = firstLoginTimeSpan > clock.Now;
        firstLoginTimeSpan = clock.Begin(firstLoginTimeSpan, before?.firstLoginTimeSpan);
        CountDays(before, beganTooLate);
        LastLoginTime = clock.Begin(LastLoginTime, before?.LastLoginTime);
        LastEnterBattleStamp = clock.Begin(LastEnterBattleStamp, before?.LastEnterBattleStamp);
    }

    /// <summary>Days that only a wrong clock has shown cost no later ones: the next comes tomorrow, to a newcomer today.</summary>
    void CountDays(PlayerInfo7? before, bool isNewcomer)
    {
        if (before is not null)
            (daysHad, isNewcomer) = (Math.Max(daysHad, before.daysHad), false);
        daysHad = Math.Min(daysHad, DaysSinceFirstLogin(GameHelper.GetNowLocalDateTime()) + (isNewcomer ? 1 : 2));
    }

    /// <summary>
    /// A season that a wrong date has ended goes on, unless more was begun in the next one since. A date further back may have
    /// brought this one as it was before the player had got so far.
    /// </summary>
    void FollowSeason(ClockReturn clock, PlayerInfo7? before)
    {
        if (before?.GoldPassIndex == GoldPassIndex)
        {
            GoldPassTime = clock.End(GoldPassTime, before.GoldPassTime);
            (IsGoldPass, star, mSpMaxLimit) = (IsGoldPass || before.IsGoldPass, Math.Max(star, before.star), Math.Max(mSpMaxLimit, before.mSpMaxLimit));
            AlreadyFreeRewardStarCount = Math.Max(AlreadyFreeRewardStarCount, before.AlreadyFreeRewardStarCount);
            AlreadyClaimRewardStarCount = Math.Max(AlreadyClaimRewardStarCount, before.AlreadyClaimRewardStarCount);
            return;
        }
        if (before is null || !clock.StillRuns(before.GoldPassTime) || HasMoreOfSeasonThan(before))
        {
            GoldPassTime = clock.End(GoldPassTime, 0);
            return;
        }
        var wasEnded = GoldPassIndex > before.GoldPassIndex;
        var isPaid = wasEnded && SeasonRest.Count == 0;
        SeasonRest = isPaid ? [] : before.SeasonRest;
        if (wasEnded)
            ClaimRewardControlA.KeepRest();
        (GoldPassId, GoldPassIndex, GoldPassTime) = (before.GoldPassId, before.GoldPassIndex, clock.EndOf(before.GoldPassTime));
        (IsGoldPass, star, mSpMaxLimit) = (before.IsGoldPass, before.star, before.mSpMaxLimit);
        (AlreadyFreeRewardStarCount, AlreadyClaimRewardStarCount) = (before.AlreadyFreeRewardStarCount, before.AlreadyClaimRewardStarCount);
        if (!isPaid)
            return;
        // The end that wasn't one has paid what was reached.
        AlreadyFreeRewardStarCount = Math.Max(AlreadyFreeRewardStarCount, ClaimRewardControlA.ReachedBy(before));
        if (IsGoldPass)
            AlreadyClaimRewardStarCount = AlreadyFreeRewardStarCount;
    }

    /// <summary>A pass outweighs none, and what was begun later counts if it has come to something.</summary>
    bool HasMoreOfSeasonThan(PlayerInfo7 other) => IsGoldPass != other.IsGoldPass ? IsGoldPass
        : GoldPassIndex > other.GoldPassIndex && (IsGoldPass || star > other.star);

    void FollowBalls(ClockReturn clock, PlayerInfo7? before)
    {
        foreach (var ball in MyBalls.Where(static ball => ball.time > 0))
            ball.time = clock.End(ball.time, before?.MyBalls.Find(old => old.ballType == ball.ballType)?.time ?? 0);
        foreach (var lent in before?.MyBalls ?? [])
            if (lent.time > 0 && clock.StillRuns(lent.time) && !MyBalls.Exists(ball => ball.ballType == lent.ballType))
            {
                lent.time = clock.EndOf(lent.time);
                MyBalls.Add(lent);
            }
        // Another one had to take its place.
        if (before?.mCurBall is { time: > 0 } inUse && mCurBall?.ballType == (before.LastBall?.ballType ?? BallType.NormalBall)
            && MyBalls.Find(ball => ball.ballType == inUse.ballType) is { } again && IsUsable(again))
            SetCurBall(again);
    }

    /// <summary>The windows of that time come again, but no gift of theirs that was taken since.</summary>
    void FollowEvents(ClockReturn clock, PlayerInfo7? before)
    {
        foreach (var window in EventDatas.ToList())
        {
            var old = before?.EventDatas.Find(old => old.eventSign == window.eventSign);
            if (old is null)
                (window.StartTime, window.EndTime) = (clock.End(window.StartTime, 0), clock.End(window.EndTime, 0));
            else if (clock.Now < old.EndTime && IsUntouched(window)
                || window.Number != old.Number && !clock.IsOn(window.StartTime, window.EndTime))
                EventDatas[EventDatas.IndexOf(window)] = ComeAgain(old, window.Number > old.Number);
            else if (window.Number == old.Number)
                (window.StartTime, window.EndTime) = (old.StartTime, old.EndTime);
        }
        // On some dates there is none.
        foreach (var old in before?.EventDatas ?? [])
            if (!EventDatas.Exists(window => window.eventSign == old.eventSign))
                EventDatas.Add(ComeAgain(old, wasOver: true));
    }

    static bool IsUntouched(EventData window) => window is { EnterTimes: < 0, Score: 0, GettedGiftNum: 0 };

    /// <param name="wasOver">That only happened when all its gifts were taken.</param>
    static EventData ComeAgain(EventData window, bool wasOver)
    {
        if (wasOver && DataHelper.HasEventGift(window))
            window.GettedGiftNum = DataHelper.GetEventGiftTargets(window.eventSign)!.Count(target => target <= window.Score);
        return window;
    }
}
