/*
 * Lets the player type a name, stores it, and then starts the race or joins the medal round.
 * SourceUiKey, set on the control by the asking screen, decides between the two through IsForRace.
 * Build lays out the box, OnCreate ties buttons and input to their handlers, and Refresh fetches
 * the control and readies the input. Continue with a name and close both end in Hide, which sends
 * the last report before the panel goes.
 */
using static BrickVolley.G_active_name_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Asks for the player's name, and goes on with what needed it.</summary>
[Box(UIKey.UI_EnterName, address)]
public sealed class EnterNamePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/RaceRank/EnterNamePanel.prefab";
    const int longestName = 12;

    EnterNameBoxControl mcontrol = null!;

    public TextInput ipt_name = null!;
    public Button btn_close = null!;
    public Button btn_continue = null!;

    /// <summary>Lies over the button while there is no name.</summary>
    public Node obj_continue_gray = null!;

    /// <summary>
    /// Any other key, the empty one included, means the medal round.
    /// </summary>
    bool IsForRace => mcontrol.SourceUiKey == UIKey.UI_RaceRankStart;

    /// <summary>Nothing, or only spaces.</summary>
    bool IsEmpty => string.IsNullOrWhiteSpace(ipt_name.Text);

    [Template(address)]
    static Node Build()
    {
        var (name, hint) = (NameLabel.Build(66, 680).Dark(), Words("event_name_hint", 60, 680).Dark());
        hint.Color = Tone.Brown.WithAlpha(0.45f);
        var panel = new EnterNamePanel
        {
            ipt_name = new TextInput { Label = name, Hint = hint.Node, MaxLength = longestName },
            btn_close = CloseButton(), btn_continue = WideButton(Tone.Green, "ui_policy_continue", 520, 176),
        };
        panel.obj_continue_gray = Plate("Ui/button_grey", 520, 176)
            .With(Words("ui_policy_continue", 79, 450, Tone.Grey.Letters, upper: true).At(Align.Center, 0, 7));
        return Box(panel, BoxOrder.FromBox, 920, 680, Tone.Blue, Words("event_name_title", 80, 640, Tone.Blue.Letters, upper: true),
            panel.ipt_name.Framed(760, 140, new Image(Art("Ui/input_field")), new Clip()).With(name, hint).At(Align.Center, 0, 70),
            panel.btn_continue.With(panel.obj_continue_gray).At(Align.Lower, 0, 60),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_continue.Clicked = OnClickContinue;
        ipt_name.Changed = _ => ShowIfEmpty();
        // Typing may also end without Enter; only Enter counts as pressing the button.
        ipt_name.Ended = _ =>
        {
            if (Input.Pressed(Key.Enter))
                OnClickContinue();
        };
    }

    public override void Refresh()
    {
        // Comes first, because Report reads IsForRace, which needs the control.
        mcontrol = Control<EnterNameBoxControl>();
        Report(_show, "");
        ShowIfEmpty();
        ipt_name.Begin();
    }

    /// <summary>The report needs to know who asked, which the rest forgets.</summary>
    public override void Hide(bool isDestroy = false)
    {
        // Without this, a second call on a destroyed panel would report the hiding twice.
        if (Node.IsDestroyed)
            return;
        Report(_hide, ipt_name.Text);
        base.Hide(true);
    }

    void ShowIfEmpty() => obj_continue_gray.Active = IsEmpty;

    void OnClickContinue()
    {
        Report(_click_continue, ipt_name.Text);
        GameSoundManager.instance.playSound("button");
        // Checked here besides showing the grey plate, since Enter gets here without the button.
        // Three spaces count as no name: the tip shows, nothing is stored, and the input begins
        // again.
        if (IsEmpty)
        {
            UIManager.Ins.ShowUpTip(btn_continue, LanUtil.getValue("event_race_tip"));
            ipt_name.Begin();
            return;
        }
        Player.Name = ipt_name.Text;
        Manager.SaveDataToDisk(0.1f);
        // Has to be asked before Hide: releasing the control empties SourceUiKey, and IsForRace
        // would then be false even for a race.
        if (IsForRace)
            RaceRankStartControl.Start();
        else
            MedalRankOpenControl.Join();
        Hide(true);
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        // Goes back to the screen that asked, and leaves the stored name as it was.
        UIManager.Ins.Show(IsForRace ? UIKey.UI_RaceRankStart : UIKey.UI_MedalRankOpen);
        Hide(true);
    }

    void Report(string act, string name) =>
        AnalyticsCtrl.Instance.G_active_name_scene(act, IsForRace ? G_event_name._active_racing_car : G_event_name._active_medals, name);
}
