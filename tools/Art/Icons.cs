/*
 * Composes the interface's icons, and the application's own icon, from layered SVG shapes. All
 * yields them, mostly through Icon, which adds the common path; bodies are drawn about the point
 * 0, 0, so a picture 100 wide has room from -50 to 50. Motifs needed more than once, such as the
 * star, ball, medal and badge, are helpers that return only SVG text, which lets a caller recolour
 * them with a tone or move and scale them with At. Text added later is painted on top, so the
 * order of the pieces decides what hides what.
 */
namespace BrickVolley.Art;

/// <summary>Coloured icons of one weight: about 96 units, outlined in their own dark colour.</summary>
static class Icons
{
    public static IEnumerable<Picture> All()
    {
        // The cross is drawn twice, the white one 2 units higher and slightly thinner, so the dark
        // one shows as an edge beneath it. The shadow ends at 4 + 51 = 55, just inside the half
        // height of 56.
        yield return Icon("close", 108, 112,
            Fill(Disc(0, 4, 51), Ink, .3) + Fill(Disc(0, 1, 51), "#FFFFFF") + Fill(Disc(0, 1, 44), Red.Dark) + Fill(Disc(0, -3, 43), Lit(Red)) +
            Fill(Oval(0, -27, 26, 11), "#FFFFFF", .35) + Line("M-16 -19L16 13M16 -19L-16 13", Red.Dark, 14) + Line("M-16 -21L16 11M16 -21L-16 11", "#FFFFFF", 13));

        yield return Icon("star", 100, 98, StarIcon(Gold));
        // The empty star and the slot have the same canvas and outer star, so one can replace the
        // other, or a full star, without a shift.
        yield return Icon("star_empty", 100, 98, Fill(Star(0, 3, 46, 26, 5, 9), "#2B2263") + Fill(Star(0, 5, 36, 20, 5, 8), "#4A3F9E"));
        yield return Icon("star_slot", 100, 98, Fill(Star(0, 3, 46, 26, 5, 9), "#C9A566") + Fill(Star(0, 5, 38, 21, 5, 8), "#E9D2A6"));
        yield return Icon("star_purple", 100, 98, StarIcon(Purple));
        yield return Icon("star_blue", 100, 98, StarIcon(Blue));

        yield return Icon("diamond", 96, 88, Diamond);
        yield return Icon("heart", 96, 90, HeartIcon);
        yield return Icon("heart_unlimited", 96, 90, HeartIcon + Infinity(0, -2));
        yield return Icon("revive_card", 88, 100, ReviveCard);

        // The chimney comes first so that the roof covers its foot, and the walls come before the
        // roof for the same reason. The with expression copies Cream with another dark colour and
        // leaves the shared tone as it is.
        yield return Icon("home", 104, 104,
            Toy(Box(14, -40, 16, 30, 4), Red, 4, 0) +
            Toy(Box(-31, -10, 62, 52, 9), Cream with { Dark = "#B4622A" }) +
            Toy(Soft(8, (0, -46), (48, -2), (36, 10), (0, -22), (-36, 10), (-48, -2)) , Red) +
            Toy(Box(-10, 12, 20, 30, 8), Blue, 3, 0) + Fill(Disc(4, 28, 2.5), "#FFFFFF"));
        yield return Icon("shop", 104, 100,
            Toy(Box(-36, -8, 72, 50, 8), Cream with { Dark = "#B4622A" }) + Toy(Box(-24, 8, 22, 34, 5), Brown, 3, 0) + Toy(Box(8, 8, 20, 17, 5), Cyan, 3, 0) +
                Awning);
        // Ball adds 3 to its radius for the outline, so the left ball reaches -20 - 31 = -51 and
        // only just fits in the half width of 52.
        yield return Icon("balls", 104, 94,
            At(-20, 10, Ball(28, Blue)) + At(22, 14, Ball(24, Red)) + At(6, -18, Ball(25, White)));
        // The purple head repeats the page's upper corners with the same radius of 14 but has a
        // square lower edge, so it sits flush on the page.
        yield return Icon("events", 100, 104,
            Toy(Box(-40, -34, 80, 76, 14), Cream with { Dark = "#8A5A9E" }) + Toy("M-40 -12V-20Q-40 -34 -26 -34H26Q40 -34 40 -20V-12Z", Purple, 4, 0) +
            Toy(Box(-26, -46, 10, 22, 5), Silver, 3, 0) + Toy(Box(16, -46, 10, 22, 5), Silver, 3, 0) + Toy(Star(0, 15, 21, 11, 5, 4), Gold, 3, 3));
        // The sheet's path is given twice, once to be drawn and once to clip the fold and the
        // water; change both together. The route is a dashed line whose dashes of 1 with round
        // ends look like dots.
        yield return Icon("map", 108, 96,
            Toy("M-44 -28L-16 -38 14 -28 44 -38V26L14 38-16 28-44 38Z", Cream with { Dark = "#9A7030" }) +
            Inside("M-44 -28L-16 -38 14 -28 44 -38V26L14 38-16 28-44 38Z", Fill(Box(-16, -50, 30, 100), "#E0B468", .4) +
            Fill("M-60 40Q-30 4 -6 24T50 10V60H-60Z", "#7ED0F7", .75)) +
            "<path d=\"M-32 14Q-24 -6 -6 0T22 -10\" fill=\"none\" stroke=\"#B51F3F\" stroke-width=\"6\" stroke-linecap=\"round\" stroke-dasharray=\"1 11\"/>" +
            Toy("M26 -4C8 -24 14 -42 26 -42S44 -24 26 -4Z", Red, 4, 3) + Fill(Disc(26, -28, 5.5), "#FFFFFF"));
        yield return Icon("settings", 100, 100,
            Toy(Gear(0, 0, 44, 33, 8), Silver) + Toy(Disc(0, 0, 14), Steel, 3, 0) + Fill(Disc(0, 2, 11), "#2B2263"));
        yield return Icon("clock", 96, 110,
            Toy(Box(-8, -50, 16, 14, 5), Gold, 4, 0) + Toy(Disc(0, 3, 39), Blue) + Fill(Disc(0, 2, 29), "#1767B8") + Fill(Disc(0, 3, 28), "fade(#E8F1FF #FFFFFF)") +
            Line("M0 4V-15M0 4L12 11", "#3A2E7C", 7) + Fill(Disc(0, 4, 5), Red.Main));
        // The shackle is a stroke of 21 under one of 12, which leaves a dark rim of 4.5 on both
        // sides. The body is drawn later and hides the shackle's open ends, which stop at 0 while
        // the body starts at -8.
        yield return Icon("lock", 84, 104,
            Line("M-20 0V-18A20 20 0 0 1 20 -18V0", Steel.Dark, 21) + Line("M-20 0V-18A20 20 0 0 1 20 -18V0", Silver.Main, 12) +
                Line("M-20 -8V-18A20 20 0 0 1 4 -37", "#FFFFFF", 4, .8) +
            Toy(Box(-34, -8, 68, 52, 14), Gold) + Fill(Disc(0, 12, 8), "#8A4B00") + Fill(Soft(2, (-4, 14), (4, 14), (7, 30), (-7, 30)), "#8A4B00"));
        yield return Icon("video", 104, 88, Video);

        // The handles get their rim from a wide stroke under a narrow one and are drawn first, so
        // that the bowl hides their inner ends.
        yield return Icon("trophy", 108, 108,
            Line("M-26 -28H-42Q-42 0 -18 4M26 -28H42Q42 0 18 4", Gold.Dark, 17) + Line("M-26 -28H-42Q-42 0 -18 4M26 -28H42Q42 0 18 4", Gold.Main, 8) +
            Toy(Box(-7, 10, 14, 24, 2), Gold, 4, 0) + Toy(Soft(6, (-24, 46), (-18, 28), (18, 28), (24, 46)), Brown, 4, 4) +
            Toy("M-30 -44H30Q32 16 0 18Q-32 16 -30 -44Z", Gold) + Toy(Star(0, -18, 14, 7, 5, 3), White with { Dark = Gold.Dark }, 2, 0) + Shine(-19, -26, 4, 12, 0));
        yield return Icon("crown", 104, 84,
            Toy(Soft(5, (-40, 32), (-46, -20), (-22, 0), (0, -34), (22, 0), (46, -20), (40, 32)), Gold) + Toy(Disc(0, 14, 7), Red, 2, 0) +
                Toy(Disc(-22, 16, 5), Cyan, 2, 0) + Toy(Disc(22, 16, 5), Cyan, 2, 0));
        yield return Icon("gift", 100, 104, GiftIcon);
        yield return Icon("calendar", 96, 104,
            Toy(Box(-38, -32, 76, 76, 14), Cream with { Dark = "#8F3A4D" }) + Toy("M-38 -10V-18Q-38 -32 -24 -32H24Q38 -32 38 -18V-10Z", Red, 4, 0) +
            Toy(Box(-24, -45, 10, 22, 5), Silver, 3, 0) + Toy(Box(14, -45, 10, 22, 5), Silver, 3, 0) + Line("M-18 17L-4 29 20 4", Green.Main, 11));
        yield return Icon("no_ads", 108, 104, NoAds);
        yield return Icon("medal", 84, 112, Medal(Gold));
        yield return Icon("medal_silver", 84, 112, Medal(Silver));
        yield return Icon("medal_copper", 84, 112, Medal(Copper));
        yield return Icon("piggy", 112, 98, Piggy(Pink));
        yield return Icon("flag", 84, 104,
            Toy(Box(-34, -48, 11, 96, 5.5), Wood, 4, 0) + Toy("M-20 -42Q0 -52 16 -42T38 -42V4Q20 12 6 4T-20 4Z", Red));

        // The base and the two puffs are joined into one path, so Toy receives a single shape
        // instead of three separate ones.
        yield return Icon("cloud", 116, 88, Toy(Box(-48, -6, 96, 40, 20) + Disc(-20, -4, 21) + Disc(16, -12, 26), White with { Dark = Blue.Dark }) +
            Line("M0 24V0M-11 10L0 -2 11 10", Blue.Main, 9));
        yield return Icon("device", 84, 108, Toy(Box(-33, -46, 66, 88, 12), Steel) + Fill(Box(-25, -37, 50, 64, 6), "fade(#7AD3FF #C9EEFF)") +
            At(0, -8, Ball(16, Yellow)) + Fill(Disc(0, 34, 4), "#FFFFFF", .8));

        yield return Icon("badge_red", 60, 64, Badge(Red));
        // Canvas and scale belong together: the badge's shadow reaches 31 units down, which at
        // 1.28 makes 39.7 of the 40 available. The badges below use 1.14, or 35.3 of 36, and their
        // marks stand outside At and are not scaled.
        yield return Icon("badge_green", 76, 80, At(0, 0, Badge(Green), 1.28));
        yield return Icon("badge_check", 68, 72, At(0, 0, Badge(Green), 1.14) + Line("M-12 -2L-3 7 13 -9", "#FFFFFF", 8));
        yield return Icon("badge_check_gold", 68, 72, At(0, 0, Badge(Yellow), 1.14) + Line("M-12 -2L-3 7 13 -9", "#FFFFFF", 8));
        yield return Icon("plus", 68, 72, At(0, 0, Badge(Green), 1.14) + Line("M-12 -1H12M0 -13V11", "#FFFFFF", 9));
        yield return Icon("warning", 104, 96, Toy(Soft(14, (-50, 42), (0, -44), (50, 42)), Yellow, 4, 7) + Line("M0 -12V10", "#7A3A00", 11) +
            Fill(Disc(0, 25, 6.5), "#7A3A00"));
        yield return Icon("crosshair", 120, 120, Line(Disc(0, 0, 40) + "M0 -54V-28M0 54V28M-54 0H-28M54 0H28", Red.Dark, 11) +
            Line(Disc(0, 0, 40) + "M0 -54V-28M0 54V28M-54 0H-28M54 0H28", "#FFFFFF", 5.5) + Fill(Disc(0, 0, 6), Red.Main));
        // Icon is not used because the path lies outside its folder. The glow, with a radius of
        // 150, and the trail's lower end at 130 pass the half size of 128, so everything is
        // clipped to the rounded square.
        yield return new Picture("Art/app_icon", 256, 256,
            Inside(Block(256, 256, 60), Fill(Block(256, 256), "fade(#7AD3FF #4A4BE0)") + Fill(Disc(0, 20, 150), "glow(#FFFFFFB0 #FFFFFF00)") +
                At(-84, -84, Bricks.Block(Red), 1.25, -10) + At(22, -100, Bricks.Block(Yellow), 1.25, 8) + At(112, -48, Bricks.Block(Green), 1.25, 24) +
                Line("M-110 130L-20 36", "#FFFFFF", 50, .35) + At(10, 26, Balls.Body("smiley"), 1.35)));
        yield return Icon("hand", 104, 128, Hand);
        yield return Icon("ball_count", 64, 64, Ball(28, White));
    }

