/*
 * Tells the player that the progress can be brought back from the cloud, and does so on the one
 * button it has. The work is done by LoadBestSave, which takes over the best save and loads the
 * home screen anew.
 */
using static BrickVolley.G_revocer_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The save on this device could not be read, but the cloud has one.</summary>
[Box(UIKey.UI_LossDataRecover, address)]
public sealed class DataLossRecoverPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/DataLossRecoverPanel.prefab";

    public Button btn_confirm = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new DataLossRecoverPanel { btn_confirm = WideButton(Tone.Green, "save_recover", 560, 170) };
        return CloudBox.Build(panel, BoxOrder.Question, Tone.Green, "save_recover_title", "save_recover_text", panel.btn_confirm);
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // Reported here and not in Refresh, so each panel counts as shown once, matching the
        // report in OnDestroy.
        AnalyticsCtrl.Instance.G_revocer_scene(_show);
        btn_confirm.Clicked = OnClickConfirm;
    }

    protected override void OnDestroy() => AnalyticsCtrl.Instance.G_revocer_scene(_hide);

    public override void Refresh() { }

    void OnClickConfirm()
    {
        AnalyticsCtrl.Instance.G_revocer_scene(_click_ok);
        GameSoundManager.instance.playSound("button");
        // Goes first, since LoadBestSave closes the boxes and leaves the scene.
        Hide(true);
        RemoteServerManager.instance.LoadBestSave();
    }
}
