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

/// <summary>
/// What the colliders on its node and below it belong to; they move with it. A dynamic one needs a
/// <see cref="CircleCollider"/>. Balls fly through each other, and nothing falls.
/// </summary>
public sealed partial class Body : Component
{
    BodyKind kind;
    bool simulated = true;
    Vector2 velocity;
    Vector2? target;
    [NotCopied] bool isMoving;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            if (kind == value)
                return;
            kind = value;
            if (IsRunning)
                Refresh();
        }
    }

    /// <summary>While off, neither balls nor rays notice this body.</summary>
    public bool Simulated
    {
        get => simulated;
        set
        {
            if (simulated == value)
                return;
            simulated = value;
            if (IsRunning)
                Refresh();
        }
    }

    /// <summary>World units a second.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            if (!float.IsFinite(value.X + value.Y))
                throw new ArgumentException($"{this} can't fly at {value}");
            // Given again what it has, as speed checks do, a ball must not leave its course by a rounding error.
            if ((value - velocity).LengthSquared() <= 1e-12f * velocity.LengthSquared())
                return;
            velocity = value;
            course.Turn(value);
            // A ball that is stopped between two steps stays where it is seen.
            if (value == default)
                placed = null;
        }
    }

    /// <summary>The node's place in the world. Setting it moves the body at once and leaves its velocity alone.</summary>
    public Vector2 Position
    {
        get => Node.Position;
        set => Node.Position = value;
    }

    /// <summary>Sends a kinematic body there with the next fixed step.</summary>
    public void MoveTo(Vector2 point) => target = point;

    /// <summary>Its colliders stand where their nodes stand, for balls and rays to meet.</summary>
    internal bool IsResting => IsRunning && simulated && kind != BodyKind.Dynamic;

    internal bool IsFlying => IsRunning && simulated && kind == BodyKind.Dynamic;

    protected override void OnEnable() => Refresh();

    protected override void OnDisable() => Refresh();

    internal void Travel(float seconds)
    {
        if (target is { } point)
            Position = point;
        else if (velocity != default)
            Position += velocity * seconds;
        target = null;
    }

    void Refresh()
    {
        TellColliders(Node);
        if (!IsFlying)
            PhysicsWorld.Landed(this);
        circle = null;
        placed = null;
        var moves = IsRunning && simulated && kind != BodyKind.Static;
        if (moves == isMoving)
            return;
        isMoving = moves;
        if (moves)
            PhysicsWorld.Add(this);
        else
            PhysicsWorld.Remove(this);
    }

    static void TellColliders(Node node)
    {
        Collider.ChangedOn(node);
        foreach (var child in node.ChildList)
            TellColliders(child);
    }
}
