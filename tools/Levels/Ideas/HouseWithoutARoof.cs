namespace BrickVolley.Levels;

/// <summary>The roof comes down last, so get in over the wall now: in a few turns the house is shut for ever.</summary>
sealed class HouseWithoutARoof : Idea
{
    /// <summary>How high the roof is from the edge inwards.</summary>
    static readonly string[] roofs = ["000000", "012333", "001122", "022222", "200000", "111000"];

    protected override void Draw(Sketch sketch)
    {
        // Rows that the field has no room for enter one by one. Soon after the last one the house is on the ground.
        var (columns, height) = sketch.Any((11, 10), (11, 11), (13, 12), (13, 13));
        var (roof, width, left) = (sketch.Any(roofs), columns - sketch.Any(2, 3, 4), 1);
        sketch.Begin(columns, height + 3);
        sketch.Say($"on:{columns}", $"at:{sketch.Any(5, 6, 7)}", "ask:O", "O Bubble 18");
        sketch.Fill(left, 0, width, 1, '#');
        for (var x = 0; x < width; x++)
        {
            var edge = Math.Min(x, width - 1 - x);
            var (high, before) = (Height(edge), edge == 0 ? 1 : Height(edge - 1));
            sketch.Fill(left + x, Math.Min(high, before), 1, Math.Abs(high - before) + 1, '#');
        }
        // One chamber, or two with a wall between.
        var (right, wall) = (left + width - 1, width > 8 && sketch.Maybe() ? left + width / 2 : left + width - 1);
        foreach (var (start, end) in ((int, int)[])[(left + 1, wall), (wall + 1, right)])
            if (start < end)
                sketch.Settle(from y in Enumerable.Range(1, height - 6)
                              from x in Enumerable.Range(start, end - start)
                              select (x, y), 'O', few: wall == right ? 8 : 4);
        sketch.Fill(wall, 1, 1, height - 3, '#');
        if (sketch.Maybe())
            sketch.Turn();

        int Height(int edge) => height - 1 + roof[Math.Min(edge, 5)] - '0';
    }
}
