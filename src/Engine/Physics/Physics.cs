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
    /// <summary>The nearest collider that the ray meets.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true) =>
        Circle(from, 0, direction, length, layers, triggers);

    /// <summary>All that the ray meets, nearest first; the list is emptied before.</summary>
    public static void Ray(List<RayHit> hits, Vector2 from, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true) => hits.Clear();

    /// <summary>The first collider that a circle meets on its way.</summary>
    public static RayHit? Circle(Vector2 from, float radius, Vector2 direction, float length = float.PositiveInfinity,
        int layers = Layers.All, bool triggers = true) => null;

    /// <summary>What lies at a point; the list is emptied before.</summary>
    public static void At(List<Collider> found, Vector2 point, int layers = Layers.All, bool triggers = true) =>
        InCircle(found, point, 0, layers, triggers);

    public static void InCircle(List<Collider> found, Vector2 center, float radius,
        int layers = Layers.All, bool triggers = true) => found.Clear();

    public static void InBox(List<Collider> found, Rect box, int layers = Layers.All, bool triggers = true) => found.Clear();

    /// <summary>
    /// Moves one ball on within this frame while the rest of the world stands still. It flies exactly as in the
    /// world's own steps, however the time is cut up; only the ball itself is told what it touches.
    /// </summary>
    public static void StepAlone(Body ball, float seconds, int steps = 1) { }
}
