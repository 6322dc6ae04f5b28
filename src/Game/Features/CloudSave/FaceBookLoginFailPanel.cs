/*
 * Tells the player that signing in failed, with a warning sign on the cloud picture. It changes no
 * save and starts no new attempt; either button just closes it.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

[Box(UIKey.UI_FaceBookLoginFail, address)]
public sealed class FaceBookLoginFailPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/FaceBookLoginFailPanel.prefab";

    public Button btn_Close = null!;
    public Button btn_Cancel = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new FaceBookLoginFailPanel { btn_Close = CloseButton(), btn_Cancel = WideButton(Tone.Blue, "ui_policy_continue", 560, 170) };
        return CloudBox.Build(panel, BoxOrder.Question, Tone.Red, "save_sign_in_failed_title", "save_sign_in_failed_text",
            panel.btn_Cancel, panel.btn_Close, "Ui/icon_warning");
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // Both buttons share one handler, which leaves the closing to the animator's "disappear"
        // trigger.
        btn_Close.Clicked = btn_Cancel.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            Node.Need<Animator>().SetTrigger("disappear");
        };
    }

    public override void Refresh() { }
}
