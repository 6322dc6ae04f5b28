/*
 * Puts the level and diamonds of the cloud's best save beside those of this device and lets the
 * player choose. Refresh fills both cards, and runs again on UI_RefreshFirebaseWarning, which
 * ShowSaveInfoConflict sends in place of asking a second time. Keeping the device's save notes the
 * refusal and closes the box. Choosing the cloud replaces nothing yet: it leads to
 * FileConfirmPanel, where a word must be typed.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_save_file_warning_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows the cloud's best save beside this device's, and asks with which one the player goes on.</summary>
[Box(UIKey.UI_FileWarning, address)]
public sealed class FileWarningPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/FileWarningPanel.prefab";
    /// <summary>
    /// The cards stand 215 to either side of the middle, so a width of 390 leaves a gap of 40
    /// between them and 60 to each edge of the box, which is 940 wide.
    /// </summary>
    const float cardWidth = 390, cardHeight = 700;

    public Button btn_Close = null!;
    public Button btn_Cancel = null!;
    public Button btn_LoadGame = null!;
    /// <summary>
    /// On the cloud's card, as is txt_Daimond; the two names that end in 2 belong to this device.
    /// </summary>
    public Label txt_lv = null!;
    public Label txt_lv2 = null!;
    public Label txt_Daimond = null!;
    public Label txt_Daimond2 = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new FileWarningPanel
        {
            btn_Close = CloseButton(),
            btn_LoadGame = WideButton(Tone.Blue, "save_load", 330, 140), btn_Cancel = WideButton(Tone.Green, "save_keep", 330, 140),
            txt_lv = Text(120, 340, Tone.Blue.Letters), txt_lv2 = Text(120, 340, Tone.Green.Letters),
            txt_Daimond = Text(56, 200).Hugging(), txt_Daimond2 = Text(56, 200).Hugging(),
        };
        return Box(panel, BoxOrder.Question, 940, 1160, Tone.Blue, Words("save_choose_title", 84, 640, Tone.Blue.Letters, upper: true),
            Words("save_choose_text", 48, 800).Dark().Sized(800, 150).At(Align.Upper, 0, -110),
            Card("blue", "cloud", panel.txt_lv, panel.txt_Daimond, panel.btn_LoadGame).At(Align.Lower, -215, 76),
            Card("green", "device", panel.txt_lv2, panel.txt_Daimond2, panel.btn_Cancel).At(Align.Lower, 215, 76),
            panel.btn_Close.At(Align.UpperRight, 14, 130));
    }

    /// <summary>
    /// The place picks both picture and wording: "cloud" gives "Ui/icon_cloud" and "save_on_cloud".
    /// A new place needs an entry for each.
    /// </summary>
    static RectNode Card(string colour, string place, Label level, Label diamonds, Button choose) =>
        Plate("Ui/panel_" + colour, cardWidth, cardHeight).With(
            Picture("Ui/icon_" + place, 130).At(Align.Upper, 0, 46),
            Words("save_on_" + place, 48, 340).At(Align.Upper, 0, -100),
            Words("save_level", 42, 340).At(Align.Upper, 0, -190),
            level.At(Align.Upper, 0, -236),
            Row(12, Picture("Ui/icon_diamond", 62), diamonds).At(Align.Upper, 0, -418),
            choose.At(Align.Lower, 0, 34)).RectNode;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () => Keep(_click_close);
        btn_Cancel.Clicked = () => Keep(_click_cancel);
        btn_LoadGame.Clicked = OnClickLoadGame;
        // Needs the matching removal in OnDestroy, or the event would still reach a panel that is
        // gone.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_RefreshFirebaseWarning, RefreshUI);
    }

    protected override void OnDestroy()
    {
        AnalyticsCtrl.Instance.G_save_file_warning_scene(_hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_RefreshFirebaseWarning, RefreshUI);
    }

    public override void Refresh()
    {
        AnalyticsCtrl.Instance.G_save_file_warning_scene(_show);
        // With no save in the cloud, the cloud's labels keep the text they had, while the device's
        // are still filled.
        if (RemoteServerManager.GetHighesetPlayerInfo() is { } best)
            (txt_lv.Text, txt_Daimond.Text) = ($"{best.CurrentLevelNum}", $"{best.Diamond}");
        (txt_lv2.Text, txt_Daimond2.Text) = ($"{Player.CurrentLevelNum}", $"{Player.Diamond}");
    }

    void RefreshUI(EventArgsBase? args) => Refresh();

    /// <summary>
    /// Closing counts as keeping the device's save. The two buttons differ just in what is
    /// reported.
    /// </summary>
    void Keep(string act)
    {
        AnalyticsCtrl.Instance.G_save_file_warning_scene(act);
        // Brings the button sound with it, which is why none is played here.
        FileConfirmPanel.RememberRefusal();
        Hide(true);
    }

    void OnClickLoadGame()
    {
        AnalyticsCtrl.Instance.G_save_file_warning_scene(_click_load);
        GameSoundManager.instance.playSound("button");
        Hide(true);
        // The confirm box decides what happens to the progress; going back from there leaves this
        // device's save as it is.
        UIManager.Ins.Show(UIKey.UI_FileConfirm);
    }
}
