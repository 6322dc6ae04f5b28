namespace BrickVolley.Levels;

/// <summary>One hit at the bare bomb, and the flame runs row, column, row along the wick, often into a barrel.</summary>
sealed class FuseRoundTheCorner : Idea
{
    const int width = 13, height = 10;

    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(width, height);
        sketch.Say("v VerticalBomb 25", "H HorizontalBomb 48", "V VerticalBomb 48", "B Bomb2x2 150");
        // The flame turns where these cross. The barrel needs the column beside the last one, and the rows above all.
        var columns = sketch.Any((int[])[1, 4, 7, 10], [0, 3, 6, 11], [2, 5, 8, 11], [1, 6, 11], [0, 5, 9]);
        sketch.Random.Shuffle(columns);
        var rows = sketch.Any((int[])[2, 4, 6], [3, 5, 7], [2, 5, 7]);
        sketch.Random.Shuffle(rows);
        Quilt(sketch, [.. columns.Order()], [.. rows.Order()]);

        var (x, y) = (columns[0], 0);
        for (var i = 1; i < columns.Length; i++)
        {
            Wick(sketch, x, y, x, rows[i - 1]);
            Wick(sketch, x, rows[i - 1], columns[i], rows[i - 1]);
            (sketch[x, y], sketch[x, rows[i - 1]]) = (i == 1 ? 'v' : 'V', 'H');
            (x, y) = (columns[i], rows[i - 1]);
        }
        Wick(sketch, x, y, x, height - 1);
        sketch[x, y] = 'V';
        sketch[x, height - 3] = 'r';
        if (sketch.Maybe())
            sketch.Fill(x, height - 2, 2, 2, 'B');
        else
            sketch[x, height - 1] = 'H';
    }

    /// <summary>Patches between the wicks, each of a colour; some are missing.</summary>
    static void Quilt(Sketch sketch, int[] columns, int[] rows)
    {
        int[] across = [-1, .. columns, width], up = [0, .. rows, height];
        for (var i = 1; i < across.Length; i++)
            for (var j = 1; j < up.Length; j++)
                if ("prb"[(i + j + sketch.Any(2)) % 3] is var colour && sketch.Maybe(0.8f))
                    sketch.Fill(across[i - 1] + 1, up[j - 1] + 1, across[i] - across[i - 1] - 1, up[j] - up[j - 1] - 1, colour);
    }

    static void Wick(Sketch sketch, int x, int y, int toX, int toY) =>
        sketch.Fill(Math.Min(x, toX), Math.Min(y, toY), Math.Abs(x - toX) + 1, Math.Abs(y - toY) + 1, 'g');
}
