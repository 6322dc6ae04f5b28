namespace BrickVolley;

/// <summary>Opens, starts and closes races. There can be one on each race day.</summary>
[Controls(UIKey.UI_RaceRankStart)]
public sealed class RaceRankStartControl : IUIControl
{
    /// <summary>Until the gift for taking part has flown to its place.</summary>
    const float beforeRace = 1.6f;

    public RaceRankStartControl(string key) : base(key) =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC, onFirstSign);

    /// <summary>A race day has begun and the player wasn't invited yet.</summary>
    public bool firstSign { get; private set; }

    /// <summary>When the last race began; below 0 when there was none.</summary>
    public static double StartTime => Settings.RaceEndTime - Length;

    static float Length => GameSetting.mRaceRankTime * ConstValue.SecondsOfHour;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    /// <summary>The player hasn't seen how the race ended, or has left without what it brings.</summary>
    public static bool OwesResult => Settings.RaceEndTime > 0 && Settings.RaceEndTime <= GameHelper.GetCurTimestamp() && Player.ShowRaceRank < RaceStage.Closed;

    /// <summary>A race runs, or the player can start one, or has yet to see how it ended.</summary>
    public static bool IsOpen => GameHelper.ActiveIsOpen && Player.RaceRankInWeekDays is { } days
        && (Settings.RaceEndTime > GameHelper.GetCurTimestamp() || OwesResult || Settings.RaceEndTime == 0 && NextLevel.Exists
            && Player.CurrentLevelNum >= GameSetting.mRaceRankUnlockLV && days.Contains(GameHelper.GetUtcToDayInWeek()));

    public override void Init() => firstSign = false;

    public override void Release() { }

    /// <summary>On a race day the player can race again, but not before having seen how the last race ended.</summary>
    public void onFirstSign(EventArgsBase? args)
    {
        if (Settings.RaceEndTime > 0 && Player.ShowRaceRank < RaceStage.Closed)
            return;
        firstSign = true;
        if (Player.RaceRankInWeekDays?.Contains(GameHelper.GetUtcToDayInWeek()) != true)
            return;
        Player.ShowRaceRank = RaceStage.Fresh;
        Settings.RaceEndTime = 0;
        var names = UserNameData.GetRobotNames();
        for (var k = 0; k < names.Length; k++)
            (Settings.Robots[k] ??= new()).name = names[k];
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    /// <summary>The player, who has a name by now, races from now on, unless the last race still has to be closed.</summary>
    public static void Start()
    {
        if (Settings.RaceEndTime > 0)
        {
            UIManager.Ins.Show(UIKey.UI_RaceRank);
            return;
        }
        var now = GameHelper.GetCurTimestamp();
        Player.ShowRaceRank = RaceStage.Fresh;
        (Settings.RaceEndTime, Settings.LastGameEndTime, Settings.RaceStar) = (now + Length, now, 0);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshEventsPanel);
        // Whoever has no name yet gets one there.
        var race = UIManager.Ins.Control<RaceRankControl>(UIKey.UI_RaceRank);
        foreach (var racer in race.GetRankList())
            racer.starnum = 0;
        race.GetMyRank();
        PlayerInfoHelper.Instance.Reward([.. ConstantConfig.RACE_EVENT_INSTANT_REWARD], G_get_scene._active_racing_car, RewardUIType.FlyOnly);
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        ShowRaceIn(beforeRace);
    }

    /// <summary>Unless the player has gone elsewhere or opened something by then.</summary>
    internal static void ShowRaceIn(float seconds)
    {
        var page = UIManager.Ins.curUI;
        TaskletController.DelayDoAction(seconds, () =>
        {
            if (UIManager.Ins.curUI == page && !UIManager.Ins.HasBox)
                UIManager.Ins.Show(UIKey.UI_RaceRank);
        });
    }

    /// <summary>The player knows how the race ended. When a day has begun since its start, that may bring the next one.</summary>
    public void Close()
    {
        Player.ShowRaceRank = RaceStage.Closed;
        if (GameHelper.TimeStampToDateTime(StartTime).Date < GameHelper.GetNowUtcDateTime().Date)
            onFirstSign(null);
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }
}
