namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    /// <summary>All that was given for some time: when it ends, and its number; that of the season is negative.</summary>
    internal IEnumerable<(double End, int Number)> Gifts =>
    [
        (GoldPassTime, -GoldPassIndex), (UnlimitSpTime, UnlimitSpNumber), (LimitAddAim?.time ?? 0, LimitAddAim?.Number ?? 0),
        .. AddBallLimitDatas.Select(static grant => (grant.time, grant.Number)),
        .. MyBalls.Select(static ball => (ball.time, ball.Number)),
    ];

    /// <summary>What becomes of each of them, and of all else that has a time.</summary>
    internal void Follow(ClockReturn clock)
    {
        var before = clock.Mark?.Player;
        (UnlimitSpTime, UnlimitSpNumber) = Longer(clock, ResId.EndlessPower,
            (UnlimitSpTime, UnlimitSpNumber), (before?.UnlimitSpTime ?? 0, before?.UnlimitSpNumber ?? 0));
        FollowSeason(clock, before);
        FollowBalls(clock, before);
        AddBallLimitDatas = clock.Grants(AddBallLimitDatas, before?.AddBallLimitDatas);
        if (LimitAddAim is { } aim)
            (aim.time, aim.Number) = Longer(clock, ResId.AimLine,
                (aim.time, aim.Number), (before?.LimitAddAim?.time ?? 0, before?.LimitAddAim?.Number ?? 0));
        if (clock.IsHome)
        {
            FollowEvents(clock, before);
            FollowDays(clock, before);
            FollowChallenge(before);
        }
        else
            TakeScores(before!);
    }

    /// <summary>When a gift ends, and its number; what was added to the earlier one since then puts that off.</summary>
    (double, int) Longer(ClockReturn clock, int resource, (double End, int Number) gift, (double End, int Number) before) =>
        clock.Longer(gift, (before.End + GivenSince(clock.Mark?.Player, resource), before.Number), GivenSince(clock.Home?.Player, resource));

    /// <summary>Days that only a wrong clock has shown cost no later ones: the next comes tomorrow, to a newcomer today.</summary>
    void FollowDays(ClockReturn clock, PlayerInfo7? before)
    {
        // Nobody is one twice, however often a battery runs empty.
        var today = GameHelper.GetTodayYMD();
        var isNewcomer = today < firstLoginTime;
        firstLoginTime = Math.Min(firstLoginTime, today);
        if (!isNewcomer && before is not null)
            daysHad = Math.Max(daysHad, before.daysHad);
        firstLoginTimeSpan = clock.Begin(firstLoginTimeSpan, before?.firstLoginTimeSpan);
        daysHad = Math.Min(daysHad, DaysSinceFirstLogin(GameHelper.GetNowLocalDateTime()) + (isNewcomer ? 1 : 2));
        // Nothing of the first day was used.
        if (isNewcomer && Deeds == 1)
            day = 0;
        LastLoginTime = clock.Begin(LastLoginTime, before?.LastLoginTime);
        LastEnterBattleStamp = clock.Begin(LastEnterBattleStamp, before?.LastEnterBattleStamp);
    }

    /// <summary>
    /// Other dates have ended the challenge of the day to which the clock comes back: it goes on, unless its prize was taken or
    /// has been paid since.
    /// </summary>
    void FollowChallenge(PlayerInfo7? before)
    {
        if (before is null || DataHelper.GetDailyEventsVO(GameHelper.GetToDayInWeek()) is not { } challenge)
            return;
        var (slot, end) = ((int)challenge.dailyEventType, GameHelper.GetTomEarlyMorningTimeStamp());
        if (IsToday(DailyActiveTarDatas[slot]?.time))
            return;
        // What was completed on the last day still pays.
        for (var old = 0; old < DailyActiveTarDatas.Length; old++)
            EndTask(old);
        var task = before.DailyActiveTarDatas[slot];
        DailyActiveTarDatas[slot] = IsToday(task?.time) ? task : null;
        var isPaid = IsToday(before.DailyActiveTime) || DailyActiveTarDatas[slot]?.num >= challenge.goalNum;
        SetDailyActiveTime(isPaid ? end : GameHelper.GetLocalMidnight(GameHelper.GetNowLocalDateTime()));

        bool IsToday(double? time) => Math.Abs((time ?? 0) - end) < sameDaySeconds;
    }

    /// <summary>
    /// Of two seasons the one goes on in which the player has got further, with the pass of either. But one that had followed the
    /// present one at home has truly begun, and a pass from before it is over.
    /// </summary>
    void FollowSeason(ClockReturn clock, PlayerInfo7? before)
    {
        var isSame = IsInSeasonOf(before);
        var end = isSame && clock.IsHome ? clock.Restore(before!.GoldPassTime) : clock.Move(GoldPassTime);
        if (before is not null && clock.StillRuns(before.GoldPassTime) && (clock.IsHome || IsNewTo(clock.Home?.Player, before)))
        {
            var isNext = !isSame && clock.IsHome && before.GoldPassIndex > GoldPassIndex;
            var comesAgain = isNext || !isSame && (clock.IsHome ? star <= before.star : star < before.star);
            var hasPass = IsGoldPass && !(isNext && GoldPassNumber <= before.EventNumber);
            // The season that goes on keeps its end, unless the other one's pass is paid for longer.
            var (own, other, isOtherPaid) = comesAgain
                ? (clock.EndOf(before.GoldPassTime), end, hasPass)
                : (end, clock.EndOf(before.GoldPassTime), before.IsGoldPass);
            end = isOtherPaid ? Math.Max(own, other) : own;
            if (comesAgain)
                GoOnWithSeasonOf(before);
            (IsGoldPass, mSpMaxLimit) = (hasPass || before.IsGoldPass, Math.Max(mSpMaxLimit, before.mSpMaxLimit));
        }
        GoldPassTime = end;
        if (before is not null && IsInSeasonOf(before))
            (star, AlreadyFreeRewardStarCount, AlreadyClaimRewardStarCount) = (Math.Max(star, before.star),
                Math.Max(AlreadyFreeRewardStarCount, before.AlreadyFreeRewardStarCount),
                Math.Max(AlreadyClaimRewardStarCount, before.AlreadyClaimRewardStarCount));
    }

    /// <summary>Its number isn't enough: after a return to an earlier season, the next one gets one that there was.</summary>
    bool IsInSeasonOf(PlayerInfo7? before) => (before?.GoldPassIndex, before?.GoldPassId) == (GoldPassIndex, GoldPassId);

    /// <summary>The season has begun since, or its pass was bought since.</summary>
    static bool IsNewTo(PlayerInfo7? home, PlayerInfo7 visit) =>
        visit.GoldPassIndex > home?.GoldPassIndex || visit.GoldPassIndex == home?.GoldPassIndex && visit.IsGoldPass != home.IsGoldPass;

    /// <summary>The end that wasn't one has laid aside what was reached: that can be taken again, unless it is paid.</summary>
    void GoOnWithSeasonOf(PlayerInfo7 before)
    {
        var rest = ClaimRewardControlA.RestOf(before);
        var place = Enumerable.Range(0, SeasonRest.Count + 1).FirstOrDefault(i => SeasonRest.Skip(i).Take(rest.Count).SequenceEqual(rest), -1);
        if (place >= 0)
            SeasonRest.RemoveRange(place, rest.Count);
        ClaimRewardControlA.KeepRest();
        (GoldPassId, GoldPassIndex, star) = (before.GoldPassId, before.GoldPassIndex, before.star);
        (AlreadyFreeRewardStarCount, AlreadyClaimRewardStarCount) = (before.AlreadyFreeRewardStarCount, before.AlreadyClaimRewardStarCount);
        if (place >= 0)
            return;
        AlreadyFreeRewardStarCount = ClaimRewardControlA.ReachedBy(before);
        if (before.IsGoldPass)
            AlreadyClaimRewardStarCount = AlreadyFreeRewardStarCount;
    }

    void FollowBalls(ClockReturn clock, PlayerInfo7? before)
    {
        // Those that ended on the way were taken back.
        foreach (var lent in before?.MyBalls ?? [])
            if (lent is { time: > 0, isDailyShopBall: false } && !MyBalls.Exists(ball => ball.ballType == lent.ballType))
                MyBalls.Add(new() { ballType = lent.ballType, Number = lent.Number, time = clock.Now });
        foreach (var ball in MyBalls.Where(static ball => ball.time > 0))
        {
            var old = before?.MyBalls.Find(old => old.ballType == ball.ballType);
            (ball.time, ball.Number) = Longer(clock, ResId.Ball(ball.ballType),
                (ball.time, ball.Number), (old?.time ?? 0, old?.Number ?? 0));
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
            var hasGift = DataHelper.HasEventGift(window);
            // Gifts that wait do so on an earlier date, too: nothing else would tell later that they weren't taken.
            if (old is null || window.Number != old.Number && old.Score == 0 && clock.Now < window.StartTime && hasGift)
                (window.StartTime, window.EndTime) = (clock.Move(window.StartTime), clock.Move(window.EndTime));
            else if (window.Number == old.Number)
                (window.StartTime, window.EndTime) = (old.StartTime, old.EndTime);
            else if (clock.Now < old.EndTime && IsUntouched(window)
                || !clock.IsOn(window.StartTime, window.EndTime) && !(hasGift && old.Score == 0 && window.EndTime <= clock.Now))
                EventDatas[EventDatas.IndexOf(window)] = ComeAgain(old, window.Number > before!.EventNumber);
        }
        // On some dates there is none.
        foreach (var old in before?.EventDatas ?? [])
            if (!EventDatas.Exists(window => window.eventSign == old.eventSign))
                EventDatas.Add(ComeAgain(old, wasOver: true));
    }

    /// <summary>In a window that goes on, what came later counts.</summary>
    void TakeScores(PlayerInfo7 visit)
    {
        foreach (var window in EventDatas)
            if (visit.EventDatas.Find(later => later.eventSign == window.eventSign && later.Number == window.Number) is { } later)
                (window.Score, window.EnterTimes, window.GettedGiftNum) =
                    (later.Score, later.EnterTimes, Math.Max(window.GettedGiftNum, later.GettedGiftNum));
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
