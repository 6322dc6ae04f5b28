/*
 * Plays the robots' side of the race by chance and keeps their stars in the player's settings.
 * Opening the race box or starting a battle makes up for the time gone by, while a level the
 * player wins, loses or quits during a race gives each robot one game. Both ways take their odds
 * from the RaceConfig row for the player's level and move LastGameEndTime on, so the same time
 * isn't played twice.
 */
namespace BrickVolley;

/// <summary>
/// Lets the player's rivals race: they play a level whenever the player has played one, and in between at their own pace.
/// </summary>
public sealed class RaceDataMgr
{
    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    static bool IsRacing => Settings.RaceEndTime > GameHelper.GetCurTimestamp();

    /// <summary>How good they are against a player of this level.</summary>
    static RaceVO? Odds => ConfigManager.Instance.Get<RaceConfig>()?.list.OrderBy(static row => row.level)
        .FirstOrDefault(static row => row.level >= PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);

    public RaceDataMgr()
    {
        EventManager.Instance.RegistEvents(
        [
            (OZKEvent.EventType.UI_OPEN_RACEBOX, _ => RefreshRobotData(idle: true)),
            (OZKEvent.EventType.BATTLE_START, _ => RefreshRobotData(idle: true)),
            (OZKEvent.EventType.BATTLE_SHOW_LOSE, UnIdleRobot),
            (OZKEvent.EventType.BATTLE_QUIT, UnIdleRobot),
            (OZKEvent.EventType.DATA_GET_STAR, OnGetStar),
        ]);
        RefreshRobotData(idle: true);
    }

    /// <param name="idle">For the time since they played last; else each plays one level.</param>
    public void RefreshRobotData(bool idle)
    {
        if (Odds is { } odds)
        {
            if (idle)
                PlayMeanwhile(odds);
            else
                PlayAlong(odds);
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_RACE_ROBOT_REFRESH);
        }
        // Saved even when no odds were found, as OnGetStar has already added the player's own
        // stars.
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    void UnIdleRobot(EventArgsBase? args)
    {
        if (IsRacing && LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL)
            RefreshRobotData(idle: false);
    }

    void OnGetStar(EventArgsBase? args)
    {
        if (!IsRacing || args is not TEventArgs<int> stars)
            return;
        // Added first, so whoever hears the refresh event finds the player's and the robots' stars
        // up to date.
        Settings.RaceStar += stars.Data;
        RefreshRobotData(idle: false);
    }

    static void PlayAlong(RaceVO odds)
    {
        // For the first robot up to level 50 the rate is 80 to 89, times 90 percent, which makes
        // 72 to 80.1 against a draw below 100.
        for (var k = 0; k < Settings.Robots.Length; k++)
            if (Rng.Int(odds.winRateLows[k], odds.winRateUps[k]) * odds.baseRate * 0.01f > Rng.Int(0, 100))
                AddStars(k, odds, Rng.Int(1, 100));
        Settings.LastGameEndTime = GameHelper.GetCurTimestamp();
    }

    static void PlayMeanwhile(RaceVO odds)
    {
        // Time after the end of the race doesn't count, however late the player returns.
        var now = Math.Min(GameHelper.GetCurTimestamp(), Settings.RaceEndTime);
        // Nothing that was played before the race counts in it.
        var minutes = (int)(now - Math.Max(Settings.LastGameEndTime, RaceRankStartControl.StartTime)) / ConstValue.SecondsOfMin;
        var hasPlayed = false;
        // Only whole games count: 25 minutes with spaces of 2, 3, 5 and 10 give 12, 8, 5 and 2
        // games. A space of 0 gives none, and neither does a negative time.
        for (var k = 0; k < Settings.Robots.Length; k++)
            for (var games = odds.idleSpaces[k] > 0 ? minutes / odds.idleSpaces[k] : 0; games > 0; games--)
            {
                hasPlayed = true;
                if (Rng.Int(0, 100) < odds.winRateIdles[k])
                    AddStars(k, odds, Rng.Int(0, 100));
            }
        // If the time was too short for any game, the old mark stays, so several short breaks add
        // up to one.
        if (hasPlayed)
            Settings.LastGameEndTime = now;
    }

    static void AddStars(int robot, RaceVO odds, int luck)
    {
        // With rates of 20 and 20, luck below 20 gives one star, below 40 two, and the rest three.
        // An empty robot slot is passed over.
        if (Settings.Robots[robot] is { } winner)
            winner.starnum += luck < odds.oneStarRate ? 1 : luck < odds.oneStarRate + odds.twoStarRate ? 2 : 3;
    }
}
