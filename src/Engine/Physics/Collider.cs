using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A shape that balls bounce off and rays find. It belongs to the nearest <see cref="Engine.Body"/> on its node or
/// above; without one it stands still. Its node's layer says what it touches.
/// </summary>
public abstract class Collider : Component, IPlaceListener
{
    Vector2 offset;
    [NotCopied] bool isOld;
    [NotCopied] Shape[]? shapes;

    /// <summary>Balls fly through a trigger and are told of it; may be switched at any time.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The shape's middle, in the node's own space.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            Changed();
        }
    }

    [field: NotCopied]
    internal Body? Body { get; private set; }

    internal Vector2 Center => Node.ToWorld(offset);

    /// <summary>Balls and rays can meet it where its node stands.</summary>
    internal bool IsResting => IsRunning && !IsDestroyed && Body is null or { IsResting: true };

    private protected virtual int ShapeCount => 1;

    /// <summary>Makes one of the shapes anew for the node's present place.</summary>
    private protected abstract void Build(Shape shape, int index, in Matrix3x2 place);

    protected override void OnEnable()
    {
        Node.PlaceListener = this;
        Changed();
    }

    protected override void OnDisable() => PhysicsWorld.Remove(this);

    /// <summary>One collider listens for all on its node. A flying ball knows where it is.</summary>
    void IPlaceListener.PlaceChanged()
    {
        if (Body is not { IsFlying: true })
            ChangedOn(Node);
    }

    internal static void ChangedOn(Node node)
    {
        foreach (var component in node.ComponentList)
            (component as Collider)?.Changed();
    }

    /// <summary>Its shapes are made anew before anybody asks for them.</summary>
    private protected void Changed()
    {
        if (isOld || !IsRunning)
            return;
        isOld = true;
        PhysicsWorld.Changed(this);
    }

    /// <summary>Brings its shapes, and their place in the tree, in line with the node and the body.</summary>
    internal void Refresh(ShapeTree tree)
    {
        isOld = false;
        if (!IsRunning)
            return;
        Body = Node.GetAbove<Body>();
        // Asked for in any case: only then does the node tell of its next change.
        ref readonly var place = ref Node.WorldMatrix;
        if (shapes?.Length != ShapeCount)
        {
            Leave(tree);
            shapes = new Shape[ShapeCount];
            for (var i = 0; i < shapes.Length; i++)
                shapes[i] = new Shape(this);
        }
        if (!IsResting)
        {
            Leave(tree);
            return;
        }
        for (var i = 0; i < shapes.Length; i++)
        {
            Build(shapes[i], i, place);
            tree.Put(shapes[i]);
        }
    }

    internal void Leave(ShapeTree tree)
    {
        foreach (var shape in shapes ?? [])
            tree.Remove(shape);
    }

    /// <summary>How far a point lies outside.</summary>
    internal double Gap(Vector2d point)
    {
        var gap = double.PositiveInfinity;
        foreach (var shape in shapes ?? [])
            if (!shape.IsEmpty)
                gap = Math.Min(gap, shape.Gap(point, out _, out _));
        return gap;
    }
}
