/*
 * Builds SVG text in two steps: the shape functions return path data, and Fill, Line and Toy turn
 * path data into painted elements, which Inside, At, Mirror and Group wrap further. Path data can
 * be joined with + before painting and elements after it, but the two kinds must not be mixed. Toy
 * strokes twice the edge width and covers the inner half, so a figure grows by edge on all sides;
 * its lip is the strip left free when the lit copy is moved up.
 */
using System.Text;

namespace BrickVolley.Art;

/// <summary>
/// Shapes as SVG path data, and what is done with them. A paint is a colour, or "fade(top bottom)",
/// "across(left right)" or "glow(middle rim)" with any number of colours and an optional place behind each
/// ("#FFF 40%"); <see cref="Picture"/> turns these and clip="path data" into shared definitions.
/// </summary>
static class Drawing
{
    public static string Box(double x, double y, double w, double h, double r = 0)
    {
        // A radius above half the shorter side would make the straight parts negative, so it is
        // cut there: Box(-7, -14, 14, 28, 7) just becomes a pill.
        r = Math.Min(r, Math.Min(w, h) / 2);
        return r <= 0
            ? $"M{x} {y}h{w}v{h}h{-w}z"
            : $"M{x + r} {y}h{w - 2 * r}a{r} {r} 0 0 1 {r} {r}v{h - 2 * r}a{r} {r} 0 0 1 {-r} {r}h{2 * r - w}a{r} {r} 0 0 1 {-r} {-r}v{2 * r - h}a{r} {r} 0 0 1 {r} {-r}z";
    }

    /// <summary>A box around the middle of the picture.</summary>
    public static string Block(double w, double h, double r = 0) => Box(-w / 2, -h / 2, w, h, r);

    public static string Disc(double x, double y, double r) => Oval(x, y, r, r);

    public static string Oval(double x, double y, double rx, double ry) =>
        $"M{x - rx} {y}a{rx} {ry} 0 1 1 {2 * rx} 0a{rx} {ry} 0 1 1 {-2 * rx} 0z";

    /// <summary>A polygon with its corners rounded.</summary>
    public static string Soft(double r, params (double X, double Y)[] points)
    {
        var path = new StringBuilder();
        for (int i = 0; i < points.Length; i++)
        {
            var corner = points[i];
            // The corner is cut at a point on each neighbouring side and serves as control point
            // of the curve between them. The remainder closes the ring: point 0 has the last point
            // before it. With r = 0 both cuts fall on the corner, which stays sharp.
            var from = Towards(corner, points[(i + points.Length - 1) % points.Length], r);
            var to = Towards(corner, points[(i + 1) % points.Length], r);
            path.Append($"{(i == 0 ? 'M' : 'L')}{from.X} {from.Y}Q{corner.X} {corner.Y} {to.X} {to.Y}");
        }
        return path.Append('z').ToString();
    }

    static (double X, double Y) Towards((double X, double Y) from, (double X, double Y) to, double distance)
    {
        double length = Math.Sqrt((to.X - from.X) * (to.X - from.X) + (to.Y - from.Y) * (to.Y - from.Y));
        // At most half a side is used, so the cuts of two corners cannot pass each other: 5 along
        // a side of 6 stops at 3.
        double part = Math.Min(distance / length, 0.5);
        return (from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part);
    }

    /// <summary>Points on a circle, alternating between two radii: stars, suns, gears, bursts.</summary>
    public static string Star(double x, double y, double outer, double inner, int tips = 5, double soft = 0, double turn = 0)
    {
        var points = new (double, double)[tips * 2];
        for (int i = 0; i < points.Length; i++)
        {
            // Index 0 is an outer tip pointing straight up, and the rest follow clockwise, outer
            // at even and inner at odd indices. With tips = 4 they are 45 degrees apart.
            double angle = Math.PI * i / tips + turn * Math.PI / 180, r = i % 2 == 0 ? outer : inner;
            points[i] = (x + Math.Sin(angle) * r, y - Math.Cos(angle) * r);
        }
        return Soft(soft, points);
    }

