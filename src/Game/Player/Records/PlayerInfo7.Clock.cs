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
        firstLoginTimeSpan = clock.Begin(firstLoginTimeSpan, before?.firstLoginTimeSpan);
        LastLoginTime = clock.Begin(LastLoginTime, before?.LastLoginTime);
        LastEnterBattleStamp = clock.Begin(LastEnterBattleStamp, before?.LastEnterBattleStamp);
    }

    /// <summary>A season that a wrong date has ended goes on, unless a pass was bought since.</summary>
    void FollowSeason(ClockReturn clock, PlayerInfo7? before)
    {
        if (before?.GoldPassIndex == GoldPassIndex)
        {
            GoldPassTime = clock.End(GoldPassTime, before.GoldPassTime);
            mSpMaxLimit = Math.Max(mSpMaxLimit, before.mSpMaxLimit);
            return;
        }
        if (before is null || !clock.StillRuns(before.GoldPassTime) || IsGoldPass && !before.IsGoldPass
            || clock.IsOn(GoldPassTime - ClaimRewardControlA.SeasonLength, GoldPassTime))
        {
            GoldPassTime = clock.End(GoldPassTime, 0);
            return;
        }
        (GoldPassId, GoldPassIndex, GoldPassTime) = (before.GoldPassId, before.GoldPassIndex, clock.EndOf(before.GoldPassTime));
        (IsGoldPass, star, mSpMaxLimit) = (before.IsGoldPass, before.star, before.mSpMaxLimit);
        (AlreadyFreeRewardStarCount, AlreadyClaimRewardStarCount) = (before.AlreadyFreeRewardStarCount, before.AlreadyClaimRewardStarCount);
        if (SeasonRest.Count > 0)
        {
            SeasonRest = before.SeasonRest;
            return;
        }
        // The end that wasn't one has paid what was reached.
        AlreadyFreeRewardStarCount = Math.Max(AlreadyFreeRewardStarCount, ClaimRewardControlA.ReachedBy(before));
        if (IsGoldPass)
            AlreadyClaimRewardStarCount = AlreadyFreeRewardStarCount;
    }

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
            if (old?.Number == window.Number)
                (window.StartTime, window.EndTime) = (old.StartTime, old.EndTime);
            else if (old is null)
                (window.StartTime, window.EndTime) = (clock.End(window.StartTime, 0), clock.End(window.EndTime, 0));
            else if (!clock.IsOn(window.StartTime, window.EndTime))
            {
                // The next one only came when all gifts were taken.
                if (window.Number > old.Number && DataHelper.HasEventGift(old))
                    old.GettedGiftNum = DataHelper.GetEventGiftTargets(old.eventSign)!.Count(target => target <= old.Score);
                EventDatas[EventDatas.IndexOf(window)] = old;
            }
        }
    }
}
