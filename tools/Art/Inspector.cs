/*
 * Checks finished SVG files by their markup and by how they look when drawn. Files lists them in a
 * fixed order, and Faults yields a message for each problem in one file, or nothing if it finds
 * none. It looks at elements, attributes, size and border first, and then has Ink draw the picture
 * through Render to see whether it is empty or cut off. A file that can't be parsed, or has no
 * size, ends the check early, since the later steps depend on both.
 */
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace BrickVolley.Art;

/// <summary>Finds pictures that would load wrongly, slowly or cut off.</summary>
static class Inspector
{
    static readonly HashSet<string> Allowed =
    [
        "svg", "defs", "g", "path", "rect", "circle", "ellipse", "polygon", "line",
        "linearGradient", "radialGradient", "stop", "clipPath",
    ];

    public static IEnumerable<string> Files(string assets) =>
        Directory.EnumerateFiles(assets, "*.svg", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal);

    public static IEnumerable<string> Faults(string file)
    {
        XElement root;
        string? unreadable = null;
        try
        {
            root = XDocument.Load(file).Root!;
        }
        catch (System.Xml.XmlException error)
        {
            root = new XElement("none");
            unreadable = error.Message;
        }
        if (unreadable != null)
        {
            yield return unreadable;
            yield break;
        }

        foreach (var element in root.DescendantsAndSelf().Where(element => !Allowed.Contains(element.Name.LocalName)).DistinctBy(element => element.Name))
            yield return $"has <{element.Name.LocalName}>";
        if (root.Descendants().Attributes().Any(attribute => attribute.Name.LocalName is "href" or "style" or "filter"))
            yield return "has a reference, a style or a filter";
        foreach (var bad in root.Descendants().Attributes().Where(attribute => attribute.Value.Contains("NaN") || attribute.Value.Contains('∞')))
            yield return $"has {bad}";

        if (!double.TryParse(root.Attribute("width")?.Value, out double width) || !double.TryParse(root.Attribute("height")?.Value, out double height))
        {
            yield return "has no size";
            yield break;
        }
        // A landscape may be wider, to reach to the sides of a wide window.
        if (width * height > 1080 * 1920)
            yield return $"is larger than the screen: {width} × {height}";
        if (root.Attribute("data-border")?.Value.Split(' ').Select(double.Parse).ToArray() is { } border
            && (border.Length != 4 || border[0] + border[2] >= width || border[1] + border[3] >= height))
            yield return "has a border that leaves no middle";

        var (drawn, cut) = Ink(root, width, height);
        if (drawn == 0)
            yield return "shows nothing";
        if (cut)
            yield return "is cut off at its edge";
    }

    /// <summary>How much is drawn, and whether a picture that is no full plate goes on beyond its edge.</summary>
    static (int Drawn, bool Cut) Ink(XElement root, double width, double height)
    {
        const int margin = 8;
        // The longer side is drawn at 400 pixels at most. Dividing the margin by the scale keeps
        // it near 8 pixels: a picture 1920 high has a scale of .208 and gets 38.4 units more on
        // each side.
        double scale = Math.Min(1, 400 / Math.Max(width, height));
        string[] view = (root.Attribute("viewBox")?.Value ?? $"0 0 {width} {height}").Split(' ');
        var wide = new XElement(root);
        double extra = margin / scale;
        wide.SetAttributeValue("viewBox", $"{double.Parse(view[0]) - extra} {double.Parse(view[1]) - extra} {width + 2 * extra} {height + 2 * extra}");
        wide.SetAttributeValue("width", width + 2 * extra);
        wide.SetAttributeValue("height", height + 2 * extra);

        using var bitmap = Render(wide.ToString(), (float)scale);
        int drawn = 0, outside = 0, edge = 0;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha < 24)
                    continue;
                drawn++;
                // The distance to the nearest bitmap edge tells where a pixel lies: the picture
                // begins at about 8, and 7 is let through for blurred edges.
                int inset = Math.Min(Math.Min(x, y), Math.Min(bitmap.Width - 1 - x, bitmap.Height - 1 - y));
                if (inset < margin - 1)
                    outside++;
                else if (inset == margin + 1)
                    edge++;
            }
        // A full plate is meant to reach its edge, so it isn't called cut. A picture of 100 by 100
        // makes a bitmap of 116 by 116; the ring at distance 9 has 388 pixels, and more than 200
        // of them must be drawn.
        bool plate = edge > bitmap.Width + bitmap.Height - 4 * margin;
        return (drawn, outside > 0 && !plate);
    }

    /// <summary>
    /// The caller owns the returned bitmap and must dispose of it. Sizes are rounded up and are at
    /// least 1, so a tiny picture still gives a valid bitmap.
    /// </summary>
    public static SKBitmap Render(string svgText, float scale)
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(svgText) ?? throw new InvalidDataException("The picture can't be read.");
        var bitmap = new SKBitmap(Math.Max(1, (int)MathF.Ceiling(picture.CullRect.Width * scale)), Math.Max(1, (int)MathF.Ceiling(picture.CullRect.Height * scale)));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return bitmap;
    }
}
