/*
 * Drives battles in which bricks depend on one another, and checks what the death, hit or freezing
 * of one does to the rest. A test draws its field as text with the top row first, so the last
 * drawn line is row 2 of the grid. It then kills or freezes chosen bricks directly, mostly without
 * aiming balls at them. Host.Run moves the time on, because falling and vanishing don't finish at
 * once. Column and Kinds boil the field down to a short value that can be compared.
 */
using System.Numerics;

namespace BrickVolley.Tests.Battle;

/// <summary>Bricks that belong together: piles, sticks, keys, ninjas, and what heals and freezes.</summary>
public class LinkedTests : RandomBattleTest
{
    /// <summary>
    /// Takes hit points off directly, past the rules on what may hurt a kind: a ball would take
    /// nothing from a haw below another one. The 9999 only has to exceed the hit points drawn in
    /// these tests.
    /// </summary>
    static void Kill(int column, int row) => BrickAt(column, row).ReduceHpWithOutCheck(9999);

    /// <summary>
    /// The cell index runs along a row before it goes up to the next, so the string reads the field
    /// from the bottom left. A unit without a main cell would make it throw.
    /// </summary>
    static string Kinds() => string.Join(" ", Grid.unitList.OrderBy(unit => unit.GetMainCell()!.Index).Select(unit => unit.UnitPrefabKey));

    /// <summary>Hit points of a column from its lowest brick up, 0 for an empty cell.</summary>
    static int[] Column(int column, int rows) => [.. Enumerable.Range(2, rows).Select(row => Grid.GetCell(new Point(column, row)).Unit?.Get<BrickBase>()!.hp ?? 0)];

    /// <summary>
    /// Killing the second statue from below takes the two above it along, which makes 3 collected.
    /// The lowest one is not above the gap and keeps its 9.
    /// </summary>
    [Fact]
    public void AboveADestroyedStatueAllFallOntoItsPlaceAndBreak()
    {
        Start("""
            StoneStatue1:9 50
            StoneStatue1:9 50
            StoneStatue1:9 50
            StoneStatue1:9 50
            """, (WinConditonType.StoneStatue, 9));
        var (second, third) = (UnitAt(0, 4), UnitAt(0, 5));
        Kill(0, 3);
        Assert.False(BrickAt(0, 5).ShouldBeTarget);
        // Read before time moves on, while the killed statue can still be found in its cell.
        var place = UnitAt(0, 3).Node.Position;
        Host.Run(0.35f);
        // After 0.35 s the first to fall has arrived and the next is still at least 0.5 above, so
        // they come down one after the other. The wait counter is above 0 meanwhile and must be
        // back at 0 at the end.
        Assert.InRange(Vector2.Distance(second.Node.Position, place), 0, 0.1f);
        Assert.InRange(third.Node.Position.Y - place.Y, 0.5f, 2 * Field.itemWidth);
        Assert.True(Battle.WaitStatusWaitCounter > 0);
        Host.Run(2.5f);
        Assert.Equal((3, 0), (Battle.GetCollectCount(WinConditonType.StoneStatue), Battle.WaitStatusWaitCounter));
        // Nothing below has lost anything, and only they are gone.
        Assert.Equal([9, 0, 0, 0], Column(0, 4));
        Assert.Equal([50, 50, 50, 50], Column(1, 4));
        Assert.Empty(Errors);
    }

    [Fact]
    public void OnlyTheTopHawCanBeHurtButForProps()
    {
        Start("""
            CandyHaw2:9 50
            CandyHaw2:9 50
            CandyHaw2:9 50
            CandyHaw2:9 50
            """, (WinConditonType.CandyHaw, 9));
        // The pile has become one stick: its lowest unit has changed its kind and carries the
        // number of haws, 4, as its status.
        Assert.Equal((BrickType.CandyHaw1, 4), (UnitAt(0, 2).UnitPrefabKey, UnitAt(0, 2).Status));
        Assert.Equal([0, 0, 0, 1], Taken(HarmType.Ball));
        Assert.Equal([0, 0, 0, 1], Taken(HarmType.Laser));
        Assert.Equal([1, 1, 1, 1], Taken(HarmType.Item));
        // A prop takes the lowest one: the stick stays for the others.
        Kill(0, 2);
        Kill(0, 5);
        Host.Run(1);
        // Row 4 is on top now and takes the hit. The 0 at the bottom of the column is not an empty
        // cell: that unit has no hit points left but stays as the stick.
        Assert.Equal([0, 0, 1], Taken(HarmType.Ball)[..3]);
        Assert.Equal([0, 9, 9, 0], Column(0, 4));
        // Balls strike sparks from the bare stick.
        var bare = Grid.GetCell(new Point(0, 5)).CenterPos();
        Throw(bare + new Vector2(0, 0.5f), new(0, -5));
        Assert.True(Host.RunUntil(() => UnitAt(0, 2).Node.Child("Hit") is { Active: true } sparks && Vector2.Distance(sparks.Position, bare) < Field.itemWidth, 1));
        // Removed so that it can't bounce on and hurt a haw.
        World.Find("ball")!.DestroyNow();
        Kill(0, 3);
        Host.Run(1);
        Assert.Equal(BrickType.CandyHaw1, UnitAt(0, 2).UnitPrefabKey);
        Kill(0, 4);
        Host.Run(1.5f);
        Assert.Equal([0, 0, 0, 0], Column(0, 4));
        Assert.Null(Grid.GetCell(new Point(0, 2)).Unit);
        Assert.Equal(4, Battle.GetCollectCount(WinConditonType.CandyHaw));
        Assert.Empty(Errors);

        // Asks the cells of rows 2 to 5 what a hit of 1 would take, without dealing it.
        static int[] Taken(HarmType type) =>
            [.. Enumerable.Range(2, 4).Select(row => Grid.GetCell(new Point(0, row)).Unit?.Get<BrickBase>()!.CaculateReduceHp(1, type) ?? 0)];
    }

