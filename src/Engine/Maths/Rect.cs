/*
 * Describes an upright rectangle by two corners and derives its size, tests, union, intersection
 * and bounds from them. Nothing sorts the corners, so the caller has to give a Min below and left
 * of Max, or width and height turn negative.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>An upright rectangle; y grows upwards, so <see cref="Min"/> is its lower left corner.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Max)
{
    public Rect(float x, float y, float width, float height)
        : this(new Vector2(x, y), new Vector2(x + width, y + height)) { }

    public static Rect Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;
    public Vector2 Size => Max - Min;
    public Vector2 Center => (Min + Max) / 2;

    public bool Contains(Vector2 point) =>
        point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    /// <summary>
    /// Strict on all sides, unlike Contains: rectangles that share just an edge don't overlap.
    /// </summary>
    public bool Overlaps(Rect other) =>
        Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;

    public Rect Join(Rect other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public Rect Cut(Rect other)
    {
        // Without an overlap Max is raised to Min, so the size is zero, not negative: x from 0 to
        // 1 cut with 2 to 3 gives 2 to 2.
        var min = Vector2.Max(Min, other.Min);
        return new(min, Vector2.Max(min, Vector2.Min(Max, other.Max)));
    }

    public Rect Grow(float by) => new(Min - new Vector2(by), Max + new Vector2(by));

    /// <summary>The upright rectangle around this one once it is moved, turned and scaled.</summary>
    public Rect Transform(in Matrix3x2 by)
    {
        // All four corners, because after a turn any of them can be the outermost.
        var a = Vector2.Transform(Min, by);
        var b = Vector2.Transform(Max, by);
        var c = Vector2.Transform(new Vector2(Min.X, Max.Y), by);
        var d = Vector2.Transform(new Vector2(Max.X, Min.Y), by);
        return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
