using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// What mouse or finger does, as told to the components under it. Places are in the view's pixels.
/// </summary>
public sealed class Pointer
{
    /// <summary>How far one may move within a click, in canvas units.</summary>
    const float Slack = 14;

    internal Pointer() { }

    public Vector2 Position { get; internal set; }

    public Vector2 PressedAt { get; internal set; }

    /// <summary>The way from where it went down.</summary>
    public Vector2 Way => Position - PressedAt;

    /// <summary>Moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Notches turned, upwards positive.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The uppermost element under it.</summary>
    public Node? Over { get; internal set; }

    /// <summary>The element that it went down on.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The node that is being dragged.</summary>
    public Node? Dragged { get; internal set; }

    /// <summary>Who looks at the canvas that it went down on, or that it is over.</summary>
    public Camera? Camera { get; internal set; }

    internal bool MayClick;

    /// <summary>The press becomes no click, whatever follows.</summary>
    public void CancelClick() => MayClick = false;

    /// <summary>Whether a way is too long to be meant as a click.</summary>
    public static bool IsFar(float pixels) => MathF.Abs(pixels) * Canvas.Reference.Y > Slack * View.Height;

    /// <summary>Its place in a node's own space.</summary>
    public Vector2 In(Node node) => node.ToLocal(Canvas.ToWorld(Position, Camera));
}
