using System.Numerics;

namespace BrickVolley.Engine;

public enum BodyKind
{
    /// <summary>Stands where its node stands.</summary>
    Static,

    /// <summary>Goes where it is sent, whatever is in the way.</summary>
    Kinematic,

    /// <summary>A ball: flies straight on and bounces off whatever is solid, without losing speed.</summary>
    Dynamic,
}

/// <summary>What the colliders on its node and below it belong to; they move with it.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; }

    /// <summary>While off, neither balls nor rays notice this body.</summary>
    public bool Simulated { get; set; } = true;

    /// <summary>World units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>The node's place in the world. Setting it moves the body at once and leaves its velocity alone.</summary>
    public Vector2 Position
    {
        get => Node.Position;
        set => Node.Position = value;
    }

    /// <summary>Moves there with the next fixed step.</summary>
    public void MoveTo(Vector2 point) => Position = point;
}
