namespace BrickVolley;

public sealed partial class PlayerSettingInfo
{
    /// <summary>No round and no Halloween lasts so long.</summary>
    const double month = 30 * ConstValue.SecondsOfDay;

    /// <summary>As <see cref="PlayerInfo7.Gifts"/>.</summary>
    internal IEnumerable<(double End, int Number)> Gifts => [(Add5Ball?.time ?? 0, Add5Ball?.Number ?? 0)];

    internal void Follow(ClockReturn clock, PlayerInfo7 player)
    {
        var before = clock.Mark?.Settings;
        if (Add5Ball is { } balls)
            (balls.time, balls.Number) = clock.Longer((balls.time, balls.Number), (before?.Add5Ball?.time ?? 0, before?.Add5Ball?.Number ?? 0));
        if (!clock.IsHome)
        {
            TakeScores(clock, before!, player);
            return;
        }
        if (before?.NoviceOpenTime == 0 && NoviceOpenTime > 0 && !GottedNoviceGift)
            // It has begun since then.
            NoviceOpenTime = clock.Last(NoviceOpenTime, clock.Home!.Time);
        else
            NoviceOpenTime = clock.Begin(NoviceOpenTime, GottedNoviceGift ? null : before?.NoviceOpenTime);
        if (WeekPackStartTime > clock.Now)
            (WeekPackStartTime, WeekPackEndTime) = (before?.WeekPackStartTime ?? 0, before?.WeekPackEndTime ?? 0);
        ReviveLastUpTime = Math.Min(ReviveLastUpTime, GameHelper.GetTodayYMDHM());
        FollowRace(clock, before, player);
        FollowMedals(clock, before);
        FollowHalloween(clock, before?.halloweenPlayerData);
    }

    /// <summary>A race that was begun on the way goes on, too; in the same race or round the most counts.</summary>
    void TakeScores(ClockReturn clock, PlayerSettingInfo visit, PlayerInfo7 player)
    {
        if (Math.Abs(visit.RaceEndTime - RaceEndTime) < 1)
            RaceStar = Math.Max(RaceStar, visit.RaceStar);
        else if (RaceEndTime <= clock.Now && clock.StillRuns(visit.RaceEndTime) && RacesPaid <= visit.RacesPaid && RaceStar <= visit.RaceStar)
            (Robots, RaceEndTime, RaceStar, LastGameEndTime, player.ShowRaceRank) =
                (visit.Robots, clock.EndOf(visit.RaceEndTime), visit.RaceStar, clock.Now, clock.Mark!.Player.ShowRaceRank);
        // On a date before it began, a round had to begin anew.
        var isSameRound = visit.MedalRankStartTime == MedalRankStartTime
            || MedalWindow(clock.Mark!.Player) is > 0 and var window && window == MedalWindow(player);
        if (isSameRound && MedalRank <= MedalStage.Playing && visit.MedalScore >= MedalScore)
            (MedalRank, MedalScore, GoldMedalScore, MedalGotRewardScore, MedalRankRobots, TempMedalRankRobots) =
                (Math.Clamp(visit.MedalRank, MedalRank, MedalStage.Playing), visit.MedalScore, visit.GoldMedalScore,
                    Math.Max(MedalGotRewardScore, visit.MedalGotRewardScore), visit.MedalRankRobots, visit.TempMedalRankRobots);
    }

    static int? MedalWindow(PlayerInfo7 player) => player.EventDatas.Find(static window => window.eventSign == E_EventSign.MedalRank)?.Number;

