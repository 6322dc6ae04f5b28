using System.Numerics;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>
/// A picture of a size in canvas units. It takes its place on a shared texture when it is first drawn, at the
/// resolution the window needs.
/// </summary>
public abstract class Sprite(string name, Vector2 size)
{
    Sprite? grey;

    internal Spot? Spot;

    /// <summary>The file's name without its ending.</summary>
    public string Name { get; } = name;

    public Vector2 Size { get; } = size;

    /// <summary>The rims that keep their width when the picture is stretched.</summary>
    public Border Border { get; init; }

    /// <summary>From the bytes of a PNG, JPEG or WebP file, such as a download; null when they are none.</summary>
    public static Sprite? Decode(string name, byte[] file) => FileSprite.Read(name, file);

    /// <summary>The bytes of a PNG file.</summary>
    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, 100);

    /// <param name="quality">From 0 to 100.</param>
    public byte[] ToJpeg(int quality) => Encode(SKEncodedImageFormat.Jpeg, quality);

    /// <summary>The same picture without colours, for what is locked or used up.</summary>
    public Sprite Grey => grey ??= this as GreySprite ?? new GreySprite(this);

    /// <summary>
    /// True for a letter: filled in no time, so that it is there in the frame that first shows it, always in the
    /// resolution it asks for, and with an empty rim. Pictures are filled on other threads.
    /// </summary>
    internal virtual bool IsQuick => false;

    /// <param name="scale">Pixels to a canvas unit.</param>
    internal virtual (int Width, int Height) PixelsAt(float scale) =>
        (Math.Max(1, (int)MathF.Ceiling(Size.X * scale - 0.01f)), Math.Max(1, (int)MathF.Ceiling(Size.Y * scale - 0.01f)));

    /// <summary>
    /// Fills the cleared rows, topmost first, with premultiplied red, green, blue and alpha. The picture covers all
    /// of them; <see cref="Size"/> on the screen is the same area.
    /// </summary>
    internal abstract void Fill(Span<byte> pixels, int width, int height);

    byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        using var pixels = Pixels.Of(this, 1);
        return pixels.Encode(format, quality, SKAlphaType.Premul);
    }
}

public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public bool IsNone => this == default;
}
