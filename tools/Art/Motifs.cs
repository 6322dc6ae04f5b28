/*
 * Builds the scenery as strings of SVG markup, one method for each thing, out of a few drawing
 * calls such as Toy, Line, Fill and Inside. Nothing is kept between calls, so the same arguments
 * give the same string. Strings joined outside a call are layers, the later over the earlier;
 * strings joined inside one call form a single shape. As y points down, heights are negative, and
 * many feet reach to y = 2 so that they sink slightly into the ground. Some things build on
 * others: Windmill joins Mill and Sails, and ChristmasTree decorates Pine.
 */
namespace BrickVolley.Art;

/// <summary>Things that stand in a landscape. Each stands on (0, 0), some 100 to 220 units tall.</summary>
static class Motifs
{
    /// <summary>
    /// Foliage and Stone also stand in where a caller gives no tone. A default parameter has to be
    /// a constant, which a tone is not, so the methods take null and replace it with ??.
    /// </summary>
    static readonly Tone Foliage = new("#A6EE7E", "#4DBB4E", "#1F7A38"), Fir = new("#7FDDA6", "#2E9E6B", "#125A42"), Snow = new("#FFFFFF", "#E2F3FF", "#86B4DA"),
        Sand = new("#FFF0C4", "#F3D08A", "#B98A3F"), Stone = new("#DCE3F2", "#A7B3CE", "#5B6788");

    /// <summary>
    /// The four discs go into one call, so the crown is shaded as one shape. It hides about the top
    /// 20 units of the trunk, and the fruit is added last to lie on the leaves.
    /// </summary>
    public static string Tree(Tone? leaves = null, bool fruit = false) =>
        Toy(Box(-11, -70, 22, 72, 6), Brown, 4, 0) + Toy(Disc(-34, -88, 34) + Disc(34, -88, 34) + Disc(0, -122, 44) + Disc(0, -84, 36), leaves ?? Foliage, 4, 9) +
        Shine(-20, -142, 13, 7) +
        (fruit ? Toy(Disc(-32, -92, 8) + Disc(22, -78, 8) + Disc(16, -128, 8), Red, 2, 2) : "");

    public static string Pine(bool snowy = false)
    {
        string tree = Toy(Box(-9, -26, 18, 28, 4), Brown, 4, 0);
        // The tiers go from the bottom up, so each higher one covers the tip of the one below: the
        // first ends at -20 - 74 = -94 and the second begins at -64, an overlap of 30. Snow is
        // added within the loop, so the next tier covers it too. At its lower corners the tier is
        // still .486 of its half width wide and the snow takes .44, so it stays on the branches.
        foreach (var (y, half) in (IEnumerable<(double, double)>)[(-20, 52), (-64, 42), (-106, 31)])
            tree += Toy(Soft(12, (-half, y), (0, y - 74), (half, y)), Fir, 4, 7) +
                (snowy ? Fill(Soft(8, (-half * .44, y - 38), (0, y - 70), (half * .44, y - 38), (half * .16, y - 46), (0, y - 34), (-half * .2, y - 46)), "#FFFFFF") : "");
        return tree;
    }

    public static string Palm()
    {
        string fronds = "";
        // One leaf that points to the right is turned about the top of the trunk. Positive angles
        // turn clockwise, so -62 points up to the right and 162 down to the left. The nuts follow
        // later and hide where the leaves meet.
        foreach (double turn in (ReadOnlySpan<double>)[-160, -118, -62, -20, 18, 162])
            fronds += At(14, -138, Toy("M0 0C24 -22 58 -18 76 8C52 2 24 10 0 0Z", Foliage, 3.5, 0), turn: turn);
        return Toy("M-12 2C-8 -50 0 -90 8 -138H22C18 -90 12 -50 12 2Z", Wood, 4, 0) + Line("M-6 -26L10 -29M-3 -56L13 -59M1 -86L16 -89", Wood.Dark, 4, .5) +
            fronds + Toy(Disc(4, -132, 10) + Disc(24, -130, 10), Brown, 3, 3);
    }

