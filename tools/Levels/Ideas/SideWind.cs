namespace BrickVolley.Levels;

/// <summary>From below the wall is endless, but on each of its steps an arrow turns the stream into a soft layer.</summary>
sealed class SideWind : Idea
{
    protected override void Draw(Sketch sketch)
    {
        sketch.Begin(15, 12);
        sketch.Say("l InvisibleRotation status 90 INVISIBLE_COUNT 50 INVISIBLE_FALL 1", "H HorizontalBomb 15", "V VerticalBomb 15", "b Normal 8");
        // Where something is to be collected the walls needn't go, and may be stronger.
        var isStore = sketch.Maybe();
        sketch.Say(isStore ? ["ask:a", sketch.Any("a Coke 10", "a Bubble 8")] : [sketch.Any("a AddBall", "a Missile 8", "a Normal 8")]);
        var walls = isStore ? sketch.Any("rgp", "rbg", "rgb") : sketch.Any("pgp", "gpg", "gbp", "pbg");
        var layer = sketch.Any("a", "ab", "abb", "aab");
        if (sketch.Maybe(0.4f))
        {
            Tower(sketch, 0, 7, layer, walls, isNarrow: true);
            Tower(sketch, 8, 14, layer, walls, isNarrow: true);
        }
        else
            Tower(sketch, 0, 14, layer, walls, isNarrow: false);
    }

    /// <param name="right">Where the highest arrow stands.</param>
    static void Tower(Sketch sketch, int left, int right, string layer, string colours, bool isNarrow)
    {
        var storeys = sketch.Any(2, 3, 4);
        var thick = storeys > 2 ? 1 : sketch.Any(1, 2);
        var (top, slope, hasSparks) = (storeys * (thick + 1), isNarrow ? 0 : sketch.Any(3), sketch.Maybe());
        Roof(sketch, left, top, isNarrow ? right - left : right - left + 1, colours[0]);
        for (var (y, storey) = (top - 1, 1); y >= thick && right - left > 3; storey++)
        {
            sketch[right, y] = 'l';
            for (var x = left; x < right; x++)
                sketch[x, y] = layer[(x + storey) % layer.Length];
            sketch.Fill(left, y - thick, right - left, thick, colours[storey % colours.Length]);
            if (hasSparks)
            {
                sketch[left, y] = 'V';
                sketch.Fill(left, y - thick, 1, thick, 'H');
            }
            // The arrow sees the floor, and so whatever is below it ends before it.
            (y, left, right) = (y - thick - 1, left + slope, right - sketch.Any(1, isNarrow ? 1 : 3));
        }
    }

    /// <summary>Battlements, turrets, a gable or steps.</summary>
    static void Roof(Sketch sketch, int left, int bottom, int width, char colour)
    {
        var (style, rows) = (sketch.Any(4), sketch.Any(1, 2, 3));
        for (var x = 0; x < width; x++)
            sketch.Fill(left + x, bottom, 1, 1 + style switch
            {
                0 => x % 2 == 0 ? Math.Min(rows, 2) : 0,
                1 => Math.Min(x, width - 1 - x) < 2 ? rows : 0,
                2 => Math.Min(rows, Math.Min(x, width - 1 - x) / 2),
                _ => Math.Max(0, rows - x / 3),
            }, colour);
    }
}
