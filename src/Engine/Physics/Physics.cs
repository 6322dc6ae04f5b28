using System.Numerics;

namespace BrickVolley.Engine;

/// <param name="Point">Where the ray, or the middle of the moved circle, meets the collider.</param>
/// <param name="Normal">Away from the collider; zero when it contains the start.</param>
public readonly record struct RayHit(Collider Collider, float Distance, Vector2 Point, Vector2 Normal);

/// <summary>
/// Questions to the colliders of the world. Those that contain a ray's start are hit at distance 0, and a ray
/// without direction finds what lies at its start. Masks come from <see cref="Layers.Mask"/>.
/// </summary>
public static class Physics
{
    static readonly List<Shape> near = [];
    static readonly List<RayHit> met = [];
    static readonly TouchReports reports = new();

    /// <summary>The nearest collider that the ray meets.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true) =>
        Sweep(from, 0, direction, length, layers, triggers);

    /// <summary>All that the ray meets, nearest first; the list is emptied before.</summary>
    public static void Ray(List<RayHit> hits, Vector2 from, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true) =>
        Sweep(hits, from, 0, direction, length, layers, triggers);

    /// <summary>The first collider that a circle meets on its way.</summary>
    public static RayHit? Sweep(Vector2 from, float radius, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true)
    {
        Sweep(met, from, radius, direction, length, layers, triggers);
        return met.Count > 0 ? met[0] : null;
    }

    public static void Sweep(List<RayHit> hits, Vector2 from, float radius, Vector2 direction,
        float length = float.PositiveInfinity, int layers = Layers.All, bool triggers = true)
    {
        hits.Clear();
        direction = direction == default ? default : Vector2.Normalize(direction);
        // Far enough for anything, and still a number where the direction is 0.
        var to = from + direction * Math.Min(length, 1e6f);
        Find(new Rect(Vector2.Min(from, to), Vector2.Max(from, to)).Grow(radius), layers, triggers);
        foreach (var shape in near)
        {
            if (shape.Gap(from, out _, out _) <= radius)
                Keep(hits, new RayHit(shape.Owner, 0, from, default));
            else if (shape.Meet(from, direction, radius, out var distance, out var normal, out _) && distance >= 0 && distance <= length)
                Keep(hits, new RayHit(shape.Owner, (float)distance, from + direction * (float)distance, (Vector2)normal));
        }
        hits.Sort(static (a, b) => a.Distance != b.Distance
            ? a.Distance.CompareTo(b.Distance)
            : a.Collider.Id.CompareTo(b.Collider.Id));
    }

    /// <summary>What lies at a point; the list is emptied before.</summary>
    public static void At(List<Collider> found, Vector2 point, int layers = Layers.All, bool triggers = true) =>
        InCircle(found, point, 0, layers, triggers);

    public static void InCircle(List<Collider> found, Vector2 center, float radius,
        int layers = Layers.All, bool triggers = true)
    {
        found.Clear();
        Find(new Rect(center, center).Grow(radius), layers, triggers);
        foreach (var shape in near)
            if (shape.Gap(center, out _, out _) <= radius && !found.Contains(shape.Owner))
                found.Add(shape.Owner);
    }

    public static void InBox(List<Collider> found, Rect box, int layers = Layers.All, bool triggers = true)
    {
        found.Clear();
        Find(box, layers, triggers);
        foreach (var shape in near)
            if (shape.Overlaps(box) && !found.Contains(shape.Owner))
                found.Add(shape.Owner);
    }

    /// <summary>
    /// Moves one ball on within this frame while the rest of the world stands still. It flies exactly as in the
    /// world's own steps, however the time is cut up; only the ball itself is told what it touches.
    /// </summary>
    public static void StepAlone(Body ball, float seconds, int steps = 1)
    {
        for (; steps > 0; steps--)
        {
            PhysicsWorld.Freshen();
            ball.Fly(seconds, reports, alone: true);
            reports.Tell(onlyToBalls: true);
        }
    }

    static void Find(Rect area, int layers, bool triggers)
    {
        PhysicsWorld.Find(area, near);
        PhysicsWorld.FindBalls(near);
        var kept = 0;
        for (var i = 0; i < near.Count; i++)
        {
            var collider = near[i].Owner;
            if (!collider.IsDestroyed && (layers & 1 << collider.Node.Layer) != 0 && (triggers || !collider.IsTrigger))
                near[kept++] = near[i];
        }
        near.RemoveRange(kept, near.Count - kept);
    }

    /// <summary>A collider of several shapes counts once, where it is nearest.</summary>
    static void Keep(List<RayHit> hits, in RayHit hit)
    {
        for (var i = 0; i < hits.Count; i++)
        {
            if (hits[i].Collider != hit.Collider)
                continue;
            if (hit.Distance < hits[i].Distance)
                hits[i] = hit;
            return;
        }
        hits.Add(hit);
    }
}
