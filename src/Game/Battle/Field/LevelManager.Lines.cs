namespace BrickVolley;

/// <summary>
/// The bricks in a cell's row and column, found by rays and remembered for the volley: lasers ask again with every
/// ball that touches them.
/// </summary>
public sealed partial class LevelManager
{
    readonly Dictionary<int, List<BrickBase>> dic_Horizontal = [];
    readonly Dictionary<int, List<BrickBase>> dic_Vertical = [];
    readonly List<RayHit> hits = [];

    /// <summary>From left to right, clay first. The list is the remembered one: it may change while one goes through it.</summary>
    public List<BrickBase> GetHorizonBricks(GridCell cell, CellUnit? exclude, HarmType t) =>
        GetLine(dic_Horizontal, cell, exclude, t, -Vector2.UnitX, static brick => brick.CenterPos().X);

    /// <summary>From the bottom up, clay first.</summary>
    public List<BrickBase> GetVerticalBricks(GridCell cell, CellUnit? exclude, HarmType t) =>
        GetLine(dic_Vertical, cell, exclude, t, Vector2.UnitY, static brick => brick.CenterPos().Y);

    public void ClearDic()
    {
        dic_Horizontal.Clear();
        dic_Vertical.Clear();
    }

    /// <summary>A unit came, or clay that held back lasers went.</summary>
    public void GridUnitChange(GridCell cell, bool isadd)
    {
        if (dic_Horizontal.Count + dic_Vertical.Count == 0 || cell.Unit is null)
            return;
        var columns = cell.Mygrid.ColCount;
        Change(dic_Horizontal, key => key / columns == cell.Index / columns);
        Change(dic_Vertical, key => key % columns == cell.Index % columns);

        void Change(Dictionary<int, List<BrickBase>> lines, Func<int, bool> isInLine)
        {
            foreach (var key in lines.Keys.Where(isInLine).ToArray())
                if (!isadd)
                    lines.Remove(key);
                else if (cell.Unit.Get<BrickBase>() is { } brick && NewBrickNeedAddDic(lines[key], cell.Index, key))
                    lines[key].Add(brick);
        }
    }

    /// <summary>A new brick behind clay can't be reached.</summary>
    public static bool NewBrickNeedAddDic(List<BrickBase> brickBases, int newGridIndex, int dickey)
    {
        var clay = brickBases.FindAll(static brick => brick.Alive() && brick.Kind.Is(BrickTraits.StopsBeams));
        if (clay.Count == 0)
            return true;
        if (clay[0].Unit?.GetMainCell() is not { Index: var first })
            return false;
        if (clay.Count == 1)
            return first > newGridIndex == first > dickey && first != newGridIndex && first != dickey;
        return clay[1].Unit?.GetMainCell() is { Index: var second }
            && newGridIndex > Math.Min(first, second) && newGridIndex < Math.Max(first, second);
    }

    List<BrickBase> GetLine(Dictionary<int, List<BrickBase>> lines, GridCell cell, CellUnit? exclude, HarmType t,
        Vector2 direction, Func<BrickBase, float> place)
    {
        if (!lines.TryGetValue(cell.Index, out var line))
        {
            line = [];
            CheckRayArray(line, cell.CenterPos(), direction, t);
            CheckRayArray(line, cell.CenterPos(), -direction, t);
            if (exclude?.Get<BrickBase>() is { } own)
                line.RemoveAll(brick => brick == own);
            line = [.. line.Distinct().OrderBy(static brick => !brick.Kind.Is(BrickTraits.StopsBeams)).ThenBy(place)];
            lines[cell.Index] = line;
        }
        // Those that left may lie in their pool, or stand elsewhere by now.
        line.RemoveAll(static brick => !brick.Alive() || brick.IsRemoved);
        return line;
    }

    /// <summary>Lasers and bombs end in clay.</summary>
    void CheckRayArray(List<BrickBase> line, Vector2 from, Vector2 direction, HarmType t)
    {
        Physics.Ray(hits, from, direction);
        foreach (var hit in hits)
        {
            if (hit.Collider.Node.Parent?.Get<BrickBase>() is not { } brick)
                continue;
            line.Add(brick);
            if (t is HarmType.Laser or HarmType.Bomb && brick.Kind.Is(BrickTraits.StopsBeams))
                return;
        }
    }
}
