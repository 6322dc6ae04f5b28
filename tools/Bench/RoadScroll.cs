/*
 * Opens the road of rewards over the home screen for a player at level 1200, waits two seconds so
 * that the opening doesn't count, then scrolls a step before each frame.
 */
namespace BrickVolley.Bench;

/// <summary>Everything on the road of rewards comes into sight for the first time.</summary>
sealed class RoadScroll : Figure
{
    const int frames = 720;

    protected override string What => "of the processor's time for the longest frame while the road of rewards is scrolled from end to end";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 1200);
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
        game.Run(2);
        var list = World.Find<LevelRewardPanel>()!.Lrsv.m_ScrollRect;
        // The position goes from 1 to 0 in steps of 1/719.
        return game.LongestFrame(frames, share => list.VerticalPosition = 1 - share);
    }
}
