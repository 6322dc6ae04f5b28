namespace BrickVolley.Engine;

public sealed class CircleCollider : Collider
{
    float radius = 0.5f;

    /// <summary>In the node's own space; its larger scale counts.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            ShapeChanged();
        }
    }
}
