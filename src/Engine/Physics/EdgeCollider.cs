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
            ShapeChanged();
        }
    }
}
