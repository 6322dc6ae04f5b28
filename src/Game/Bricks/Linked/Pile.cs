namespace BrickVolley;

/// <summary>Units that stand on each other and belong together. The level says of each which one is above and below.</summary>
static class Pile
{
    /// <summary>Those above it that are on the field, the nearest first.</summary>
    public static List<CellUnit> Above(CellUnit unit)
    {
        var found = new List<CellUnit>();
        // A level may link them in a ring.
        for (var next = Next(unit); next is not null && next != unit && !found.Contains(next); next = Next(next))
            found.Add(next);
        return found;

        static CellUnit? Next(CellUnit unit) =>
            LevelManager.Instance.battleLevelController.levelGrid.GetUnitById(unit.GetCellUnitValue(CellUnitDataType.UP_UNIT_INDEX));
    }

    /// <summary>Links the unit to what was drawn right above and below it, if that counts for the same target.</summary>
    public static void Tie(CellUnitData unit, LevelData level)
    {
        if (Neighbour(unit, level, 1) is { } above)
            unit.list.Add(new(CellUnitDataType.UP_UNIT_INDEX, above.Id));
        if (Neighbour(unit, level, -1) is { } below)
            unit.list.Add(new(CellUnitDataType.DOWN_UNIT_INDEX, below.Id));
    }

    /// <summary>How many were drawn above it without a gap.</summary>
    public static int CountAbove(CellUnitData unit, LevelData level) =>
        Neighbour(unit, level, 1) is { } above ? 1 + CountAbove(above, level) : 0;

    public static CellUnitData? Neighbour(CellUnitData unit, LevelData level, int rows) =>
        level.list.Find(other => other.CellIndex == unit.CellIndex + rows * level.levelConfig.Col && other.Kind.Collects == unit.Kind.Collects);
}
