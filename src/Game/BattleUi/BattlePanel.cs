namespace BrickVolley;

/// <summary>
/// The screen around the field of a normal level. It opens the level with what there is to know, shows score, targets
/// and props while the player shoots, and hands over to the screens of a win or a loss.
/// </summary>
[Page(UIKey.UI_BattleTop, address)]
public sealed partial class BattlePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Battle/BattleTop.prefab";

    const int firstLevelThatSellsUndo = 15;
    const int lastLevelWithUndoLesson = 20;

    BattleTopControl mControl = null!;

    public FieldBars Bars = null!;
    public PropBar Props = null!;
    public VolleyBar Volley = null!;
    public UndoLesson Lesson = null!;
    public StreakBadge Streak = null!;
    public DiamondCounter Diamonds = null!;

    public Label txt_level = null!;
    public Button btn_pause = null!;
    public SettingUI obj_setting = null!;

    public LevelLooks Looks = new();

    static BattleManager Battle => BattleManager.Instance;

    static LevelConfigStruct? Level => LevelManager.Instance.GetLevelConfig();

    static EventsControl mEventsControl => Control<EventsControl>(UIKey.UI_Events);

    static MedalRankControl mMedalRankControl => Control<MedalRankControl>(UIKey.UI_MedalRank);

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_BASIC, OnBattleShowBasic),
        (OZKEvent.EventType.BATTLE_SHOW_WIN, OnWin),
        (OZKEvent.EventType.BATTLE_SHOW_LOSE, OnLose),
        (OZKEvent.EventType.UI_CloseNewBooster, CheckGuide),
        (OZKEvent.EventType.UI_CloseNewBrick, showRepeatWinBuff),
        (OZKEvent.EventType.Guide_WithDrawn, checkWithDrawnGuide),
        (OZKEvent.EventType.Game_Retry, OnRetry),
        (OZKEvent.EventType.CLICKBACK, OnClickBack),
        (OZKEvent.EventType.FocusOn, OnFocus),
    ];

    protected override void OnCreate()
    {
        CanvasAdapter();
        Props.Working = LockPause;
        Volley.Undoing = EndUndoLesson;
        Volley.Undone = () => LosePanel.Node.Active = false;
        btn_pause.Clicked = OnClickPause;
        btn_TapToSkip.Clicked = OnClickSkip;
    }

    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
    }

    /// <summary>Sets everything up for a level, also when it is played again, and begins to open it.</summary>
    public override void Refresh()
    {
        mControl = Control<BattleTopControl>();
        // Whatever the last try left running.
        CancelCalls();
        StopRoutines();
        HideAll();
        btn_pause.IsInteractable = false;
        Battle.WinParts = WinPanel.Parts;
        var level = Level!;
        txt_level.Text = LanUtil.getValue("ui_home_level-popup_title", level.Number);
        Volley.ShowUndoPrice(isFree: level.Number < firstLevelThatSellsUndo && !Player.Withdrawned);
        Diamonds.Refresh();
        mControl.RefreshGuideData();
        Props.Refresh();
        Streak.Refresh();
        Dress(level.IsHard);
        if (level.Number == 1)
            CloseTargetPanel();
        else
            showTargetPanel();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }

    void HideAll()
    {
        foreach (var node in (ReadOnlySpan<Node>)[CompletePanel, btn_TapToSkip, WinPanel, LosePanel, medalAni])
            node.Active = false;
        HardTargetPanel.Node.Zoom = NormalTagetPanel.Node.Zoom = 0;
        if (!Lesson.IsActive)
            return;
        Lesson.Node.Active = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_BASIC);
    }

    /// <summary>Hard levels have their own colours.</summary>
    void Dress(bool isHard)
    {
        Looks.Show(isHard);
        var price = Volley.txt_withdrawnCost;
        price.Style = LanUtil.GetFontMaterial("number SDF_" + (isHard ? "Purple" : "Blue")) ?? price.Style;
    }

    void OnBattleShowBasic(EventArgsBase? args) => WinPanel.Node.Active = LosePanel.Node.Active = false;

    /// <summary>The last volley was a bad one, which is when a player learns that it can be taken back.</summary>
    void checkWithDrawnGuide(EventArgsBase? args)
    {
        if (!Player.WithDrawnGuide)
            Volley.ShowUndoPrice(isFree: true);
        Volley.obj_recyleGuide.Active = false;
        if (Level!.Number <= lastLevelWithUndoLesson)
            GameHelper.AnalyticsWithdrawnGuide();
        Lesson.Begin();
    }

    void EndUndoLesson()
    {
        if (!Lesson.IsActive)
            return;
        Lesson.Node.Active = false;
        Battle.DefaultStartPos();
        Manager.SetWithDrawnGuided();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_BASIC);
    }

    /// <summary>After a prop has worked, its effect must end before the battle can stand still.</summary>
    void LockPause(float seconds)
    {
        btn_pause.IsInteractable = false;
        CancelCalls(nameof(EnablePauseBtn));
        CallLater(nameof(EnablePauseBtn), seconds);
    }

    void EnablePauseBtn() => btn_pause.IsInteractable = true;

    void OnRetry(EventArgsBase? args) => NextLevel.TakeStreakAlong();

    /// <summary>Not while the rows move or a prop works, nor while aiming or the undo is taught or the win is on its way.</summary>
    void OnClickPause()
    {
        Report(G_battle_scene_g_act._click_pause);
        if (!btn_pause.IsInteractable || Battle.aimlineController.IsInToturail || Lesson.IsActive || Battle.IsAboutToWin
            || Battle.CurBattleState is BattleBase.BattleStates.Fall or BattleBase.BattleStates.Init or BattleBase.BattleStates.UnInit
                or BattleBase.BattleStates.Win)
            return;
        GameSoundManager.instance.playSound("button");
        ShowPause();
    }

    internal void ShowPause()
    {
        obj_setting.Open(btn_pause);
        Battle.IsPause = true;
    }

    void OnClickBack(EventArgsBase? args)
    {
        if (obj_setting.IsActive)
        {
            Battle.IsPause = false;
            obj_setting.Node.Active = false;
        }
        else if (!BackFromEnd())
            OnClickPause();
    }

    /// <summary>Back from another program, the player finds the game waiting.</summary>
    void OnFocus(EventArgsBase? args)
    {
        if (!UIManager.Ins.HasBox && !obj_setting.IsActive && !WinPanel.IsActive && !LosePanel.IsActive
            && Battle.CurBattleState is BattleBase.BattleStates.Wait or BattleBase.BattleStates.Fall)
            OnClickPause();
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_scene(G_level_type._continuous, act, "");
}
