/*
 * Opens the star track, lets it settle for two seconds and scrolls it from position 1 to 0 in 240
 * frames; the longest counts, without the time for compiling.
 */
namespace BrickVolley.Bench;

sealed class StarTrackScroll : Figure
{
    protected override string What => "of the processor's time for the slowest frame while the star track is scrolled from end to end";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 12);
        UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        game.Run(2);
        var list = World.Find<ClaimRewardPanelA>()!.m_scrollRect;
        return game.LongestFrame(240, share => list.VerticalPosition = 1 - share);
    }
}