    static Picture Icon(string name, double width, double height, string body) => new("Art/Ui/icon_" + name, width, height, body);

    public static string StarIcon(Tone tone) =>
        Toy(Star(0, 3, 43, 24, 5, 9), tone, 4, 7) + Shine(-13, -8, 4.5, 10, 38, .9) + Fill(Disc(-2, -22, 3.5), "#FFFFFF", .9);

    /// <summary>
    /// The facets lie 2 or 3 units inside the body's points, so the softened corners stay free.
    /// White over the upper left and blue over the lower right make the light seem to come from the
    /// upper left.
    /// </summary>
    public static string Diamond =>
        Toy(Soft(5, (-42, -8), (-22, -36), (22, -36), (42, -8), (0, 38)), Cyan, 4, 0) +
        Fill("M-40 -8L-21 -34 -15 -8Z", "#FFFFFF", .55) + Fill("M-21 -34H21L15 -8H-15Z", "#FFFFFF", .3) + Fill("M21 -34L15 -8H40Z", "#0F7FB8", .18) +
        Fill("M-40 -8H-15L0 35Z", "#FFFFFF", .16) + Fill("M15 -8H40L0 35Z", "#0F7FB8", .38) + Fill("M-15 -8H15L0 35Z", "#0F7FB8", .12) +
        Fill(Star(-19, -20, 10, 2.6, 4, 0), "#FFFFFF") + Fill(Star(14, 6, 7, 2, 4, 0), "#FFFFFF", .9);

