/*
 * Draws the scenery along the rabbit's way, from burrows and field crops to the house in the hill,
 * plus a feast, a butterfly and the picture of a trip. Most things are drawn with their foot at
 * (0, 0) and reach upwards into negative y; Stand then sets that foot near the lower edge of the
 * canvas. Home and Trip have canvases of their own through Scenery.Wide, and the butterfly is laid
 * out around its middle. Small helpers such as Tuft, Cabbage or Bee are repeated at other sizes,
 * and the tones at the top are shared, so a change to either shows in several pictures.
 */
namespace BrickVolley.Art;

/// <summary>What the rabbit passes on its way home: wood, garden, carrot field, corn and the hill with its door.</summary>
static class RabbitWay
{
    /// <summary>
    /// Three greens with separate jobs: Leaf for plants and tufts, Fresh for the birch's crown and
    /// the cabbage hearts, Turf for mounds and moss. The others serve several things too: Lamp
    /// colours the lamp post and the lanterns of Home, Pot the hut's chimney and the flower boxes.
    /// Look for the other uses before changing a shade to suit one picture.
    /// </summary>
    static readonly Tone Leaf = new("#C9F28A", "#62C257", "#1F7A4A"), Fresh = new("#E4F79A", "#93D64F", "#3F8F2E"), Turf = new("#B9EC82", "#5DB653", "#23703F"),
        Bark = new("#C58A5E", "#8C5638", "#4C2A22"), Soil = new("#C78B5B", "#94593A", "#522C22"), Birch = new("#FFFFFF", "#EFE9E4", "#8A7F95"),
        Corn = new("#FFF0A3", "#F6C544", "#B87A1C"), Pot = new("#FFB48A", "#E2744A", "#96401F"), Stone = new("#F2EDE6", "#C9BDB6", "#77656A"),
        Blossom = new("#FFE3F1", "#FFA9CF", "#C4568F"), Lamp = new("#FFF8C9", "#FFD34F", "#A65A00");

    /// <summary>
    /// Paints that Fill takes in place of a plain colour. Window lights the burrow, the hut and the
    /// windows of Home, so all of them glow alike. Dark fills only the unlit burrow; Log writes out
    /// the same two colours for its hollow end and doesn't follow a change made here.
    /// </summary>
    const string Window = "glow(#FFFBD0 #FFD65C 60% #FF9F3A)", Dark = "fade(#2A1433 #5A3350)";

    /// <summary>
    /// Stand sets the foot at .925 of the height. For a height of 180 that is y = 166.5, which
    /// leaves 166.5 units above the ground and 13.5 below it. A drawing that reaches further in
    /// either direction needs a larger canvas, a smaller scale or a shift, as some entries below
    /// have.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        // This and the next picture differ in the paint of the opening alone. Keep their sizes
        // equal, so that one can take the other's place without a jump.
        yield return Stand("burrow", 260, 180, Burrow(Dark));
        yield return Stand("burrow_lit", 260, 180, Burrow(Window));
        // Hole is drawn around its middle and reaches more than 50 units below it, while Stand
        // leaves only 25.5 below the foot. Lifting it by 40 keeps the front edge on the canvas.
        yield return Stand("hole", 580, 340, At(0, -40, Hole));

        // Both signs share post and board; only the emblem differs. It has to fit on the board,
        // which spans y = -164 to -56 and 44 units to each side.
        yield return Stand("sign", 130, 190, Sign(At(0, -104, Foods.Carrot, .86)));
        yield return Stand("sign_home", 130, 190, Sign(At(0, -84, Motifs.House(Red), .36)));

        yield return Stand("birch", 220, 330, BirchTree);
        yield return Stand("mushrooms", 270, 180, At(38, 0, Motifs.Mushroom(Orange), .8) + At(-36, 2, Motifs.Mushroom(), 1.25) + At(88, 2, Tuft(Leaf), .8));
        yield return Stand("fir", 200, 290, At(0, 0, Motifs.Pine(), 1.45));
        yield return Stand("log", 290, 170, Log);
        yield return Stand("fern", 150, 90, Fern);

        // The tallest flower reaches 236 + 50 = 286 units up, but there are only 259 above the
        // foot. The scale of .82 brings it down to about 235. It is listed after the two shorter
        // ones and so stands in front of them.
        yield return Stand("sunflowers", 220, 280, At(0, 0, scale: .82, content: Sunflower(-52, 190, -7) + Sunflower(54, 160, 8) + Sunflower(2, 236, 0) + At(-84, 0, Tuft(Leaf), .9) + At(82, 0, Tuft(Leaf), .9)));
        yield return Stand("apples", 250, 300, At(0, 0, Motifs.Tree(fruit: true), 1.5));
        // The fence comes first because the cabbages and the can stand in front of it.
        yield return Stand("garden", 300, 220, Fence + Cabbage(-72, 4, .95) + Cabbage(2, 7, 1.1) + At(86, 5, WateringCan, .95));
        yield return Stand("hive", 210, 230, Hive);
        yield return Stand("cabbages", 250, 80, Cabbage(-70, -6, .72) + Cabbage(0, -4, .8) + Cabbage(72, -6, .72));

