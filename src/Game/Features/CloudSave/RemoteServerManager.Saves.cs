namespace BrickVolley;

/// <summary>
/// Each device writes a save of its own into the cloud, and never over one that is further: that takes the player's word.
/// </summary>
public sealed partial class RemoteServerManager
{
    const string saveCollection = "save_infos";
    const float timeBeforeUploads = 50, patience = 5;

    bool wantsToUpload;

    /// <summary>Those of the account that the cloud has sent, by name.</summary>
    public static Dictionary<string, PlayerInfo7>? Saves => LocalDataCenter<PlayerInfo7>.GetCollectionDic();

    /// <summary>What the cloud holds of this device.</summary>
    static PlayerInfo7? OwnSave => Settings is { SaveGuid: { Length: > 0 } name } ? Saves?.GetValueOrDefault(name) : null;

    /// <summary>Asks for the saves of all devices of the account.</summary>
    public void DownLoadThePlayerinfo()
    {
        foreach (var name in GetCurSeverUserInfo()?.deviceIds ?? [])
        {
            Log.Debug("ozk_downLoad_save_info:" + name);
            Cloud.GetFireStoreDoc(saveCollection, name, nameof(PlayerInfo7));
        }
    }

    public void DownLoadThePlayerinfoIfNull()
    {
        if (Saves is null)
            DownLoadThePlayerinfo();
    }

    /// <summary>First looks what is there: a copied save goes by the same name and may be further by now.</summary>
    public void UploadThePlayerinfo()
    {
        if (Settings is not { SaveGuid: { Length: > 0 } name })
            return;
        wantsToUpload = true;
        Cloud.GetFireStoreDoc(saveCollection, name, nameof(PlayerInfo7));
    }

    /// <summary>Brings the cloud up to date, or asks the player whose save there is further.</summary>
    public void UploadSaveFileWithLimit()
    {
        if (!Cloud.CanLogin || Clock.Now <= timeBeforeUploads)
            return;
        if (OwnSave is not { } save)
            DownLoadThePlayerinfo();
        else if (save.CurrentLevelNum < Player.CurrentLevelNum)
            UploadThePlayerinfo();
        else if (save.CurrentLevelNum > Player.CurrentLevelNum)
            ShowSaveInfoConflict();
    }

    /// <summary>The furthest; of two alike the richer one, then the one that came first.</summary>
    public static PlayerInfo7? GetHighesetPlayerInfo()
    {
        var best = Saves?.Values.Aggregate(static (best, save) => IsFurther(save, best) ? save : best);
        Log.Debug(best is null ? "Higheset info is null" : $"Higheset info is :{best.CurrentLevelNum},{best.Diamond}");
        return best;
    }

    /// <summary>Whether this device's save is behind the one that it once wrote.</summary>
    internal static bool IsBehind() => OwnSave is { } save && (save.CurrentLevelNum > Player.CurrentLevelNum
        || GlobalValue.isFixFirebaseDataBug && save.Diamond > Player.Diamond);

    /// <summary>Asks once in a run; after that the numbers of an open question follow.</summary>
    public static void ShowSaveInfoConflict()
    {
        if (GetHighesetPlayerInfo() is not { } best)
            return;
        if (GlobalValue.isPopFileWarningPanel || UIManager.Ins.BoxIsOpened(UIKey.UI_FileWarning) || UIManager.Ins.BoxIsOpened(UIKey.UI_FileConfirm))
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshFirebaseWarning);
            return;
        }
        GlobalValue.isPopFileWarningPanel = true;
        // Only the warning leaves a choice.
        UIManager.Ins.Show(GlobalValue.saveDataException && IsFurther(best, Player) ? UIKey.UI_LossDataRecover : UIKey.UI_FileWarning);
    }

    /// <summary>After signing in: the account may hold more than this device. Its answers may be on their way, or lost.</summary>
    public IEnumerator<Wait> OfferAccountsSave()
    {
        var due = Clock.Now + patience;
        yield return Wait.Until(() => Clock.Now > due || !hasJustLoggedIn);
        var isLate = hasJustLoggedIn;
        while (hasJustLoggedIn)
        {
            Cloud.GetFireBaseUser();
            due = Clock.Now + patience;
            yield return Wait.Until(() => Clock.Now > due || !hasJustLoggedIn);
        }
        due = Clock.Now + patience;
        yield return Wait.Until(() => Clock.Now > due
            || GetCurSeverUserInfo() is { } user && user.deviceIds.TrueForAll(static save => Saves?.ContainsKey(save) == true));
        // By now the player may be in a battle.
        if (isLate)
            yield return Wait.Until(static () => UIManager.Ins.CurUI == UIKey.UI_Main);
        if (GetHighesetPlayerInfo() is { } best && IsFurther(best, Player))
            UIManager.Ins.Show(UIKey.UI_FileWarning);
    }

    /// <summary>The player goes on from the best save of the cloud, on a new home screen.</summary>
    public void LoadBestSave()
    {
        if (!OverrideHighestPlayerInfo())
            return;
        LoadShowLoadLevelData();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BaseDataChange);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CheckGoldPass);
        UIManager.Ins.CloseBoxes();
        LoadingControl.Go("MainMenu");
    }

    /// <summary>Puts the best save of the cloud in place of the player's; false when there is none.</summary>
    public static bool OverrideHighestPlayerInfo()
    {
        if (GetHighesetPlayerInfo() is not { } best)
            return false;
        Log.Debug($"ozk_ Remote start star:{best.star}");
        Log.Debug($"ozk_ local start star:{Player.star}");
        PlayerInfoManager.instance.TakeOver(best);
        Log.Debug($"ozk_ local merge star:{Player.star}");
        return true;
    }

    public void LoadShowLoadLevelData() => Run(LevelDatabase.LoadLevelData(Player.CurrentLevelNum));

    /// <summary>Goes on from what the cloud holds of this device if that is further, without a question.</summary>
    public static void CheckTheRemoteSaveInfo()
    {
        Log.Debug("CheckTheRemoteSaveInfo");
        if (Saves is null)
            Log.Debug("CheckTheRemoteSaveInfo info dic is null");
        if (OwnSave is not { } save || !IsFurther(save, Player))
            return;
        PlayerInfoManager.instance.TakeOver(save);
        Log.Debug("override the player info");
    }

    void SaveArrived(string name)
    {
        // A further one stays; the home screen asks the player about it.
        if (wantsToUpload && name == Settings?.SaveGuid && OwnSave!.CurrentLevelNum <= Player.CurrentLevelNum)
            Upload(name);
    }

    void SaveIsMissing(string name)
    {
        if (name == Settings?.SaveGuid)
            Upload(name);
    }

    void Upload(string name)
    {
        wantsToUpload = false;
        var document = Player.ToJson();
        LocalDataCenter<PlayerInfo7>.LoadSingleFromRemoteJson(name, document);
        Cloud.SetFireStoreDoc(saveCollection, name, document);
    }

    static bool IsFurther(PlayerInfo7 save, PlayerInfo7 than) =>
        (save.CurrentLevelNum, save.Diamond).CompareTo((than.CurrentLevelNum, than.Diamond)) > 0;

    /// <summary>Another user must not be offered these.</summary>
    static void ForgetAccount() => LocalDataCenter<PlayerInfo7>.Forget();
}
