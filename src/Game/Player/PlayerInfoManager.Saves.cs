namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    SaveFile playerFile = null!;
    SaveFile settingFile = null!;
    SaveFile abTestFile = null!;
    SaveFile clockFile = null!;

    /// <summary>Something isn't on its way to the disk yet.</summary>
    bool hasChanged;

    readonly HashSet<string> toldFailures = [];
    float retryTime = float.MaxValue;

    /// <summary>Until then a delayed save is pending.</summary>
    float lastSaveTime;

    void FindFiles()
    {
        SaveFile.Complete(App.DataFolder);
        playerFile = new SaveFile(App.DataFolder + "/playerInfo.dat");
        settingFile = new SaveFile(App.DataFolder + "/setting.dat");
        abTestFile = new SaveFile(App.DataFolder + "/abtest.dat");
        clockFile = new SaveFile(App.DataFolder + "/clock.dat");
    }

    public bool AlreadyCreateSaveFile() => playerFile.Exists;

    public void DeleteTheSaveFile() => playerFile.Delete();

    /// <summary>
    /// Saves when this frame ends, so that the price, the goods and whatever else one click changes reach the disk together.
    /// The same goes for the other two records: all are written at once.
    /// </summary>
    public void SaveData() => hasChanged = true;

    public void SaveSettingDataToDisk() => hasChanged = true;

    public void SaveABTestToDisk() => hasChanged = true;

    /// <summary>Saves after a moment, so that what changes often costs one save; sooner if another save comes before.</summary>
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

    /// <summary>All is on the disk when it returns. For what somebody else is told next; a failure is the caller's.</summary>
    public void SaveNow() => SaveFile.SaveNow(Records());

    /// <summary>The disk begins at once, for there may be no further frame.</summary>
    void Write()
    {
        hasChanged = false;
        lastSaveTime = 0;
        CancelCalls(nameof(SaveData));
        try
        {
            SaveFile.Save(Records());
        }
        catch (Exception exception)
        {
            Log.Warning("Error: " + exception.Message);
        }
    }

    /// <summary>Before the loading screen has read them there may be none.</summary>
    (SaveFile, byte[])[] Records()
    {
        var records = new List<(SaveFile, byte[])>();
        Add(playerFile, CurPlayerInfo);
        Add(settingFile, CurSettingInfo);
        Add(abTestFile, CurAbTestInfo);
        if (clockMarks is not null)
            records.Add((clockFile, clockMarks));
        return [.. records];

        void Add<T>(SaveFile file, T? record) where T : class, ISaved
        {
            if (record is not null)
                records.Add(file.With(record));
        }
    }

    public void LoadDataFromDisk()
    {
        CurPlayerInfo = Load<PlayerInfo7>(playerFile) ?? CurPlayerInfo;
        GlobalValue.saveDataException = playerFile.IsUnreadable;
    }

    /// <summary>The key of what the player is to know of the save that was found; nothing if it is whole.</summary>
    public string? TroubleWithSave => playerFile.IsNewer ? "ui_save_newer"
        : !playerFile.IsUnreadable ? null : playerFile.HasOlder ? "ui_save_older" : "ui_save_lost";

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
        SaveData();
    }
}
