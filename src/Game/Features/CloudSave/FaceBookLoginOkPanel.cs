using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The player has signed in. Where the account holds more than this device, the choice between them comes next.</summary>
[Box(UIKey.UI_FaceBookLoginOk, address)]
public sealed class FaceBookLoginOkPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/FaceBookLoginOkPanel.prefab";

    public Button btn_Close = null!;
    public Button btn_Continue = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new FaceBookLoginOkPanel { btn_Close = CloseButton(), btn_Continue = WideButton(Tone.Green, "ui_policy_continue", 560, 170) };
        return CloudBox.Build(panel, BoxOrder.Question, Tone.Green, "save_signed_in_title", "save_signed_in_text",
            panel.btn_Continue, panel.btn_Close, "Ui/icon_badge_check");
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = btn_Continue.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            Hide(true);
        };
    }

    public override void Refresh() { }

    /// <summary>The back key comes here as well, and must not lead past the choice.</summary>
    public override void Hide(bool isDestroy = false)
    {
        base.Hide(isDestroy);
        RemoteServerManager.instance.Run(RemoteServerManager.instance.OfferAccountsSave());
    }
}
