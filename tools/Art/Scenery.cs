namespace BrickVolley.Art;

/// <summary>Landscapes: battle backgrounds, and small ones for posters.</summary>
static class Scenery
{
    const double FieldHeight = 1438, BandHeight = 241;

    public static IEnumerable<Picture> All()
    {
        for (int i = 0; i < Mood.Journey.Length; i++)
        {
            var mood = Mood.Journey[i];
            foreach (var picture in Battle("Resources/Sprites/BattleTheme/", i + 1, mood))
                yield return picture;
        }
    }

    public static Picture Wide(string path, double width, double height, string body) => new(path, width, height, body) { FromCorner = true };

    static IEnumerable<Picture> Battle(string folder, int number, Mood mood)
    {
        yield return Wide($"{folder}combat_bg_{number:D2}", 1080, FieldHeight, Field(mood));
        string dark = mood.Bar.Dark;
        yield return Wide($"{folder}combat_top_bg_{number:D2}", 1080, BandHeight,
            Fill(Box(0, 0, 1080, BandHeight), mood.DuskTop) +
                Fill($"M0 0H1080V{BandHeight - 44}Q1080 {BandHeight} 1036 {BandHeight}H44Q0 {BandHeight} 0 {BandHeight - 44}Z", dark) +
            Fill($"M0 0H1080V{BandHeight - 58}Q1080 {BandHeight - 14} 1036 {BandHeight - 14}H44Q0 {BandHeight - 14} 0 {BandHeight - 58}Z", $"fade({mood.Bar.Main} {Mix(mood.Bar.Main, mood.Bar.Light, .25)})") +
            Blocks(1080, BandHeight - 20, 9, .05));
        yield return Wide($"{folder}combat_bottom_bg_{number:D2}", 1080, BandHeight,
            Fill(Box(0, 0, 1080, BandHeight), mood.DuskBottom) + Fill($"M0 {BandHeight}V44Q0 0 44 0H1036Q1080 0 1080 44V{BandHeight}Z", dark) +
            Fill($"M0 {BandHeight}V58Q0 14 44 14H1036Q1080 14 1080 58V{BandHeight}Z", $"fade({Mix(mood.Bar.Main, mood.Bar.Light, .4)} {mood.Bar.Main} 35% {mood.Bar.Main})") +
            At(0, 20, Blocks(1080, BandHeight - 20, 9, .05)));
    }

    /// <summary>The battlefield: quiet, so that bricks, balls and the aim line stand out.</summary>
    static string Field(Mood mood)
    {
        string Shade(Tone tone) => Mix(tone.Dark, mood.DuskMiddle, .62);
        string far = Hill(1080, 1160, 70, 1, FieldHeight), near = Hill(1080, 1290, 46, 2, FieldHeight);
        return Fill(Box(0, 0, 1080, FieldHeight), $"fade({mood.DuskTop} {mood.DuskMiddle} 55% {mood.DuskBottom})") + Blocks(1080, FieldHeight, 22, .045) +
            Fill(Disc(540, 1130, 520), $"glow({mood.DuskBottom} {mood.DuskBottom}00)") +
            Fill(far, Shade(mood.Far), .45) +
            Group(.2, At(170, 1190, mood.Things[0], 1.35) + At(900, 1150, mood.Things[1], 1.3)) +
            Fill(near, Shade(mood.Near), .6) + Group(.24, At(980, 1350, mood.Things[3], 1.15) + At(70, 1380, mood.Things[2], 1.1)) +
            Fill(Box(0, 0, 1080, 90), "fade(#00000040 #00000000)");
    }

    /// <summary>Big faint toy blocks, spread by the golden ratio.</summary>
    static string Blocks(double width, double height, int count, double opacity)
    {
        string blocks = "";
        for (int i = 1; i <= count; i++)
        {
            double side = 50 + i * 67 % 170, x = i * 0.618034 % 1 * width, y = i * 0.7548777 % 1 * height;
            side = Math.Min(side, height * .6);
            x = Math.Clamp(x, side * .72, width - side * .72);
            y = Math.Clamp(y, side * .72, height - side * .72);
            blocks += At(x, y, Fill(Drawing.Block(side, side, side * .24), "#FFFFFF", opacity), turn: i * 37 % 45);
        }
        return blocks;
    }

