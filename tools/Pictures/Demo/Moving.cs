/*
 * Holds the moving and drawn parts of the World demo: two components that change their node on
 * each frame, and a background mesh.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

sealed class Turning : Component
{
    protected override void OnFrame() => Node.LocalAngle += 40 * Clock.Delta;
}

sealed class Circling : Component
{
    protected override void OnFrame()
    {
        // An ellipse around (0, -4.5), 3 wide and 1.5 high to each side, with one round in 2π / 4,
        // about 1.57.
        var (sin, cos) = MathF.SinCos(Clock.Now * 4);
        Node.LocalPosition = new Vector2(3 * cos, -4.5f + 1.5f * sin);
    }
}

/// <summary>A smooth run of colours behind everything.</summary>
sealed class PlainBackground : Drawable
{
    static readonly ushort[] triangles = [0, 1, 2, 2, 1, 3];
    static readonly Color above = Color.Hex("#5146B8"), below = Color.Hex("#2B2263");

    protected override void Draw(Painter painter, Color tint) => painter.Mesh(null, Matrix3x2.Identity,
        [
            new(new(-9, -12), default, below), new(new(9, -12), default, below),
            new(new(-9, 12), default, above), new(new(9, 12), default, above),
        ], triangles, tint);
}
