/*
 * Composes landscapes from three layers: a sky chosen by the mood's weather, hills with a lit
 * crest, and things standing on them. All walks through Mood.Journey, and Battle yields for each
 * mood its land views, a winter view if it has one, and the two bars. Landscape and Banner put
 * Sky, Hill and Ground together for small pictures, and Card frames any content. Everything is a
 * string that is painted in order, so what is added later covers what came before. Scattered
 * things get their places from their index, not from chance, so each run draws the same picture.
 */
namespace BrickVolley.Art;

/// <summary>Landscapes: battle backgrounds, and small ones for posters.</summary>
static class Scenery
{
    public const double FieldHeight = 1438;

    const double BandHeight = 241;

    public static IEnumerable<Picture> All()
    {
        for (int i = 0; i < Mood.Journey.Length; i++)
        {
            var mood = Mood.Journey[i];
            foreach (var picture in Battle("Resources/Sprites/BattleTheme/", i + 1, mood))
                yield return picture;
        }
    }

    /// <summary>
    /// FromCorner goes with bodies that count from the top left corner, y downwards. A body drawn
    /// around 0 0 needs the plain Picture constructor instead.
    /// </summary>
    public static Picture Wide(string path, double width, double height, string body) => new(path, width, height, body) { FromCorner = true };

    /// <summary>The sky behind it is one of <see cref="Skies"/>, and both are tinted by the hour.</summary>
    static IEnumerable<Picture> Battle(string folder, int number, Mood mood)
    {
        // Views count from 1, and the first has a folder and name of its own: mood 3 gives
        // combat_bg_03, then land_03_2 and so on.
        for (int view = 1; view <= FieldLands.Views; view++)
            yield return Wide(view == 1 ? $"{folder}combat_bg_{number:D2}" : $"Art/Field/land_{number:D2}_{view}", 1080, FieldHeight, FieldLands.Draw(mood, view));
        if (mood.HasWinter)
            yield return Wide($"Art/Field/winter_{number:D2}", 1080, FieldHeight, FieldLands.Draw(FieldLands.InSnow(mood), FieldLands.WinterView));
        string dark = mood.Bar.Dark;
        // Square, since a wide window shows the bar once more on each side.
        string edge = $"M0 0H1080V{BandHeight}H0Z";
        // The dark square shows as a rim of 14 below the lighter panel, which ends at 241 - 14 =
        // 227 with corners of 44. The bottom bar mirrors this, so its blocks are moved down by 20.
        yield return Wide($"{folder}combat_top_bg_{number:D2}", 1080, BandHeight,
            Fill(edge, dark) +
            Fill($"M0 0H1080V{BandHeight - 58}Q1080 {BandHeight - 14} 1036 {BandHeight - 14}H44Q0 {BandHeight - 14} 0 {BandHeight - 58}Z", $"fade({mood.Bar.Main} {Mix(mood.Bar.Main, mood.Bar.Light, .25)})") +
            Blocks(1080, BandHeight - 20, 9, .05));
        yield return Wide($"{folder}combat_bottom_bg_{number:D2}", 1080, BandHeight,
            Fill(edge, dark) +
            Fill($"M0 {BandHeight}V58Q0 14 44 14H1036Q1080 14 1080 58V{BandHeight}Z", $"fade({Mix(mood.Bar.Main, mood.Bar.Light, .4)} {mood.Bar.Main} 35% {mood.Bar.Main})") +
            At(0, 20, Blocks(1080, BandHeight - 20, 9, .05)));
    }

    /// <summary>Big faint toy blocks, spread by the golden ratio.</summary>
    static string Blocks(double width, double height, int count, double opacity)
    {
        string blocks = "";
        for (int i = 1; i <= count; i++)
        {
            // The remainder by 1 keeps the fraction: block 1 of a 1080 wide bar lands at x 667,
            // block 2 at .236 * 1080 = 255. Sides run from 50 to 219 before the cap.
            double side = 50 + i * 67 % 170, x = i * 0.618034 % 1 * width, y = i * 0.7548777 % 1 * height;
            // Must come before the clamps: with side at most .6 of the height, .72 * side stays
            // below height - .72 * side. Math.Clamp throws when its lower limit is above the upper
            // one.
            side = Math.Min(side, height * .6);
            // Half the diagonal of a square is .707 of its side, so .72 keeps a block inside
            // however it is turned.
            x = Math.Clamp(x, side * .72, width - side * .72);
            y = Math.Clamp(y, side * .72, height - side * .72);
            blocks += At(x, y, Fill(Drawing.Block(side, side, side * .24), "#FFFFFF", opacity), turn: i * 37 % 45);
        }
        return blocks;
    }

    /// <summary>
    /// A closed outline, from the crest down to bottom. Odd kinds climb from left to right and the
    /// others fall, so two kinds behind each other cross. With y 100 and swell 40, kind 1 starts at
    /// 120 and ends at 76. The two ends differ, so a hill doesn't continue itself sideways.
    /// </summary>
    public static string Hill(double width, double y, double swell, int kind, double bottom)
    {
        double w = width / 4;
        return kind % 2 == 1
            ? $"M0 {y + swell * .5}C{w * .8} {y - swell} {w * 1.6} {y - swell} {w * 2.2} {y}S{w * 3.4} {y + swell * .9} {width} {y - swell * .6}V{bottom}H0Z"
            : $"M0 {y - swell * .7}C{w * .7} {y + swell * .5} {w * 1.3} {y + swell * .8} {w * 2} {y + swell * .1}S{w * 3.2} {y - swell} {width} {y + swell * .4}V{bottom}H0Z";
    }

