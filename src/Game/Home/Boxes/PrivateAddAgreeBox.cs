/*
 * Builds and runs the box in which a player accepts the documents. Build lays out the nodes and
 * fills the fields, OnCreate wires the buttons, and Refresh sets the state for a showing. A grey
 * button covers the live one while the toggle is off, so a click gets to Accepted only while it is
 * on. Accepted starts the closing animation and stores the consent through PrivateAddAgreeControl;
 * Hide quits the game when there is no consent.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// Asks a new player to accept terms and privacy policy; there is no other way into the game. Where there are none to
/// read, it only welcomes.
/// </summary>
[Box(UIKey.UI_PriAddAgree, address)]
public sealed class PrivateAddAgreeBox : UIBase
{
    const string address = "Assets/Prefabs/UI/Setting/PrivateAddAgreeBox.prefab";

    const float height = 1000, heightOfWelcome = 640;

    RectNode box = null!;
    Label text = null!;
    Toggle tog_accepted = null!;
    Node btn_continue_gray = null!;
    Button btn_continue = null!;
    Button btn_ToPrivacy = null!;
    Button btn_ToTerms = null!;
    Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new PrivateAddAgreeBox();
        // The grey button must stay behind the live one in this list: both have the same place,
        // and the later one lies on top.
        var screen = Box(panel, BoxOrder.Question, 900, height, Tone.Green, Words("ui_policy_title", 84, 640, Tone.Green.Letters, upper: true),
            (panel.text = Words("ui_policy_text", 50, 740).Dark().Sized(740, 150)).At(Align.Upper, 0, -130),
            (panel.btn_ToTerms = Document("ui_setting_terms")).At(Align.Upper, 0, -310),
            (panel.btn_ToPrivacy = Document("ui_setting_privacy")).At(Align.Upper, 0, -440),
            (panel.tog_accepted = Accept()).At(Align.Upper, 0, -600),
            (panel.btn_continue = WideButton(Tone.Green, "ui_policy_continue")).At(Align.Lower, 0, 90),
            (panel.btn_continue_gray = Blocked()).At(Align.Lower, 0, 90));
        // Refresh changes the height of the frame around the button, which is reached only as the
        // button's parent. If the button were wrapped in another node, that node would be resized
        // instead.
        panel.box = (RectNode)panel.btn_continue.Node.Parent!;
        return screen;
    }

    static Button Document(string key) => SmallButton(Tone.Blue, Words(key, 48, 560, Tone.Blue.Letters), 660, 110);

    static Toggle Accept()
    {
        var tick = Picture("Ui/icon_badge_check", 84);
        var words = Words("ui_policy_accept", 50, 540).Dark();
        words.Align = Align.Left;
        return new Toggle { OnMark = tick }.Framed(660, 110, new TouchArea()).With(
            Plate("Ui/panel_white", 96, 96).With(tick).At(Align.Left),
            words.At(Align.Right));
    }

    /// <summary>Lies over the live button and keeps the pointer from it.</summary>
    static Node Blocked()
    {
        var button = WideButton(Tone.Grey, "ui_policy_continue");
        button.IsInteractable = false;
        return button;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        mAni = Node.Need<Animator>();
        tog_accepted.Changed += accepted => btn_continue_gray.Active = !accepted;
        btn_ToPrivacy.Clicked += () => Open(G_scene_policy_g_act._click_privacy_policy, ConstValue.androidPrivate);
        btn_ToTerms.Clicked += () => Open(G_scene_policy_g_act._click_terms_of_service, ConstValue.androidTerm);
        btn_continue.Clicked += Accepted;
    }

    public override void Refresh()
    {
        Report(G_scene_policy_g_act._show);
        tog_accepted.IsOn = true;
        // Set here too, since Changed need not fire when the toggle was already on.
        btn_continue_gray.Active = false;
        // The terms' address alone decides for both links and the toggle. When it is empty, the
        // box shrinks from 1000 to 640 and shows the welcome, and the button stays free because
        // its cover was just switched off.
        var hasDocuments = ConstValue.androidTerm != "";
        btn_ToTerms.Node.Active = btn_ToPrivacy.Node.Active = tog_accepted.Node.Active = hasDocuments;
        box.Height = hasDocuments ? height : heightOfWelcome;
        var key = hasDocuments ? "ui_policy_text" : "ui_policy_none";
        text.Text = LanUtil.getValue(key);
        text.Node.Need<CLabel>().SetKeyValue(key, "");
    }

    public override void Hide(bool isDestroy = false)
    {
        base.Hide(isDestroy);
        if (!Settings.PrivateAddAgree)
            App.Quit();
    }

    static void Open(string act, string page)
    {
        Report(act);
        GameSoundManager.instance.playSound("button");
        Links.Open(page);
    }

    void Accepted()
    {
        Report(G_scene_policy_g_act._click_continue);
        GameSoundManager.instance.playSound("button");
        mAni.SetTrigger("disappear");
        // Stored in the same call that starts the animation, so the consent doesn't wait for the
        // animation's end.
        Control<PrivateAddAgreeControl>().SetPrivateAddAgree();
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_scene_policy(act);
}
