/*
 * Draws the balls as strings of SVG markup around the point 0,0, with y growing downward. Skins
 * pairs a name with a body built around Sphere; All wraps the bodies in pictures and adds the ones
 * that are not skins. The order of joining is the order of painting, so a later piece covers an
 * earlier one. What is passed to Sphere as its pattern is cut to the ball, what is joined before
 * Sphere lies behind it, and what is joined after can stand out over its edge.
 */
namespace BrickVolley.Art;

/// <summary>The ball skins, each a lit sphere with its own face or pattern. A skin's file is named as its display model.</summary>
static class Balls
{
    /// <summary>
    /// The dark rim in Sphere adds 4, so a ball reaches 58 from its centre. Half of the 132 wide
    /// picture is 66, which leaves 8 around it for ears, hats and spikes.
    /// </summary>
    const double R = 54;
    /// <summary>
    /// The ball's outline without its rim, to which Sphere cuts both pattern and shade. The shade
    /// is a square with an elliptic hole, kept open by the even-odd rule. The hole's centre is 8
    /// above the ball's and its half height is 54 * 1.02 = 55.08, so it ends at y 47.08 while the
    /// ball goes on to 54: a dark crescent some 7 high is left at the bottom, thinning out up the
    /// sides.
    /// </summary>
    static readonly string Edge = Disc(0, 0, R);
    /// <summary>
    /// Moss colours both the minions skin and the feet and tail in Dragon, so a change here keeps
    /// the two pictures alike.
    /// </summary>
    static readonly Tone Cream = Tone.Cream with { Dark = "#A97C4C" }, Jade = new("#9BEB8A", "#3FB457", "#17693A"), Cocoa = new("#C58A58", "#82492A", "#482312"),
        Moss = new("#DDF07A", "#9CBF3B", "#566F16");

