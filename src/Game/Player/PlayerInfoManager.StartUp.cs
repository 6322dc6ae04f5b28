namespace BrickVolley;

/// <summary>Loads the three records, or makes new ones, and brings older ones up to date.</summary>
public sealed partial class PlayerInfoManager
{
    const float secondsPerAttempt = 0.5f;

    public IEnumerator<Wait> InitOrLoadSaveingFile()
    {
        yield return Run(LoadRecords());
        CompleteSettings();
        if (CurPlayerInfo is null)
            CreateNewPlayerInfo();
        LaterTimes.Move(CurPlayerInfo!, CurPlayerInfo!.CalendarWeeks);
        LaterTimes.Move(CurSettingInfo, CurSettingInfo.CalendarWeeks);
        RememberClock();
        // Marks of earlier versions, which don't count them, have none.
        CurPlayerInfo.Deeds = Math.Max(1, CurPlayerInfo.Deeds);
        RaisePlayerVersion();
        CurPlayerInfo.Mend();
        SaveDataToDisk(0.1f);
        if (CurPlayerInfo.GUID == "")
            CurPlayerInfo.GUID = CurSettingInfo.SaveGuid = SaveIdentity();
        if (CurSettingInfo.SaveGuid == "")
            CurSettingInfo.SaveGuid = CurPlayerInfo.GUID;
        RaiseSettingVersion();
        CurSettingInfo.Mend();
        DataHelper.EndHalloweenWhenOver();
        SaveSettingDataToDisk();
        if (!SpCheckLock)
            amendSp();
        yield return Wait.FrameEnd;
    }

    /// <summary>A save that another program holds, or that the game isn't allowed to read, is there: nothing takes its place unasked.</summary>
    IEnumerator<Wait> LoadRecords()
    {
        var (tellTime, question) = (Clock.UnscaledNow + patience, (StorageWarning?)null);
        while (!TryToLoad())
        {
            yield return Wait.Seconds(secondsPerAttempt);
            if (Clock.UnscaledNow < tellTime)
                continue;
            if (question is null)
            {
                yield return Run(LanUtil.loadMuteLanFont());
                yield return Run(LanUtil.setLanData());
            }
            // Only who has tried again in vain is offered to leave the save behind.
            question = StorageWarning.Ask("ui_save_shut", canGoWithout: question is not null);
            yield return Wait.Until(() => !question.Alive());
            foreach (var file in (SaveFile[])[playerFile, settingFile, abTestFile, clockFile])
                file.GoesWithoutShut = question.GoesWithout;
            tellTime = Clock.UnscaledNow + patience;
        }
    }

    /// <summary>All records or none.</summary>
    bool TryToLoad()
    {
        try
        {
            var settings = settingFile.Load<PlayerSettingInfo>() ?? new PlayerSettingInfo();
            var abTest = abTestFile.Load<PlayerABTestInfo>() ?? NewAbTestInfo();
            var marks = clockFile.Load<ClockMarks>();
            LoadPlayer();
            // Somebody may have copied the player's file here.
            marks?.Marks.RemoveAll(mark => mark.Player.GUID != CurPlayerInfo?.GUID);
            settings.Version6to7 = 1;
            (CurSettingInfo, CurAbTestInfo, clockMarks) = (settings, abTest, marks is null ? null : SaveWriter.Write(marks));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("Error: " + exception.Message);
            return false;
        }
    }

    public void CreateNewPlayerInfo()
    {
        CurPlayerInfo = new PlayerInfo7();
        CurPlayerInfo.DefaulData();
        SaveDataToDisk(0.1f);
    }

    static PlayerABTestInfo NewAbTestInfo()
    {
        var info = new PlayerABTestInfo();
        info.InitDefaultValue();
        return info;
    }

    /// <summary>What older files lack.</summary>
    void CompleteSettings()
    {
        CurSettingInfo.halloweenPlayerData ??= new HalloweenPlayerData();
        if (CurSettingInfo.BallSize == 0)
        {
            CurSettingInfo.BallSpeed = 18;
            CurSettingInfo.BallSize = 0.12f;
            CurSettingInfo.BallDura = 0.02f;
            CurSettingInfo.AimSimlateTime = 1.5f;
            CurSettingInfo.AimCollisonCount = 4;
        }
    }

    void RaisePlayerVersion()
    {
        var player = CurPlayerInfo;
        player.SaveFileVersion = Raise(playerFile, player.SaveFileVersion,
            (2, () => player.CurrentLevelNum = 1),
            (3, () => (player.SpMax, player.LastChangeSpTime) = (5, 1)),
            (4, GuideIdUp),
            (5, () => player.AddBallLimitDatas = []),
            (6, () => player.DailyActiveTarDatas = new LimitData?[7]),
            (7, () => player.PropUseCounts = [0, 0, 0, 0, 0]),
            (8, () => player.PlayerLevelScore = 5),
            (9, () => player.ShouldUsePlayerLevelScore = 5),
            (10, () => player.EventDatas = []),
            (11, () => player.BallPreviewTimes = []),
            (12, () => player.GUID = CurSettingInfo.SaveGuid = SaveIdentity()),
            (13, () => SetPigBankLv(-1)),
            (15, () => player.GoldPassId = 0),
            (16, () => player.SurivalLevelData = []),
            (17, () => player.EasterCoin = -1),
            (18, () =>
            {
                if (player.GuideId == 1)
                    GuideIdUp();
            }));
    }

    void RaiseSettingVersion()
    {
        var settings = CurSettingInfo;
        settings.SaveFileVersion = Raise(settingFile, settings.SaveFileVersion,
            (1, () => (settings.DailyShopRecords, settings.DailyShopBuyRecords) = ([], [])),
            (2, () => settings.Robots = new Robot?[4]),
            (3, () =>
            {
                settings.TagDic = [];
                settings.RewardVideoCount = settings.InterAdVideoCount = settings.LoginTimesCount = settings.ReliftTimeCount = 0;
            }),
            (4, () => settings.MedalRankRobots = []),
            (5, () => settings.TempMedalRankRobots = []),
            (7, () => (settings.DailyShopNIds, settings.DailyShopBuyNRecords) = (new int[3], [])),
            (8, () => settings.SurvivalGuides = []),
            (9, () => settings.LossTimeForNovice = Math.Max(0, settings.LossTimeForNovice)));
    }

    /// <summary>Also a newer version ends as this one: when the player returns to it, it takes its own steps again.</summary>
    static int Raise(SaveFile file, int version, params ReadOnlySpan<(int To, Action Change)> steps)
    {
        foreach (var (to, change) in steps)
        {
            if (version < to)
                change();
        }
        if (version > steps[^1].To)
            file.KeepNewer();
        return steps[^1].To;
    }

    /// <summary>
    /// Names the save in the cloud: the same one again when only the player file was lost, and on a device with a name of
    /// its own also when all is lost.
    /// </summary>
    string SaveIdentity() => CurSettingInfo.SaveGuid is { Length: > 0 } known ? known
        : GameHelper.DeviceIdentifier?.Invoke() is { Length: > 0 } device ? device
        : Guid.NewGuid().ToString("N");
}
