/*
 * Paints the skies that lie behind the battlefield, and two soft shades for cells. All names each
 * sky with three colours and a string of things; Sky lays the gradient and puts the things over
 * it, in the order they are joined. The helpers return markup only and keep no state. Stars,
 * bubbles and clouds are scattered by multiples of two fixed fractions, so the pictures come out
 * the same each time. Many colours get two digits of opacity appended, so they must be passed as #
 * and six digits.
 */
namespace BrickVolley.Art;

/// <summary>
/// The hours of a battle. Deep enough everywhere for white balls and bright bricks; the light gathers at the horizon,
/// below most bricks. A little taller than the field, since the bars have round corners.
/// </summary>
static class Skies
{
    const double Height = 1500, Horizon = 1090;

    public static IEnumerable<Picture> All()
    {
        yield return Sky("morning", "#33429A", "#5D62B2", "#B8788E", Sun(250, 1040, "#FFD9A0", 1) + Clouds("#FFC9D2", .20, 5));
        yield return Sky("noon", "#1C549E", "#2A74B6", "#4495B8", Beams + Clouds("#FFFFFF", .17, 7));
        yield return Sky("evening", "#35206A", "#7A3678", "#C8683E", Sun(800, 1060, "#FFB45E", 1.25) + Clouds("#FF9E7A", .20, 6));
        // Stars come first in the sum so that the moon covers those behind it.
        yield return Sky("night", "#0E123C", "#1B2768", "#33508E", Stars + Moon);
        yield return Sky("gold", "#1F5068", "#5F7A70", "#C08A3C", Sun(560, 1070, "#FFDE86", 1.5) + Clouds("#FFE9A8", .17, 4) + Birds);
        // Two layers with different counts: the count also shifts the pattern, so the dark banks
        // don't lie on the light ones.
        yield return Sky("rain", "#2A3556", "#3D5078", "#577391", Clouds("#B9C9E6", .15, 9) + Clouds("#0E1430", .20, 5));
        yield return Sky("rainbow", "#17627E", "#2B8490", "#4C9E90", Rainbow + Clouds("#E8FFF8", .15, 6));
        yield return Sky("dusk", "#241B5E", "#6A2F84", "#B24A80", Stars + Crescent + Clouds("#FF9AD0", .15, 4));
        yield return Sky("aurora", "#07203A", "#0D3A50", "#1F6660", Stars + Aurora);
        // Seen in turn, and tinted by the hour.
        yield return Sky("sea_1", "#145C92", "#2C8FB4", "#4FB3B8", Beams + Bubbles);
        yield return Sky("sea_2", "#0E4A7E", "#1A6E9C", "#2F9AA0", Shoal(240, 420, 1) + Shoal(800, 760, .8) + Bubbles);
        yield return Sky("sea_3", "#2A3A8A", "#3F5AAE", "#6A86C8", Beams + Mist(300, 800, "#FF9AD0"));
        yield return Sky("sea_4", "#0A2450", "#123E70", "#1C6A80", Jellies + Bubbles);
        yield return Sky("sea_5", "#0F6A6E", "#1F8E84", "#6AAE80", Beams + Shoal(640, 560, 1.2));
        yield return Sky("space_1", "#1A1450", "#3B2A86", "#6A48AE", Stars + Mist(240, 380, "#C06AE0") + Mist(830, 700, "#5A8CF0"));
        yield return Sky("space_2", "#0E1A46", "#173A72", "#2A6A94", Stars + Giant(820, 380, "#3F7AB8", "#1E3E7A") + Mist(240, 760, "#3FC0D0"));
        yield return Sky("space_3", "#34123E", "#6A2458", "#A8485A", Stars + Mist(700, 320, "#FF8A5A") + Mist(220, 700, "#E05AA0"));
        yield return Sky("space_4", "#07122E", "#0E2A3E", "#1A5A50", Stars + Aurora);
        yield return Sky("space_5", "#1E1238", "#4A2A5A", "#8A5A3C", Stars + Giant(230, 460, "#A8643C", "#5A2A3A") + Mist(800, 800, "#FFC06A"));
        // Each layer is 2 smaller on every side than the one before, for the square as for the
        // disc, so both shades fade over the same distance.
        yield return new Picture("Art/Field/shade", 106, 106, Shade(i => Block(104 - i * 4, 104 - i * 4, 34 - i * 2)));
        yield return new Picture("Art/Field/shade_round", 106, 106, Shade(i => Disc(0, 0, 50 - i * 2)));
        yield return Sky("snow", "#2D4684", "#4769A6", "#6A8ABA", Sun(560, 1060, "#E8F4FF", 1.3) + Clouds("#FFFFFF", .13, 6));
    }

