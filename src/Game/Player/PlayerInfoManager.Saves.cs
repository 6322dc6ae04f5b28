namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    SaveFile playerFile = null!;
    SaveFile settingFile = null!;
    SaveFile abTestFile = null!;

    readonly HashSet<string> toldFailures = [];
    float retryTime = float.MaxValue;

    /// <summary>Until then a delayed save is pending.</summary>
    float lastSaveTime;

    void FindFiles()
    {
        playerFile = new SaveFile(App.DataFolder + "/playerInfo.dat");
        settingFile = new SaveFile(App.DataFolder + "/setting.dat");
        abTestFile = new SaveFile(App.DataFolder + "/abtest.dat");
    }

    public bool AlreadyCreateSaveFile() => playerFile.Exists;

    public void DeleteTheSaveFile() => playerFile.Delete();

    /// <summary>Saves the player record after a moment, so that several changes cost one save.</summary>
    public void SaveDataToDisk(float delayTime)
    {
        if (delayTime < 0.01f)
            SaveData();
        else if (lastSaveTime <= Clock.Now)
        {
            lastSaveTime = Clock.Now + delayTime;
            CallLater(nameof(SaveData), delayTime);
        }
    }

    public void SaveData()
    {
        if (CurPlayerInfo is not null)
            TrySave(playerFile, CurPlayerInfo);
    }

    public void SaveSettingDataToDisk() => TrySave(settingFile, CurSettingInfo);

    public void SaveABTestToDisk() => TrySave(abTestFile, CurAbTestInfo);

    public void LoadDataFromDisk()
    {
        CurPlayerInfo = Load<PlayerInfo7>(playerFile) ?? CurPlayerInfo;
        GlobalValue.saveDataException = playerFile.IsUnreadable;
    }

    /// <summary>The key of what the player is to know of the save that was found; nothing if it is whole.</summary>
    public string? TroubleWithSave => !playerFile.IsUnreadable ? null : playerFile.HasOlder ? "ui_save_older" : "ui_save_lost";

    void SaveAll()
    {
        SaveData();
        if (CurSettingInfo is not null)
            SaveSettingDataToDisk();
        if (CurAbTestInfo is not null)
            SaveABTestToDisk();
    }

    /// <summary>The player is told, and all is written again as soon as that works.</summary>
    void LookAfterFailures()
    {
        while (SaveFile.NextFailure() is { } failure)
        {
            if (toldFailures.Add(failure.Message))
                Log.Warning("Error: " + failure.Message);
            retryTime = Clock.UnscaledNow + secondsPerRetry;
            if (GlobalValue.gameLoading)
                StorageWarning.Tell(FileUtil.IsDiskFull(failure) ? "ui_disk_full" : "ui_not_saved");
        }
        if (Clock.UnscaledNow < retryTime)
            return;
        retryTime = float.MaxValue;
        SaveAll();
    }

    static void TrySave<T>(SaveFile file, T record) where T : class, ISaved
    {
        try
        {
            file.Save(record);
        }
        catch (Exception exception)
        {
            Log.Warning("Error: " + exception.Message);
        }
    }
}
