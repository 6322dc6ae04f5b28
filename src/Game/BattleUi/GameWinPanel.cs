using static BrickVolley.G_battle_win_scene_g_act;

namespace BrickVolley;

/// <summary>
/// What a won level brings: its stars one by one, the diamonds, how far the running events are. It lies in the screen
/// around the field, which shows it and then calls <see cref="Refresh"/>.
/// </summary>
public sealed partial class GameWinPanel : Component
{
    const float besideDouble = -214;

    DailyActiveControl dac = null!;
    EventsControl mEventControl = null!;
    CactusBoxControl mCactusBoxControl = null!;
    int _star;

    /// <summary>The reward is paid; whatever else is pressed pays nothing more.</summary>
    bool isClaimed;

    /// <summary>The player doesn't want to wait.</summary>
    bool isHurried;

    public Button btn_ok = null!;
    public Button btn_double = null!;
    public Button btn_close = null!;
    public Button btn_save = null!;
    public Node obj_saveParent = null!;

    /// <summary>They come once all is told.</summary>
    public Node Buttons = null!;

    /// <summary>Everything else: a tap there skips ahead.</summary>
    public Button btn_skip = null!;

    public Label txt_lv_title = null!;
    public Image img_bg = null!;
    public Image img_closeBg = null!;
    public Image img_rewardBg = null!;
    public Image img_title = null!;
    public Node obj_normalwin = null!;
    public Animator mAni = null!;

    public Animator topAni = null!;
    public RewardCounter Diamonds = null!;
    public RewardCounter Revives = null!;
    public StaminaCounter Stamina = null!;
    public RewardFlight Rewards = null!;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static BattleManager Battle => BattleManager.Instance;

    static LevelConfigStruct? Level => LevelManager.Instance.GetLevelConfig();

    static bool IsHard => Level is { IsHard: true };

    protected override void OnCreate()
    {
        Diamonds.Owned = static () => Player.Diamond;
        Revives.Owned = static () => Math.Max(0, Player.PropNums[(int)EPropType.Resurrection]);
        btn_ok.Clicked = OnClickOk;
        btn_close.Clicked = OnClickClose;
        btn_double.Clicked = OnClickAdNormal;
        btn_save.Clicked = OnClickChooseAccount;
        btn_cactus.Clicked = OnClickGetCactusReward;
        btn_skip.Clicked = () => isHurried = true;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
    }

    protected override void OnDestroy() =>
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);

    protected override void OnEnable()
    {
        Report(_show);
        isClaimed = isHurried = false;
        _star = Battle.GetStar();
        mAni.SetNumber("star", _star);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowGetSomething);
    }

    protected override void OnDisable()
    {
        Report(_hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseRewardUI, ShowGetSomething);
    }

    public void Refresh()
    {
        dac ??= Control<DailyActiveControl>(UIKey.UI_DailyActive);
        mEventControl ??= Control<EventsControl>(UIKey.UI_Events);
        mCactusBoxControl ??= Control<CactusBoxControl>(UIKey.UI_CactusBox);
        dac.Init();
        RefreshUI();
    }

    void RefreshUI()
    {
        obj_saveParent.Active = SDKManager.OffersSignIn;
        HideEvents();
        rewardnum = goldNum = GetRewardNum();
        mAni.Enabled = true;
        refreshReward();
        AddPigBankDiamond();
        btn_ok.IsInteractable = false;
        btn_double.IsInteractable = btn_close.IsInteractable = true;
        Diamonds.Refresh();
        Revives.Refresh();
        txt_lv_title.Text = LanUtil.getValue("ui_home_level-popup_title", Player.CurrentLevelNum - 1);
        Dress(IsHard);
        Stamina.refreshSp();
        OfferDouble(Level?.Number >= GameSetting.mAdAddBallLevel);
        if (IsActive)
            Run(ShowStar());
    }

    void Dress(bool isHard)
    {
        var tone = isHard ? Tone.Purple : Tone.Blue;
        txt_lv_title.Style = LanUtil.GetFontMaterial("EborgITCStd Atlas Material_" + (isHard ? "Purple" : "Blue")) ?? tone.Letters;
        txt_reward.Color = isHard ? Color.Hex("#903AD7") : Color.Hex("#265B9E");
        img_title.Sprite = Kit.Art("Ui/title_" + tone.Name);
        BattleLook.Dress(isHard, img_bg, img_closeBg, img_rewardBg);
        foreach (var image in img_stars_bg)
            SpriteHelper.SetImage(image, isHard ? ConstValue.UIPurpleStarPath : ConstValue.UIBlueStarPath, UIKey.UI_BattleTop, false);
    }

    public void OnClickOk()
    {
        if (!btn_ok.IsInteractable)
            return;
        Report(_click_claim);
        ClosePanel();
    }

    public void OnClickClose()
    {
        Report(_click_close);
        ClosePanel();
    }

    void OnClickChooseAccount()
    {
        Report(_click_fb_login);
        GameSoundManager.instance.playSound("button");
        SDKManager.Instance.RemoteMgr.LoginFacebook();
    }

    void OnFaceBookFinish(EventArgsBase? args) => obj_saveParent.Active = SDKManager.OffersSignIn;

    void toMainMenu()
    {
        Control<LoadingControl>(UIKey.UI_Loading).ScreenName = "MainMenu";
        UIManager.Ins.Show(UIKey.UI_Loading);
        Node.Active = false;
        Battle.recycleWarning();
        TaskletHandler.instance.StartStaticTasklet(LevelDatabase.LoadLevelData(Player.CurrentLevelNum));
        LevelDatabase.DeleteLevelData(Player.CurrentLevelNum - 1);
        PlayerInfoManager.PassLevelCounter++;
        SDKManager.Instance.ShowIntersititialAD("main_success_exit");
    }

    /// <summary>Ends at once when the player taps.</summary>
    Wait Pause(float seconds)
    {
        var end = Clock.Now + seconds;
        return Wait.Until(() => isHurried || Clock.Now >= end);
    }

    static void Report(string act) =>
        AnalyticsCtrl.Instance.G_battle_win_scene(act, GameHelper.GetGameTypeEvent(), Player.CurrentLevelNum - 1);

    static T Control<T>(string key) where T : IUIControl => UIManager.Ins.Control<T>(key);
}
