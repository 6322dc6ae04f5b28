namespace BrickVolley;

/// <summary>A broken rule.</summary>
/// <param name="Cell">Where; -1 for the level as a whole.</param>
/// <param name="Lacks">One more of this kind may mend it.</param>
public sealed record LevelFault(int Cell, string Rule, BrickType? Lacks = null)
{
    /// <summary>A maker can save the level so, and go on another day.</summary>
    public bool CanWait { get; init; } = true;

    /// <summary>It speaks of a value among the level's settings, not of what is drawn.</summary>
    public bool IsSetting { get; init; }
}

/// <summary>What every level must keep, wherever it was made, or the game can't play or win it.</summary>
public sealed partial class LevelRules(LevelData level)
{
    readonly LevelConfigStruct config = level.levelConfig;
    readonly List<(CellUnitData Data, BrickKind Kind)> units = [.. level.list.Select(static unit => (unit, unit.Kind))];

    int Page => LevelMetrix.FindRowSizeByCol(config.Col);

    public IEnumerable<LevelFault> Check()
    {
        if (!LevelMetrix.HasWidth(config.Col))
            return [Fault($"no field has {config.Col} columns")];
        return [.. Header(), .. Targets(), .. Places(), .. HitPoints(), .. Links(), .. Needs()];
    }

    IEnumerable<LevelFault> Header()
    {
        if (config.Row <= 0 || config.Row % Page != 0)
            yield return Fault($"{config.Row} rows are no whole pages of {Page}");
        if (config.InitBallCount <= 0)
            yield return Fault("there are no balls");
        if (units.Count == 0)
            yield return Fault("there are no bricks", lacks: BrickType.Normal);
        if (!(0 < config.StarScore[0] && config.StarScore[0] < config.StarScore[1] && config.StarScore[1] < config.StarScore[2]))
            yield return Fault("the scores for stars must rise") with { IsSetting = true };
        foreach (var cell in level.cellList)
            if (cell.CellIndex >= Page * config.Col)
                yield return Fault("only cells of the first page have entries of their own", cell.CellIndex);
    }

    IEnumerable<LevelFault> Targets()
    {
        if (config.TargetNumbers.Length < config.TargetTypes.Length)
            yield return Fault("each target needs a number");
        if (config.TargetTypes.All(static type => type == WinConditonType.None))
            yield return Fault("there is no target");
        else if (config.TargetTypes.All(static type => type is WinConditonType.None or WinConditonType.AllBrick)
            && units.Count > 0 && units.TrueForAll(static unit => StaysForEver(unit.Kind)))
            yield return Fault("nothing here can be broken", lacks: units.Exists(static unit => IsPit(unit.Kind)) ? BrickType.WaterValve2X1 : BrickType.Normal);
        foreach (var (type, number) in config.TargetTypes.Zip(config.TargetNumbers).Where(static target =>
            target.First is not (WinConditonType.None or WinConditonType.AllBrick)))
            if (number <= 0)
                yield return Fault($"the target {type} asks for none", lacks: SourceOf(type));
            else if (number > level.CountFor(type))
                yield return Fault($"{number} {type} can't be collected, there are {level.CountFor(type)}", lacks: SourceOf(type)) with
                {
                    CanWait = type != WinConditonType.Coke,
                };
    }

    /// <summary>Balls never take it off the field. Any other kind that goes wins a level without bricks that must.</summary>
    static bool StaysForEver(BrickKind kind) => kind.Is(BrickTraits.Optional)
        && (kind.Is(BrickTraits.Immune) || kind.Type is BrickType.Portal or BrickType.RotationCan)
        // Where one of these stands, it says who wins.
        && kind.Type is not (BrickType.Rabbit or BrickType.GoldBox);

    internal static bool HasPit(LevelData level) => level.list.Exists(static unit => IsPit(unit.Kind));

    /// <summary>Only a valve lets the water out.</summary>
    static bool IsPit(BrickKind kind) => kind.Type is BrickType.WaterTrap5x5 or (>= BrickType.StoneTrap and <= BrickType.StoneTrap7x7);

