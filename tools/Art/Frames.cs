/*
 * Draws the interface's frames, buttons and bars as SVG text, joining shapes in painting order so
 * that later pieces lie over earlier ones. All yields the pictures one at a time; Button, Title,
 * ProgressFill and Framed turn a tone or a set of paints into layers and hand them to Stretched,
 * which adds the path and the border. Stretched pictures count from their upper left corner, while
 * the toggles, their knob and the tip's tail are drawn about their centre.
 */
namespace BrickVolley.Art;

/// <summary>Buttons, boxes, panels and bars: pictures that are stretched between their borders.</summary>
static class Frames
{
    public static IEnumerable<Picture> All()
    {
        // The cast gives the collection expression a type, which foreach needs. Grey joins the
        // Candy tones and so gets the same four pictures, such as button_grey and
        // progress_fill_grey.
        foreach (var (name, tone) in (IEnumerable<(string, Tone)>)[.. Candy, ("grey", Grey)])
        {
            yield return Button($"button_{name}", tone, 160, 160, 52, 14);
            yield return Button($"button_small_{name}", tone, 96, 96, 32, 9);
            yield return Title($"title_{name}", tone);
            yield return ProgressFill($"progress_fill_{name}", tone);
        }

        yield return Framed("box", "#C98B3C", "fade(#FFE9B8 #FFD98F 30% #F9C667)", "#DDA452", "fade(#FFFDF6 #FCEBCB)");
        yield return Framed("box_purple", "#3B1C86", "fade(#C79BFF #8B5BE8 30% #7446D2)", "#4A2A9B", "fade(#FBF6FF #E6D8FF)");

        yield return Stretched("panel_dark", 96, 96, (40, 40, 40, 40), Shape(Box(0, 0, 96, 96, 34), "#1D1547", .55));
        // Take any colour that a screen gives them.
        yield return Stretched("panel_plain", 96, 96, (40, 40, 40, 40), Shape(Box(0, 0, 96, 96, 34), "#FFFFFF"));
        // White covers 20 to 40 on the upper and lower edges, and likewise on the left and right,
        // so copies laid every 40 units join into unbroken stripes. It has no border because it is
        // not cut into nine parts.
        yield return new Picture("Art/Ui/hatching", 40, 40, Shape("M0 40L40 0H20L0 20ZM40 40V20L20 40Z", "#FFFFFF")) { FromCorner = true };
        yield return Stretched("panel_light", 96, 96, (40, 40, 40, 40),
            Shape(Box(0, 0, 96, 96, 34), "#E5C48E") + Shape(Box(0, 4, 96, 92, 34), "#FFF4DC"));
        // The face ends at 92 and leaves a lip of 8. Its lower corners begin at 92 - 34 = 58, so a
        // bottom border of 44 keeps the stretched part at 40 to 56, clear of them; with 40 it
        // would reach 60 and distort them.
        yield return Stretched("panel_white", 96, 100, (40, 40, 40, 44),
            Shape(Box(0, 0, 96, 100, 34), "#E3BE84") + Shape(Box(0, 0, 96, 92, 34), "fade(#FFFFFF #FFF8E8)"));
        yield return Stretched("panel_blue", 96, 100, (40, 40, 40, 44),
            Shape(Box(0, 0, 96, 100, 34), "#2D74C4") + Shape(Box(0, 0, 96, 92, 34), "fade(#DDF3FF #B5E0FF)"));
        yield return Stretched("panel_green", 96, 100, (40, 40, 40, 44),
            Shape(Box(0, 0, 96, 100, 34), "#3C9C4B") + Shape(Box(0, 0, 96, 92, 34), "fade(#E9FFDC #C4F2AE)"));
        yield return Stretched("panel_purple", 96, 100, (40, 40, 40, 44),
            Shape(Box(0, 0, 96, 100, 34), "#2B2263") + Shape(Box(0, 0, 96, 92, 34), "fade(#7C6FE6 #5D50C8)"));
        foreach (var (name, lip, face) in (IEnumerable<(string, string, string)>)
            [("gold", "#C9800A", "#FFF6C9 #FFD24A"), ("purple", "#6427B5", "#F3E2FF #CFA0FF"), ("pink", "#C93F80", "#FFEAF3 #FFB6D6")])
            yield return Stretched("card_" + name, 96, 100, (40, 40, 40, 44),
                Shape(Box(0, 0, 96, 100, 34), lip) + Shape(Box(0, 0, 96, 92, 34), $"fade({face})") + Line(Box(4, 4, 88, 84, 30), "#FFFFFF", 3, .6));
        yield return Stretched("tip", 96, 96, (36, 36, 36, 36),
            Shape(Box(0, 4, 96, 92, 30), "#1D1547", .3) + Shape(Box(0, 0, 96, 90, 30), "#FFFFFF"));
        // White like the face of the tip, so that the two run together where they touch.
        yield return new Picture("Art/Ui/tip_tail", 44, 28, Shape(Soft(5, (-22, -14), (22, -14), (0, 14)), "#FFFFFF"));

        yield return Stretched("bar_top", 200, 120, (60, 10, 60, 66),
            Shape("M0 0H200V64Q200 116 148 116H52Q0 116 0 64Z", "#1D1547", .35) +
            Shape("M0 0H200V60Q200 110 150 110H50Q0 110 0 60Z", "#2B2263") +
            Shape("M0 0H200V50Q200 98 150 98H50Q0 98 0 50Z", "fade(#5146B8 #6256CF)"));
        yield return Stretched("bar_bottom", 200, 120, (60, 66, 60, 10),
            Shape("M0 120V52Q0 2 50 2H150Q200 2 200 52V120Z", "#2B2263") +
            Shape("M0 120V66Q0 16 50 16H150Q200 16 200 66V120Z", "fade(#7C6FE6 #5D50C8 25% #5146B8)"));
        yield return Stretched("tab_bar", 120, 140, (20, 30, 20, 20),
            Shape(Box(0, 0, 120, 140), "#2B2263") + Shape(Box(0, 10, 120, 130), "fade(#7265DE #5146B8 30% #463CA6)"));
        // The inner shape goes down to 100 like the outer one, so the rim of 6 runs round the
        // sides and top but leaves the foot open.
        yield return Stretched("tab", 120, 100, (46, 46, 46, 20),
            Shape("M0 100V44Q0 0 44 0H76Q120 0 120 44V100Z", "#C98B3C") + Shape("M6 100V46Q6 6 46 6H74Q114 6 114 46V100Z", "#F1D3A0"));

        yield return Stretched("counter_pill", 96, 72, (38, 34, 38, 34),
            Shape(Box(0, 0, 96, 72, 36), "#1D1547", .6) + Line(Box(2, 2, 92, 68, 34), "fade(#FFFFFF00 #FFFFFF00 50% #FFFFFF)", 3, .18));
        yield return Stretched("progress_trough", 64, 46, (26, 21, 26, 21),
            Shape(Box(0, 0, 64, 46, 23), "#1D1547") + Shape(Box(4, 6, 56, 36, 18), "#362A75"));
        yield return Stretched("input_field", 96, 84, (36, 36, 36, 36),
            Shape(Box(0, 0, 96, 84, 30), "#C98B3C") + Shape(Box(4, 4, 88, 76, 26), "#E9CFA2") + Shape(Box(4, 10, 88, 70, 26), "#FFFFFF"));
        yield return Stretched("divider", 60, 6, (28, 2, 28, 2), Shape(Box(0, 0, 60, 6, 3), "#C98B3C", .45));

        yield return Toggle("toggle_on", Green);
        yield return Toggle("toggle_off", Grey);
        yield return new Picture("Art/Ui/toggle_knob", 68, 72,
            Shape(Disc(0, 3, 33), Ink, .3) + Shape(Disc(0, -1, 32), "#AEB9DC") + Shape(Disc(0, -4, 31), "fade(#FFFFFF #E6EDFF)"));
    }

