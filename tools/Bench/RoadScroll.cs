using System.Runtime;

namespace BrickVolley.Bench;

/// <summary>Everything on the road of rewards comes into sight for the first time.</summary>
sealed class RoadScroll : Figure
{
    const float seconds = 12;

    protected override string What => "of the processor's time for the longest frame while the road of rewards is scrolled from end to end";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 1200);
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
        game.RunUntil(static () => World.Find<LevelRewardPanel>() is not null);
        game.Run(2);
        var list = World.Find<LevelRewardPanel>()!.Lrsv;
        list.ToTop();
        var longest = 0.0;
        for (var frame = 0; frame <= seconds * 60; frame++)
        {
            list.m_ScrollRect.VerticalPosition = 1 - frame / (seconds * 60);
            // The game that players get is compiled already.
            var compiling = Compiling;
            longest = Math.Max(longest, game.Frame() - (Compiling - compiling));
        }
        return longest;
    }

    static double Compiling => JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;
}
