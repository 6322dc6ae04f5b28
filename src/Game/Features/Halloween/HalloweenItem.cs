/*
 * Draws the collection as a card on the events page, with a bar toward the next gift and a clock.
 * The numbers come from the same DataHelper methods as in the gift box, so both agree. When the
 * time is over, End closes the event there, and gifts already earned stay open to be taken.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The Halloween collection on the events page. Its end is counted on the player's own clock.</summary>
public sealed class HalloweenItem : EventItem
{
    public Slider sld_tokens = null!;
    public Label txt_tokens = null!;

    public override E_EventSign Sign => E_EventSign.Halloween;

    public override string Title => "event_halloween_title";

    protected internal override string Info => "";

    protected internal override string Analytic => "active_halloween";

    protected override Color Edge => Color.Hex("#241347");

    /// <summary>
    /// Below zero once the end has passed, unlike DataHelper's own count of the time left, which
    /// stops at zero.
    /// </summary>
    protected override double TimeLeft => Window.EndTime - GameHelper.GetNowLocalTimestamp();

    protected internal override RectNode Build()
    {
        sld_tokens = Progress(Tone.Yellow, 480, 58);
        txt_tokens = Text(42, 300);
        return Card("event_halloween", 290, BuildPicture(210).At(Align.Center, 340, 10),
            Heading(620).At(Align.UpperLeft, 44, -14),
            State(620, 90, sld_tokens.With(txt_tokens.At(Align.Center, 0, 2)).RectNode).At(Align.UpperLeft, 44, -102),
            Clock().At(Align.UpperLeft, 60, -200));
    }

    protected internal override RectNode BuildPicture(float height)
    {
        var pumpkin = HalloweenLook.Pumpkin(height);
        // It keeps still for three seconds of four, then shakes with ever smaller turns and starts
        // over.
        pumpkin.Add(new Animator(new Animation("giggle", 4)
            .Turn("", Ease.InOutSine, (0, 0), (3, 0), (3.15f, 9), (3.35f, -9), (3.55f, 6), (3.75f, -3), (4, 0)).Loop()));
        return Frame(height, height, pumpkin);
    }

    public override bool ShowNew() => false;

    protected override void ShowProgress()
    {
        // The goal is at least 1, so the division is sound. With every gift taken, the pair is 0
        // and 999 and the bar is empty.
        var (tokens, goal) = (DataHelper.GetHalloweenRewardMole(), DataHelper.GetHalloweenRewardDeno());
        sld_tokens.Value = (float)tokens / goal;
        txt_tokens.Text = $"{tokens}/{goal}";
    }

    protected override void End() => DataHelper.EventEnd_HalloWeenCollection();

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_HalloWeenRewardPanel);
}
