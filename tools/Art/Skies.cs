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
        yield return Sky("night", "#0E123C", "#1B2768", "#33508E", Stars + Moon);
        yield return Sky("rain", "#2A3556", "#3D5078", "#577391", Clouds("#B9C9E6", .15, 9) + Clouds("#0E1430", .20, 5));
        // These two are tinted by the hour.
        yield return Sky("sea", "#145C92", "#2C8FB4", "#4FB3B8", Beams + Bubbles);
        yield return Sky("space", "#1A1450", "#3B2A86", "#6A48AE", Stars + Mist(240, 380, "#C06AE0") + Mist(830, 700, "#5A8CF0"));
        yield return new Picture("Art/Field/shade", 106, 106, Shade(i => Block(104 - i * 4, 104 - i * 4, 34 - i * 2)));
        yield return new Picture("Art/Field/shade_round", 106, 106, Shade(i => Disc(0, 0, 50 - i * 2)));
        yield return Sky("snow", "#2D4684", "#4769A6", "#6A8ABA", Sun(560, 1060, "#E8F4FF", 1.3) + Clouds("#FFFFFF", .13, 6));
    }

    /// <summary>Of what fills a cell: dark in the middle and gone at the rim.</summary>
    static string Shade(Func<int, string> layer)
    {
        string shade = "";
        for (int i = 0; i < 8; i++)
            shade += Fill(layer(i), "#0B0826", .075);
        return shade;
    }

    static Picture Sky(string name, string top, string middle, string horizon, string things) =>
        Scenery.Wide("Art/Field/sky_" + name, 1080, Height, Fill(Box(0, 0, 1080, Height), $"fade({top} {middle} 48% {horizon} 74% {horizon})") + things);

    static string Sun(double x, double y, string colour, double size) =>
        At(x, y, Fill(Disc(0, 0, 470), $"glow({colour}70 {colour}26 45% {colour}00)") + Fill(Disc(0, 0, 96), $"{colour}58"), size);

    /// <summary>Long banks, soft enough to read numbers over them.</summary>
    static string Clouds(string colour, double opacity, int count)
    {
        string clouds = "";
        for (int i = 1; i <= count; i++)
        {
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
            for (int i = 1; i <= 60; i++)
                stars += Fill(Disc(i * 0.618034 % 1 * 1080, 60 + i * 0.7548777 % 1 * 900, 1.6 + i % 3 * 1.1), "#FFFFFF", .25 + i % 4 * .12);
            return stars;
        }
    }

    /// <summary>Not white: no ball may be mistaken for it.</summary>
    static string Moon => At(880, 300, Fill(Disc(0, 0, 330), "glow(#9FB2FF4C #9FB2FF00)") + Fill(Disc(0, 0, 84), "fade(#8C97D8 #6672BC)") +
        Fill(Disc(-24, -18, 15) + Disc(26, 22, 19) + Disc(30, -32, 10), "#56619F"));
}
