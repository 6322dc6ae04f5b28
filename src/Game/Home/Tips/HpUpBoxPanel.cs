/*
 * Shows two pages in one box and leads through them with a single button. Build makes both pages,
 * Refresh hides the second, the first click uncovers it and the next one closes the box. Showing,
 * hiding and each click are reported to the analytics.
 */
using static BrickVolley.G_guide_tips_g_act;
using static BrickVolley.G_guide_tips_type;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>For new players who break nothing: what the numbers mean, and then where to aim.</summary>
[Box(UIKey.UI_HPUPBrickGuide, address)]
public sealed class HpUpBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/HpUpBrickGuide/HpUpBoxPanel.prefab";

    public Button btn_Close = null!;
    public Node obj_left = null!;
    public Node obj_right = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new HpUpBoxPanel
        {
            obj_left = Page(BrickShow.Numbers(), "ui_tip_numbers"),
            obj_right = Page(BrickShow.Gap(), "ui_tip_gap"),
        };
        // The right page must come after the left one, or it would lie behind it and the first
        // click would change nothing visible.
        return Box(panel, BoxOrder.Main, 860, 1060, Tone.Yellow, Words("ui_tip_title", 76, 620, Tone.Yellow.Letters, upper: true),
            panel.obj_left, panel.obj_right, (panel.btn_Close = WideButton(Tone.Green, "ui_tip_ok")).At(Align.Lower, 0, 84));
    }

    /// <summary>The second page covers the first one.</summary>
    static Node Page(Node play, string words)
    {
        var text = Words(words, 46, 690).Dark();
        text.RectNode.Height = 150;
        return new RectNode("Page").Filling().With(
            new PlainFill(Color.Hex("#FDF4E1")).Framed(700, 700).At(Align.Center, 0, 30),
            BrickShow.Frame("Ui/panel_blue").At(Align.Center, 0, 130), play.At(Align.Center, 0, 130), text.At(Align.Center, 0, -172));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = onClickClose;
    }

    protected override void OnEnable() => Report(_show);

    protected override void OnDisable() => Report(_hide);

    /// <summary>
    /// Back to the first page. onClickClose reads its step from this flag alone, so with the second
    /// page still active the first click would close the box.
    /// </summary>
    public override void Refresh() => obj_right.Active = false;

    void onClickClose()
    {
        Report(_valid_click);
        GameSoundManager.instance.playSound("button");
        if (obj_right.Active)
            Hide(true);
        else
            obj_right.Active = true;
    }

    /// <summary>
    /// Takes the act only; the other values are the same for every report of this box.
    /// </summary>
    static void Report(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, _shoot_teaching_tips, 0, "");
}
