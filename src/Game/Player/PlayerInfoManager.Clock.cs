namespace BrickVolley;

/// <summary>Keeps what the records say of time sound when the device's clock is set back.</summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>
    /// What was still running when the clock was last seen keeps as long as it had left, and nothing has begun later than
    /// now. The goods of the day look after themselves; see <see cref="PlayerInfo7.Day"/>.
    /// </summary>
    void FollowClock()
    {
        var (player, settings) = (CurPlayerInfo, CurSettingInfo);
        var (last, now) = (player.SeenTime, GameHelper.GetCurTimestamp());
        player.SeenTime = now;
        if (now >= last)
            return;

        player.UnlimitSpTime = Left(player.UnlimitSpTime);
        player.GoldPassTime = Left(player.GoldPassTime);
        foreach (var ball in player.MyBalls)
            ball.time = Left(ball.time);
        foreach (var gift in player.AddBallLimitDatas.Concat(player.mAimLimitDatas).Append(player.LimitAddAim).Append(settings.Add5Ball))
            if (gift is not null)
                gift.time = Left(gift.time);
        foreach (var live in player.EventDatas)
            (live.StartTime, live.EndTime) = (Left(live.StartTime), Left(live.EndTime));
        player.firstLoginTimeSpan = Begun(player.firstLoginTimeSpan);
        player.LastLoginTime = Begun(player.LastLoginTime);
        player.LastEnterBattleStamp = Begun(player.LastEnterBattleStamp);

        settings.NoviceOpenTime = Begun(settings.NoviceOpenTime);
        settings.MedalRankStartTime = Begun(settings.MedalRankStartTime);
        settings.LastAddRobotTime = Begun(settings.LastAddRobotTime);
        settings.MRLastAddScoreTime = Begun(settings.MRLastAddScoreTime);
        settings.RaceEndTime = Left(settings.RaceEndTime);
        settings.LastGameEndTime = Begun(settings.LastGameEndTime);
        settings.ReviveLastUpTime = Math.Min(settings.ReviveLastUpTime, GameHelper.GetTodayYMDHM());
        if (settings.WeekPackStartTime > now)
            settings.WeekPackStartTime = settings.WeekPackEndTime = 0;
        SaveData();

        double Left(double end) => end > last ? end - last + now : Math.Min(end, now);
        double Begun(double start) => Math.Min(start, now);
    }
}
