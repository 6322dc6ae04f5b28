/*
 * Checks the playing field itself: how a level's first page is laid out, how rows fall and later
 * ones enter from Waiting, how revives push rows back up, and how an undo restores a snapshot.
 * Cells are numbered row by row from the bottom, so with ten columns index 37 is row 3, column 7.
 * Units that haven't entered yet, or were pushed out, are kept in Waiting, and adding its count to
 * Grid's shows whether any brick was lost. The later tests cover the searches on the field: lines
 * of bricks, missile targets and free cells.
 */
namespace BrickVolley.Tests.Battle;

public class FieldTests : BattleTest
{
    /// <summary>Two pages: the rows 14 and 15 still have to enter.</summary>
    const string Tall = """
        . . . . . . . . . .
        7 . Normal1x2:9 . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        5 . . . . . . . . .
        1 . . . . . . Normal2x2:30 . .
        . . . . . . . . . .
        """;

    /// <summary>
    /// Drops the field one row at a time. A fall takes 0.2 s and 0.5 s are run, so each one is over
    /// before the next begins.
    /// </summary>
    void Fall(int times = 1)
    {
        for (; times > 0; times--)
        {
            Field.Run(Field.DoFallBricks(0.2f));
            Host.Run(0.5f);
        }
    }

    [Fact]
    public void TheFirstPageStandsOnTheField()
    {
        Load(Level(Tall));
        // The grid has 13 rows, 0 to 12, and the next level row to enter is 13.
        Assert.Equal((13, 10, 13), (Grid.RowCount, Grid.ColCount, Field.currentLoadRow));
        Assert.Equal((3, 2), (Grid.GetAllBrickCount(), Waiting.GetAllBrickCount()));
        Assert.Equal(1.08f, Field.itemWidth, 3);
        Assert.Equal(1.35f, Field.mScaleV1.X, 3);
        var big = UnitAt(7, 3);
        // A 2x2 brick fills columns 7 and 8 in rows 3 and 4. Its main cell is the lower left one,
        // and each covered cell refers to the same unit.
        Assert.Equal([37, 38, 47, 48], big.cells.Select(cell => cell.Index));
        Assert.Equal(UnitAt(8, 4), big);
        // The drawing order drops by 20 per cell index: 10000 - 740 = 9260 for cell 37.
        Assert.Equal(10000 - 20 * 37, big.Get<BrickBase>()!.Sp!.Order);
        Assert.Equal("NormalBrickInBattle30", UnitAt(0, 3).Node.Name);
        Assert.False(Waiting.unitList[0].Node.IsActive);
    }

    [Fact]
    public void RowsFallAndTheNextOneEnters()
    {
        Load(Level(Tall));
        Fall();
        // The first row of the next page is left out.
        Assert.Equal(15, Field.currentLoadRow);
        // The bricks with 1 and 5 hit points started in rows 3 and 4. The 7 from level row 14
        // appears in row 11 and is switched on as it enters.
        Assert.Equal((1, 5), (BrickAt(0, 2).hp, BrickAt(0, 3).hp));
        Assert.Equal(7, BrickAt(0, 11).hp);
        Assert.True(UnitAt(0, 11).Node.IsActive);
        Fall();
        // The Normal1x2 fills rows 10 and 11 now, so both cells give the same unit and nothing
        // waits any more.
        Assert.Equal(UnitAt(2, 11), UnitAt(2, 10));
        Assert.Equal(0, Waiting.GetAllBrickCount());
        // The 1 stands in row 1, which is one cell width of 1.08 below row 2.
        Assert.Equal(Grid.GetCell(20).Node.Position.Y - 1.08f, UnitAt(0, 1).Node.Position.Y, 3);
    }

    [Fact]
    public void WhatARevivePushesOutComesBack()
    {
        Load(Level(Tall));
        Fall(2);
        Field.DoMoveUp(3);
        // No brick is lost: grid and waiting list together still hold all five, and the loading
        // row is back at 13 so that the pushed-out rows can enter again.
        Assert.Equal((5, 13), (Grid.GetAllBrickCount() + Waiting.GetAllBrickCount(), Field.currentLoadRow));
        // Two falls took this brick from row 3 to row 1, and three rows up make 4.
        Assert.Equal(1, BrickAt(0, 4).hp);
        Fall(6);
        Assert.Equal(0, Waiting.GetAllBrickCount());
    }

