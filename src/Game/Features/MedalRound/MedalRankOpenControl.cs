namespace BrickVolley;

[Controls(UIKey.UI_MedalRankOpen)]
public sealed class MedalRankOpenControl(string key) : IUIControl(key)
{
    const int daysOfWeek = 7, hoursOfDay = 24;

    /// <summary>The invitation was shown since the program started.</summary>
    public bool isOpened { get; private set; }

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    public override void Init() => isOpened = true;

    public override void Release() { }

    /// <summary>Opens a new round when one is due, but not before the player is done with the last one.</summary>
    public static void CheckOpen()
    {
        var now = GameHelper.GetCurTimestamp();
        if (!GameHelper.ActiveIsOpen || PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum < GameSetting.mMedalUnlockLv
            || Settings.MedalRankStartTime <= now && now <= Settings.MedalRankEndTime
            || UIManager.Ins.BoxIsOpened(UIKey.UI_MedalRank)
            || UIManager.Ins.GetUIControl(UIKey.UI_MedalRank) is MedalRankControl { OwesResult: true })
            return;
        var today = GameHelper.GetNowUtcDateTime();
        var days = ((int)today.DayOfWeek - GameSetting.mMedalODInWeek + daysOfWeek) % daysOfWeek;
        var hours = days * hoursOfDay + today.Hour - GameSetting.mMedalOpenHour;
        if (hours >= 0 && hours < GameSetting.mMedalTime)
            Open(GameHelper.ToTimestamp(today.Date.AddDays(-days).AddHours(GameSetting.mMedalOpenHour)));
    }

    static void Open(double start)
    {
        Settings.MedalRankStartTime = start;
        Settings.MedalRank = MedalStage.Open;
        Settings.MedalScore = Settings.GoldMedalScore = Settings.MedalLevelEnterTimes = Settings.MedalGotRewardScore = 0;
        Settings.MedalRankRobots.Clear();
        var rivals = MedalRankRobotMgr.Ins;
        rivals.InitRobots();
        rivals.AddRobot(save: false);
        rivals.AmendRobots(start);
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    /// <summary>The player, who has a name by now, takes part in the round, unless it ended over the name.</summary>
    public static void Join()
    {
        if (GameHelper.GetCurTimestamp() >= Settings.MedalRankEndTime)
            return;
        Settings.MedalRank = MedalStage.Joined;
        MedalRankRobotMgr.Ins.AllRobotInitScore();
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshMainMenuMedal);
        UIManager.Ins.Show(UIKey.UI_MedalRank);
    }
}
