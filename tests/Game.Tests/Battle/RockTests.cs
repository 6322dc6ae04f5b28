/*
 * Checks the outline that RockOutline draws around groups of rocks, and that balls no longer meet
 * it once the rocks are gone. Find returns the lines as corner points; Rebuild turns them into
 * children of the battle's EdgeColliderContainer.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

public class RockTests : BattleTest
{
    /// <summary>
    /// Points are cell corners, the bottom line of a drawing being row 2. A closed line repeats its
    /// first point, while a group at the wall gets an open one without the side along the wall.
    /// </summary>
    [Theory]
    [InlineData("one alone", ". . Rock .", "(2,2) (3,2) (3,3) (2,3) (2,2)")]
    [InlineData("two in a row, one at the wall", "Rock Rock . .", "(0,2) (2,2) (2,3) (0,3)")]
    [InlineData("beside a brick", ". Rock 5 Rock", "(1,2) (2,2) (2,3) (1,3) (1,2)", "(3,2) (4,2) (4,3) (3,3) (3,2)")]
    [InlineData("none", "5 5", null)]
    public void TheOutlineIsOneLineAroundEachGroup(string what, string row, params string?[]? lines)
    {
        Load(Level(row));
        var found = RockOutline.Find(Grid).Select(line => string.Join(' ', line.Select(point => $"({point.X},{point.Y})"))).ToList();
        // Sorted drops the repeated point but marks the line as closed, so open and closed lines
        // over the same corners still differ.
        Assert.True((lines ?? []).Select(Sorted!).ToHashSet().SetEquals(found.Select(Sorted)), $"{what}: {string.Join(" | ", found)}");
        Errors.Clear();
        RockOutline.Rebuild(Battle.EdgeColliderContainer);
        // The second call must replace the lines of the first: one rock alone gives 1 child, not
        // 2.
        RockOutline.Rebuild(Battle.EdgeColliderContainer);
        Host.Step();
        Assert.Equal(found.Count, Battle.EdgeColliderContainer.ChildCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BallsFlyThroughWhereRocksWere(bool isInVolley)
    {
        Start("""
            . . . . Normal2x1:900 . . . . .
            . . . . . . . . . .
            Rock Rock Rock Rock Rock Rock Rock Rock Rock Rock
            """);
        if (isInVolley)
            Battle.doFire(Vector2.UnitY);
        foreach (var rock in Grid.unitList.FindAll(static unit => unit.UnitPrefabKey == BrickType.Rock))
            rock.Get<BrickBase>()!.ReduceHp(1, HarmType.BigBomb, true);
        Host.Run(0.6f);
        if (!isInVolley)
            Battle.doFire(Vector2.UnitY);
        Host.RunUntil(static () => Battle.CurBattleState == BattleBase.BattleStates.Play, 60);
        // Flying straight up, each ball hits the brick once and falls back; 20 balls leave 880.
        Assert.Equal(900 - Battle.BallCount, BrickAt(4, 3).hp);
    }

    /// <summary>It doesn't matter where a line begins, nor its direction.</summary>
    static string Sorted(string line) => string.Join(' ', line.Split(' ').Distinct().Order()) + (line.Split(' ')[0] == line.Split(' ')[^1] ? " closed" : "");
}