    /// <summary>Of what fills a cell: dark in the middle and gone at the rim.</summary>
    static string Shade(Func<int, string> layer)
    {
        string shade = "";
        // Eight layers of .075 add up where they overlap: the rim has 7.5% and the middle 1 -
        // .925^8, about 46%.
        for (int i = 0; i < 8; i++)
            shade += Fill(layer(i), "#0B0826", .075);
        return shade;
    }

    /// <summary>
    /// The horizon colour is reached at 74%, which is y 1110 of 1500, and stays flat below. The
    /// middle colour sits at y 720.
    /// </summary>
    static Picture Sky(string name, string top, string middle, string horizon, string things) =>
        Scenery.Wide("Art/Field/sky_" + name, 1080, Height, Fill(Box(0, 0, 1080, Height), $"fade({top} {middle} 48% {horizon} 74% {horizon})") + things);

    /// <summary>
    /// 70, 26 and 00 are hexadecimal opacity: #FFD9A0 becomes #FFD9A070, about 44%, in the centre
    /// of the glow. size scales the radii but not the position, so 1.5 gives a glow of 705.
    /// </summary>
    static string Sun(double x, double y, string colour, double size) =>
        At(x, y, Fill(Disc(0, 0, 470), $"glow({colour}70 {colour}26 45% {colour}00)") + Fill(Disc(0, 0, 96), $"{colour}58"), size);

    /// <summary>Long banks, soft enough to read numbers over them.</summary>
    static string Clouds(string colour, double opacity, int count)
    {
        string clouds = "";
        for (int i = 1; i <= count; i++)
        {
            // Bank 1 of 5 lies at x (.618 + .65) % 1 * 1080 = 289 and y 130 + .205 * 840 = 302.
            // Centres stay between y 130 and 970. The size runs from .9 to 1.86, and seven banks
            // in a row all differ, as 31 and 7 share no factor.
            double x = (i * 0.618034 + count * .13) % 1 * 1080, y = 130 + (i * 0.7548777 + count * .29) % 1 * 840, size = .9 + i * 31 % 7 * .16;
            clouds += At(x, y, Group(opacity, Fill("M-190 40Q-214 4 -160 -2Q-150 -48 -92 -36Q-62 -88 4 -66Q52 -92 88 -42Q142 -54 152 -6Q206 2 186 40Z", $"fade({colour} {colour}00)")), size);
        }
        return clouds;
    }

    /// <summary>Few and broad, so that they don't compete with the bricks' edges.</summary>
    static string Beams => Fill("M760 -10h150L420 1300h-420zM990 -10h120L900 1300h-260z", "fade(#FFFFFF1C #FFFFFF00)") +
        Fill(Disc(960, 40, 620), "glow(#FFF6C840 #FFF6C800)");

    static string Mist(double x, double y, string colour) => At(x, y, Fill(Oval(0, 0, 420, 230), $"glow({colour}66 {colour}00)"), turn: -24);

    static string Bubbles
    {
        get
        {
            string bubbles = "";
            // Radii repeat 15, 22, 29, 8, and the centres stay between y 100 and 960.
            for (int i = 1; i <= 18; i++)
                bubbles += Line(Disc(i * 0.618034 % 1 * 1080, 100 + i * 0.7548777 % 1 * 860, 8 + i % 4 * 7), "#D8FFFA", 3, .28);
            return bubbles;
        }
    }

    static string Stars
    {
        get
        {
            string stars = "";
            // Nothing here depends on the sky, so all starry skies share one pattern. What is laid
            // over it has to make the difference.
            for (int i = 1; i <= 60; i++)
                stars += Fill(Disc(i * 0.618034 % 1 * 1080, 60 + i * 0.7548777 % 1 * 900, 1.6 + i % 3 * 1.1), "#FFFFFF", .25 + i % 4 * .12);
            return stars;
        }
    }