    /// <summary>
    /// Trunk and arms are joined into one path, and the arms start on the trunk's edges at -17 and
    /// 17. The arm tips are half circles: radius 11 spans the 22 units from -54 to -32.
    /// </summary>
    public static string Cactus() =>
        Toy(Box(-17, -128, 34, 130, 17) + "M-17 -44H-38Q-54 -44 -54 -60V-82A11 11 0 0 1 -32 -82V-68H-17Z" +
        "M17 -58H32V-88A11 11 0 0 1 54 -88V-52Q54 -36 38 -36H17Z", Green, 4, 0) +
        Line("M0 -112V-14M-43 -80V-66M43 -86V-56", Green.Dark, 4, .4) + Toy(Disc(-7, -130, 8) + Disc(7, -130, 8) + Disc(0, -138, 8), Pink, 2.5, 0);

    /// <summary>
    /// The cap comes down to -36 while the stalk begins at -44, so the stalk's top is hidden
    /// whatever tone the cap has.
    /// </summary>
    public static string Mushroom(Tone? cap = null) =>
        Toy("M-16 -44H16L22 -4Q22 2 16 2H-16Q-22 2 -22 -4Z", Cream with { Dark = "#B98A5A" }, 4, 4) +
        Toy("M-58 -44C-58 -84 -30 -104 0 -104S58 -84 58 -44Q58 -36 48 -36H-48Q-58 -36 -58 -44Z", cap ?? Red, 4, 8) +
        Fill(Disc(-28, -66, 10) + Disc(4, -82, 12) + Disc(32, -62, 9), "#FFFFFF");

    /// <summary>
    /// The swirl is white rather than a shade of the tone, so it stands out on any strong colour.
    /// </summary>
    public static string Lollipop(Tone tone) =>
        Toy(Box(-5, -90, 10, 92, 4), White, 3, 0) + Toy(Disc(0, -118, 42), tone, 4, 7) +
        Line("M0 -118C8 -130 24 -122 20 -108S-8 -92 -20 -106 -18 -146 4 -148", "#FFFFFF", 8, .85) + Shine(-18, -138, 8, 5);

    public static string CandyCane()
    {
        string cane = "M0 0V-94A26 26 0 0 1 52 -94";
        // The same path is stroked in layers: 30 units dark below 22 units white leave an outline
        // of 4 on either side, and red dashes of 18 with gaps of 18 make equal stripes. The dashes
        // are why this path element is written out by hand. The shift by -20 brings the hook,
        // which reaches 52 units to the right, nearer to the middle.
        return At(-20, 0, Line(cane, Red.Dark, 30) + Line(cane, "#FFFFFF", 22) +
            $"<path d=\"{cane}\" fill=\"none\" stroke=\"{Red.Main}\" stroke-width=\"22\" stroke-dasharray=\"18 18\"/>" + Line("M-6 -8V-94", "#FFFFFF", 4, .6));
    }

    /// <summary>
    /// The chimney comes first so that the roof covers its foot. The roof edge lies at y = -86
    /// above the chimney's right side at x = 48, and the chimney ends at -84, so moving it further
    /// right would leave it hanging in the air.
    /// </summary>
    public static string House(Tone roof, bool snowy = false) =>
        Toy(Box(30, -128, 18, 44, 4), Stone, 4, 0) + Toy(Box(-50, -74, 100, 76, 8), Cream with { Dark = "#A5713C" }, 4, 6) +
        Toy(Soft(10, (-68, -66), (0, -134), (68, -66)), roof, 4, 7) +
        (snowy ? Fill(Soft(8, (-44, -88), (0, -132), (44, -88), (24, -80), (8, -92), (-14, -78)), "#FFFFFF") : "") +
        Toy("M-14 2V-32A14 14 0 0 1 14 -32V2Z", Brown, 3, 0) + Toy(Box(24, -44, 18, 18, 4) + Box(-42, -44, 18, 18, 4), Gold, 3, 0);

    /// <summary>
    /// The sails are placed on the hub of Mill, so the -128 here and the shape there belong
    /// together. The turn of 20 degrees keeps the sails from standing as an upright cross.
    /// </summary>
    public static string Windmill() => Mill() + At(0, -128, Sails(), turn: 20);

