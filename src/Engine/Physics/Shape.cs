using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A filled shape without dents, in the world's space. A single corner with a radius is a disc, two corners are
/// an edge.
/// </summary>
sealed class Shape(Collider owner)
{
    /// <summary>A corner and the side that runs from it to the next one.</summary>
    struct Corner
    {
        internal Vector2d At, Along, Normal;
        internal double Length;
    }

    const double Tiny = 1e-6;

    internal readonly Collider Owner = owner;

    /// <summary>Its place in the tree; below 0 while it isn't there.</summary>
    internal int Proxy = -1;

    Corner[] corners = [];
    int count;
    double radius;

    internal bool IsEmpty => count == 0;

    internal Rect Bounds
    {
        get
        {
            var min = new Vector2(float.PositiveInfinity);
            var max = new Vector2(float.NegativeInfinity);
            for (var i = 0; i < count; i++)
            {
                min = Vector2.Min(min, (Vector2)corners[i].At);
                max = Vector2.Max(max, (Vector2)corners[i].At);
            }
            return new Rect(min, max).Grow((float)radius);
        }
    }

    internal void SetDisc(Vector2d center, double size)
    {
        Take(1);
        corners[0].At = center;
        radius = size;
        count = size > Tiny ? 1 : 0;
    }

    /// <summary>Corners in either direction. What has no area left, as when a brick is scaled to nothing, is empty.</summary>
    internal void SetCorners(ReadOnlySpan<Vector2> points)
    {
        Take(points.Length);
        radius = 0;
        var area = 0.0;
        for (int i = 0, before = points.Length - 1; i < points.Length; before = i++)
            area += (double)points[before].X * points[i].Y - (double)points[i].X * points[before].Y;
        for (var i = 0; i < points.Length; i++)
        {
            Vector2d at = points[area < 0 ? points.Length - 1 - i : i];
            if (count == 0 || (at - corners[count - 1].At).Length > Tiny)
                corners[count++].At = at;
        }
        if (count > 1 && (corners[0].At - corners[count - 1].At).Length <= Tiny)
            count--;
        if (count < 2 || points.Length > 2 && Math.Abs(area) < Tiny * Tiny)
        {
            count = 0;
            return;
        }
        for (var i = 0; i < count; i++)
        {
            ref var corner = ref corners[i];
            var side = corners[i + 1 < count ? i + 1 : 0].At - corner.At;
            corner.Length = side.Length;
            corner.Along = side * (1 / corner.Length);
            corner.Normal = corner.Along.Turned;
        }
    }

    void Take(int most)
    {
        if (corners.Length < most)
            corners = new Corner[most];
        count = 0;
    }

    /// <summary>How far a point lies outside; below 0 inside.</summary>
    /// <param name="normal">The shortest way out.</param>
    /// <param name="corner">The corner that is nearest, or -1 when it is a side.</param>
    internal double Gap(Vector2d point, out Vector2d normal, out int corner)
    {
        var best = 0;
        var most = double.NegativeInfinity;
        if (count > 1)
        {
            for (var i = 0; i < count; i++)
            {
                var gap = Vector2d.Dot(corners[i].Normal, point - corners[i].At);
                if (gap > most)
                    (most, best) = (gap, i);
            }
            ref var side = ref corners[best];
            var along = Vector2d.Dot(side.Along, point - side.At);
            if (along >= 0 && along <= side.Length || most <= 0 && count > 2)
            {
                normal = side.Normal;
                corner = -1;
                return most;
            }
            if (along > 0)
                best = best + 1 < count ? best + 1 : 0;
        }
        var away = point - corners[best].At;
        var distance = away.Length;
        normal = distance > 0 ? away * (1 / distance) : new Vector2d(0, 1);
        corner = count > 1 ? best : -1;
        return distance - radius;
    }

    /// <summary>
    /// When a disc that flies straight on comes to touch the shape. The way counts in both directions: the time is
    /// below 0 when that lies behind.
    /// </summary>
    internal bool Meet(Vector2d from, Vector2d velocity, double size, out double time, out Vector2d normal, out int corner)
    {
        if (count > 1)
        {
            for (var i = 0; i < count; i++)
            {
                ref var side = ref corners[i];
                var speed = Vector2d.Dot(side.Normal, velocity);
                if (speed >= 0)
                    continue;
                time = (size - Vector2d.Dot(side.Normal, from - side.At)) / speed;
                var along = Vector2d.Dot(side.Along, from + velocity * time - side.At);
                if (along < 0 || along > side.Length)
                    continue;
                normal = side.Normal;
                corner = -1;
                return true;
            }
        }
        time = double.PositiveInfinity;
        normal = default;
        corner = -1;
        var reach = size + radius;
        var square = velocity.LengthSquared;
        if (reach <= 0 || square == 0)
            return false;
        for (var i = 0; i < count; i++)
        {
            var away = from - corners[i].At;
            var approach = Vector2d.Dot(velocity, away);
            var root = approach * approach - square * (away.LengthSquared - reach * reach);
            if (root < 0)
                continue;
            var at = (-approach - Math.Sqrt(root)) / square;
            if (at >= time)
                continue;
            time = at;
            normal = (away + velocity * at) * (1 / reach);
            corner = count > 1 ? i : -1;
        }
        return time < double.PositiveInfinity;
    }

    /// <summary>The sides that end and begin at a corner, each with the way on past the corner.</summary>
    internal void SidesAt(int corner, out Vector2d at, out (Vector2d Normal, Vector2d On) ending, out (Vector2d Normal, Vector2d On) beginning)
    {
        ref var after = ref corners[corner];
        ref var before = ref corners[corner > 0 ? corner - 1 : count - 1];
        at = after.At;
        ending = (before.Normal, before.Along);
        beginning = (after.Normal, -after.Along);
    }

    internal bool Overlaps(Rect box)
    {
        if (count == 1)
        {
            var center = (Vector2)corners[0].At;
            return Vector2.Distance(center, Vector2.Clamp(center, box.Min, box.Max)) <= radius;
        }
        var bounds = Bounds;
        if (bounds.Min.X > box.Max.X || bounds.Min.Y > box.Max.Y || bounds.Max.X < box.Min.X || bounds.Max.Y < box.Min.Y)
            return false;
        for (var i = 0; i < count; i++)
        {
            ref var side = ref corners[i];
            var nearest = new Vector2d(side.Normal.X > 0 ? box.Min.X : box.Max.X, side.Normal.Y > 0 ? box.Min.Y : box.Max.Y);
            if (Vector2d.Dot(side.Normal, nearest - side.At) > 0)
                return false;
        }
        return count > 0;
    }
}
