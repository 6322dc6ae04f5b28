/*
 * Splits a line into one two-cornered shape per stretch, so that bends in either direction are
 * allowed.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A line through some points that balls bounce off on both sides.</summary>
public sealed class EdgeCollider : Collider
{
    Vector2[] points = [];

    public Vector2[] Points
    {
        get => points;
        set
        {
            points = value;
            Changed();
        }
    }

    /// <summary>
    /// Three points give two shapes, one point or none gives 0; a changed count makes Refresh
    /// replace the shapes.
    /// </summary>
    private protected override int ShapeCount => Math.Max(points.Length - 1, 0);

    private protected override void Build(Shape shape, int index, in Matrix3x2 place) =>
        shape.SetCorners([
            Vector2.Transform(points[index] + Offset, place),
            Vector2.Transform(points[index + 1] + Offset, place)]);
}
