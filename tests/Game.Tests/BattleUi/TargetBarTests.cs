/*
 * Checks the bar above the field: how the score fills it and lights the stars, and how the targets
 * count down. The score is written straight into the battle, and an event makes the bar read it.
 */
using static BrickVolley.WinConditonType;

namespace BrickVolley.Tests.BattleUi;

public sealed class TargetBarTests : HudTest
{
    static BattleCollectAbleWatcher Bar => Hud.Node.GetBelow<BattleCollectAbleWatcher>()!;

    void ShowScore(int score)
    {
        Battle.score = score;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
        Host.Run(1.5f);
    }

    /// <summary>
    /// A star needs one point more than its mark: 100 gives none, 101 gives one. Between the stars
    /// the bar fills evenly, so 151 lies halfway from 0.27 to 0.7, at 0.485.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(50, 0.134f, 0)]
    [InlineData(100, 0.267f, 0)]
    [InlineData(101, 0.27f, 1)]
    [InlineData(151, 0.485f, 1)]
    [InlineData(201, 0.7f, 2)]
    [InlineData(300, 0.997f, 2)]
    [InlineData(301, 1, 3)]
    [InlineData(9000, 1, 3)]
    public void TheScoreFillsTheBar(int score, float bar, int stars)
    {
        Begin();
        ShowScore(score);
        Assert.Equal(bar, Bar.sld_starPercent!.Value, 3);
        Assert.Equal((stars, stars), (Bar.stars.Count(static star => star.Active), Battle.GetStar()));

        // An undo takes it back: the result would give no star for it.
        ShowScore(1);
        Assert.Equal((0, 0), (Bar.stars.Count(static star => star.Active), Battle.GetStar()));
    }

    [Fact]
    public void TargetsCountDownToTheirTick()
    {
        // AllBrick is given as 0 but shows 20, and breaking one brick makes it 19.
        Begin(targets: [(WinConditonType.Bubble, 2), (AllBrick, 0)]);
        Assert.Equal(["2", "20", ""], Bar.txt.Select(static text => text.Text));
        Assert.False(Bar.img_targets[2].IsActive);

        Battle.AddCollectCounter(WinConditonType.Bubble, 1);
        BrickAt(0, 2).ReduceHpWithOutCheck(1000);
        Host.Run(1);
        Assert.Equal(["1", "19"], Bar.txt.Take(2).Select(static text => text.Text));
        Assert.False(Bar.targetComplete[0].Active);

        // 1 and 5 exceed the target of 2; the text goes empty instead of negative.
        Battle.AddCollectCounter(WinConditonType.Bubble, 5);
        Assert.Equal(("", true), (Bar.txt[0].Text, Bar.targetComplete[0].Active));
    }
}
