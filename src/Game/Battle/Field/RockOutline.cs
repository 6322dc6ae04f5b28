namespace BrickVolley;

/// <summary>
/// Rocks form walls of any shape. Balls bounce off the wall's outline, so that they never notice the seams within it.
/// </summary>
public static class RockOutline
{
    /// <summary>Builds the colliders anew: at the start of each turn, since the rocks have moved, and when one bursts.</summary>
    public static void Rebuild(Node container)
    {
        foreach (var old in container.Children)
            old.Destroy();
        var field = LevelManager.Instance;
        var corner = field.BattleRect.ToRect().Min;
        foreach (var line in Find(field.battleLevelController.levelGrid))
            container.Add(new Node("Rock", new CollsionProxy(), new EdgeCollider
            {
                Points = [.. line.Select(point => corner + new Vector2(point.X, point.Y) * field.itemWidth)],
            }));
    }

    /// <summary>A gun beside rocks may have shot a ball into them: there is no way out.</summary>
    public static bool Encloses(Vector2 place)
    {
        var field = LevelManager.Instance;
        var grid = field.battleLevelController.levelGrid;
        var cell = (place - field.BattleRect.ToRect().Min) / field.itemWidth;
        return cell.X >= 0 && cell.X < grid.ColCount && cell.Y >= 0 && cell.Y < grid.RowCount && IsRock(grid.GetCell(new Point((int)cell.X, (int)cell.Y)));
    }

    /// <summary>The outline as lines through corners of cells; those that end where they began are closed.</summary>
    public static List<List<Point>> Find(LevelGrid grid)
    {
        var stretches = new List<List<Point>>();
        for (var row = 0; row < grid.RowCount; row++)
            foreach (var side in (int[])[-1, 1])
                AddStretches(grid.ColCount, i => HasEdge(grid, new(i, row), 0, side), i => new(i, side < 0 ? row : row + 1));
        for (var column = 0; column < grid.ColCount; column++)
            foreach (var side in (int[])[-1, 1])
                AddStretches(grid.RowCount, i => HasEdge(grid, new(column, i), side, 0), i => new(side < 0 ? column : column + 1, i));
        return Join(stretches);

        void AddStretches(int length, Func<int, bool> hasEdge, Func<int, Point> place)
        {
            for (var start = 0; start < length; start++)
            {
                var end = start;
                while (end < length && hasEdge(end))
                    end++;
                if (end > start)
                    stretches.Add([place(start), place(end)]);
                start = end;
            }
        }
    }

    /// <summary>The field's rim is a wall already.</summary>
    static bool HasEdge(LevelGrid grid, Point at, int right, int up)
    {
        var cell = grid.GetCell(at);
        return IsRock(cell) && cell.Neighbour(right, up) is { } neighbour && !IsRock(neighbour);
    }

    static bool IsRock(GridCell cell) => cell.Unit is { UnitPrefabKey: BrickType.Rock } unit && unit.Get<BrickBase>() is not { IsLeaving: true };

    static List<List<Point>> Join(List<List<Point>> stretches)
    {
        var joined = new List<List<Point>>();
        while (stretches.Count > 0)
        {
            var line = stretches[0];
            stretches.RemoveAt(0);
            while (stretches.FindIndex(stretch => Append(line, stretch)) is >= 0 and var found)
                stretches.RemoveAt(found);
            joined.Add(line);
        }
        return joined;
    }

    /// <summary>False when the two have no end in common.</summary>
    static bool Append(List<Point> line, List<Point> stretch)
    {
        if (line[0] == stretch[0] || line[^1] == stretch[^1])
            stretch.Reverse();
        if (line[^1] == stretch[0])
            line.AddRange(stretch.Skip(1));
        else if (line[0] == stretch[^1])
            line.InsertRange(0, stretch.SkipLast(1));
        else
            return false;
        return true;
    }
}
