/*
 * Makes a disc of its one shape; a disc can't become an ellipse, so uneven scales yield one
 * radius.
 */
using System.Numerics;

namespace BrickVolley.Engine;

public sealed class CircleCollider : Collider
{
    float radius = 0.5f;

    /// <summary>In the node's own space; the larger of its scales counts.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Changed();
        }
    }

    private protected override void Build(Shape shape, int index, in Matrix3x2 place) =>
        shape.SetDisc(Vector2.Transform(Offset, place), WorldRadius);

    internal float WorldRadius
    {
        get
        {
            // Mirrored nodes have negative scales: radius 0.5 at scale (-2, 1) gives 1, not 0.5.
            var scale = Vector2.Abs(Node.WorldScale);
            return radius * Math.Max(scale.X, scale.Y);
        }
    }
}