    static string Birds
    {
        get
        {
            string birds = "";
            foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(190, 860, 1), (270, 820, .8), (330, 880, .7), (860, 900, .8), (930, 860, .6)])
                birds += At(x, y, Line("M-30 -8Q-14 -20 0 0Q14 -20 30 -8", "#12283A", 6, .5), size);
            return birds;
        }
    }

    static string Rainbow
    {
        get
        {
            string bow = "";
            string[] colours = ["#FF6A7A", "#FFB04A", "#FFE66A", "#6AE08A", "#5AB0FF", "#B07AFF"];
            // Whole circles around 430 1180, of which the picture shows the arch; the outer one
            // peaks at y 420. Radii step by 30 and strokes are 31 wide, so neighbours overlap by 1
            // and leave no gaps.
            for (int i = 0; i < colours.Length; i++)
                bow += Line(Disc(430, 1180, 760 - i * 30), colours[i], 31, .17);
            return bow;
        }
    }

    /// <summary>
    /// The outer arc takes the long way round and the inner one comes back through the disc, which
    /// hollows it into a crescent.
    /// </summary>
    static string Crescent => At(220, 290, Fill(Disc(0, 0, 300), "glow(#FFB0E04C #FFB0E000)") + Fill("M20 -84A84 84 0 1 0 70 56A70 70 0 0 1 20 -84Z", "#C48AC0", .8));

    /// <summary>A curtain of soft rays, without an edge that could be taken for a brick's.</summary>
    static string Aurora
    {
        get
        {
            string curtain = "";
            string[] colours = ["#3FE0A0", "#3FD0C8", "#5AB0E8", "#8A7AF0"];
            // Ovals stand 54 apart and are 168 wide, so they melt together, and their centres run
            // from -20 to 1114, past both sides. The whole division i * 4 / 22 gives colour 0 for
            // rays 0 to 5, 1 up to 10, 2 up to 16 and 3 up to 21. Change the 22 in all places
            // together, or the index may leave the array.
            for (int i = 0; i < 22; i++)
                curtain += Fill(Oval(i * 54 - 20, 430 + Math.Sin(i * .55) * 130 + i % 3 * 26, 84, 290 + i % 4 * 30), $"glow({colours[i * 4 / 22]}50 {colours[i * 4 / 22]}00)");
            return At(0, 0, curtain, turn: 4);
        }
    }

    static string Shoal(double x, double y, double size)
    {
        string fish = "";
        // The remainders scatter nine fish over 300 by 170 around the centre: fish 0 at -150 -85,
        // fish 1 at -53 -24, fish 2 at 44 37. The tail is at the right end of the shape, so they
        // swim left.
        for (int i = 0; i < 9; i++)
            fish += At(i * 97 % 300 - 150, i * 61 % 170 - 85, Fill("M-26 0Q0 -18 24 -2L38 -12V12L24 2Q0 18 -26 0Z", "#0A2C50", .3), .7 + i % 3 * .2);
        return At(x, y, fish, size);
    }

    static string Jellies
    {
        get
        {
            string jellies = "";
            // Each jelly is a glow with bell and arms over it. These two share one group opacity,
            // so the arms don't show through the bell as a darker patch.
            foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(200, 340, 1), (860, 560, 1.3), (420, 860, .8)])
                jellies += At(x, y, Fill(Disc(0, 0, 150), "glow(#B07AFF4C #B07AFF00)") + Group(.4, Fill("M-56 10C-56 -66 56 -66 56 10Q28 24 0 10Q-28 24 -56 10Z", "fade(#B08AF0 #6A4AB0)") +
                    Line("M-34 20Q-46 60 -30 100M0 20Q-12 70 4 116M34 20Q24 60 38 96", "#9A7AE0", 8)), size);
            return jellies;
        }
    }

    /// <summary>
    /// The ring is an open line that begins and ends near the planet's rim, about 190 from its
    /// centre. It passes in front only, and the part behind is left out, so the disc must be drawn
    /// first.
    /// </summary>
    static string Giant(double x, double y, string light, string dark) => At(x, y, Fill(Disc(0, 0, 400), $"glow({light}66 {light}00)") + Fill(Disc(0, 0, 190), $"fade({light} {dark})") +
        Line("M-180 60C-420 180 -280 220 20 110S420 -130 180 -70", light, 22, .6), turn: -8);

    /// <summary>Not white: no ball may be mistaken for it.</summary>
    static string Moon => At(880, 300, Fill(Disc(0, 0, 330), "glow(#9FB2FF4C #9FB2FF00)") + Fill(Disc(0, 0, 84), "fade(#8C97D8 #6672BC)") +
        Fill(Disc(-24, -18, 15) + Disc(26, 22, 19) + Disc(30, -32, 10), "#56619F"));
}
