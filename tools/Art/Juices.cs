/*
 * Draws the juice bottles, their slots, the liquid and the sugared haw as SVG markup, and All
 * hands them out as pictures one after another. The glass, the lids, Slice and Haw give plain
 * strings, and a string added behind another is painted over it, so the order of the terms is the
 * order of the layers. A fill written as fade(...) stays text here and becomes a gradient only in
 * Picture.ToSvg. Bottles and slices are drawn round (0, 0) with y pointing down, so negative y is
 * up; the liquid alone starts at its upper left corner.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Bottles that fill with juice, slot by slot, and the sugared haws on their stick.</summary>
static class Juices
{
    /// <summary>
    /// The colours of a tone run from the lightest to the darkest, and the shading of the shapes
    /// relies on that order.
    /// </summary>
    static readonly Tone Glass = new("#F2FCFF", "#BFE9FA", "#2A7DB5"), Berry = new("#9C7BE8", "#5B3BB5", "#2C1670"), Glaze = new("#FF8F7A", "#E8323F", "#96122F"),
        Paper = new("#FFFFFF", "#FFE3C4", "#D08A58"), Syrup = new("#FFE9A0", "#FFB545", "#B8560F");

    public static IEnumerable<Picture> All()
    {
        // The lid flies off when the bottle is full.
        foreach (var (name, columns, rows, glass, lid) in ((string, int, int, string, string)[])
            [("bottle_1x2", 1, 2, TallGlass, TallLid), ("bottle_2x1", 2, 1, LyingGlass, LyingLid),
            ("bottle_2x2", 2, 2, JarGlass, JarLid(Orange) + At(53, -52, Slice("orange", 1), 1.35)),
            ("multi_bottle_2x2", 2, 2, JarGlass, JarLid(Pink) + Cherry(50, -56))])
        {
            // The lid comes second so that it covers the neck. Glass and lid keep the same
            // coordinates, columns and rows in the three pictures, so the separate lid fits the
            // separate glass without an offset.
            yield return Part(name, glass + lid, columns, rows);
            yield return Part(name + "_glass", glass, columns, rows);
            yield return Part(name + "_lid", lid, columns, rows);
        }

        // The surface is a wave of two periods, each 40 units wide, that begins and ends at height
        // 7. The lower corners curve over 20 units and the borders there are 22, so stretching the
        // middle leaves them round.
        yield return Liquid("bottle_juice", "#FFC86B", "#FF9A2E", "#F07A12");
        yield return Liquid("bottle_juice_mixed", "#FF9CCB", "#F2579A", "#C23A86");

        yield return Piece("bottle_slot", 32, 32, Slice("none", .9));
        foreach (string fruit in (string[])["orange", "melon", "blackberry", "kiwi"])
        {
            yield return Piece($"bottle_slot_{fruit}", 32, 32, Slice(fruit, .9));
            // The small fruit has a rim of 16 * .66 = 10.56 units inside a well of 16 * .9 = 14.4,
            // so the edge of the well stays visible around it.
            yield return Piece($"bottle_slot_{fruit}_empty", 32, 32, Slice("none", .9) + Group(.5, Slice(fruit, .66)));
        }

        yield return Part("candy_haw", Haw(true));
        yield return Part("candy_haw_wrapped", Haw(false));
    }

    // ---- Bottles: their slots lie in a grid of 31 units, or of 43 in the large ones.

    static string Pane(string glass) => Toy(glass, Glass, 3, 0) +
        Inside(glass, Fill(glass, "fade(#F4FDFF #B5E3F7 45% #8CCBEB)") + Line(glass, "#FFFFFF", 7, .7));

    /// <summary>
    /// Pane lays a white line of 7 units along the outline and clips it to the glass, so only its
    /// inner half of 3.5 units is seen as a bright edge.
    /// </summary>
    static string TallGlass => Pane("M-12 -62V-54Q-33 -46 -33 -28V54Q-33 74 -14 74H14Q33 74 33 54V-28Q33 -46 12 -54V-62Z") + Line("M-26 -28V-18", "#FFFFFF", 4, .9);

    /// <summary>
    /// The lid ends at y = -60 and the neck begins at -62, so they overlap by 2 units; at 34 units
    /// it is also wider than the neck with its 24. Move one and the other has to follow.
    /// </summary>
    static string TallLid => Toy(Box(-17, -76, 34, 16, 5), Orange, 3, 4) + At(21, -58, Slice("orange", .95));

    static string LyingGlass => Pane("M-58 -12H-52Q-46 -33 -30 -33H56Q74 -33 74 -14V14Q74 33 56 33H-30Q-46 33 -52 12H-58Z") + Line("M-28 -27H-18", "#FFFFFF", 4, .9);

    static string LyingLid => Toy(Box(-76, -17, 17, 34, 5), Orange, 3, 0) + At(-56, -23, Slice("orange", .9));

    static string JarGlass => Pane(Box(-73, -54, 146, 128, 26)) + Line("M-64 -30V-14", "#FFFFFF", 5, .9) + Fill(Disc(-64, -3, 2.6), "#FFFFFF", .9);

    /// <summary>
    /// The ridges take the dark colour of the given tone, so they suit both the orange and the pink
    /// lid. The lid ends at y = -51, 3 units below the top of the jar.
    /// </summary>
    static string JarLid(Tone tone) =>
        Toy(Box(-54, -75, 108, 24, 8), tone, 3, 6) + Line("M-36 -69V-59M-18 -69V-59M0 -69V-59M18 -69V-59M36 -69V-59", tone.Dark, 4, .45);

    /// <summary>
    /// The stalk is drawn first, so the fruit hides its lower end. The given point is that end, and
    /// the middle of the fruit lies 6 units below it.
    /// </summary>
    static string Cherry(double x, double y) => At(x, y, Line("M0 0Q4 -14 14 -16", Green.Dark, 4) + Toy(Disc(0, 6, 12), Red, 2.5, 3) + Shine(-4, 2, 4, 2.5));

    /// <summary>What stands in the glass; it grows upwards from the bottom.</summary>
    static Picture Liquid(string name, string foam, string main, string deep) =>
        new("Art/Bricks/" + name, 80, 60, Fill("M0 7Q10 0 20 7T40 7 60 7 80 7V40Q80 60 60 60H20Q0 60 0 40Z", $"fade({main} {deep})", .92) +
            Fill("M0 7Q10 0 20 7T40 7 60 7 80 7V12Q70 6 60 12T40 12 20 12 0 12Z", foam)) { Border = (22, 14, 22, 22), FromCorner = true };

    /// <summary>A round slice of 15 units.</summary>
    static string Slice(string fruit, double scale)
    {
        // Spokes, seeds and drupes are put together on each call, whatever the fruit; the switch
        // below then takes the ones it needs.
        string spokes = "", seeds = "";
        // Six wedges, 60 degrees apart. Their outer corners lie about 11.4 units from the middle,
        // just within the pale disc of 11.8, so the pale colour shows as skin between and around
        // them.
        for (int i = 0; i < 6; i++)
            spokes += At(0, 0, Fill(Soft(1.5, (-4.6, -10.4), (4.6, -10.4), (0, -2)), "#FF9A2E"), turn: i * 60);
        // Eight seeds, 45 degrees apart, reach from 5.3 to 9.1 units from the middle and so clear
        // the pale core of 4.5.
        for (int i = 0; i < 8; i++)
            seeds += At(0, 0, Fill(Oval(0, -7.2, 1, 1.9), "#2D3B10"), turn: i * 45);
        string drupes = "";
        // A lighter disc on a dark one, moved up by half a unit, leaves a dark rim of .4 units at
        // the top and 1.4 at the bottom. Later drupes overlap earlier ones, so the order of this
        // list decides which lie in front.
        foreach (var (x, y) in (IEnumerable<(double, double)>)[(-6.5, -5), (0, -7), (6.5, -5), (-8, 2), (0, 1), (8, 2), (-4, 8), (4, 8)])
            drupes += Fill(Disc(x, y, 4.9), Berry.Dark) + Fill(Disc(x, y - .5, 4), $"fade({Berry.Light} {Berry.Main})") + Fill(Disc(x - 1.2, y - 2, 1.1), "#FFFFFF", .8);
        // A name that is not listed, "none" among them, gives the blue empty well. Its inner disc
        // sits 1.5 units low, which leaves 3.5 units of dark edge at the top and .5 at the bottom,
        // so it looks hollow.
        return At(0, 0, fruit switch
        {
            "orange" => Fill(Disc(0, 0, 16), Orange.Dark) + Fill(Disc(0, 0, 14), Orange.Main) + Fill(Disc(0, 0, 11.8), "#FFE9BE") + spokes,
            "melon" => Fill(Disc(0, 0, 16), "#17683A") + Fill(Disc(0, 0, 14), "#7FD86E") + Fill(Disc(0, 0, 11.8), "fade(#FF8A92 #F2475E)") +
                Fill(Oval(-4, -3, 1.3, 2.2) + Oval(4, -3, 1.3, 2.2) + Oval(0, 4, 1.3, 2.2), "#4A1526"),
            "blackberry" => Fill(Disc(0, 0, 14), Berry.Dark) + drupes + Fill(Star(0, -11, 6, 2.5, 5, 1), Green.Main),
            "kiwi" => Fill(Disc(0, 0, 16), "#57371A") + Fill(Disc(0, 0, 14), "fade(#C7EB78 #8CC63F)") + Fill(Disc(0, 0, 4.5), "#F7FBDD") + seeds,
            _ => Fill(Disc(0, 0, 16), "#1F5F8F") + Fill(Disc(0, 1.5, 14), "fade(#2F79AB #5FA9D3)"),
        }, scale);
    }

    // ---- Haws: the top one laughs and can be hurt, those below wait in their wrapping.

    static string Haw(bool open)
    {
        // The main colour stands twice in the fade, at 60% and at the end, so the lower part stays
        // even. The dark disc below reaches down to 31 and the bright one to 27.5, which leaves a
        // dark lower edge of 3.5 units.
        if (open)
            return Toy(Disc(0, 1, 33), Syrup, 2.5, 0) + Fill(Disc(0, 1, 30), Glaze.Dark) + Fill(Disc(0, -1, 28.5), $"fade({Glaze.Light} {Glaze.Main} 60% {Glaze.Main})") +
                Toy(Star(0, -27, 8, 3.5, 5, 1), Brown, 1.5, 0) +
                Fill(Oval(-10, -8, 3.8, 5.4) + Oval(10, -8, 3.8, 5.4), Ink) + Fill(Disc(-8.8, -10, 1.7) + Disc(11.2, -10, 1.7), "#FFFFFF") +
                Fill("M-5 -1H5Q4 6 0 6T-5 -1Z", "#6B0E28") + Fill(Oval(-18, 0, 4, 2.6) + Oval(18, 0, 4, 2.6), "#FFB0A0", .8) +
                Line("M-25 -6A26 26 0 0 1 -15 -22", "#FFFFFF", 5, .95) + Fill(Disc(-26, 3, 2.5), "#FFFFFF", .95) + Fill(Star(26, -22, 8, 2.6, 4, .5), "#FFFFFF");
        // The paper ears are painted before the wrapping, and their inner points at 24 units lie
        // within its radius of 28, so they seem to come from behind it.
        string ears = Soft(4, (-24, 2), (-39, -13), (-35, 2), (-39, 17)) + Soft(4, (24, 2), (39, -13), (35, 2), (39, 17));
        string wrap = Disc(0, 2, 28);
        // The wrapping serves both as the shape and as the clip, since the white folds run far
        // beyond it.
        return Toy(ears, Paper, 2, 0) + Toy(wrap, Paper, 3, 5) + Inside(wrap, Fill(Disc(0, 1, 23), Glaze.Main, .72) + Line("M-40 -14L14 40M-22 -32L34 24M-4 -50L52 6", "#FFFFFF", 7, .4)) +
            Line("M-15 -1Q-10 4 -5 -1M5 -1Q10 4 15 -1", "#6B0E28", 3.5) + Line("M-3 11H3", "#6B0E28", 3) + Shine(-11, -15, 6, 3, -30, .9);
    }
}
