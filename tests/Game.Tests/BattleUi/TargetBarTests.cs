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

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(50, 0.135f, 0)]
    [InlineData(100, 0.27f, 1)]
    [InlineData(150, 0.485f, 1)]
    [InlineData(200, 0.7f, 2)]
    [InlineData(299, 0.997f, 2)]
    [InlineData(300, 1, 3)]
    [InlineData(9000, 1, 3)]
    public void TheScoreFillsTheBar(int score, float bar, int stars)
    {
        Begin();
        ShowScore(score);
        Assert.Equal(bar, Bar.sld_starPercent!.Value, 3);
        Assert.Equal(stars, Bar.stars.Count(static star => star.Active));

        // An undo doesn't take it back, a new beginning does.
        ShowScore(Math.Min(score, 1));
        Assert.Equal(bar, Bar.sld_starPercent!.Value, 3);
        ShowScore(0);
        Assert.Equal(0, Bar.sld_starPercent!.Value);
    }

    [Fact]
    public void TargetsCountDownToTheirTick()
    {
        Begin(targets: [(WinConditonType.Bubble, 2), (AllBrick, 0)]);
        Assert.Equal(["2", "20", ""], Bar.txt.Select(static text => text.Text));
        Assert.False(Bar.img_targets[2].IsActive);

        Battle.AddCollectCounter(WinConditonType.Bubble, 1);
        BrickAt(0, 2).ReduceHpWithOutCheck(1000);
        Host.Run(1);
        Assert.Equal(["1", "19"], Bar.txt.Take(2).Select(static text => text.Text));
        Assert.False(Bar.targetComplete[0].Active);

        Battle.AddCollectCounter(WinConditonType.Bubble, 5);
        Assert.Equal(("", true), (Bar.txt[0].Text, Bar.targetComplete[0].Active));
    }
}
