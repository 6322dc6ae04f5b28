/*
 * Draws the things on the field that are more than plain bricks, from crates and locks to machines
 * with doors. All names each picture and hands its body to Part or Piece from Bricks, which set
 * folder and size. Bodies are drawn around 0,0, in one cell of 80 or in two by two, and later
 * pieces cover earlier ones. Several things come as layers or states that share their measures, so
 * such pictures must be changed together.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Boxes, stones, clouds and machines on the field.</summary>
static class Crates
{
    /// <summary>
    /// SnowTone is shared by the snow brick, the launcher's ball, the snow man, the cloud and the
    /// washer's suds; a new value recolours them all.
    /// </summary>
    static readonly Tone Stone = new("#D3DAE8", "#98A4BF", "#55607F"), Hay = new("#FFE89A", "#EDBB45", "#A5711A"), SnowTone = new("#FFFFFF", "#DDF1FF", "#7FB2DC");

    public static IEnumerable<Picture> All()
    {
        for (int strength = 1; strength <= 3; strength++)
            yield return Part($"wood_{strength}", Crate(strength));

        // The cage is split so that the animal can lie between back and bars. The dome is written
        // out here and again in the bars, and both must agree.
        yield return Part("cage_back", Toy(Box(-32, 22, 64, 14, 6), Gold, 3, 4) + Fill("M-28 24V-4A28 28 0 0 1 28 -4V24Z", "#2B2263", .55));
        yield return Part("cage_animal", Creatures.Hamster);
        // The dome has a radius of 28 around y -4, so the middle bar ends at -32 and the ones at
        // 14 end at about -28, where they meet the arc. Dark lines of 6.5 under light ones of 3
        // give the bars a rim.
        yield return Part("cage_bars", Line("M-28 24V-4A28 28 0 0 1 28 -4V24M-14 24V-28M0 24V-32M14 24V-28M-28 0H28", Gold.Dark, 6.5) +
            Line("M-28 24V-4A28 28 0 0 1 28 -4V24M-14 24V-28M0 24V-32M14 24V-28M-28 0H28", Gold.Light, 3));
        yield return Part("cage_top", Toy(Disc(0, -34, 4.5), Gold, 1.5, 0));
        yield return Part("balloon", Balloon);
        yield return Part("cloud", Cloud);
        yield return Part("cloud_ice", Frozen(Cloud));
        yield return Part("surprise", Surprise);

        for (int keys = 1; keys <= 4; keys++)
        {
            yield return Part($"lock_box_{keys}", LockBox(keys, false));
            yield return Part($"lock_box_{keys}_open", LockBox(keys, true));
        }
        // Key draws it upright; the turn is made here, so both keys have to be given the same one.
        yield return Part("key", At(0, 0, Key(Gold), turn: 35));
        yield return Part("survival_key", At(0, 0, Key(Cyan), turn: 35));

        yield return Part("snow", Block(SnowTone) +
            Fill("M-37 -10V-21Q-37 -37 -21 -37H21Q37 -37 37 -21V-10Q30 -2 23 -10Q14 0 4 -9Q-6 2 -15 -8Q-26 0 -37 -10Z", "#FFFFFF") + At(0, 9, Snowflake, .5));
        // Kept apart from its flake, so that the launcher can be had whole or as a ball and a
        // loose flake.
        var snowball = Block(Blue) + Toy(Disc(0, -4, 25), SnowTone, 3, 5);
        yield return Part("snow_launcher", snowball + At(0, -5, Snowflake, .68));
        yield return Part("snow_launcher_ball", snowball);
        // Has the scale of the flake on the launcher, so it fits the ball when laid 5 above its
        // centre. An arm of 30 becomes 20.4, which leaves room in half of 52.
        yield return Piece("snow_launcher_flake", 52, 52, At(0, 0, Snowflake, .68));
        yield return Part("snow_man", SnowMan);
        yield return Part("rock", Toy(Soft(9, (-34, 22), (-30, -14), (-10, -34), (16, -32), (35, -8), (34, 28), (8, 35), (-24, 34)), Stone, 3, 7) +
            Fill(Soft(4, (-22, -8), (-8, -24), (6, -22), (-6, -6)), "#FFFFFF", .45) + Line("M8 4L18 10 14 20", Stone.Dark, 3.5, .5));
        yield return Part("hay", HayStack);
        // The very same stack, cut along a jagged line around y 0. Laid over the hay it matches it
        // exactly, and what is put between the two seems to sink in.
        yield return Part("hay_front", Inside("M-42 2L-33 -6 -27 3 -17 -7 -9 2 1 -8 10 2 20 -7 28 3 35 -5 42 2V40H-42Z", HayStack));
        foreach (var (name, tone) in Candy)
            yield return Part($"lego_{name}", Studs(tone));

        yield return Part("refrigerator", Fridge(false), 2, 2);
        yield return Part("refrigerator_open", Fridge(true), 2, 2);
        yield return Part("washer", Washer(false), 2, 2);
        yield return Part("washer_open", Washer(true), 2, 2);
        yield return Part("hour_glass", HourGlass);
        yield return Part("gold_coin", Coin);
    }

    static string Crate(int strength)
    {
        // Planks and the slanting board are there at any strength; the steel is added at the end.
        string crate = Block(Wood) + Line("M-34 -13H34M-34 8H34", Wood.Dark, 3.5, .55) + Line("M-26 -24L26 20", Wood.Dark, 15) +
            Line("M-26 -24L26 20", Wood.Main, 9) + Line("M-24 -26L26 16", Wood.Light, 2.5);
        string corners = "";
        // Places are the plates' upper left corners less 1. The lower ones end at 11 + 1 + 16 =
        // 28, not at 36 as on the right, because the lit face stops at 28.9 and the lip follows.
        foreach (var (x, y) in (IEnumerable<(double, double)>)[(-37, -37), (19, -37), (-37, 11), (19, 11)])
            corners += Toy(Box(x + 1, y + 1, 16, 16, 6), Steel, 1.5, 0) + Fill(Disc(x + 9, y + 8, 2.6), "#FFFFFF", .8);
        string frame = Line(Box(-32, -32, 64, 56, 11), Steel.Dark, 13) + Line(Box(-32, -32, 64, 56, 11), Steel.Main, 8) +
            Line(Box(-34, -34.5, 68, 60, 13), Steel.Light, 2, .9);
        // Strength 1 is bare wood, 2 has corner plates, 3 has the frame as well. Plates come last,
        // to cover the frame's corners.
        return crate + (strength == 3 ? frame : "") + (strength >= 2 ? corners : "");
    }

    /// <summary>
    /// String and knot are painted before the balloon, which hides their upper ends.
    /// </summary>
    public static string Balloon =>
        Line("M0 24Q6 30 0 38", "#FFFFFF", 2.5) + Toy(Soft(2, (-5, 29), (5, 29), (0, 21)), Red, 2, 0) +
        Toy("M0 -37C24 -37 30 -18 24 -2C19 12 8 23 0 23S-19 12 -24 -2C-30 -18 -24 -37 0 -37Z", Red, 3, 5) + Shine(-11, -20, 6, 10, 28);

    static string Cloud
    {
        get
        {
            // A flat bottom at y 24 and four arcs make the puff; the face is laid on it and the
            // whole shrunk to .88 together, so the face keeps its place.
            string puff = "M-22 24A15 15 0 0 1 -26 -5A17 17 0 0 1 -4 -18A20 20 0 0 1 28 -6A15 15 0 0 1 22 24Z";
            return At(0, -1, Toy(puff, SnowTone, 3.5, 7) + Fill(Oval(-9, 3, 3, 4.5) + Oval(9, 3, 3, 4.5), Ink) +
                Fill(Oval(-18, 9, 4.5, 2.8) + Oval(18, 9, 4.5, 2.8), Pink.Main, .7) + Line("M-4 9Q0 13 4 9", Ink, 2.5), .88);
        }
    }

    /// <summary>
    /// The lid comes after box and bow: it overlaps the box by 6 and hides the ends of the bow's
    /// loops.
    /// </summary>
    static string Surprise =>
        Toy(Box(-31, -12, 62, 46, 8), Purple, 3, 5) + Toy(Box(-7, -12, 14, 46), Gold, 0, 0) +
        Toy("M0 -22C-8 -40 -28 -38 -24 -26Q-20 -20 0 -22C8 -40 28 -38 24 -26Q20 -20 0 -22Z", Gold, 3, 0) +
        Toy(Box(-36, -23, 72, 17, 7), Purple, 3, 4) + Toy(Box(-8, -23, 16, 17, 2), Gold, 0, 0) + Shine(-25, -17, 7, 2.5, 0, .6);

    static string LockBox(int keys, bool open)
    {
        // Hole centres for one, two or three keys; any other number gets the four of the last
        // case. They lie around y -3, above the middle, to leave the lip free.
        string holes = "";
        (double, double)[] places = keys switch { 1 => [(0, -3)], 2 => [(-14, -3), (14, -3)], 3 => [(0, -16), (-14, 9), (14, 9)], _ => [(-14, -15), (14, -15), (-14, 10), (14, 10)] };
        // A single hole is enlarged to fill the face: its radius of 10 becomes 17.
        double size = keys == 1 ? 1.7 : 1;
        foreach (var (x, y) in places)
            holes += At(x, y, open
                ? Toy(Disc(0, 0, 10), Green, 2, 0) + Line("M-5 0L-1 4 5 -4", "#FFFFFF", 3.5)
                : Toy(Disc(0, 0, 10), Gold, 2, 0) + Fill(Disc(0, -2, 3.3), "#6B3A00") + Fill(Soft(1, (-2, -1), (2, -1), (3.5, 6), (-3.5, 6)), "#6B3A00"), size);
        return Block(new Tone("#9AA7DA", "#5C69A8", "#2E3768")) + Line(Box(-30, -30, 60, 53, 11), "#2E3768", 3.5, .6) + holes;
    }

    /// <summary>
    /// The ring is painted after the shaft and covers its top, which starts at -4 while the ring
    /// reaches down to 0. In all the key goes from y -34 to 34, so it turns about its middle.
    /// </summary>
    public static string Key(Tone tone) =>
        Toy("M-5 -4H5V34H-5Z" + Box(3, 14, 12, 7, 2) + Box(3, 25, 12, 7, 2), tone, 3, 0) + Toy(Disc(0, -17, 17), tone, 3, 4) + Fill(Disc(0, -18, 8), tone.Dark) +
        Fill(Disc(0, -17, 5.5), "#2B2263", .6) + Shine(-8, -26, 5, 2.5);

    public static string Snowflake
    {
        get
        {
            string arms = "";
            // One arm with its two barbs, turned by 0, 60 and so on up to 300 degrees.
            for (int i = 0; i < 6; i++)
                arms += At(0, 0, Line("M0 0V-30M-9 -25L0 -16 9 -25", Blue.Main, 6), turn: i * 60);
            return arms;
        }
    }

    /// <summary>
    /// The head reaches down to y 7 and the body up to -3; the scarf, painted after both, hides
    /// where they meet.
    /// </summary>
    static string SnowMan =>
        Toy(Disc(0, 17, 20), SnowTone, 3, 4) + Toy(Disc(0, -10, 17), SnowTone, 3, 3) + Line("M-13 3Q0 11 13 3M9 6L13 18", Red.Main, 7) +
        Toy(Box(-17, -24, 34, 6, 3) + Box(-11, -38, 22, 16, 4), Night, 2, 0) +
        Fill(Disc(-6, -12, 2.4) + Disc(6, -12, 2.4) + Disc(0, 19, 2.2) + Disc(0, 27, 2.2), Ink) + Fill(Soft(1, (-1, -9), (15, -5), (-1, -4)), Orange.Main);

    /// <summary>
    /// Also the source of hay_front, so a change here reaches both pictures. The band is drawn 8
    /// wide in dark and then 5 wide in red, for a rim of 1.5.
    /// </summary>
    static string HayStack =>
        Toy("M-36 30C-36 -4 -18 -32 0 -32S36 -4 36 30Q36 35 30 35H-30Q-36 35 -36 30Z", Hay, 3, 6) +
        Line("M-22 22L-18 6M-8 26L-10 8M6 20L10 2M22 26L18 10M-10 -6L-6 -20M8 -10L6 -22M-26 8L-20 -4M24 0L20 -8", Hay.Dark, 3, .6) +
        Line("M-31 12Q0 22 31 12", Red.Dark, 8) + Line("M-31 12Q0 22 31 12", Red.Main, 5);

    /// <summary>
    /// Studs are painted first, and the body covers their lowest 6 units, from -28 to -22. Its lit
    /// part is 56 high on a dark one of 65, which leaves a lip of 9.
    /// </summary>
    static string Studs(Tone tone) =>
        Toy(Box(-27, -38, 22, 16, 5) + Box(5, -38, 22, 16, 5), tone, 0, 0) + Fill(Box(-27, -38, 22, 4, 2) + Box(5, -38, 22, 4, 2), "#FFFFFF", .6) +
        Fill(Box(-37, -28, 74, 65, 9), tone.Dark) + Fill(Box(-37, -28, 74, 56, 9), Lit(tone)) + Fill(Box(-30, -23, 60, 7, 3.5), "#FFFFFF", .45);

    static string Fridge(bool open)
    {
        // Both states use this body and the same feet, so the fridge does not jump when it opens.
        string body = Box(-54, -74, 108, 142, 18);
        string feet = Toy(Box(-44, 64, 18, 10, 3) + Box(26, 64, 18, 10, 3), Steel, 2, 0);
        if (!open)
            return feet + Toy(body, Cyan, 3, 8) + Line("M-52 -26H52", Cyan.Dark, 4) + Toy(Box(-42, -58, 9, 24, 4) + Box(-42, -14, 9, 36, 4), Silver, 2, 0) +
                Fill(Box(-24, -64, 60, 8, 4), "#FFFFFF", .6) + At(22, 10, Snowflake, .42);
        // The inside is laid over the closed body: a dark frame, the bright room, shelves at y -24
        // and 14, then the food. The door comes last and hangs out to x 74, within the picture's
        // half width of 80.
        return feet + Toy(body, Cyan, 3, 8) + Fill(Box(-44, -64, 88, 118, 10), "#12527A") + Fill(Box(-40, -60, 80, 110, 8), "fade(#F4FDFF #BDEBFF)") +
            Line("M-40 -24H40M-40 14H40", "#5BA9D0", 5) +
            At(-20, -42, Foods.Can(Red, Star(0, 0, 12, 6.5, 5, 2.5)), .44) + At(14, -42, Foods.Can(Silver, ""), .44) +
            At(-8, -5, Foods.Can(Red, Star(0, 0, 12, 6.5, 5, 2.5)), .44) + At(22, 34, Foods.OrangeFruit, .42) +
            Toy(Soft(8, (46, -72), (74, -60), (74, 58), (46, 66)), Cyan, 3, 0);
    }

    /// <summary>
    /// Only the last piece depends on the state. Window and OpenDoor both fill a disc of 35 around
    /// (0, 15), inside the drum's dark hole of 37, so the three must be moved together.
    /// </summary>
    static string Washer(bool open) =>
        Block(new Tone("#FFFFFF", "#E6ECFF", "#8D9BCB"), 2, 2) + Fill(Box(-66, -64, 132, 26, 10), "#B8C6EE") + Toy(Disc(46, -51, 9), Blue, 2, 0) +
        Fill(Box(-56, -56, 50, 9, 4.5), "#FFFFFF") +
        Toy(Disc(0, 16, 48), Silver, 3, 4) + Fill(Disc(0, 15, 37), "#14517F") + (open ? OpenDoor : Window);

    /// <summary>Swung to the side; suds well out of the drum.</summary>
    static string OpenDoor =>
        Fill(Disc(0, 15, 35), "glow(#0C2F4D #1E6A9E)") + Toy(Disc(-20, 42, 13) + Disc(0, 46, 15) + Disc(20, 41, 12) + Disc(-32, 50, 9) + Disc(33, 51, 9), SnowTone, 2, 3) +
        Toy(Oval(60, 16, 15, 46), Silver, 3, 0) + Fill(Oval(61, 15, 8, 33), "#BDEBFF") + Shine(59, 2, 3, 9);

    /// <summary>
    /// The water is drawn as a plain wave from x -40 to 40 and cut to the round glass; the gleam
    /// lies outside the cut, on top.
    /// </summary>
    static string Window =>
        Inside(Disc(0, 15, 35), Fill(Disc(0, 15, 35), "fade(#BDEBFF #5BC0F5)") + Fill("M-40 18Q-20 6 0 18T40 16V60H-40Z", "#2F9BF0", .85) + Fill(Disc(-12, 10, 6) + Disc(8, 4, 4.5) + Disc(16, 14, 6) + Disc(-2, 18, 4), "#FFFFFF", .85)) +
        Shine(-17, -3, 10, 5);

    /// <summary>
    /// Sand and its falling stream are painted over the glass, and the wooden ends last, to hide
    /// the glass's corners at y -26 and 26.
    /// </summary>
    static string HourGlass =>
        Fill(Soft(5, (-19, -26), (19, -26), (3, 0), (19, 26), (-19, 26), (-3, 0)), "#BDEBFF") +
        Line(Soft(5, (-19, -26), (19, -26), (3, 0), (19, 26), (-19, 26), (-3, 0)), Blue.Dark, 4) +
        Fill(Soft(2, (-12, -14), (12, -14), (0, -1)) + Soft(3, (-14, 24), (0, 9), (14, 24)), Gold.Main) + Line("M0 -2V12", Gold.Main, 2.5) +
        Toy(Box(-27, -36, 54, 11, 5) + Box(-27, 24, 54, 11, 5), Wood, 3, 3) + Line("M-11 -20L-6 -12", "#FFFFFF", 3, .9);

    /// <summary>
    /// Ring and star share a centre 2 above the coin's, as the coin's lower edge takes some of its
    /// face. The star's dark tone is the coin's own, so its rim blends in.
    /// </summary>
    public static string Coin => Toy(Disc(0, 0, 33), Gold, 3, 6) + Line(Disc(0, -2, 24), Gold.Dark, 3.5, .6) +
        Toy(Star(0, -2, 16, 8.5, 5, 3), new Tone("#FFFDE8", "#FFEFA0", Gold.Dark), 2, 0) + Shine(-15, -20, 7, 3.5, -40);
}
