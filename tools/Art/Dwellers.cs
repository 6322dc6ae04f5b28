/*
 * Draws pieces of the playing field, several of them once for each state, as strings of vector
 * shapes joined in painting order, so what is added later covers what came before. All is the way
 * in for the whole set: it calls the builders, gives each drawing its name and size, and yields
 * it. A builder takes the state as a number, word or flag and picks shapes and colours by it.
 * Apart from one picture measured from its corner, zero lies in the middle of the piece, y grows
 * downwards, and a cell reaches 40 units each way.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Statues, plants and pests: what they are about to do can be read from their faces.</summary>
static class Dwellers
{
    /// <summary>
    /// A Tone takes its light, main and dark colour in that order. The drawings put the dark one
    /// under the main one as an edge, so swapped arguments would turn the shading inside out.
    /// </summary>
    static readonly Tone Sand = new("#F3E6D0", "#C7B295", "#6E5948"), Soil = new("#A9754A", "#7C4C2B", "#43240F"), Moss = new("#B5EE7C", "#5CBF45", "#23722F"),
        Dry = new("#E3CDA6", "#B59668", "#6B5333"), Germ = new("#C8F27A", "#7CCB2E", "#3D7A10"), FoxFur = new("#FFC07A", "#F98B37", "#A8480F"), Foam = new("#FFFFFF", "#EAF6FF", "#7FB2DC"),
        Boulder = new("#C9D2E6", "#8C99B8", "#4A5677");

    /// <summary>
    /// The sequence is lazy: a drawing is made when the caller steps to it, and a second pass draws
    /// everything anew. The numbers after a drawing are its size in cells, so the washer's 2 by 2
    /// pictures reach 80 units from the middle.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        for (int face = 1; face <= 5; face++)
            yield return Part($"stone_statue_{face}", Statue(face));

        yield return Part("vine_block", VineBlock("asleep"));
        yield return Part("vine_block_active", VineBlock("awake"));
        yield return Part("vine_block_dead", VineBlock("dead"));

        yield return Part("virus_scared", Virus(false));
        yield return Part("virus_eager", Virus(true));
        // The dark band under the main one leaves an edge of 4 units all along. Both narrow
        // towards the middle: the dark one from 13 above the axis to 9, the main one from 9 to 5.
        // The ends lie at x -40 and 40, the full width of the picture, so the neck meets what
        // stands beside it.
        yield return Piece("virus_neck", 80, 30, Fill("M-40 -13Q0 -5 40 -13V13Q0 5 -40 13Z", Germ.Dark) + Fill("M-40 -9Q0 -1 40 -9V9Q0 1 -40 9Z", Germ.Main));
        yield return Part("variety_active", VarietyShell);
        yield return Part("surprise_open", SurpriseOpen);
        yield return Part("fox_jump", FoxJump);

        yield return Part("tree_2x1", Tree(2), 2);
        yield return Part("tree_3x1", Tree(3), 3);
        yield return Part("tree_stone", Toy(Soft(10, (-32, 8), (-22, -26), (12, -34), (34, -10), (28, 26), (-12, 34)), Boulder, 3, 7) +
            Fill(Soft(4, (-16, -10), (-8, -22), (8, -22), (-2, -10)), "#FFFFFF", .5));
        // Measured from the corner, unlike the others. The arrowheads span x 4 to 20 and 60 to 76,
        // so each lies within the 24 units that Border sets at its end, and 32 plain units remain
        // between them.
        yield return new Picture("Art/Bricks/trap_limit", 80, 24, Fill(Box(14, 8, 52, 8, 4), "#FFFFFF") + Fill(Box(12, 10, 56, 4), Red.Main) +
            At(12, 12, Toy(Soft(2, (-8, -8), (8, 0), (-8, 8)), Red, 2, 0)) + At(68, 12, Toy(Soft(2, (8, -8), (-8, 0), (8, 8)), Red, 2, 0))) { Border = (24, 0, 24, 0), FromCorner = true };

        yield return Part("sulfuric_acid", Acid(true));
        yield return Part("sulfuric_acid_deep", Acid(false));

        // The three damage pictures hold only marks, not the machine beneath, and none repeats the
        // marks of another.
        yield return Part("washer_damage_1", Suds((-38, 62, 11), (-20, 66, 9), (-50, 68, 8)), 2, 2);
        yield return Part("washer_damage_2", Suds((10, 64, 12), (30, 67, 10), (46, 70, 7), (-4, 70, 8)) + Line("M70 -22L56 -14 60 0 46 6", "#4B5A8F", 5), 2, 2);
        // The crack is one path drawn twice, white 6 wide and then dark 2.5 wide, which leaves
        // 1.75 of white on either side. Both copies of the path must be changed together.
        yield return Part("washer_damage_3", Line("M-24 -14L-4 8-14 22 6 38M-4 8L18 0", "#FFFFFF", 6) + Line("M-24 -14L-4 8-14 22 6 38M-4 8L18 0", "#14517F", 2.5) +
            Suds((-48, -58, 10), (-32, -64, 12), (-14, -60, 9)) + Line("M-70 -30L-58 -22-62 -8", "#4B5A8F", 5), 2, 2);
    }

    /// <summary>Heads of a totem pole; the number stands on the chin.</summary>
    public static string Statue(int face)
    {
        string head = "M-27 36V-16Q-27 -26 -17 -26H17Q27 -26 27 -16V36Z";
        // Face 5 has no arm of its own: it falls to the default, here and for the hat, as would
        // any number outside 1 to 4.
        string eyes = face switch
        {
            1 => Fill(Oval(-13, -6, 6, 5) + Oval(13, -6, 6, 5), "#3B2A22") + Fill(Disc(-13, -6, 2.4) + Disc(13, -6, 2.4), "#FFFFFF"),
            2 => Line("M-19 -6Q-13 -1 -7 -6M7 -6Q13 -1 19 -6", "#3B2A22", 4),
            3 => Fill(Soft(1, (-20, -11), (-6, -5), (-8, 0), (-19, -2)) + Soft(1, (20, -11), (6, -5), (8, 0), (19, -2)), "#3B2A22") + Fill(Disc(-12, -4, 2) + Disc(12, -4, 2), "#FFE06A"),
            4 => Fill(Disc(-13, -6, 7) + Disc(13, -6, 7), "#FFFFFF") + Line(Disc(-13, -6, 7) + Disc(13, -6, 7), "#3B2A22", 2.5) + Fill(Disc(-12, -5, 3) + Disc(12, -5, 3), "#3B2A22"),
            _ => Fill(Box(-23, -12, 20, 12, 4) + Box(3, -12, 20, 12, 4) + Box(-24, -12, 48, 4, 2), "#2A1F4F") + Line("M-18 -5L-13 -9M8 -5L13 -9", "#FFFFFF", 2.5, .8),
        };
        string hat = face switch
        {
            1 => Toy(Box(-17, -37, 34, 14, 5), Red, 2.5, 4),
            2 => Toy(Disc(-17, -27, 8) + Disc(-5, -30, 8) + Disc(8, -29, 8) + Disc(19, -26, 7), Moss, 2.5, 4),
            3 => Toy(Soft(2, (-24, -22), (-27, -37), (-12, -31), (0, -38), (12, -31), (27, -37), (24, -22)), Gold, 2.5, 3) + Fill(Disc(0, -28, 3), Red.Main),
            4 => Toy(Oval(-14, -29, 6, 8), Blue, 2, 0) + Toy(Oval(14, -29, 6, 8), Green, 2, 0) + Toy(Oval(0, -30, 6, 8), Pink, 2, 0) + Toy(Box(-28, -27, 56, 7, 3), Purple, 2, 0),
            _ => Toy(Oval(0, -25, 32, 6), Wood, 2, 0) + Toy("M-18 -25Q-18 -38 0 -38T18 -25Z", Wood, 2, 0) + Fill(Box(-18, -29, 36, 4, 1), Red.Main),
        };
        // The ears come first because they reach 4 units under the head, from x -27 to -23, and
        // the head has to cover that. The hat comes last, over the head's top edge at y -26.
        return Toy(Box(-35, -12, 12, 24, 5) + Box(23, -12, 12, 24, 5), Sand, 2.5, 4) + Toy(head, Sand, 3, 7) + Fill(Box(-23, -17, 46, 7, 3.5), Sand.Dark, .6) + eyes +
            Toy(Soft(3, (-3.5, -12), (3.5, -12), (7.5, 7), (-7.5, 7)), Sand, 2, 2) + Fill(Box(-19, 12, 38, 17, 7), Sand.Dark, .35) + hat;
    }

    /// <summary>The rabbit stands on it. Awake it holds the rabbit, and its number shows on the soil.</summary>
    static string VineBlock(string mood)
    {
        // Only the exact word "dead" gives the dry colours, while the switch below draws the dead
        // flower for any word but "asleep" and "awake". A new mood therefore needs an arm there
        // and a choice of colour here.
        bool dead = mood == "dead";
        Tone green = dead ? Dry : Moss;
        string turf = "M-37 -14V-26Q-37 -37 -26 -37H26Q37 -37 37 -26V-14Q31 -6 25 -13Q18 -3 11 -12Q4 -3 -3 -12Q-10 -4 -17 -13Q-25 -4 -37 -14Z";
        string stems = "M-32 2Q-24 0 -22 12T-8 31M32 0Q22 0 24 14T8 31";
        // The stems are drawn 9 wide in dark and then 5 wide in the main colour, which leaves an
        // edge of 2 on each side. The block is the ground for all moods, so it has to stand first
        // in every arm.
        string block = Block(dead ? new Tone("#9C8674", "#7A6656", "#46372C") : Soil) + Line(stems, green.Dark, 9) + Line(stems, green.Main, 5) + Toy(turf, green, 0, 0);
        // The leaf grows from the origin, so x and y name the point where it is joined, and turn
        // swings it about that point.
        string Leaf(double x, double y, double turn) => At(x, y, Toy("M0 0C4 -9 12 -10 17 -5C14 4 6 5 0 0Z", green, 2, 0), turn: turn);
        return mood switch
        {
            "asleep" => block + Leaf(-24, 14, 25) + Leaf(24, 14, 130) + Toy("M0 -26Q17 -16 12 2Q0 14 -12 2Q-17 -16 0 -26Z", Pink, 3, 4) + Line("M0 -20V-2M-5 -14Q-7 -6 -4 2M5 -14Q7 -6 4 2", Pink.Dark, 2.5, .5) +
                Toy(Soft(2, (-12, 2), (0, 10), (12, 2), (6, 14), (-6, 14)), Moss, 2, 0),
            "awake" => block + Leaf(-33, 20, 40) + Leaf(33, 20, 115) +
                Toy(Star(0, -12, 25, 17, 7, 7), Pink, 3, 3) + Fill(Disc(0, -12, 15), "#8A1F4F") +
                Fill(Disc(-6, -16, 5) + Disc(6, -16, 5), "#FFFFFF") + Fill(Disc(-5, -15, 2.6) + Disc(5, -15, 2.6), Ink) + Line("M-13 -23L-3 -19M13 -23L3 -19", "#4A0E2C", 3.5) +
                Fill(Soft(1, (-9, -8), (-3, -8), (-6, -2)) + Soft(1, (-3, -8), (3, -8), (0, -2)) + Soft(1, (3, -8), (9, -8), (6, -2)), "#FFFFFF"),
            _ => block + At(0, -4, Toy(Star(0, 0, 19, 12, 7, 5), Dry, 3, 3) + Fill(Disc(0, 0, 11), "#6B5333") + Line("M-8 -5L-2 1M-2 -5L-8 1M8 -5L2 1M2 -5L8 1", "#FFF0D0", 2.6), turn: 14) + Leaf(-10, 24, 40) + Line("M-28 4L-18 12-22 20M26 26L18 18", "#46372C", 3, .8),
        };
    }

    /// <param name="eager">About to split; otherwise afraid, since one of its kind has died.</param>
    static string Virus(bool eager)
    {
        string spikes = "", knobs = "";
        for (int i = 0; i < 8; i++)
        {
            // Sine for x and minus cosine for y make spike 0 point straight up and the rest follow
            // clockwise in steps of 45 degrees. For an eager virus, spike 1 ends near (22.6,
            // -22.6). With its knob a spike reaches 32 + 4.5 = 36.5, still inside the cell's 40.
            double angle = i * Math.PI / 4, x = Math.Sin(angle), y = -Math.Cos(angle), r = eager ? 32 : 29;
            spikes += $"M{x * 20} {y * 20}L{x * r} {y * r}";
            knobs += Disc(x * r, y * r, 4.5);
        }
        Tone tone = eager ? Germ : new("#E4EFC0", "#B2C585", "#66793F");
        // Spikes start 20 from the middle, under the body of radius 25 that is drawn after them,
        // so no gap shows at their roots. The second, thinner line goes over the knobs and joins
        // each to its spike in the same colour.
        return Line(spikes, tone.Dark, 8) + Toy(knobs, tone, 2, 0) + Line(spikes, tone.Main, 4) + Toy(Disc(0, 0, 25), tone, 3, 5) +
            Fill(Disc(-9, -6, 7.5) + Disc(9, -6, 7.5), "#FFFFFF") + (eager
                ? Fill(Disc(-9, -6, 4) + Disc(9, -6, 4), Ink) + Fill("M-12 5H12Q10 18 0 18T-12 5Z", "#2C4A0A") + Fill(Box(-8, 5, 16, 4, 1), "#FFFFFF")
                : Fill(Disc(-9, -4, 2.4) + Disc(9, -4, 2.4), Ink) + Line("M-17 -13L-6 -17M17 -13L6 -17", tone.Dark, 3.5) + Line("M-9 9L-5 6 0 9 5 6 9 9", "#3A4A1C", 3) +
                    Toy("M21 -20Q27 -12 21 -9Q15 -12 21 -20Z", Blue, 1.5, 0));
    }

    static string VarietyShell =>
        Block(Purple) + Fill(Disc(0, -4, 29), "#3B1478") + Fill(Disc(0, -4, 27), "glow(#FFFFFF #FFE06A 30% #FF7FB5 62% #6427B5)") +
        Line("M0 -4C8 -14 20 -4 14 8C6 20 -16 16 -18 -2C-18 -18 -4 -26 8 -24", "#FFFFFF", 5, .9) + Toy(Star(0, -4, 13, 6.5, 5, 2), Gold, 2, 0) +
        Fill(Star(-28, -28, 6, 2.2, 4) + Star(28, 18, 6, 2.2, 4) + Star(29, -27, 4.5, 1.8, 4), "#FFFFFF");

    /// <summary>
    /// The order makes the round thing rise out of the box: it spans y -25 to 5, and the front
    /// drawn later hides all of it below -4. The last two digits of the eight-digit colours are
    /// opacity; the glow ends in 00 and so has no visible rim.
    /// </summary>
    static string SurpriseOpen =>
        Fill(Disc(0, -10, 29), "glow(#FFFFFF #FFF0A3C0 45% #FFC93300)") + Fill(Box(-29, -10, 58, 14, 4), "#3B1478") +
        Toy(Disc(0, -10, 15), Night, 2.5, 0) + Line("M6 -23Q10 -32 18 -30", Wood.Main, 4) + Fill(Star(20, -30, 8, 3.5, 6, 1), "#FFD34D") + Shine(-5, -16, 4, 2.5) +
        Toy(Box(-31, -4, 62, 38, 8), Purple, 3, 5) + Toy(Box(-7, -4, 14, 38), Gold, 0, 0) + At(-27, -22, Toy(Box(-16, -6, 32, 12, 5), Purple, 2.5, 3) + Fill(Box(-4, -6, 8, 12), Gold.Main), .72, -62);

    /// <summary>Leaping from one haystack to the next, to the left.</summary>
    static string FoxJump =>
        At(2, 1, scale: .92, content: Toy("M18 4C24 -16 40 -18 36 -2C33 12 22 16 14 10Z", FoxFur, 3, 0) + Fill("M29 -11C37 -14 36 -3 32 3C30 -1 29 -5 29 -11Z", "#FFFFFF") +
        Line("M-12 12L-26 24M-4 14L-14 28M14 12L28 22", "#7A3310", 10) + Line("M-12 12L-26 24M-4 14L-14 28M14 12L28 22", "#A8480F", 5) +
        Toy("M-24 0C-16 -14 14 -14 22 2C24 14 4 18 -10 16C-20 15 -26 10 -24 0Z", FoxFur, 3, 4) + At(-20, -11, Creatures.Fox, .56, -14));

    /// <summary>Two trunks with a net between them, in which the stone lies.</summary>
    static string Tree(int length)
    {
        // A trunk is 16 wide, so inner stops one unit short of its near side: 46 for length 2, 73
        // otherwise. Only 2 is told apart; any other length gets the wide layout.
        double side = length == 2 ? 55 : 82, inner = side - 9;
        string Crown(double x) => At(x, 0, Toy(Box(-8, -8, 16, 44, 5), Brown, 3, 0) + Toy(Disc(-10, -12, 12) + Disc(10, -12, 12) + Disc(0, -23, 12) + Disc(0, -10, 12), new Tone("#A6EE7E", "#45B04A", "#1F7A38"), 3, 5) +
            Fill(Disc(-9, -10, 3.5) + Disc(6, -20, 3.5) + Disc(10, -7, 3.5), Red.Main));
        string net = "";
        // Each rope sags to halfway between its ends and its control point. For length 2 the first
        // hangs from y -2 down to 12 and the last from 19 to 31.5; length 3 sags one unit more.
        for (int i = 0; i < 4; i++)
            net += $"M{-inner} {-2 + i * 7}Q0 {26 + i * 6 + (length == 3 ? 2 : 0)} {inner} {-2 + i * 7}";
        string bushes = length == 2 ? "" : Toy(Disc(-98, 19, 13) + Disc(98, 19, 13) + Disc(-86, 24, 10) + Disc(86, 24, 10), Moss, 3, 4);
        // The net goes first so that the crowns and trunks cover its ends.
        return Line(net, "#6B3A17", 5.5) + Line(net, "#F3C78A", 2.5) + Crown(-side) + Crown(side) + bushes;
    }

    /// <summary>Cells of one pool join without a seam.</summary>
    static string Acid(bool surface)
    {
        // The wave leaves the left edge and arrives at the right one at the same height, -18, and
        // with the same slope. Both must stay equal, or a kink would show between neighbours.
        string wave = surface ? "M-40 -18Q-30 -30 -20 -18T0 -18 20 -18 40 -18V40H-40Z" : "M-40 -40H40V40H-40Z";
        string bubbles = surface ? "" : Fill(Disc(-20, -14, 7) + Disc(18, 10, 9) + Disc(-10, 24, 5) + Disc(24, -24, 4), "#E6F98A", .55);
        string skull = Fill(Disc(0, 4, 19), "#3F6B0A", .35) + Fill(Disc(0, 2, 16) + Box(-9, 10, 18, 14, 4), "#F8FFD6") + Fill(Oval(-6.5, 3, 4.5, 5.5) + Oval(6.5, 3, 4.5, 5.5), "#3F6B0A") +
            Fill(Soft(1, (-2.5, 13), (2.5, 13), (0, 8.5)), "#3F6B0A") + Line("M-3 18V23M3 18V23", "#3F6B0A", 2);
        // The surface fade ends in #7DB81C, the colour in which the deep one begins, so the two
        // match where one cell lies above the other. Change them together. The skull and the crest
        // lines belong to surface cells only, the bubbles inside the acid to deep ones.
        return Fill(wave, surface ? "fade(#D9F75A #A4D62F 40% #7DB81C)" : "fade(#7DB81C #5E8F12)") + bubbles +
            (surface ? Line("M-40 -18Q-30 -30 -20 -18T0 -18 20 -18 40 -18", "#5E8F12", 8) + Line("M-40 -16Q-30 -28 -20 -16T0 -16 20 -16 40 -16", "#F8FFB8", 5) + skull +
                Toy(Disc(-28, -33, 4.5) + Disc(29, -34, 3), Lime, 1.5, 0) : "");
    }

    static string Suds(params (double X, double Y, double R)[] bubbles)
    {
        // Gleams are gathered apart and painted after all the foam, since otherwise a later bubble
        // could cover the gleam of an earlier one. A bubble of radius 11 at (-38, 62) gets a gleam
        // of radius 2.75 at (-41.3, 58.15).
        string all = "", gleam = "";
        foreach (var (x, y, r) in bubbles)
        {
            all += Disc(x, y, r);
            gleam += Disc(x - r * .3, y - r * .35, r * .25);
        }
        return Toy(all, Foam, 2, 3) + Fill(gleam, "#FFFFFF");
    }
}
