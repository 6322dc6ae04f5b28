/*
 * Shows the notice about the web view, with a button to its store page and one to close. Both end
 * in Close, which sets and saves Settings.ShowUpdateWebviewFlag, and UpdateNoticeHome makes no
 * offer once that is set. The reports carry the web view version and info from GlobalValue.
 */
using static BrickVolley.G_webview_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Asks for a newer web view, which shows the game's pages on a phone. Either answer is the last word.</summary>
[Box(UIKey.UI_Update_Webview, address)]
public sealed class UpdateWebviewPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Comment/UpdateWebviewPanel.prefab";
    const string package = "com.google.android.webview";

    public Button btn_close = null!;
    public Button btn_update = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new UpdateWebviewPanel { btn_close = CloseButton(), btn_update = WideButton(Tone.Green, "ui_webview_update", 520, 164) };
        var turn = Picture("Ui/sign_retry", 150);
        // One full turn in 1.4 s and then a rest of 1 s. As -360 looks the same as 0, the loop
        // starts over without a jump.
        turn.Node.Add(new Animator(new Animation("turn", 2.4f).Turn("", Ease.InOutQuad, (0, 0), (1.4f, -360), (2.4f, -360)).Loop()));
        return Box(panel, BoxOrder.FromBox, 900, 960, Tone.Yellow, Words("ui_setting_webview", 72, 640, Tone.Yellow.Letters, upper: true),
            Plate("Ui/panel_blue", 800, 330).With(
                Picture("Sparks/glow", 420),
                    Plate("Ui/button_small_blue", 250, 250).With(Picture("Ui/sign_globe", 160).At(Align.Center, 0, 6)).At(Align.Center, -90),
                Plate("Ui/button_small_green", 190, 190).With(turn.At(Align.Center, 0, 4)).At(Align.Center, 110, -40)).At(Align.Upper, 0, -92),
            Words("ui_webview_text", 48, 780).Dark().Sized(780, 230).At(Align.Upper, 0, -446),
            panel.btn_update.At(Align.Lower, 0, 66),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    protected override void OnCreate()
    {
        Report(_show);
        CanvasAdapter();
        btn_close.Clicked = Close;
        btn_update.Clicked = () =>
        {
            // Close reports too, so an accepted update sends _click_ok and then _click_close.
            Report(_click_ok);
            SDKManager.Instance.NativeMgr.JumpToMarketWithPackageName(package);
            Close();
        };
    }

    protected override void OnDestroy() => Report(_hide);

    /// <summary>
    /// Nothing on the panel depends on data that could change while it is open.
    /// </summary>
    public override void Refresh() { }

    void Close()
    {
        Report(_click_close);
        // Set whichever button was pressed, and written out at once so that it outlasts the
        // session.
        Settings.ShowUpdateWebviewFlag = true;
        Manager.SaveSettingDataToDisk();
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_webview_scene(act, GlobalValue.webviewVersion, GlobalValue.webviewInfo);
}
