/*
 * Turns a drawing into the text of an SVG file. Body may hold two shorthands that SVG does not
 * know, clip="path" and paints such as fade(#FFFFFF #E4F3FF). ToSvg replaces both with references
 * to definitions, which it collects on the way and writes ahead of the body, and finally shortens
 * long numbers. Gradient translates the paints.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace BrickVolley.Art;

/// <summary>One SVG file below assets/. Its size is the sprite's size in canvas units.</summary>
partial record Picture(string Path, double Width, double Height, string Body)
{
    /// <summary>Left, top, right and bottom border of a picture that is stretched in the middle.</summary>
    public (double Left, double Top, double Right, double Bottom)? Border { get; init; }

    /// <summary>Whether (0, 0) is the upper left corner; otherwise it is the middle.</summary>
    public bool FromCorner { get; init; }

    public string ToSvg()
    {
        var definitions = new Dictionary<string, string>();
        string Define(string key, Func<string, string> element)
        {
            // The full text of the shorthand is the key, so equal clips or paints share one
            // definition. The number is taken before the entry is added, which gives d0, d1 and so
            // on for clips and paints together.
            if (!definitions.TryGetValue(key, out var text))
                definitions[key] = text = element($"d{definitions.Count}");
            return DefinedId().Match(text).Groups[1].Value;
        }

        string body = ClipAttribute().Replace(Body, m => $"clip-path=\"url(#{Define(m.Value, id => $"<clipPath id=\"{id}\"><path d=\"{m.Groups[1].Value}\"/></clipPath>")})\"");
        body = PaintCall().Replace(body, m => $"url(#{Define(m.Value, id => Gradient(id, m.Groups[1].Value, m.Groups[2].Value))})");

        // With the origin in the middle, a picture of 136 by 140 has a view from (-68, -70).
        var (left, top) = FromCorner ? (0d, 0d) : (-Width / 2, -Height / 2);
        var svg = new StringBuilder($"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{Width}\" height=\"{Height}\" viewBox=\"{left} {top} {Width} {Height}\"");
        // This pattern does not match null, so a picture without a border gets no attribute.
        if (Border is var (l, t, r, b))
            svg.Append($" data-border=\"{l} {t} {r} {b}\"");
        svg.Append('>');
        if (definitions.Count > 0)
            svg.Append("<defs>").AppendJoin("", definitions.Values).Append("</defs>");
        svg.Append(body).Append("</svg>\n");
        // Arithmetic leaves tails such as 22.880000000000003, which becomes 22.88. Numbers with up
        // to two decimals are left as they are.
        return LongNumber().Replace(svg.ToString(), m => double.Parse(m.Value).ToString("0.##"));
    }

    static string Gradient(string id, string kind, string colours)
    {
        string[] words = colours.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var stops = new List<(string Colour, string? Place)>();
        foreach (string word in words)
        {
            // A percentage belongs to the colour before it, so a colour has to come first. In
            // "#FFE06A #FF8A2B 45% #F2475E" the stops lie at 0%, 45% and 100%.
            if (word.EndsWith('%'))
                stops[^1] = (stops[^1].Colour, word);
            else
                stops.Add((word, null));
        }

        // A new kind needs its name in PaintCall, an opening here and the right closing tag at the
        // end.
        var text = new StringBuilder(kind switch
        {
            "fade" => $"<linearGradient id=\"{id}\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\">",
            "across" => $"<linearGradient id=\"{id}\">",
            _ => $"<radialGradient id=\"{id}\">",
        });
        for (int i = 0; i < stops.Count; i++)
        {
            // A colour of eight digits carries its opacity.
            var (colour, place) = stops[i];
            // "#FFFFFF00" gives the colour #FFFFFF with opacity 0. Colours need all six digits,
            // since seven characters are cut out below, and a paint needs at least two colours for
            // the even spacing.
            string opacity = colour.Length == 9 ? $" stop-opacity=\"{Convert.ToInt32(colour[7..], 16) / 255.0:0.##}\"" : "";
            text.Append($"<stop offset=\"{place ?? $"{100.0 * i / (stops.Count - 1)}%"}\" stop-color=\"{colour[..7]}\"{opacity}/>");
        }
        return text.Append(kind is "glow" ? "</radialGradient>" : "</linearGradient>").ToString();
    }

    [GeneratedRegex("id=\"(\\w+)\"")]
    private static partial Regex DefinedId();

    [GeneratedRegex("clip=\"([^\"]+)\"")]
    private static partial Regex ClipAttribute();

    [GeneratedRegex(@"(fade|across|glow)\(([^)]*)\)")]
    private static partial Regex PaintCall();

    [GeneratedRegex(@"-?\d+\.\d{3,}(E-?\d+)?")]
    private static partial Regex LongNumber();
}
