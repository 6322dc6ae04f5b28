/*
 * Collects what the player wants improved through five toggles and reports the choice to analytics
 * as one number. Build lays out the panel, OnCreate wires it, and Refresh clears the toggles
 * before it reports the panel as shown. OnTogChange uncovers the submit button once something is
 * chosen. The reports take their number from GetSelectInt, which goes by position, so the order of
 * togs is part of the data.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_comment_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Asks what should get better. The last answer opens a mail to those who look after players.</summary>
[Box(UIKey.UI_CommentInfo, address)]
public sealed class CommentInfoPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Comment/CommentInfoPanel.prefab";
    const float lineWidth = 790, lineHeight = 118;

    public Toggle[] togs = [];
    public Button btn_submit = null!;

    /// <summary>Lies over the button while nothing is chosen.</summary>
    public Node obj_unsubmit = null!;

    public Button btn_close = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new CommentInfoPanel
        {
            btn_close = CloseButton(), btn_submit = WideButton(Tone.Green, "ui_feedback_send", 520, 164),
            togs = [Line("hard"), Line("easy"), Line("same"), Line("fault"), Line("write")],
        };
        // Same size and place as btn_submit, so it covers the button completely; move or resize
        // both together.
        panel.obj_unsubmit = new Image(Art("Ui/button_grey")).Framed(520, 164)
            .With(Words("ui_feedback_send", 74, 450, Tone.Grey.Letters, upper: true).At(Align.Center, 0, 7));
        return Box(panel, BoxOrder.Main, 920, 1190, Tone.Purple, Words("ui_feedback_title", 84, 640, Tone.Purple.Letters, upper: true),
            Words("ui_feedback_text", 52, 780).Dark().At(Align.Upper, 0, -112),
            Frame(lineWidth, 700, Column(18, [.. panel.togs.Select(static line => line.Node)]).At(Align.Center)).At(Align.Upper, 0, -196),
            panel.btn_submit.At(Align.Lower, 0, 66), panel.obj_unsubmit.At(Align.Lower, 0, 66),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    static Toggle Line(string reason)
    {
        var words = Words("ui_feedback_" + reason, 50, 620, Tone.InkLetters);
        words.Align = Align.Left;
        var off = Plate("Ui/panel_blue", lineWidth, lineHeight).With(Plate("Ui/panel_white", 76, 76).At(Align.Right, -28, 4));
        var on = Plate("Ui/panel_green", lineWidth, lineHeight).With(Picture("Ui/icon_badge_check", 92).At(Align.Right, -20, 4));
        on.Node.Add(new Animator(new Animation("pop", 0.22f).Zoom("", Ease.OutBack, (0, 0.94f), (0.22f, 1))));
        return new Toggle { OnMark = on, OffMark = off }.Framed(lineWidth, lineHeight, new TouchArea()).With(off, on, words.At(Align.Left, 38, 4));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        foreach (var tog in togs)
            tog.Changed = OnTogChange;
        btn_submit.Clicked = OnClickSubmit;
        btn_close.Clicked = OnClickClose;
    }

    /// <summary>
    /// Reports the toggles as they stand at the end, so the hide event carries the choice as well.
    /// </summary>
    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        foreach (var tog in togs)
            tog.SetQuietly(false);
        obj_unsubmit.Active = true;
        Report(_show);
    }

    void OnTogChange(bool value)
    {
        GameSoundManager.instance.playSound("button");
        // Asks all toggles and not just the one that changed: switching one off may leave another
        // on, and then the button has to stay open.
        obj_unsubmit.Active = !togs.Any(static tog => tog.IsOn);
    }

    /// <summary>A bit for each reason.</summary>
    public int GetSelectInt() => togs.Index().Sum(static tog => tog.Item.IsOn ? 1 << tog.Index : 0);

    void OnClickSubmit()
    {
        Report(_click_submit);
        GameSoundManager.instance.playSound("button");
        // The last toggle, "write", is the one that opens the mail. A new reason has to go before
        // it, which also moves the bit of "write".
        if (togs[^1].IsOn)
            GameHelper.SendEmail(FeedbackMail.Text());
        Hide(true);
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        // Closing plays the panel's "disappear" animation, while submitting hides it through Hide.
        Node.Need<Animator>().SetTrigger("disappear");
    }

    /// <summary>
    /// With "hard" and "same" chosen the number is 1 + 4 = 5, and 0 with nothing chosen. The star
    /// count beside it is the one CommentStarBoxPanel stored last.
    /// </summary>
    void Report(string act) => AnalyticsCtrl.Instance.G_comment(act, GetSelectInt(), GlobalValue.selectStarCount);
}