    /// <summary>Around their hub.</summary>
    public static string Sails()
    {
        string sails = "";
        // One sail with its rod is drawn upwards and repeated at 0, 90, 180 and 270 degrees. The
        // hub is added after the loop to cover the point where the rods cross.
        for (int i = 0; i < 4; i++)
            sails += At(0, 0, Toy(Box(3, -78, 22, 62, 4), Cream with { Dark = "#A5713C" }, 3, 0) + Line("M0 0V-80", Brown.Dark, 7), turn: i * 90);
        return sails + Toy(Disc(0, 0, 9), Gold, 3, 0);
    }

    /// <summary>A windmill without its sails, whose hub is at (0, -128).</summary>
    public static string Mill() =>
        Toy(Soft(8, (-42, 2), (-26, -124), (26, -124), (42, 2)), Cream with { Dark = "#A5713C" }, 4, 6) +
            Toy("M-32 -118C-30 -160 30 -160 32 -118Z", Red, 4, 5) + Toy("M-12 2V-28A12 12 0 0 1 12 -28V2Z", Brown, 3, 0);

    /// <summary>
    /// The layers go from the wall to its battlements and then the towers, whose inner edges at -40
    /// and 40 cover the outer battlements. The battlements reach 6 units down into the wall, so no
    /// gap opens between them.
    /// </summary>
    public static string Castle(Tone roof) =>
        Toy(Box(-50, -84, 100, 86, 4), Stone, 4, 6) +
        Toy(Box(-50, -98, 18, 20, 3) + Box(-20, -98, 18, 20, 3) + Box(10, -98, 18, 20, 3) + Box(34, -98, 16, 20, 3), Stone, 4, 0) +
        Toy(Box(-76, -112, 36, 114, 5) + Box(40, -112, 36, 114, 5), Stone, 4, 6) +
        Toy(Soft(6, (-84, -108), (-58, -166), (-32, -108)) + Soft(6, (84, -108), (58, -166), (32, -108)), roof, 4, 6) +
        Toy("M-18 2V-38A18 18 0 0 1 18 -38V2Z", Brown, 4, 0) + Toy(Box(-64, -86, 12, 20, 6) + Box(52, -86, 12, 20, 6), Gold, 3, 0);

    /// <summary>
    /// The doorway is painted after the joints of the blocks, so the lines that run through it need
    /// not be interrupted.
    /// </summary>
    public static string Igloo() =>
        Toy("M-76 2C-76 -60 -40 -86 0 -86S76 -60 76 2Z", Snow, 4, 8) +
        Line("M-66 -32H66M-40 -68H40M-30 -32V-66M30 -32V-66M0 -68V-84M-48 -2V-30M48 -2V-30", Snow.Dark, 3.5, .55) +
        Toy("M-26 2V-20A26 26 0 0 1 26 -20V2Z", Snow, 4, 0) + Fill("M-17 2V-18A17 17 0 0 1 17 -18V2Z", "#23467E");

    /// <summary>
    /// The bright face is white at .4, so it lightens whichever tone the rocks have and needs no
    /// colour of its own.
    /// </summary>
    public static string Rocks(Tone? tone = null) => Toy(Soft(14, (-62, 2), (-50, -52), (-12, -64), (12, -24), (46, -34), (62, 2)), tone ?? Stone, 4, 8) +
        Fill(Soft(6, (-40, -44), (-18, -54), (-10, -38), (-32, -28)), "#FFFFFF", .4);

    public static string Coral(Tone tone)
    {
        string arms = "M0 0V-50M0 -30C-30 -34 -36 -56 -34 -84M0 -44C28 -48 36 -66 32 -100M0 -50C-6 -74 2 -94 0 -120M-33 -60L-52 -78M31 -76L50 -88";
        // All the arms are one path, so the whole dark stroke lies below the whole main one and no
        // dark seams cross the forks. The widths of 28 and 20 leave an outline of 4 units, and the
        // thin light line is moved up and left as a highlight.
        return Line(arms, tone.Dark, 28) + Line(arms, tone.Main, 20) + At(-3, -2, Line(arms, tone.Light, 5, .8));
    }

    public static string Seaweed() => Toy("M-14 2C-26 -34 0 -56 -12 -100C-14 -120 0 -132 4 -112C10 -70 -8 -46 12 2Z", Teal, 4, 0) +
        Toy("M10 2C0 -26 26 -40 22 -74C22 -90 36 -94 38 -76C40 -44 20 -30 30 2Z", Green, 4, 0);