    /// <summary>The stick and what is left on it work on after an undo.</summary>
    [Fact]
    public void AnUndoBringsAHalfEatenStickBack()
    {
        Start("""
            CandyHaw2:9 . 90 90 90
            CandyHaw2:9 . 90 90 90
            CandyHaw2:9 . 90 90 90
            """);
        // One death comes before the shot and one after it. The undo goes back to the shot, so it
        // keeps the first and reverses the second: 0, 9, 9 from the bottom.
        Kill(0, 2);
        Host.Run(1);
        Battle.doFire(new(0.9f, 1));
        Host.Run(0.5f);
        Kill(0, 4);
        Host.Run(1);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == BattleBase.BattleStates.Play));
        Assert.Equal([0, 9, 9], Column(0, 3));
        // Row 4 shields row 3 again, until it dies a second time.
        Assert.Equal((0, 1), (BrickAt(0, 3).CaculateReduceHp(1, HarmType.Ball), BrickAt(0, 4).CaculateReduceHp(1, HarmType.Ball)));
        Kill(0, 4);
        Host.Run(1);
        Assert.Equal(1, BrickAt(0, 3).CaculateReduceHp(1, HarmType.Ball));
        Kill(0, 3);
        Host.Run(1.5f);
        Assert.Equal("Normal Normal Normal Normal Normal Normal Normal Normal Normal", Kinds());
    }

    [Fact]
    public void EachKeyOpensOneLockOfItsBox()
    {
        Start("""
            LockBox 50 . . . . . 50 LockBox
            BrickKey:5 BrickKey:5 . . . . . . BrickKey:5
            """, (WinConditonType.Lock, 9));
        // A box has as many hit points as it has keys, here 2 and 1. A ball takes none of them,
        // but the death of a key takes one from its own box and leaves the other box alone.
        Assert.Equal((2, 1), (BrickAt(0, 3).hp, BrickAt(8, 3).hp));
        Assert.Equal(0, BrickAt(0, 3).CaculateReduceHp(9, HarmType.Ball));
        Kill(0, 2);
        Host.Run(1);
        Assert.Equal((1, 1), (BrickAt(0, 3).hp, BrickAt(8, 3).hp));
        Kill(1, 2);
        Host.Run(2);
        // From the bottom left: the right key, then the two plain bricks and the right box in the
        // row above.
        Assert.Equal("BrickKey Normal Normal LockBox", Kinds());
        Assert.Equal(1, Battle.GetCollectCount(WinConditonType.Lock));
    }

    /// <summary>Its keys were below it, and are long gone when it enters.</summary>
    [Fact]
    public void ABoxKnowsWhichKeysWentWhileItWaited()
    {
        // Thirteen rows, with the box in the highest and its key in the lowest, so that the key
        // can die before the box is on the field.
        var rows = Enumerable.Repeat(". . 90", 11).Prepend("LockBox . 90").Append("BrickKey:1 . 90");
        Start(string.Join("\n", rows), (WinConditonType.Lock, 9));
        Kill(0, 2);
        Host.Run(1);
        // Volleys bring the rows down until the box has entered and opened. The limit of four lets
        // a failure end in the assertion, not in an endless loop.
        for (var i = 0; i < 4 && Battle.GetCollectCount(WinConditonType.Lock) == 0; i++)
            Shoot(170);
        Host.Run(2);
        Assert.Equal(1, Battle.GetCollectCount(WinConditonType.Lock));
    }

    [Fact]
    public void NinjasThatHangTogetherVanishTogether()
    {
        Start("""
            Ninja:9 50 Ninja:9
            Ninja:9 Ninja:9 50
            50 Ninja:9 50
            """, (WinConditonType.NinJa, 9));
        // Four ninjas are joined side to side, from here up to the top left. The one at the top
        // right touches them only at a corner, so it stays.
        Kill(1, 2);
        Host.Run(2);
        Assert.Equal("Normal Normal Normal Normal Ninja", Kinds());
        Assert.Equal(4, Battle.GetCollectCount(WinConditonType.NinJa));
    }

    [Fact]
    public void ACureBrickGivesItsNeighboursBackWhatTheyLost()
    {
        Start("""
            30 30 30 .
            30 CureBrick:9 Wood3:3 .
            . . . .
            . Cake:8 . .
            """);
        // The copy keeps the loop valid should a hit change the list.
        foreach (var unit in Grid.unitList.ToArray())
            foreach (var brick in unit.Get<BrickBehaviour>()?.Struck ?? [])
                brick.ReduceHpWithOutCheck(1);
        BrickAt(1, 4).DoBeforeBrickTurn();
        // Above and to the left the lost point is back. The diagonal brick stays at 29, and the
        // crate stays at 2 although it is right beside the cure, as its kind isn't cured.
        Assert.Equal((30, 30, 29, 2), (BrickAt(1, 5).hp, BrickAt(0, 4).hp, BrickAt(0, 5).hp, BrickAt(2, 4).hp));
        // Of the cake, which stands below, the two pieces that lie in the next cell.
        Assert.Equal([8, 8, 7, 7, 7, 7, 7, 7], UnitAt(1, 2).Get<Cake>()!.brickList.Select(piece => piece.hp));
    }

    [Theory]
    [InlineData("Coke", true)]
    [InlineData("Lego", false)]
    [InlineData("Toast", false)]
    // Its hit points are its locks.
    [InlineData("LockBox", false)]
    [InlineData("TrafficLight2x1", false)]
    [InlineData("TrainCabin", false)]
    public void NotEveryKindCanBeCured(string kind, bool isCured)
    {
        Load(Level($"CureBrick {kind}:50"));
        var brick = BrickAt(1, 2);
        brick.DoPlayEnter();
        brick.ReduceHpWithOutCheck(5);
        BrickAt(0, 2).DoBeforeBrickTurn();
        Assert.Equal(isCured ? 50 : 45, brick.hp);
    }

    [Fact]
    public void AFrozenCureBrickHealsNobodyForTwoTurns()
    {
        Start("30 CureBrick:9");
        var (cure, brick) = (UnitAt(1, 2), BrickAt(0, 2));
        cure.ChangeCellState(CellState.Ice);
        brick.ReduceHpWithOutCheck(5);
        List<int> seen = [];
        // Both calls make up a turn, in this order, and the cure happens in the first. The ice
        // outlasts two such pairs, so the brick stays at 25 twice and is back at 30 in the third.
        for (var turn = 0; turn < 3; turn++)
        {
            cure.Get<BrickBase>()!.DoBeforeBrickTurn();
            cure.Get<BrickBase>()!.DoBrickTurn();
            seen.Add(brick.hp);
        }
        Assert.Equal([25, 25, 30], seen);
    }

    /// <summary>What falls onto it stays above, however wide it is, and what can't enter any more waits.</summary>
    [Fact]
    public void IceHoldsItsColumn()
    {
        var full = Enumerable.Repeat("900 . 900", 13);
        Start(string.Join("\n", ["Normal3x1:900 . .", .. full, "Normal:900:2 . 900", ". . .", ". . .", ". . ."]));
        var all = Grid.GetAllBrickCount() + Waiting.GetAllBrickCount();
        var frozen = UnitAt(0, 5);
        for (var i = 0; i < 3; i++)
            Shoot(170);
        Assert.Equal((new Point(0, 5), all), (frozen.GetMainCell()!.ToPoint(), Grid.GetAllBrickCount() + Waiting.GetAllBrickCount()));
        // The right column has come down from row 5 to row 2, one row a volley, while the frozen
        // brick held the left one.
        Assert.Equal(900, BrickAt(2, 2).MaxHp);
    }

    [Fact]
    public void MeltingSnowFreezesThreePlainBricks()
    {
        Start("50 50 50 50 Snow:1 50 Normal1x2:50");
        Kill(4, 2);
        // The large brick has a kind of its own, so it would not be counted if it froze.
        Assert.Equal(3, Grid.unitList.Count(unit => unit is { UnitPrefabKey: BrickType.Normal, Status: > 0, ShowFall: false }));
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.StoneStatue1, BrickType.CandyHaw2, BrickType.Lego, BrickType.Ninja,
        BrickType.BrickKey, BrickType.LockBox, BrickType.CureBrick, BrickType.Snow, BrickType.Normal);
}
