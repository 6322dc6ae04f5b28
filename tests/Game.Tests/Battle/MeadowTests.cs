/*
 * Checks kinds that act on the bricks around them or on targets elsewhere in the field. The tests
 * hit or kill one brick directly, let a fraction of a second pass because the effect arrives late,
 * and then compare hit points or count frozen cells. Hits lists rows 4 to 2 from the top, five
 * cells each, in the order in which the fields are drawn.
 */
namespace BrickVolley.Tests.Battle;

/// <summary>Sunflowers, snow launchers and clay.</summary>
public class MeadowTests : RandomBattleTest
{
    static string Hits() => string.Join(' ', from row in Enumerable.Range(2, 3).Reverse() from column in Enumerable.Range(0, 5)
                                             select Grid.GetCell(new Point(column, row)).Unit?.Get<BrickBase>()!.hp.ToString() ?? ".");

    /// <summary>
    /// The flower passes on what it really lost, not the strength of the hit: 9999 against its 3
    /// hit points takes 3 from each neighbour, 20 to 17. Corners count as neighbours, but the
    /// second flower keeps its 9, so hits don't run on from flower to flower.
    /// </summary>
    [Theory]
    [InlineData(1, "50 19 19 19 50 50 19 2 9 50 50 19 20 19 50")]
    [InlineData(9999, "50 17 17 17 50 50 17 0 9 50 50 17 20 17 50")]
    public void ASunflowerPassesHitsOn(int strength, string after)
    {
        Load(Level("""
            50 20 20 20 50
            50 20 SunFlower:3 SunFlower:9 50
            50 20 Clay:20 20 50
            """));
        // Frozen bricks take nothing.
        UnitAt(2, 2).ChangeCellState(CellState.Ice);
        BrickAt(2, 3).ReduceHp(strength, HarmType.Bomb, true);
        Assert.Equal(strength > 10, UnitAt(2, 3).Get<SunFlower>()!.effectOnece.Active);
        Host.Run(0.15f);
        Assert.Equal(after, Hits());
        Assert.Empty(Errors);
    }

    [Fact]
    public void ASunflowerHurtsLargeNeighboursOnceAndCompassesWithLight()
    {
        Load(Level("""
            . . . . .
            Normal2x2:50 . SunFlower:30 Campass:50 .
            """));
        BrickAt(2, 2).ReduceHp(1, HarmType.Ball, true);
        Host.Run(0.15f);
        // Two cells of the large brick touch the flower, yet it loses 1, not 2.
        Assert.Equal((49, 49), (BrickAt(0, 2).hp, BrickAt(3, 2).hp));
    }

    /// <summary>
    /// Plain bricks are no targets, so a single orange leaves the second launcher nothing to
    /// freeze.
    /// </summary>
    [Theory]
    [InlineData("Orange Orange Orange Orange", 2, 4)]
    [InlineData("Orange 30 30 30", 1, 1)]
    [InlineData("30 30 30 30", 0, 0)]
    public void ASnowLauncherFreezesUpToTwo(string neighbours, int frozen, int afterAnother)
    {
        Load(Level($"SnowLaucher SnowLaucher {neighbours}"));
        BrickAt(0, 2).ReduceHpWithOutCheck(99);
        Host.Run(0.45f);
        Assert.Equal(0, Frozen());
        Host.Run(0.1f);
        Assert.Equal(frozen, Frozen());
        // Another one takes others.
        BrickAt(1, 2).ReduceHpWithOutCheck(99);
        Host.Run(0.55f);
        Assert.Equal(afterAnother, Frozen());
        // Shared by the launchers, so a target left in it would outlive this test.
        Assert.Empty(SnowLaucher.currentHoldCU);

        static int Frozen() => Grid.unitList.Count(unit => unit.cellState == CellState.Ice);
    }

    [Fact]
    public void SnowMissesWhatIsGone()
    {
        Load(Level("SnowLaucher Orange 30"));
        // Kept from before its death, when its cell can still be asked for it.
        var orange = UnitAt(1, 2);
        BrickAt(0, 2).ReduceHpWithOutCheck(99);
        Host.Run(0.1f);
        BrickAt(1, 2).ReduceHpWithOutCheck(99);
        // At 0.7 s in all, the snow would have landed: it needs less than 0.55 s.
        Host.Run(0.6f);
        Assert.Equal(CellState.Normal, orange.cellState);
        Assert.Empty(Errors);
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.SunFlower, BrickType.SnowLaucher, BrickType.Clay, BrickType.Orange, BrickType.Missile,
        BrickType.Bubble, BrickType.LaserCross, BrickType.HorizontalBomb, BrickType.Switch,
        BrickType.Campass, BrickType.Cake, BrickType.CureBrick);
}
