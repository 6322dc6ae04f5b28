namespace BrickVolley;

/// <summary>
/// The home screen: the landscape with the road of levels, the Play button, and the ways to everything else. After a
/// won level it first shows what was gained, then it offers news, one box after the other.
/// </summary>
[Page(UIKey.UI_Main, address, ShowPublicUI = true)]
public sealed partial class MainMenu : UIBase
{
    const string address = "Assets/Prefabs/UI/MainMenu/MainMenu.prefab";

    /// <summary>Until the picture behind the loading screen stands still.</summary>
    const float loadingTime = 0.5f;

    DailyActiveControl? mDailyActiveControl;
    MainMenuControl? mControl;

    DailyActiveControl DailyActive => mDailyActiveControl ??= Control<DailyActiveControl>(UIKey.UI_DailyActive);

    static EventsControl Events => Control<EventsControl>(UIKey.UI_Events);

    /// <summary>What it hears while it shows.</summary>
    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.UI_CheckGoldPass, OnConfirm),
        (OZKEvent.EventType.UI_MainMeneCheckShowBox, CheckShowBox),
        (OZKEvent.EventType.UI_RefreshMainMenuPigBank, refreshPigBank),
        (OZKEvent.EventType.UI_RefreshNovice, refreshNovice),
        (OZKEvent.EventType.UI_ClosePigBankPanel, OnClosePigBankPanel),
        (OZKEvent.EventType.UI_RefreshMainMenuMedal, refreshMedalRankScore),
        (OZKEvent.EventType.FocusOn, Onfocus),
        (OZKEvent.EventType.UI_SubscribeSign, refreshSubscribeSign),
        (OZKEvent.EventType.UI_RefreshWeek, refreshWeekPack),
        (OZKEvent.EventType.UI_Main_Rebuild_PigBank, OnRebuildPigBank),
        (OZKEvent.EventType.UI_RefreshHaloWeenPack, refreshHalloWeenPack),
    ];

    protected override void OnCreate()
    {
        CanvasAdapter();
        BindButtons();
        starNorPoss = [.. stars.Select(star => star.LocalPosition)];
        obj_hard.Active = false;
        UIManager.Ins.ScreenAdaptation(out var upper, out var lower);
        var content = (RectNode)Node[0];
        content.OffsetMax += upper;
        content.OffsetMin += lower;
    }

    protected override void OnEnable()
    {
        AnalyticsCtrl.Instance.G_scene_home(G_scene_home_g_act._show);
        EventManager.Instance.RegistEvents(Handlers);
        SDKManager.Instance.PayMgr.CheckGoogleLocalData();
    }

    protected override void OnDisable()
    {
        StopRoutines();
        CancelCalls();
        btn_GetClaimReward.Node.Active = btn_ClaimReward.Node.Active = false;
        checkShowBoxIndex = firstStep;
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
        CancelCalls();
        mControl ??= Control<MainMenuControl>();
        showBoxNum = 0;
        foreach (var hidden in new[] { obj_tipNovice, btn_raceRank, obj_Subscribe_sing, obj_theme_up_fx, btn_Cactus, btn_Oneshoot, btn_RepeatedWin })
            hidden.Active = false;
        btn_Subscribe.Node.Active = Player.CurrentLevelNum >= GameSetting.mSubscribeUnlock;
        if (DailyActive.DailyActiveData is null)
            DailyActive.Init();
        DailyActive.CheckTime();
        refreshNovice();
        refreshClaimRewardUIA();
        Events.RefreshData();
        refreshPigBank();
        enterBattleBtnEff.Active = false;
        ShowLevel(Manager.ShowUpAni ? Player.CurrentLevelNum - 1 : Player.CurrentLevelNum);
        UpLevelNum = Manager.ShowUpAni ? 1 : 0;
        road.Ball.Dress(DataHelper.GetBallVOByType(Player.CurBall.ballType));
        road.Show(curShowLevel);
        refreshLevelReward();
        refreshTheme(curShowLevel);
        GameSoundManager.instance.randomLoopMusic("bg");
        FeatureLinks.CompareCloudSave();
        SpriteHelper.ClearTargetImage();
        if (!Manager.SpCheckLock)
            refreshMedalRankScore();
        TimeTick();
        ShowWeekday();
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Loading) || World.Find("GameLoading") is not null)
            Run(WaitToCloseLoading());
        else
            afterCloseLoading();
    }

    protected override void OnFrame()
    {
        if (ProgramSettings.Current.IsForDevelopers && Input.Pressed(Key.Z))
            UIManager.Ins.Show(UIKey.UI_LossDataRecover);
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
        foreach (var button in new[]
        {
            btn_GetClaimReward, btn_enterLevelReward, btn_enterBattle, btn_ClaimReward, btn_DailyActive, btn_Cactus, btn_Oneshoot, btn_novice,
            btn_weekPack, btn_PigBank, btn_raceRank, btn_RepeatedWin, btn_MedalRank, btn_Subscribe, btn_DailyBonus,
        })
            button.Enabled = on;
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

    void Onfocus(EventArgsBase? args) => Refresh();

    /// <summary>A save from the cloud has taken the place of this one.</summary>
    void OnConfirm(EventArgsBase? args)
    {
        checkLeftIcons();
        refreshLeftIcons();
        refreshClaimRewardUIA();
        RemoveDailyShopBalls();
    }
}
