using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Puts the active children of its node in order. Children keep their sizes, unless they fit their content or have
/// a <see cref="LayoutItem"/>.
/// </summary>
public abstract class Layout : Component, ISized
{
    Border padding;
    Align align;
    int childrenKey;

    private protected Layout(Align align) => this.align = align;

    public Border Padding
    {
        get => padding;
        set => Set(ref padding, value);
    }

    /// <summary>Where the children stand when there is more space than they need.</summary>
    public Align Align
    {
        get => align;
        set => Set(ref align, value);
    }

    public abstract Vector2 PreferredSize(float width);

    internal abstract void Arrange(RectNode node);

    protected override void OnEnable() => Layouts.Add(this);

    protected override void OnDisable() => Layouts.Remove(this);

    /// <summary>Whether children came, went or changed places since the last call.</summary>
    internal bool HasOtherChildren()
    {
        var key = 17;
        foreach (var child in Node.ChildList)
            if (child.Active && !child.IsDestroyed)
                key = key * 31 + child.Id;
        if (key == childrenKey)
            return false;
        childrenKey = key;
        return true;
    }

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (Host is { } node)
            Layouts.Changed(node);
    }

    private protected Rect Inside(RectNode node)
    {
        var area = node.Area;
        return new(area.Min + new Vector2(padding.Left, padding.Bottom), area.Max - new Vector2(padding.Right, padding.Top));
    }

    private protected Vector2 Rims => new(padding.Left + padding.Right, padding.Top + padding.Bottom);

    private protected ChildWalk Children => new(Node.ChildList);

    private protected static void Place(RectNode child, Vector2 corner, Vector2 size)
    {
        if (Vector2.DistanceSquared(child.Size, size) > 1e-6f)
            child.Size = size;
        child.LocalPosition = corner + child.Pivot * size;
    }

    /// <summary>The children that take part.</summary>
    private protected struct ChildWalk(List<Node> nodes)
    {
        int at = -1;

        public RectNode Current { get; private set; } = null!;

        public readonly ChildWalk GetEnumerator() => this;

        public bool MoveNext()
        {
            while (++at < nodes.Count)
                if (nodes[at] is RectNode { Active: true, IsDestroyed: false } child
                    && child.Get<LayoutItem>() is not { IsLeftOut: true })
                {
                    Current = child;
                    return true;
                }
            return false;
        }
    }
}
