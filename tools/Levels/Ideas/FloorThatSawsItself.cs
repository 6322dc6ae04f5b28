namespace BrickVolley.Levels;

/// <summary>The only door of each storey is a laser, and every ball through it cuts the whole floor.</summary>
sealed class FloorThatSawsItself : Idea
{
    const int width = 11, height = 20;

    /// <summary>What may stand in the rooms of a tower, each three cells wide.</summary>
    static readonly string[][] furniture =
    [
        ["b.b", ".b."], [".a.", "b.b"], ["bab"], [".b.", "bab"], ["a..", "..b"], ["b.b", "a.a"], [".b.", ".b.", ".a."], ["bbb", "..a"],
    ];

    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(width, height);
        sketch.Invite('a');
        var (piece, other) = (sketch.Any(furniture), sketch.Any(furniture));
        var (door, step, colours) = (sketch.Any(1, 5, 9), sketch.Any(-4, -2, 2, 4, 0), sketch.Any("pg", "p", "gp", "gpp", "pr"));
        for (var (y, storey) = (0, 0); y < height; storey++)
        {
            sketch.Fill(0, y, width, 1, colours[storey % colours.Length]);
            sketch[door, y] = '-';
            // Nothing stands in the way of a ball that has come through.
            foreach (var left in (int[])[0, 4, 8])
                if (door < left || door > left + 2)
                    sketch.Stamp(left, y + 2, storey % 2 == 0 ? piece : other);
            y += 2 + Math.Max(piece.Length, other.Length);
            (door, step) = door + step is >= 0 and < width ? (door + step, step) : (door - step, -step);
        }
    }
}
