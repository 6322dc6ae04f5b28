using System.Numerics;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>A white letter, or its outline or shadow, that takes its colour when it is drawn.</summary>
sealed class GlyphSprite : Sprite
{
    /// <summary>The size that a letter of one canvas unit has as a sprite.</summary>
    const float Unit = 100;

    /// <summary>Free space around, so that neighbours on the shared texture never shine through.</summary>
    const float Rim = 0.04f;

    readonly Face face;
    readonly uint id;

    internal GlyphSprite(Face face, uint id, GlyphLook look, Rect form) : this(face, id, look, form, AreaOf(form, look)) { }

    GlyphSprite(Face face, uint id, GlyphLook look, Rect form, Rect area) : base($"Letter {id}", area.Size * Unit)
    {
        this.face = face;
        this.id = id;
        Look = look;
        Area = area;
    }

    internal GlyphLook Look { get; }

    /// <summary>What the picture covers around the letter's origin, as shares of the size.</summary>
    internal Rect Area { get; }

    static Rect AreaOf(Rect form, GlyphLook look)
    {
        var around = form.Grow(Rim + look.Outline + look.Softness * 1.5f);
        return new Rect(around.Min - new Vector2(0, look.Lip), around.Max);
    }

    internal unsafe void Fill(Span<byte> pixels, int width, int height)
    {
        fixed (byte* start = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            using var path = face.Form(id)!;
            var scale = new Vector2(width, height) / Area.Size;
            surface.Canvas.Scale(scale.X, scale.Y);
            surface.Canvas.Translate(-Area.Min.X, Area.Max.Y);
            using var paint = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                StrokeWidth = 2 * Look.Outline + face.Weight,
                StrokeJoin = SKStrokeJoin.Round,
            };
            if (paint.StrokeWidth > 0)
                paint.Style = SKPaintStyle.StrokeAndFill;
            if (Look.Softness > 0)
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Look.Softness / 2);
            surface.Canvas.DrawPath(path, paint);
            surface.Canvas.Flush();
            if (Look.Lip > 0)
                PullDown(pixels, width, height, Look.Lip * scale.Y);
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