    /// <summary>
    /// Runs from the lower tip up the left side to the notch, then down the right. The halves
    /// mirror each other, so a factor has to be changed in both.
    /// </summary>
    public static string Heart(double x, double y, double r) =>
        $"M{x} {y + r * .92}C{x - r * .5} {y + r * .5} {x - r} {y + r * .12} {x - r} {y - r * .34}C{x - r} {y - r * .78} {x - r * .72} {y - r * .95} {x - r * .48} {y - r * .95}C{x - r * .24} {y - r * .95} {x - r * .08} {y - r * .8} {x} {y - r * .6}" +
        $"C{x + r * .08} {y - r * .8} {x + r * .24} {y - r * .95} {x + r * .48} {y - r * .95}C{x + r * .72} {y - r * .95} {x + r} {y - r * .78} {x + r} {y - r * .34}C{x + r} {y + r * .12} {x + r * .5} {y + r * .5} {x} {y + r * .92}z";

    public static string Fill(string path, string paint, double opacity = 1) =>
        $"<path d=\"{path}\" fill=\"{paint}\"{Faint(opacity)}/>";

    /// <summary>
    /// The round caps reach half the width beyond both ends of an open path.
    /// </summary>
    public static string Line(string path, string paint, double width, double opacity = 1) =>
        $"<path d=\"{path}\" fill=\"none\" stroke=\"{paint}\" stroke-width=\"{width}\" stroke-linecap=\"round\" stroke-linejoin=\"round\"{Faint(opacity)}/>";

    static string Faint(double opacity) => opacity < 1 ? $" opacity=\"{opacity}\"" : "";

    /// <summary>What is drawn inside a shape only.</summary>
    public static string Inside(string path, string content) => $"<g clip=\"{path}\">{content}</g>";

    /// <summary>
    /// SVG applies the list from right to left: content is scaled, then turned about its own 0 0,
    /// then moved. So x and y are not scaled, and a positive turn goes clockwise.
    /// </summary>
    public static string At(double x, double y, string content, double scale = 1, double turn = 0) =>
        $"<g transform=\"translate({x} {y}){(turn != 0 ? $" rotate({turn})" : "")}{(scale != 1 ? $" scale({scale})" : "")}\">{content}</g>";

    public static string Mirror(string content) => $"<g transform=\"scale(-1 1)\">{content}</g>";

    public static string Group(double opacity, string content) => $"<g opacity=\"{opacity}\">{content}</g>";

    /// <summary>A toy: outlined in its own dark colour, lit from above, with a darker lip along its lower edge.</summary>
    public static string Toy(string path, Tone tone, double edge = 4, double lip = 5) =>
        (edge > 0 ? $"<path d=\"{path}\" fill=\"{tone.Dark}\" stroke=\"{tone.Dark}\" stroke-width=\"{edge * 2}\" stroke-linejoin=\"round\"/>" : Fill(path, tone.Dark)) +
        (lip > 0
            ? Inside(path, Fill(path, Mix(tone.Main, tone.Dark, .5)) + $"<path d=\"{path}\" transform=\"translate(0 {-lip})\" fill=\"{Lit(tone)}\"/>")
            : Fill(path, Lit(tone)));

    /// <summary>
    /// The fade reaches Main at 55% of the way down and stays flat below.
    /// </summary>
    public static string Lit(Tone tone) => $"fade({tone.Light} {tone.Main} 55% {tone.Main})";

    /// <summary>A soft white gleam.</summary>
    public static string Shine(double x, double y, double rx, double ry, double turn = -30, double opacity = .75) =>
        At(x, y, Fill(Oval(0, 0, rx, ry), "#FFFFFF", opacity), turn: turn);

    public static string Shadow(double x, double y, double rx, double ry, double opacity = .25) =>
        Fill(Oval(x, y, rx, ry), Ink, opacity);

    public static string Mix(string from, string to, double part)
    {
        int Channel(string colour, int at) => Convert.ToInt32(colour.Substring(at, 2), 16);
        var mixed = new StringBuilder("#");
        // Reads red, green and blue at 1, 3 and 5, so both colours need the form #RRGGBB, and part
        // belongs between 0 and 1. Halves round to the even number: #F1EBFF and #8676B8 at .5 give
        // 187.5, 176.5 and 219.5, which become #BCB0DC.
        foreach (int at in (ReadOnlySpan<int>)[1, 3, 5])
            mixed.Append(((int)Math.Round(Channel(from, at) + (Channel(to, at) - Channel(from, at)) * part)).ToString("X2"));
        return mixed.ToString();
    }
}
