/*
 * Builds the landscape behind the field as one string of vector shapes. Draw first tints and
 * darkens the colours of the given mood, then composes one of five views from ridges, slopes and
 * motifs, painted from far to near, and lays tufts, a shade along the top and the hanging fringe
 * over it. InSnow makes a winter copy of a mood, to be passed to Draw like any other. No state is
 * kept, so the same mood and view give the same picture.
 */
using System.Text.RegularExpressions;

namespace BrickVolley.Art;

/// <summary>
/// The land behind a battle, seen from several places. It fills the lower third, and something hangs from the upper bar;
/// in the middle, where most bricks are, there is nothing but sky. All of it is dark enough for white balls.
/// </summary>
static class FieldLands
{
    /// <summary>
    /// Views must keep step with the switch in Draw. View 5 is its default arm, so a number outside
    /// 1 to 4 draws that one too.
    /// </summary>
    public const int Views = 5, WinterView = 5;

    const double Width = 1080, Height = Scenery.FieldHeight;

    public static string Draw(Mood mood, int view)
    {
        // The further away, the more of the air's colour.
        string air = Mix(mood.DuskBottom, mood.Near.Main, .35);
        // Distance is the share of air mixed in: .6 for the back, .2 for the middle, none in
        // front. Darkening comes after the mixing, so that the limit of .44 is applied to the
        // final colour.
        Tone Shade(Tone tone, double distance)
        {
            string Dim(string colour) => Darkened(Mix(colour, air, distance), .44, mood.DuskMiddle);
            return new(Dim(tone.Light), Dim(tone.Main), Dim(tone.Dark));
        }
        Tone back = Shade(mood.Far, .6), middle = Shade(mood.Middle, .2), front = Shade(mood.Near, 0);
        string brook = Darkened(mood.Brook, .5, mood.DuskMiddle);
        // The views pick motifs by position, which relies on four Things and three More, as InSnow
        // supplies them: 0 to 3 are Things, 4 to 6 are More, and 7 is Afloat. Another count would
        // shift all that follow.
        string[] things = [.. mood.Things, .. mood.More, mood.Afloat];
        string Thing(int index, double x, double y, double size, double faint = 1)
        {
            // Works on the finished drawing, colour by colour. The pattern takes six digits, so
            // the opacity pair of an eight-digit colour stays as it was.
            string dim = Regex.Replace(things[index], "#[0-9A-Fa-f]{6}", colour => Darkened(colour.Value, .56, mood.DuskMiddle));
            // The shadow is centred on (x, y), which is thus the spot where the motif stands. It
            // shares the group, so faint thins both.
            return Group(faint, Shadow(x, y, 62 * size, 11 * size, .5) + At(x, y, dim, size));
        }
        // Within a view the order of the terms is the depth: a motif must follow the ground it
        // stands on and precede any nearer slope meant to hide its foot.
        string land = view switch
        {
            // Hills.
            1 => Ridge(1010, 74, 1, back) + Thing(2, 700, 1010, .95, .6) +
                Ridge(1130, 60, 2, middle) + Thing(1, 916, 1180, 1.75) + Thing(0, 158, 1196, 1.85) +
                Ridge(1300, 40, 1, front) + Thing(3, 1010, 1372, 1.2) + Thing(3, 66, 1392, 1.05),
            // A valley, and what winds through it.
            2 => Ridge(1060, 50, 2, back) + Thing(5, 560, 1078, .85, .7) + Slope("M-20 1030C190 1060 330 1150 620 1210V1470H-20Z", middle) +
                Slope("M1100 1000C860 1050 720 1140 430 1215V1470H1100Z", middle) +
                Fill("M540 1178C640 1200 690 1226 600 1260S330 1320 400 1470H760C640 1390 720 1330 790 1280S700 1186 552 1176Z", $"fade({Mix(brook, air, .5)} {brook})") +
                Line("M610 1226C640 1236 640 1244 616 1256M520 1330C490 1356 480 1380 490 1410M650 1320C620 1350 610 1380 622 1412", "#FFFFFF", 5, .22) +
                Thing(4, 120, 1160, 1.45) + Thing(0, 300, 1236, 1.1) + Thing(0, 960, 1130, 1.3) + Thing(6, 860, 1330, 1.25) + Thing(6, 1000, 1392, 1.05) + Thing(3, 120, 1384, 1.2),
            // Mountains across a lake.
            3 => Peaks(back, air) + Ridge(1120, 22, 1, middle) + Thing(0, 90, 1136, .8, .9) + Thing(0, 170, 1130, .6, .9) + Thing(1, 830, 1134, .9, .9) + Thing(4, 970, 1130, .75, .9) +
                Fill($"M-20 1164Q540 1140 1100 1164V{Height + 30}H-20Z", $"fade({Mix(brook, air, .35)} {Mix(brook, "#000000", .25)})") +
                Line("M210 1204H400M470 1226H560M690 1196H880M120 1250H200M620 1262H800M300 1290H420M900 1250H980", "#FFFFFF", 6, .2) + (mood.Afloat != "" ? Thing(7, 690, 1236, .85, .9) : "") +
                Slope("M-20 1270C130 1262 250 1300 380 1352S700 1400 820 1352S1000 1270 1100 1262V1470H-20Z", front) +
                Thing(3, 96, 1352, 1.45) + Thing(6, 226, 1390, 1) + Thing(3, 1000, 1346, 1.5),
            // A way up to what stands on the hill.
            4 => Ridge(1100, 40, 1, back) + Thing(2, 190, 1096, .8, .65) + Slope("M-20 1290C260 1290 430 1090 760 1076S1030 1110 1100 1150V1470H-20Z", middle) +
                Line("M770 1090C690 1130 860 1170 760 1210S520 1250 560 1330S700 1420 640 1480", Mix(brook, middle.Light, .35), 30, .55) + Thing(5, 790, 1092, 1.3) +
                Thing(0, 560, 1168, .8) + Thing(4, 1010, 1200, 1.15) + Slope("M-20 1330C160 1290 330 1350 560 1400S900 1400 1100 1350V1470H-20Z", front) +
                Thing(4, 120, 1352, 1.9) + Thing(6, 300, 1400, 1) + Thing(6, 980, 1400, 1.15),
            // Close to the ground, with the others far off.
            _ => Ridge(1140, 30, 2, back) + Thing(5, 330, 1142, .62, .8) + Thing(1, 480, 1154, .6, .8) + Thing(4, 590, 1158, .55, .8) + Thing(2, 720, 1150, .6, .8) +
                Ridge(1210, 34, 1, middle) + Ridge(1330, 30, 2, front) + Thing(0, 90, 1450, 2.9) + Thing(3, 985, 1440, 2.1) + Thing(6, 830, 1430, 1.3) + Thing(6, 270, 1436, 1.1),
        };
        // The shade fades out over the top 120 units. The fringe follows it and so keeps its full
        // colour.
        return land + Tufts(front) + Fill(Box(0, 0, Width, 120), "fade(#0000005C #00000000)") + Fringe(front);
    }

    /// <summary>
    /// The given mood is left as it was. Its third motif and Afloat are carried over, so Things
    /// must hold at least three. DuskBottom is replaced because Draw derives the colour of the air
    /// from it.
    /// </summary>
    public static Mood InSnow(Mood mood) => mood with
    {
        Far = Snowed(mood.Far), Middle = Snowed(mood.Middle), Near = Snowed(mood.Near), DuskBottom = "#6F8FC4",
        Things = [Motifs.Pine(snowy: true), Motifs.House(Red, snowy: true), mood.Things[2], Motifs.Pine(snowy: true)],
        More = [Motifs.Pine(snowy: true), Motifs.House(Blue, snowy: true), Motifs.Rocks(Ice)],
    };

    /// <summary>
    /// Only 15 per cent of the light and main colours and 20 per cent of the dark one survive, just
    /// enough to tell one land from another.
    /// </summary>
    static Tone Snowed(Tone tone) => new(Mix(tone.Light, "#FFFFFF", .85), Mix(tone.Main, "#B8D6FF", .85), Mix(tone.Dark, "#6F9AE0", .8));

    /// <summary>Light colours lose most. None loses its hue, and white takes that of the dusk.</summary>
    /// <param name="most">The brightness that is left, from 0 to 1.</param>
    static string Darkened(string colour, double most, string dusk)
    {
        // Reads two hex digits at position 1, 3 or 5, so the colour must be written as # and at
        // least six digits; names and short forms fail.
        double Channel(int at) => Convert.ToInt32(colour.Substring(at, 2), 16) / 255.0;
        // Purity is 0 for greys and 1 when a channel is empty. Black is set to 0 apart, as the
        // division would have no divisor.
        double light = .3 * Channel(1) + .59 * Channel(3) + .11 * Channel(5), high = Math.Max(Channel(1), Math.Max(Channel(3), Channel(5))),
            purity = high > 0 ? 1 - Math.Min(Channel(1), Math.Min(Channel(3), Channel(5))) / high : 0;
        // A colour that is dark enough and not greyish loses just 8 per cent: #FF0000 has a
        // brightness of .3 and passes. Any other is blended with the dusk, itself blackened the
        // purer the colour is. White at .56 becomes 56 per cent white and 44 per cent dusk. The
        // floor of .01 keeps black from dividing by zero.
        return light * .92 <= most && purity > .3 ? Mix("#000000", colour, .92) : Mix(Mix(dusk, "#000000", Math.Min(1, purity * 1.6)), colour, Math.Min(.92, most / Math.Max(light, .01)));
    }

    /// <summary>Wider than the picture, so that the light on the ridge doesn't run down its sides.</summary>
    static string Ridge(double y, double swell, int kind, Tone tone) =>
        $"<g transform=\"translate(-20 0) scale({(Width + 40) / Width:0.###} 1)\">{Slope(Scenery.Hill(Width, y, swell, kind, Height + 30), tone)}</g>";

    static string Slope(string path, Tone tone) => Scenery.Ground(path, tone);

    static string Peaks(Tone tone, string air)
    {
        string peaks = "";
        // Each entry is the middle, the height of the top and half the width at the foot. Later
        // peaks overlap earlier ones, so the order decides which stands in front. The feet at 1180
        // are covered by the ridge that view 3 draws next.
        foreach (var (x, top, half) in (ReadOnlySpan<(double, double, double)>)[(60, 985, 210), (930, 950, 260), (330, 930, 240), (640, 1000, 210)])
            peaks += Fill(Soft(26, (x - half, 1180), (x, top), (x + half, 1180)), $"fade({tone.Light} {Mix(tone.Main, air, .5)})") +
                Fill(Soft(10, (x - half * .26, top + 56), (x, top + 6), (x + half * .26, top + 56), (x + half * .1, top + 44), (x, top + 66), (x - half * .12, top + 46)), "#FFFFFF", .3);
        return peaks;
    }

    static string Tufts(Tone tone)
    {
        string tufts = "";
        // Multiplying by these fractions and keeping the remainder scatters the tufts evenly
        // without chance, so each run gives the same picture. Tuft 1 lands at about (815, 1399)
        // with a scale of .95.
        for (int i = 1; i <= 16; i++)
            tufts += At(i * 0.7548777 % 1 * Width, 1350 + i * 0.618034 % 1 * 80, Line("M-11 0Q-9 -12 -14 -18M0 0Q0 -16 1 -24M11 0Q9 -12 15 -17", tone.Light, 5, .5), .8 + i % 4 * .15);
        return tufts;
    }

    /// <summary>Leaves, snow or icing that hangs from the upper bar, most at the corners.</summary>
    static string Fringe(Tone tone)
    {
        string Drops(params ReadOnlySpan<double> depths)
        {
            const double width = 34;
            // Starts 40 above the picture, which keeps the upper edge and its outline out of
            // sight.
            string path = "M0 -40H" + depths.Length * width;
            // The path has run to the right end, so the drops are added backwards. Each side stops
            // half a width early and a half circle makes up the rest: a depth of 74 goes straight
            // to 57 and rounds off at 74.
            for (int i = depths.Length - 1; i >= 0; i--)
                path += $"V{depths[i] - width / 2}a{width / 2} {width / 2} 0 0 1 {-width} 0";
            return path + "Z";
        }
        string left = Drops(74, 52, 66, 38, 46, 22), small = Drops(16, 30, 20, 34, 14);
        // Mirroring happens before placing, so a mirrored piece runs to the left from x.
        string Hang(double x, string drops, bool isMirrored = false) =>
            At(x, 0, isMirrored ? Mirror(Toy(drops, tone, 4, 9)) : Toy(drops, tone, 4, 9));
        // The corner pieces are 204 wide and start 14 outside the picture, which hides their outer
        // sides. The small ones cover 330 to 500 and 600 to 770.
        return Hang(-14, left) + Hang(1094, left, true) + Hang(330, small) + Hang(770, small, true);
    }
}