    public static string HeartIcon =>
        Toy(Heart(0, 0, 41), Red, 4, 7) + Shine(-21, -20, 10, 6.5, -38, .85) + Fill(Disc(-31, -6, 3), "#FFFFFF", .8);

    public static string Infinity(double x, double y)
    {
        // The curve starts at the crossing, goes round the left loop, passes the crossing again
        // and closes after the right one. It spans 25 units to either side of x, and the S
        // commands mirror the previous handle, which keeps the joins smooth.
        string loop = $"M{x} {y}C{x - 9} {y - 13} {x - 25} {y - 12} {x - 25} {y}S{x - 9} {y + 13} {x} {y}S{x + 25} {y - 12} {x + 25} {y}S{x + 9} {y + 13} {x} {y}Z";
        return Line(loop, Red.Dark, 15) + Line(loop, "#FFFFFF", 8);
    }

    /// <summary>A card that lifts the bricks: a heart over rising arrows.</summary>
    public static string ReviveCard =>
        At(0, 0, Toy(Box(-33, -43, 66, 86, 13), Green, 4, 6) + Line(Box(-26, -36, 52, 67, 8), "#FFFFFF", 3.5, .7) +
            Toy(Heart(0, -14, 17), Red, 3, 3) + Line("M-13 20L0 9 13 20", "#FFFFFF", 7), turn: 6);

