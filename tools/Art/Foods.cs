/*
 * Draws the food and related pieces as strings of vector shapes, painted in the order in which
 * they are joined. All names and sizes each drawing and yields it; the properties and methods
 * below only build the strings, and some take a flag or number for a variant. Drawings are reused:
 * the fruits are wrapped again for their frozen versions, and kiwi and blackberry also lie in the
 * basket, so a change to one shows in each of these places. Zero is the middle of the piece,
 * except for the candy stick, which is measured from its corner.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Fruit, drinks and sweets on the field.</summary>
static class Foods
{
    static readonly Tone Melon = new("#8BE07A", "#3FAE55", "#17683A"), Kiwi = new("#C7EB78", "#8CC63F", "#6B4A22"),
        Berry = new("#9C7BE8", "#5B3BB5", "#2C1670"), Cocoa = new("#B97846", "#7D4625", "#47210F");

    /// <summary>
    /// Runs lazily, drawing each picture as the caller reaches it. The properties hold no cache, so
    /// a fruit that is used twice is built twice.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        yield return Part("coke", Can(Red, Star(0, 0, 12, 6.5, 5, 2.5)));
        yield return Part("coke_fake", Can(Silver, ""));

        yield return Part("cake_plate", Toy(Disc(0, 0, 74), new Tone("#FFFFFF", "#E4ECFF", "#8D9BCB"), 3, 7) + Line(Disc(0, -3, 62), "#B8C6EE", 3), 2, 2);
        // The plate and all eight pieces share one 2 by 2 frame and the same middle. Laid on the
        // same spot they form the whole cake, and a piece can be left out without moving the rest.
        for (int i = 0; i < 8; i++)
            yield return Part($"cake_piece_{i}", CakePiece(i), 2, 2);

        foreach (var (name, thing) in (IEnumerable<(string, string)>)
            [("watermelon", Watermelon), ("watermelon_piece", MelonPiece), ("orange", OrangeFruit), ("juice_melon", JuiceMelon), ("blackberry", Blackberry), ("kiwi", KiwiFruit)])
        {
            yield return Part(name, thing);
            // The frozen version wraps the same drawing, so a fruit added to the list gets its
            // "_ice" picture by itself.
            yield return Part(name + "_ice", Frozen(thing));
        }

        // The rounded ends have a radius of 7 and fit in the 12 units that Border sets at top and
        // bottom, which leaves a straight middle of 8 by 56.
        yield return new Picture("Art/Bricks/candy_stick", 14, 80, Fill(Box(0, 0, 14, 80, 7), Wood.Dark) +
            Fill(Box(2, 2, 10, 76, 5), "across(#FFE9BE #D69A55)")) { Border = (3, 12, 3, 12), FromCorner = true };

        yield return Part("fruit_basket", Basket(false), 2, 2);
        yield return Part("fruit_basket_open", Basket(true), 2, 2);
        yield return Part("chocolate", Chocolate);
        yield return Part("ninja", Ninja(false));
        yield return Part("ninja_hit", Ninja(true));
        yield return Part("carrot", Carrot);

        yield return Part("toaster", Toaster);
        yield return Piece("toast_slice", 40, 44, Toast);
    }

    /// <summary>
    /// The sign is a path around the origin, painted in the can's main colour on a white disc of
    /// radius 16, so it should stay within that. An empty sign draws a cross without the disc. The
    /// label covers only y -25 to 25 and lets the silver show above and below.
    /// </summary>
    public static string Can(Tone tone, string sign) =>
        Toy(Soft(5, (-19, -35), (19, -35), (24, -26), (24, 27), (18, 35), (-18, 35), (-24, 27), (-24, -26)), Silver, 3, 0) +
        Fill(Box(-23, -25, 46, 50), $"across({Mix(tone.Main, tone.Dark, .25)} {tone.Light} 28% {tone.Main} 55% {Mix(tone.Main, tone.Dark, .45)})") +
        (sign == "" ? Line("M-12 -10L12 12M12 -10L-12 12", Silver.Dark, 5, .45) : Fill(Disc(0, 0, 16), "#FFFFFF", .95) + Fill(sign, tone.Main)) +
        Fill(Oval(0, -31, 15, 2.6), Silver.Dark, .7) + Fill(Box(-15, -23, 4.5, 46, 2), "#FFFFFF", .55);

    /// <summary>One eighth of the cake; piece 0 begins at nine o'clock and they follow the clock.</summary>
    static string CakePiece(int index)
    {
        (double X, double Y) On(double r, double degrees) => (Math.Cos(degrees * Math.PI / 180) * r, Math.Sin(degrees * Math.PI / 180) * r);
        // Angles grow clockwise because y points down, so 180 is nine o'clock. Piece 2 begins at
        // 270, which is twelve.
        double from = 180 + index * 45, middle = from + 22.5;
        var (ox, oy) = On(4.5, middle);
        // The rim runs from 2 to 43 degrees of the piece's 45, which leaves 4 degrees between
        // neighbours, about 4 units at radius 61. The tip keeps 4.5 units from the middle for the
        // same reason.
        var (ax, ay) = On(61, from + 2);
        var (bx, by) = On(61, from + 43);
        string wedge = $"M{ox} {oy}L{ax} {ay}A61 61 0 0 1 {bx} {by}Z";
        var (sx, sy) = On(43, middle);
        // Icings alternate, and since the number of pieces is even, piece 7 also differs from
        // piece 0 beside it.
        Tone icing = index % 2 == 0 ? Pink : new Tone("#FFFFFF", "#FFF0DC", "#D08A58");
        string sprinkles = "";
        // Distance from the cake's middle, degrees off the piece's own middle line, and colour.
        // Offsets have to stay below 20.5 degrees to lie on the icing.
        foreach (var (r, angle, colour) in (IEnumerable<(double, double, string)>)[(24, 0, Blue.Main), (33, -11, Green.Main), (33, 11, Gold.Main), (54, -13, Purple.Main), (54, 13, Blue.Main)])
        {
            // Sprinkles and cherry are both raised by 4, so they keep their places relative to
            // each other.
            var (x, y) = On(r, middle + angle);
            sprinkles += Fill(Disc(x, y - 4, 2.1), colour);
        }
        return Toy(wedge, icing, 2.5, 6) + sprinkles + At(sx, sy - 4, Toy(Disc(0, 0, 8), Red, 1.5, 3) + Fill(Disc(-3, -3, 2), "#FFFFFF", .9));
    }

    /// <summary>
    /// The stripes run to y 40 and the lower shade to 41, past the skin's radius of 34; Inside cuts
    /// them off at the disc. Stalk and shine stay outside that cut, as the stalk stands above the
    /// skin.
    /// </summary>
    public static string Watermelon =>
        Toy(Disc(0, 0, 34), Melon, 3, 0) +
        Inside(Disc(0, 0, 34), Line("M0 -40Q-8 0 0 40M-20 -34Q-34 0 -20 34M20 -34Q34 0 20 34", Melon.Dark, 7, .75) + Fill(Oval(0, 31, 30, 10), Melon.Dark, .5)) +
        Line("M0 -33Q2 -39 8 -38", Brown.Dark, 4) + Shine(-13, -19, 8, 5, -35, .65);

    public static string MelonPiece
    {
        get
        {
            // Despite its name this is the outermost shape, painted as the green rind. The pale
            // and the red half-moons go over it with lower ends at y 16 and 12 against 21, so 5
            // units of green and 4 of pale remain at the bottom.
            string flesh = "M-34 -16H34A34 37 0 0 1 -34 -16Z";
            return At(0, -1, Toy(flesh, Melon, 3, 0) + Fill("M-29 -15H29A29 31 0 0 1 -29 -15Z", "#F4FFDD") +
                Fill("M-26 -15H26A26 27 0 0 1 -26 -15Z", "fade(#FF9AA0 #F2475E)") +
                Fill(Oval(-11, -6, 2.2, 3.6) + Oval(11, -6, 2.2, 3.6) + Oval(0, -3, 2.2, 3.6) + Oval(-6, 4, 2, 3.2) + Oval(6, 4, 2, 3.2), "#4A1526") +
                Fill(Box(-24, -13, 48, 3, 1.5), "#FFFFFF", .5));
        }
    }

    static string Leaf(double x, double y, double turn, double scale = 1) => At(x, y, Toy("M0 0C4 -12 16 -14 24 -8C20 4 8 7 0 0Z", Green, 2, 0), scale, turn);

    /// <summary>
    /// The brown disc is drawn over the point where the leaf is joined and hides its end.
    /// </summary>
    public static string OrangeFruit =>
        Toy(Disc(0, 4, 31), Orange, 3, 6) +
        Fill(Disc(-12, 14, 1.7) + Disc(2, 22, 1.7) + Disc(14, 12, 1.7) + Disc(18, -2, 1.7) + Disc(-20, 2, 1.7), Orange.Dark, .5) +
        Leaf(0, -25, 8) + Fill(Disc(0, -25, 3.5), Brown.Dark) + Shine(-13, -11, 8, 5);

    static string JuiceMelon =>
        Toy(Disc(0, 0, 34), Melon, 3, 0) + Fill(Disc(0, 0, 29), "#F4FFDD") + Fill(Disc(0, 0, 26), "fade(#FF9AA0 #F2475E)") +
        Fill(Oval(0, -17, 2.2, 4) + Oval(0, 17, 2.2, 4) + Oval(-16, -6, 2.2, 4) + Oval(16, -6, 2.2, 4) + Oval(-11, 11, 2.2, 4) + Oval(11, 11, 2.2, 4), "#4A1526") +
        Shine(-12, -17, 6, 3.5);

    static string Blackberry
    {
        get
        {
            string drupes = "";
            // Rows go from top to bottom, so each drupe overlaps those above. The lighter disc is
            // smaller and one unit higher than the dark one, which leaves an edge of .5 above and
            // 2.5 below.
            foreach (var (x, y) in (IEnumerable<(double, double)>)[(-20, -9), (0, -12), (20, -9), (-23, 6), (-8, 5), (8, 5), (23, 6), (-15, 19), (0, 20), (15, 19), (0, 30)])
                drupes += Fill(Disc(x, y, 10.5), Berry.Dark) + Fill(Disc(x, y - 1, 9), $"fade({Berry.Light} {Berry.Main})") +
                    Fill(Disc(x - 3, y - 4, 2.2), "#FFFFFF", .75);
            // Moved up by 3 because the lowest drupe ends at 40.5, just past the cell; now it ends
            // at 37.5. The leaves come after the drupes to lie on top of them.
            return At(0, -3, drupes + Toy(Star(0, -21, 17, 6, 5, 2, 36), Green, 2, 0) + Line("M0 -22V-33", Green.Dark, 5));
        }
    }

    static string KiwiFruit
    {
        get
        {
            string seeds = "";
            // Each seed is drawn at twelve o'clock and turned about the middle in steps of 30
            // degrees. It spans 11.8 to 18.2 from there, between the white core of radius 10 and
            // the edge of the bright flesh at 23.
            for (int i = 0; i < 12; i++)
                seeds += At(0, 0, Fill(Oval(0, -15, 1.7, 3.2), "#2D3B10"), turn: i * 30);
            return Toy(Disc(0, 0, 33), new Tone("#B98A52", "#8F6232", "#57371A"), 3, 0) + Fill(Disc(0, 0, 28.5), "fade(#C7EB78 #8CC63F)") +
                Fill(Disc(0, 0, 23), "#A9DA55") + Fill(Disc(0, 0, 10), "#F7FBDD") + seeds + Shine(-12, -17, 6, 3.5);
        }
    }

    /// <summary>
    /// Handle, contents, front and rim are painted in that order, so the front hides the lower part
    /// of the fruit and the feet of the handle. An open basket shows a dark hollow in place of the
    /// fruit.
    /// </summary>
    static string Basket(bool open) =>
        Line("M-52 0C-52 -84 52 -84 52 0", Wood.Dark, 15) + Line("M-52 0C-52 -84 52 -84 52 0", Wood.Main, 8) +
        (open ? Fill(Oval(0, 2, 58, 16), "#5B2E10") : At(-30, -16, KiwiFruit, .85) + At(30, -16, KiwiFruit, .85) + At(0, -26, Blackberry, .95)) +
        Toy(Soft(12, (-66, 0), (66, 0), (52, 68), (-52, 68)), Wood, 3, 7) +
        Inside(Soft(12, (-66, 0), (66, 0), (52, 68), (-52, 68)), Line("M-64 24H64M-64 44H64M-40 6L-32 66M-14 6L-11 66M14 6L11 66M40 6L32 66", Wood.Dark, 4, .5)) +
        Toy(Box(-70, -6, 140, 18, 9), Wood, 3, 4);

    static string Chocolate
    {
        get
        {
            string squares = "";
            // These are upper left corners. Squares of 28 by 26 leave grooves of 4 both ways, and
            // the lighter face is 3 units shorter, so that the dark base shows as a lower edge.
            foreach (var (x, y) in (IEnumerable<(double, double)>)[(-30, -31), (2, -31), (-30, -1), (2, -1)])
                squares += Fill(Box(x, y, 28, 26, 5), Cocoa.Dark, .6) + Fill(Box(x + 1, y, 26, 23, 5), $"fade({Cocoa.Light} {Cocoa.Main})") +
                    Fill(Box(x + 5, y + 4, 18, 4, 2), "#FFFFFF", .3);
            return Block(Cocoa) + squares;
        }
    }

    /// <summary>
    /// The red ends go first and reach 5 units under the head, whose radius is 29, so they seem to
    /// come from behind it. A hit changes only the eyes.
    /// </summary>
    static string Ninja(bool hit) =>
        Toy(Soft(6, (-38, -12), (-24, -6), (-24, 10), (-38, 14)) + Soft(6, (38, -12), (24, -6), (24, 10), (38, 14)), Red, 2, 0) +
        Toy(Disc(0, 0, 29), Night, 3, 5) + Fill(Box(-23, -10, 46, 17, 8.5), "#FFE3C2") +
        (hit ? Line("M-14 -6L-6 -1-14 4M14 -6L6 -1 14 4", Ink, 4)
             : Fill(Oval(-9, -1, 4, 5.5) + Oval(9, -1, 4, 5.5), Ink) + Fill(Disc(-7.5, -3, 1.5) + Disc(10.5, -3, 1.5), "#FFFFFF") +
                 Line("M-15 -9L-5 -6M15 -9L5 -6", Ink, 3.5)) +
        Shine(-12, -19, 7, 3.5, -30, .45);

    /// <summary>
    /// The root is painted after the greens and covers their lower ends.
    /// </summary>
    internal static string Carrot =>
        Toy("M-4 -18C-18 -34 -14 -38 -8 -36C-6 -30 -2 -26 0 -20C0 -34 4 -38 9 -37C12 -30 8 -24 4 -18C14 -28 20 -26 21 -22C18 -16 10 -14 4 -14Z", Green, 2, 0) +
        Toy("M0 36C-10 26 -20 2 -19 -8C-17 -20 17 -20 19 -8C20 2 10 26 0 36Z", Orange, 3, 0) + Line("M-15 -2H-6M5 7H13M-10 14H-2", Orange.Dark, 3, .6) +
        Shine(-9, -9, 4, 3);

    /// <summary>
    /// The dark slot spans y -21 to -13, but the body drawn over it begins at -17, so only its
    /// upper 4 units show. It is 48 wide, enough for the toast, whose separate picture is 40.
    /// </summary>
    static string Toaster =>
        Fill(Box(-24, -21, 48, 8, 4), "#3B2A55") + Toy(Box(-35, -17, 70, 48, 14), new Tone("#FFD0D6", "#F2788A", "#A93350"), 3, 6) +
        Fill(Box(-25, -15, 50, 5, 2.5), "#6B2238") +
        Toy(Box(31, -6, 8, 13, 3), Silver, 2, 0) + Fill(Disc(-22, 15, 4.5), "#FFFFFF") + Toy(Box(-28, 31, 12, 6, 2) + Box(16, 31, 12, 6, 2), Steel, 1, 0) +
        Shine(-23, -3, 3, 8, 0, .6);

    static string Toast => Toy("M-15 18V-4C-22 -10 -17 -19 -8 -19H8C17 -19 22 -10 15 -4V18Z", new Tone("#FFE9BE", "#F7C983", "#A4622A"), 3, 0) +
        Fill("M-10 13V-6C-15 -10 -11 -14 -6 -14H6C11 -14 15 -10 10 -6V13Z", "#FFF2D2", .8);
}
