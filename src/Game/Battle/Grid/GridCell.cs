namespace BrickVolley;

/// <summary>One place of a grid. Its node stands at the cell's lower left corner.</summary>
public sealed class GridCell : Component
{
    /// <summary>The width of the cell's template in the world.</summary>
    public const float TemplateWidth = 0.64f;

    public int Index;
    public CellUnit? Unit;
    public CellPlaceType PlaceType;
    public LevelGrid Mygrid = null!;
    public List<CellDataStruct> Datalist = [];

    /// <summary>Nothing stands on it, nor is on its way there.</summary>
    public bool IsFree => this is { PlaceType: CellPlaceType.Empty, Unit: null };

    public Point ToPoint() => Mygrid.IndexToPoint(Index);

    public GridCell? GetUpCell() => Neighbour(0, 1);

    public GridCell? GetDownCell() => Neighbour(0, -1);

    public GridCell? GetLeftCell() => Neighbour(-1, 0);

    public GridCell? GetRightCell() => Neighbour(1, 0);

    public GridCell? Neighbour(Direction d) => d switch
    {
        Direction.Up => GetUpCell(),
        Direction.Down => GetDownCell(),
        Direction.Left => GetLeftCell(),
        _ => GetRightCell(),
    };

    /// <summary>Null beyond the grid's rim.</summary>
    public GridCell? Neighbour(int right, int up)
    {
        var (x, y) = (Index % Mygrid.ColCount + right, Index / Mygrid.ColCount + up);
        return x >= 0 && x < Mygrid.ColCount && y >= 0 && y < Mygrid.RowCount
            ? Mygrid.cellList[y * Mygrid.ColCount + x]
            : null;
    }

    public Vector2 CenterPos() => Node.Position + new Vector2(TemplateWidth / 2 * Node.LocalScale.X);

    public void ClearUnit() => (Unit, PlaceType) = (null, CellPlaceType.Empty);

    public int GetCellValue(CellDataType t) => Datalist.ValueOf(t);

    public void SetCellDataValue(CellDataType t, int v)
    {
        if (Datalist.Entry(t) is { } entry)
            entry.value = v;
        else
            Datalist.Add(new(t, v));
    }

    public void DeleteCellDataValue(CellDataType t) => Datalist.Delete(t);

    /// <summary>How likely, in percent, a new unit prefers this cell.</summary>
    public int GetTerrianValue(int playerLevel) =>
        GetCellValue(CellDataType.TERRIAN_SEED_EASY + (playerLevel is >= 0 and <= 3 ? playerLevel : 0));

    public CellData ToCellData() => new() { CellIndex = Index, list = [.. Datalist] };

    public void FromCellData(CellData data) => Datalist = [.. data.list];
}