    /// <summary>
    /// Names serve as file names in All and as keys in Body, so they must stay distinct. The whole
    /// list is built again by each call. Shapes meant to meet the ball's edge run on to about 60 or
    /// further, past the radius of 54, and leave the clean cut to Sphere.
    /// </summary>
    public static IEnumerable<(string Name, string Body)> Skins() =>
    [
        ("ball", Sphere(new Tone("#FFFFFF", "#E4EDFF", "#7488C4"))),
        ("basketball", Sphere(Orange, Line("M0 -60V60M-60 0H60M-42 -44Q-8 0 -42 44M42 -44Q8 0 42 44", "#6B2A08", 6))),
        ("blueberry", Sphere(new Tone("#8FA2FF", "#4A5AD6", "#25307F"), Fill(Star(0, -30, 21, 11, 5, 3), "#25307F") + Fill(Disc(0, -30, 7), "#151B52"))),
        ("chocolate", Sphere(Cocoa, Fill("M-60 -60H60V-8Q48 10 36 -4T14 -2 -8 4 -30 -6 -60 -2Z", "#FFF2DC") +
            Fill(Box(-34, -34, 14, 5, 2) + Box(6, -26, 14, 5, 2) + Box(-8, -46, 5, 13, 2) + Box(30, -44, 5, 13, 2), Pink.Main))),
        ("smiley", Sphere(Yellow, Eyes(17, -10, 6.5, 10) + Fill("M-29 10H29C26 38 -26 38 -29 10Z", "#7A2A16") + Fill(Oval(0, 31, 14, 8), Red.Main) +
            Fill(Oval(-36, 6, 8, 5) + Oval(36, 6, 8, 5), Orange.Main, .7))),
        ("pinenuts", Sphere(new Tone("#D6A16A", "#A86B35", "#5C3212"), Scales)),
        ("minions", Fill(Soft(4, (-34, -34), (-31, -62), (-12, -48)) + Soft(4, (-14, -46), (0, -66), (14, -46)) + Soft(4, (34, -34), (31, -62), (12, -48)), Orange.Dark) +
            Fill(Soft(3, (-30, -38), (-28, -54), (-14, -46)) + Soft(3, (-9, -46), (0, -59), (9, -46)) + Soft(3, (30, -38), (28, -54), (14, -46)), Orange.Main) +
            Sphere(Moss, Fill(Oval(0, 34, 46, 30), "#F4F0B8") + Line("M-34 40Q0 50 34 40M-26 52Q0 60 26 52", Moss.Dark, 3, .35) +
            Fill(Disc(-39, 6, 6) + Disc(42, 2, 5) + Disc(34, -24, 4), Moss.Dark, .45) +
            Fill(Disc(0, -24, 14) + Disc(-25, -8, 11) + Disc(25, -8, 11), "#FFFFFF") + Fill(Disc(0, -22, 8) + Disc(-23, -7, 6) + Disc(23, -7, 6), Ink) +
            Fill(Disc(3, -25, 3) + Disc(-21, -9, 2.2) + Disc(25, -9, 2.2), "#FFFFFF") + Fill(Oval(-7, 11, 3.4, 2.4) + Oval(7, 11, 3.4, 2.4), Moss.Dark) +
            Line("M-20 20Q0 34 20 20", Moss.Dark, 4.5) + Fill(Soft(1, (5, 26), (14, 23), (11, 33)), "#FFFFFF"))),
        ("skull", Sphere(new Tone("#FFFFFF", "#EDE9F8", "#6E6594"), Fill(Oval(-19, -6, 14, 16) + Oval(19, -6, 14, 16) + Soft(3, (-7, 22), (0, 9), (7, 22)), "#3A2E63") +
            Fill(Disc(-19, -4, 5) + Disc(19, -4, 5), Red.Main) + Line("M-16 36H16M-8 30V42M8 30V42M0 30V42", "#6E6594", 4))),
        ("ladybug", Sphere(Red, Fill("M-60 -60H60V-22Q0 -44 -60 -22Z", Ink) + Line("M0 -34V60", Ink, 6) +
            Fill(Disc(-25, -4, 9) + Disc(25, -4, 9) + Disc(-20, 26, 8) + Disc(20, 26, 8), Ink) + Fill(Disc(-16, -39, 6) + Disc(16, -39, 6), "#FFFFFF") +
            Fill(Disc(-15, -38, 3) + Disc(17, -38, 3), Ink))),
        ("eyeball", Sphere(new Tone("#FFFFFF", "#F3F0FF", "#8C82B8"), Line("M-54 -14L-34 -8-28 -18M54 12L36 8M-44 32L-28 24M30 -44L22 -30", Red.Light, 4) +
            Fill(Disc(0, 2, 27), Blue.Dark) + Fill(Disc(0, 2, 23), "glow(#C9F6FF #2F9BF0 70% #1767B8)") + Fill(Disc(0, 2, 12), Ink) +
            Fill(Disc(8, -8, 6), "#FFFFFF"))),
        ("mushroom", Sphere(Red, Fill(Disc(-28, -24, 13) + Disc(18, -32, 11) + Disc(42, -8, 9), "#FFFFFF") + Fill("M-60 12Q0 -6 60 12V60H-60Z", "#FFF3DC") +
            Eyes(15, 26, 4.5, 7) + Fill(Oval(-28, 34, 6, 4) + Oval(28, 34, 6, 4), Pink.Main))),
        ("piggy", Ears(Pink) + Sphere(Pink, Eyes(23, -12, 5.5, 8) + Fill(Oval(0, 12, 23, 17), Pink.Dark) + Fill(Oval(0, 10.5, 20.5, 14.5), Pink.Light) + Fill(Oval(-8, 11, 4, 6.5) + Oval(8, 11, 4, 6.5), Pink.Dark))),
        ("cactus", Sphere(Jade, Line("M0 -60V60M-26 -60Q-46 0 -26 60M26 -60Q46 0 26 60", Jade.Dark, 5, .45) + Eyes(16, 4, 5, 7.5) + Line("M-6 18Q0 24 6 18", Ink, 4) + Line("M-42 -14L-36 -20M-42 -20L-36 -14M36 -18L42 -12M42 -18L36 -12M-34 26L-28 32M-28 26L-34 32M30 28L36 34M36 28L30 34", "#F4FFD6", 3)) +
            Fill(Disc(-9, -53, 9) + Disc(9, -53, 9) + Disc(0, -57, 7), Pink.Dark) + Fill(Disc(-9, -53, 7) + Disc(9, -53, 7) + Disc(0, -56, 6), Pink.Main)),
        ("lavaball", Sphere(new Tone("#7A4A66", "#4A2440", "#260D22"), Line("M-54 -18L-26 -8-14 -34 8 -44M-26 -8L-14 18-34 42M-14 18L16 12 30 -14 54 -22M16 12L28 40", Orange.Main, 11) +
            Line("M-54 -18L-26 -8-14 -34 8 -44M-26 -8L-14 18-34 42M-14 18L16 12 30 -14 54 -22M16 12L28 40", "#FFE88A", 5))),
        ("iceball", Sphere(Ice, Fill(Soft(2, (-60, -30), (-20, -60), (-8, -22), (-34, 4)), "#FFFFFF", .8) + Fill(Soft(2, (-20, -60), (40, -60), (22, -20), (-8, -22)), "#D9F6FF", .9) +
            Fill(Soft(2, (40, -60), (70, 0), (34, 10), (22, -20)), "#6CC3EA", .55) + Fill(Soft(2, (-70, -10), (-34, 4), (-22, 34), (-50, 56)), "#7FD0F2", .6) +
            Fill(Soft(2, (34, 10), (70, 0), (40, 60), (14, 36)), "#4AA7D6", .55) + Fill(Soft(2, (-22, 34), (14, 36), (20, 70), (-44, 70)), "#8AD8F6", .7) +
            Line("M-8 -22L-34 4-22 34 14 36 34 10 22 -20zM-8 -22L-20 -60M22 -20L40 -60M34 10L70 0M14 36L30 70M-22 34L-50 56M-34 4L-70 -10", "#FFFFFF", 3, .85) +
            Fill(Disc(0, 7, 24), "glow(#FFFFFFE0 #FFFFFF00)") + At(0, 7, Snowflake))),
        ("pullball", Sphere(new Tone("#6A6390", "#332B5E", "#120D2C"), Fill(Disc(0, -4, 27), "#FFFFFF") +
            Line("M-9 -10A9 8 0 1 1 0 -4A11 9 0 1 1 -11 6", "#332B5E", 6))),
        ("onion", Sphere(new Tone("#F6D6FF", "#C77BDB", "#7A2F92"), Line("M0 -60V60M-8 -56Q-42 0 -10 56M8 -56Q42 0 10 56M-14 -54Q-72 0 -20 54M14 -54Q72 0 20 54", "#8E3FA6", 3.5, .55)) +
            Fill("M-9 -48Q-4 -56 -12 -64H-2L2 -58 8 -64H14Q6 -54 9 -48Z", Green.Dark)),
        ("peach", Sphere(new Tone("#FFE0B8", "#FFAE84", "#C9573F"), Fill(Disc(-30, 26, 40), "#FF7F7F", .45) + Line("M6 -56Q-18 -10 4 40", "#D9664C", 5, .7)) +
            Fill("M2 -48C10 -66 34 -64 42 -52C32 -40 14 -38 2 -48Z", Green.Dark) + Fill("M7 -49C14 -61 31 -60 37 -52C29 -43 16 -43 7 -49Z", Green.Main)),
        ("tennisball", Sphere(Lime, Line("M-44 -40Q-4 0 -44 40M44 -40Q4 0 44 40", "#FFFFFF", 8))),
        ("santa", Sphere(Skin, Fill("M-60 6Q-36 22 -24 8Q0 22 24 8Q36 22 60 6V60H-60Z", "#FFFFFF") + Fill("M-8 30Q0 38 8 30Z", Red.Dark) + Eyes(17, -4, 4.5, 7) + Fill(Disc(0, 7, 7), Red.Light) + Fill("M-60 -60H60V-18Q0 -36 -60 -18Z", Red.Main) + Line("M-52 -20Q0 -40 52 -20", "#FFFFFF", 15)) +
            Fill(Disc(36, -50, 12), "#A9B7DC") + Fill(Disc(36, -51, 10), "#FFFFFF")),
        ("snowman", Sphere(new Tone("#FFFFFF", "#E6F2FF", "#7FA4D6"), Eyes(17, -8, 5, 7) + Fill(Soft(2, (-2, 0), (30, 9), (-2, 13)), Orange.Main) + Fill(Disc(-22, 24, 3) + Disc(-10, 30, 3) + Disc(4, 32, 3) + Disc(18, 28, 3), Ink)) +
            Fill(Box(-38, -42, 76, 11, 5) + Box(-24, -63, 48, 25, 6), Ink) + Fill(Box(-24, -48, 48, 7), Red.Main)),
        ("lightning", Sphere(new Tone("#8FA0FF", "#4740C9", "#211B74"), Fill(Disc(0, 0, 50), "glow(#FFF0A388 #FFC93300)") +
            At(0, 3, Toy(Soft(3, (10, -44), (-29, 6), (-5, 6), (-12, 40), (28, -12), (4, -12)), Gold, 3, 0)))),
        ("pufferfish", Fill(Star(0, 0, 63, 52, 16, 2), Gold.Dark) +
            Sphere(Gold, Fill("M-60 12Q0 34 60 12V60H-60Z", "#FFF9E0") + Fill(Disc(-26, -8, 12) + Disc(26, -8, 12), "#FFFFFF") +
            Fill(Disc(-23, -7, 6) + Disc(23, -7, 6), Ink) + Fill(Oval(0, 16, 10, 7), Orange.Dark) + Fill(Disc(-8, -36, 4) + Disc(10, -40, 4), Orange.Main))),
        ("icecream", Sphere(Pink, Fill("M-60 10Q-46 26 -34 12T-12 14 10 18 30 10 60 14V60H-60Z", "#F6C787") + Line("M-44 20L-8 56M-20 20L16 56M4 22L34 52M44 20L8 56M20 22L-14 56", "#B8793A", 3, .6) + Fill(Box(-30, -22, 13, 5, 2), Blue.Main) + Fill(Box(-4, -34, 5, 13, 2), Green.Main) + Fill(Box(16, -18, 13, 5, 2), Gold.Main)) +
            Fill(Disc(4, -54, 9), Red.Dark) + Fill(Disc(4, -55, 7), Red.Main)),
        ("crystalball", Sphere(new Tone("#F5D9FF", "#B67BF2", "#5B2AA6"), Fill(Disc(0, 6, 42), "glow(#FFFFFFD0 #E3B5FF80 55% #9A55EE00)") +
            Fill(Star(-10, 6, 20, 5, 4, 1) + Star(18, -12, 13, 3.5, 4, 1) + Star(14, 24, 9, 2.5, 4, 1), "#FFFFFF"))),
        ("duckball", Sphere(Yellow, Eyes(20, -12, 5.5, 8.5) + Fill("M-27 10Q0 -10 27 10Q22 30 0 30T-27 10Z", Orange.Dark) + Fill("M-23 9Q0 -6 23 9Q0 18 -23 9Z", Orange.Main) + Fill("M-20 14Q0 22 20 14Q14 26 0 26T-20 14Z", Orange.Main)) +
            Line("M-2 -53Q-10 -62 -4 -64M4 -53Q12 -60 10 -63", Gold.Dark, 5)),
        ("rugby", Sphere(new Tone("#D68A5A", "#9A4E28", "#562410"), Line("M-62 -30Q0 -14 62 -30M-62 30Q0 14 62 30", "#FFFFFF", 8) +
            Line("M-24 0H24M-16 -8V8M0 -8V8M16 -8V8", "#FFFFFF", 5))),
        ("pumpkinman", Fill("M-8 -50L-2 -64H12L8 -48Z", Green.Dark) +
            Sphere(Orange, Line("M-16 -60Q-36 0 -16 60M16 -60Q36 0 16 60", Orange.Dark, 5, .45) +
            Fill(Soft(3, (-34, -4), (-21, -26), (-8, -4)) + Soft(3, (34, -4), (21, -26), (8, -4)) + "M-34 10H34C28 42 -28 42 -34 10Z", "#5B2406") +
            Fill(Box(-16, 10, 10, 9, 2) + Box(8, 10, 10, 9, 2) + Box(-4, 24, 10, 9, 2), "#FFD24A"))),
        ("ghost", Sphere(new Tone("#FFFFFF", "#DAD4FF", "#7264C9"), Fill(Oval(-17, -8, 9, 13) + Oval(17, -8, 9, 13) + Oval(0, 22, 9, 12), "#32265F") +
            Fill(Disc(-13, -13, 3) + Disc(21, -13, 3), "#FFFFFF") + Fill(Oval(-33, 10, 7, 4.5) + Oval(33, 10, 7, 4.5), Pink.Main, .75))),
    ];

