namespace BrickVolley;

/// <summary>
/// Brings the game up in its order and stays for the whole run: it ticks once a second, hears the back key, and opens
/// the right menu when the player comes back from a battle.
/// </summary>
public sealed partial class GameStart : Component
{
    const float secondsPerTick = 1;

    public static GameStart? instance;

    /// <summary>Until the first scene has started; after that its scene only means a return from a battle.</summary>
    public static bool isFirst = true;

    /// <summary>What the start waits for and the game can't do without.</summary>
    readonly List<Routine> needed = [];

    Action? TickFunc;
    float ticktime;

    /// <summary>Where the program hands over.</summary>
    public static void Open(ProgramSettings settings)
    {
        Stage.Prepare();
        settings.Apply();
        Scenes.Load("MainMenu");
    }

    protected override void OnCreate()
    {
        // Whoever comes from the editor plays the game's levels again.
        LevelManager.Entry = LevelManager.Entry with { IsTest = false };
        // Built and not copied: it is shown once, and soon.
        if (isFirst)
            ShowLoading();
        else
            OpenMenuOfLastMode();
        if (instance.Alive())
        {
            Node.Destroy();
            return;
        }
        instance = this;
        Scenes.Keep(Node);
        Log.Written += VantorLogHandler;
        FileUtil.onDiskFullErrorMessageReceived += OnDiskFull;
        View.Changed += CalcCanvasSize;
    }

    protected override void OnStart()
    {
        isFirst = false;
        Needed(InitSavingFile());
    }

    protected override void OnFrame()
    {
        if (LoadingCount < AllLoadingCount && needed.RemoveAll(static step => step.HasFailed) > 0)
            GiveUp();
        if (Clock.Now - ticktime >= secondsPerTick)
        {
            ticktime = Clock.Now;
            TickFunc?.Invoke();
        }
        if (Input.WentBack)
            UIManager.Ins.OnClickBack();
    }

    protected override void OnDestroy()
    {
        Log.Written -= VantorLogHandler;
        FileUtil.onDiskFullErrorMessageReceived -= OnDiskFull;
        View.Changed -= CalcCanvasSize;
    }

    static void ShowLoading()
    {
        try
        {
            World.Root.Add(GameLoading.Build());
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The first screen");
            GiveUp();
        }
    }

    static void GiveUp() => App.GiveUp("The game can't start: some of its files may be missing or damaged. Please install it again.");

    static void OnDiskFull()
    {
        if (GlobalValue.gameLoading)
            StorageWarning.Tell("ui_disk_full");
    }

    static void OpenMenuOfLastMode() => UIManager.Ins.Show(LevelManager.LevelTag switch
    {
        LevelMetrix.ONE_BALL_LEVEVEL => UIKey.UI_OneShot,
        LevelMetrix.SURVIVAL => SurvivalProgress.Map,
        _ => UIKey.UI_Main,
    });

    void StartTickFunc()
    {
        TickFunc = TickCheck;
        ticktime = Clock.Now - secondsPerTick;
    }

    /// <summary>A new day may have begun.</summary>
    static void TickCheck()
    {
        PlayerInfoManager.instance.CheckUtcTodayFirstLogin();
        PlayerInfoManager.instance.CheckTodayFirstLogin();
        DataCenter.Ins.CheckFirstLogin();
    }
}