    /// <summary>
    /// The same path is filled, stroked and used as the clip. Clipping leaves only the inner 6 of
    /// the 12 wide stroke, and the fade to nothing at 35% keeps the light on the crest, off the
    /// sides and bottom.
    /// </summary>
    public static string Ground(string hill, Tone tone) => Fill(hill, $"fade({tone.Light} {tone.Main} 38% {tone.Dark})") +
        Inside(hill, Line(hill, "fade(#FFFFFF #FFFFFF00 35% #FFFFFF00)", 12, .5));

    static string Sky(Mood mood, double width, double height)
    {
        string sky = Fill(Box(0, 0, width, height), $"fade({mood.SkyTop} {mood.SkyBottom} 62% {mood.SkyBottom})");
        // 1 when the shorter side is 1080. The lower limits further down, such as .7 for stars,
        // keep small pictures from losing their details.
        double unit = Math.Min(width, height) / 1080;
        if (mood.Weather == Weather.Night)
        {
            // The factor .62 keeps stars in the upper part, above the hills.
            for (int i = 1; i <= 46; i++)
                sky += Fill(Disc(i * 0.618034 % 1 * width, i * 0.7548777 % 1 * height * .62, (1.5 + i % 3) * Math.Max(unit, .7)), "#FFFFFF", .35 + i % 4 * .15);
            return sky + At(width * .78, height * .17, Fill(Disc(0, 0, 120), "glow(#FFFFFF66 #FFFFFF00)") + Fill(Disc(0, 0, 52), "fade(#FFFDF0 #E6DCFF)") +
                Fill(Disc(-14, -10, 9) + Disc(16, 14, 12) + Disc(18, -20, 6), "#C9BBEA"), Math.Max(unit, .6));
        }
        if (mood.Weather == Weather.Water)
        {
            // Shafts widen from .09 to .13 of the width on their way down, and fan out, since they
            // step by .2 at the top and .22 at the bottom.
            for (int i = 0; i < 5; i++)
                sky += Fill($"M{width * (.08 + i * .2)} 0h{width * .09}L{width * (.02 + i * .22)} {height * .8}h{-width * .13}z", "fade(#FFFFFF3C #FFFFFF00)");
            for (int i = 1; i <= 20; i++)
                sky += At(i * 0.618034 % 1 * width, i * 0.7548777 % 1 * height * .6, Line(Disc(0, 0, 14), "#FFFFFF", 4, .7) +
                    Shine(-5, -5, 4, 2.5), (.5 + i % 4 * .35) * Math.Max(unit, .6));
            return sky;
        }
        // Reached by all weathers but Night and Water, which have returned by now.
        return sky + At(width * .8, height * .15, Fill(Disc(0, 0, 230), "glow(#FFFFFFB0 #FFFFFF00)") + Fill(Disc(0, 0, 66), "#FFFBE3"), Math.Max(unit, .55)) +
            Group(.92, At(width * .2, height * .2, Motifs.Cloud(1.5 * unit)) + At(width * .68, height * .31, Motifs.Cloud(1.1 * unit)) +
            At(width * .36, height * .4, Motifs.Cloud(.8 * unit)));
    }

    /// <summary>A whole small landscape with up to four things in it.</summary>
    public static string Landscape(Mood mood, double width, double height, string[] things)
    {
        double scale = height / 620;
        string back = Hill(width, height * .62, height * .08, 1, height), front = Hill(width, height * .8, height * .06, 2, height);
        // A missing thing gives an empty string, so a short array is fine. Sizes are meant for a
        // height of 620: at 310 the scale is .5, and the first thing is drawn at 2 * .5 = 1.
        string Place(int index, double x, double y, double size) => index < things.Length ? At(width * x, height * y, things[index], size * scale) : "";
        // Things 2 and 1 come before the front hill, which may hide their feet. Thing 3 stands at
        // both sides.
        return Sky(mood, width, height) + Ground(back, mood.Far) + Place(2, .2, .66, 1.35) + Place(1, .8, .7, 1.5) + Ground(front, mood.Near) +
            Place(0, .5, .88, 2) + Place(3, .1, .94, 1.2) + Place(3, .92, .95, 1);
    }

    /// <summary>Behind a title and what stands below it: one motif at both sides, and nothing between them.</summary>
    public static string Banner(Mood mood, double width, double height, string motif) =>
        Sky(mood, width, height) + Ground(Hill(width, height * .6, height * .05, 1, height), mood.Far) +
        Ground(Hill(width, height * .72, height * .04, 2, height), mood.Near) +
        // Low enough for the page's counters above them.
        At(width * .075, height * .77, motif) + At(width * .925, height * .77, motif);

    /// <summary>A picture with round corners in a white frame.</summary>
    public static string Card(double width, double height, double corner, string content)
    {
        string frame = Box(0, 0, width, height, corner);
        // A stroke of 10 centred 5 inside the edge covers exactly the outer 10. Taking 5 off the
        // corner makes its outer curve match the clip, so corner should be at least 5.
        return Inside(frame, content) + Line(Box(5, 5, width - 10, height - 10, corner - 5), "#FFFFFF", 10, .95);
    }
}
