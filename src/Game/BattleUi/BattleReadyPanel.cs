/*
 * Runs the box before a level: OnCreate binds the buttons and events once, and Refresh fills the
 * box from the two controls. Every button goes through Bind, which drops presses once isLeaving is
 * set. Closing only starts an animation, while the play button either enters the battle or,
 * without a life, leads to the offer of lives. A finished video or sign-in comes back as an event
 * and updates just its own part of the box.
 */
using static BrickVolley.G_ready_scene_g_act;

namespace BrickVolley;

/// <summary>Stands before every level: what it asks for, what the player brings along, and the way in.</summary>
[Box(UIKey.UI_BattleReady, address)]
public sealed partial class BattleReadyPanel : UIBase
{
    /// <summary>
    /// Used by both the Box attribute and the Template attribute on Build, which must name the same
    /// address.
    /// </summary>
    const string address = "Assets/Prefabs/UI/BattleReady/BattleReadyPanel.prefab";

    /// <summary>
    /// It has to be a constant, because OnAdCallBack matches it inside a pattern.
    /// </summary>
    const EAdType _eAdType = EAdType.EAdType_ReadyDoubleBall;

    BattleReadyControl mControl = null!;
    EventsControl mEventControl = null!;

    /// <summary>On the way into the level, or closed: no second press counts.</summary>
    bool isLeaving;

    public Label txt_Title = null!;
    public Image img_title = null!;
    public Label txt_TarTitle = null!;
    public Image[] stars = [];
    public RowLayout HLG = null!;
    public Image[] img_targets = [];
    public Label[] txt_targets = [];
    public Node obj_tarAllBrick = null!;
    public Image img_bg = null!;
    public Image img_closeBg = null!;
    public Image tar_bg = null!;
    public RectNode objHardLevel = null!;
    public Button btn_Close = null!;
    public Button btn_EnterGame = null!;
    public Button btn_Ad = null!;
    public Button btn_save = null!;
    public Label TipAddBallSuccess = null!;
    public Animator mAni = null!;

    /// <summary>
    /// Each event registered here needs its counterpart in OnDestroy, with the same method, or the
    /// event manager would go on calling a destroyed panel.
    /// </summary>
    protected override void OnCreate()
    {
        AnalyticsCtrl.Instance.G_ready_scene(_show);
        CanvasAdapter();
        Bind(btn_Ad, _click_rv, () => SDKManager.Instance.ShowRewardVideo(VideoPlace.BeforeLevel, _eAdType));
        Bind(btn_Close, _click_close, OnClickClose);
        Bind(btn_EnterGame, _click_play, OnClickEnterGame);
        Bind(btn_wins, _click_repeat_win, () => ShowTiers(!obj_RepeatWin.Active));
        Bind(btn_save, _click_fb_login, () => SDKManager.Instance.RemoteMgr.LoginFacebook());
        EventManager.Instance.RegistEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
    }

