/*
 * Checks the points for single bricks, for special ones and for those left at a win, all through
 * Earn, which compares the score before and after an action.
 */
namespace BrickVolley.Tests.Battle;

public sealed class ScoreTests : BattleTest
{
    /// <summary>What that adds to the score.</summary>
    int Earn(Action what)
    {
        var before = Battle.score;
        what();
        // Points may arrive late, so a second passes before the score is read.
        Host.Run(1);
        return Battle.score - before;
    }

    void Destroy(int column, int row) => Earn(() => BrickAt(column, row).ReduceHp(900, HarmType.Ball, true));

    [Fact]
    public void PointsAreEarnedBrickByBrickAndForWhatIsLeft()
    {
        Start("""
            Bubble:1 Wood1:1 900 900 900 900 900 900 900 900
            900 900 900 900 900 900 900 900 900 900
            """, (WinConditonType.Coke, 1));
        // The more of the level's twenty bricks one volley takes, the more each of them pays.
        foreach (var (column, points) in new[] { 150, 180, 195, 225, 300, 300 }.Index())
            Assert.Equal(points, Earn(() => Destroy(column, 2)));
        Assert.Equal(1000, Earn(() => Destroy(0, 3)));
        Assert.Equal(2500, Earn(() => Destroy(1, 3)));

        // The new volley starts again at 150. The rows have also fallen, so row 2 now holds the
        // former row 3.
        Shoot(90);
        Assert.Equal(150, Earn(() => Destroy(9, 2)));

        // Of twenty bricks nine are destroyed, so eleven are left to pay: 16500 points.
        Assert.Equal(11 * 10 * 150, Earn(() => Battle.AddCollectCounter(WinConditonType.Coke, 1)));
        // The settlement adds nothing, as the win has already credited them.
        Assert.Equal(0, Earn(() => Battle.Run(Battle.DoAddEndScore())));
        Assert.Equal(3, Battle.GetStar());
        Assert.Empty(Errors);
    }
}
