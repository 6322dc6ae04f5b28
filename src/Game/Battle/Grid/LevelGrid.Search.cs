namespace BrickVolley;

/// <summary>Questions about what stands where.</summary>
public sealed partial class LevelGrid
{
    /// <summary>Each once; the list comes from the list pool.</summary>
    public List<CellUnit> GetUnitsByRowRange(int startRow, int endRow)
    {
        var units = ListPool<CellUnit>.Get();
        for (var i = startRow * ColCount; i < Math.Min((endRow + 1) * ColCount, cellList.Length); i++)
            if (cellList[i].Unit is { } unit && !units.Contains(unit))
                units.Add(unit);
        return units;
    }

    public int GetMostDownRowNumWithUnit()
    {
        var lowest = RowCount - 2;
        foreach (var unit in unitList)
            if (unit.GetMainCell() is { } cell)
                lowest = Math.Min(lowest, cell.Index / ColCount);
        return lowest;
    }

    /// <summary>By the number that the level gives to it.</summary>
    public CellUnit? GetUnitById(int id) =>
        id == -1 ? null : unitList.Find(unit => unit.GetCellUnitValue(CellUnitDataType.ID) == id);

    public CellUnit? GetUnitByLinkId(CellUnit unit) => GetUnitById(unit.GetCellUnitValue(CellUnitDataType.LINKID));

    public void RemoveLinkUnit(CellUnit unit)
    {
        if (GetUnitByLinkId(unit) is { } linked)
            RemoveUnit(linked, true);
    }

    public int GetTotalHpNumOfUnits() => unitList.Sum(static unit => unit.HpValue);

    public int GetCellNumByType(BrickType type) => cellList.Count(cell => cell.Unit?.UnitPrefabKey == type);

    public int GetCellNumByTypeAndIce(BrickType type) =>
        cellList.Count(cell => cell.Unit is { cellState: CellState.Ice } unit && unit.UnitPrefabKey == type);

    /// <summary>All of a kind that hang together with the cell's unit, nearest first and without it.</summary>
    public List<CellUnit> GetLinkCellByType(GridCell cell, BrickType type)
    {
        var found = new List<CellUnit>();
        if (cell.Unit is { } start)
            found.Add(start);
        for (var i = 0; i < found.Count; i++)
            foreach (var near in Neighbours(found[i].GetMainCell()))
                if (near != cell && near.Unit is { } unit && unit.UnitPrefabKey == type && !found.Contains(unit))
                    found.Add(unit);
        if (found.Count > 0)
            found.RemoveAt(0);
        return found;
    }

    public GridCell? GetNearCellByType(GridCell cell, BrickType type) =>
        Neighbours(cell).FirstOrDefault(near => near.Unit?.UnitPrefabKey == type);

    static IEnumerable<GridCell> Neighbours(GridCell? cell)
    {
        if (cell?.GetUpCell() is { } up)
            yield return up;
        if (cell?.GetRightCell() is { } right)
            yield return right;
        if (cell?.GetDownCell() is { } down)
            yield return down;
        if (cell?.GetLeftCell() is { } left)
            yield return left;
    }

    /// <summary>A brick that chocolate can eat next; -1 when there is none.</summary>
    /// <param name="hp">Of the strongest chocolate: the new piece takes it over.</param>
    public int GetChocolateNearIndex(out int hp)
    {
        var near = ListPool<int>.Get();
        hp = 0;
        foreach (var cell in cellList)
        {
            if (cell.Unit is not { UnitPrefabKey: BrickType.Chocolate, cellState: CellState.Normal } chocolate)
                continue;
            hp = Math.Max(hp, chocolate.Get<BrickBase>()?.hp ?? 0);
            foreach (var other in Neighbours(cell))
                if (other.Unit?.Get<BrickBase>() is { ShouldEatedByChocolate: true } && !near.Contains(other.Index))
                    near.Add(other.Index);
        }
        var choice = near.Count > 0 ? near[Rng.Int(0, near.Count)] : -1;
        ListPool<int>.Add(near);
        return choice;
    }

    /// <summary>
    /// A free cell for a new unit, or -1. The level marks cells that it prefers, each with a chance for every class of
    /// players.
    /// </summary>
    /// <param name="removeRawNum_down">Rows left out at the bottom.</param>
    /// <param name="removeRawNum_Up">Rows left out at the top, one at least.</param>
    /// <param name="suits">What else the cell must be like.</param>
    public int GetNullUtilCell(int removeRawNum_down, int removeRawNum_Up, Predicate<GridCell>? suits = null)
    {
        var (start, end) = (removeRawNum_down * ColCount, (RowCount - removeRawNum_Up) * ColCount);
        if (start < 0 || end < 0 || end >= cellList.Length || start >= cellList.Length)
            return -1;
        var playerClass = PlayerClass();
        var plain = new List<int>();
        var seeds = new SortedDictionary<int, List<int>>();
        for (var i = start; i < end; i++)
        {
            var cell = cellList[i];
            if (!cell.IsFree || suits is not null && !suits(cell))
                continue;
            if (cell.GetCellValue(CellDataType.IS_TERRIAN_SEED) <= 0)
                plain.Add(i);
            else if (seeds.TryGetValue(cell.GetTerrianValue(playerClass), out var same))
                same.Add(i);
            else
                seeds[cell.GetTerrianValue(playerClass)] = [i];
        }
        foreach (var (chance, marked) in seeds.Reverse())
            if (Rng.Float() < chance / 100f)
                return marked[Rng.Int(0, marked.Count)];
        return plain.Count > 0 ? plain[Rng.Int(0, plain.Count)] : -1;
    }

    static int PlayerClass() => (int)(PlayerInfoManager.instance?.GetCurPlayerLevelEnum() ?? PlayerLevelEnum.Newbie);
}
