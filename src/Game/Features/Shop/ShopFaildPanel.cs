/*
 * Tells the player that a purchase did not go through and releases the wait for the store. Both
 * buttons lead to Close, which reports the press and starts the disappear animation; Hide then
 * dispatches UI_CloseWaiting. Creation and destruction are reported as well, so analytics get a
 * show, a click and a hide.
 */
using static BrickVolley.G_iap_fail_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Tells that a purchase failed or was cancelled.</summary>
[Box(UIKey.UI_ShopFail, address)]
public sealed class ShopFaildPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Shop/ShopFailPanel.prefab";

    public Button btn_Close = null!;
    public Button btn_Continue = null!;
    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new ShopFaildPanel { btn_Close = CloseButton(), btn_Continue = WideButton(Tone.Blue, "ui_shop_fail_continue") };
        var text = Words("ui_shop_fail_text", 52, 700).Dark();
        text.RectNode.Height = 230;
        // Over the lock that waits for the store.
        var box = Box(panel, BoxOrder.Waiting + 2, 880, 640, Tone.Red, Words("ui_shop_fail_title", 74, 620, Tone.Red.Letters, upper: true),
            text.At(Align.Center, 0, 60), panel.btn_Continue.At(Align.Lower, 0, 80), panel.btn_Close.At(Align.UpperRight, 14, 120));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <summary>
    /// Nothing to fill in: the texts are set once in Build and do not depend on the product.
    /// </summary>
    public override void Refresh() { }

    /// <summary>
    /// The event is tied to hiding and not to the buttons, so the waiting lock is told to close
    /// whichever way the panel is hidden.
    /// </summary>
    public override void Hide(bool isDestroy = false)
    {
        base.Hide(isDestroy);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseWaiting);
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () => Close(_click_close);
        btn_Continue.Clicked = () => Close(_click_continue);
        AnalyticsCtrl.Instance.G_iap_fail_scene(_show);
    }

    protected override void OnDestroy() => AnalyticsCtrl.Instance.G_iap_fail_scene(_hide);

    /// <summary>
    /// Both buttons do the same for the player; only the act passed to analytics tells them apart.
    /// </summary>
    void Close(string act)
    {
        AnalyticsCtrl.Instance.G_iap_fail_scene(act);
        GameSoundManager.instance.playSound("button");
        mAni.SetTrigger("disappear");
    }
}
