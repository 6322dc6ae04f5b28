/*
 * Builds the card of the win streak for the events page and shows on it how far the streak has
 * come. Build makes the three flames before the card that holds them, and ShowProgress later only
 * changes their opacity.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The win streak on the events page: a flame burns for each level that it has reached.</summary>
public sealed class WinStreakItem : EventItem
{
    public Image[] Flames = [];

    public override E_EventSign Sign => E_EventSign.WinRepeatedly;

    protected override Color Edge => Color.Hex("#C4540B");

    protected internal override RectNode Build()
    {
        Flames = [.. Enumerable.Range(1, 3).Select(static level => new Image(Assets.Get<Sprite>(GameHelper.SbAppendFormat(ConstValue.UIRepeatWinIconPath, level))) { TakesPointer = false }.Framed(116, 116))];
        return Card("event_win_streak", 256, BuildPicture(290).At(Align.Center, -350, 36),
            Heading(560).At(Align.UpperLeft, 306, -24),
            State(354, 116, Row(0, [.. Flames.Select(static flame => flame.Node)])).At(Align.UpperLeft, 306, -116),
            Clock().At(Align.UpperRight, -34, -140));
    }

    protected internal override RectNode BuildPicture(float height)
    {
        var flicker = new Animation("burn", 1.7f)
            .Scale("", Ease.InOutSine, (0, Vector2.One), (0.3f, new(0.97f, 1.05f)), (0.7f, new(1.02f, 0.98f)), (1.1f, new(0.98f, 1.04f)), (1.7f, Vector2.One)).Loop();
        var flame = Picture("Events/burning_ball", height).RectNode;
        // Scaling works from near the foot, so the flame flickers at its tip while its base hardly
        // moves. The animation ends at the scale it began with and loops without a jump.
        flame.Pivot = new(0.5f, 0.1f);
        flame.Add(new Animator(flicker));
        return Frame(flame.Width, height, flame.At(Align.Lower));
    }

    protected override void ShowProgress()
    {
        // At level 2 the first two flames are opaque and the third is at 0.35; at level 0 all
        // three are faint.
        for (var i = 0; i < Flames.Length; i++)
            Flames[i].Color = Color.White.WithAlpha(i < Events.GetRepeatWinLv(Window.Score) ? 1 : 0.35f);
    }

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_RepeatedWin);
}
