/*
 * Shows a turning ball until Reinit_Pay_Sdk_Complete is heard or the countdown in OnFrame runs
 * out. Both ways end in Close, and the timeout then opens UI_ShopFail as well. Refresh fills the
 * countdown again.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Holds the player while the store loads its prices anew after a failed purchase.</summary>
[Box(UIKey.UI_Loading_Common, address)]
public sealed class LoadingCommonPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Loading/LoadingCommonPanel.prefab";
    const float longestWait = 5, turnsPerSecond = 0.8f;

    RectNode ball = null!;
    float waitTime = longestWait;

    [Template(address)]
    static Node Build()
    {
        var panel = new LoadingCommonPanel();
        return PlainBox(panel, BoxOrder.Waiting, Frame(900, 340,
            panel.ball = Picture("Balls/smiley", 180).At(Align.Upper).RectNode,
            Words("ui_store_waiting", 54, 900).At(Align.Lower)));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Reinit_Pay_Sdk_Complete, OnReinitPaySdkComplete);
        AnalyticsCtrl.Instance.G_iap_loading_scene(G_iap_loading_scene_g_act._show);
    }

    public override void Refresh() => waitTime = longestWait;

    /// <summary>Counts frames as if each took a fixed step, so that a slow phone gets longer.</summary>
    protected override void OnFrame()
    {
        ball.LocalAngle -= Clock.UnscaledDelta * turnsPerSecond * 360;
        // With a step of 0.02, for example, five seconds are about 250 frames: some 4 s at 60
        // frames a second, but 8 s at 30. The ball above turns by real time instead.
        waitTime -= Clock.FixedStep;
        if (waitTime >= 0)
            return;
        Close();
        UIManager.Ins.Show(UIKey.UI_ShopFail);
    }

    protected override void OnDestroy()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Reinit_Pay_Sdk_Complete, OnReinitPaySdkComplete);
        AnalyticsCtrl.Instance.G_iap_loading_scene(G_iap_loading_scene_g_act._hide);
    }

    void OnReinitPaySdkComplete(EventArgsBase? args) => Close();

    void Close()
    {
        // Full again, so that a frame that still follows can't run into the timeout a second time.
        waitTime = longestWait;
        Hide(true);
        // Cleared on both ways out, after success as after the timeout.
        SDKManager.Instance.PayMgr.ClearRetryByPayFlag();
    }
}
