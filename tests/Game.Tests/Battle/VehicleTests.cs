/*
 * Plays out the bricks' turn for trucks, trains, traffic lights and foxes, and compares where they
 * end up. TakeTurn fires a volley and calls it back at once, then waits until nothing moves;
 * BeginTurn stops earlier, when the player may aim but bricks may still drive. Rows are held in
 * place unless a test asks for them to fall, so a changed position comes from the brick's own
 * move. Drawn turns the grid into text for comparison. The grid holds a brick's destination while
 * its node is still on the way, and several tests rely on that difference.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>Bricks that go to other cells in the bricks' turn.</summary>
public class VehicleTests : RandomBattleTest
{
    /// <summary>The balls are called back at once, so that only the bricks act.</summary>
    void TakeTurn(bool rowsFall = false)
    {
        BeginTurn(rowsFall);
        // Play alone is not enough here, because the player may aim while bricks still drive; the
        // wait counter has to be back at zero too.
        Assert.True(Host.RunUntil(() => Battle is { CurBattleState: BattleBase.BattleStates.Play, WaitStatusWaitCounter: 0 }, 20));
    }

    /// <summary>Until the player may aim, while something may still drive.</summary>
    void BeginTurn(bool rowsFall = false)
    {
        // The hourglass lasts for one volley only, so it is set again for every turn.
        Battle.HourGlass = !rowsFall;
        Battle.doFire(Vector2.UnitY);
        // The volley needs a moment to get under way before its balls can be called back.
        Host.Run(0.05f);
        Battle.ReycleAllBalls(true, 0.02f);
        Assert.True(Host.RunUntil(static () => Battle.CurBattleState == BattleBase.BattleStates.Play, 5));
    }

    /// <summary>The field as it is drawn, without the rows that are free: a letter for each kind, the same in all its cells.</summary>
    static string Drawn()
    {
        // Rows are read from the top down, like the drawings. Free rows are dropped, so a brick
        // that only changes its row may look the same in the result.
        var lines = from row in Enumerable.Range(0, Grid.RowCount).Reverse()
                    let line = string.Concat(Enumerable.Range(0, 10).Select(column => Letter(Grid.GetCell(new Point(column, row)).Unit)))
                    where line.Trim('.') != ""
                    select line;
        return string.Join('\n', lines);

        // A cabin shows its hit points as its digit, so tests must give cabins 1 to 9 points.
        // Other kinds show the second letter of their name, which makes trucks and traffic lights
        // both 'r' and a virus 'i'.
        static char Letter(CellUnit? unit) => unit?.UnitPrefabKey switch
        {
            null => '.',
            BrickType.Normal => 'o',
            BrickType.TrainHead => 'E',
            BrickType.TrainCabin => (char)('0' + unit.HpValue),
            _ => unit.UnitPrefabKey.ToString()[1],
        };
    }

    [Fact]
    public void ATruckDrivesToTheEndAndLooksBack()
    {
        // A drawn brick is placed by its leftmost cell. A truck drives left by default, and :1 at
        // the end sends it right, so the lower short one goes from column 6 to 8 while the upper
        // one goes from 2 to 1.
        Start("""
            9 . Truck2x1 . . . . . . .
            9 Truck3x1 . . . . Truck2x1:5:1 . . .
            """);
        TakeTurn();
        Assert.Equal("orr.......\norrr....rr", Drawn());
        // The long one was blocked and has only turned.
        TakeTurn();
        // The long truck now drives right to columns 5 to 7. That leaves the short one in 8 and 9,
        // which has turned to the left, no room to move.
        Assert.Equal("o.......rr\no....rrrrr", Drawn());
    }

    [Fact]
    public void ATrainPullsItsCabinsAndRunsRoundThem()
    {
        // The train moves one cell a turn, and at an obstacle the head changes ends in the same
        // turn. From columns 2 to 6 it moves to 1 to 5, where the head goes from the left end to
        // the right one; two turns later it meets the 9 in column 8 and changes back.
        Start("9 . TrainHead . TrainCabin:1 TrainCabin:2 TrainCabin:3 . 9 .");
        TakeTurn();
        Assert.Equal("o123EE..o.", Drawn());
        TakeTurn();
        Assert.Equal("o.123EE.o.", Drawn());
        TakeTurn();
        Assert.Equal("o..EE123o.", Drawn());
    }

    [Fact]
    public void ATornTrainLeavesItsEndBehind()
    {
        Start("9 . . TrainHead . TrainCabin:1 TrainCabin:2 TrainCabin:3 TrainCabin:4 .");
        Battle.doFire(Vector2.UnitY);
        Host.Run(0.1f);
        // Cabin 2 is destroyed during a volley that is then undone. The train must be whole again
        // and move as one, from columns 3 to 8 to columns 2 to 7.
        BrickAt(6, 2).ReduceHpWithOutCheck(9);
        Battle.Undo();
        Host.Run(2);
        TakeTurn();
        Assert.Equal("o.EE1234..", Drawn());

        // This time the loss of cabin 2 is final. The head goes on with cabin 1, while 3 and 4
        // stay in columns 6 and 7.
        BrickAt(5, 2).ReduceHpWithOutCheck(9);
        TakeTurn();
        Assert.Equal("o1EE..34..", Drawn());
        TakeTurn();
        Assert.Equal("o.1EE.34..", Drawn());
    }

    /// <summary>A hit arms it; then nothing hurts it until it has slid as far as its whole side finds room.</summary>
    [Theory]
    [InlineData("TrafficLight3x1", 0, 3, 10)]
    [InlineData("TrafficLight3x1", 1, 7, 4)]
    [InlineData("TrafficLight3x1", 2, 3, 3)]
    [InlineData("TrafficLight3x1", 3, 0, 4)]
    [InlineData("TrafficLight1x3", 0, 3, 8)]
    [InlineData("TrafficLight1x3", 1, 6, 4)]
    [InlineData("TrafficLight1x3", 2, 3, 2)]
    [InlineData("TrafficLight1x3", 3, 0, 4)]
    public void ATrafficLightSlidesOnce(string kind, int way, int column, int row)
    {
        // The light's main cell is column 3, row 4, its lower left one. Ways 0 to 3 lead up,
        // right, down and left. Going down, the wide light stops in row 3 because of the 9 below
        // column 4, while the tall one passes it and reaches row 2. Going right, the tall one
        // stops in column 6, as its top cell would meet the 9 in column 7.
        Start($"""
            . . . . . . . 9 . .
            . . . . . . . . . .
            . . . {kind}:2:{way} . . . . . .
            . . . . . . . . . .
            . . . . 9 . . . . .
            """);
        var (light, start) = (BrickAt(3, 4), new Point(3, 4));
        TakeTurn();
        Assert.Equal(start, light.Unit!.GetMainCell()!.ToPoint());

        light.ReduceHp(1, HarmType.Ball, true);
        // The first hit takes one of two points and arms the light; the second must do nothing,
        // which leaves 1.
        light.ReduceHp(1, HarmType.Ball, true);
        Assert.Equal(1, light.hp);
        TakeTurn();
        Assert.Equal(new Point(column, row), light.Unit.GetMainCell()!.ToPoint());
        Assert.Equal(light.Unit.GetMainCell()!.Node.Position, light.Node.Position);
        TakeTurn();
        Assert.Equal(new Point(column, row), light.Unit.GetMainCell()!.ToPoint());
        // After the slide it can be hurt again, and its last point goes. The turn before showed
        // that it does not slide twice.
        light.ReduceHp(1, HarmType.Ball, true);
        Assert.True(light.isDie);
    }

    /// <summary>A volley leaves while something still drives; who takes it back finds everything where it was going.</summary>
    [Fact]
    public void NoShotWaitsForWhatDrives()
    {
        Start("""
            9 . Truck2x1:9:1 . . . . . . .
            . . . . . . . . . .
            9 TrafficLight2x1:2:1 . . . . . . . .
            """);
        // Arms the light, so that both it and the truck are driving when BeginTurn returns.
        BrickAt(1, 2).ReduceHp(1, HarmType.Ball, true);
        BeginTurn();
        Host.Drag(Battle.BattleCamera.ToScreen(new(0.5f, -3)), Battle.BattleCamera.ToScreen(new(0.5f, 3)), 15);
        Assert.Equal(BattleBase.BattleStates.Wait, Battle.CurBattleState);
        // Both two-cell bricks are still between cells, which proves that the shot did not wait
        // for them.
        Assert.All(Grid.unitList.Where(static unit => unit.ColCount == 2), static unit => Assert.NotEqual(unit.GetMainCell()!.Node.Position, unit.Node.Position));

        Assert.True(Battle.Undo());
        Assert.True(Host.RunUntil(static () => Battle.CurBattleState == BattleBase.BattleStates.Play, 5));
        Assert.All(Grid.unitList, static unit => Assert.Equal(unit.GetMainCell()!.Node.Position, unit.Node.Position));
        Assert.Equal("o.......rr\no.......rr", Drawn());
        // The light had one point left from the hit before the volley. That it dies now shows that
        // its slide is over and that the undo did not give the point back.
        BrickAt(8, 2).ReduceHp(1, HarmType.Ball, true);
        Assert.True(BrickAt(8, 2).isDie);
        Assert.Empty(Errors);
    }

    /// <summary>A laser is hit again and again while a truck drives by; a rocket takes longer than the truck.</summary>
    [Fact]
    public void BeamsHitWhatDrivesWhereItIsAndRocketsWhereItWillBe()
    {
        Start("""
            Truck2x1:9:1 . . . . . . . . .
            9 . . . . . . . . .
            """);
        BeginTurn();
        Battle.doFire(Vector2.UnitY);
        // The truck is looked up at its destination, columns 8 and 9, although its node has only
        // just left column 0.
        var (truck, cell) = (UnitAt(8, 3), Grid.GetCell(new Point(4, 2)));
        var aim = Rockets.Strike(Battle, truck);
        for (var step = 0; step < 70; step++)
        {
            Host.Step();
            // The truck is two cells wide, so it covers the middle of column 4 while its own
            // centre is less than one cell width away.
            var isThere = MathF.Abs(truck.CenterPos().X - cell.CenterPos().X) < Field.itemWidth;
            Assert.Equal(isThere, Field.GetVerticalBricks(cell, null, HarmType.Laser).Count > 0);
        }
        // After 70 steps the truck has arrived. The aim was taken while it still drove, so it must
        // have been the destination from the start.
        Assert.Equal(truck.CenterPos(), aim);
    }

    /// <summary>Its first step may lead beyond the row in which bricks enter.</summary>
    [Theory]
    [InlineData("TrafficLight2x1", 10)]
    [InlineData("TrafficLight2x1", 11)]
    [InlineData("TrafficLight1x2", 10)]
    public void AnArrowThatPointsUpClimbsARowAtLeast(string kind, int row)
    {
        // Level rows count from 0 at the bottom and field rows from 2, hence row - 2.
        Start(Level([(0, 0, "9"), (3, row - 2, kind + ":2")], 11));
        var light = BrickAt(3, row);
        light.ReduceHp(1, HarmType.Ball, true);
        TakeTurn();
        Assert.Equal(new Point(3, row + 1), light.Unit!.GetMainCell()!.ToPoint());
    }

    [Fact]
    public void NothingDrivesWhereATallBrickIsComingIn()
    {
        // The truck heads right towards columns 8 and 9, where the tall brick comes down. Rows
        // have to fall in this test, or that brick would not come in.
        Start(Level([(0, 3, "9"), (0, 12, "Truck2x1:5:1"), (8, 12, "Normal2x2")], 14));
        for (var turn = 0; turn < 2; turn++)
            TakeTurn(rowsFall: true);
        Assert.Equal(BrickType.Truck2x1, Grid.unitList[1].UnitPrefabKey);
        Assert.Equal(BrickType.Normal2x2, UnitAt(8, 10).UnitPrefabKey);
    }

    /// <summary>It would be destroyed there.</summary>
    [Fact]
    public void NothingDrivesWhereAVirusGrows()
    {
        Start("9 . . . . . . . . .\nVirus:8 . . . . Truck2x1 . . . .");
        TakeTurn();
        // Without the virus the truck would reach column 1. The virus grows into that cell in the
        // same turn, so the truck stops at column 2.
        Assert.Equal("o.........\niirr......", Drawn());
    }

    [Fact]
    public void AHitFoxRunsToAnotherStackUntilItIsCaught()
    {
        Start("HayStrack:9:1 . HayStrack:9 . HayStrack:9 . . . . 9", (WinConditonType.Fox, 1));
        TakeTurn();
        Assert.True(Hay(0).HasFox);
        BrickAt(0, 2).ReduceHp(1, HarmType.Ball, true);
        TakeTurn();
        Assert.False(Hay(0).HasFox);
        // The fox may choose either remaining stack. Since the two columns add up to 6, 6 - place
        // is the other one.
        var place = Hay(2).HasFox ? 2 : 4;
        Assert.True(Hay(place).HasFox && !Hay(6 - place).HasFox);

        BrickAt(6 - place, 2).ReduceHpWithOutCheck(9);
        Host.Run(2);
        // Destroying the stack without the fox must not count towards the goal.
        Assert.Equal(1, Battle.GetLeftCollectCount(WinConditonType.Fox));
        BrickAt(place, 2).ReduceHpWithOutCheck(9);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Win, 5));

        static HayStrack Hay(int column) => UnitAt(column, 2).Get<HayStrack>()!;
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.Truck2x1, BrickType.Truck3x1, BrickType.Truck5x1,
        BrickType.TrainHead, BrickType.TrainCabin, BrickType.TrainCabin, BrickType.TrainCabin,
        BrickType.TrafficLight2x1, BrickType.TrafficLight4x1, BrickType.TrafficLight1x2, BrickType.TrafficLight1x4, BrickType.HayStrack);
}
