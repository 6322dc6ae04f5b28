/*
 * Collects the faults of one level. Check starts with the general LevelRules and restates their
 * faults with folder and level number, then adds lessons, healed coins and quality, and last the
 * rules of the survival folder or the pit folder. These read the config and units taken at
 * construction, and they are lazy, so they run as Check spreads them into its list. Lessons and
 * Quality limit themselves by folder, while Survival and Pits rely on the switch in Check.
 */
namespace BrickVolley.Levels;

/// <summary>What a level that comes with the game must keep beyond <see cref="LevelRules"/>: lessons, and modes of their own.</summary>
sealed class Rules(string folder, LevelData level)
{
    /// <summary>Bricks that a lesson points at.</summary>
    static readonly (string Folder, int Level, int Cell, BrickType Kind)[] pointedAt =
    [
        (LevelMetrix.NORMAL_LEVEL, 9, 93, BrickType.Normal),
        (LevelMetrix.NORMAL_LEVEL, 11, 123, BrickType.Normal),
        (LevelMetrix.SURVIVAL, 1, 119, BrickType.Rabbit),
        (LevelMetrix.SURVIVAL, 1, 123, BrickType.GoldBox),
        (LevelMetrix.SURVIVAL, 2, 132, BrickType.MoveTable),
        (LevelMetrix.SURVIVAL, 5, 112, BrickType.Vine),
        (LevelMetrix.SURVIVAL, 9, 231, BrickType.SpikedWall),
        (LevelMetrix.SURVIVAL, 13, 99, BrickType.SulfuricAcid),
        (LevelMetrix.SURVIVALA, 1, 106, BrickType.WaterValve3X1),
        (LevelMetrix.SURVIVALA, 2, 155, BrickType.StoneTrap6x6),
        (LevelMetrix.SURVIVALA, 2, 248, BrickType.TreeStone3x1),
    ];

    /// <summary>The boxing glove's lesson takes this row, whichever neighbour the player touches.</summary>
    const int gloveLevel = 11, gloveRow = 6;

    /// <summary>More of them are a long way to go.</summary>
    const int mostPlain = 180;

    readonly LevelConfigStruct config = level.levelConfig;
    readonly List<(CellUnitData Data, BrickKind Kind)> units = [.. level.list.Select(static unit => (unit, unit.Kind))];

    int Page => LevelMetrix.FindRowSizeByCol(config.Col);

    public IEnumerable<Fault> Check()
    {
        var faults = new LevelRules(level).Check().Select(fault => Fault(fault.Rule, fault.Cell)).ToList();
        // A width that LevelMetrix doesn't know ends the check with the general faults, because
        // some of the further rules need Page, which is derived from the width.
        return !LevelMetrix.HasWidth(config.Col) ? faults : [.. faults, .. Lessons(), .. Mines(), .. Quality(), .. folder switch
        {
            LevelMetrix.SURVIVAL => Survival(),
            LevelMetrix.SURVIVALA => Pits(),
            _ => [],
        }];
    }

    IEnumerable<Fault> Lessons()
    {
        // Cell and kind must both match, and the cell must lie on the first page: from Page times
        // Col upwards it is a fault even when the brick is there.
        foreach (var (of, number, cell, kind) in pointedAt)
            if (of == folder && number == config.Number && !units.Exists(unit => unit.Data.CellIndex == cell && unit.Kind.Type == kind && cell < Page * config.Col))
                yield return Fault($"the lesson looks for a {kind} here", cell);
        // Index 1 is the brick of level 11, so reordering pointedAt changes what is checked. With
        // 19 columns 123 / 19 gives row 6 and passes; with 11 it gives row 11.
        if (folder == LevelMetrix.NORMAL_LEVEL && config.Number == gloveLevel && pointedAt[1].Cell / config.Col != gloveRow)
            yield return Fault($"the lesson takes row {gloveRow}", pointedAt[1].Cell);
    }

    /// <summary>A coin that is healed pays again and again.</summary>
    IEnumerable<Fault> Mines() =>
        from coin in units
        where coin.Kind.Type == BrickType.GoldCoin && units.Exists(nurse => (nurse.Kind.Type == BrickType.CureBrick || nurse.Kind.Makes.Contains(BrickType.CureBrick))
            && level.PlaceOf(nurse.Data) is var (x, y) && level.PlaceOf(coin.Data) is var (column, row) && Math.Abs(x - column) + Math.Abs(y - row) == 1)
        select Fault($"a {coin.Kind.Type} beside a brick that heals it pays without end", coin.Data.CellIndex);

    /// <summary>What makes a level worth playing, as far as its file shows that.</summary>
    IEnumerable<Fault> Quality()
    {
        if (folder != LevelMetrix.NORMAL_LEVEL)
            yield break;
        // 180 is still allowed; from 181 on the pattern hands the count to the message.
        if (units.Count(static unit => Likeness.IsPlain(unit.Kind)) is > mostPlain and var plain)
            yield return Fault($"{plain} plain bricks bore everybody");
        // Only three rising scores with a positive first are compared; others get no fault from
        // this rule. The second has to reach SecondStar times the first, and the third ThirdStar
        // times the second.
        if (config.StarScore is [> 0 and var one, var two, var three] && one < two && two < three
            && (two < Measure.SecondStar * one || three < Measure.ThirdStar * two))
            yield return Fault($"the scores for stars, {one} {two} {three}, lie too close together");
    }

    /// <summary>Rows never move there, and a rabbit or a gold box decides.</summary>
    IEnumerable<Fault> Survival()
    {
        if (config.Row != Page)
            yield return Fault("only the first page is ever seen");
        if (config.RoundCounter <= 0)
            yield return Fault("there are no rounds");
        if (!units.Exists(static unit => unit.Kind.Type is BrickType.Rabbit or BrickType.GoldBox))
            yield return Fault("nothing decides who wins");
    }

    /// <summary>A cub decides there, and its pit must be full before anything reaches the ground.</summary>
    IEnumerable<Fault> Pits()
    {
        var pits = Of("WaterTrap", "StoneTrap");
        // The rules below read pits[0], so any other count ends the check here.
        if (pits.Count != 1)
        {
            yield return Fault($"a wheel drains one pit, and there are {pits.Count}");
            yield break;
        }
        if (Of("WaterValve").Count == 0)
            yield return Fault("no wheel lets the water out");
        if (Of("StoneTrap").Count > 0 && Of("TreeStone").Count == 0)
            yield return Fault("no stone falls on the shark");
        // For 8 steps and an HpValue of 3 this gives 5 volleys. With 11 columns, a lowest unit at
        // cell 44 is in row 4 and gets a fault, while one at cell 66 is in row 6 and passes.
        var volleys = WaterTrap.StepsOf(pits[0].Kind.Columns) - pits[0].Data.HpValue;
        var lowest = units.Min(static unit => unit.Data.CellIndex);
        if (lowest / config.Col <= volleys)
            yield return Fault($"{volleys} volleys take this to the ground", lowest);

        // Goes by the start of the type's name, so StoneTrap6x6 counts as a StoneTrap, and
        // renaming a BrickType can change the result without an error.
        List<(CellUnitData Data, BrickKind Kind)> Of(params string[] names) =>
            units.FindAll(unit => Array.Exists(names, unit.Kind.Type.ToString().StartsWith));
    }

    /// <summary>
    /// Without a cell the fault concerns the level as a whole.
    /// </summary>
    Fault Fault(string rule, int cell = -1) => new(folder, config.Number, cell, rule);
}
