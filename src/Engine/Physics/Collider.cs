using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A shape that balls bounce off and rays find. It belongs to the nearest <see cref="Engine.Body"/> on its node or
/// above; without one it stands still. Its node's layer says what it touches.
/// </summary>
public abstract class Collider : Component
{
    Vector2 offset;

    /// <summary>Balls fly through a trigger and are told of it; may be switched at any time.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The shape's middle, in the node's own space.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            ShapeChanged();
        }
    }

    private protected void ShapeChanged() { }
}
