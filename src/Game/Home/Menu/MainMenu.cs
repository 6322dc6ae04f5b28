using static BrickVolley.G_scene_home_g_act;

namespace BrickVolley;

/// <summary>
/// The home screen: the landscape with the road of levels, the Play button, and around them what each feature's
/// <see cref="HomePart"/> brings. After a won level it first shows what was gained, then it offers news, one box after
/// the other.
/// </summary>
[Page(UIKey.UI_Main, address, ShowPublicUI = true)]
public sealed partial class MainMenu : UIBase
{
    const string address = "Assets/Prefabs/UI/MainMenu/MainMenu.prefab";
    internal const string levelKey = "ui_home_level-popup_title";

    /// <summary>Until the picture behind the loading screen stands still.</summary>
    const float loadingTime = 0.5f;

    public HomePart[] Parts = [];
    public LeftColumn LeftIcons = null!;
    public Button btn_setting = null!;
    public Button btn_enterBattle = null!;
    public Label PlayBtnTxt = null!;
    public Node obj_hard = null!;
    public Node obj_normalBattleBtn = null!;
    public Node obj_hardBattleBtn = null!;
    public Node enterBattleBtnEff = null!;
    public Animator enterGameBtnAni = null!;
    public HomeRoad road = null!;

    /// <summary>What flies over everything else.</summary>
    public Node tran_effParent = null!;

    /// <summary>The level that the Play button names: the old one until the screen has shown the win.</summary>
    public int curShowLevel { get; private set; }

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.UI_CheckGoldPass, OnConfirm),
        (OZKEvent.EventType.UI_MainMeneCheckShowBox, CheckShowBox),
        (OZKEvent.EventType.UI_CloseRewardUI, OnRewardClosed),
        (OZKEvent.EventType.FocusOn, Onfocus),
        (OZKEvent.EventType.Data_BallDataChange, DressBall),
    ];

    public T Part<T>() where T : HomePart => Node.Need<T>();

    protected override void OnCreate()
    {
        CanvasAdapter();
        HomePart.Bind(btn_enterBattle, _click_level, () => BattleEntry.Offer(btn_enterBattle));
        HomePart.Bind(btn_setting, _click_setting, static () => UIManager.Ins.Show(UIKey.UI_Setting));
        UIManager.Ins.ScreenAdaptation(out var upper, out var lower);
        var content = (RectNode)Node[0];
        content.OffsetMax += upper;
        content.OffsetMin += lower;
    }

    protected override void OnEnable()
    {
        AnalyticsCtrl.Instance.G_scene_home(_show);
        EventManager.Instance.RegistEvents(Handlers);
        SDKManager.Instance.PayMgr.CheckGoogleLocalData();
    }

    protected override void OnDisable()
    {
        StopRoutines();
        CancelCalls();
        (checkShowBoxIndex, waitsForBox) = (0, false);
        EventManager.Instance.RemoveEvents(Handlers);
    }

    public override void Hide(bool isDestroy = false)
    {
        // The next home screen finds the landscape ready.
        if (isDestroy)
            recyletheme(false);
        base.Hide(isDestroy);
    }

    public override void Refresh()
    {
        showBoxNum = 0;
        obj_theme_up_fx.Active = enterBattleBtnEff.Active = false;
        Control<EventsControl>(UIKey.UI_Events).RefreshData();
        foreach (var part in Parts)
            part.Refresh();
        DressBall();
        ShowLevel(Manager.ShowUpAni ? Player.CurrentLevelNum - 1 : Player.CurrentLevelNum);
        road.Show(curShowLevel);
        refreshTheme(curShowLevel);
        GameSoundManager.instance.randomLoopMusic("bg");
        RemoteServerManager.instance.UploadSaveFileWithLimit();
        SpriteHelper.ClearTargetImage();
        TimeTick();
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Loading) || World.Find("GameLoading") is not null)
            Run(WaitToCloseLoading());
        else
            afterCloseLoading();
    }

    protected override void OnFrame()
    {
        GoOnWhenFree();
        if (ProgramSettings.Current.IsForDevelopers && Input.Pressed(Key.Z) && !TextInput.IsTyping)
            UIManager.Ins.Show(UIKey.UI_LossDataRecover);
    }

    void TimeTick()
    {
        LeftIcons.Tick();
        foreach (var part in Parts)
            part.Tick();
        CancelCalls(nameof(TimeTick));
        CallLater(nameof(TimeTick), 1);
    }

    /// <summary>Nothing may be pressed while the stars fly. What only looks at things stays open.</summary>
    public void disableAllBtn()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_DisableAllBtn);
        SwitchButtons(false);
    }

    public void enableAllBtn()
    {
        SwitchButtons(true);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_EnableAllBtn);
    }

    void SwitchButtons(bool on)
    {
        btn_enterBattle.Enabled = on;
        foreach (var part in Parts)
            foreach (var button in part.OffWhileStarsFly)
                button.Enabled = on;
    }

    void ShowLevel(int level)
    {
        curShowLevel = level;
        var isThere = level <= GameSetting.MaxLevelCount;
        var title = isThere ? levelKey : "ui_home_reward_coming_soon";
        PlayBtnTxt.Text = LanUtil.getValue(title, level);
        PlayBtnTxt.Node.Need<CLabel>().SetKeyValue(title, level.ToString());
        if (isThere)
            RefreshEnterGameBtn(LevelDatabase.GetLevelData(level));
        else
            DressPlay(isHard: false);
        Part<RewardRoadHome>().refreshLevelReward();
    }

    public void RefreshEnterGameBtn(LevelData? levelData)
    {
        if (levelData?.levelConfig is { } header)
            DressPlay(header.IsHard);
    }

    void DressPlay(bool isHard)
    {
        obj_normalBattleBtn.Active = !isHard;
        obj_hardBattleBtn.Active = obj_hard.Active = isHard;
        PlayBtnTxt.Style = (isHard ? Tone.Purple : Tone.Green).Letters;
    }

    IEnumerator<Wait> WaitToCloseLoading()
    {
        Log.Debug("WaitToCloseLoading");
        yield return Wait.Seconds(loadingTime);
        CloseLoading();
    }

    void CloseLoading()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FINISH_LOADING);
        afterCloseLoading();
    }

    void DressBall(EventArgsBase? args = null) => road.Ball.Dress(Manager.CurBallCfg);

    void Onfocus(EventArgsBase? args) => Refresh();

    /// <summary>A save from the cloud has taken the place of this one.</summary>
    void OnConfirm(EventArgsBase? args) => LeftIcons.Tick();
}
