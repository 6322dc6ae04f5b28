using System.Numerics;

namespace BrickVolley.Engine;

/// <param name="Uv">From the picture's lower left corner (0, 0) to its upper right one (1, 1).</param>
public readonly record struct Vertex(Vector2 Position, Vector2 Uv, Color Color);

/// <summary>
/// Takes what components draw and passes it on in large batches. Without a sprite, an area is filled plainly.
/// </summary>
public abstract class Painter
{
    /// <summary>The whole picture, as part of it.</summary>
    public static readonly Rect Whole = new(Vector2.Zero, Vector2.One);

    /// <summary>While it is set, pictures add their light instead of covering what lies below.</summary>
    public bool AddsLight { get; set; }

    /// <param name="place">From the area's space into the world.</param>
    /// <param name="uv">The part of the picture that fills the area.</param>
    /// <param name="glow">Brightening, 0 to 1: the picture is added once more on top of itself.</param>
    public abstract void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0);

    public abstract void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices,
        ReadOnlySpan<ushort> triangles, Color tint, float glow = 0);

    /// <summary>How many pixels one unit of that space is high on the screen.</summary>
    public virtual float PixelsPerUnit(in Matrix3x2 place) => 1;

    /// <summary>What follows is seen like this, and only within that part of the view.</summary>
    internal virtual void Look(in Matrix3x2 worldToPixels, Rect visible) { }

    /// <summary>Fills the area with the picture; its rims, if it has any, keep their width.</summary>
    /// <param name="unit">The length of one of the picture's units in the area's space.</param>
    public void Picture(Sprite sprite, in Matrix3x2 place, Rect area, Color color, float glow = 0, float unit = 1)
    {
        var border = sprite.Border;
        if (border.IsNone)
        {
            Quad(sprite, place, area, Whole, color, glow);
            return;
        }
        // An area smaller than the rims squeezes them.
        var across = MathF.Min(unit, area.Width / MathF.Max(border.Left + border.Right, 1e-6f));
        var up = MathF.Min(unit, area.Height / MathF.Max(border.Top + border.Bottom, 1e-6f));
        ReadOnlySpan<float> x = [area.Min.X, area.Min.X + border.Left * across, area.Max.X - border.Right * across, area.Max.X];
        ReadOnlySpan<float> y = [area.Min.Y, area.Min.Y + border.Bottom * up, area.Max.Y - border.Top * up, area.Max.Y];
        ReadOnlySpan<float> u = [0, border.Left / sprite.Size.X, 1 - border.Right / sprite.Size.X, 1];
        ReadOnlySpan<float> v = [0, border.Bottom / sprite.Size.Y, 1 - border.Top / sprite.Size.Y, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var part = new Rect(new(x[column], y[row]), new(x[column + 1], y[row + 1]));
                if (part.Width > 0 && part.Height > 0)
                    Quad(sprite, place, part, new(new(u[column], v[row]), new(u[column + 1], v[row + 1])), color, glow);
            }
    }
}
