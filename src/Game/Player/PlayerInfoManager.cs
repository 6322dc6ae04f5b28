namespace BrickVolley;

/// <summary>
/// Owns the three save records for the whole run. Whatever of the player record must last is changed here:
/// the change, the event that refreshes the screens, the save.
/// </summary>
public sealed partial class PlayerInfoManager : Component
{
    const double secondsPerRival = 60;
    const float secondsPerSave = 60;
    const float secondsPerRetry = 2;

    /// <summary>Seconds for which another program may hold a file before the player is told.</summary>
    const float patience = 5;

    const int lastAttempts = 10, millisecondsBetween = 200;

    /// <summary>There from the first scene on.</summary>
    public static PlayerInfoManager instance = null!;

    /// <summary>When the last advert was shown; the next interstitial keeps its distance.</summary>
    public static float LastPlayAdTime;

    // Battles that were left. No rule reads these
    public static int PassLevelCounter;
    public static int LastShowPassLevelCounter;

    public bool oneshotBanner;

    float lasttotalruntime;
    double medalRankTime;
    bool isout;

    /// <summary>There once <see cref="InitOrLoadSaveingFile"/> has run, like the other two records.</summary>
    public PlayerInfo7 CurPlayerInfo { get; private set; } = null!;

    public PlayerSettingInfo CurSettingInfo { get; private set; } = null!;

    public PlayerABTestInfo CurAbTestInfo { get; private set; } = null!;

    protected override void OnCreate()
    {
        instance = OnlyOne.Of(instance, this);
        if (instance != this)
            return;
        FindFiles();
        App.FocusChanged += OnFocus;
        App.ActivationChanged += OnActivation;
        App.Closing += OnClosing;
    }

    protected override void OnFrame()
    {
        LookAfterFailures();
        if (CurPlayerInfo is null)
            return;
        if (!SpCheckLock)
        {
            FollowClock();
            RegenerateSp();
            AddMedalRivals();
        }
        CurPlayerInfo.AddRunTime(Clock.Delta);
        if (CurPlayerInfo.TotalRunTime - lasttotalruntime > secondsPerSave)
        {
            lasttotalruntime = CurPlayerInfo.TotalRunTime;
            SaveDataToDisk(0.1f);
            GameHelper.SendAeoEvent("ad_online", (int)(CurPlayerInfo.TotalRunTime / ConstValue.SecondsOfMin));
        }
    }

    protected override void OnLateFrame()
    {
        if (hasChanged)
            Write();
    }

    void AddMedalRivals()
    {
        if (!MedalRankRobotMgr.HasRoom)
            return;
        medalRankTime += Clock.Delta;
        if (medalRankTime < secondsPerRival)
            return;
        medalRankTime -= secondsPerRival;
        MedalRankRobotMgr.Ins.AddRobot(save: true);
    }

    void OnFocus(bool has)
    {
        if (has)
            OnFocusRegained();
        else
            OnFocusLost();
    }

    void OnFocusRegained()
    {
        if (!SpCheckLock)
            FollowClock();
        amendSp();
        GameStart.CheckDailyActiveData();
        if (isout)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
        isout = false;
        Log.Debug("OnApplicationFocus:True");
    }

    void OnFocusLost()
    {
        if (!GlobalValue.gameLoading)
            return;
        Write();
        isout = true;
        Log.Debug("OnApplicationFocus:False");
    }

    void OnActivation(bool active)
    {
        if (!active)
            Write();
    }

    void OnClosing()
    {
        // Also before the loading screen is gone: a save may be pending.
        Write();
        SaveFile.Finish();
        for (var attempt = 0; attempt < lastAttempts && SaveFile.Failure is not null; attempt++)
        {
            Thread.Sleep(millisecondsBetween);
            Write();
            SaveFile.Finish();
        }
        if (SaveFile.Failure is { } failure)
            Log.Warning("Error: " + failure.Message);
    }
}
