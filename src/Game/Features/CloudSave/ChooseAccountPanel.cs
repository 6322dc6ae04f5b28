/*
 * Lets the player sign in with Facebook and closes when the login event arrives. A press disables
 * the button and starts a timer that calls Refresh, which enables it again if no answer came. The
 * event is registered in OnCreate and removed in OnDestroy, so the handler lives as long as the
 * panel.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Offers to keep the progress in an account.</summary>
[Box(UIKey.UI_ChooseAccount, address)]
public sealed class ChooseAccountPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/ChooseAccountPanel.prefab";
    /// <summary>
    /// Seconds until the button can be pressed again.
    /// </summary>
    const float patience = 10;

    public Button btn_Close = null!;
    public Button btn_FaceBook = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new ChooseAccountPanel
        {
            btn_Close = CloseButton(), btn_FaceBook = WideButton(Tone.Green, "ui_setting_sign_in", 560, 170),
        };
        return CloudBox.Build(panel, BoxOrder.FromBox, Tone.Blue, "save_account_title", "ui_setting_sign_in_tip", panel.btn_FaceBook, panel.btn_Close);
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            // Closing goes through the animator's trigger, not through a call to Hide as in
            // OnFaceBookFinish.
            Node.Need<Animator>().SetTrigger("disappear");
        };
        btn_FaceBook.Clicked = OnClickFaceBook;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.LOGIN_FACEBOOK_FINISH, OnFaceBookFinish);

    public override void Refresh() => btn_FaceBook.Enabled = true;

    /// <summary>Once, until there is an answer. With the connection it may be lost.</summary>
    void OnClickFaceBook()
    {
        GameSoundManager.instance.playSound("button");
        btn_FaceBook.Enabled = false;
        // Refresh is called by its name and does nothing but enable the button, so it can serve as
        // the timeout.
        CallLater(nameof(Refresh), patience);
        SDKManager.Instance.RemoteMgr.LoginFacebook();
    }

    void OnFaceBookFinish(EventArgsBase? args) => Hide(true);
}
