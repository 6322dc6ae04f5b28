/*
 * Starts from a level without faults, spoils one thing at a time and expects exactly the fault
 * that belongs to it. Good makes a fresh level for each case and Unit the bricks on it. Most tests
 * go through Rules.Check; the order in which kinds are presented, bricks that nothing can harm,
 * and levels that are won at once are put to Novelties, Dead and LevelRules directly.
 */
namespace BrickVolley.Levels.Tests;

/// <summary>Each rule finds a level that breaks it, and nothing else is wrong with that level.</summary>
public class RuleTests
{
    /// <summary>
    /// The id must stay the first entry, because the case of the doubled id changes list[0]. Every
    /// brick gets 5 hit points unless a test sets others.
    /// </summary>
    static CellUnitData Unit(BrickType kind, int cell, int id, params CellUnitDataStruct[] entries) => new()
    {
        PrefabIndex = BrickDataBase.GetIndex(kind.ToString()), CellIndex = cell, HpValue = 5, list = [new(CellUnitDataType.ID, id), .. entries],
    };

    /// <summary>A level on which no kind and no lesson is presented.</summary>
    static LevelData Good(int number = 4) => new()
    {
        levelConfig = new()
        {
            Number = number, Col = 10, Row = 26, InitBallCount = 20, StarScore = [1, 2, 3], TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0],
        },
        list = [Unit(BrickType.Normal, 20, 1), Unit(BrickType.Normal2x2, 100, 2)],
    };

    /// <summary>
    /// Each case has a part of the message, the cell it must name (-1 if the whole level is meant)
    /// and the change that breaks a good level. With ten columns a cell is ten times its row plus
    /// its column, both from 0: a Normal1x2 in cell 115 stands in rows 11 and 12, and a Normal2x1
    /// in 39 reaches past the last column. The Normal2x2 of the good level covers 100, 101, 110 and
    /// 111, so a brick in 111 collides with it.
    /// </summary>
    public static TheoryData<string, int, Action<LevelData>> Broken => new()
    {
        { "rows are no whole pages", -1, level => level.levelConfig.Row = 14 },
        { "no field has 12 columns", -1, level => level.levelConfig.Col = 12 },
        { "there are no balls", -1, level => level.levelConfig.InitBallCount = 0 },
        { "the scores for stars must rise", -1, level => level.levelConfig.StarScore = [5, 5, 6] },
        { "there is no target", -1, level => level.levelConfig.TargetTypes = [WinConditonType.None] },
        { "nothing here can be broken", -1, level => level.list = [Unit(BrickType.Rock, 20, 1)] },
        { "nothing here can be broken", -1, level => level.list = [Unit(BrickType.WaterTrap4x4, 50, 1)] },
        { "each target needs a number", -1, level => level.levelConfig.TargetNumbers = [] },
        { "can't be collected", -1, level => (level.levelConfig.TargetTypes, level.levelConfig.TargetNumbers) = ([WinConditonType.WoodBox], [1]) },
        { "only cells of the first page", 130, level => level.AddCellData(new() { CellIndex = 130 }) },
        { "covers row 1", 15, level => level.AddCellUnitData(Unit(BrickType.Normal, 15, 3)) },
        { "covers row 12", 115, level => level.AddCellUnitData(Unit(BrickType.Normal1x2, 115, 3)) },
        { "covers row 13", 130, level => level.AddCellUnitData(Unit(BrickType.Normal, 130, 3)) },
        { "reaches out of the level", 39, level => level.AddCellUnitData(Unit(BrickType.Normal2x1, 39, 3)) },
        { "covers another brick", 111, level => level.AddCellUnitData(Unit(BrickType.Normal, 111, 3)) },
        { "has no hit points", 20, level => level.list[0].HpValue = 0 },
        { "units have the id 1", 100, level => level.list[1].list[0].value = 1 },
        { "has no partner", 50, level => level.AddCellUnitData(Unit(BrickType.Portal, 50, 3, new CellUnitDataStruct(CellUnitDataType.LINKID, 9))) },
        { "has lost the part", 50, level => level.AddCellUnitData(Unit(BrickType.Normal, 50, 3, new CellUnitDataStruct(CellUnitDataType.UP_UNIT_INDEX, 1))) },
        { "keys of a LockBox: 0 of 5", 50, level => level.AddCellUnitData(Unit(BrickType.LockBox, 50, 3)) },
        { "want 6 of Orange, and there are 0", 50, level => level.AddCellUnitData(Unit(BrickType.JuiceBottle2x2, 50, 3)) },
        { "pays without end", 50, level => level.list.AddRange([Unit(BrickType.GoldCoin, 50, 3), Unit(BrickType.CureBrick, 60, 4), Unit(BrickType.GoldCoin, 71, 5)]) },
        { "the lesson looks for a Normal here", 93, level => level.levelConfig.Number = 9 },
    };

    /// <summary>Bombs have their lesson before lasers, and both by level 3.</summary>
    [Theory]
    [InlineData("", BrickType.Bomb2x2, BrickType.LaserCross)]
    [InlineData("the first LaserHorizontal, and level 2 the first Bomb2x2", BrickType.LaserCross, BrickType.Bomb2x2)]
    [InlineData("presents a LaserHorizontal, and nobody has met one", BrickType.Bomb2x2, BrickType.Normal)]
    public void New_kinds_come_in_their_order(string rule, BrickType first, BrickType second)
    {
        // Three levels with one brick each; only the first two differ between the cases.
        var levels = new[] { (1, first), (2, second), (3, BrickType.Normal) }.Select(static one =>
        {
            var level = Good(one.Item1);
            level.list = [Unit(one.Item2, 20, 1)];
            return level;
        });
        // Every text contains the empty one, so a case without a rule fails on any fault at all.
        // The other cases only ask that the named fault is among them.
        Assert.Equal(rule != "", Novelties.Check("", levels).Any(fault => fault.Rule.Contains(rule)));
    }

    /// <summary>On a row of cells with a wall of rock below and beside it.</summary>
    [Theory]
    [InlineData(true, BrickType.Normal, BrickType.Normal)]
    [InlineData(false, BrickType.LaserHorizontal, BrickType.Normal)]
    [InlineData(true, BrickType.Cage, BrickType.Cage)]
    public void What_nothing_can_harm_is_found(bool isSafe, BrickType left, BrickType right)
    {
        var level = Good();
        // The two bricks lie side by side in 34 and 35. Rocks stand in 24 and 25 below, 33 and 36
        // beside and 44 and 45 above, so all four sides are closed. The rocks use their cells as
        // ids, which can't clash with 1 and 2.
        level.list = [Unit(left, 34, 1), Unit(right, 35, 2), .. new[] { 24, 25, 33, 36, 44, 45 }.Select(static cell => Unit(BrickType.Rock, cell, cell))];
        // Reason gives null when something can still be harmed. Walled in, two plain bricks are
        // out of reach, but a laser beside a brick is enough.
        Assert.Equal(isSafe, new Dead(level).Reason() is not null);
        level.list.RemoveAll(static unit => unit.Kind.Type == BrickType.Rock);
        // In the open only the pair of cages is still beyond harm, so it isn't the rock that
        // protects them.
        Assert.Equal(left == BrickType.Cage, new Dead(level).Reason() is not null);
    }

    [Fact]
    public void A_good_level_has_no_faults() => Assert.Empty(new Rules(LevelMetrix.NORMAL_LEVEL, Good()).Check());

    /// <summary>The first thing that goes wins it; beside a pit without a wheel, the last brick.</summary>
    [Theory]
    [InlineData(BrickType.Clay)]
    [InlineData(BrickType.AddBall)]
    [InlineData(BrickType.WaterTrap4x4, BrickType.Normal)]
    public void A_level_that_can_be_won_is_played(params BrickType[] kinds)
    {
        var level = Good();
        // Five cells apart, so that the pit of four columns doesn't cover the brick beside it.
        level.list = [.. kinds.Select(static (kind, i) => Unit(kind, 50 + 5 * i, i + 1))];
        Assert.Empty(new LevelRules(level).Check());
    }

    [Theory, MemberData(nameof(Broken))]
    public void A_broken_rule_is_named(string rule, int cell, Action<LevelData> breakIt)
    {
        // A new level for each case, as the change is made in place.
        var level = Good();
        breakIt(level);
        // Single asks for the fault and rules out a second one, so a change that breaks two rules
        // can't stand in the list.
        var fault = Assert.Single(new Rules(LevelMetrix.NORMAL_LEVEL, level).Check());
        Assert.Contains(rule, fault.Rule);
        Assert.Equal((LevelMetrix.NORMAL_LEVEL, level.levelConfig.Number, cell), (fault.Folder, fault.Level, fault.Cell));
    }

    /// <summary>
    /// Good is made for the normal road: it sets no RoundCounter, has 26 rows and holds nobody who
    /// decides. Each of these is one fault here.
    /// </summary>
    [Fact]
    public void Survival_levels_have_rounds_one_page_and_somebody_who_decides() =>
        Assert.Equal(3, new Rules(LevelMetrix.SURVIVAL, Good(20)).Check().Count());

    /// <summary>
    /// A pit with water needs one wheel, and a pit with a shark also a stone that falls on it. The
    /// cases leave one of these out, give two pits, or put a brick too low; the last has all it
    /// needs and must be free of faults.
    /// </summary>
    [Theory]
    [InlineData("drains one pit, and there are 0", BrickType.WaterValve2X1)]
    [InlineData("drains one pit, and there are 2", BrickType.WaterTrap4x4, BrickType.StoneTrap4x4, BrickType.WaterValve2X1, BrickType.TreeStone2x1)]
    [InlineData("no wheel lets the water out", BrickType.WaterTrap4x4, BrickType.Normal1x2)]
    [InlineData("no stone falls on the shark", BrickType.StoneTrap4x4, BrickType.WaterValve3X1)]
    [InlineData("4 volleys take this to the ground", BrickType.WaterTrap4x4, BrickType.WaterValve3X1, BrickType.Normal)]
    [InlineData("", BrickType.StoneTrap4x4, BrickType.WaterValve3X1, BrickType.TreeStone3x1)]
    public void A_level_with_a_pit_can_be_won(string rule, params BrickType[] kinds)
    {
        var level = Good(20);
        // Kinds are laid out in pairs, at columns 0 and 5, and each further pair four rows higher,
        // so that two pits of 4x4 have room: four kinds go to 50, 55, 90 and 95. A Normal goes to
        // cell 40 instead, one row below the rest.
        level.list = [.. kinds.Select(static (kind, i) => Unit(kind, kind == BrickType.Normal ? 40 : 50 + i % 2 * 5 + i / 2 * 40, i + 1))];
        level.list.ForEach(static unit => unit.HpValue = 1);
        var faults = new Rules(LevelMetrix.SURVIVALA, level).Check().Select(static fault => fault.Rule);
        if (rule == "")
            Assert.Empty(faults);
        else
            Assert.Contains(rule, Assert.Single(faults));
    }
}
