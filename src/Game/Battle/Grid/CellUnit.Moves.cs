namespace BrickVolley;

/// <summary>How a unit goes from cell to cell.</summary>
public sealed partial class CellUnit
{
    public void addCells(GridCell cell, CellPlaceType t)
    {
        (cell.Unit, cell.PlaceType) = (this, t);
        cells.Add(cell);
    }

    public void ClearCells()
    {
        foreach (var cell in cells)
            if (cell.Alive())
                cell.ClearUnit();
        cells.Clear();
    }

    public void RestPosToCell()
    {
        if (GetMainCell() is { } cell)
            Node.Position = cell.Node.Position;
    }

    /// <summary>One row down, if there is room for all of it.</summary>
    public void FallDown(float f)
    {
        if (!ShowFall)
        {
            if (SpecialShowFall)
                Node.Send("ShowFall", f, required: true);
            return;
        }
        if (GetMainCell()?.GetDownCell() is not { } down || !cells.TrueForAll(cell => HasRoomIn(cell.GetDownCell())))
            return;
        MyGrid.PlaceUnit(this, down, false);
        Node.MoveTo(down.Node.Position, f);
    }

    /// <summary>A unit that leaves the field at the top is gone.</summary>
    public void MoveUp(int lineNum)
    {
        if (!ShowFall)
        {
            if (SpecialShowFall)
                Node.Send("DoMoveUp", lineNum, required: true);
            return;
        }
        for (; lineNum > 0 && GetMainCell() is { } main; lineNum--)
            if (cells.TrueForAll(cell => HasRoomIn(cell.GetUpCell())))
                MyGrid.PlaceUnit(this, main.GetUpCell(), true);
    }

    bool HasRoomIn(GridCell? cell) => cell?.Unit is not { } other || other == this;

    /// <summary>Stops at the grid's rim.</summary>
    public void Move(Direction d, int step)
    {
        if (GetMainCell() is not { } main)
            return;
        var (x, y) = main.ToPoint();
        (x, y) = d switch
        {
            Direction.Up => (x, y + step),
            Direction.Down => (x, y - step),
            Direction.Left => (x - step, y),
            _ => (x + step, y),
        };
        MyGrid.PlaceUnit(this, new Point(Math.Clamp(x, 0, MyGrid.ColCount - 1), Math.Clamp(y, 0, MyGrid.RowCount - 1)));
    }

    /// <summary>While the whole field goes, nobody asks for its cells any more.</summary>
    protected override void OnDestroy()
    {
        if (Node.Parent is { IsActive: true })
            ClearCells();
    }
}
