/*
 * Tests Draft, which keeps a level's rules while bricks are placed, moved and removed. Place and
 * Move return null when they succeed and a fault with its reason when they refuse; Finish returns
 * null for a playable level, or what it still lacks. The tests work on cell numbers and look at
 * the units in draft.Level.list, where one brush may have put several.
 */
namespace BrickVolley.Tests.Making;

/// <summary>What the drawing board does with bricks, without a screen. A page has ten columns and thirteen rows.</summary>
public sealed class DraftTests
{
    static Draft New(int pages = 2)
    {
        var level = SettingsView.NewLevel(1);
        level.levelConfig.Row = 13 * pages;
        return new(level);
    }

    /// <summary>
    /// Cells count from the lowest row upwards: column 4 in row 12 is cell 124, and row 13 begins
    /// the second page.
    /// </summary>
    static int Cell(int column, int row) => row * 10 + column;

    static int[] Entries(Draft draft, CellUnitDataType entry) =>
        [.. draft.Level.list.OrderBy(static unit => unit.CellIndex).Select(unit => unit.GetCellUnitValue(entry))];

    /// <summary>
    /// On a page of rows 0 to 12, the two lowest and the top row stay free. A brick two rows high
    /// at row 11 would reach row 12, and one two columns wide at column 9 would leave the board.
    /// </summary>
    public static TheoryData<BrickType, int, int, int, string> Refused => new()
    {
        { BrickType.Normal, 0, 4, 0, "two lowest rows" },
        { BrickType.Normal, 0, 4, 1, "two lowest rows" },
        { BrickType.Normal, 0, 4, 12, "top row" },
        { BrickType.Normal, 0, 4, 13, "lowest row of this page" },
        { BrickType.Normal1x2, 0, 4, 11, "2 free rows" },
        { BrickType.Normal2x1, 0, 9, 4, "beyond the side" },
        { BrickType.StoneStatue3, 0, 4, 10, "3 free rows" },
        { BrickType.StoneStatue1, 0, 4, 15, "first page" },
        { BrickType.TrainHead, 5, 6, 3, "beyond the side" },
        { BrickType.TrainHead, 15, 2, 3, "beyond the side" },
    };

    [Theory, MemberData(nameof(Refused))]
    public void ARefusalSaysWhyAndChangesNothing(BrickType type, int status, int column, int row, string reason)
    {
        var draft = New();
        Assert.Contains(reason, draft.Place(new(type, status), Cell(column, row))!.Reason);
        Assert.Empty(draft.Level.list);
        // A refused brush must not mark the draft as changed either.
        Assert.False(draft.IsChanged);
    }

    /// <summary>
    /// The array has one number per unit placed, in cell order, so its length is also the size of
    /// the group: a train of status 5 brings four units, one of status 2 only one.
    /// </summary>
    [Theory]
    [InlineData(BrickType.StoneStatue3, 0, 4, 2, new[] { 4576, 4577, 4578 })]
    [InlineData(BrickType.CandyHaw1, 3, 0, 2, new[] { 460, 461, 462 })]
    [InlineData(BrickType.TrainHead, 5, 1, 3, new[] { 190, 190, 190, 190 })]
    [InlineData(BrickType.TrainHead, 14, 6, 3, new[] { 140, 140, 140 })]
    [InlineData(BrickType.TrainHead, 2, 1, 3, new[] { 190 })]
    public void WhatBelongsTogetherIsPlacedMovedAndRemovedAsOne(BrickType type, int status, int column, int row, int[] order)
    {
        var draft = New();
        Assert.Null(draft.Place(new(type, status), Cell(column, row)));
        Assert.Equal(order, Entries(draft, CellUnitDataType.TARGET_ORDER_COUNT));
        Assert.Null(draft.Finish());
        var last = draft.Level.list[^1];
        // Ten cells are one row. Only the last unit is moved by hand, so the lowest row rises to
        // row + 1 only if the rest follow.
        Assert.Null(draft.Move(last, last.CellIndex + 10));
        Assert.Null(draft.Finish());
        Assert.Equal(row + 1, draft.Level.list.Min(unit => draft.Level.PlaceOf(unit).Y));
        draft.Remove(last);
        Assert.Empty(draft.Level.list);
    }