    protected override void OnDestroy()
    {
        AnalyticsCtrl.Instance.G_ready_scene(_hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
    }

    /// <summary>
    /// The check comes before the report and the sound, so a press while leaving is neither counted
    /// nor heard.
    /// </summary>
    void Bind(Button button, string act, Action action) => button.Clicked = () =>
    {
        if (isLeaving)
            return;
        AnalyticsCtrl.Instance.G_ready_scene(act);
        GameSoundManager.instance.playSound("button");
        action();
    };

    /// <summary>
    /// The controls are fetched first, as everything below reads them; ShowStreak also needs
    /// mControl, because ShowTiers asks it whether the level is hard.
    /// </summary>
    public override void Refresh()
    {
        mControl = Control<BattleReadyControl>();
        mEventControl = Control<EventsControl>(UIKey.UI_Events);
        // No event stands behind this call; the handler ignores its argument and only decides
        // whether the sign-in button shows.
        OnFaceBookFinish(null);
        txt_Title.Text = LanUtil.getValue("ui_home_level-popup_title", BattleReadyControl.CurrentLevelNum);
        Dress(mControl.IsHard);
        ShowTargets(mControl.winConditionList);
        ShowBalls();
        ShowStreak();
    }

    void Dress(bool isHard)
    {
        var tone = isHard ? Tone.Purple : Tone.Blue;
        // Without a font material of that name the title falls back to the letters of the tone.
        txt_Title.Style = LanUtil.GetFontMaterial("EborgITCStd Atlas Material_" + (isHard ? "Purple" : "Blue")) ?? tone.Letters;
        img_title.Sprite = Kit.Art("Ui/title_" + tone.Name);
        TipAddBallSuccess.Color = isHard ? ConstValue.BallBagPurple : ConstValue.BallBagBlue;
        foreach (var star in stars)
            SpriteHelper.SetImage(star, isHard ? ConstValue.UIPurpleStarPath : ConstValue.UIBlueStarPath, mUIKey, false);
        BattleLook.Dress(isHard, img_bg, img_closeBg, tar_bg);
    }

    /// <summary>
    /// A goal keeps the slot of its position in the list. With AllBrick first and a collectable
    /// second, slot 0 is hidden in favour of obj_tarAllBrick, slot 1 shows the collectable, and
    /// slot 2 is off.
    /// </summary>
    void ShowTargets(List<WinStruct> targets)
    {
        HLG.Spacing = targets.Count < 3 ? 100 : 66;
        obj_tarAllBrick.Active = targets.Exists(static target => target.type == WinConditonType.AllBrick);
        for (var i = 0; i < img_targets.Length; i++)
        {
            var isPicture = i < targets.Count && targets[i].type != WinConditonType.AllBrick;
            img_targets[i].Node.Active = isPicture;
            if (!isPicture)
                continue;
            SpriteHelper.SetTargetImage(img_targets[i], GameHelper.GetBrickImgPathByWinConditionType(targets[i].type), 170);
            txt_targets[i].Text = targets[i].number.ToString();
            img_targets[i].Node.Zoom = targets.Count > 2 ? 0.9f : 1;
        }
    }

    /// <summary>The offer of more balls for a video, or that they are there.</summary>
    void ShowBalls()
    {
        const float besideOffer = 205;
        var hasBalls = Player.RoundAddBallNum > 0;
        // Offered from level mAdAddBallLevel on, and only while no extra balls are held. The play
        // button moves aside according to this result, so its position must be set afterwards.
        btn_Ad.Node.Active = !hasBalls && Player.CurrentLevelNum >= GameSetting.mAdAddBallLevel;
        TipAddBallSuccess.Node.Parent!.Active = hasBalls;
        btn_EnterGame.RectNode.AnchoredPosition = btn_EnterGame.RectNode.AnchoredPosition with { X = btn_Ad.Node.Active ? besideOffer : 0 };
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // The event also reports other kinds of video, so only the one offered here may bring
        // balls.
        if (args is not TEventArgs<EAdType> { Data: _eAdType })
            return;
        NextLevel.LendBalls();
        // Reads the ball count anew, so it has to follow the lending.
        ShowBalls();
    }

    void OnFaceBookFinish(EventArgsBase? args) => btn_save.Node.Active = SDKManager.OffersSignIn;

    void OnClickClose()
    {
        // Set before the animation starts, so that nothing can be pressed while the box
        // disappears.
        isLeaving = true;
        mAni.SetTrigger("disappear");
    }

    void OnClickEnterGame()
    {
        // Out of sight, only to have it ready in the battle.
        GameEffectManager.instance.PlayEffectGet("doubleBall_fx", new(0, 10000));
        // Checked before isLeaving is set: with no next level the box stays open and its buttons
        // keep working.
        if (!NextLevel.Exists)
        {
            Log.Debug("Reach Max Level");
            return;
        }
        isLeaving = true;
        // Without a life only this box goes; the main screen is hidden just on the way into the
        // battle.
        if (!NextLevel.HasLife)
        {
            Hide(true);
            BattleEntry.OfferLives();
            return;
        }
        UIManager.Ins.Hide(UIKey.UI_Main, false);
        BattleEntry.Enter();
        Hide(true);
    }
}
