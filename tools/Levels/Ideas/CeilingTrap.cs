namespace BrickVolley.Levels;

/// <summary>There is one hatch in the slab; balls that get through it never find it again and rage below the ceiling.</summary>
sealed class CeilingTrap : Idea
{
    /// <summary>Taller boards hang on a wider field, and balls get past the slab.</summary>
    const int mostRows = 12;

    /// <summary>The slab's height in each column.</summary>
    static readonly string[] slabs =
    [
        "000000000000000", "000001111122222", "000111222333444", "222111000111222", "000111222111000", "000022222220000", "222200000002222",
        "000222000222000", "111100000001111", "000000022222222", "333330000033333", "000003333300000",
    ];

    /// <summary>Where the tenants live.</summary>
    static readonly Func<(int X, int), bool>[] corners =
    [
        static _ => true, static cell => cell.X is > 3 and < 11, static cell => cell.X is < 5 or > 9,
        static cell => cell.X < 8, static cell => cell.X > 6,
    ];

    protected override void Draw(Sketch sketch)
    {
        var (slab, wall, width) = (sketch.Any(slabs), sketch.Any('r', 'r', '#'), sketch.Any(2, 3));
        // Below it there may be another one, with its hatch elsewhere; stone alone would bring everybody the same points.
        var (top, under) = (slab.Max() - '0', wall == '#' || sketch.Maybe(0.3f) ? 3 : 0);
        sketch.Begin(15, Math.Min(mostRows, under + top + 1 + sketch.Any(4, 5, 6)));
        sketch.Say("join 5x1 4x1 3x1 1x3 2x1", "ask:O", "O Bubble 18");
        var attic = new List<(int, int)>();
        for (var x = 0; x < 15; x++)
        {
            // Where it steps up, a riser closes the gap.
            var (low, high) = (under + slab[x] - '0', under + slab[Math.Max(0, x - 1)..Math.Min(15, x + 2)].Max() - '0');
            sketch.Fill(x, low, 1, high - low + 1, wall);
            attic.AddRange(Enumerable.Range(high + 1, sketch.Rows - high - 1).Select(y => (x, y)));
        }
        sketch.Settle(attic.Where(sketch.Any(corners)), 'O');
        sketch.Fill(sketch.Any(16 - width), under, width, top + 1, Board.Free);
        if (under > 0)
        {
            sketch.Fill(0, 0, 15, 1, 'r');
            sketch.Fill(sketch.Any(2, 6, 10), 0, 3, 1, Board.Free);
        }
        if (sketch.Maybe())
            sketch.Turn();
    }
}
