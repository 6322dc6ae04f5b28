using System.Numerics;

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

    /// <summary>The same picture without colours, for what is locked or used up.</summary>
    public Sprite Grey => grey ??= this as GreySprite ?? new GreySprite(this);

    /// <summary>
    /// True for what is filled in no time, such as a letter: it is there in the frame that first shows it. The rest
    /// is filled on another thread and appears when it is done.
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
}

public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public bool IsNone => this == default;
}
