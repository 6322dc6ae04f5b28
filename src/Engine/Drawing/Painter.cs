using System.Numerics;

namespace BrickVolley.Engine;

/// <param name="Uv">From the picture's lower left corner (0, 0) to its upper right one (1, 1).</param>
public readonly record struct Vertex(Vector2 Position, Vector2 Uv, Color Color);

/// <summary>
/// Takes what components draw and passes it on in large batches. Without a sprite, an area is filled plainly.
/// </summary>
public abstract class Painter
{
    /// <param name="place">From the area's space into the world.</param>
    /// <param name="uv">The part of the picture that fills the area.</param>
    /// <param name="glow">Brightening, 0 to 1: the picture is added once more on top of itself.</param>
    public abstract void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0);

    public abstract void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices,
        ReadOnlySpan<ushort> triangles, Color tint, float glow = 0);
}
