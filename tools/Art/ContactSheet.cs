/*
 * Renders the asset pictures whose relative path matches a pattern and saves them as one PNG with
 * captions. Save goes over them twice, because the sheet's height is known only once every picture
 * has its place: first it fills places row by row, then it draws. Both lists share one index, so
 * their order must stay the same.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace BrickVolley.Art;

/// <summary>Chosen pictures side by side with their names, to judge them together.</summary>
static class ContactSheet
{
    const int SheetWidth = 1500, Gap = 14, Caption = 16;

    public static void Save(string assets, string target, string pattern, float scale, string background)
    {
        var pictures = Inspector.Files(assets)
            .Where(file => Regex.IsMatch(Path.GetRelativePath(assets, file), pattern))
            .Select(file => (Name: Path.GetFileNameWithoutExtension(file), Bitmap: Inspector.Render(File.ReadAllText(file), scale)))
            .ToList();

        var places = new List<SKPoint>();
        float x = Gap, y = Gap, rowHeight = 0;
        foreach (var (name, bitmap) in pictures)
        {
            // A long name may be wider than its picture, so about 7 units a letter are kept free
            // for the caption.
            float width = Math.Max(bitmap.Width, name.Length * 7f);
            // The second condition lets a picture wider than the sheet stay first in its row
            // instead of leaving an empty row above.
            if (x + width > SheetWidth && x > Gap)
            {
                (x, y, rowHeight) = (Gap, y + rowHeight + Caption + Gap, 0);
            }
            places.Add(new SKPoint(x, y));
            x += width + Gap;
            rowHeight = Math.Max(rowHeight, bitmap.Height);
        }

        // The last row is not closed by the loop, so its height and caption are added here.
        using var sheet = new SKBitmap(SheetWidth, (int)(y + rowHeight + Caption + Gap));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColor.Parse(background));
        using var typeface = SKTypeface.FromFile(Path.Combine(assets, "Fonts/Fredoka-SemiBold.ttf"));
        using var font = new SKFont(typeface, 11);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var shade = new SKPaint { Color = new SKColor(0, 0, 0, 150), IsAntialias = true };
        for (int i = 0; i < pictures.Count; i++)
        {
            var (name, bitmap) = pictures[i];
            canvas.DrawBitmap(bitmap, places[i], SKSamplingOptions.Default);
            float captionY = places[i].Y + bitmap.Height + 12;
            // The dark copy, one pixel off, goes first to keep white names readable on light
            // backgrounds.
            canvas.DrawText(name, places[i].X + 1, captionY + 1, SKTextAlign.Left, font, shade);
            canvas.DrawText(name, places[i].X, captionY, SKTextAlign.Left, font, ink);
            bitmap.Dispose();
        }
        using var file = File.Create(target);
        sheet.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