    /// <summary>
    /// Builds all skins to pick one, and First throws if none has that name. Pictures that only All
    /// adds, such as smiley_sad, cannot be found here.
    /// </summary>
    public static string Body(string name) => Skins().First(skin => skin.Name == name).Body;

    /// <summary>
    /// Pictures are made one by one as the caller asks for them, though the skins' bodies are all
    /// built at the first step.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        foreach (var (name, body) in Skins())
            yield return new Picture("Art/Balls/" + name, 132, 132, body);
        // The mouth's ends are at y 31 and its control point at 13, so its middle comes to 22,
        // higher than the ends, and the corners hang down. Tone, eye size and mouth colour repeat
        // those of the smiley skin and must be changed along with it.
        yield return new Picture("Art/Balls/smiley_sad", 132, 132, Sphere(Yellow, Eyes(17, -6, 6.5, 10) + Line("M-17 31Q0 13 17 31", "#7A2A16", 6) +
            Fill("M29 8C40 22 40 34 29 34S18 22 29 8Z", "#7AD3FF")));
        // Needs more room than a ball: a wing reaches x 128 and half its 9 wide outline adds 4.5,
        // which fits in half of 288, that is 144. The units are those of the skins, so both
        // pictures must be shown at the same scale to fit together.
        yield return new Picture("Art/Balls/minions_back", 288, 288, Dragon);
        foreach (var picture in Air())
            yield return picture;
        // The oval is 118 by 34, one unit short of the picture on each side, so its edge is not
        // cut off.
        yield return new Picture("Art/Balls/shadow", 120, 36, Fill(Oval(0, 0, 59, 17), Ink, .28));
    }

    /// <summary>
    /// The air around a ball: a window on its page and the wall behind its stage. White, to be tinted with the air's dark
    /// colour; the second picture of each lies on it in the light one.
    /// </summary>
    static IEnumerable<Picture> Air()
    {
        // Goes from clear white to full white and is already about 56% opaque (hex 90) at 70% of
        // the way, so the light colour gathers towards the end and leaves the dark one to show at
        // the start.
        const string fade = "fade(#FFFFFF00 #FFFFFF90 70% #FFFFFF)";
        // The wall's lower edge bows down: its ends are at 316 and its control point at 396, so
        // its lowest point is 158 + 198 = 356, just half the picture's height of 712. A lower
        // control point would be cut off by the picture.
        string window = Block(880, 552, 54), wall = "M-540 -356H540V316Q0 396 -540 316Z";
        yield return new Picture("Art/Balls/air", 880, 552, Fill(window, "#FFFFFF"));
        // The same outline as the picture below it, so the two match at the edges. The added
        // ground rises from 206 at the sides to 167 in the middle and is cut to the window to keep
        // its round corners.
        yield return new Picture("Art/Balls/air_light", 880, 552, Fill(window, fade) + Inside(window, Fill("M-440 206Q0 128 440 206V276H-440Z", "#FFFFFF", .55)));
        yield return new Picture("Art/Balls/wall", 1080, 712, Fill(wall, "#FFFFFF"));
        yield return new Picture("Art/Balls/wall_light", 1080, 712, Fill(wall, fade));
        // A beam 112 wide at the top and 300 at the bottom, which fades out on its way.
        yield return new Picture("Art/Balls/spotlight", 300, 300, Fill("M-56 -150H56L150 150H-150Z", "fade(#FFFFFF #FFFFFF00)"));
    }

    /// <summary>Wings, feet and a tail with a leaf at its end.</summary>
    static string Dragon
    {
        get
        {
            // Only the right wing is written down, with positive x; the left one comes from
            // mirroring, so a change here alters both.
            const string wing = "M42 0C54 -50 88 -78 128 -74C116 -58 116 -42 124 -26C108 -32 98 -22 98 -4C84 -12 68 -4 60 16Z";
            // The outline is painted first and the fill over it, so of the 9 wide line only the
            // outer half, 4.5, still shows. The foot belongs to the side too and is mirrored with
            // the wing.
            var side = Line(wing, Orange.Dark, 9) + Fill(wing, $"fade({Orange.Light} {Orange.Main})") + Line("M52 4Q76 -44 122 -70M56 4Q86 -22 118 -28M58 8Q76 -6 96 -6", Orange.Dark, 4, .6) +
                Fill(Oval(26, 62, 24, 15), Moss.Dark) + Fill(Oval(26, 60, 20, 11), Moss.Main);
            // The tail comes first, to lie behind wings and feet, and only once, since it curls
            // out on the right alone. It is one path drawn twice, 24 wide in dark and 15 wide in
            // the main colour, which leaves a rim of 4.5 on both sides.
            return Line("M34 44C78 78 112 62 108 30", Moss.Dark, 24) + Line("M34 44C78 78 112 62 108 30", Moss.Main, 15) +
                Line("M108 32C86 20 90 -2 112 -10C130 4 130 22 108 32Z", Green.Dark, 8) + Fill("M108 32C86 20 90 -2 112 -10C130 4 130 22 108 32Z", Green.Main) +
                side + $"<g transform=\"scale(-1 1)\">{side}</g>";
        }
    }

    /// <summary>The pattern lies under the shade and the gleam, so it follows the ball's roundness.</summary>
    static string Sphere(Tone tone, string pattern = "") =>
        Fill(Disc(0, 0, R + 4), tone.Dark) + Fill(Edge, $"fade({tone.Light} {tone.Main} 60% {tone.Main})") + (pattern == "" ? "" : Inside(Edge, pattern)) +
        Inside(Edge, Fill($"M-60 -60H60V60H-60ZM{-R * 1.06} -8a{R * 1.06} {R * 1.02} 0 1 0 {R * 2.12} 0a{R * 1.06} {R * 1.02} 0 1 0 {-R * 2.12} 0z", tone.Dark, .42).Replace("<path", "<path fill-rule=\"evenodd\"")) +
        Shine(-21, -31, 14, 8.5, -35, .85) + Fill(Disc(-39, -13, 4), "#FFFFFF", .7);

    /// <summary>
    /// The eyes are mirrored but their gleams are not: both are moved right and up, as if lit from
    /// one side. For the smiley, with 17, -10, 6.5 and 10, the eyes are at x -17 and 17, the gleams
    /// at about -14.7 and 19.3, both at y -14.
    /// </summary>
    static string Eyes(double apart, double y, double rx, double ry) =>
        Fill(Oval(-apart, y, rx, ry) + Oval(apart, y, rx, ry), Ink) +
        Fill(Disc(-apart + rx * .35, y - ry * .4, rx * .38) + Disc(apart + rx * .35, y - ry * .4, rx * .38), "#FFFFFF");

    /// <summary>
    /// To be joined before Sphere: the lower corners are less than 58 from the centre, (-50, -20)
    /// for one at about 54, so the ball hides them and the ears seem to grow from behind it. The
    /// smaller shape on top leaves the dark one showing as a rim.
    /// </summary>
    static string Ears(Tone tone) =>
        Fill(Soft(8, (-50, -20), (-50, -64), (-14, -46)) + Soft(8, (50, -20), (50, -64), (14, -46)), tone.Dark) +
        Fill(Soft(6, (-45, -26), (-45, -55), (-20, -44)) + Soft(6, (45, -26), (45, -55), (20, -44)), tone.Main);

    /// <summary>
    /// One upright arm turned in six steps of 60 degrees. This one is white with arms of 19, made
    /// for the iceball, and is not the blue one of 30 in Crates.
    /// </summary>
    static string Snowflake => string.Concat(Enumerable.Range(0, 6).Select(static arm =>
        $"<g transform=\"rotate({arm * 60})\">{Line("M0 0V-19M4.2 -15.1L0 -10.5L-4.2 -15.1", "#FFFFFF", 3, .95)}</g>"));

    static string Scales
    {
        get
        {
            // Six rows of seven scales fill more than the ball, from y -58 down to tips at 68 and
            // past 72 on both sides, so that no bare patch is left at the edge once Sphere has cut
            // them.
            string scales = "";
            for (int row = 0; row < 6; row++)
                for (int column = -3; column <= 3; column++)
                {
                    // Odd rows are moved by half a step, so that tips fall between the scales of
                    // the next row: row 1, column 0 lies at x 12, y -38. Rows are 20 apart but
                    // scales 26 high, so a row covers the tips of the one above; painting from the
                    // bottom up would turn that round.
                    double x = column * 24 + row % 2 * 12, y = -58 + row * 20;
                    // A dark scale 26 wide and 26 high under a lighter one of 20 by 21 with the
                    // same top, which leaves a rim of 3 at the sides and 5 at the tip.
                    scales += Fill($"M{x - 13} {y}H{x + 13}Q{x + 12} {y + 18} {x} {y + 26}Q{x - 12} {y + 18} {x - 13} {y}Z", "#5C3212") +
                        Fill($"M{x - 10} {y}H{x + 10}Q{x + 9} {y + 15} {x} {y + 21}Q{x - 9} {y + 15} {x - 10} {y}Z", "#C98A4E");
                }
            return scales;
        }
    }
}
