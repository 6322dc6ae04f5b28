namespace BrickVolley;

/// <summary>Loads the three records, or makes new ones, and brings older ones up to date.</summary>
public sealed partial class PlayerInfoManager
{
    public IEnumerator<Wait> InitOrLoadSaveingFile()
    {
        LoadSettings();
        if (CurSettingInfo.Version6to7 == 0)
            TakeOverOldPlayer();
        CurAbTestInfo = Load<PlayerABTestInfo>(abTestFile) ?? NewAbTestInfo();
        LoadDataFromDisk();
        if (CurPlayerInfo is null)
            CreateNewPlayerInfo();
        LaterTimes.Move(CurPlayerInfo!, CurPlayerInfo!.CalendarWeeks);
        LaterTimes.Move(CurSettingInfo, CurSettingInfo.CalendarWeeks);
        RememberClock();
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

    void LoadSettings()
    {
        if (Load<PlayerSettingInfo>(settingFile) is { } stored)
            CurSettingInfo = stored;
        else
        {
            CurSettingInfo = new PlayerSettingInfo();
            SaveSettingDataToDisk();
        }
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

    /// <summary>The mark that it is done must not reach the disk before the player does.</summary>
    void TakeOverOldPlayer()
    {
        try
        {
            if (playerFile.Exists && playerFile.Read<PlayerInfo>() is { } old)
            {
                CurPlayerInfo = old.Player;
                SaveFile.SaveNow(playerFile.With(CurPlayerInfo));
            }
            CurSettingInfo.Version6to7 = 1;
            SaveSettingDataToDisk();
        }
        catch (Exception exception)
        {
            Log.Warning("Error: " + exception.Message);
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

    /// <summary>Names the save in the cloud: the same one again when only the player file was lost.</summary>
    string SaveIdentity() => CurSettingInfo.SaveGuid is "" ? Guid.NewGuid().ToString("N") : CurSettingInfo.SaveGuid;

    static T? Load<T>(SaveFile file) where T : class, ISaved, new()
    {
        if (!file.Exists)
            return null;
        try
        {
            return file.Read<T>();
        }
        catch (Exception exception)
        {
            Log.Warning("Error: " + exception.Message);
            return file.ReadOlder<T>();
        }
    }
}
