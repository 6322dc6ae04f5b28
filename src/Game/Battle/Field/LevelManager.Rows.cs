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
                if (cell.Unit is not { } unit || unit.GetLeftTopCell() != cell || !HasRoom(battle, unit, column, EntryRow + 1 - unit.RowCount))
                    continue;
                var from = unit.GetMainCell()!;
                level.RemoveUnit(unit, false);
                if (battle.PlaceUnit(unit, new Point(column, EntryRow + 1 - unit.RowCount)))
                    enteredUnits.Add((unit, from));
            }
        if (currentLoadRow < level.RowCount)
            currentLoadRow++;
    }

    static bool HasRoom(LevelGrid grid, CellUnit unit, int column, int row)
    {
        for (var x = column; x < column + unit.ColCount; x++)
            for (var y = row; y < Math.Min(row + unit.RowCount, grid.RowCount); y++)
                if (grid.GetCell(new Point(x, y)).Unit is not null)
                    return false;
        return true;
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
            // Of a taller unit only the upper part has reached the entry row.
            var to = cell.PlaceType == CellPlaceType.Unit ? row : row - 1;
            battle.RemoveUnit(unit, false);
            PlaceWaiting(unit, column, to);
        }
    }

    void Refill(int row, LevelGrid to, int toRow)
    {
        var level = levelController.levelGrid;
        if (row < 0 || row >= level.RowCount || toRow < 0)
            return;
        for (var column = 0; column < level.ColCount; column++)
        {
            if (level.GetCell(new Point(column, row)).Unit is not { } unit || unit.Kind.Is(BrickTraits.KeepsItsRow)
                || to.GetCell(new Point(column, toRow)).Unit is not null)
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
        // Another one may still wait there; lower ones come first.
        while (row > 0 && !HasRoom(level, unit, column, row))
            row--;
        level.PlaceUnit(unit, new Point(column, Math.Max(row, 0)));
        returnedRows.Add(Math.Max(row, 0) + unit.RowCount - 1);
    }

    CellUnit[] SortedUnits(bool fromTop)
    {
        var sorted = Units.OrderBy(static unit => unit.GetMainCell()?.Index ?? -1).ToArray();
        if (fromTop)
            Array.Reverse(sorted);
        return sorted;
    }
}
