using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A node with a rectangle, as screens are made of. Anchors are shares of the parent's rectangle (0, 0 lower left,
/// 1, 1 upper right); what lies between them stretches with the parent.
/// </summary>
public partial class RectNode : Node
{
    static readonly Vector2 middle = new(0.5f);

    Vector2 anchorMin = middle, anchorMax = middle, pivot = middle;
    Vector2 anchored, sizeDelta, size;

    public RectNode(string name = "", params ReadOnlySpan<Component> components) : base(name, components) { }

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set { anchorMin = value; Fit(); }
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set { anchorMax = value; Fit(); }
    }

    /// <summary>The rectangle's own fixed point, as a share of its size: the node's position lies there.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            pivot = value;
            Fit();
            foreach (var child in ChildList)
                (child as RectNode)?.Fit();
        }
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchored;
        set { anchored = value; Fit(); }
    }

    /// <summary>What the size has more than the space between the anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set { sizeDelta = value; Fit(); }
    }

    /// <summary>The real size; setting it leaves the anchors alone.</summary>
    public Vector2 Size
    {
        get => size;
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    public float Width
    {
        get => size.X;
        set => Size = new Vector2(value, size.Y);
    }

    public float Height
    {
        get => size.Y;
        set => Size = new Vector2(size.X, value);
    }

    /// <summary>From the lower anchors to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchored - sizeDelta * pivot;
        set
        {
            var moved = value - OffsetMin;
            sizeDelta -= moved;
            anchored += moved * (Vector2.One - pivot);
            Fit();
        }
    }

    /// <summary>From the upper anchors to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchored + sizeDelta * (Vector2.One - pivot);
        set
        {
            var moved = value - OffsetMax;
            sizeDelta += moved;
            anchored += moved * pivot;
            Fit();
        }
    }

    /// <summary>The rectangle in the node's own space; the pivot lies at its origin.</summary>
    public Rect Area => new(-pivot * size, (Vector2.One - pivot) * size);

    public Rect WorldArea => Area.Transform(WorldMatrix);

    /// <summary>Both anchors at one point, or stretched over the parent between two.</summary>
    public void Anchor(Vector2 min, Vector2 max)
    {
        anchorMin = min;
        anchorMax = max;
        Fit();
    }

    /// <summary>Covers the parent, but for a rim.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        sizeDelta = new Vector2(-left - right, -bottom - top);
        anchored = new Vector2(left, bottom) + sizeDelta * pivot;
        Fit();
    }

    Vector2 ParentSize => (Parent as RectNode)?.size ?? default;

    Vector2 AnchorPoint => Parent is RectNode above
        ? (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot) * above.size
        : default;

    private protected override void LocalPositionSet() => anchored = LocalPosition - AnchorPoint;

    private protected override void ParentChanged()
    {
        base.ParentChanged();
        Fit();
    }

    void Fit()
    {
        var fitted = (anchorMax - anchorMin) * ParentSize + sizeDelta;
        MoveQuietly(AnchorPoint + anchored);
        if (fitted == size)
            return;
        size = fitted;
        PlaceChanged();
        foreach (var child in ChildList)
            (child as RectNode)?.Fit();
        Life.Resized(this);
        Layouts.Resized(this);
    }
}
