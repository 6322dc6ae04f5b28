namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    SaveFile playerFile = null!;
    SaveFile settingFile = null!;
    SaveFile abTestFile = null!;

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
        if (!playerFile.Exists)
            return;
        try
        {
            CurPlayerInfo = playerFile.Read<PlayerInfo7>() ?? CurPlayerInfo;
        }
        catch (Exception exception)
        {
            GlobalValue.saveDataException = true;
            Log.Warning("Error: " + exception.Message);
        }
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
