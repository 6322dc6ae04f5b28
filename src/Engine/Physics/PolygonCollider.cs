/*
 * Turns its points into one filled shape in the world, after checking that the outline bends only
 * one way, which Shape's measuring by sides relies on.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A filled shape without dents, such as a triangle.</summary>
public sealed class PolygonCollider : Collider
{
    Vector2[] points = [];

    /// <summary>The corners in either direction.</summary>
    public Vector2[] Points
    {
        get => points;
        set
        {
            // Checked before it is stored, so a refused outline leaves the old one in place.
            CheckDents(value);
            points = value;
            Changed();
        }
    }

    private protected override void Build(Shape shape, int index, in Matrix3x2 place)
    {
        Span<Vector2> corners = stackalloc Vector2[points.Length];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Vector2.Transform(points[i] + Offset, place);
        shape.SetCorners(corners);
    }

    static void CheckDents(Vector2[] points)
    {
        var direction = 0;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b, c) = (points[i], points[(i + 1) % points.Length], points[(i + 2) % points.Length]);
            // The cross product of two successive sides: (0,0), (1,0), (1,1) gives 1, a left turn.
            var turn = Math.Sign((b.X - a.X) * (c.Y - b.Y) - (b.Y - a.Y) * (c.X - b.X));
            if (turn * direction < 0)
                throw new ArgumentException($"A polygon collider has a dent at {b}; use several colliders");
            // A straight or doubled corner gives 0 and keeps the direction found so far.
            direction = turn != 0 ? turn : direction;
        }
    }
}
