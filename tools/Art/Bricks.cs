/*
 * Draws bricks, triangles, the flash and the ice, and offers the measures and helpers that other
 * drawings on the field build on. Shapes are laid around 0,0 on a grid of 80 unit cells. Part
 * makes a picture that fills whole cells, while Piece takes its size as given. Solid bodies are
 * painted dark first and then lit, with the lit face ending higher, so that a dark lip stays
 * visible below.
 */
namespace BrickVolley.Art;

/// <summary>The plain bricks in their five colours, and what can lie over them.</summary>
static class Bricks
{
    /// <summary>
    /// A block keeps a gap of 2.6 to its cell on each side: one cell gives a block of 74.8, and
    /// neighbours stand 5.2 apart.
    /// </summary>
    public const double Cell = 80;
    const double Gap = 2.6, Corner = 16, Lip = 8.5;

    public static IEnumerable<Picture> All()
    {
        (int, int)[] sizes = [(1, 1), (1, 2), (1, 3), (1, 4), (1, 5), (1, 6), (1, 7), (2, 1), (3, 1), (4, 1), (5, 1), (6, 1), (7, 1), (2, 2)];
        // The order must match the corner numbers that Triangle reads: 0 and 1 are top, 2 and 3
        // bottom, and odd ones are right.
        string[] corners = ["left_top", "right_top", "left_bottom", "right_bottom"];
        foreach (var (name, tone) in Candy)
        {
            foreach (var (columns, rows) in sizes)
                yield return Part($"brick_{name}_{columns}x{rows}", Block(tone, columns, rows), columns, rows);
            for (int corner = 0; corner < 4; corner++)
            {
                yield return Part($"triangle_{corners[corner]}_{name}_1x1", Triangle(tone, corner, 1));
                yield return Part($"triangle_{corners[corner]}_{name}_2x2", Triangle(tone, corner, 2), 2, 2);
            }
        }
        // As large as a one cell block, lip included, so that it covers it fully.
        yield return Part("flash_1x1", Fill(Drawing.Block(Cell - 2 * Gap, Cell - 2 * Gap, Corner), "#FFFFFF"));

        for (int layers = 1; layers <= 3; layers++)
            yield return Part($"ice_{layers}", Ice(layers));
    }

    public static Picture Part(string name, string body, double columns = 1, double rows = 1) =>
        new("Art/Bricks/" + name, columns * Cell, rows * Cell, body);

    /// <summary>A part with a size of its own.</summary>
    public static Picture Piece(string name, double width, double height, string body) => new("Art/Bricks/" + name, width, height, body);

    public static string Block(Tone tone, double columns = 1, double rows = 1)
    {
        // Gaps are taken off once for the whole block, not per cell, so two columns give 160 - 5.2
        // = 154.8.
        double w = columns * Cell - 2 * Gap, h = rows * Cell - 2 * Gap, x = -w / 2, y = -h / 2;
        return Fill(Box(x, y, w, h, Corner), tone.Dark) +
            Fill(Box(x, y, w, h - Lip, Corner), $"fade({tone.Light} {tone.Main} 46% {tone.Main} 78% {Mix(tone.Main, tone.Light, .25)})") +
            Line(Box(x + 2, y + 2, w - 4, h - Lip - 4, Corner - 2), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 2.4, .85) +
            Fill(Box(x + 9, y + 6, w - 18, 10, 5), "#FFFFFF", .42);
    }

    /// <summary>Half a block; its right angle is at the left or right (odd), top or bottom (from 2) corner.</summary>
    static string Triangle(Tone tone, int corner, int cells)
    {
        // Signs place the right angle: corner 1 with one cell gives x 37.4, y -37.4, and the other
        // two points are reached by turning one sign round.
        double a = cells * Cell / 2 - Gap, x = corner % 2 == 0 ? -a : a, y = corner < 2 ? -a : a;
        string face = Soft(14, (x, y), (-x, y), (x, -y));
        // Light falls on the upright side and on the one facing up: the flat top for top corners,
        // the slope for bottom ones.
        string lit = corner < 2 ? $"M{x} {-y}V{y}H{-x}" : $"M{x} {y}V{-y}L{-x} {y}";
        // The lit face is the same shape moved up by the lip and cut to the outline, so the dark
        // below stays bare.
        return Fill(face, tone.Dark) + Inside(face,
            $"<path d=\"{face}\" transform=\"translate(0 {-Lip})\" fill=\"fade({tone.Light} {tone.Main} 46% {tone.Main})\"/>" +
            Line(lit, "fade(#FFFFFF #FFFFFF00 60% #FFFFFF00)", 9, .6));
    }

    static string Ice(int layers)
    {
        // 79 wide against the brick's 74.8, so the ice hides the edges of what it lies on.
        string face = Drawing.Block(Cell - 1, Cell - 1, Corner);
        // Opacity grows from .36 through .5 to .64 and the border from 3 to 5; frost from lower
        // layers stays as more is added.
        string ice = Fill(face, "fade(#E9FBFF #8FD8F7)", .22 + .14 * layers) + Line(Drawing.Block(Cell - 5, Cell - 5, Corner - 2), "#FFFFFF", 2 + layers, .9);
        string frost = "M-40 -40H-2Q-8 -26 -22 -26Q-22 -10 -40 -4ZM40 40H6Q10 28 22 26Q26 12 40 8Z";
        ice += Inside(face, Fill(frost, "#FFFFFF", .75));
        if (layers > 1)
            ice += Inside(face, Fill("M40 -40H8Q12 -28 24 -28Q26 -14 40 -12ZM-40 40H-10Q-14 28 -24 28Q-28 16 -40 14Z", "#FFFFFF", .85) +
                Line("M-34 8L-20 2-12 10M34 -4L22 2 18 -8", "#FFFFFF", 3));
        if (layers > 2)
            ice += Inside(face, Fill("M-40 -40H40V-30Q34 -18 28 -29Q20 -14 12 -29Q2 -10 -8 -29Q-16 -18 -22 -29Q-32 -8 -40 -24Z", "#FFFFFF") +
                Fill("M-40 40H40V31Q20 24 0 31T-40 30Z", "#D4F3FF"));
        return ice;
    }

    /// <summary>A thing frozen into a clear block.</summary>
    public static string Frozen(string thing, double cells = 1)
    {
        // The thing lies between an ice block and a thin haze, so it looks enclosed.
        double side = cells * Cell - 4;
        string face = Drawing.Block(side, side, Corner * cells);
        return Fill(face, "#4AA7D6") + Fill(Box(-side / 2, -side / 2, side, side - Lip, Corner * cells), "fade(#E9FBFF #9ADCF8)") +
            At(0, -2, Group(.8, thing), .8) +
            Fill(Box(-side / 2, -side / 2, side, side - Lip, Corner * cells), "fade(#FFFFFF #A9E6FB)", .24) +
            Line(Box(-side / 2 + 3, -side / 2 + 3, side - 6, side - Lip - 6, Corner * cells - 3), "#FFFFFF", 3.5, .9) +
            Inside(face, Fill($"M{-side / 2} {-side / 2}h{side * .45}l{-side * .45} {side * .45}z", "#FFFFFF", .5) +
            Fill($"M{side * .14} {-side / 2}h{side * .12}l{-side * .64} {side * .64}v{-side * .12}z", "#FFFFFF", .35));
    }
}
