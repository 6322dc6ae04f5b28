/*
 * Draws charts under each other into one PNG, all along the same axis of levels. Each line gets a
 * band of its own: first its name, top value and zero at the left, then the grid, and the curve
 * last so that it lies on top. Values are taken as one per level without holes, counted from
 * first, so a value's position in the array alone decides its place.
 */
using SkiaSharp;

namespace BrickVolley.Levels;

/// <summary>Lines over the road, each scaled to its own height, with a mark at every tenth level.</summary>
static class Curve
{
    const int step = 24, height = 150, left = 150, gap = 40;

    public static void Save(IReadOnlyList<(string Name, string Colour, double Most, double[] Values)> lines, int first, string path)
    {
        // The longest line sets the width for all; shorter ones just end earlier.
        var count = lines.Max(static line => line.Values.Length);
        using var bitmap = new SKBitmap(left + count * step + gap, lines.Count * (height + gap) + gap);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColor.Parse("#FFFDF6"));
        using var typeface = SKTypeface.FromFile(Path.Combine(Repository.Folder, "assets/Fonts/Fredoka-SemiBold.ttf"));
        using var font = new SKFont(typeface, 18);
        using var ink = new SKPaint { Color = SKColor.Parse("#2A1F4F"), IsAntialias = true };
        using var faint = new SKPaint { Color = SKColor.Parse("#E5DAC0"), StrokeWidth = 1 };
        for (var i = 0; i < lines.Count; i++)
        {
            var (name, colour, most, values) = lines[i];
            // Pixels count downwards, so this is the band's floor: 190 for the first chart, whose
            // top is at 40, and 380 for the second.
            var bottom = (i + 1) * (height + gap);
            canvas.DrawText(name, 10, bottom - height / 2, SKTextAlign.Left, font, ink);
            canvas.DrawText(most.ToString("0"), left - 12, bottom - height + 6, SKTextAlign.Right, font, ink);
            canvas.DrawText("0", left - 12, bottom + 6, SKTextAlign.Right, font, ink);
            canvas.DrawLine(left, bottom, left + count * step, bottom, faint);
            canvas.DrawLine(left, bottom - height, left + count * step, bottom - height, faint);
            for (var x = 0; x < count; x++)
                if ((first + x) % 10 == 0)
                {
                    canvas.DrawLine(left + x * step, bottom, left + x * step, bottom - height, faint);
                    canvas.DrawText($"{first + x}", left + x * step, bottom + 20, SKTextAlign.Center, font, ink);
                }
            using var pen = new SKPaint { Color = SKColor.Parse(colour), IsAntialias = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round };
            // Values above most are cut off at the top. With most at 20, a value of 5 lies 0.25 *
            // 150 = 37.5 pixels above the floor.
            var points = values.Select((value, x) => new SKPoint(left + x * step, (float)(bottom - Math.Min(value / most, 1) * height))).ToArray();
            canvas.DrawPoints(SKPointMode.Polygon, points, pen);
        }
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
