namespace BrickVolley;

/// <summary>A plate with eight pieces, two in each of its cells.</summary>
public sealed partial class Cake : Component
{
    /// <summary>Pieces 0 to 7.</summary>
    public List<BrickBase> brickList = [];

    /// <summary>The two that lie in that cell.</summary>
    public List<BrickBase> GetBrickBaseByCell(GridCell cell) => Node.Need<CellUnit>().cells.IndexOf(cell) switch
    {
        0 => [brickList[6], brickList[7]],
        1 => [brickList[4], brickList[5]],
        2 => [brickList[0], brickList[1]],
        3 => [brickList[2], brickList[3]],
        _ => [],
    };
}
