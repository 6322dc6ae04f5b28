namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    SaveFile playerFile = null!;
    SaveFile settingFile = null!;
    SaveFile abTestFile = null!;
    SaveFile clockFile = null!;

    /// <summary>Something isn't on its way to the disk yet.</summary>
    bool hasChanged;

    /// <summary>Since when saving fails, while it does.</summary>
    float? failingSince;

    float retryTime;

    /// <summary>Until then a delayed save is pending.</summary>
    float lastSaveTime;

    void FindFiles()
    {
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
        SaveFile.Save(Records());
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
        try
        {
            LoadPlayer();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning("Error: " + exception.Message);
            GlobalValue.saveDataException = true;
        }
    }

    /// <summary>Also one of the first versions, which wrote another record.</summary>
    void LoadPlayer()
    {
        CurPlayerInfo = playerFile.Load(static file => SaveReader.Read<PlayerInfo7>(file) ?? SaveReader.Read<PlayerInfo>(file)?.Player) ?? CurPlayerInfo;
        GlobalValue.saveDataException = playerFile.Found is SaveState.Older or SaveState.Lost;
    }

    /// <summary>The key of what the player is to know of the save that was found; nothing if it is whole.</summary>
    public string? TroubleWithSave => playerFile.Found switch
    {
        SaveState.Newer => "ui_save_newer",
        SaveState.Older => "ui_save_older",
        SaveState.Lost => "ui_save_lost",
        _ => settingFile.Found is SaveState.Older or SaveState.Lost ? "ui_save_partly" : null,
    };

    /// <summary>All is written again as soon as that works. What only lasts a moment the player needn't know.</summary>
    void LookAfterFailures()
    {
        var now = Clock.UnscaledNow;
        if (SaveFile.Failure is not { } failure)
        {
            if (failingSince is not null)
                StorageWarning.Forget();
            failingSince = null;
            return;
        }
        if (failingSince is null)
        {
            Log.Warning("Error: " + failure.Message);
            (failingSince, retryTime) = (now, now + secondsPerRetry);
        }
        if (GlobalValue.gameLoading && now - failingSince >= patience)
            StorageWarning.Tell(FileUtil.IsDiskFull(failure) ? "ui_disk_full" : "ui_not_saved");
        if (now < retryTime)
            return;
        retryTime = now + secondsPerRetry;
        SaveData();
    }
}