    public static string Shell(Tone tone) => Toy("M-12 2C-50 -14 -58 -50 -38 -66C-24 -78 24 -78 38 -66C58 -50 50 -14 12 2Z", tone, 4, 6) +
        Line("M0 -4V-70M-8 -4L-26 -64M8 -4L26 -64M-14 -8L-44 -42M14 -8L44 -42", tone.Dark, 4, .5);

    /// <summary>
    /// The ring is an open curve from (-50, 10) round the front to (50, -20), both close to the
    /// edge of the disc with its radius of 52. The missing part reads as passing behind the planet,
    /// so nothing has to be clipped. If the radius changes, these ends must move as well.
    /// </summary>
    public static string Planet(Tone tone) =>
        At(0, -80, Toy(Disc(0, 0, 52), tone, 4, 9) + Inside(Disc(0, 0, 52), Line("M-60 -14Q0 4 60 -18M-60 14Q0 32 60 10", tone.Light, 9, .7)) +
        Line("M-50 10C-110 34 -60 48 4 30S110 -26 50 -20", Gold.Dark, 15) + Line("M-50 10C-110 34 -60 48 4 30S110 -26 50 -20", Gold.Light, 7) +
        Shine(-20, -28, 12, 7));

    public static string Rocket() => At(0, -88, Devices.Rocket, 2.6);

    /// <summary>
    /// The lava starts near the rim of the crater at -134, and the smoke comes last, in front of
    /// it. The smoke rises to -206, which makes this one of the tall things.
    /// </summary>
    public static string Volcano() =>
        Toy(Soft(16, (-118, 2), (-34, -134), (34, -134), (118, 2)), new Tone("#A5708F", "#6E3F66", "#3A1C40"), 4, 0) +
        Fill("M-32 -132H32L44 -108C38 -96 30 -112 24 -92C18 -66 8 -70 4 -96C-2 -116 -14 -78 -22 -86C-28 -94 -34 -98 -44 -108Z", "fade(#FFE06A #FF8A2B 45% #F2475E)") +
        Toy(Disc(-16, -156, 16) + Disc(14, -168, 22) + Disc(2, -192, 14), Grey, 4, 5);

    /// <summary>
    /// The shaded side is a half transparent triangle that ends at x = 108, short of the base
    /// corner at 118, so the outline stays clear.
    /// </summary>
    public static string Pyramid() => Toy(Soft(8, (-118, 2), (0, -136), (118, 2)), Wood, 4, 0) + Fill(Soft(4, (10, -4), (0, -132), (108, -4)), Wood.Dark, .45) +
        Line("M-82 -40H-20M-54 -72H-8M-104 -14H-44", Wood.Dark, 4, .5);

    /// <summary>
    /// Two statues stand on one another, 68 units apart, and the wings are mirrored at the height
    /// of the upper one.
    /// </summary>
    public static string Totem() => At(0, -38, Dwellers.Statue(3), 1) + At(0, -106, Dwellers.Statue(1), 1) +
        Toy(Soft(4, (-62, -130), (-34, -120), (-34, -92)) + Soft(4, (62, -130), (34, -120), (34, -92)), Red, 4, 0);

    /// <summary>
    /// The face is painted in two steps, dark holes first and then the teeth on them; two teeth
    /// hang from the mouth's upper edge at -24 and one stands lower.
    /// </summary>
    public static string Pumpkin() =>
        Toy(Box(-7, -92, 14, 26, 5), Green, 4, 0) + Toy(Oval(-34, -36, 30, 38) + Oval(34, -36, 30, 38) + Oval(0, -36, 34, 42), Orange, 4, 8) +
        Line("M-20 -68Q-32 -36 -20 -4M20 -68Q32 -36 20 -4", Orange.Dark, 4, .5) +
        Fill(Soft(3, (-32, -34), (-20, -54), (-8, -34)) + Soft(3, (32, -34), (20, -54), (8, -34)) + "M-34 -24H34C28 0 -28 0 -34 -24Z", "#5B2406") +
        Fill(Box(-14, -24, 10, 8, 2) + Box(6, -24, 10, 8, 2) + Box(-4, -14, 10, 8, 2), "#FFD24A");