    [Fact]
    public void APortalBringsItsPartnerAndTakesItAlong()
    {
        var draft = New();
        // To the right of column 9 there is no cell, so the partner goes to column 8.
        draft.Place(new(BrickType.Portal), Cell(9, 4));
        Assert.Equal([8, 9], draft.Level.list.Select(unit => draft.Level.PlaceOf(unit).X).Order());
        // All that is missing is something to break.
        Assert.Equal(BrickType.Normal, draft.Finish()?.Lacks);
        // The brick takes the partner's cell, and a portal with one end is useless, so both ends
        // disappear.
        draft.Place(new(BrickType.Normal), Cell(8, 4));
        Assert.Equal(BrickType.Normal, Assert.Single(draft.Level.list).Kind.Type);
    }

    [Fact]
    public void APortalIsNeverPutOntoItsOwnOtherEnd()
    {
        var draft = New();
        draft.Place(new(BrickType.Portal), Cell(4, 4));
        // The partner stands at column 5. Had the move replaced it as an ordinary brick, the
        // portal would have removed itself.
        Assert.NotNull(draft.Move(draft.Level.list[0], Cell(5, 4)));
        Assert.Equal(2, draft.Level.list.Count);
        Assert.Equal(BrickType.Normal, draft.Finish()?.Lacks);
    }

    [Fact]
    public void KeysFindTheNearestBoxThatStillWantsThem()
    {
        var draft = New();
        // The status is the number of keys the box wants, here 2 and then 1.
        draft.Place(new(BrickType.LockBox, 2), Cell(1, 4));
        draft.Place(new(BrickType.LockBox, 1), Cell(8, 4));
        var boxes = draft.Level.list.ToArray();
        draft.Place(new(BrickType.BrickKey), Cell(2, 4));
        draft.Place(new(BrickType.BrickKey), Cell(3, 4));
        Assert.Equal((BrickType.BrickKey, false), (draft.Finish()!.Lacks, draft.Finish()!.CanWait));
        // This key lies beside the first box, but three keys are now there for a box that wants
        // two. One has to go to the far box, which gives the counts 2 and 1.
        draft.Place(new(BrickType.BrickKey), Cell(0, 4));
        Assert.Null(draft.Finish());
        Assert.Equal([2, 1], boxes.Select(box => draft.Level.list.Count(key => key.GetCellUnitValue(CellUnitDataType.LINKID) == box.Id)));
        draft.Remove(boxes[1]);
        Assert.NotNull(draft.Finish());
    }

    /// <summary>
    /// The refrigerator's status takes up the difference: 5 asked and 2 shown hide 3. Six are too
    /// many for one refrigerator, so Finish reports a fault and the status stays 0.
    /// </summary>
    [Theory]
    [InlineData(5, 2, 3)]
    [InlineData(2, 2, 0)]
    [InlineData(6, 0, null)]
    public void RefrigeratorsHideTheCansThatAreMissing(int asked, int shown, int? hidden)
    {
        var draft = New();
        draft.Place(new(BrickType.Refrigerator), Cell(4, 4));
        for (var i = 0; i < shown; i++)
            draft.Place(new(BrickType.Coke), Cell(i, 3));
        Assert.True(draft.SetWinTarget(1, WinConditonType.Coke));
        draft.Header.TargetNumbers[1] = asked;
        var fault = draft.Finish();
        Assert.Equal(hidden is null, fault is not null);
        Assert.Equal(hidden ?? 0, draft.Level.list[0].Status);
    }

    [Theory]
    [InlineData(BrickType.Bubble, WinConditonType.Bubble)]
    [InlineData(BrickType.Chocolate, WinConditonType.Chocolate)]
    public void ALevelKeepsAGoalAndNeverAsksTwice(BrickType kind, WinConditonType target)
    {
        var draft = New();
        // The first goal can't be emptied, and AllBrick, which already stands there, can't be
        // chosen again in another place.
        Assert.False(draft.SetWinTarget(0, WinConditonType.None));
        Assert.False(draft.SetWinTarget(2, WinConditonType.AllBrick));
        Assert.True(draft.SetWinTarget(2, target));
        draft.Place(new(BrickType.Normal), Cell(5, 4));
        // CanWait is true for a missing goal brick, unlike the missing key of a locked box.
        Assert.Equal((kind, true), (draft.Finish()!.Lacks, draft.Finish()!.CanWait));
        // Whoever asks for all of them goes on doing so.
        draft.Place(new(kind), Cell(4, 4));
        Assert.Equal([WinConditonType.AllBrick, WinConditonType.None, target], draft.Header.TargetTypes);
        // The number asked for grew with the placing itself; Finish was not called in between.
        Assert.Equal(1, draft.Header.TargetNumbers[2]);
    }

