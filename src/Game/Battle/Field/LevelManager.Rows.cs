namespace BrickVolley;

/// <summary>Rows enter the field with each turn, and leave it again when the player is revived.</summary>
public sealed partial class LevelManager
{
    /// <summary>The next row of the level to enter.</summary>
    public int currentLoadRow;

    /// <summary>Rows of the level that a revive filled again.</summary>
    readonly HashSet<int> returnedRows = [];

    /// <summary>The field's top row stays free: new rows enter below it.</summary>
    int EntryRow => battleLevelController.levelGrid.RowCount - 2;

    int PageHeight => LevelMetrix.FindRowSizeByCol(levelController.levelGrid.ColCount);

    /// <summary>Everything one row down, then the next row enters.</summary>
    public IEnumerator<Wait> DoFallBricks(float f)
    {
        foreach (var unit in SortedUnits(fromTop: false))
            unit.FallDown(f);
        yield return Wait.Seconds(f);
        yield return Wait.Seconds(0.1f);
        LoadRow();
        yield return Wait.FrameEnd;
    }

    /// <summary>Whether a unit of the field can go there: nothing stands in its way, is about to come in or grows there.</summary>
    public bool HasRoom(CellUnit unit, GridCell? at)
    {
        if (at is null || !Fits(unit, at))
            return false;
        for (var y = 0; y < unit.RowCount; y++)
            for (var x = 0; x < unit.ColCount; x++)
                if (at.Neighbour(x, y) is not { } cell || cell is { Unit: null, IsFree: false } || IsAwaited(cell))
                    return false;
        return true;
    }

    static bool Fits(CellUnit unit, GridCell at)
    {
        for (var y = 0; y < unit.RowCount; y++)
            for (var x = 0; x < unit.ColCount; x++)
                if (at.Neighbour(x, y) is not { } cell || cell.Unit is { } other && other != unit)
                    return false;
        return true;
    }

    /// <summary>A tall unit enters with its top row; until then its lower cells stay free for it.</summary>
    bool IsAwaited(GridCell cell)
    {
        var (column, row) = cell.ToPoint();
        var from = currentLoadRow - 1 - EntryRow + row;
        var level = levelController.levelGrid;
        return from >= 0 && from < level.RowCount && level.GetCell(new Point(column, from)).Unit is not null;
    }

    void LoadRow()
    {
        // The editor leaves the first row of each page free; it would only be a pause.
        if (currentLoadRow % PageHeight == 0 && !returnedRows.Contains(currentLoadRow))
            currentLoadRow++;
        var (level, battle) = (levelController.levelGrid, battleLevelController.levelGrid);
        // Some of the rows before may have found a column full, where ice holds the bricks.
        for (var row = 0; row <= Math.Min(currentLoadRow, level.RowCount - 1); row++)
            for (var column = 0; column < level.ColCount; column++)
            {
                var cell = level.GetCell(new Point(column, row));
                if (cell.Unit is not { } unit || unit.GetLeftTopCell() != cell || !Fits(unit, battle.GetCell(new Point(column, EntryRow + 1 - unit.RowCount))))
                    continue;
                var from = unit.GetMainCell()!;
                level.RemoveUnit(unit, false);
                if (battle.PlaceUnit(unit, new Point(column, EntryRow + 1 - unit.RowCount)))
                    enteredUnits.Add((unit, from));
            }
        if (currentLoadRow < level.RowCount)
            currentLoadRow++;
    }

    /// <summary>Everything some rows up. What leaves the field waits again, and free places are filled from there.</summary>
    public void DoMoveUp(int line)
    {
        var (level, battle) = (levelController.levelGrid, battleLevelController.levelGrid);
        for (var i = 0; i < line; i++)
        {
            GiveBack(currentLoadRow - 1 - i);
            foreach (var unit in SortedUnits(fromTop: true))
                unit.MoveUp(1);
        }
        currentLoadRow -= line;
        for (var row = currentLoadRow; row < currentLoadRow + line; row++)
            Refill(row, battle, EntryRow);
        for (var row = currentLoadRow + 1; row < currentLoadRow + line; row++)
            Refill(row, level, row - 1);
    }

    void GiveBack(int row)
    {
        var (level, battle) = (levelController.levelGrid, battleLevelController.levelGrid);
        if (row < 0 || row >= level.RowCount)
            return;
        for (var column = 0; column < level.ColCount; column++)
        {
            var cell = battle.GetCell(new Point(column, EntryRow));
            if (cell.Unit is not { } unit || !(unit.ShowFall || unit.SpecialShowFall))
                continue;
            // Of a tall unit only the upper part has reached the entry row.
            var below = EntryRow - unit.GetMainCell()!.ToPoint().Y;
            battle.RemoveUnit(unit, false);
            PlaceWaiting(unit, column, row - below);
        }
    }

    void Refill(int row, LevelGrid to, int toRow)
    {
        var level = levelController.levelGrid;
        if (row < 0 || row >= level.RowCount || toRow < 0)
            return;
        for (var column = 0; column < level.ColCount; column++)
        {
            var cell = level.GetCell(new Point(column, row));
            if (cell.Unit is not { } unit || cell.PlaceType != CellPlaceType.Unit || unit.Kind.Is(BrickTraits.KeepsItsRow)
                || !Fits(unit, to.GetCell(new Point(column, toRow))))
                continue;
            level.RemoveUnit(unit, false);
            if (to == level)
                PlaceWaiting(unit, column, toRow);
            else
                to.PlaceUnit(unit, new Point(column, toRow));
        }
    }

    void PlaceWaiting(CellUnit unit, int column, int row)
    {
        var level = levelController.levelGrid;
        row = Math.Max(row, 0);
        // Another one may still wait there; lower ones come first. Where bricks have multiplied, only later rows have room.
        var free = Enumerable.Range(0, row + 1).Reverse().Concat(Enumerable.Range(row + 1, level.RowCount - row - 1))
            .FirstOrDefault(at => Fits(unit, level.GetCell(new Point(column, at))));
        level.PlaceUnit(unit, new Point(column, free));
        returnedRows.Add(free + unit.RowCount - 1);
    }

    CellUnit[] SortedUnits(bool fromTop)
    {
        var sorted = Units.OrderBy(static unit => unit.GetMainCell()?.Index ?? -1).ToArray();
        if (fromTop)
            Array.Reverse(sorted);
        return sorted;
    }
}
