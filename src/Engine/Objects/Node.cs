namespace BrickVolley.Engine;

/// <summary>
/// A place in the world with a name, children and components. A node that hangs in no world (a template being
/// built) is silent: no moment runs until it or its copy enters one.
/// </summary>
public partial class Node : EngineObject
{
    bool active = true;

    public Node(string name = "", params ReadOnlySpan<Component> components)
    {
        Name = name;
        foreach (var component in components)
            Add(component);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Physics and pointer layer, 0 to 31; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The node's own switch; a node also sleeps while one above it is switched off.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            Life.Refresh(this);
        }
    }

    /// <summary>Switched on, like everything above it, in the running world.</summary>
    public bool IsActive { get; internal set; }

    public string Path => parent is null || parent == World.Root ? Name : $"{parent.Path}/{Name}";

    /// <summary>Ends the node and all below it when the frame ends; from now on it counts as absent.</summary>
    public void Destroy() => Life.Destroy(this, atOnce: false);

    public void DestroyNow() => Life.Destroy(this, atOnce: true);

    /// <summary>
    /// A deep copy, with lists and private fields, whose inner references point into the copy. It enters the world
    /// below <paramref name="under"/>, or at the top of the running scene, with the place it has in its old parent.
    /// </summary>
    public Node Copy(Node? under = null)
    {
        var copy = CopyFor(under);
        copy.Enter(under ?? World.Scene);
        return copy;
    }

    /// <summary>A copy that enters the world switched off, whatever the original is.</summary>
    public Node CopyAsleep(Node? under = null)
    {
        var copy = CopyFor(under);
        copy.active = false;
        copy.Enter(under ?? World.Scene);
        return copy;
    }

    Node CopyFor(Node? under) => under is { IsDestroyed: true }
        ? throw new InvalidOperationException($"A copy of \"{Path}\" can't hang below \"{under.Path}\", which is destroyed")
        : Copier.Copy(this);

    /// <summary>A copy that stays outside the world: for templates made of templates.</summary>
    public Node CopyDetached() => Copier.Copy(this);

    public override string ToString() => $"{GetType().Name} \"{Path}\"";
}
