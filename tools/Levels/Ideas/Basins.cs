namespace BrickVolley.Levels;

/// <summary>The way up is free, and basins catch what falls back: shoot high, and harvest on the way down.</summary>
sealed class Basins : Idea
{
    const int height = 20;

    /// <summary>Side by side, in the middle, or a wide one at the left or right.</summary>
    static readonly (int Left, int Columns)[][] places = [[(0, 4), (7, 4)], [(3, 5)], [(0, 7)], [(4, 7)]];

    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(11, height);
        sketch.Invite('a');
        var colours = sketch.Any("gpb", "gp", "bp", "bgp");
        for (var (y, storey, last) = (0, 0, places.Length); y < height; storey++)
        {
            var (place, rows) = ((last + sketch.Any(1, 2, 3)) % places.Length, sketch.Any(3, 4));
            // The highest one reaches the top.
            if (y + rows + 4 > height)
                rows = height - y;
            foreach (var (left, columns) in places[place])
                Basin(sketch, left, y, columns, rows, colours[storey % colours.Length]);
            (y, last) = (y + rows + 1, place);
        }
    }

    static void Basin(Sketch sketch, int left, int bottom, int columns, int rows, char wall)
    {
        sketch.Wall(left, bottom, columns, rows, wall);
        sketch.Fill(left + 1, bottom + 1, columns - 2, rows - 1, Board.Free);
        for (var x = left + 1; x < left + columns - 1; x++)
            sketch[x, bottom + 1] = (x - left) % 2 == 1 ? 'a' : 'y';
    }
}
