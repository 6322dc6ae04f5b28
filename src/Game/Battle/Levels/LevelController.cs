/*
 * Joins a LevelGrid to the level that was last put on it. Most calls go straight to levelGrid,
 * which holds the cells and units, so it must be set before any of them. CreateLevelMap builds an
 * empty grid, while Load records the level and its header here and has the grid take it in.
 */
namespace BrickVolley;

/// <summary>A grid and the level on it. It also answers the grid's questions for those who hold the controller.</summary>
public sealed partial class LevelController : Component
{
    public LevelConfigStruct? curLevelConfig;

    /// <summary>Holds the cells; places on the grid are counted from here.</summary>
    public Node GridContainer = null!;

    public LevelGrid levelGrid = null!;
    LevelData? curLevelData;

    /// <summary>
    /// Setting it replaces the header here only; curLevelData keeps its own.
    /// </summary>
    public LevelConfigStruct? CurLevelConfig
    {
        get => curLevelConfig;
        set => curLevelConfig = value;
    }

    public LevelData? CurLevelData => curLevelData;

    /// <summary>
    /// The grid starts anew: its old cells, listed units and undo copy are destroyed and its brick
    /// counts return to 0.
    /// </summary>
    public void CreateLevelMap(int row, int col) => levelGrid.CreateNewGrid(row, col);

    public Point GetGridCoordinate(Vector2 point, float gridSize) => LevelGrid.GetGridCoordinate(point, gridSize);

    public GridCell? GetcellByPos(Vector2 point, float gridSize) => levelGrid.GetcellByPos(point, gridSize);

    /// <summary>
    /// Without a cell the unit goes back to the object pool and the answer is false.
    /// </summary>
    public bool PlaceUnit(CellUnit u, GridCell? cell) => levelGrid.PlaceUnit(u, cell, true);

    public void RemoveUnit(CellUnit unit, bool widthDestroy) => levelGrid.RemoveUnit(unit, widthDestroy);

    public void CellIteration(Action<GridCell> f) => levelGrid.CellIteration(f);

    public void UnitIteration(Action<CellUnit> f) => levelGrid.UnitIteration(f);

    public List<CellUnit> GetUnitsByRowRange(int startRow, int endRow) => levelGrid.GetUnitsByRowRange(startRow, endRow);

    public int GetNullUtilCell(int removeRawNum_down, int removeRawNum_Up) => levelGrid.GetNullUtilCell(removeRawNum_down, removeRawNum_Up);

    public int GetChocolateNearIndex(out int hp) => levelGrid.GetChocolateNearIndex(out hp);

    public int GetCellNumByType(BrickType type) => levelGrid.GetCellNumByType(type);

    public int GetCellNumByTypeAndIce(BrickType type) => levelGrid.GetCellNumByTypeAndIce(type);

    public List<CellUnit> GetLinkCellByType(GridCell cell, BrickType type) => levelGrid.GetLinkCellByType(cell, type);

    public int GetMostDownRowNumWithUnit() => levelGrid.GetMostDownRowNumWithUnit();

    /// <summary>Left to right; the list comes from the list pool.</summary>
    public List<GridCell> GetCellsByRow(int row)
    {
        // A row's cells lie side by side in the grid's array: with 10 columns, row 2 is cells 20
        // to 29. A row beyond the top makes GetCell throw.
        var cells = ListPool<GridCell>.Get();
        for (var i = 0; i < levelGrid.ColCount; i++)
            cells.Add(levelGrid.GetCell(row * levelGrid.ColCount + i));
        return cells;
    }

    /// <summary>
    /// The top row, as rows count from the bottom.
    /// </summary>
    public List<GridCell> GetLastRowCells() => GetCellsByRow(levelGrid.RowCount - 1);
}
