/*
 * Asks for a typed word before the cloud's best save replaces the progress on this device.
 * FileWarningPanel opens it when the player picks the cloud. The right word leads to LoadBestSave,
 * a wrong one back to the input, and both other buttons go through Keep, which notes the refusal
 * and closes.
 */
using static BrickVolley.G_save_file_confirm_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>This device's progress goes only when the player has typed a word for it.</summary>
[Box(UIKey.UI_FileConfirm, address)]
public sealed class FileConfirmPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SaveFile/FileConfirmPanel.prefab";
    /// <summary>
    /// A text key, not the word itself. Build shows its translation and OnClickOk compares with the
    /// same one, so the player types what is on the screen.
    /// </summary>
    const string word = "save_loading_popup_textbox_confirm";
    /// <summary>
    /// In characters. A translation longer than this could not be typed in full, though "confirm"
    /// would still pass.
    /// </summary>
    const int longestWord = 20;

    public Button btn_close = null!;
    public Button btn_Cancel = null!;
    public Button btn_Ok = null!;
    public TextInput ipt_Confirm = null!;

    [Template(address)]
    static Node Build()
    {
        // Serves twice: the input writes into this label, and the label is placed inside the
        // input's frame.
        var typed = Text(66, 640).Dark();
        var panel = new FileConfirmPanel
        {
            btn_close = CloseButton(), btn_Ok = WideButton(Tone.Red, "save_replace", 390), btn_Cancel = WideButton(Tone.Green, "save_keep", 390),
            ipt_Confirm = new TextInput { Label = typed, MaxLength = longestWord },
        };
        return Box(panel, BoxOrder.Question, 940, 960, Tone.Red, Words("save_confirm_title", 84, 640, Tone.Red.Letters, upper: true),
            Words("save_confirm_text", 48, 800).Dark().Sized(800, 200).At(Align.Upper, 0, -116),
            Words(word, 76, 760, Tone.Red.Letters).At(Align.Upper, 0, -330),
            panel.ipt_Confirm.Framed(760, 140, new Image(Art("Ui/input_field")), new Clip()).With(typed).At(Align.Upper, 0, -460),
            panel.btn_Cancel.At(Align.Lower, 208, 76),
            panel.btn_Ok.At(Align.Lower, -208, 76),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    /// <summary>The player keeps what is on this device.</summary>
    internal static void RememberRefusal()
    {
        // FileWarningPanel calls this too when the player keeps the device's save. The time is
        // written to disk at once.
        Settings.LastShowConflictTime = (int)GameHelper.GetCurTimestamp();
        Manager.SaveSettingDataToDisk();
        GameSoundManager.instance.playSound("button");
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = () => Keep(_click_close);
        btn_Cancel.Clicked = () => Keep(_click_cancel);
        btn_Ok.Clicked = OnClickOk;
        ipt_Confirm.Ended = _ =>
        {
            // Input that ends in another way does not count as a confirmation.
            if (Input.Pressed(Key.Enter))
                OnClickOk();
        };
    }

    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        Report(_show);
        ipt_Confirm.Begin();
    }

    void OnClickOk()
    {
        var typed = ipt_Confirm.Text.Trim();
        // The translated word or the English one will do. Case and outer spaces do not matter, so
        // " Confirm " passes.
        var isRight = Is(LanUtil.getValue(word)) || Is("confirm");
        Report(_click_confirm, isRight ? "success" : "failed");
        GameSoundManager.instance.playSound("button");
        if (!isRight)
        {
            // The box stays open and takes input again, with nothing replaced.
            ipt_Confirm.Begin();
            return;
        }
        // The box goes before LoadBestSave, which closes the boxes and loads the home screen.
        Hide(true);
        RemoteServerManager.instance.LoadBestSave();

        bool Is(string wanted) => typed.Equals(wanted, StringComparison.InvariantCultureIgnoreCase);
    }

    void Keep(string act)
    {
        Report(act);
        // Also plays the button sound, so Keep does not play one itself.
        RememberRefusal();
        Hide(true);
    }

    static void Report(string act, string result = "") => AnalyticsCtrl.Instance.G_save_file_confirm_scene(act, result);
}
