/*
 * Builds and runs the invitation to a medal round: the points for each medal, a countdown to the
 * round's end, and a start and a close button. Build lays out the box and fills the fields,
 * OnCreate wires the buttons, and Refresh starts Tick, which then calls itself every second until
 * the round is over. Start leads to the round at once if the player has a name, and otherwise by
 * way of the name box.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_active_medal_race_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Invites the player to a new medal round.</summary>
[Box(UIKey.UI_MedalRankOpen, address)]
public sealed class MedalRankOpenPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/MedalRank/MedalRankOpenPanel.prefab";

    public Button btn_close = null!;
    public Button btn_start = null!;
    public Label txt_time = null!;
    /// <summary>
    /// In the order gold, silver, bronze, which Build's icons and Refresh's texts both rely on.
    /// </summary>
    public Label[] txt_points = [];
    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new MedalRankOpenPanel { btn_close = CloseButton(), btn_start = WideButton(Tone.Green, "ui_ready_play", 520, 176), txt_time = Countdown.Text() };
        panel.txt_points = [.. Enumerable.Range(0, 3).Select(static _ => Text(66, 220, Tone.Yellow.Letters))];
        var rays = Rays(900, Tone.Yellow.Light.WithAlpha(0.55f));
        var trophy = Picture("Events/trophy_laurel", 480);
        // The turn starts and ends at -2.5 degrees, so the loop has no visible jump.
        trophy.Node.Add(new Animator(new Animation("sway", 3.2f).Turn("", Ease.InOutSine, (0, -2.5f), (1.6f, 2.5f), (3.2f, -2.5f)).Loop()));
        // The rays hang inside the clipped window and are cut at its edges; the trophy hangs
        // beside it and may stand out.
        var box = Box(panel, BoxOrder.Main, 920, 1290, Tone.Blue, Words("race_medal_popup_title", 84, 640, Tone.Blue.Letters, upper: true),
            new RectNode("Window", 820, 540, new Clip()).With(rays).At(Align.Upper, 0, -76),
            trophy.At(Align.Upper, 0, -118),
            Countdown.Build(panel.txt_time).At(Align.Upper, 0, -594),
            Words("race_medal_popup_text", 50, 760).Dark().Sized(760, 140).At(Align.Upper, 0, -668),
            Row(60, Medal("Ui/icon_medal", panel.txt_points[0]), Medal("Ui/icon_medal_silver", panel.txt_points[1]),
                Medal("Ui/icon_medal_copper", panel.txt_points[2])).At(Align.Lower, 0, 338),
            panel.btn_start.At(Align.Lower, 0, 46),
            panel.btn_close.At(Align.UpperRight, 14, 130));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    static Node Medal(string art, Label points) => Frame(190, 186, Picture(art, 150).At(Align.Upper), points.At(Align.Lower, 0, -10));

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_start.Clicked = OnClickStart;
    }

    /// <summary>
    /// Drops the pending Tick, which would otherwise go on rescheduling itself.
    /// </summary>
    protected override void OnDisable() => CancelCalls();

    public override void Refresh()
    {
        Report(_show);
        (txt_points[0].Text, txt_points[1].Text, txt_points[2].Text) =
            ($"+{GameSetting.mMedalGold}", $"+{GameSetting.mMedalSilver}", $"+{GameSetting.mMedalBronze}");
        Tick();
    }

    /// <summary>
    /// Once the node is destroyed this does nothing, so a late second call reports no second hide.
    /// </summary>
    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
    }

    /// <summary>
    /// Refresh calls it directly, so the time shows without a second's delay. If the round is
    /// already over, the panel goes away at once.
    /// </summary>
    void Tick()
    {
        var left = Settings.MedalRankEndTime - GameHelper.GetCurTimestamp();
        if (left <= 0)
        {
            Hide(true);
            return;
        }
        txt_time.Text = GameHelper.FormatTimeHMS(left);
        CallLater(nameof(Tick), 1);
    }

    void OnClickStart()
    {
        Report(_click_ok);
        GameSoundManager.instance.playSound("button");
        if (Player.Name != "")
            MedalRankOpenControl.Join();
        else
        {
            // Set before Show, so that the name box has it when it opens.
            Control<EnterNameBoxControl>(UIKey.UI_EnterName).SourceUiKey = mUIKey;
            // If the name box can't be shown, the invitation stays and the player can press start
            // again.
            if (!UIManager.Ins.Show(UIKey.UI_EnterName))
                return;
        }
        // Also reached when Join did nothing because the round had just ended.
        Hide(true);
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        // Only sets the trigger on the box's animator; unlike start, it doesn't call Hide itself.
        mAni.SetTrigger("disappear");
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_medal_race_scene(act);
}
