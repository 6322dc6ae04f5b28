/*
 * Plays small drawn levels and checks the units that react to their surroundings: clouds that
 * drift between neighbours, balloons that rise until something stops them, and cages that open
 * once nothing holds them. A drawing's bottom line lands in row 2, so two lines fill rows 3 and 2.
 * Each test builds its field with Start, or with Load where cells must be prepared before play
 * begins, lets time pass through Host and then reads positions, cells and collect counts. Tests
 * end on an empty Errors list where a fault inside the game would otherwise go unnoticed.
 */
using static BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>Clouds, balloons and cages: bricks that watch what stands around them.</summary>
public class DrifterTests : BattleTest
{
    /// <summary>
    /// 9999 is far above the hit points in these drawings, so one call is enough.
    /// </summary>
    static void Kill(int column, int row) => BrickAt(column, row).ReduceHpWithOutCheck(9999);

    /// <summary>
    /// Position in columns, measured from the first cell: 0 is the middle of column 0, and 1.5 lies
    /// halfway between columns 1 and 2.
    /// </summary>
    static float X(CellUnit unit) => (unit.Node.Position.X - Grid.GetCell(0).Node.Position.X) / Field.itemWidth;

    /// <summary>
    /// The held cloud has bricks in columns 0 and 2 and can't leave column 1. The free one moves
    /// between the bricks in columns 3 and 8, so 4 to 7, and the lone one reaches the last column,
    /// 9.
    /// </summary>
    [Fact]
    public void ACloudDriftsBetweenItsNeighbours()
    {
        Start("""
            5 Cloud:5 5 . . . . . . .
            . . . 5 . Cloud:5 . . 5 .
            Cloud:5 . . . . . . . . .
            """);
        var (held, free, alone) = (UnitAt(1, 4), UnitAt(5, 3), UnitAt(0, 2));
        var (least, most, aloneMost) = (9f, 0f, 0f);
        // 480 steps of 0.05 s make 24 seconds, enough for the clouds to reach both ends of their
        // ways.
        for (var i = 0; i < 24 * 20; i++)
        {
            Host.Run(0.05f);
            (least, most, aloneMost) = (Math.Min(least, X(free)), Math.Max(most, X(free)), Math.Max(aloneMost, X(alone)));
            // The main cell is the left one of the two columns a drifting cloud covers, so the
            // cloud is between 0 and 1 column to the right of it, give or take 0.06.
            Assert.InRange(X(free) - free.GetMainCell()!.ToPoint().X, -0.06f, 1.06f);
            Assert.Equal(1, X(held), 0.001f);
        }
        Assert.Equal((4, 7, 9), (least, most, aloneMost), new Near());
        // With a way out it goes.
        Kill(2, 4);
        // Only the right side opens; the brick in column 0 still stands, so the cloud must end up
        // beyond column 1.
        Host.Run(3);
        Assert.True(X(held) > 1.2f);

        // Ice holds the cloud in place, so the two positions must be exactly equal.
        free.ChangeCellState(CellState.Ice);
        var rest = X(free);
        Host.Run(1);
        Assert.Equal(rest, X(free));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Allows a summed error below 0.2 column over the three values, since sampling every 0.05 s
    /// can miss the exact turning points.
    /// </summary>
    sealed class Near : IEqualityComparer<(float, float, float)>
    {
        public bool Equals((float, float, float) a, (float, float, float) b) =>
            MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) + MathF.Abs(a.Item3 - b.Item3) < 0.2f;

        /// <summary>
        /// Values that are equal within a tolerance need the same hash, and a constant is the
        /// simplest one that guarantees it.
        /// </summary>
        public int GetHashCode((float, float, float) three) => 0;
    }

    /// <summary>What lands there would crush it.</summary>
    [Fact]
    public void ACloudStaysOutOfCellsThatAreKept()
    {
        Start("5 . . . Cloud . . . . .");
        // Index 25 is row 2, column 5 with ten columns, the cell just right of the cloud.
        var cell = Grid.GetCell(25);
        cell.PlaceType = CellPlaceType.PlaceHolder;
        UnitAt(4, 2).Get<Cloud>()!.mToRight = 1;
        Host.Run(2);
        Assert.Null(cell.Unit);
    }

    [Fact]
    public void ABalloonStopsBelowACellThatIsKept()
    {
        // Load leaves the battle waiting, so both cells are kept before any balloon starts to
        // rise.
        Load(Level("Balloon Balloon"));
        // One kept cell lies directly above its balloon, which can't leave row 2; the other lies
        // in row 6, so that balloon climbs from row 2 to row 5.
        var (near, far) = (Grid.GetCell(new Point(0, 3)), Grid.GetCell(new Point(1, 6)));
        near.PlaceType = far.PlaceType = CellPlaceType.PlaceHolder;
        Battle.ChangeToPlay();
        Host.Run(2);
        Assert.Equal((BrickType.Balloon, BrickType.Balloon), (UnitAt(0, 2).UnitPrefabKey, UnitAt(1, 5).UnitPrefabKey));
        near.PlaceType = CellPlaceType.Empty;
        Host.Run(2);
        Assert.Null(Grid.GetCell(new Point(0, 2)).Unit);
        Assert.Empty(Errors);
    }

