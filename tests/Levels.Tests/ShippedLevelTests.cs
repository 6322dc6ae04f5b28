/*
 * Holds the stored level files to the rules of Checker and, for every road but draft, to a fresh
 * run of its plan, which must give the same bytes in the same order.
 */
namespace BrickVolley.Levels.Tests;

public class ShippedLevelTests
{
    public static TheoryData<string> Roads => new(Road.All.Where(static name => name != "draft"));

    [Fact]
    public void Levels_keep_all_rules() => Assert.Empty(Checker.Check());

    [Theory, MemberData(nameof(Roads))]
    public void Levels_are_what_the_plan_makes_and_the_bots_have_played(string name)
    {
        var road = new Road(name);
        Assert.Empty(road.Unmeasured());
        Assert.Equal(road.Make(road.Ready).Select(static made => LevelFiles.ToBytes(made.Level)), LevelFiles.ReadAll(name).Select(LevelFiles.ToBytes));
    }
}