    static string Awning
    {
        get
        {
            // The lower edge has four scallops of 23 units, from 46 back to -46. The white stripes
            // cover the second and fourth and run past the canopy above and below, so they need
            // the clip.
            string canopy = "M-34 -42H34L46 -8Q46 4 34.5 4T23 -6Q23 4 11.5 4T0 -6Q0 4 -11.5 4T-23 -6Q-23 4 -34.5 4T-46 -8Z";
            return Toy(canopy, Red, 4, 4) + Inside(canopy, Fill("M-22 -46L-12 -46 0 -6V8H-23V-6Z", "#FFFFFF", .9) + Fill("M12 -46L22 -46 46 -6V8H23V-6Z", "#FFFFFF", .9) + Fill(Box(-50, -5, 100, 12), Red.Dark, .2));
        }
    }

    /// <summary>
    /// The outline is 3 units at each radius, so a ball of 28 takes up 31 and fits a canvas of 64.
    /// The light oval is smaller and shifted to the upper left, leaving a crescent of shade at the
    /// lower right.
    /// </summary>
    public static string Ball(double r, Tone tone) =>
        Fill(Disc(0, 0, r + 3), tone.Dark) + Fill(Disc(0, 0, r), Mix(tone.Main, tone.Dark, .45)) +
        Fill(Oval(-r * .04, -r * .08, r * .95, r * .91), $"fade({tone.Light} {tone.Main} 60% {tone.Main})") + Shine(-r * .36, -r * .45, r * .26, r * .17, -35, .9);

