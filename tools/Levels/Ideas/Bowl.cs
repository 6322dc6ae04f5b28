/*
 * Draws one wide bowl, or two narrow ones side by side, column by column, then settles the bubbles
 * in the open cells it gathered on the way.
 */
namespace BrickVolley.Levels;

/// <summary>From below it is armour; but what falls in from above stays in.</summary>
sealed class Bowl : Idea
{
    /// <summary>How high the bottom is from the edge inwards.</summary>
    static readonly string[] profiles = ["00000", "20000", "32100", "33000", "21000", "11000"];

    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(15, sketch.Any(6, 7, 8));
        sketch.Say("join 3x1 1x3 2x1", "ask:O", "O Bubble 18");
        var (walls, width) = (sketch.Any("r", "rp", "#r"), sketch.Any(6, 9, 11));
        // Width 6 starts at column 1 and fits again at 8; 9 and 11 fit only once.
        for (var left = width < 7 ? 1 : sketch.Any(2, 13 - width); left + width < 15; left += width + 1)
            Set(sketch, left, width, walls);
    }

    static void Set(Sketch sketch, int left, int width, string walls)
    {
        var (profile, lip, low, inside) = (sketch.Any(profiles), width > 6 && sketch.Maybe(), sketch.Any(2), new List<(int, int)>());
        for (var x = 0; x < width; x++)
        {
            var edge = Math.Min(x, width - 1 - x);
            // Each column reaches down to its inner neighbour's height, so steps leave no gap: in
            // "32100" the second one fills rows 1 to 2. The left rim may end a row lower.
            var (floor, top) = (Math.Min(Height(edge), Height(edge + 1)), edge == 0 ? sketch.Rows - 1 - (x == 0 ? low : 0) : Height(edge));
            for (var y = floor; y < sketch.Rows; y++)
                if (y <= top || lip && edge == 1 && y == sketch.Rows - 1 - (x == 1 ? low : 0))
                    sketch[left + x, y] = walls[y * walls.Length / sketch.Rows];
                else if (edge > 0 && y < sketch.Rows - 1 - low)
                    inside.Add((left + x, y));
        }
        sketch.Settle(inside, 'O', few: width > 6 ? 8 : 5);

        // Width 11 asks for edges up to 6, so the fifth digit serves the whole middle.
        int Height(int edge) => profile[Math.Min(edge, 4)] - '0';
    }
}