    static string Shape(string path, string paint, double opacity = 1) => Fill(path, paint, opacity);

    /// <summary>
    /// The border's first and third numbers are the sides, the second is the top and the fourth the
    /// bottom. Each pair must add up to less than the width or height, or Inspector reports that no
    /// middle is left.
    /// </summary>
    static Picture Stretched(string name, double width, double height, (double, double, double, double) border, string body) =>
        new("Art/Ui/" + name, width, height, body) { Border = border, FromCorner = true };

    /// <summary>
    /// The borders must clear the innermost corners: those of the paper end at 28 + 50 = 78 across
    /// and 30 + 50 = 80 down, within 84 and 90, and the lower ones begin at 126, below the
    /// stretched part's end at 120.
    /// </summary>
    static Picture Framed(string name, string lip, string frame, string groove, string paper) =>
        Stretched(name, 200, 220, (84, 90, 84, 100),
            Shape(Box(4, 14, 192, 206, 70), "#1D1547", .35) +
            Shape(Box(4, 2, 192, 208, 70), lip) +
            Shape(Box(4, 2, 192, 196, 70), frame) +
            Line(Box(8, 6, 184, 188, 66), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 4, .8) +
            Shape(Box(28, 26, 144, 150, 50), groove) +
            Shape(Box(28, 30, 144, 146, 50), paper));