    /// <summary>
    /// Returns the outline of a cogwheel with softened corners; outer is the radius at the teeth
    /// and inner the one between them.
    /// </summary>
    public static string Gear(double x, double y, double outer, double inner, int teeth)
    {
        var points = new (double, double)[teeth * 4];
        for (int i = 0; i < points.Length; i++)
        {
            // Whole division gives the tooth and the remainder its corner. With 8 teeth a step is
            // 45 degrees, so the first tooth has corners at -12.15, -7.65, 7.65 and 12.15 degrees.
            double step = 2 * Math.PI / teeth, angle = step * (i / 4 + (i % 4) switch { 0 => -.27, 1 => -.17, 2 => .17, _ => .27 });
            // The two middle corners form the tip and the outer two the foot; as the foot spans
            // the wider angle, the tooth narrows outwards.
            double r = i % 4 is 1 or 2 ? outer : inner;
            // Sine for x and minus cosine for y put angle 0 at the top, because y grows downwards,
            // and run clockwise from there.
            points[i] = (x + Math.Sin(angle) * r, y - Math.Cos(angle) * r);
        }
        return Soft(4, points);
    }

    public static string Video =>
        Toy(Box(-46, -36, 92, 72, 16), Purple) + Fill(Box(-36, -26, 72, 48, 8), "#2B1560") + Fill(Soft(6, (-12, -20), (20, -2), (-12, 16)), "#FFFFFF") + Film;

    /// <summary>
    /// The film is shrunk and moved up and left to make room for the sign, whose rim ends at 28 +
    /// 25 = 53 of 54 across.
    /// </summary>
    public static string NoAds =>
        At(-4, -4, Video, .94) + At(28, 24, Fill(Disc(0, 0, 25), "#FFFFFF") + Fill(Disc(0, 0, 20), Red.Main) + Line("M-8 -8L8 8M8 -8L-8 8", "#FFFFFF", 7));

    static string Film
    {
        get
        {
            string holes = "";
            // The holes start at -37 and the last one ends at 36, with gaps of 7 between them.
            // They are joined into one path and so need only one fill.
            for (int i = 0; i < 5; i++)
                holes += Box(-37 + i * 16, 25, 9, 6, 2);
            return Fill(holes, "#E9D8FF");
        }
    }

