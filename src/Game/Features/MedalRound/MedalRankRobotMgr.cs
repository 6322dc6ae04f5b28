namespace BrickVolley;

/// <summary>
/// The player's rivals in the medal rank. They wait in a pool and enter its room bit by bit, and play both while the
/// player does and in between. All that is known of them is in the settings record.
/// </summary>
public sealed class MedalRankRobotMgr
{
    const int maxRobot = 49;
    const int mostAtOnce = 5;

    public static MedalRankRobotMgr Ins { get; } = new();

    /// <summary>A round runs, and not all rivals are there yet.</summary>
    public static bool HasRoom => Settings.MedalRankRobots.Count < maxRobot
        && Settings.MedalRankStartTime < Now && Now < Settings.MedalRankEndTime;

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    static double Now => GameHelper.GetCurTimestamp();

    static List<MedalGroupVO> Groups => ConfigManager.Instance.Get<MedalGroupConfig>()?.list ?? [];

    /// <summary>Fills the pool for a new round: few strong ones, and many who play now and then.</summary>
    public void InitRobots()
    {
        var pool = Settings.TempMedalRankRobots;
        pool.Clear();
        var groups = Groups;
        foreach (var row in groups)
        {
            var count = row == groups[^1] ? maxRobot - pool.Count : Rng.Int(row.groupWeight[0], row.groupWeight[1] + 1);
            for (var i = 0; i < count; i++)
                pool.Add(new MedalRankRobot(UserNameData.GetMedalRankRobotName(), row.group, isme: false));
        }
    }

    /// <summary>Up to five come in, or nobody.</summary>
    public void AddRobot(bool save)
    {
        var (pool, room) = (Settings.TempMedalRankRobots, Settings.MedalRankRobots);
        if (pool.Count == 0)
            return;
        for (var count = Rng.Int(0, mostAtOnce + 1); count > 0 && pool.Count > 0 && room.Count < maxRobot; count--)
        {
            var index = Rng.Int(0, pool.Count);
            room.Add(pool[index]);
            pool.RemoveAt(index);
        }
        Settings.LastAddRobotTime = Now;
        if (save)
            PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    /// <summary>Lets in who would have come since then.</summary>
    public void AmendRobots(double time)
    {
        for (var minutes = (int)(Now - time) / ConstValue.SecondsOfMin; minutes > 0 && Settings.MedalRankRobots.Count < maxRobot; minutes--)
            AddRobot(save: false);
        Settings.LastAddRobotTime = Now;
    }

    /// <summary>The player takes part from now on, and all begin with nothing.</summary>
    public void AllRobotInitScore()
    {
        foreach (var robot in Settings.MedalRankRobots)
            robot.InitScore();
        Settings.MRLastAddScoreTime = Now;
    }

    /// <summary>The player has won or lost a level: some of each group have played one too. Whoever calls this saves.</summary>
    public void CheckGameRobot()
    {
        if (!GameHelper.ActiveIsOpen || Now > Settings.MedalRankEndTime)
            return;
        foreach (var row in Groups)
        {
            var robots = Settings.MedalRankRobots.FindAll(robot => robot.group?.iGroup == row.group);
            var share = Rng.Int(row.activeValue[0], row.activeValue[1]) * 0.01f;
            foreach (var robot in Some(robots, Math.Max(1, (int)(share * robots.Count))))
                robot.AddGameScore();
        }
        Settings.MRLastAddScoreTime = Now;
    }

    /// <summary>The player looks at the round: some have played in the meantime, and after a long absence all.</summary>
    public void OpenRankCheckRobot()
    {
        var robots = Settings.MedalRankRobots;
        var away = Math.Min(Now, Settings.MedalRankEndTime) - Settings.MRLastAddScoreTime;
        var count = away > MedalRankRobot.longAbsence ? robots.Count : (int)(Rng.Int(20, 80) * 0.01f * robots.Count);
        foreach (var robot in Some([.. robots], count))
            robot.AddIdleScore();
        Settings.MRLastAddScoreTime = Now;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    /// <summary>The clock can be trusted now: opens a round that is due, and lets in who would have come meanwhile.</summary>
    public void CheckMedalRankData()
    {
        MedalRankOpenControl.CheckOpen();
        if (HasRoom)
            AmendRobots(Settings.MedalRankRobots.Count == 0 ? Settings.MedalRankStartTime : Settings.LastAddRobotTime);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshMainMenuMedal);
    }

    /// <summary>So many of them, or all, each once.</summary>
    static IEnumerable<MedalRankRobot> Some(List<MedalRankRobot> robots, int count)
    {
        for (; count > 0 && robots.Count > 0; count--)
        {
            var index = Rng.Int(0, robots.Count);
            yield return robots[index];
            robots.RemoveAt(index);
        }
    }
}
