namespace BrickVolley;

/// <summary>A plate with eight pieces, two in each of its cells.</summary>
public sealed class Cake : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Cake, "cake_plate") { Size = (2, 2), Shape = BrickShape.Own, Points = new(52, 1500), Burst = "candy" },
    ];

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

    /// <summary>A rocket is on its way: it strikes the first cell that is worth it. Says which.</summary>
    public GridCell ReuduceHpByMissileDelay(float delay)
    {
        var cells = Node.Need<CellUnit>().cells;
        var hit = cells.Find(cell => GetBrickBaseByCell(cell).Exists(static piece => piece.ShouldBeTarget)) ?? cells[0];
        foreach (var piece in GetBrickBaseByCell(hit))
            piece.ReduceHpDelay(BrickBase.SureKill, HarmType.Missile, delay);
        return hit;
    }
}
