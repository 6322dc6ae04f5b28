namespace BrickVolley.Engine;

public partial class Node
{
    static readonly List<Node> none = [];

    Node? parent;
    List<Node>? children;

    public Node? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    public IReadOnlyList<Node> Children => children ?? none;

    internal List<Node> ChildList => children ?? none;

    public int ChildCount => children?.Count ?? 0;

    public Node this[int child] => children is { } list && child >= 0 && child < list.Count
        ? list[child]
        : throw new ArgumentOutOfRangeException(nameof(child), $"\"{Path}\" has {ChildCount} children, none at {child}");

    public int SiblingIndex
    {
        get => parent?.children!.IndexOf(this) ?? 0;
        set
        {
            if (parent?.children is not { } list)
                return;
            list.Remove(this);
            list.Insert(Math.Clamp(value, 0, list.Count), this);
            Life.TreeChanged();
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Adds a node below this one; its local place stays as it is.</summary>
    public Node Add(Node child)
    {
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>
    /// Hangs the node elsewhere, keeping its place in the world or its local one. For a node in the world,
    /// no parent means the top of the running scene.
    /// </summary>
    public void SetParent(Node? to, bool keepPlace = true)
    {
        if (to is null && IsInWorld)
            to = World.Scene;
        if (to == parent)
            return;
        for (var above = to; above is not null; above = above.parent)
            if (above == this)
                throw new InvalidOperationException($"\"{Path}\" can't hang below itself");
        if (to is { IsDestroyed: true })
            throw new InvalidOperationException($"\"{Path}\" can't hang below \"{to.Path}\", which is destroyed");
        var place = keepPlace ? WorldMatrix : default;
        Unlink();
        parent = to;
        if (to is not null)
            (to.children ??= []).Add(this);
        ParentChanged();
        if (keepPlace)
            SetWorldMatrix(place);
        Life.TreeChanged();
        Life.Refresh(this);
    }

    internal bool IsInWorld
    {
        get
        {
            var top = this;
            while (top.parent is { } above)
                top = above;
            return top == World.Root;
        }
    }

    /// <summary>Direct child of that name, or below it by a path such as "Bar/Icon".</summary>
    public Node? Child(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.ChildList.Find(child => child.Name == name && !child.IsDestroyed);
            if (at is null)
                return null;
        }
        return at;
    }

    /// <summary>This node and all below it, parents first.</summary>
    public IEnumerable<Node> Tree(bool withInactive = true)
    {
        if (!withInactive && !active)
            yield break;
        yield return this;
        for (var i = 0; i < ChildCount; i++)
            foreach (var node in children![i].Tree(withInactive))
                yield return node;
    }

    public bool IsBelow(Node above)
    {
        for (var at = this; at is not null; at = at.parent)
            if (at == above)
                return true;
        return false;
    }

    void Enter(Node under)
    {
        parent = under;
        (under.children ??= []).Add(this);
        ParentChanged();
        Life.TreeChanged();
        Life.Refresh(this);
    }

    internal void Unlink()
    {
        parent?.children!.Remove(this);
        parent = null;
    }

    /// <summary>A fresh field by field copy gets children and components of its own.</summary>
    internal void BecomeTwin(Node original, Node? above)
    {
        parent = above;
        children = original.children is { Count: > 0 } list ? new List<Node>(list.Count) : null;
        components = original.components is { Count: > 0 } parts ? new List<Component>(parts.Count) : null;
        above?.children!.Add(this);
        IsActive = IsEnded = standsStill = false;
        PlaceListener = null;
        placeIsOld = true;
    }
}