    /// <summary>
    /// The bow is drawn before the lid, which covers the knot at -24; the lid's piece of ribbon
    /// comes last to continue the band on the box.
    /// </summary>
    public static string GiftIcon =>
        Toy(Box(-36, -6, 72, 50, 10), Pink) + Toy(Box(-9, -6, 18, 50, 0), Gold, 0, 0) +
        Toy("M0 -24C-10 -50 -36 -46 -30 -30Q-26 -22 0 -24C10 -50 36 -46 30 -30Q26 -22 0 -24Z", Gold, 4, 3) +
        Toy(Box(-43, -25, 86, 24, 9), Pink, 4, 4) + Toy(Box(-10, -25, 20, 24, 2), Gold, 0, 4);

    /// <summary>
    /// The ribbons end at -6, below the disc's upper edge at -15, so the disc must follow them to
    /// hide their ends.
    /// </summary>
    public static string Medal(Tone tone) =>
        Toy("M-26 -52H-4L14 -6H-10Z", Red, 3, 0) + Toy("M26 -52H4L-14 -6H10Z", Blue, 3, 0) +
        Toy(Disc(0, 17, 32), tone, 4, 5) + Line(Disc(0, 15, 23), tone.Dark, 3, .55) + Toy(Star(0, 15, 16, 8.5, 5, 3), White with { Dark = tone.Dark }, 2.5, 0) +
        Shine(-17, -2, 8, 4, -40);

    /// <summary>
    /// Feet, tail and ear come before the body, which covers where they join it; the snout and the
    /// face have to come after it.
    /// </summary>
    public static string Piggy(Tone tone) =>
        Toy(Box(-28, 24, 16, 20, 6) + Box(14, 24, 16, 20, 6), tone, 4, 0) + Line("M42 -4Q52 -8 48 -16", tone.Dark, 6) +
        Toy(Soft(6, (-34, -40), (-12, -30), (-28, -12)), tone, 4, 0) + Toy(Oval(2, 2, 43, 34), tone, 4, 7) +
        Toy(Oval(-34, 8, 13, 11), tone with { Main = tone.Light }, 3, 0) + Fill(Oval(-38, 8, 2.5, 4) + Oval(-30, 8, 2.5, 4), tone.Dark) +
        Fill(Disc(-19, -8, 5), Ink) + Fill(Disc(-20.5, -10, 1.8), "#FFFFFF") + Line("M0 -25H20", tone.Dark, 6) + Shine(20, -14, 10, 5, 28, .6);

    static string Badge(Tone tone) =>
        Fill(Disc(0, 3, 28), Ink, .3) + Fill(Disc(0, 0, 28), "#FFFFFF") + Fill(Disc(0, 0, 23.5), tone.Dark) + Fill(Disc(0, -1.5, 22.5), Lit(tone)) +
        Fill(Oval(0, -14, 12, 5), "#FFFFFF", .4);

    /// <summary>A pointing glove; its fingertip is at the upper left.</summary>
    static string Hand
    {
        get
        {
            // The cuff is painted before the glove, so the glove's lower edge overlaps it.
            string glove = "M-26 -56C-16 -60 -10 -52 -8 -46L2 -18Q4 -26 12 -24Q19 -22 20 -14Q24 -22 32 -18Q37 -15 37 -7Q43 -12 47 -5C51 10 46 26 38 38L6 47C-8 38 -20 26 -32 14C-42 4 -32 -8 -20 -2L-15 2L-32 -42C-35 -50 -32 -54 -26 -56Z";
            return At(4, 2, Toy(Soft(7, (0, 42), (40, 29), (46, 48), (6, 61)), Blue, 4, 4) + Toy(glove, White with { Dark = "#4A4E8C" }, 4, 6) +
                Line("M3 -16L7 -1M20 -12L23 1M36 -6L37 4", "#4A4E8C", 4, .6), .92);
        }
    }
}
