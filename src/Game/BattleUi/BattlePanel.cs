namespace BrickVolley;

/// <summary>
/// The screen around the field of a normal level. It opens the level with what there is to know, shows score, targets
/// and props while the player shoots, and hands over to the screens of a win or a loss.
/// </summary>
[Page(UIKey.UI_BattleTop, address)]
public sealed partial class BattlePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Battle/BattleTop.prefab";

    BattleTopControl mControl = null!;

    public RectNode TopWiget = null!;

    /// <summary>The props.</summary>
    public RectNode BottomWiget = null!;

    /// <summary>What helps during a volley.</summary>
    public RectNode RecyleWiget = null!;

    public RectNode bottomBg = null!;

    /// <summary>Changes between the props ("bottom") and what helps during a volley ("recycle").</summary>
    public Animator UIAni = null!;

    public Label txt_level = null!;
    public Label txt_myDiamond = null!;
    public Label txt_AddGold = null!;
    public Node fx_addGold = null!;
    public Button btn_pause = null!;
    public Button btn_recyle = null!;

    /// <summary>Points at the button that calls the balls home.</summary>
    public Node obj_recyleGuide = null!;

    public SettingUI obj_setting = null!;

    /// <summary>Shown on hard levels, and what they show instead of.</summary>
    public List<Node> HardLooks = [];

    public List<Node> NormalLooks = [];

    static BattleManager Battle => BattleManager.Instance;

    static LevelConfigStruct? Level => LevelManager.Instance.GetLevelConfig();

    static EventsControl mEventsControl => Control<EventsControl>(UIKey.UI_Events);

    static MedalRankControl mMedalRankControl => Control<MedalRankControl>(UIKey.UI_MedalRank);

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_RECYLE, OnBattleShowRecyle),
        (OZKEvent.EventType.BATTLE_SHOW_BASIC, OnBattleShowBasic),
        (OZKEvent.EventType.BATTLE_SHOW_WIN, OnWin),
        (OZKEvent.EventType.BATTLE_SHOW_LOSE, OnLose),
        (OZKEvent.EventType.BATTLE_NORMAL_PROP, OnNormalProp),
        (OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE, OnBattleShowRecyleGuide),
        (OZKEvent.EventType.Data_ChangeProp, RefreshPropNum),
        (OZKEvent.EventType.Data_BaseDataChange, RefreshMyDiamond),
        (OZKEvent.EventType.Data_GameCoin, ShowAddCoin),
        (OZKEvent.EventType.UI_GameCoinFx, ShowAddCoinFx),
        (OZKEvent.EventType.UI_ShowHarmCannotUse, ShowHarmCannotUse),
        (OZKEvent.EventType.UI_BuyPropSuccess, OnBuyPropSuccess),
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
        FitToField();
        BindProps();
        btn_withdrawn.Clicked = OnClickUndo;
        btn_buff.Clicked = OnClickBuff;
        btn_pause.Clicked = OnClickPause;
        btn_recyle.Clicked = RecyleALlBalls;
        btn_TapToSkip.Clicked = OnClickSkip;
        withDrawnMask.TargetItem = btn_withdrawn.RectNode;
        withDrawnMask.Node.Active = false;
        obj_setting.tran_settingPause.Node.Position = btn_pause.Node.Position;
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvents(Handlers);
        App.Closing += PayOpenReward;
    }

    protected override void OnDisable()
    {
        App.Closing -= PayOpenReward;
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
        StopWaitingForDiamonds();
    }

    // Aiming asks whether the touch belongs to a screen.
    protected override void OnFrame() => InputHelper.CheckIsUI();

    public override void Hide(bool isDestroy = false)
    {
        havePurchaseSuccessAndNeedUndo = false;
        PayOpenReward();
        base.Hide(isDestroy);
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
        SetPropsEnabled(false);
        var level = Level!;
        ShowUndoPrice(isFree: level.Number < firstLevelThatSellsUndo && !Player.Withdrawned);
        txt_level.Text = LanUtil.getValue("ui_home_level-popup_title", level.Number);
        RefreshMyDiamond();
        mControl.RefreshGuideData();
        RefreshProp();
        RefreshBuff();
        Dress(level.IsHard);
        if (level.Number == 1)
            CloseTargetPanel();
        else
            showTargetPanel();
        normalProp();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }

    void HideAll()
    {
        foreach (var node in (ReadOnlySpan<Node>)[
            txt_AddGold.Node.Parent!, fx_addGold, obj_aimtime, CompletePanel, PropPanel, bottomBg, btn_TapToSkip, WinPanel, LosePanel, medalAni, tip])
            node.Active = false;
        HardTargetPanel.Node.Zoom = NormalTagetPanel.Node.Zoom = 0;
        if (!withDrawnMask.Node.Active)
            return;
        withDrawnMask.Node.Active = false;
        OnBattleShowBasic();
    }

    /// <summary>Hard levels have their own colours.</summary>
    void Dress(bool isHard)
    {
        foreach (var node in HardLooks)
            node.Active = isHard;
        foreach (var node in NormalLooks)
            node.Active = !isHard;
        txt_withdrawnCost.Style = LanUtil.GetFontMaterial("number SDF_" + (isHard ? "Purple" : "Blue")) ?? txt_withdrawnCost.Style;
    }

    /// <summary>The bars lie directly above and below the field, whatever the shape of the window.</summary>
    protected override void OnResize()
    {
        base.OnResize();
        FitToField();
    }

    void FitToField()
    {
        var scale = GameHelper.GetGameAdaptateValue();
        var field = new Vector2(Canvas.Reference.X, ConstValue.GameCenterRectH) / (scale < 1 ? ConstValue.GameAdaptate : 1);
        foreach (var bar in (RectNode[])[TopWiget, BottomWiget, RecyleWiget, bottomBg])
        {
            bar.Zoom = scale;
            bar.Width = field.X / scale;
            bar.AnchoredPosition = new(0, field.Y / (bar == TopWiget ? 2 : -2));
        }
    }

    void RefreshMyDiamond(EventArgsBase? args = null) => txt_myDiamond.Text = Player.Diamond.ToString();

    void OnBattleShowRecyle(EventArgsBase? args)
    {
        UIAni.SetTrigger("recycle");
        SetUndoEnabled(true);
        bottomBg.Active = obj_recyleGuide.Active = false;
    }

    void OnBattleShowBasic(EventArgsBase? args = null)
    {
        if (UIAni.State != bottomState)
            UIAni.SetTrigger("bottom");
        WinPanel.Node.Active = LosePanel.Node.Active = obj_recyleGuide.Active = false;
    }

    void OnBattleShowRecyleGuide(EventArgsBase? args) => obj_recyleGuide.Active = true;

    /// <summary>The level begins again, without the streak that was at stake.</summary>
    void OnRetry(EventArgsBase? args)
    {
        mEventsControl.TempRepeatedWinCount = 0;
        SetUndoEnabled(false);
    }

    void ShowAddCoin(EventArgsBase? args)
    {
        if (Battle.AddGoldWithBrick <= 0)
        {
            txt_AddGold.Text = "";
            return;
        }
        txt_AddGold.Node.Parent!.Active = true;
        txt_AddGold.Text = "+" + Battle.AddGoldWithBrick;
        txt_AddGold.Node.Zoom = 1;
        txt_AddGold.Node.ScaleTo(1.2f, 0.02f).Loop(2, thereAndBack: true).With(Ease.OutSine);
    }

    void ShowAddCoinFx(EventArgsBase? args)
    {
        Run(showAddCoinFly());

        IEnumerator<Wait> showAddCoinFly()
        {
            yield return Wait.Seconds(1.2f);
            fx_addGold.Active = true;
            yield return Wait.Seconds(0.25f);
            fx_addGold.Active = false;
        }
    }

    /// <summary>Not while the rows move, nor while the player learns to aim.</summary>
    void OnClickPause()
    {
        Report(G_battle_scene_g_act._click_pause);
        if (Battle.aimlineController.IsInToturail
            || Battle.CurBattleState is BattleBase.BattleStates.Fall or BattleBase.BattleStates.Init or BattleBase.BattleStates.UnInit
                or BattleBase.BattleStates.Win)
            return;
        GameSoundManager.instance.playSound("button");
        obj_setting.Node.Active = true;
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

    /// <summary>Calls all balls home.</summary>
    void RecyleALlBalls()
    {
        Report(G_battle_scene_g_act._click_collect_ball);
        GameSoundManager.instance.playSound("button");
        GameSoundManager.instance.playSound("sound_ball_recall");
        obj_recyleGuide.Active = false;
        Battle.ReycleAllBalls(true, 0.2f);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_scene(G_level_type._continuous, act, "");
}
