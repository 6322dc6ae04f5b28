using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>How a picture grows with its amount.</summary>
public enum FillWay { None, Rightwards, Leftwards, Upwards, Downwards, Clockwise, CounterClockwise }

/// <summary>A picture that fills its rectangle; rims that it has keep their width. Without a sprite it shows nothing.</summary>
public class Image : Graphic
{
    public Image() { }

    public Image(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }

    public bool IsGrey { get; set; }

    /// <summary>As large as fits into the rectangle without being distorted.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>Laid side by side at its own size instead of stretched.</summary>
    public bool Repeats { get; set; }

    public FillWay FillWay { get; set; }

    /// <summary>How much of the picture shows, from 0 to 1; see <see cref="FillWay"/>.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>Gives the rectangle the picture's own size.</summary>
    public void UseNativeSize() => UseNativeSize(1);

    public void UseNativeSize(float scale)
    {
        if (Sprite is { } sprite)
            RectNode.Size = sprite.Size * scale;
    }

    /// <summary>Exactly so high, and as wide as the picture is then.</summary>
    public void FitHeight(float height)
    {
        if (Sprite is { } sprite)
            RectNode.Size = sprite.Size * (height / sprite.Size.Y);
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (Sprite is not { } sprite)
            return;
        if (IsGrey)
            sprite = sprite.Grey;
        var area = KeepsAspect ? Fit(RectNode.Area, sprite.Size) : RectNode.Area;
        if (area.Width <= 0 || area.Height <= 0)
            return;
        if (Repeats)
            painter.Repeat(sprite, Node.WorldMatrix, area, new Rect(Vector2.Zero, area.Size / sprite.Size), tint, Glow);
        else if (FillWay == FillWay.None || Amount >= 1)
            painter.Picture(sprite, Node.WorldMatrix, area, tint, Glow);
        else if (Amount > 0)
            painter.Part(sprite, Node.WorldMatrix, area, FillWay, Amount, tint, Glow);
    }

    static Rect Fit(Rect area, Vector2 size)
    {
        var scale = MathF.Min(area.Width / size.X, area.Height / size.Y);
        return Rect.Around(area.Center, size * scale);
    }
}