        // The leaves are 92 units high, so the middle plant at 1.06 needs about 98 of the 102
        // above the foot. Anything larger would be cut off at the top.
        yield return Stand("carrots", 250, 110, CarrotPlant(-84, .92) + CarrotPlant(0, 1.06) + CarrotPlant(84, .96));
        yield return Stand("scarecrow", 250, 310, Scarecrow);
        yield return Stand("barrow", 260, 200, Barrow);

        yield return Stand("mill", 240, 240, Motifs.Mill());
        yield return Stand("barn", 240, 210, At(0, 0, Motifs.Barn(), 1.5));
        yield return Stand("poppies", 190, 120, At(-58, 0, Motifs.Flower(Red), .46, -6) + At(56, 2, Motifs.Flower(Orange), .44, 7) + At(0, 2, Motifs.Flower(Red), .58) + At(-28, 3, Motifs.Flower(Orange), .34) + At(30, 4, Motifs.Flower(Red), .36));
        yield return Stand("hay", 240, 190, HayBales);
        yield return Stand("corn", 230, 120, Ears(-78, .9) + Ears(2, 1.05) + Ears(80, .92));

        yield return Stand("hut", 270, 240, Hut);
        yield return Stand("laundry", 290, 210, Laundry);
        yield return Stand("blossoms", 260, 320, At(0, 0, Motifs.Tree(Blossom), 1.55) + Fill(Disc(-62, -140, 6) + Disc(20, -220, 6) + Disc(52, -120, 6) + Disc(-16, -130, 5), "#FFFFFF", .9));
        yield return Stand("lamp", 130, 290, LampPost);
        yield return Stand("clover", 200, 70, At(-56, 0, Clover, .9) + At(4, 3, Clover, 1.1) + At(62, 0, Clover, .85));

