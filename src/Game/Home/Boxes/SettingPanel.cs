/*
 * Builds the settings box and fits it to what is on offer. Build creates all the lines, OnCreate
 * ties each to its action, and Refresh decides which are visible and then lets Arrange stack them
 * and set the height. Clicks pass through Bind, or through Switched for music and sound, so that
 * each is reported. Signing out and the event that ends a sign-in both close the box instead of
 * redrawing it. The event is registered in OnCreate and removed in OnDestroy, and the two must
 * stay paired.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Music and sound, the language, the documents, the support, and the account that keeps the progress.</summary>
[Box(UIKey.UI_Setting, address)]
public sealed class SettingPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Setting/SettingPanel.prefab";
    const float width = 1006, height = 1540, signedInHeight = 1453, heightWithoutAccount = 1268, lineHeight = 185, switchSize = 176;

    Button btn_close = null!;
    Button btn_music = null!;
    Button btn_voice = null!;
    Button btn_language = null!;
    Button btn_help = null!;
    Button btn_privacy = null!;
    Button btn_ChooseAccount = null!;
    Button btn_LoginOut = null!;
    Button btn_UpdateWebview = null!;
    Node obj_closeMusic = null!;
    Node obj_closeVoice = null!;
    Animator mAni = null!;
    Node signInTip = null!;
    Button btn_ContactUs = null!;
    RectNode obj_bg = null!;
    RectNode obj_btn = null!;
    RectNode obj_audio = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new SettingPanel();
        panel.obj_btn = Frame(width, height,
            panel.obj_audio = Frame(700, 220,
                (panel.btn_music = SoundSwitches.Build("music", switchSize, 96, out panel.obj_closeMusic)).At(Align.Left, 120),
                (panel.btn_voice = SoundSwitches.Build("sound", switchSize, 96, out panel.obj_closeVoice)).At(Align.Right, -120)),
            panel.btn_language = Line(Tone.Blue, "globe", "ui_language_title"),
            panel.btn_help = Line(Tone.Blue, "info", "ui_setting_terms"),
            panel.btn_privacy = Line(Tone.Blue, "eye", "ui_setting_privacy"),
            panel.btn_ContactUs = Line(Tone.Blue, "mail", "ui_setting_contact"),
            panel.btn_UpdateWebview = Line(Tone.Yellow, "retry", "ui_setting_webview"),
            panel.btn_ChooseAccount = Line(Tone.Green, "person", "ui_setting_sign_in"),
            panel.btn_LoginOut = Line(Tone.Red, "exit", "ui_setting_sign_out"),
            panel.signInTip = Words("ui_setting_sign_in_tip", 42, 800).Dark().At(Align.Lower, 0, 110));
        // The lines hang from the upper edge, because Arrange places them by their distance from
        // it. SkipLast leaves out signInTip, which stays at the lower edge; so the tip must remain
        // the last child, and a new line belongs before it.
        foreach (var child in panel.obj_btn.Children.OfType<RectNode>().SkipLast(1))
            child.Anchor(new(0.5f, 1), new(0.5f, 1));
        // Stays below the title when the box gets lower.
        panel.obj_btn.Pivot = new(0.5f, 1);
        var screen = Box(panel, BoxOrder.Main, width, height, Tone.Blue, Words("ui_setting_title", 84, 700, Tone.Blue.Letters, upper: true),
            panel.obj_btn.At(Align.Upper),
            (panel.btn_close = CloseButton()).At(Align.UpperRight, 14, 120));
        // The frame that Box made, reached as the parent of its content. Arrange resizes it and
        // OnFrame hides it.
        panel.obj_bg = (RectNode)panel.obj_btn.Parent!;
        // Its title makes it higher above the middle than below.
        panel.obj_bg.AnchoredPosition = new Vector2(0, -40);
        return screen;
    }

    static Button Line(Tone tone, string sign, string key) => WideButton(tone,
        Frame(740, 100,
            Frame(110, 100, Picture("Ui/sign_" + sign, 66)).At(Align.Left, 24),
            Words(key, 58, 540, tone.Letters).At(Align.Center, 46)),
        780, 154);

    protected override void OnCreate()
    {
        CanvasAdapter();
        mAni = Node.Need<Animator>();
        // The switch is flipped while the arguments are worked out, so Switched already gets the
        // new state to report and show.
        btn_music.Clicked += () => Switched(G_setting_scene_g_act._click_music, SoundSwitches.SwitchMusic());
        btn_voice.Clicked += () => Switched(G_setting_scene_g_act._click_effect, SoundSwitches.SwitchVoice());
        Bind(btn_language, G_setting_scene_g_act._click_lang, () => UIManager.Ins.Show(UIKey.UI_LANGUAGE));
        Bind(btn_help, G_setting_scene_g_act._click_terms_of_service, () => Links.Open(ConstValue.androidTerm));
        Bind(btn_privacy, G_setting_scene_g_act._click_privacy_policy, () => Links.Open(ConstValue.androidPrivate));
        Bind(btn_ContactUs, G_setting_scene_g_act._click_contact_us, () => GameHelper.SendEmail(FeedbackMail.Text()));
        Bind(btn_UpdateWebview, G_setting_scene_g_act._click_webview, () => UIManager.Ins.Show(UIKey.UI_Update_Webview));
        Bind(btn_ChooseAccount, G_setting_scene_g_act._click_fb_login, () => SDKManager.Instance.RemoteMgr.LoginFacebook());
        Bind(btn_LoginOut, G_setting_scene_g_act._click_fb_logout, SignOut);
        Bind(btn_close, G_setting_scene_g_act._click_close, () => mAni.SetTrigger("disappear"));
        // A named method and not a lambda, so that OnDestroy can hand over an equal delegate to
        // remove it.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
    }

    public override void Refresh()
    {
        Report(G_setting_scene_g_act._show);
        SoundSwitches.Show(obj_closeMusic, obj_closeVoice);
        // A line without an address is hidden, and Arrange closes the gap it leaves.
        btn_help.Node.Active = ConstValue.androidTerm != "";
        btn_privacy.Node.Active = ConstValue.androidPrivate != "";
        btn_ContactUs.Node.Active = ConstValue.SupportMail != "";
        btn_UpdateWebview.Node.Active = GlobalValue.needShowUpdateWebview;
        btn_LoginOut.Node.Active = SDKManager.IsSignedIn;
        btn_ChooseAccount.Node.Active = signInTip.Active = SDKManager.OffersSignIn;
        // Must come last: it reads the Active flags set above.
        Arrange();
    }

    /// <summary>The languages lie in a smaller box, behind which this one would look out.</summary>
    protected override void OnFrame()
    {
        var isInFront = !UIManager.Ins.BoxIsOpened(UIKey.UI_LANGUAGE);
        // Runs each frame but acts only on a change. Without this check "appear" would start over
        // in each frame and never get on.
        if (obj_bg.Active == isInFront)
            return;
        obj_bg.Active = isInFront;
        if (isInFront)
            mAni.Play("appear");
    }

    protected override void OnDestroy()
    {
        Report(G_setting_scene_g_act._hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
    }

    /// <summary>
    /// One below the other, without those that have nowhere to lead. The prompt to update the web view comes on top of a
    /// full box: the others move together.
    /// </summary>
    void Arrange()
    {
        // The web view line gets no extra height; the content shrinks to 0.9 instead. With all
        // four upper lines and the sign-in line, the last stands at -480 - 4 * 185 = -1220. With
        // the web view line it stands at -460 - 5 * 185 = -1385, which the zoom from the upper
        // edge brings to about -1247.
        var withWebview = btn_UpdateWebview.Node.Active;
        obj_btn.Zoom = withWebview ? 0.9f : 1;
        obj_audio.Zoom = withWebview ? 0.95f : 1;
        obj_audio.AnchoredPosition = new Vector2(0, withWebview ? -249 : -280);
        float y = withWebview ? -460 : -480;
        foreach (var line in new[] { btn_language, btn_help, btn_privacy, btn_ContactUs, btn_UpdateWebview, btn_ChooseAccount, btn_LoginOut })
            if (line.Node.Active)
            {
                line.RectNode.AnchoredPosition = new Vector2(0, y);
                // Only a visible line moves the place on, so hidden ones leave no gap.
                y -= lineHeight;
            }
        // Only these three shorten the box. The language line is never hidden, the web view line
        // is met by the zoom, and the account lines are part of the heights below.
        var missing = new[] { btn_help, btn_privacy, btn_ContactUs }.Count(static line => !line.Node.Active);
        // Without an account line it is 1268; signing out adds one line, 1268 + 185 = 1453;
        // signing in adds 87 more for the tip below it. If terms and privacy are missing while
        // sign-in is offered, 1540 - 2 * 185 = 1170 remains.
        var whole = btn_LoginOut.Node.Active ? signedInHeight : btn_ChooseAccount.Node.Active ? height : heightWithoutAccount;
        // Both get the same size, since the tip is placed from the lower edge of obj_btn and has
        // to stay inside the visible box.
        obj_bg.Size = obj_btn.Size = new Vector2(width, whole - missing * lineHeight);
    }

    void Switched(string act, bool isOn)
    {
        Report(act, isOn);
        SoundSwitches.Show(obj_closeMusic, obj_closeVoice);
    }

    void SignOut()
    {
        RemoteServerManager.instance.SignOut();
        // Which account line is shown is only decided in Refresh, so the box closes rather than
        // show the old one.
        Hide(true);
    }

    /// <summary>
    /// The arguments aren't read: the box closes whatever the event carries.
    /// </summary>
    void OnFaceBookFinish(EventArgsBase? args) => Hide(true);

    /// <summary>
    /// The action runs last, so the click is already reported when the action closes the box.
    /// </summary>
    static void Bind(Button button, string act, Action action) => button.Clicked += () =>
    {
        GameSoundManager.instance.playSound("button");
        Report(act);
        action();
    };

    /// <summary>
    /// Plain clicks and the showing have no state and go out as "on"; only the two switches can
    /// send "off".
    /// </summary>
    static void Report(string act, bool isOn = true) => AnalyticsCtrl.Instance.G_setting_scene(act, isOn ? "on" : "off");
}
