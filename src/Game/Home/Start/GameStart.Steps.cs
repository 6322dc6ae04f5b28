/*
 * Runs the start-up as one long routine, InitSavingFile, which yields between its steps so that
 * frames go on being drawn. Needed and Ended both run a loader for it to wait on; Ended also stops
 * waiting when one fails, while Needed notes its routine in a list. The order matters: the
 * singletons come before the code that reads them, the save before whatever uses CurPlayerInfo,
 * and the texts before a warning is shown. LoadingCount rises along the way, and Finish makes the
 * last count.
 */
namespace BrickVolley;

/// <summary>The start-up: every service comes up in a fixed order, while the first loading screen counts along.</summary>
public sealed partial class GameStart
{
    /// <summary>
    /// Has to match the counts below: 5 set at once, 12 up to the remote wait, 1 in Finish. Whoever
    /// adds or removes a count must change this too, or LoadPercent no longer ends at 1.
    /// </summary>
    const int steps = 18;
    const int roomForSaves = 100_000;
    const float longestRemoteWait = 3, shortestRemoteWait = 1, remotePoll = 0.2f;

    /// <summary>How far the start-up is, out of <see cref="AllLoadingCount"/>.</summary>
    public float LoadingCount { get; private set; }

    /// <summary>New players go on into their first battle, which is one more step.</summary>
    public int AllLoadingCount =>
        LoadingCount <= 8 || PlayerInfoManager.instance?.CurPlayerInfo is { CurrentLevelNum: > 1 } ? steps : steps + 1;

    /// <summary>
    /// Up to a count of 8 no save is read yet, so 18 is assumed; a new player then goes from 8/18
    /// to 9/19, which still rises.
    /// </summary>
    public float LoadPercent => LoadingCount / AllLoadingCount;

    IEnumerator<Wait> InitSavingFile()
    {
        // First of all the player sees something.
        yield return Wait.Frame;
        yield return Wait.Frame;
        // WaitRemoteParam counts its three seconds from here, so the time the services take is
        // part of them.
        var startTime = Clock.Now;
        var trouble = CreatePathIfNeed();
        TaskletController.Instance.Init();
        GlobalValue.isnew = !FileUtil.FileExist(Path.Combine(App.DataFolder, "setting.dat"));
        World.Root.Add(new Node("PlayerInfoManager", new PlayerInfoManager()));
        World.Root.Add(new Node("SDKManager", new SDKManager()));
        World.Root.Add(new Node("RemoteServerManager", new RemoteServerManager(), new SaveChecker()));
        World.Root.Add(new Node("VersionManager", new VersionManager(), new FireBaseManager()));
        var (player, sdk) = (PlayerInfoManager.instance, SDKManager.Instance);
        sdk.InitSDK();
        sdk.AdsMgr.Start();
        sdk.RemoteMgr.LoginFireBase();
        Log.Debug("Application version:" + App.Version);
        // Jumps to 5, as the services above came up without counting; Begin(1) then makes it 6, so
        // step numbers and counts differ.
        LoadingCount = 5;
        yield return Wait.Seconds(0.1f);

        Begin(1);
        CalcCanvasSize();
        sdk.RemoteMgr.GetFireStoreDoc("settings", "server_global", "ServerGlobalSetting");
        sdk.RemoteMgr.GetFireStoreCollection("server_locals", "ServerLocalItem");
        sdk.RemoteMgr.GetFireBaseUser();
        yield return Needed(GameSetting.LoadGameSetting());

        Begin(2);
        yield return Ended(FontData.LoadFontDataList());

        Begin(3);
        yield return Needed(UIManager.Ins.Init());

        Begin(4);
        ConfigManager.Instance.InitConfig();
        yield return Needed(player.InitOrLoadSaveingFile());

        Begin(5);
        GoldPassGuideCtrl.Instance.CheckIgnore();
        InitRegistVersion();
        yield return Ended(UserNameData.setNameData());

        // Event 6 goes out without a count; the next two steps count without an event.
        AnalyticsCtrl.Instance.G_loading_event(6);
        sdk.PayMgr.Start();
        Try(DataCenter.Ins.InitDatas);
        var clock = Node.Need<SystemTimeChecker>();
        clock.TimeServiceUrl = ProgramSettings.Current.TimeService;
        clock.StartCheckTime();
        yield return Wait.Seconds(0.1f);

        LoadingCount++;
        TaskletController.DoTasklet(EffectDataBase.LoadEffect());
        yield return Wait.Seconds(0.1f);

        LoadingCount++;
        yield return Ended(BrickDataBase.LoadBrickList());

        Begin(7);
        GlobalValue.commentOpen = sdk.NativeMgr.HasStorePage;
        var level = player.CurPlayerInfo.CurrentLevelNum;
        LevelDatabase.LoadLevelHardDic();
        player.SetTDPublicEventProperties();
        LoadingCount++;
        yield return Ended(LevelDatabase.LoadLevelData(level));

        Begin(8);
        yield return Ended(LanUtil.loadMuteLanFont());

        Begin(9);
        yield return Ended(LanUtil.setLanData());
        foreach (var text in new[] { trouble, player.TroubleWithSave })
            if (text is not null)
                yield return StorageWarning.Tell(text);

        Begin(10);
        yield return Run(WaitRemoteParam(startTime));

        AnalyticsCtrl.Instance.G_loading_event(11);
        player.CurAbTestInfo.CheckRemoteConfig();
        if (player.CurPlayerInfo.CurrentLevelNum <= 1)
        {
            yield return Run(EnterFirstBattle());
            Begin(12);
        }
        Finish(level);
    }