    /// <summary>Half over the next column, it needs room in both.</summary>
    [Theory]
    [InlineData("Cloud:5 . . . \n . . 5 .", 0, true)]
    [InlineData("Cloud:5 . . . \n . 5 . .", 0.5f, false)]
    [InlineData("Cloud:5 . . . \n . 5 . .", 0, true)]
    [InlineData("Cloud:5 . . . \n . . 5 .", 0.5f, true)]
    [InlineData("Cloud:5 . . . \n 5 . . .", 0, false)]
    public void ACloudFallsAndRisesWhereThereIsRoom(string drawing, float aside, bool moves)
    {
        Load(Level(drawing));
        var cloud = UnitAt(0, 3);
        // Only the node is shifted; the cloud still belongs to column 0. With 0.5 it covers
        // columns 0 and 1, so a brick in column 1 blocks it and one in column 2 doesn't.
        cloud.Node.Position += new System.Numerics.Vector2(aside * Field.itemWidth, 0);
        cloud.FallDown(0.2f);
        Host.Run(0.3f);
        Assert.Equal(moves ? 2 : 3, cloud.GetMainCell()!.ToPoint().Y);
        Assert.Equal(aside, X(cloud), 0.001f);
        Assert.Equal(cloud.GetMainCell()!.Node.Position.Y, cloud.Node.Position.Y, 0.001f);
        // Two rows up from wherever the fall ended: 2 becomes 4, and a blocked cloud goes from 3
        // to 5.
        cloud.MoveUp(2);
        Assert.Equal(moves ? 4 : 5, cloud.GetMainCell()!.ToPoint().Y);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ABalloonRisesUntilSomethingStopsIt()
    {
        Start("""
            5 . . . . .
            . . . . . .
            5 5 . . . .
            Balloon Balloon . Balloon . .
            """, (WinConditonType.Balloon, 3));
        // One step is enough for the balloon in column 3 to give up its cell, but it is counted
        // later, and the battle waits meanwhile.
        Host.Step();
        // The last one had nothing above it.
        Assert.Null(Grid.GetCell(new Point(3, 2)).Unit);
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Assert.True(Host.RunUntil(() => Battle.GetCollectCount(WinConditonType.Balloon) == 1, 5));

        var (first, second) = (UnitAt(0, 2), UnitAt(1, 2));
        Host.Run(1);
        Assert.True(first.ShowFall);
        Kill(0, 3);
        Kill(1, 3);
        // They wait until the dead are gone.
        Host.Run(0.4f);
        Assert.Equal((2, 2), (first.GetMainCell()!.ToPoint().Y, second.GetMainCell()!.ToPoint().Y));
        Host.Run(0.4f);
        // The first balloon stops in row 4, under the brick in row 5, and can be hit there; the
        // second has an open column and leaves the grid.
        Assert.Equal((4, true, true), (first.GetMainCell()!.ToPoint().Y, first.ShowFall, first.Get<Balloon>()!.col_collider.Active));
        Assert.Null(second.GetMainCell());
        Assert.True(Host.RunUntil(() => Battle.GetCollectCount(WinConditonType.Balloon) == 2, 5));

        // What destroys one collects it too; leaving the battle doesn't.
        Grid.RemoveUnit(first, true);
        Host.Run(1);
        Assert.Equal((3, Win), (Battle.GetCollectCount(WinConditonType.Balloon), Battle.CurBattleState));
        Assert.Empty(Errors);
    }

    [Fact]
    public void LeavingTheBattleOrTakingAVolleyBackCollectsNoBalloon()
    {
        Start("5 \n Balloon", (WinConditonType.Balloon, 1));
        // The shot goes straight up, and the undo comes while the volley is still running.
        Battle.doFire(System.Numerics.Vector2.UnitY);
        Host.Run(0.3f);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == Play, 3));
        Assert.Equal((0, BrickType.Balloon), (Battle.GetCollectCount(WinConditonType.Balloon), UnitAt(0, 2).UnitPrefabKey));
        Scenes.Load("MainMenu");
        Host.Run(1);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABalloonThatFliesOffComesBackWithItsVolleyOrWithANewTry(bool isNewTry)
    {
        Start("5 . 9 \n Balloon . .", (WinConditonType.Balloon, 2));
        // The volley has to start before the brick is killed, as the undo goes back to the moment
        // of the shot.
        Battle.doFire(System.Numerics.Vector2.UnitY);
        Kill(0, 3);
        Assert.True(Host.RunUntil(() => Grid.GetCell(new Point(0, 2)).Unit is null, 2));
        Assert.True(isNewTry ? Battle.Restart() : Battle.Undo());
        // Long enough for a late collect from the first flight to show up; the count must still be
        // 0.
        Host.Run(4);
        Assert.Equal((0, BrickType.Balloon), (Battle.GetCollectCount(WinConditonType.Balloon), UnitAt(0, 2).UnitPrefabKey));
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheAnimalHopsOutWhenNothingStandsAroundIt()
    {
        Start("""
            . 5 . . . . .
            5 Cage Cloud:5 . . . Cage
            . . . . . . 5
            """, (WinConditonType.AnimalInCage, 2));
        var cage = UnitAt(1, 3).Get<Cage>()!;
        // The brick above the cage at (1, 4) still stands, so one free side isn't enough.
        Kill(0, 3);
        Host.Run(0.6f);
        Assert.False(cage.isFinish);
        // The cloud doesn't matter.
        Kill(1, 4);
        Host.Run(0.6f);
        Assert.True(cage.isFinish);
        // Opening isn't dying: the cage is finished while its brick lives, and the battle waits
        // until the animal is collected.
        Assert.False(BrickAt(1, 3).isDie);
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Host.Run(1.5f);
        Assert.Equal(1, Battle.GetCollectCount(WinConditonType.AnimalInCage));
        // The brick below the second cage was never touched, so that one stays shut.
        Assert.False(UnitAt(6, 3).Get<Cage>()!.isFinish);
        Assert.Empty(Errors);
    }
}