    /// <summary>The kind that counts for a target.</summary>
    internal static BrickType? SourceOf(WinConditonType target) =>
        target == WinConditonType.None ? null : BrickKind.All.FirstOrDefault(kind => kind.Collects == target || kind.ClearedFor == target)?.Type;

    /// <summary>Rows that no brick may cover: balls come home in the lowest two, and where pages meet a row never enters.</summary>
    public static bool StaysFree(int row, int page) => row < 2 || row == page - 1 || row % page == 0;

    /// <summary>Units enter row by row from the second page on; some rows never do, and the lowest would lose the level at once.</summary>
    IEnumerable<LevelFault> Places()
    {
        var taken = new HashSet<int>();
        foreach (var (unit, kind) in units)
        {
            var (x, y) = (unit.CellIndex % config.Col, unit.CellIndex / config.Col);
            if (x + kind.Columns > config.Col || y + kind.Rows > config.Row)
                yield return Fault($"a {kind.Type} reaches out of the level", unit.CellIndex);
            for (var row = y; row < y + kind.Rows; row++)
            {
                if (StaysFree(row, Page))
                    yield return Fault($"a {kind.Type} covers row {row}, which must stay free", unit.CellIndex);
                for (var column = x; column < x + kind.Columns; column++)
                    if (!taken.Add(row * config.Col + column))
                        yield return Fault($"a {kind.Type} covers another brick", unit.CellIndex);
            }
        }
    }

    IEnumerable<LevelFault> HitPoints() =>
        from unit in units
        where unit.Data.HpValue <= 0
        select Fault($"a {unit.Kind.Type} has no hit points", unit.Data.CellIndex);

    /// <summary>Each entry that names a partner, and the partner's entry that must name the unit in turn.</summary>
    static readonly (CellUnitDataType, CellUnitDataType)[] links =
    [
        (CellUnitDataType.UP_UNIT_INDEX, CellUnitDataType.DOWN_UNIT_INDEX), (CellUnitDataType.DOWN_UNIT_INDEX, CellUnitDataType.UP_UNIT_INDEX),
        (CellUnitDataType.LEFT_UNIT_INDEX, CellUnitDataType.RIGHT_UNIT_INDEX), (CellUnitDataType.RIGHT_UNIT_INDEX, CellUnitDataType.LEFT_UNIT_INDEX),
    ];

    IEnumerable<LevelFault> Links()
    {
        foreach (var twins in level.list.GroupBy(static unit => unit.GetCellUnitValue(CellUnitDataType.ID)).Where(static same => same.Key < 0 || same.Count() > 1))
            yield return Fault(twins.Key < 0 ? "a unit has no id" : $"{twins.Count()} units have the id {twins.Key}", twins.Last().CellIndex);
        foreach (var (unit, kind) in units)
        {
            var partner = Partner(unit, CellUnitDataType.LINKID);
            if (kind.Type is BrickType.Portal or BrickType.BrickKey && partner is null
                || kind.Type == BrickType.Portal && partner != null && Partner(partner, CellUnitDataType.LINKID) != unit)
                yield return Fault($"a {kind.Type} has no partner", unit.CellIndex, kind.Type == BrickType.BrickKey ? BrickType.LockBox : kind.Type) with
                {
                    CanWait = kind.Type != BrickType.BrickKey,
                };
            foreach (var (to, back) in links)
                if (unit.GetCellUnitValue(to) >= 0 && (Partner(unit, to) is not { } part || Partner(part, back) != unit))
                    yield return Fault($"a {kind.Type} has lost the part that {to} names", unit.CellIndex);
        }
    }

    CellUnitData? Partner(CellUnitData unit, CellUnitDataType link) => unit.GetCellUnitValue(link) is >= 0 and var id
        ? level.list.Find(other => other.GetCellUnitValue(CellUnitDataType.ID) == id)
        : null;

    static LevelFault Fault(string rule, int cell = -1, BrickType? lacks = null) => new(cell, rule, lacks);
}
