namespace BrickVolley;

/// <summary>
/// A level as its file holds it. It may stay for several battles: what the field changes in it remains.
/// </summary>
public sealed partial class LevelData
{
    /// <summary>Of the file; 0 for a level made in memory.</summary>
    public int Version;

    public LevelConfigStruct levelConfig = new();
    public List<CellUnitData> list = [];

    /// <summary>Only cells with entries of their own.</summary>
    public List<CellData> cellList = [];

    /// <summary>The season's carrots have taken the place of some bricks.</summary>
    public bool CarrotReplace;

    public void AddCellUnitData(CellUnitData data) => list.Add(data);

    public void AddCellData(CellData data) => cellList.Add(data);

    /// <summary>The last step when a level is made from a drawing. Each unit has its number by then.</summary>
    public void TieUnits()
    {
        foreach (var unit in list)
            unit.Kind.Tie?.Invoke(unit, this);
    }

    /// <summary>How many there are to be collected, with those that are still inside others.</summary>
    public int CountFor(WinConditonType target) => list.Sum(unit => unit.Kind switch
    {
        { Holds: { } store } when store.Target == target => store.Count(unit),
        { Holds: null } kind when target != WinConditonType.None && (kind.Collects == target || kind.ClearedFor == target) => Math.Max(kind.Pieces, 1),
        _ => 0,
    });

    /// <summary>Where the unit stands, in columns and rows.</summary>
    public Point PlaceOf(CellUnitData unit) => new(unit.CellIndex % levelConfig.Col, unit.CellIndex / levelConfig.Col);

    /// <summary>In steps from cell to cell.</summary>
    public int Distance(CellUnitData unit, CellUnitData other)
    {
        var (a, b) = (PlaceOf(unit), PlaceOf(other));
        return Math.Abs(a.X - b.X) + Math.Abs(a.Y - b.Y);
    }
}
