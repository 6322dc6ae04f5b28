/*
 * Runs the screen from the moment it shows until the player is back in the menu. OnEnable resets
 * the claim and reads the stars, so it has to come before Refresh, which fills texts, counters and
 * parts and starts ShowResult. That routine lands the stars, brings the buttons and then lets each
 * part tell its news. Either button ends in ClosePanel, which leads to toMainMenu. isClaimed is
 * shared by all of these: it bars a second claim, keeps the buttons away and releases the diamonds
 * to the counter.
 */
using static BrickVolley.G_battle_win_scene_g_act;

namespace BrickVolley;

/// <summary>
/// What a won level brings: its stars one by one, the diamonds, and what each feature's <see cref="WinPart"/> tells. It
/// lies in the screen around the field, which shows it and then calls <see cref="Refresh"/>.
/// </summary>
public sealed partial class GameWinPanel : Component
{
    /// <summary>
    /// The X of btn_ok while the double button is offered; the double button takes the same
    /// distance on the other side.
    /// </summary>
    const float besideDouble = -214;
    /// <summary>
    /// ShowResult waits by these and CountScore adds them up, so both end together: with three
    /// stars after 0.8 + 3 * 0.2 = 1.4 seconds.
    /// </summary>
    const float beforeStars = 0.8f, eachStar = 0.2f;

    /// <summary>The reward, which the player has had since the win, flies into the counter; no video adds to it any more.</summary>
    bool isClaimed;

    /// <summary>
    /// Read once in OnEnable, so the opening, the count and the stars agree.
    /// </summary>
    internal int EarnedStars { get; private set; }

    internal WinPart[] Parts = [];

    public Button btn_ok = null!;
    public Button btn_double = null!;
    public Button btn_close = null!;
    public Button btn_save = null!;
    public Node obj_saveParent = null!;

    /// <summary>They come once all is told.</summary>
    public Node Buttons = null!;

    /// <summary>Of the parts that have something to tell.</summary>
    public Node Strips = null!;

    public WinStars Stars = null!;
    public Node Confetti = null!;
    public Label txt_score = null!;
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

    protected override void OnCreate()
    {
        // The player owns the reward already, so it is held back until the claim: with 125 owned
        // and a Total of 25 the counter reads 100, then 125.
        Diamonds.Owned = () => Player.Diamond - (isClaimed ? 0 : Total);
        Revives.Owned = static () => Math.Max(0, Player.PropNums[(int)EPropType.Resurrection]);
        btn_ok.Clicked = OnClickOk;
        btn_close.Clicked = OnClickClose;
        btn_double.Clicked = OnClickAdNormal;
        btn_save.Clicked = OnClickChooseAccount;
        // Kept until OnDestroy, unlike the events in OnEnable, so a login that finishes while the
        // panel is hidden still counts.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
    }