    public static string Hill(double width, double y, double swell, int kind, double bottom)
    {
        double w = width / 4;
        return kind % 2 == 1
            ? $"M0 {y + swell * .5}C{w * .8} {y - swell} {w * 1.6} {y - swell} {w * 2.2} {y}S{w * 3.4} {y + swell * .9} {width} {y - swell * .6}V{bottom}H0Z"
            : $"M0 {y - swell * .7}C{w * .7} {y + swell * .5} {w * 1.3} {y + swell * .8} {w * 2} {y + swell * .1}S{w * 3.2} {y - swell} {width} {y + swell * .4}V{bottom}H0Z";
    }

    public static string Ground(string hill, Tone tone) => Fill(hill, $"fade({tone.Light} {tone.Main} 38% {tone.Dark})") +
        Inside(hill, Line(hill, "fade(#FFFFFF #FFFFFF00 35% #FFFFFF00)", 12, .5));

    static string Sky(Mood mood, double width, double height)
    {
        string sky = Fill(Box(0, 0, width, height), $"fade({mood.SkyTop} {mood.SkyBottom} 62% {mood.SkyBottom})");
        double unit = Math.Min(width, height) / 1080;
        if (mood.Weather == Weather.Night)
        {
            for (int i = 1; i <= 46; i++)
                sky += Fill(Disc(i * 0.618034 % 1 * width, i * 0.7548777 % 1 * height * .62, (1.5 + i % 3) * Math.Max(unit, .7)), "#FFFFFF", .35 + i % 4 * .15);
            return sky + At(width * .78, height * .17, Fill(Disc(0, 0, 120), "glow(#FFFFFF66 #FFFFFF00)") + Fill(Disc(0, 0, 52), "fade(#FFFDF0 #E6DCFF)") +
                Fill(Disc(-14, -10, 9) + Disc(16, 14, 12) + Disc(18, -20, 6), "#C9BBEA"), Math.Max(unit, .6));
        }
        if (mood.Weather == Weather.Water)
        {
            for (int i = 0; i < 5; i++)
                sky += Fill($"M{width * (.08 + i * .2)} 0h{width * .09}L{width * (.02 + i * .22)} {height * .8}h{-width * .13}z", "fade(#FFFFFF3C #FFFFFF00)");
            for (int i = 1; i <= 20; i++)
                sky += At(i * 0.618034 % 1 * width, i * 0.7548777 % 1 * height * .6, Line(Disc(0, 0, 14), "#FFFFFF", 4, .7) +
                    Shine(-5, -5, 4, 2.5), (.5 + i % 4 * .35) * Math.Max(unit, .6));
            return sky;
        }
        return sky + At(width * .8, height * .15, Fill(Disc(0, 0, 230), "glow(#FFFFFFB0 #FFFFFF00)") + Fill(Disc(0, 0, 66), "#FFFBE3"), Math.Max(unit, .55)) +
            Group(.92, At(width * .2, height * .2, Motifs.Cloud(1.5 * unit)) + At(width * .68, height * .31, Motifs.Cloud(1.1 * unit)) +
            At(width * .36, height * .4, Motifs.Cloud(.8 * unit)));
    }

    /// <summary>A whole small landscape with up to four things in it.</summary>
    public static string Landscape(Mood mood, double width, double height, string[] things)
    {
        double scale = height / 620;
        string back = Hill(width, height * .62, height * .08, 1, height), front = Hill(width, height * .8, height * .06, 2, height);
        string Place(int index, double x, double y, double size) => index < things.Length ? At(width * x, height * y, things[index], size * scale) : "";
        return Sky(mood, width, height) + Ground(back, mood.Far) + Place(2, .2, .66, 1.35) + Place(1, .8, .7, 1.5) + Ground(front, mood.Near) +
            Place(0, .5, .88, 2) + Place(3, .1, .94, 1.2) + Place(3, .92, .95, 1);
    }

    /// <summary>A picture with round corners in a white frame.</summary>
    public static string Card(double width, double height, double corner, string content)
    {
        string frame = Box(0, 0, width, height, corner);
        return Inside(frame, content) + Line(Box(5, 5, width - 10, height - 10, corner - 5), "#FFFFFF", 10, .95);
    }
}