    /// <summary>However far they have come in.</summary>
    [Fact]
    public void ARevivePushesOutLargeBricksToo()
    {
        var level = Level([(0, 0, "9"), (1, 12, "Normal1x4"), (4, 15, "Normal3x1"), (2, 15, "Normal2x2"), (4, 14, "1"), (1, 16, "1")], 17);
        // Each count of falls brings the large bricks in to a different depth, so the revive
        // catches them wholly inside, partly inside or still waiting.
        for (var falls = 3; falls < 8; falls++)
        {
            Load(level);
            Fall(falls);
            Field.DoMoveUp(3);
            // A brick that was destroyed, or that lives without a cell, would bring this below
            // six.
            Assert.Equal(6, Grid.unitList.Concat(Waiting.unitList).Count(static unit => unit.Alive() && unit.cells.Count > 0));
            Fall(7);
            Assert.Equal(6, Grid.unitList.Count);
        }
    }

    /// <summary>Or it would hang there for ever, in nobody's cell.</summary>
    [Fact]
    public void WhatCantGoBackStaysAtTheTopAfterARevive()
    {
        Load(Level("9 . . . ."));
        // No row of the level is left.
        Fall();
        // Index 115 is row 11, column 5. Three rows up would be row 14, above the top row 12, and
        // with no level row left to return to it stays in row 12.
        var last = Field.Spawn(BrickType.Normal, 115, 5)!;
        Field.DoMoveUp(3);
        Assert.Equal((last, 2), (UnitAt(5, 12), Grid.GetAllBrickCount()));
        Fall(2);
        Assert.Equal(last, UnitAt(5, 10));
    }

    /// <summary>As viruses do, until they need more room than there is below.</summary>
    [Fact]
    public void RevivesDestroyNothingWhereBricksHaveMultiplied()
    {
        Load(Level([(0, 0, "9"), (0, 14, "9")], 15));
        var bricks = 2;
        for (var revive = 0; revive < 16; revive++)
        {
            // Each round moves up one row and later falls one row, while column 5 is filled again
            // in between.
            Field.DoMoveUp(1);
            // Rows 0 to 11 only; the top row 12 isn't filled. The first round adds 12 bricks to
            // the two of the level.
            for (var row = 0; row < 12; row++)
                if (Grid.GetCell(new Point(5, row)).Unit is null)
                {
                    Field.Spawn(BrickType.Normal, row * 10 + 5, 5);
                    bricks++;
                }
            Assert.Equal(bricks, Grid.GetAllBrickCount() + Waiting.GetAllBrickCount());
            Fall();
        }
    }

    [Fact]
    public void AnUndoBringsEverythingBack()
    {
        Load(Level(Tall));
        // The snapshot must come before the damage, as DoCancle goes back to exactly this state.
        Field.CopyUnitContent();
        BrickAt(0, 3).ReduceHpWithOutCheck(100);
        BrickAt(7, 3).ReduceHpWithOutCheck(10);
        UnitAt(7, 3).Status = 2;
        Host.Run(1);
        Fall();
        Field.DoCancle();
        Host.Step();
        Assert.Equal((3, 2, 13), (Grid.GetAllBrickCount(), Waiting.GetAllBrickCount(), Field.currentLoadRow));
        Assert.Equal((1, 30, 0), (BrickAt(0, 3).hp, BrickAt(7, 3).hp, UnitAt(7, 3).Status));
        Assert.True(BrickAt(7, 3).Node.IsActive);
        // A cell's place type and its unit must agree after the restore, or later moves would take
        // a full cell for an empty one or the other way round.
        Assert.All(Grid.cellList, cell => Assert.Equal(cell.Unit is null, cell.PlaceType == CellPlaceType.Empty));
        // Falling again brings the 7 in as it did the first time, so the waiting bricks were
        // restored in a usable state.
        Fall();
        Assert.Equal(7, BrickAt(0, 11).hp);
    }

