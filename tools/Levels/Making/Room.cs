namespace BrickVolley.Levels;

/// <summary>A hollow place on a board, shut all round: the outermost of its cells are walls.</summary>
sealed class Room
{
    /// <summary>Across and up from -1 to 1.</summary>
    static readonly Func<float, float, bool>[] outlines =
    [
        static (_, _) => true,
        static (x, y) => Math.Abs(x) + Math.Abs(y) < 1.6f,
        static (x, y) => y < 0.1f || Math.Abs(x) < 0.65f,
        static (x, y) => y > -0.1f || Math.Abs(x) < 0.65f,
        static (x, y) => Math.Abs(x) < 1.3f - Math.Max(0, y + 0.3f) * 0.7f,
        static (x, y) => Math.Abs(x) < 1.3f - Math.Max(0, 0.3f - y) * 0.7f,
        static (x, y) => x < 0 || y < 0.2f,
        static (x, y) => x < 0 || y > -0.2f,
    ];

    /// <summary>Less than this share of a place is no room.</summary>
    const float least = 0.45f;

    readonly HashSet<(int X, int Y)> cells;

    public Room(HashSet<(int X, int Y)> cells)
    {
        this.cells = cells;
        Inside = [.. cells.Where(cell => Enumerable.Range(0, 9).All(i => cells.Contains((cell.X + i % 3 - 1, cell.Y + i / 3 - 1))))];
        Walls = [.. cells.Except(Inside)];
    }

    public IReadOnlyList<(int X, int Y)> Walls { get; }

    public IReadOnlyList<(int X, int Y)> Inside { get; }

    /// <summary>Cells of any outline that leaves enough room.</summary>
    public static IEnumerable<(int X, int Y)> Place(Random random, int left, int bottom, int columns, int rows)
    {
        var place = (from y in Enumerable.Range(bottom, rows)
                     from x in Enumerable.Range(left, columns)
                     select (X: x, Y: y)).ToList();
        return outlines.OrderBy(_ => random.Next())
            .Select(outline => place.FindAll(cell => outline((2 * (cell.X - left) + 1f) / columns - 1, (2 * (cell.Y - bottom) + 1f) / rows - 1)))
            .First(cells => new Room([.. cells]).Inside.Count >= least * (columns - 2) * (rows - 2));
    }

    /// <summary>Stones in the wall that a ball flying so meets first, and behind which the room begins.</summary>
    public IEnumerable<(int X, int Y)> Doors(int across, int up) =>
        Walls.Where(wall => Inside.Contains((wall.X + across, wall.Y + up)) && !cells.Contains((wall.X - across, wall.Y - up)));
}
