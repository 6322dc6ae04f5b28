using System.Numerics;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>A white letter, or its outline or shadow, that takes its colour when it is drawn.</summary>
/// <param name="area">What the picture covers around the letter's origin, as shares of the size.</param>
sealed class GlyphSprite(Face face, uint id, GlyphLook look, Rect area) : Sprite($"Letter {id}", area.Size * look.Pixels)
{
    internal GlyphLook Look => look;

    internal Rect Area => area;

    internal override bool IsQuick => true;

    /// <summary>The painter asks for the size it needs by asking for another picture.</summary>
    internal override (int Width, int Height) PixelsAt(float scale) => ((int)MathF.Round(Size.X), (int)MathF.Round(Size.Y));

    /// <summary>Whole pixels, with one free around, so that the rim of the picture is empty.</summary>
    internal static Rect AreaOf(Rect form, GlyphLook look)
    {
        var around = form.Grow(look.Outline + look.Softness * 1.5f);
        var min = (around.Min - new Vector2(0, look.Lip)) * look.Pixels - new Vector2(0, look.Lip > 0 ? 1 : 0);
        var max = around.Max * look.Pixels;
        return new Rect(
            new Vector2(MathF.Floor(min.X) - 1, MathF.Floor(min.Y) - 1) / look.Pixels,
            new Vector2(MathF.Ceiling(max.X) + 1, MathF.Ceiling(max.Y) + 1) / look.Pixels);
    }

    internal override unsafe void Fill(Span<byte> pixels, int width, int height)
    {
        fixed (byte* start = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            using var path = face.Form(id)!;
            surface.Canvas.Scale(look.Pixels);
            surface.Canvas.Translate(-area.Min.X, area.Max.Y);
            using var paint = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                StrokeWidth = 2 * look.Outline + face.Weight,
                StrokeJoin = SKStrokeJoin.Round,
            };
            if (paint.StrokeWidth > 0)
                paint.Style = SKPaintStyle.StrokeAndFill;
            if (look.Softness > 0)
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, look.Softness / 2);
            surface.Canvas.DrawPath(path, paint);
            surface.Canvas.Flush();
            if (look.Lip > 0)
                PullDown(pixels, width, height, look.Lip * look.Pixels);
        }
    }

    /// <summary>Draws the form out downwards: each pixel takes the strongest of those above it, up to that far.</summary>
    static void PullDown(Span<byte> pixels, int width, int height, float by)
    {
        var whole = (int)by;
        var rest = by - whole;
        var column = new byte[height];
        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++)
                column[y] = pixels[(y * width + x) * 4];
            for (var y = 0; y < height; y++)
            {
                var most = (int)column[y];
                for (var up = 1; up <= whole && up <= y; up++)
                    most = Math.Max(most, column[y - up]);
                if (whole + 1 <= y)
                    most = Math.Max(most, (int)(column[y - whole - 1] * rest));
                pixels.Slice((y * width + x) * 4, 4).Fill((byte)most);
            }
        }
    }
}