    /// <summary>
    /// Keeps the routine in needed as well as handing it to the caller to wait on; unlike Ended, it
    /// adds no way past a failure.
    /// </summary>
    Routine Needed(IEnumerator<Wait> step)
    {
        var work = Run(step);
        needed.Add(work);
        return work;
    }

    /// <summary>A service that fails has said so in the log; the game starts without it.</summary>
    Wait Ended(IEnumerator<Wait> service)
    {
        // The service may have ended or failed by the time Run returns, so both are checked at
        // once. A failure then costs one frame; for a service still at work the wait asks for both
        // flags, so that a later failure releases it too.
        var work = Run(service);
        return work.HasFailed ? Wait.Frame : work.IsDone ? work : Wait.Until(() => work.IsDone || work.HasFailed);
    }

    /// <summary>
    /// For steps that are no routines: an exception let through here would end InitSavingFile and
    /// the start with it.
    /// </summary>
    static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The start goes on without a part");
        }
    }

    /// <summary>One step more, and the analytics service hears its number.</summary>
    void Begin(int step)
    {
        AnalyticsCtrl.Instance.G_loading_event(step);
        LoadingCount++;
    }

    /// <summary>
    /// Waits for the battle scene; if that fails to load, the home screen opens instead, and the
    /// caller goes on to Finish either way.
    /// </summary>
    static IEnumerator<Wait> EnterFirstBattle()
    {
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum) { IsFree = true };
        var load = Scenes.Load("Battle");
        yield return load;
        if (load.HasFailed)
            UIManager.Ins.Show(UIKey.UI_Main);
    }

    /// <param name="levelAtStart">Consent is asked for over the first battle only.</param>
    void Finish(int levelAtStart)
    {
        LoadingCount++;
        var player = PlayerInfoManager.instance;
        var settings = player.CurSettingInfo;
        if (!settings.PrivateAddAgree && levelAtStart == 1)
            UIManager.Ins.Show(UIKey.UI_PriAddAgree);
        LanUtil.MergeServerTexts();
        UserPropertyCtrl.Instance.Property_g_user_is_debug(false);
        // Raised before the save, so that the next start finds it; 1 therefore means the first
        // start that got this far.
        settings.LoginTimesCount++;
        player.SaveSettingDataToDisk();
        if (settings.LoginTimesCount == 1)
            AnalyticsCtrl.Instance.G_new_device();
        AnalyticsCtrl.Instance.G_new_session();
        GameHelper.SendAeoEvent("ad_login", settings.LoginTimesCount);
        GameHelper.SendServerRetentionEvent();
        if (player.CurPlayerInfo.Compaign == E_Compaign.Purchase)
            SetPurchaseCfg();
        Log.Debug("ispayer:" + player.CurPlayerInfo.IsPayer);
        UserPropertyCtrl.Instance.Property_g_user_is_remove_ad();
        StartTickFunc();
        AnalyticsCtrl.Instance.G_loading_event(13);
        SDKManager.Instance.AdsMgr.ConfigConstantCallBack("");
    }

    /// <summary>Gives the remote configuration until three seconds after the start, but always a second.</summary>
    static IEnumerator<Wait> WaitRemoteParam(float startTime)
    {
        if (GlobalValue.isRecievedRemote)
        {
            yield return Wait.Frame;
            yield break;
        }
        // If 1.2 seconds have gone, 1.8 are left, about nine polls; after 5 seconds the difference
        // is -2 and the minimum gives one second, about five polls. The budget falls by the
        // nominal 0.2, not by measured time, so slow frames stretch the wait.
        for (var budget = Math.Max(startTime + longestRemoteWait - Clock.Now, shortestRemoteWait);
             budget > 0 && !GlobalValue.isRecievedRemote; budget -= remotePoll)
            yield return Wait.Seconds(remotePoll);
    }

    /// <summary>Wider windows get a wider canvas, narrower ones a higher one.</summary>
    public static void CalcCanvasSize()
    {
        // The canvas takes the window's proportions, with one side kept at the reference. With a
        // reference of 1000 by 2000, a narrow window of 500 by 1250 gives 1000 by 2500.
        GlobalValue.canvasV2 = View.Width / View.Height > UIBase.WidestByWidth
            ? new Vector2(Canvas.Reference.Y / View.Height * View.Width, Canvas.Reference.Y)
            : new Vector2(Canvas.Reference.X, Canvas.Reference.X / View.Width * View.Height);
        GlobalValue.haveCalcCanvasV2 = true;
    }

    /// <summary>With which version this player began.</summary>
    static void InitRegistVersion()
    {
        // Has an effect only between the loading of the save and Finish, which raises
        // LoginTimesCount from 0; a version already noted stays.
        if (PlayerInfoManager.instance is { CurSettingInfo.LoginTimesCount: 0, CurPlayerInfo: { RegistVersionName: "" } player })
            player.RegistVersionName = SDKManager.Instance.NativeMgr.GetVersionName();
    }

    /// <summary>For players who came through a purchase campaign: extra balls and revives as the campaign wants them.</summary>
    public static void SetPurchaseCfg() => GameSetting.mAdAddBallLevel = GameSetting.mFreeReviveMaxLevel = 0;

    /// <summary>Where the level editor keeps its levels. The key of a warning when the game can't write to its folder.</summary>
    static string? CreatePathIfNeed()
    {
        try
        {
            var attempt = Path.Combine(App.DataFolder, "attempt");
            // A trial write of 100,000 bytes shows a missing permission or a full disk before the
            // save is loaded.
            SafeFile.Write(attempt, new byte[roomForSaves]);
            File.Delete(attempt);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Nothing can be saved: {exception.Message}");
            return FileUtil.IsDiskFull(exception) ? "ui_disk_full" : "ui_not_saved";
        }
        // A failure here is only logged and null is still returned, so the player gets no warning
        // about the editor's folders.
        try
        {
            foreach (var folder in new[] { "survival_A", "levels" })
                FileUtil.CreateDirectoryIfNeed(folder, underDataFolder: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The editor can't save levels: {exception.Message}");
        }
        return null;
    }
}
