namespace BrickVolley.Levels;

/// <summary>All armour is at the front: shoot into the gap and tear both flanks open from inside.</summary>
sealed class Canyon : Idea
{
    /// <summary>How much lower the mountains are, from left to right.</summary>
    static readonly string[] ridges =
    [
        "000000000000000", "221100000001122", "000011222221100", "000011112222333", "330000000000033", "000000033333333",
        "000222222222000", "222220000022222",
    ];

    protected override void Draw(Sketch sketch)
    {
        var (rows, layers, lean) = (sketch.Any(6, 7, 8), sketch.Any("b", "bg", "bbg", "gb"), sketch.Any(-1, 0, 1));
        var ridge = lean == 0 ? sketch.Any(ridges) : ridges[0];
        sketch.Begin(15, rows);
        sketch.Say("join 3x1 2x1", "T " + sketch.Any("HorizontalBomb", "AddBall", "LaserHorizontal", "Missile") + " 15");
        for (var x = 0; x < 15; x++)
            for (var y = 0; y < rows + '0' - ridge[x]; y++)
                sketch[x, y] = y == 0 ? 'r' : layers[y / 2 % layers.Length];
        if (sketch.Maybe(0.4f))
        {
            Cut(sketch, sketch.Any(2, 3, 4), 2, lean);
            Cut(sketch, sketch.Any(9, 10, 11), 2, sketch.Any(lean, -lean));
        }
        else
            Cut(sketch, sketch.Any(4, 5, 6), 3, lean);
        if (sketch.Maybe())
            sketch.Turn();
    }

    /// <summary>A gap that leans to a side, with soft walls.</summary>
    static void Cut(Sketch sketch, int left, int width, int lean)
    {
        var treasure = sketch.Any(2, 3, 4);
        for (var y = 0; y < sketch.Rows; y++)
        {
            var x = left + y / 2 * lean;
            sketch.Fill(x, y, width, 1, Board.Free);
            foreach (var side in (int[])[x - 1, x + width])
                if (y > 0 && sketch[side, y] != Board.Free)
                    sketch[side, y] = y == treasure ? 'T' : 'y';
        }
    }
}