    /// <summary>Rivals have raced on alone while the clock was ahead. That counts only if the player has taken the prize.</summary>
    void FollowRace(ClockReturn clock, PlayerSettingInfo? before, PlayerInfo7 player)
    {
        if (before is not null && clock.StillRuns(before.RaceEndTime) && RacesPaid <= before.RacesPaid
            && (RaceStar <= before.RaceStar || !clock.IsOn(RaceRankStartControl.StartTime, RaceEndTime)))
            (Robots, RaceEndTime, RaceStar, LastGameEndTime, player.ShowRaceRank) = (before.Robots, clock.EndOf(before.RaceEndTime),
                Math.Max(RaceStar, before.RaceStar), before.LastGameEndTime, clock.Mark!.Player.ShowRaceRank);
        else
            RaceEndTime = before?.RaceEndTime == RaceEndTime ? clock.Restore(RaceEndTime) : clock.Move(RaceEndTime);
        LastGameEndTime = clock.Last(LastGameEndTime, before?.LastGameEndTime);
    }

    /// <summary>A round whose end was seen too early goes on, unless it is paid. The next one waits until what was won is.</summary>
    void FollowMedals(ClockReturn clock, PlayerSettingInfo? before)
    {
        // One that seems to have ended long ago was only moved to an earlier date.
        var isOwed = MedalScore > 0 && MedalRank < MedalStage.Paid && clock.Now - MedalRankEndTime is >= 0 and < month;
        // It ended while another date had an older round in its place.
        var wasOwed = (MedalScore == 0 || MedalRank == MedalStage.Paid)
            && before is { MedalScore: > 0, MedalRank: < MedalStage.Paid } && before.MedalRoundsPaid == MedalRoundsPaid;
        if (before is not null && (wasOwed || clock.Now < before.MedalRankEndTime) && !(isOwed && before.MedalScore == 0))
        {
            if (MedalRank is not (MedalStage.Joined or MedalStage.Playing) || MedalScore < before.MedalScore
                || !clock.IsOn(MedalRankStartTime, MedalRankEndTime))
                TakeMedals(before);
            MedalRankStartTime = before.MedalRankStartTime;
        }
        MedalRankStartTime = clock.Begin(MedalRankStartTime, null);
        LastAddRobotTime = clock.Last(LastAddRobotTime, before?.LastAddRobotTime);
        MRLastAddScoreTime = clock.Last(MRLastAddScoreTime, before?.MRLastAddScoreTime);
    }

    void TakeMedals(PlayerSettingInfo before)
    {
        var isSame = MedalRankStartTime == before.MedalRankStartTime;
        // Without a medal there was nothing to pay: that was another round.
        var isPaid = before.MedalScore > 0 && MedalRoundsPaid > before.MedalRoundsPaid;
        // The next round only opens when the last one's gifts are taken.
        var hasAllGifts = isPaid || MedalRankStartTime > before.MedalRankStartTime && before.MedalRank >= MedalStage.Playing;
        MedalRank = isPaid ? MedalStage.Paid : before.MedalRank;
        (MedalScore, GoldMedalScore, MedalLevelEnterTimes) = (before.MedalScore, before.GoldMedalScore, before.MedalLevelEnterTimes);
        MedalGotRewardScore = Math.Max(isSame ? MedalGotRewardScore : 0, hasAllGifts ? before.GoldMedalScore : before.MedalGotRewardScore);
        (MedalRankRobots, TempMedalRankRobots) = (before.MedalRankRobots, before.TempMedalRankRobots);
        (LastAddRobotTime, MRLastAddScoreTime) = (before.LastAddRobotTime, before.MRLastAddScoreTime);
    }

    void FollowHalloween(ClockReturn clock, HalloweenPlayerData? before)
    {
        if (halloweenPlayerData is not { } collection)
            return;
        if (before is { eventStage: HalloweenStageEnum.On })
        {
            // What was collected in either counts, unless one is last year's.
            if (before.startTime - collection.startTime < month)
                (before.tokenCount, before.rewardGotRecord) =
                    (Math.Max(before.tokenCount, collection.tokenCount), Math.Max(before.rewardGotRecord, collection.rewardGotRecord));
            halloweenPlayerData = before;
            return;
        }
        collection.endTime = clock.Move(collection.endTime);
        // An empty one of a wrong date would stand in the way of this year's.
        if (collection.tokenCount == 0)
            halloweenPlayerData = before ?? collection;
    }
}