    static Picture Button(string name, Tone tone, double width, double height, double radius, double lip)
    {
        // The height gives up 2 units and the shadow's drop, so the shadow stays inside the
        // picture. For 160 high with a lip of 14 the drop is 8.4 and h is 149.6, which puts the
        // shadow's end at 159. The borders are then 60 and, at the bottom, 74, leaving 40 by 26 to
        // stretch; the small button keeps only 16 by 7.
        double shadow = lip * .6, w = width - 4, h = height - 2 - shadow, border = radius + 8;
        string face = Box(2, 1, w, h - lip, radius);
        return Stretched(name, width, height, (border, border, border, border + lip),
            Shape(Box(2, 1 + shadow, w, h, radius), "#1D1547", .3) +
            Shape(Box(2, 1, w, h, radius), tone.Dark) +
            Shape(face, $"fade({tone.Light} {tone.Main} 42% {tone.Main} 75% {Mix(tone.Main, tone.Light, .3)})") +
            Line(Box(2 + lip * .3, 1 + lip * .3, w - lip * .6, h - lip * 1.6, radius - lip * .3), "fade(#FFFFFF #FFFFFF00 40% #FFFFFF00)", lip * .3, .8) +
            Shape(Box(2 + radius * .5, 1 + lip * .75, w - radius, radius * .42, radius * .21), "fade(#FFFFFF #FFFFFFA0)", .42));
    }

    /// <summary>A title plate whose ribbon goes on behind it at both ends.</summary>
    static Picture Title(string name, Tone tone)
    {
        // The tail reaches to x = 60 though the plate starts at 36, so its inner end is hidden
        // behind the plate.
        string tail = Soft(6, (0, 50), (60, 50), (60, 158), (0, 158), (22, 104));
        string fold = "M38 146L64 146 64 158Q52 158 38 146Z";
        string oneEnd = Shape(tail, Mix(tone.Main, tone.Dark, .75)) +
            Shape(Soft(6, (0, 50), (60, 50), (60, 146), (4, 146), (22, 98)), Mix(tone.Main, tone.Dark, .4)) + Shape(fold, Mix(tone.Dark, "#000000", .35));
        // The right end is the left one mirrored: x becomes 260 - x, so 0 to 60 lands on 200 to
        // 260. Both ends come before the plate, which has to cover them.
        return Stretched(name, 260, 160, (100, 60, 100, 60),
            oneEnd + $"<g transform=\"translate(260 0) scale(-1 1)\">{oneEnd}</g>" +
            Shape(Box(36, 0, 188, 148, 36), tone.Dark) +
            Shape(Box(36, 0, 188, 134, 36), $"fade({tone.Light} {tone.Main} 45% {tone.Main})") +
            Line(Box(41, 5, 178, 124, 31), "fade(#FFFFFF #FFFFFF00 45% #FFFFFF00)", 4, .8) +
            Shape(Box(58, 12, 144, 18, 9), "#FFFFFF", .35));
    }

    /// <summary>
    /// The side borders equal the corner radius of 17, so the round ends keep their shape while the
    /// 10 units between them stretch.
    /// </summary>
    static Picture ProgressFill(string name, Tone tone) =>
        Stretched(name, 44, 34, (17, 16, 17, 16),
            Shape(Box(0, 0, 44, 34, 17), tone.Dark) + Shape(Box(0, 0, 44, 30, 15), $"fade({tone.Light} {tone.Main})") + Shape(Box(9, 5, 26, 8, 4), "#FFFFFF", .6));

    static Picture Toggle(string name, Tone tone) =>
        new("Art/Ui/" + name, 140, 76, Shape(Block(140, 76, 38), tone.Dark) +
        Shape(Box(-66, -32, 132, 66, 33), $"fade({Mix(tone.Main, tone.Dark, .35)} {tone.Main} 40% {tone.Main})"));
}
