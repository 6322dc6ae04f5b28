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
            points = value;
            ShapeChanged();
        }
    }
}