    [Fact]
    public void SeedsLieWhereTheyCanGrow()
    {
        var draft = New();
        var cell = Cell(4, 4);
        // Hits and State seeds belong to a brick, so an empty cell refuses them. A Ground seed is
        // the opposite: it needs an empty cell, and on the first page.
        Assert.False(draft.TakesSeed(cell, SeedType.Hits));
        Assert.Null(draft.PlaceSeed(cell, SeedType.Ground, [100, 80, 60, 40]));
        Assert.False(draft.TakesSeed(Cell(4, 15), SeedType.Ground));
        // Removed first, so that the refusal of a Ground seed below comes from the brick and not
        // from an earlier seed.
        draft.RemoveSeed(cell, SeedType.Ground);
        draft.Place(new(BrickType.Normal), cell);
        Assert.False(draft.TakesSeed(cell, SeedType.State));
        Assert.False(draft.TakesSeed(cell, SeedType.Ground));
        draft.Place(new(BrickType.Clay), cell);
        draft.PlaceSeed(cell, SeedType.State, [0, 0, 1, 1]);
        draft.PlaceSeed(cell, SeedType.Hits, [20, 40, 60, 100]);
        // The index counts from 0: entry 1 of the hits is 40, entry 2 of the states is 1.
        Assert.Equal((true, 40, true, 1),
            (draft.Level.list[0].IsHpSeed(), draft.Level.list[0].GetHpSeedValue(1), draft.Level.list[0].IsStatusSeed(),
            draft.Level.list[0].GetStatusSeedValue(2)));
        draft.RemoveSeed(cell, SeedType.Hits);
        Assert.Equal((false, true), (draft.Level.list[0].IsHpSeed(), draft.Level.list[0].IsStatusSeed()));
        draft.RemoveSeed(cell, SeedType.State);
        // Removing both seeds must leave no empty seed entries in the unit.
        Assert.Equal([CellUnitDataType.ID], draft.Level.list[0].list.Select(static entry => entry.type));
    }

    [Theory]
    [InlineData(BrickType.Toast, 999, 9)]
    [InlineData(BrickType.StoneTrap, 1, 3)]
    public void SomeKindsBeginWithHitsOfTheirOwnAndTakeOthers(BrickType type, int first, int chosen)
    {
        var draft = New();
        draft.Place(Palette.BrushOf(type), Cell(0, 3));
        // Chosen hits replace the kind's own, even when lower: a Toast starts with 999 and takes
        // 9, for a total of 1008.
        draft.Place(Palette.BrushOf(type) with { Hits = chosen }, Cell(5, 3));
        Assert.Equal([first, chosen], draft.Level.list.Select(static unit => unit.HpValue));
        Assert.Equal(first + chosen, draft.TotalHits);
    }

    /// <summary>Whatever kind is added later finds its place by itself.</summary>
    [Fact]
    public void EveryKindCanBePlacedFromThePalette()
    {
        foreach (var brush in Palette.Families.SelectMany(static family => family.Brushes))
        {
            var draft = New();
            // Each brush gets an empty draft, so only its own shape can cause a refusal. Column 1
            // in row 3 leaves one free column to the left and plenty of room to the right and
            // above.
            Assert.Null(draft.Place(brush, Cell(1, 3)));
            Assert.NotEmpty(Palette.NameOf(brush.Type));
        }
        var offered = Palette.Families.SelectMany(static family => family.Brushes).Select(static brush => brush.Type).ToHashSet();
        // CandyHaw2 is the one kind the palette leaves out. A new kind that no family offers makes
        // this list longer and fails.
        Assert.Equal([BrickType.CandyHaw2], BrickKind.All.Select(static kind => kind.Type).Where(type => !offered.Contains(type)));
    }
}
