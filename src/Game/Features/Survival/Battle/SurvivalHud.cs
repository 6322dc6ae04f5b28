namespace BrickVolley;

/// <summary>
/// The screen around the field of a survival level, of either kind. It leads from the opening to the first aim, and from the
/// end of the battle to the panel of a win or a loss.
/// </summary>
public abstract partial class SurvivalHud : UIBase
{
    const float beforeComplete = 2.9f, completeTime = 1.7f, loseTipTime = 1.5f;

    public FieldBars Bars = null!;
    public VolleyBar Volley = null!;
    public Button btn_pause = null!;

    public SettingUI obj_setting = null!;
    public Button btn_openQuit = null!;

    /// <summary>Asks whoever wants to leave once more.</summary>
    public Node QuitPanel = null!;

    public Button btn_CloseQuitPanel = null!;
    public Button btn_Quit = null!;

    /// <summary>What leaving costs.</summary>
    public Label txt_quit = null!;

    /// <summary>"Level complete".</summary>
    public Node CompletePanel = null!;

    /// <summary>Says for a moment that the level is lost, while one still sees why.</summary>
    public Node LoseTipPanel = null!;

    public SurvivalReward WinPanel = null!;
    public SurvivalLoss LosePanel = null!;

    /// <summary>This level has a guide, and the battle begins when that is over.</summary>
    protected bool guiding;

    /// <summary>On its way to the panel of the loss.</summary>
    Routine? loss;

    protected static BattleBase Battle => BattleBase.Running!;

    protected static int Level => LevelManager.Instance.GetLevelNum();

    /// <summary>The box that shows what is new in this level.</summary>
    protected abstract string Guide { get; }

    protected virtual IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_WIN, OnWin),
        (OZKEvent.EventType.BATTLE_SHOW_LOSE, OnLose),
        (OZKEvent.EventType.CLICKBACK, OnClickBack),
        (OZKEvent.EventType.END_SUR_GUIDE, OnEndSurGuide),
        (OZKEvent.EventType.FocusOn, OnFocus),
    ];

    protected override void OnCreate()
    {
        CanvasAdapter();
        Volley.Undone = CloseLoss;
        btn_pause.Clicked = OnClickPause;
        btn_openQuit.Clicked = OnClickSettingQuit;
        btn_CloseQuitPanel.Clicked = OnClickCloseQuitPanel;
        btn_Quit.Clicked = OnClickQuit;
    }

    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
    }

    /// <summary>Sets everything up for a try at the level.</summary>
    public override void Refresh()
    {
        // Whatever the last try left running.
        CancelCalls();
        StopRoutines();
        CloseAll();
        guiding = !LevelManager.IsTest && CheckSurGuide();
        Volley.ShowUndoPrice(isFree: false);
        if (!Bars.IsBasic)
            Bars.UIAni.SetTrigger("bottom");
    }

    void CloseAll()
    {
        foreach (var node in (ReadOnlySpan<Node>)[obj_setting, QuitPanel, CompletePanel, LoseTipPanel, WinPanel, LosePanel])
            node.Active = false;
    }

    /// <summary>Whether this level has a guide that the player hasn't seen.</summary>
    protected abstract bool CheckSurGuide();

    /// <summary>The opening is over.</summary>
    protected void BeginPlay()
    {
        if (!guiding)
            Battle.ChangeToPlay();
        else if (!UIManager.Ins.Show(Guide))
            OnEndSurGuide(null);
    }

    void OnEndSurGuide(EventArgsBase? args)
    {
        guiding = false;
        Battle.ChangeToPlay();
    }

    protected virtual bool CanPause => !guiding && !Battle.IsAboutToWin
        && Battle.CurBattleState is BattleBase.BattleStates.Play or BattleBase.BattleStates.Wait or BattleBase.BattleStates.NpcTurn;

    /// <summary>Not while the rows move, in the guide, or when it is over.</summary>
    protected void OnClickPause()
    {
        Report(G_battle_scene_g_act._click_pause);
        if (!CanPause)
            return;
        GameSoundManager.instance.playSound("button");
        Battle.IsPause = true;
        if (!QuitPanel.Active)
            obj_setting.Open(btn_pause);
    }

    void OnClickSettingQuit()
    {
        Battle.AnalyticLevelEnd(G_level_result._pauseQuit);
        Report(G_battle_scene_g_act._click_home);
        GameSoundManager.instance.playSound("button");
        if (LevelManager.IsTest)
        {
            Battle.QuitBattle();
            return;
        }
        txt_quit.Text = LanUtil.getValue(QuitKey);
        QuitPanel.Active = true;
        obj_setting.Node.Active = false;
    }

    protected virtual string QuitKey => "ui_survival_quit_text";

    void OnClickCloseQuitPanel()
    {
        GameSoundManager.instance.playSound("button");
        EndPause();
    }

    void EndPause()
    {
        obj_setting.Node.Active = QuitPanel.Active = Battle.IsPause = false;
    }

    void OnClickQuit()
    {
        GameSoundManager.instance.playSound("button");
        Manager.addLosePlayerLevelScore();
        QuitPanel.Active = false;
        Leave();
    }

    /// <summary>The player gives up a level that still runs, and stands still.</summary>
    protected abstract void Leave();

    void OnClickBack(EventArgsBase? args)
    {
        if (obj_setting.IsActive || QuitPanel.Active)
            EndPause();
        else if (WinPanel.IsActive)
            WinPanel.OnClickClaim();
        else if (LosePanel.IsActive)
            LosePanel.OnClickGiveUp();
        else
            OnClickPause();
    }

    /// <summary>Back from another program, the player finds the game waiting.</summary>
    void OnFocus(EventArgsBase? args)
    {
        if (!UIManager.Ins.HasBox && !obj_setting.IsActive && Battle.CurBattleState == BattleBase.BattleStates.Wait)
            OnClickPause();
    }

    protected virtual void OnWin(EventArgsBase? args)
    {
        // What was still on its way can win a lost or a paused level.
        StopRoutines();
        CloseAll();
        Battle.IsPause = false;
        Run(showWin());
    }

    IEnumerator<Wait> showWin()
    {
        yield return Wait.Seconds(beforeComplete);
        CompletePanel.Active = true;
        yield return Wait.Seconds(completeTime);
        CompletePanel.Active = false;
        WinPanel.Node.Active = true;
        WinPanel.Refresh();
    }

    void OnLose(EventArgsBase? args)
    {
        CloseAll();
        Battle.IsPause = false;
        LoseTipPanel.Active = true;
        loss = Run(ToCloseLose());
    }

    /// <summary>The volley that lost it never was.</summary>
    void CloseLoss()
    {
        loss?.Stop();
        LoseTipPanel.Active = LosePanel.Node.Active = false;
    }

    IEnumerator<Wait> ToCloseLose()
    {
        yield return Wait.Seconds(loseTipTime);
        LoseTipPanel.Active = false;
        LosePanel.Node.Active = true;
    }

    /// <summary>The level from its start; false when it has just been won.</summary>
    /// <param name="isSameTry">It doesn't count as played once more.</param>
    internal static bool PlayAgain(bool isSameTry)
    {
        if (BattleBase.Running?.Restart() != true)
            return false;
        BattleBase.Running.IsPause = false;
        if (isSameTry && Manager.findSuirvalLevelData(LevelManager.LevelNumberToLoad) is { PlayTimes: > 0 } level)
            level.PlayTimes--;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_Retry);
        return true;
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_scene(G_level_type._g_challenge_level, act, "");
}
