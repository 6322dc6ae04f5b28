/*
 * Gives its one shape the four corners of a box around the offset, carried into the world so that
 * it turns and scales with the node.
 */
using System.Numerics;

namespace BrickVolley.Engine;

public sealed class BoxCollider : Collider
{
    Vector2 size = Vector2.One;

    public Vector2 Size
    {
        get => size;
        set
        {
            size = value;
            Changed();
        }
    }

    private protected override void Build(Shape shape, int index, in Matrix3x2 place)
    {
        var half = size / 2;
        // In order round the outline, as each corner starts the side to the next.
        shape.SetCorners([
            Vector2.Transform(Offset - half, place),
            Vector2.Transform(Offset + new Vector2(half.X, -half.Y), place),
            Vector2.Transform(Offset + half, place),
            Vector2.Transform(Offset + new Vector2(-half.X, half.Y), place)]);
    }
}
