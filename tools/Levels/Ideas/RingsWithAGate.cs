namespace BrickVolley.Levels;

/// <summary>Ring lies in ring, each has its gate, and in the heart waits what clears them all.</summary>
sealed class RingsWithAGate : Idea
{
    protected override void Draw(Sketch sketch)
    {
        var (width, height) = (sketch.Any(13, 15, 15), sketch.Any(9, 10, 11));
        sketch.Begin(width, height);
        sketch.Say(sketch.Any("c LaserCross", "c LaserCross", "c Lighting 15"));
        sketch.Invite('a');
        var (middle, level) = (width / 2, height / 2);
        (int X, int Y)[] hearts = sketch.Any(4) switch
        {
            0 => [(middle - 4, level), (middle + 4, level)],
            1 => [(middle - 4, level + 2), (middle + 4, level + 2), (middle, level - 2)],
            _ => [(middle, level)],
        };
        var (shape, colours) = (sketch.Any(4), sketch.Any("rbgp", "prgb", "brgp", "grbp", "rpb"));
        // Slanting rings need more room between them.
        var (period, first) = (shape is 0 or 1 ? 3 : 2, shape == 0 ? sketch.Any(2, 3) : 2);
        for (var x = 0; x < width; x++)
            for (var y = 0; y < height; y++)
                if (hearts.Min(heart => Distance(Math.Abs(x - heart.X), Math.Abs(y - heart.Y))) - first is >= 0 and var far && far % period == 0)
                    sketch[x, y] = colours[far / period % colours.Length];
        // Studs to both sides of each heart, and the gates below it.
        for (var x = 0; x < width; x++)
            foreach (var (_, y) in hearts)
                sketch[x, y] = sketch[x, y] == Board.Free ? Board.Free : 'a';
        foreach (var (x, y) in hearts)
        {
            sketch.Fill(x, 0, 1, y, Board.Free);
            sketch[x, y] = 'c';
        }

        int Distance(int x, int y) => shape switch
        {
            0 => x + y,
            1 => Math.Max(Math.Max(x, y), (x + y + 1) * 2 / 3),
            2 => Math.Max(x, y),
            _ => Math.Max(x * 2 / 3, y),
        };
    }
}