        // Placed by hand: 530 is the middle of the width, and 800 leaves 60 units below the ground
        // for the steps and flowers. The crown's top at -778 ends 22 units below the upper edge.
        yield return Scenery.Wide("Art/Rabbit/home", 1060, 860, At(530, 800, Home));
        // The shadow reaches 38 units below the foot where the canvas has only 18, hence the lift
        // of 32.
        yield return Stand("feast", 560, 240, At(0, -32, Feast));
        // It doesn't stand on anything, so it skips Stand and lies around the middle of its
        // canvas.
        yield return new Picture("Art/Rabbit/butterfly", 64, 52, Butterfly);
        yield return Scenery.Wide("Art/Rabbit/trip", 760, 420, Trip);
    }

    /// <summary>With its foot where landscapes expect it.</summary>
    static Picture Stand(string name, double width, double height, string body) =>
        Scenery.Wide("Art/Rabbit/" + name, width, height, At(width / 2, height * .925, body));

    /// <summary>
    /// The foot is at y = 2, the blades reach 50 up and 42 to each side. Many pictures end with a
    /// tuft or two, which break up the hard line where a thing meets the ground.
    /// </summary>
    static string Tuft(Tone tone) => Toy("M-24 2C-28 -14 -34 -24 -42 -30C-24 -30 -16 -18 -12 -8C-12 -26 -8 -40 0 -50C8 -40 12 -26 12 -8C16 -18 24 -30 42 -30C34 -24 28 -14 24 2Z", tone, 3, 4);

    /// <summary>
    /// Mound, ring of soil and opening lie on top of each other in that order. The opening is 43
    /// wide to each side and the ring 60, so 17 units of soil frame it. The whole mound is lifted
    /// by 8 because its rounded foot dips to y = 12; the tufts stay outside that shift and stand
    /// lower, in front of it.
    /// </summary>
    static string Burrow(string inside) =>
        At(0, -8, Toy("M-106 2C-104 -58 -66 -118 0 -118S104 -58 106 2Q54 12 0 12T-106 2Z", Turf, 4, 0) + Shine(-50, -82, 24, 9, -32, .5) +
        Toy("M-60 10V-28A60 56 0 0 1 60 -28V10Q0 16 -60 10Z", Soil, 4, 0) + Fill("M-43 10V-26A43 41 0 0 1 43 -26V10Q0 14 -43 10Z", inside) +
        Fill(Oval(-52, -12, 6, 5) + Oval(52, -26, 6, 5) + Oval(-38, -58, 6, 4) + Oval(24, -72, 7, 4), Soil.Light, .8) +
        At(-82, 8, Tuft(Turf), .62) + At(84, 8, Tuft(Turf), .7));

    /// <summary>Seen from above, below an old stump; the way begins in its middle.</summary>
    static string Hole =>
        Fill(Oval(0, 2, 190, 52), "#1B3A3A", .16) +
        At(176, -26, Toy("M-74 8C-58 -20 -56 -90 -60 -150Q0 -176 62 -150C58 -90 66 -22 96 6C70 14 56 6 44 -2C32 14 12 16 2 2C-14 18 -40 14 -46 0C-54 8 -64 14 -74 8Z", Bark, 5, 0) +
            Line("M-34 -128C-32 -80 -36 -46 -44 -18M8 -134C10 -90 6 -50 4 -16M40 -128C38 -86 44 -50 56 -22", Bark.Dark, 5, .45) +
            Toy(Oval(1, -152, 62, 22), Wood, 5, 0) + Line(Oval(1, -152, 40, 13) + Oval(1, -152, 18, 6), Wood.Dark, 4, .55) +
            Toy("M-62 -150C-70 -128 -56 -112 -46 -126C-40 -104 -24 -112 -24 -130C-36 -140 -52 -144 -62 -150Z", Turf, 4, 0) +
            At(-30, -150, Tuft(Leaf), .6) + At(66, -70, Motifs.Mushroom(Orange), .36, 14) + At(58, -36, Motifs.Mushroom(Orange), .28, 10)) +
        Toy("M-136 0C-136 -34 -76 -50 0 -50S136 -34 136 0S76 50 0 50S-136 34 -136 0Z", Soil, 4, 8) + Fill(Oval(0, 2, 106, 34), "fade(#24112E #5A3143)") +
        Fill(Oval(-112, 10, 9, 6) + Oval(-60, 38, 10, 6) + Oval(64, 37, 9, 6) + Oval(114, 8, 8, 5), Soil.Light, .9) +
        At(-150, 18, Tuft(Turf), .95) + At(150, 20, Tuft(Turf), 1.1);

    /// <summary>Points on along the way.</summary>
    static string Sign(string emblem) => Toy(Box(-8, -70, 16, 74, 4), Bark, 4, 0) + Toy(Soft(7, (-44, -56), (-44, -124), (0, -164), (44, -124), (44, -56)), Wood, 4, 6) + emblem +
        At(-22, 4, Tuft(Turf), .5) + At(20, 5, Tuft(Turf), .55);

    /// <summary>
    /// The crown must come after the trunk, whose flat top at y = -170 it hides. Above the trunk it
    /// reaches down to about -116, just short of the highest bark mark at -104; lowering it would
    /// swallow that mark.
    /// </summary>
    static string BirchTree =>
        Toy("M-14 4C-10 -60 -10 -120 -6 -170H12C14 -120 14 -60 20 4Z", Birch, 4, 0) + Fill(Box(-9, -40, 14, 7, 3) + Box(2, -72, 12, 7, 3) + Box(-8, -104, 12, 7, 3) + Box(2, -22, 12, 6, 3), "#5B4A6B") +
        Toy(Disc(-46, -150, 42) + Disc(50, -150, 40) + Disc(-28, -206, 44) + Disc(34, -212, 42) + Disc(2, -250, 34) + Disc(2, -160, 44), Fresh, 4, 12) +
        Fill(Disc(-36, -212, 16) + Disc(20, -250, 12) + Disc(44, -170, 13) + Disc(-52, -160, 12), "#FFFFFF", .28);

    /// <summary>
    /// The oval at the left is the cut end. Its middle at -36 and half height of 38 give exactly
    /// the body's upper and lower edges, -74 and 2, so changes to the trunk's thickness must be
    /// made in both. Moss, mushroom and tufts come last, as they lie over the bark.
    /// </summary>
    static string Log => Toy("M-84 -74H70Q100 -74 100 -36T70 2H-84Z", Bark, 4, 8) + Line("M-40 -52H12M-20 -24H48M30 -50H62", Bark.Dark, 5, .5) +
        Toy(Oval(-84, -36, 26, 38), Wood, 4, 0) + Fill(Oval(-84, -36, 16, 25), "fade(#2A1433 #5A3350)") +
        Toy("M-40 -76C-30 -96 -10 -92 0 -84C12 -98 40 -96 46 -76C34 -60 22 -72 12 -64C0 -56 -12 -70 -24 -62C-34 -60 -42 -66 -40 -76Z", Turf, 4, 0) +
        At(70, -72, Motifs.Mushroom(), .42, 8) + At(96, 4, Tuft(Leaf), .7) + At(-108, 4, Tuft(Leaf), .6);

    static string Fern
    {
        get
        {
            string fronds = "";
            // The fronds turn around their common foot. The outer pair is first and the upright
            // one last, so they overlap towards the viewer. The longest is 66 * 1.15, about 76
            // units, of the 83 above the foot.
            foreach (var (turn, size) in (IEnumerable<(double, double)>)[(-58, .9), (58, .9), (-30, 1.05), (30, 1.05), (0, 1.15)])
                fronds += At(0, 0, Toy("M-4 0C-20 -20 -18 -46 0 -66C18 -46 20 -20 4 0Z", Leaf, 3, 0) + Line("M0 -4V-52M0 -18L-9 -26M0 -18L9 -26M0 -34L-8 -42M0 -34L8 -42", Leaf.Dark, 2.5, .5), size, turn);
            return fronds;
        }
    }

    static string Sunflower(double x, double height, double turn)
    {
        string petals = "";
        // Twelve petals at 30 degrees close the circle; another count needs a step of 360 divided
        // by it. They start 18 units from the middle, under the seed disc of radius 22, so no gap
        // shows between petals and disc.
        for (int i = 0; i < 12; i++)
            petals += At(0, 0, Toy("M-9 -18C-14 -36 -6 -46 0 -50C6 -46 14 -36 9 -18Z", Gold, 2.5, 0), turn: i * 30);
        // The stem ends 10 units below the flower's middle, hidden by the disc. The leaves grow at
        // 42 percent of the height, the mirrored one 18 lower: for a height of 190 they are at
        // about -80 and -62. The turn applies to the whole plant around its foot, so the flower
        // leans without leaving the stem.
        return At(x, 0, Line($"M0 0V{-height + 10}", Leaf.Dark, 14) + Line($"M0 0V{-height + 10}", Leaf.Main, 7) +
            At(0, -height * .42, Toy("M0 0C14 -26 40 -28 52 -18C44 4 18 10 0 0Z", Leaf, 3, 0) + Mirror(At(0, 18, Toy("M0 0C14 -26 40 -28 52 -18C44 4 18 10 0 0Z", Leaf, 3, 0)))) +
            At(0, -height, petals + Toy(Disc(0, 0, 22), Brown, 3, 4) + Fill(Disc(-7, -6, 3) + Disc(6, -8, 3) + Disc(0, 5, 3) + Disc(-10, 5, 2.5) + Disc(11, 4, 2.5), Wood.Light, .8)), turn: turn);
    }

    static string Fence
    {
        get
        {
            string pales = "";
            // Five pales with their middles 48 apart, from -96 to 96. Each is 30 wide, which
            // leaves gaps of 18.
            for (int i = -2; i <= 2; i++)
                pales += Toy($"M{i * 48 - 15} 2V-106L{i * 48} -126L{i * 48 + 15} -106V2Z", White with { Dark = "#8795C4" }, 4, 0);
            // The rails come first and so run behind the pales. They go to 122 on each side, 11
            // past the outermost pale. Rails and pales spell out the same darker edge colour, so
            // change both together.
            return Toy(Box(-122, -88, 244, 14, 5) + Box(-122, -40, 244, 14, 5), White with { Dark = "#8795C4" }, 4, 0) + pales;
        }
    }

    /// <summary>
    /// Outer leaves, heart, then veins. The caller's y sets how far forward a head stands; size
    /// scales around the foot, so heads of different sizes keep to the ground.
    /// </summary>
    static string Cabbage(double x, double y, double size) => At(x, y, Toy("M0 2C-44 6 -56 -20 -38 -38C-34 -58 -8 -64 0 -58C8 -64 34 -58 38 -38C56 -20 44 6 0 2Z", Leaf, 4, 0) +
        Toy("M0 -6C-28 -4 -34 -30 -18 -44Q0 -54 18 -44C34 -30 28 -4 0 -6Z", Fresh, 3, 0) + Line("M0 -8C-4 -22 2 -32 0 -44M-4 -22L-16 -32M2 -20L16 -30", "#FFFFFF", 3, .7), size);

    /// <summary>
    /// The handle is one curve drawn twice, wide in dark and narrow in the main colour, which gives
    /// it an outline. Handle and spout come before the can's body, which covers the ends where they
    /// join.
    /// </summary>
    static string WateringCan => Line("M28 -58C70 -70 66 -12 30 -14", Blue.Dark, 14) + Line("M28 -58C70 -70 66 -12 30 -14", Blue.Main, 7) +
        Toy("M-32 -30L-66 -64L-56 -72L-28 -52Z", Blue, 4, 0) + Toy(Soft(3, (-76, -60), (-56, -80), (-50, -72), (-68, -54)), Blue, 3, 0) +
        Toy("M-34 -62H32L38 -4Q38 2 30 2H-32Q-40 2 -40 -4Z", Blue, 4, 6) + Fill(Box(-28, -50, 8, 36, 4), "#FFFFFF", .5);

    /// <summary>
    /// The bench is drawn first, with its top at y = -44, and the hive's foot at -46 rests on it.
    /// The bees come last and differ in size and tilt so that they don't look stamped.
    /// </summary>
    static string Hive =>
        Toy(Box(-66, -34, 12, 38, 4) + Box(54, -34, 12, 38, 4), Brown, 4, 0) + Toy(Box(-82, -44, 164, 16, 6), Wood, 4, 4) +
        Toy("M-62 -46C-80 -80 -58 -108 -46 -122C-38 -150 -18 -168 0 -168S38 -150 46 -122C58 -108 80 -80 62 -46Z", Corn, 4, 7) +
        Line("M-62 -84Q0 -66 62 -84M-46 -122Q0 -106 46 -122", Corn.Dark, 5, .6) + Fill(Disc(0, -64, 14), "#5B2F1E") +
        Bee(-72, -138, 1, -12) + Bee(74, -160, .85, 14) + Bee(60, -82, .7, -8);

    /// <summary>
    /// Wings first, so the body covers their roots. The eye is at x = -11, so a bee looks to the
    /// left; one that should look right has to go through Mirror.
    /// </summary>
    static string Bee(double x, double y, double size, double turn) => At(x, y, Toy(Oval(-5, -14, 8, 10) + Oval(7, -14, 8, 10), Ice, 2, 0) +
        Toy(Oval(0, 0, 17, 12), Gold, 3, 0) + Fill(Box(-6, -11, 5, 22, 2) + Box(4, -10, 5, 20, 2), Ink) + Fill(Disc(-11, -2, 2.5), Ink), size, turn);

    /// <summary>Its head looks out of the ground.</summary>
    static string CarrotPlant(double x, double size) => At(x, 0,
        Toy("M-3 -26C-34 -40 -40 -62 -32 -72C-22 -62 -14 -50 -8 -38C-20 -62 -14 -84 0 -92C14 -84 20 -62 8 -38C14 -50 22 -62 32 -72C40 -62 34 -40 3 -26Z", Leaf, 3, 0) +
        Line("M0 -32V-74", Leaf.Dark, 3, .45) + Toy("M-20 2C-24 -20 -16 -32 0 -32S24 -20 20 2Z", Orange, 3, 0) + Line("M-14 -14H-4M6 -8H15", Orange.Dark, 3, .55) +
        Fill("M-34 4Q-20 -8 0 -6T34 4Q0 12 -34 4Z", Soil.Main) + Line("M-32 2Q-18 -8 0 -6T32 2", Soil.Light, 3.5, .9), size);

    /// <summary>
    /// Built from the poles outwards: coat over the poles, straw at the openings, head, then the
    /// hat over the top of the head. The arm pole ends at 104, 2 past the sleeves, and the straw
    /// starts there. The hat's top at -280 leaves only about 7 units of canvas.
    /// </summary>
    static string Scarecrow =>
        Toy(Box(-8, -150, 16, 154, 5), Bark, 4, 0) + Toy(Box(-104, -162, 208, 15, 6), Bark, 4, 0) +
        Toy("M-96 -180L-34 -176L34 -176L96 -180L102 -136L44 -132L50 -56L28 -66L14 -52L0 -66L-14 -52L-28 -66L-50 -56L-44 -132L-102 -136Z", Blue, 4, 6) +
        Toy(Box(-30, -112, 26, 26, 4), Red, 3, 0) + Line("M-26 -108L-8 -90", "#FFFFFF", 3, .7) +
        Line("M-104 -146L-118 -132M-104 -152L-122 -150M104 -146L118 -132M104 -152L122 -150M-28 -66L-32 -44M28 -66L32 -44", Corn.Main, 6) +
        Toy(Disc(0, -204, 36), Skin, 4, 6) + Fill(Disc(-13, -206, 5) + Disc(13, -206, 5), Ink) + Toy(Soft(2, (-6, -200), (24, -192), (-4, -190)), Orange, 2, 0) +
        Line("M-16 -186Q0 -176 16 -186M-8 -186V-178M4 -184V-176", Ink, 3) +
        Toy(Oval(0, -230, 56, 11), Wood, 4, 0) + Toy("M-32 -232C-30 -262 -16 -278 4 -280C22 -272 30 -256 32 -232Z", Wood, 4, 5) + Fill(Box(-32, -242, 64, 9, 3), Red.Main);

    /// <summary>
    /// The carrots come before the tray, which hides their lower ends and makes them look loaded.
    /// The wheel reaches down to y = 3 and the leg to 4, so the barrow stands level; a wheel of
    /// another size needs its middle moved too.
    /// </summary>
    static string Barrow =>
        At(-52, -86, Foods.Carrot, 1.15, -24) + At(-18, -98, Foods.Carrot, 1.25, 10) + At(20, -96, Foods.Carrot, 1.2, -8) + At(50, -84, Foods.Carrot, 1.1, 26) +
        Toy("M62 -62L122 -78L124 -66L64 -46Z", Bark, 4, 0) + Toy("M-88 -82H84L62 -26H-56Z", Red, 4, 8) + Fill("M-78 -74H72L68 -64H-74Z", "#FFFFFF", .4) +
        Toy(Box(36, -30, 14, 34, 4), Bark, 4, 0) + Toy(Disc(-52, -24, 27), Steel, 4, 0) + Toy(Disc(-52, -24, 10), Gold, 3, 0);

    /// <summary>
    /// The third bale goes on last, across the gap between the lower two. Its foot is at -74 + 2 =
    /// -72, which is the top of the left bale.
    /// </summary>
    static string HayBales => Bale(-52, 0) + Bale(54, 2) + Bale(2, -74) + Line("M-96 4L-112 -8M100 6L112 -6", Corn.Main, 5);

    /// <summary>
    /// Drawn from its foot, with the straps 2 units higher than the straw so that they seem to go
    /// round the edge.
    /// </summary>
    static string Bale(double x, double y) => At(x, y, Toy(Box(-50, -72, 100, 74, 14), Corn, 4, 7) + Line("M-34 -50H-10M2 -34H28M-30 -18H-6M8 -54H32", Corn.Dark, 4, .5) + Toy(Box(-26, -74, 9, 76, 2) + Box(18, -74, 9, 76, 2), Red, 2, 0));

    static string Ears(double x, double size)
    {
        string ears = "";
        // The ears lean by turning around their common foot, and the tallest, upright one is last
        // and in front. A stalk stops 26 below the tip, inside the ear, which is 40 long: for 92
        // the ear covers -92 to -52 and the stalk ends at -66, so the joint stays hidden.
        foreach (var (lean, height) in (IEnumerable<(double, double)>)[(-15, 74), (14, 78), (0, 92)])
            ears += At(0, 0, Line($"M0 0V{-height + 26}", Corn.Dark, 5) + Toy($"M0 {-height}C14 {-height + 12} 12 {-height + 34} 0 {-height + 40}C-12 {-height + 34} -14 {-height + 12} 0 {-height}Z", Corn, 3, 0) +
                Line($"M-6 {-height + 18}L0 {-height + 24}L6 {-height + 18}M-6 {-height + 28}L0 {-height + 33}L6 {-height + 28}", Corn.Dark, 2.5, .6), turn: lean);
        return At(x, 0, ears, size);
    }

    /// <summary>
    /// The stems come first so that leaves and blossoms cover their upper ends.
    /// </summary>
    static string Clover => Line("M0 0V-26M-14 0L-18 -20M14 0L20 -22", Leaf.Dark, 4) + Toy(Disc(-24, -24, 8) + Disc(-14, -27, 8) + Disc(-19, -18, 8), Leaf, 2.5, 0) + Toy(Disc(0, -36, 12), Pink, 3, 3) +
        Fill(Disc(-4, -40, 3) + Disc(4, -38, 2.5), "#FFFFFF", .8) + Toy(Disc(20, -28, 8), White, 2.5, 0);

    /// <summary>There are many ears in the family.</summary>
    static string Laundry
    {
        get
        {
            // x and y are where the sock meets the rope, with the peg around that point.
            string Sock(double x, double y, Tone tone) => At(x, y, Toy("M-10 0H12V34Q12 40 20 42Q32 46 30 56Q28 62 18 62H-2Q-10 62 -10 52Z", tone, 3, 4) + Fill(Box(-9, 4, 20, 7, 2), "#FFFFFF", .8) + Toy(Box(-3, -10, 7, 16, 3), Wood, 2, 0));
            // The rope sags from -146 at the posts to -129 in the middle, and the y of each piece
            // follows it. At x = -82 the rope is at about -138, within the peg of the sock at
            // -132, which spans -142 to -126. Something moved along the rope needs a new y, or its
            // peg will miss.
            return Toy(Box(-122, -160, 13, 164, 4) + Box(109, -160, 13, 164, 4), Bark, 4, 0) + Line("M-116 -146Q0 -112 116 -146", "#FFFDF0", 5) + Sock(-82, -132, Red) + Sock(-38, -124, Blue) +
                At(18, -122, Toy("M-22 0L-36 22L-22 32L-18 26V66H26V26L30 32L44 22L30 0Q4 12 -22 0Z", Gold, 3, 5)) + Sock(72, -130, Green) + At(-112, 4, Tuft(Turf), .5) + At(118, 4, Tuft(Turf), .5);
        }
    }

    /// <summary>
    /// The halo comes after the post but before the glass and the roof, so it softens the post and
    /// leaves the lantern sharp. Its outer colour has alpha 00, which lets it run out without an
    /// edge.
    /// </summary>
    static string LampPost => Toy(Box(-7, -196, 14, 200, 4), Bark, 4, 0) + Toy(Box(-18, -8, 36, 12, 5), Bark, 4, 0) + Fill(Disc(0, -208, 48), "glow(#FFE58AC0 #FFE58A00)") +
        Toy(Soft(6, (-24, -230), (24, -230), (18, -182), (-18, -182)), Lamp, 4, 0) + Toy(Soft(5, (-32, -228), (0, -248), (32, -228)), Bark, 4, 0) + Fill(Oval(0, -202, 8, 12), "#FFFFFF", .9);

    /// <summary>Somebody lives here too.</summary>
    static string Hut =>
        Toy("M-118 2C-114 -74 -70 -138 0 -138S114 -74 118 2Q60 12 0 12T-118 2Z", Turf, 4, 0) + Shine(-62, -94, 26, 9, -34, .45) +
        Toy(Box(40, -176, 26, 56, 5), Pot, 4, 0) + Toy(Box(34, -182, 38, 12, 4), Pot, 3, 0) +
        Toy("M-62 10V-34A48 48 0 0 1 34 -34V10Q-14 16 -62 10Z", Stone, 4, 0) + Toy("M-48 10V-32A34 34 0 0 1 20 -32V10Q-14 14 -48 10Z", Red, 4, 0) +
        Line("M-26 10V-60M-2 10V-60", Red.Dark, 3, .5) + Fill(Disc(10, -22, 5), Gold.Light) +
        Toy(Disc(72, -46, 23), Stone, 4, 0) + Fill(Disc(72, -46, 16), Window) + Line("M72 -62V-30M56 -46H88", Stone.Dark, 4) +
        At(-92, 10, Tuft(Turf), .7) + At(100, 10, Tuft(Turf), .6);

    /// <summary>
    /// Measured from the radius, but not wholly. For r = 50 the pane is 37, the flower box hangs
    /// from y = 40 and the outer flowers sit at -30 and 30. The box's height of 22 and the flowers'
    /// radii of 12 and 13 are fixed, so at r = 20 the flowers would run into each other.
    /// </summary>
    static string RoundWindow(double x, double y, double r) => At(x, y, Fill(Disc(0, 0, r * 2), "glow(#FFE58A90 #FFE58A00)") + Toy(Disc(0, 0, r), Stone, 5, 0) + Fill(Disc(0, 0, r * .74), Window) +
        Line($"M0 {-r * .74}V{r * .74}M{-r * .74} 0H{r * .74}", Bark.Main, 7) + Toy(Box(-r, r * .8, r * 2, 22, 7), Pot, 4, 4) +
        Toy(Disc(-r * .6, r * .74, 12) + Disc(r * .6, r * .74, 12), Pink, 3, 0) + Toy(Disc(0, r * .7, 13), Gold, 3, 0));

    /// <summary>A hill with a round door, below an old tree full of lanterns. It runs out into whatever ground it stands on.</summary>
    static string Home
    {
        get
        {
            // Used for both the dark outline and the fill on top of it, so the two can't drift
            // apart.
            const string hill = "M-430 8C-420 -90 -390 -170 -330 -240C-250 -336 -130 -390 0 -390S250 -336 330 -240C390 -170 420 -90 430 8Z";
            string crown = Disc(-190, -560, 86) + Disc(190, -560, 86) + Disc(-110, -640, 92) + Disc(110, -640, 92) + Disc(0, -690, 88) + Disc(0, -570, 110) + Disc(-250, -510, 52) + Disc(250, -510, 52);
            string lanterns = "";
            // Each lantern hangs on a thread that begins 50 units above its y, at or inside the
            // crown's lower edge. For x = -128 it begins at -502, where the leaves end at about
            // -500; a lantern placed lower would hang from nothing.
            foreach (var (x, y) in (IEnumerable<(double, double)>)[(-232, -440), (-128, -452), (132, -448), (236, -438)])
                lanterns += Line($"M{x} {y - 50}V{y - 14}", Bark.Dark, 4) + At(x, y, Fill(Disc(0, 4, 52), "glow(#FFE58AB0 #FFE58A00)") + Toy(Oval(0, 4, 18, 21), Lamp, 4, 0) + Fill(Oval(0, 6, 8, 11), "#FFFFFF", .9) + Toy(Box(-9, -20, 18, 8, 3), Bark, 2, 0));
            // The lower step is the wider one and comes second, so it lies in front of the upper
            // one.
            string steps = Toy(Box(-92, -18, 184, 22, 10), Stone, 4, 5) + Toy(Box(-112, 2, 224, 24, 11), Stone, 4, 5);
            // The order carries the picture. Trunk, crown, lanterns and chimney come before the
            // hill, which covers the trunk's foot and the chimney's lower end. The light around
            // the door falls on the hill but lies behind the stone frame. The steps follow the
            // door and hide its lower edge, and hedges and flowers close the front.
            return Toy("M-44 -372C-34 -440 -52 -490 -96 -540L-62 -552C-30 -520 -20 -500 -8 -492C-4 -520 -4 -550 -10 -580H24C20 -540 24 -510 30 -492C44 -504 60 -524 74 -550L104 -536C66 -490 44 -440 56 -372Z", Bark, 6, 0) +
                Toy(crown, new("#FFE08A", "#F59A4A", "#A8482F"), 6, 20) +
                Fill(Disc(-110, -660, 40) + Disc(60, -716, 30) + Disc(-200, -580, 30) + Disc(150, -640, 34) + Disc(10, -600, 36), "#FFFFFF", .22) +
                Toy(Disc(-150, -520, 13) + Disc(-40, -560, 13) + Disc(80, -530, 13) + Disc(180, -590, 13) + Disc(-90, -690, 12) + Disc(60, -660, 12), Red, 3, 3) + lanterns +
                // A chimney like a carrot.
                At(304, -300, Toy("M-30 104L-40 -62Q0 -84 40 -62L30 64Z", Orange, 5, 0) + Line("M-28 -30H-6M6 4H26M-26 28H-8", Orange.Dark, 6, .55) +
                    Toy("M-8 -70C-40 -84 -38 -106 -30 -112C-16 -106 -8 -96 -4 -84C-6 -106 2 -120 8 -120C18 -110 14 -94 10 -82C22 -96 34 -98 40 -94C38 -80 24 -70 8 -68Z", Leaf, 4, 0)) +
                Line(hill, "#2E7045", 12) + Fill(hill, "fade(#E9F29A #93C95C 34% #4F9E50)") + Line("M-316 -226C-240 -318 -130 -372 0 -372S240 -318 316 -226", "#FFFFFF", 10, .5) +
                RoundWindow(-206, -150, 50) + RoundWindow(206, -150, 50) +
                Fill(Disc(0, -110, 210), "glow(#FFE58A80 #FFE58A00)") + Toy("M-126 4V-130A126 126 0 0 1 126 -130V4Z", Stone, 6, 0) +
                Line("M-116 -60H-100M-112 -150L-96 -142M-76 -214L-66 -200M0 -246V-230M76 -214L66 -200M112 -150L96 -142M116 -60H100", Stone.Dark, 5, .7) +
                Toy("M-92 4V-126A92 92 0 0 1 92 -126V4Z", Red, 5, 0) + Line("M-46 2V-200M0 2V-214M46 2V-200", Red.Dark, 5, .45) +
                Toy(Disc(0, -134, 34), Wood, 4, 0) + Fill(Disc(0, -134, 25), Window) + Line("M0 -158V-110M-24 -134H24", Wood.Dark, 5) + Toy(Disc(62, -72, 11), Gold, 3, 3) +
                steps + Hedge + Mirror(Hedge) + At(-196, 14, Motifs.Flower(Pink), .66) + At(-344, 20, Motifs.Flower(Gold), .6) + At(200, 14, Motifs.Flower(Blue), .68) + At(330, 20, Motifs.Flower(Pink), .6);
        }
    }

    /// <summary>
    /// Only the left side, from -472 to -142; Home mirrors it for the right. The gap left in the
    /// middle is wider than the steps, which end at 112. The box joins the round bushes below and
    /// gives them one level foot.
    /// </summary>
    static string Hedge => Toy(Disc(-170, -14, 28) + Disc(-212, -26, 38) + Disc(-268, -28, 42) + Disc(-326, -30, 44) + Disc(-386, -30, 46) + Disc(-438, -16, 34) + Box(-446, -20, 290, 36, 16), Leaf, 5, 9) +
        Fill(Disc(-280, -44, 11) + Disc(-380, -50, 13) + Disc(-222, -38, 8), "#FFFFFF", .3);

    /// <summary>Around the golden box.</summary>
    static string Feast =>
        Fill(Oval(0, -2, 250, 40), "#3A1E3E", .22) + Toy(Oval(0, -22, 190, 40), Stone, 5, 12) + Fill(Oval(0, -30, 168, 28), "#FFFFFF", .35) +
        Heap(-190, 0) + Mirror(Heap(-190, 0)) + At(-96, 10, Motifs.Flower(Pink), .5) + At(100, 12, Motifs.Flower(Gold), .48);

    /// <summary>
    /// Two carrots lean in from the sides, one stands between them, and the last lies nearly flat
    /// across the front and covers the others' lower ends. Feast draws a second heap as a mirror
    /// image.
    /// </summary>
    static string Heap(double x, double y) => At(x, y, At(-30, -34, Foods.Carrot, 1.1, 62) + At(28, -36, Foods.Carrot, 1.1, -58) + At(0, -66, Foods.Carrot, 1.15, 18) + At(-2, -26, Foods.Carrot, 1.2, 96));

    /// <summary>
    /// All four wings are one closed path through the middle, mirrored by hand: a point changed on
    /// one side needs its partner changed on the other. The body and feelers go over the seam.
    /// </summary>
    static string Butterfly => Toy("M0 0C-8 -26 -28 -24 -26 -8C-25 2 -12 6 0 2C-14 6 -20 20 -10 21C-4 21 0 12 0 4C0 12 4 21 10 21C20 20 14 6 0 2C12 6 25 2 26 -8C28 -24 8 -26 0 0Z", White with { Dark = "#5E4B8F" }, 2, 0) +
        Line("M0 -6V12M0 -6L-6 -16M0 -6L6 -16", Ink, 3.5);

    /// <summary>The task of each trip, below the ground: bricks bar the way from the left to the right, and balls come for them.</summary>
    static string Trip
    {
        get
        {
            string bricks = "", roots = "";
            // Eleven bricks 76 apart, with their middles from -4 to 756. The first and last are
            // cut by the picture's edges, so the row seems to go on. Even places are purple, odd
            // ones blue.
            for (int i = 0; i < 11; i++)
                bricks += At(i * 76 - 4, 372, Bricks.Block(i % 2 == 0 ? Purple : Blue), .95);
            // Both stand on the sixth brick, whose middle is 5 * 76 - 4 = 376, and each is one
            // step of 76 higher: 372, 296, 220. Together they are the barrier between left and
            // right.
            bricks += At(376, 296, Bricks.Block(Yellow), .95) + At(376, 220, Bricks.Block(Yellow), .95);
            // The carrots hang below the ground at the two sides, which keeps the middle free for
            // the bricks and balls.
            foreach (var (x, size, turn) in (IEnumerable<(double, double, double)>)[(80, 1.3, 6), (150, .95, -8), (600, 1.1, 8), (676, 1.4, -5)])
                roots += At(x, 52, Foods.Carrot, size, turn);
            string balls = "";
            // A straight line of six balls, from (430, 222) up to (565, 67). Its lower end meets
            // the burst at (420, 238), beside the topmost yellow brick, so they seem to have come
            // from the upper right.
            for (int i = 0; i < 6; i++)
                balls += Toy(Disc(430 + i * 27, 222 - i * 31, 11), White, 2, 0);
            // The grass comes after the carrots and covers their upper ends, so they seem to grow
            // down from it. Each arrow is a curve and a separate head, which have to be moved
            // together. The burst is last, over bricks and balls.
            return Fill(Box(0, 0, 760, 420), "glow(#8A5068 #4E2B52 62% #2E1740)") +
                Fill(Oval(70, 250, 60, 36) + Oval(700, 170, 52, 30) + Oval(300, 130, 46, 26) + Oval(560, 300, 60, 30), "#FFFFFF", .06) + roots +
                Toy("M-10 -10H770V40Q736 64 700 44Q660 66 620 42Q570 68 530 44Q480 66 440 42Q392 66 350 44Q300 68 262 42Q212 66 170 44Q120 66 82 42Q40 64 -10 40Z", Turf, 4, 0) +
                Line("M196 246Q240 190 286 232", "#FFF3C4", 9) + Line("M270 206L290 236L256 240", "#FFF3C4", 9) + Line("M474 256Q500 236 530 262", "#FFF3C4", 9) + Line("M516 234L534 266L500 272", "#FFF3C4", 9) +
                bricks + balls + Fill(Star(420, 238, 34, 14, 7), "#FFFFFF", .9);
        }
    }
}
