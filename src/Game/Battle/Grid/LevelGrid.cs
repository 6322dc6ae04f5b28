namespace BrickVolley;

/// <summary>
/// Cells in rows from the bottom, and the units on them. A battle has two: the field that one sees, and the whole
/// level whose rows are still to come.
/// </summary>
public sealed partial class LevelGrid : Component
{
    public int RowCount, ColCount;

    /// <summary>A cell's index is its row times <see cref="ColCount"/> plus its column.</summary>
    public GridCell[] cellList = [];

    /// <summary>In the order in which they came.</summary>
    public List<CellUnit> unitList = [];

    public Node CellPrefab = null!;
    public Node CellChunkPrefab = null!;

    /// <summary>Parent of all units. Asleep for rows that are still to come, so that nothing can touch them.</summary>
    public Node UnitsContainer = null!;

    Node? cellChunk;

    public void CreateNewGrid(int row, int col)
    {
        (RowCount, ColCount) = (row, col);
        DropCopy();
        cellChunk?.Destroy();
        cellChunk = CellChunkPrefab.Copy(Node);
        foreach (var unit in unitList)
            unit.Node.Destroy();
        unitList = [];
        defaultBrickCount();
        cellList = new GridCell[row * col];
        for (var i = 0; i < cellList.Length; i++)
        {
            var node = CellPrefab.Copy(cellChunk);
            node.Name = i.ToString();
            var cell = cellList[i] = node.Need<GridCell>();
            (cell.Index, cell.Mygrid) = (i, this);
        }
        UnitsContainer.MoveToFront();
    }

    public Point IndexToPoint(int index) => new(index % ColCount, index / ColCount);

    public Point IndexToPoint(GridCell? cell) => cell is null ? default : IndexToPoint(cell.Index);

    public Vector2 IndexToCoordinate(int index) => new(index % ColCount, index / ColCount);

    public Vector2 IndexToCoordinate(GridCell cell) => IndexToCoordinate(cell.Index);

    public static Point GetGridCoordinate(Vector2 point, float gridSize) =>
        new((int)MathF.Floor(point.X / gridSize), (int)MathF.Floor(point.Y / gridSize));

    public GridCell GetCell(Point point) => cellList[point.Y * ColCount + point.X];

    /// <summary>Null above and below the grid; a column beyond its side counts on into the next row.</summary>
    public GridCell? GetCell(float x, float y)
    {
        var index = (int)x + (int)MathF.Floor(y) * ColCount;
        return index >= 0 && index < cellList.Length ? cellList[index] : null;
    }

    public GridCell GetCell(int index) => index < cellList.Length
        ? cellList[index]
        : throw new ArgumentOutOfRangeException(null, $"index is out,index:{index},length:{cellList.Length}");

    /// <param name="point">From the grid's lower left corner.</param>
    public GridCell? GetcellByPos(Vector2 point, float gridSize)
    {
        var (x, y) = GetGridCoordinate(point, gridSize);
        return x >= 0 && x < ColCount ? GetCell(x, y) : null;
    }

    public void CellIteration(Action<GridCell> f)
    {
        foreach (var cell in cellList)
            f(cell);
    }

    /// <summary>Units may come and go meanwhile: those that have left are left out.</summary>
    public void UnitIteration(Action<CellUnit> f)
    {
        var units = ListPool<CellUnit>.Get();
        units.AddRange(unitList);
        foreach (var unit in units)
            if (unit.ListedOn == this && unit.Alive())
                f(unit);
        ListPool<CellUnit>.Add(units);
    }
}
