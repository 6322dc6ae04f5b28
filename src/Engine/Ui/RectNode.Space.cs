using System.Numerics;

namespace BrickVolley.Engine;

public partial class RectNode
{
    public RectNode(string name, float width, float height, params ReadOnlySpan<Component> components)
        : base(name, components) => Size = new Vector2(width, height);

    /// <summary>Who looks at the canvas that this lies on.</summary>
    public Camera? Camera => GetAbove<Canvas>()?.Viewer;

    /// <summary>Brings layouts at and below this node up to date at once, for whoever needs the sizes now.</summary>
    public void Rebuild() => Layouts.Rebuild(this);

    /// <summary>A point of the view, in pixels, in this node's own space.</summary>
    public Vector2 ScreenToLocal(Vector2 point, Camera? camera = null) =>
        ToLocal(Canvas.ToWorld(point, camera ?? Camera));

    /// <summary>Whether a point of the view lies in the rectangle.</summary>
    public bool Covers(Vector2 point, Camera? camera = null) =>
        WorldMatrix.GetDeterminant() != 0 && Area.Contains(ScreenToLocal(point, camera));

    /// <summary>The upright rectangle, in another node's space, around this one and all active ones below it.</summary>
    public Rect BoundsIn(Node space)
    {
        if (!Matrix3x2.Invert(space.WorldMatrix, out var back))
            return default;
        var bounds = Area.Transform(WorldMatrix * back);
        JoinChildren(this, back, ref bounds);
        return bounds;
    }

    static void JoinChildren(Node node, in Matrix3x2 back, ref Rect bounds)
    {
        foreach (var child in node.ChildList)
        {
            if (!child.Active || child.IsDestroyed)
                continue;
            if (child is RectNode rect)
                bounds = bounds.Join(rect.Area.Transform(rect.WorldMatrix * back));
            JoinChildren(child, back, ref bounds);
        }
    }
}