    /// <summary>
    /// Five petals lie 22 to 25 units from the heart at (0, -76), close enough to overlap. They
    /// hide the end of the stem, and the heart hides the gap between them.
    /// </summary>
    public static string Flower(Tone tone) =>
        Line("M0 0V-62", Green.Dark, 11) + Line("M0 0V-62", Green.Main, 5) + Toy("M0 -14C-14 -34 -34 -34 -40 -26C-32 -12 -14 -8 0 -14Z", Green, 3, 0) +
        Toy(Disc(0, -98, 17) + Disc(22, -82, 17) + Disc(14, -56, 17) + Disc(-14, -56, 17) + Disc(-22, -82, 17), tone, 4, 0) + Toy(Disc(0, -76, 13), Gold, 3, 3);

    /// <summary>
    /// The white middle panel ends 2 units above the red scallops and follows the same curves, so a
    /// change to the hem has to be made in both paths.
    /// </summary>
    public static string Parasol() =>
        Toy(Box(-4, -120, 8, 122, 3), White, 3, 0) +
        Toy("M-76 -100C-70 -160 70 -160 76 -100Q57 -112 38 -100Q19 -112 0 -100Q-19 -112 -38 -100Q-57 -112 -76 -100Z", Red, 4, 0) +
        Fill("M-38 -102C-34 -128 -18 -142 0 -145C18 -142 34 -128 38 -102Q19 -112 0 -102Q-19 -112 -38 -102Z", "#FFFFFF", .92) + Toy(Disc(0, -147, 6), Gold, 3, 0);

    public static string Boat() =>
        Toy(Box(-4, -146, 8, 120, 3), Brown, 3, 0) + Toy("M8 -140C54 -110 62 -70 62 -42H8Z", White, 4, 6) + Toy("M-8 -120C-40 -94 -48 -66 -48 -42H-8Z", Red, 4, 6) +
        Toy("M-72 -34H76Q66 2 34 2H-36Q-64 2 -72 -34Z", Blue, 4, 8) + Fill(Box(-58, -27, 118, 6, 3), "#FFFFFF", .6);

    /// <summary>
    /// The tower's outline stands here twice, as the body and as the clip for the stripes, and both
    /// must stay alike. The stripes are plain boxes of 80 units, wider than the tower, and the clip
    /// gives them its slanted sides.
    /// </summary>
    public static string Lighthouse() =>
        Toy(Soft(5, (-32, 2), (-20, -126), (20, -126), (32, 2)), White with { Dark = "#8F4A5A" }, 4, 0) +
        Inside(Soft(5, (-32, 2), (-20, -126), (20, -126), (32, 2)), Fill(Box(-40, -108, 80, 26) + Box(-40, -56, 80, 28), Red.Main)) +
        Toy(Box(-18, -154, 36, 30, 4), Gold, 4, 0) + Toy(Box(-28, -128, 56, 9, 4), Steel, 3, 0) + Toy("M-26 -152C-20 -178 20 -178 26 -152Z", Red, 4, 0);

    public static string HotAirBalloon(Tone tone) =>
        Line("M-24 -56L-12 -24M24 -56L12 -24", Brown.Dark, 4) + Toy(Box(-17, -26, 34, 28, 7), Wood, 4, 5) +
        Toy("M0 -190C48 -190 62 -150 56 -118C48 -88 28 -66 18 -54H-18C-28 -66 -48 -88 -56 -118C-62 -150 -48 -190 0 -190Z", tone, 4, 0) +
        Fill("M0 -190C18 -180 20 -90 8 -54H-8C-20 -90 -18 -180 0 -190Z", "#FFFFFF", .85) + Shine(-32, -152, 7, 16, 14, .6);

    public static string Umbrella() =>
        Line("M0 -60V-12Q0 4 14 4T28 -12", Blue.Dark, 12) + Line("M0 -60V-12Q0 4 14 4T28 -12", Blue.Light, 5) +
        Toy("M-78 -60C-74 -130 74 -130 78 -60Q58 -76 39 -60Q19 -76 0 -60Q-19 -76 -39 -60Q-58 -76 -78 -60Z", Purple, 4, 6) + Shine(-34, -96, 16, 8);

