namespace BrickVolley;

/// <summary>
/// What stands on a grid: every brick and obstacle. It covers a rectangle of cells; its main cell is the lower left one.
/// </summary>
public sealed partial class CellUnit : Component
{
    /// <summary>The width of a cell in templates of units.</summary>
    public const float CellWidth = 0.8f;

    public CellState cellState;
    public int ColCount = 1;
    public int RowCount = 1;
    public LevelGrid MyGrid = null!;

    /// <summary>The grid that counts it. Not the same: a refused placement leaves a unit listed without cells.</summary>
    [NotCopied] internal LevelGrid? ListedOn;

    /// <summary>The covered cells: the main cell first, then row by row.</summary>
    public List<GridCell> cells = [];

    public BrickType UnitPrefabKey;

    public BrickKind Kind => BrickKind.Of(UnitPrefabKey);

    public int HpValue;
    public int mStatus;
    public List<CellUnitDataStruct> Datalist = [];

    /// <summary>The kind wants the message "OnCellStateChange".</summary>
    public bool NeedSendStateMessage;

    /// <summary>Where it stood in the whole level.</summary>
    public int InitCol, InitRow;

    /// <summary>Falls with the rows.</summary>
    public bool ShowFall = true;

    /// <summary>Moves itself when the rows do: it gets the messages "ShowFall" and "DoMoveUp" instead.</summary>
    public bool SpecialShowFall;

    // For the rabbit
    public bool ForRabbitStand;
    public bool RabbitObstruct = true;
    public bool UnSulfuricAcidUp;
    public bool StopRabbit;
    public bool StandDie;

    /// <summary>A number of the kind's own, such as layers of ice or rockets left.</summary>
    public int Status
    {
        get => mStatus;
        set
        {
            mStatus = value;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.StatusChange, new TEventArgs<Node>(Node));
        }
    }

    /// <summary>Null while it stands nowhere, which can happen at any time.</summary>
    public GridCell? GetMainCell() => cells.Count > 0 ? cells[0] : null;

    public GridCell? GetLeftTopCell() => GetMainCell()?.Neighbour(0, RowCount - 1);

    public GridCell? GetRightBottomCell() => GetMainCell()?.Neighbour(ColCount - 1, 0);

    public Vector2 CenterPos() => Node.Position + GetOffset(ColCount, RowCount) * Node.LocalScale.X;

    /// <summary>From a unit's corner to its middle, in a template's measure.</summary>
    public static Vector2 GetOffset(int colCount, int rowCount) => new Vector2(colCount, rowCount) * (CellWidth / 2);

    /// <summary>Some cell beside it is free, so that a ball may reach it.</summary>
    public bool IsTouchWithOutside()
    {
        foreach (var cell in cells)
            if (IsFree(cell.GetUpCell()) || IsFree(cell.GetDownCell()) || IsFree(cell.GetLeftCell()) || IsFree(cell.GetRightCell()))
                return true;
        return false;

        static bool IsFree(GridCell? cell) => cell is { Unit: null };
    }

    public void ChangeCellState(CellState cs)
    {
        cellState = cs;
        if (NeedSendStateMessage)
            Node.Send("OnCellStateChange");
    }

    public int GetCellUnitValue(CellUnitDataType t) => Datalist.ValueOf(t);

    public void SetCellUnitValue(CellUnitDataType t, int v)
    {
        if (Datalist.Entry(t) is { } entry)
            entry.value = v;
        else
            Datalist.Add(new(t, v));
    }

    public void DeleteCellUnitValue(CellUnitDataType t) => Datalist.Delete(t);
}