    [Fact]
    public void LinesEndAtClayForLasersOnly()
    {
        Load(Level("""
            . . . 9 . . . . . .
            5 6 Clay:50 7 . . 8 . . .
            """));
        var cell = Grid.GetCell(new Point(3, 2));
        // Clay stops the laser on the left, so 5 and 6 behind it are missing. No unit is left out
        // here, so the 7 in the cell itself counts.
        Assert.Equal([50, 7, 8], Field.GetHorizonBricks(cell, null, HarmType.Laser).Select(brick => brick.hp));
        Field.ClearDic();
        // A ball's line passes the clay, and the brick it starts from is left out.
        Assert.Equal([50, 5, 6, 8], Field.GetHorizonBricks(cell, cell.Unit, HarmType.Ball).Select(brick => brick.hp));
        Assert.Equal([9], Field.GetVerticalBricks(cell, cell.Unit, HarmType.Ball).Select(brick => brick.hp));
        Field.DoHurtHorizontal(6, cell, cell.Unit, HarmType.Ball, 0);
        Host.Run(1);
        // Six harm takes the clay from 50 to 44 and the 8 to 2, and the 5 and the 6 are gone.
        Assert.Equal([44, 2], Field.GetHorizonBricks(cell, cell.Unit, HarmType.Ball).Select(brick => brick.hp));
    }

    [Fact]
    public void MissilesSeekWhatTheLevelAsksFor()
    {
        Load(Level("""
            Wood1:1 . . . . . . . . .
            5 Cage . . . . . . . Portal
            """));
        Assert.Equal(BrickType.Wood1, Field.GetMissileTarget()!.UnitPrefabKey);
        // No time runs between these calls, so harm that is only on its way already rules a brick
        // out. The next missile picks the 5, and once that is doomed too, neither cage nor portal
        // is a target.
        BrickAt(0, 3).ReduceHpDelay(1, HarmType.Missile, 5);
        Assert.Equal(BrickType.Normal, Field.GetMissileTarget()!.UnitPrefabKey);
        BrickAt(0, 2).ReduceHpDelay(5, HarmType.Missile, 5);
        Assert.Null(Field.GetMissileTarget());
    }

    /// <summary>
    /// The slash stands for a line break in the drawing. The two searches differ for the vine,
    /// which only the ordinary missile picks, and for the launcher, which the player's rocket picks
    /// while the missile prefers a normal brick.
    /// </summary>
    [Theory]
    [InlineData("what lies lowest", "5 . . . . / Rock . . . .", BrickType.Rock, BrickType.Rock)]
    [InlineData("what takes no harm", "Vine . . . .", null, BrickType.Vine)]
    [InlineData("launchers", ". . . 5 . / MissileLauncher2x2 . . .", BrickType.MissileLauncher2x2, BrickType.Normal)]
    [InlineData("helps", "5 . . . . / LaserCross InvisibleRotation . . .", BrickType.Normal, BrickType.Normal)]
    [InlineData("only pickups are left", "AddBall . . . . / Portal . . . .", null, null)]
    [InlineData("what the level asks for", "Wood1:1 . . . . / 5 . . . . / Rock . . . .", BrickType.Wood1, BrickType.Wood1)]
    public void ThePlayersRocketsGoWhereOthersWouldButForAFewKinds(string what, string rows, BrickType? forPlayer, BrickType? forMissile)
    {
        Load(Level(rows.Replace('/', '\n')));
        Host.Step(2);
        // Comparing both results at once lets the description serve as the failure message.
        Assert.True((forPlayer, forMissile) == (Field.GetMissileTargetWithExtra()?.UnitPrefabKey, Field.GetMissileTarget()?.UnitPrefabKey), what);
    }

    [Fact]
    public void ANewUnitTakesAPreferredCellFirst()
    {
        var level = Level("5 . . . . . . . . .");
        // Each cell data type gets the value 100, so the test needn't know which one marks a
        // preferred cell.
        level.AddCellData(new CellData
        {
            CellIndex = 45,
            list = [.. Enum.GetValues<CellDataType>().Select(type => new CellDataStruct(type, 100))],
        });
        Load(level);
        Assert.Equal(45, Grid.GetNullUtilCell(2, 1));
        Assert.Equal(-1, Grid.GetNullUtilCell(2, 0));
        Assert.True(Grid.PlaceUnit(UnitAt(0, 2), 45));
        // With cell 45 taken, the search falls back to any cell from 20 to 119, which are rows 2
        // to 11.
        Assert.InRange(Grid.GetNullUtilCell(2, 1), 20, 119);
    }
}