    protected override void OnDestroy() =>
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);

    protected override void OnEnable()
    {
        Report(_show);
        isClaimed = false;
        EarnedStars = Battle.GetStar();
        // Picks the opening animation for this number of stars.
        mAni.SetNumber("star", EarnedStars);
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
        obj_saveParent.Active = SDKManager.OffersSignIn;
        goldNum = Battle.WinReward;
        // OnAdCallBack may have switched it off during an earlier win.
        mAni.Enabled = true;
        refreshReward();
        // Undoes the shrinking in Fly.
        Strips.Zoom = 1;
        // Strip and scene are hidden before the part refreshes, so nothing from the last win shows
        // until ShowResult or Leave wakes it.
        foreach (var part in Parts)
        {
            if (part.Strip is not null)
                part.Strip.Active = false;
            if (part.Scene is not null)
                part.Scene.Active = false;
            part.Refresh();
        }
        // The claim waits for the stars, but closing is possible from the start.
        btn_ok.IsInteractable = false;
        btn_double.IsInteractable = btn_close.IsInteractable = true;
        Diamonds.Refresh();
        Revives.Refresh();
        // CurrentLevelNum already points at the next level, so the one just won is one less.
        txt_lv_title.Text = LanUtil.getValue("ui_home_level-popup_title", Player.CurrentLevelNum - 1);
        Dress(LevelManager.IsHard);
        Stamina.refreshSp();
        // Without a level config the comparison is false, and btn_ok stands alone in the middle.
        OfferDouble(Level?.Number >= GameSetting.mAdAddBallLevel);
        if (IsActive)
            Run(ShowResult());
    }

    IEnumerator<Wait> ShowResult()
    {
        Stars.HideAll();
        Buttons.Active = Confetti.Active = false;
        Run(CountScore());
        yield return Wait.Seconds(beforeStars);
        for (var star = 0; star < EarnedStars; star++)
        {
            Stars.Land(star);
            yield return Wait.Seconds(eachStar);
        }
        Confetti.Active = EarnedStars > 0;
        // Whoever closed early has claimed already; the buttons must not come back during the
        // flight.
        Buttons.Active = btn_ok.IsInteractable = !isClaimed;
        foreach (var part in Parts)
        {
            // A part without a strip or without news is passed over and costs no time.
            if (part.Strip is null || !part.HasNews)
                continue;
            part.Strip.Active = true;
            part.ShowNews();
            yield return Wait.Seconds(part.NewsTime);
        }
    }

    /// <summary>Runs up while the stars come.</summary>
    IEnumerator<Wait> CountScore()
    {
        // The time is at least 0.8 seconds, even without stars, so the division below is never by
        // zero.
        var (start, time) = (Clock.Now, beforeStars + eachStar * EarnedStars);
        while (Clock.Now < start + time)
        {
            txt_score.Text = ((int)(Battle.score * Ease.OutQuad.At((Clock.Now - start) / time))).ToString();
            yield return Wait.Frame;
        }
        txt_score.Text = Battle.score.ToString();
    }

    void Dress(bool isHard)
    {
        var tone = isHard ? Tone.Purple : Tone.Blue;
        // Falls back to the letters of the tone if no such font material is found.
        txt_lv_title.Style = LanUtil.GetFontMaterial("EborgITCStd Atlas Material_" + (isHard ? "Purple" : "Blue")) ?? tone.Letters;
        txt_reward.Color = isHard ? Color.Hex("#903AD7") : Color.Hex("#265B9E");
        img_title.Sprite = Kit.Art("Ui/title_" + tone.Name);
        BattleLook.Dress(isHard, img_bg, img_closeBg, img_rewardBg);
        Stars.Dress(isHard);
    }

    public void OnClickOk()
    {
        // The method is public, so a call can come without a tap; this keeps it from claiming
        // before the stars have landed.
        if (!btn_ok.IsInteractable)
            return;
        Report(_click_claim);
        ClosePanel();
    }

    /// <summary>
    /// Closing claims just as btn_ok does; only the report differs. ClosePanel itself stops a
    /// second call.
    /// </summary>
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

    /// <summary>
    /// Doesn't look at the outcome: the button stays for as long as signing in is still offered.
    /// </summary>
    void OnFaceBookFinish(EventArgsBase? args) => obj_saveParent.Active = SDKManager.OffersSignIn;

    void toMainMenu()
    {
        BattleExit.Leave(SdkConst.main_success_exit);
        Node.Active = false;
        // Runs on TaskletHandler, as this panel is inactive by now. It loads the level to come,
        // and the next line deletes the data of the one just won.
        TaskletHandler.instance.StartStaticTasklet(LevelDatabase.LoadLevelData(Player.CurrentLevelNum));
        LevelDatabase.DeleteLevelData(Player.CurrentLevelNum - 1);
        PlayerInfoManager.PassLevelCounter++;
    }

    internal static void Report(string act) =>
        AnalyticsCtrl.Instance.G_battle_win_scene(act, GameHelper.GetGameTypeEvent(), Player.CurrentLevelNum - 1);
}
