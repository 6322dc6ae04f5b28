/*
 * Draws animals, plants and a treasure chest as strings of SVG markup. Small members join path
 * shapes and paints from Drawing, and All hands the results out under their picture names. Later
 * markup covers earlier markup, so the order of the terms in a sum is the stacking order.
 * Coordinates have 0 0 in the middle and y grows downwards. No state is kept apart from the
 * read-only tones: a property builds its text anew at each read, and All does its work while the
 * caller enumerates.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Animals and plants. What an animation moves is a picture of its own.</summary>
static class Creatures
{
    /// <summary>
    /// Each tone runs from its lightest colour to its darkest. Vine and DryVine go through the same
    /// Tendrils, so the dead vine keeps the exact shape of the living one. Where a shade has to
    /// differ, "with" makes a changed copy and Fur itself stays as it is.
    /// </summary>
    static readonly Tone Fur = new("#FFFFFF", "#F1EBFF", "#8676B8"), FoxFur = new("#FFC07A", "#F98B37", "#A8480F"),
        Germ = new("#C8F27A", "#7CCB2E", "#3D7A10"), Vine = new("#8FE07A", "#3FA84A", "#1B6230"), DryVine = new("#D9BE93", "#A98A5E", "#6B5333");

    /// <summary>
    /// Pieces and assembled figures share members: a change to RabbitHead, Ear, Petals or
    /// FlowerFace shows in the single piece and in the whole picture alike.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        yield return Part("fox", Fox);
        // The window runs from y -40 to 6. Fox shifts its drawing down by 2 and is scaled by .8
        // here, so the eyes end at (-2 + 5.5 + 2) * .8 = 4.4 and stay visible, while the nose
        // starts at 18 and is cut away.
        yield return Part("fox_hiding", Inside(Box(-40, -40, 80, 46), At(0, 0, Fox, .8)));
        yield return Part("chicken", At(0, 1, Chicken, .95));
        // The bird is turned by 84 degrees and so lies on its side. The stars are added outside
        // At, which keeps their own place and size.
        yield return Part("chicken_hit", At(0, 4, Chicken, .88, 84) + Fill(Star(-22, -26, 8, 3.5, 4, 1) + Star(20, -30, 7, 3, 4, 1), Gold.Main));
        yield return Part("chicken_open", Egg);
        yield return Part("virus", Virus);
        yield return Part("virus_ice", Frozen(Virus));
        yield return Part("sunflower", Petals + FlowerFace);
        yield return Part("sunflower_petals", Petals);
        yield return Part("sunflower_face", FlowerFace);
        // Middle and rim both have alpha 00, so this is a ring of light, strongest at 45% of the
        // radius, without a hard edge.
        yield return Piece("sunflower_active", 240, 240, Fill(Disc(0, 0, 119), "glow(#FFFFFF00 #FFF0A3A0 45% #FFC93360 75% #FFC93300)"));

        yield return Piece("rabbit_body", 56, 64, Toy("M0 -29C16 -29 25 -4 24 12C23 26 12 29 0 29S-23 26 -24 12C-25 -4 -16 -29 0 -29Z", Fur, 3, 5) +
            Fill(Oval(2, 9, 13, 15), "#FFFFFF") + Line("M-14 -20Q0 -13 14 -20", Red.Main, 7));
        yield return Piece("rabbit_head", 68, 62, RabbitHead("idle"));
        yield return Piece("rabbit_head_happy", 68, 62, RabbitHead("happy"));
        yield return Piece("rabbit_head_sad", 68, 62, RabbitHead("sad"));
        yield return Piece("rabbit_head_afraid", 68, 62, RabbitHead("afraid"));
        yield return Piece("rabbit_ear", 26, 62, Ear);
        yield return Piece("rabbit_arm", 20, 34, Toy(Box(-7, -14, 14, 28, 7), Fur, 2.5, 0));
        yield return Piece("rabbit_foot", 36, 22, Toy(Box(-15, -8, 30, 16, 8), Fur, 2.5, 3));
        yield return Part("rabbit", Rabbit(), 1, 2);
        yield return Part("rabbit_cheer", Rabbit(cheers: true), 1, 2);

        yield return Part("vine", At(0, 0, Tendrils(Vine) + At(-16, -14, Flower, .8) + At(18, 14, Flower, .65), .82));
        yield return Part("vine_dead", At(0, 0, Tendrils(DryVine), .82));
        yield return Part("gold_box", Chest(false));
        yield return Part("gold_box_open", Chest(true));
    }

    /// <summary>
    /// The glints lie 1 to the right of both eye centres, at -7 and 9 for eyes at -8 and 8. They
    /// are not mirrored, so both eyes catch the light from the same side.
    /// </summary>
    public static string Hamster =>
        At(0, 3, Toy(Disc(-14, -13, 7) + Disc(14, -13, 7), Skin, 2.5, 0) +
        Toy("M0 -17C20 -17 24 -2 22 8C21 18 12 20 0 20S-21 18 -22 8C-24 -2 -20 -17 0 -17Z", new Tone("#FFD9A0", "#F2A950", "#A5621B"), 2.5, 0) +
            Fill(Oval(0, 10, 14, 9), "#FFF6E2") + Fill(Disc(-8, -2, 3.2) + Disc(8, -2, 3.2), Ink) + Fill(Disc(-7, -3, 1.1) + Disc(9, -3, 1.1), "#FFFFFF") +
            Fill(Oval(0, 4, 2.6, 1.9), "#8F3A4D") + Line("M-3 8Q0 10 3 8", "#8F3A4D", 1.8) + Fill(Oval(-15, 6, 4, 2.6) + Oval(15, 6, 4, 2.6), Pink.Main, .7));

    public static string Fox =>
        At(0, 2, Toy(Soft(5, (-33, -35), (-8, -20), (-28, 2)) + Soft(5, (33, -35), (8, -20), (28, 2)), FoxFur, 3, 0) +
        Fill(Soft(3, (-28, -27), (-15, -17), (-25, -6)) + Soft(3, (28, -27), (15, -17), (25, -6)), "#5B2A14") +
            Toy("M0 33C-12 26 -36 16 -33 2C-30 -14 -16 -22 0 -22S30 -14 33 2C36 16 12 26 0 33Z", FoxFur, 3, 0) +
            Fill("M0 31C-12 25 -31 15 -30 5C-22 -3 -8 2 0 14C8 2 22 -3 30 5C31 15 12 25 0 31Z", "#FFFFFF") +
            Fill(Oval(-13, -2, 4, 5.5) + Oval(13, -2, 4, 5.5), Ink) + Fill(Disc(-11.5, -4, 1.6) + Disc(14.5, -4, 1.6), "#FFFFFF") +
            Fill(Oval(0, 25, 5.5, 4.5), Ink));

    /// <summary>
    /// The two comb discs go into one Toy as one path, so the fill covers the outline where they
    /// overlap. Two Toy calls would leave a line between them.
    /// </summary>
    static string Chicken =>
        Toy(Disc(-6, -31, 6) + Disc(3, -33, 6) , Red, 2.5, 0) +
        Toy("M-2 -29C12 -29 16 -18 18 -8C26 -14 32 -18 35 -14C38 2 30 29 2 31C-20 32 -30 18 -27 4C-24 -8 -22 -29 -2 -29Z", Fur with { Dark = "#9A7B5A", Main = "#FFF4E0" }, 3, 6) +
        Toy(Soft(3, (-22, -15), (-35, -8), (-20, -4)), Orange, 2, 0) + Toy(Disc(-19, 1, 4.5), Red, 1.5, 0) + Fill(Disc(-10, -15, 4), Ink) +
        Fill(Disc(-11, -16.5, 1.4), "#FFFFFF") + Line("M4 4Q8 18 24 8", "#C7A176", 4) + Toy(Box(-8, 31, 4, 6, 1) + Box(6, 31, 4, 6, 1), Orange, 1, 0);

    /// <summary>
    /// Back shell, chick and front shell have to be painted in this order for the chick to sit
    /// inside. The front zigzag is the back one moved down by 4, which leaves a strip of the back
    /// edge in sight.
    /// </summary>
    static string Egg =>
        Toy("M-27 4L-18 12-9 3 0 12 9 3 18 12 27 4C29 22 18 33 0 33S-29 22 -27 4Z", Fur with { Main = "#FFF4E0", Dark = "#9A7B5A" }, 3, 5) +
        At(0, -8, Toy(Disc(0, 0, 18), Gold, 3, 0) + Fill(Disc(-7, -2, 3.2) + Disc(7, -2, 3.2), Ink) + Toy(Soft(1.5, (-5, 3), (5, 3), (0, 9)), Orange, 1.5, 0) +
        Line("M0 -18V-25M-1 -18L-6 -23", Gold.Dark, 3.5)) +
        Toy("M-27 8L-18 16-9 7 0 16 9 7 18 16 27 8C28 23 18 33 0 33S-28 23 -27 8Z", Fur with { Main = "#FFF4E0", Dark = "#9A7B5A" }, 3, 5);

    public static string Virus
    {
        get
        {
            string spikes = "", knobs = "";
            for (int i = 0; i < 8; i++)
            {
                // Sine for x and minus cosine for y make angle 0 point up and grow clockwise: i =
                // 2 gives the spike from 20 0 to 32 0, on the right.
                double angle = i * Math.PI / 4, x = Math.Sin(angle), y = -Math.Cos(angle);
                spikes += $"M{x * 20} {y * 20}L{x * 32} {y * 32}";
                knobs += Disc(x * 32, y * 32, 4.5);
            }
            // The dark spikes go under the knobs and the thinner light ones over them, which
            // leaves a dark border 2 wide on each side. The body of radius 25 then hides the inner
            // ends, which start at 20.
            return Line(spikes, Germ.Dark, 8) + Toy(knobs, Germ, 2, 0) + Line(spikes, Germ.Main, 4) + Toy(Disc(0, 0, 25), Germ, 3, 5) +
                Fill(Disc(-9, -4, 7) + Disc(9, -4, 7), "#FFFFFF") + Fill(Disc(-8, -3, 3.5) + Disc(8, -3, 3.5), Ink) +
                Line("M-17 -13L-4 -9M17 -13L4 -9", Germ.Dark, 4) + Fill("M-10 8H10Q8 17 0 17T-10 8Z", "#2C4A0A") +
                Fill(Soft(1, (-7, 8), (-1, 8), (-4, 13)) + Soft(1, (1, 8), (7, 8), (4, 13)), "#FFFFFF");
        }
    }

    /// <summary>
    /// Twelve petals, 30 degrees apart, close the circle. They reach from 17 to 37 off the middle,
    /// so FlowerFace, of radius 22, covers their inner ends and must come after them.
    /// </summary>
    static string Petals => string.Concat(Enumerable.Range(0, 12).Select(i => At(0, 0, Toy(Oval(0, -27, 7.5, 10), Gold, 2, 0), turn: i * 30)));

    static string FlowerFace =>
        Toy(Disc(0, 0, 22), Brown, 3, 4) + Fill(Oval(-7, -3, 3, 4.5) + Oval(7, -3, 3, 4.5), "#FFFFFF") +
        Fill(Disc(-6.5, -2, 2) + Disc(7.5, -2, 2), Ink) + Line("M-7 7Q0 14 7 7", "#FFFFFF", 3.5);

    static string Ear => Toy("M0 -27C10 -20 10 8 6 27H-6C-10 8 -10 -20 0 -27Z", Fur, 2.5, 0) + Fill("M0 -19C5 -14 5 6 3 20H-3C-5 6 -5 -14 0 -19Z", Pink.Light);

    /// <summary>
    /// Head, cheeks and nose are common; the switch binds tighter than + and picks just the rest. A
    /// mood that is not listed, "idle" included, gets the calm face. In the trembling mouth each T
    /// mirrors the control point before it: -6 10 becomes -2 18, then 2 10, which makes the wave.
    /// </summary>
    static string RabbitHead(string mood) =>
        Toy("M0 -26C22 -26 30 -12 29 2C28 18 16 26 0 26S-28 18 -29 2C-30 -12 -22 -26 0 -26Z", Fur, 3, 5) +
        Fill(Oval(-19, 8, 5.5, 3.5) + Oval(19, 8, 5.5, 3.5), Pink.Main, .7) +
        Fill(Oval(0, 4, 4, 3), Pink.Dark) + mood switch
        {
            "happy" => Line("M-15 -3Q-10 -11 -5 -3M5 -3Q10 -11 15 -3", Ink, 4) + Fill("M-7 9H7Q6 19 0 19T-7 9Z", "#A22B4A"),
            "sad" => Line("M-15 -8L-6 -3-15 2M15 -8L6 -3 15 2", Ink, 4) + Line("M-5 15Q0 10 5 15", Ink, 3),
            "afraid" => Toy(Disc(-10, -5, 8) + Disc(10, -5, 8), Fur with { Main = "#FFFFFF" }, 2, 0) + Fill(Disc(-9, -5, 2.6) + Disc(9, -5, 2.6), Ink) +
                Line("M-16 -17L-6 -20M16 -17L6 -20", Ink, 2.5) + Line("M-8 14Q-6 10 -4 14T0 14T4 14T8 14", Ink, 2.5) +
                Fill("M24 -16Q29 -8 24 -6T24 -16Z", Blue.Light),
            _ => Fill(Oval(-10, -5, 4, 6) + Oval(10, -5, 4, 6), Ink) + Fill(Disc(-8.5, -8, 1.8) + Disc(11.5, -8, 1.8), "#FFFFFF") +
                Line("M-5 10Q-2 14 0 10Q2 14 5 10", Ink, 2.5),
        };

    /// <summary>
    /// Ears come first so that the head covers their roots. Raised arms are painted after the head,
    /// hanging ones before it. Body, feet and arms repeat the outlines of rabbit_body, rabbit_foot
    /// and rabbit_arm in All, so a new shape has to go into both places.
    /// </summary>
    static string Rabbit(bool cheers = false) =>
        At(-12, -42, Ear, turn: -10) + At(12, -42, Ear, turn: 12) + At(-13, 65, Toy(Box(-15, -8, 30, 16, 8), Fur, 2.5, 3)) +
        At(13, 65, Toy(Box(-15, -8, 30, 16, 8), Fur, 2.5, 3)) +
        At(0, 36, Toy("M0 -29C16 -29 25 -4 24 12C23 26 12 29 0 29S-23 26 -24 12C-25 -4 -16 -29 0 -29Z", Fur, 3, 5) + Fill(Oval(2, 9, 13, 15), "#FFFFFF")) +
        (cheers ? At(0, -6, RabbitHead("happy")) + Arm(-25, 15, -24) + Arm(25, 15, 24) : Arm(-23, 34, 18) + Arm(23, 34, -18) + At(0, -6, RabbitHead("idle")));

    /// <summary>
    /// The box is centred on 0 0, so the arm turns about its own middle and not about the shoulder;
    /// a new turn usually needs a new x and y as well.
    /// </summary>
    static string Arm(double x, double y, double turn) => At(x, y, Toy(Box(-7, -14, 14, 28, 7), Fur, 2.5, 0), turn: turn);

    static string Tendrils(Tone tone)
    {
        string stems = "M-36 26C-20 34 -22 6 -6 10S10 34 34 24M-34 2C-22 -12 -12 4 0 -6S18 -22 36 -10M-30 -28C-14 -36 -6 -18 8 -26S26 -34 34 -30M-20 34C-28 10 -10 -8 -18 -34M18 34C10 14 26 -6 16 -34";
        string leaves = "";
        // A leaf starts at 0 0, so each one turns about its stalk, and x and y are the point where
        // it grows from the stem. The cast gives the list a type, without which foreach does not
        // compile.
        foreach (var (x, y, turn) in (IEnumerable<(double, double, double)>)[(-26, 12, 20), (4, 16, -40), (24, -2, 10), (-6, -20, 160), (26, -26, 60), (-28, -16, 200)])
            leaves += At(x, y, Toy("M0 0C4 -9 12 -10 17 -5C14 4 6 5 0 0Z", tone, 2, 0), turn: turn);
        return Line(stems, tone.Dark, 8) + Line(stems, tone.Main, 4) + leaves;
    }

    static string Flower => Toy(Disc(0, -7, 6) + Disc(7, -1, 6) + Disc(4, 7, 6) + Disc(-4, 7, 6) + Disc(-7, -1, 6), Pink, 2, 0) + Fill(Disc(0, 0, 5), Gold.Main);

    /// <summary>
    /// The choices stand in brackets because ?: binds weaker than +. Coins are painted before the
    /// box, whose front hides their lower parts. The straps of the closed lid share x -24 and 16
    /// with those of the box, so they have to move together.
    /// </summary>
    public static string Chest(bool open) =>
        (open ? Fill(Disc(0, -8, 30), "glow(#FFFFFF #FFF0A3B0 45% #FFC93300)") + Toy(Soft(8, (-31, -18), (-26, -38), (26, -38), (31, -18)), Gold, 3, 0) +
        Fill(Box(-29, -16, 58, 14, 4), "#6B3A00") + At(-12, -8, Coin, .28) + At(4, -12, Coin, .28) + At(15, -7, Coin, .28)
              : Toy("M-33 0V-12Q-33 -32 -14 -32H14Q33 -32 33 -12V0Z", Gold, 3, 0) + Shine(-20, -20, 7, 3.5, -35)) +
        Toy(Box(-33, -4, 66, 38, 7), Gold, 3, 6) + Fill(Box(-24, -4, 8, 32) + Box(16, -4, 8, 32), Red.Main) +
        (open ? "" : Fill(Box(-24, -30, 8, 28) + Box(16, -30, 8, 28), Red.Main) + Line("M-33 -2H33", Gold.Dark, 4)) +
        Toy(Box(-9, -8, 18, 19, 5), Silver, 2.5, 0) + Fill(Disc(0, 0, 3) + Box(-1.5, 0, 3, 7), Ink);

    static string Coin => Crates.Coin;
}