    /// <summary>
    /// As with the lighthouse, the path is repeated as a clip, because the zigzag runs out to 50
    /// units on either side and the egg is only 42 wide there.
    /// </summary>
    public static string Egg(Tone tone) =>
        Toy("M0 -96C26 -96 42 -56 42 -34C42 -10 24 2 0 2S-42 -10 -42 -34C-42 -56 -26 -96 0 -96Z", tone, 4, 7) +
        Inside("M0 -96C26 -96 42 -56 42 -34C42 -10 24 2 0 2S-42 -10 -42 -34C-42 -56 -26 -96 0 -96Z", Line("M-50 -56L-34 -44-17 -56 0 -44 17 -56 34 -44 50 -56", "#FFFFFF", 8) + Fill(Disc(-22, -22, 6) + Disc(0, -18, 6) + Disc(22, -22, 6), Gold.Main)) +
        Shine(-14, -76, 6, 10, 28);

    /// <summary>
    /// The lid is painted after the bow to cover its lower edge, and this hides the ribbon as well,
    /// so a second piece of ribbon is laid over the lid.
    /// </summary>
    public static string Gift(Tone tone) =>
        Toy(Box(-48, -66, 96, 68, 9), tone, 4, 7) + Toy(Box(-11, -66, 22, 68), Gold, 0, 0) +
        Toy("M0 -88C-12 -122 -44 -116 -38 -96Q-32 -86 0 -88C12 -122 44 -116 38 -96Q32 -86 0 -88Z", Gold, 4, 3) + Toy(Box(-56, -90, 112, 28, 9), tone, 4, 5) +
        Toy(Box(-12, -90, 24, 28, 2), Gold, 0, 4);

    /// <summary>
    /// The baubles and the star are placed by the tiers of Pine, whose tip is at -180. If those
    /// tiers move, these numbers must follow.
    /// </summary>
    public static string ChristmasTree() =>
        Pine() + Fill(Disc(-22, -36, 7) + Disc(20, -84, 6), Red.Main) + Fill(Disc(14, -34, 7) + Disc(-14, -80, 6), Gold.Main) + Fill(Disc(4, -122, 5), Blue.Light) +
        Toy(Star(0, -184, 20, 10, 5, 4), Gold, 3, 0);

    public static string Sandcastle() =>
        Toy(Box(-46, -46, 92, 48, 5), Sand, 4, 6) + Toy(Box(-30, -86, 26, 46, 3) + Box(8, -70, 24, 30, 3), Sand, 4, 0) +
        Toy(Soft(5, (-38, -84), (-17, -118), (4, -84)), Red, 3, 0) + Toy("M-10 2V-16A10 10 0 0 1 10 -16V2Z", Brown, 3, 0);

    public static string Barn() =>
        Toy(Soft(8, (-60, 2), (-60, -72), (-34, -112), (34, -112), (60, -72), (60, 2)), Red, 4, 7) + Line("M-62 -72L-35 -114H35L62 -72", "#FFFFFF", 9) +
        Toy(Box(-24, -52, 48, 54, 4), White with { Dark = Red.Dark }, 4, 0) + Line("M-20 -48L20 -2M20 -48L-20 -2", Red.Main, 6) +
        Toy(Box(-12, -92, 24, 22, 5), Gold, 3, 0);

    /// <summary>
    /// The scoops reach down to -60 and the cone begins at -72, so they sit in it rather than on
    /// it.
    /// </summary>
    public static string IceCream() =>
        Toy(Soft(7, (-34, -72), (34, -72), (0, 2)), Wood, 4, 0) + Line("M-20 -64L4 -18M20 -64L-4 -18", Wood.Dark, 3.5, .5) +
        Toy(Disc(-20, -86, 26) + Disc(20, -86, 26), Pink, 4, 6) + Toy(Disc(0, -120, 28), Cream with { Dark = "#B98A5A" }, 4, 6) +
        Toy(Disc(0, -152, 9), Red, 3, 2);

    /// <summary>
    /// The two discs end at y = -10 and only the box reaches 0, which keeps the base flat. As one
    /// shape, the three share a single fade instead of showing their own.
    /// </summary>
    public static string Cloud(double scale = 1) =>
        At(0, 0, Fill(Box(-92, -44, 184, 44, 22) + Disc(-36, -44, 34) + Disc(26, -56, 46), "fade(#FFFFFF #E4F3FF)"), scale);
}
