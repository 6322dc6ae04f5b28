using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>For templates: says in one line what a node or a component's node is like, and gives it back.</summary>
public static class Arranging
{
    /// <summary>Puts the component on a rectangle of its own, together with others.</summary>
    public static T Framed<T>(this T component, float width, float height, params ReadOnlySpan<Component> others) where T : Component
    {
        var frame = new RectNode(typeof(T).Name, width, height, component);
        foreach (var other in others)
            frame.Add(other);
        return component;
    }

    /// <summary>
    /// At that side or corner of the parent, touching it, moved by so much. The pivot stays: set the size first.
    /// </summary>
    public static T At<T>(this T it, Align side, float x = 0, float y = 0) where T : EngineObject
    {
        var rect = RectOf(it);
        var share = side.Share();
        rect.Anchor(share, share);
        rect.AnchoredPosition = new Vector2(x, y) + (rect.Pivot - share) * rect.Size;
        return it;
    }

    public static T Sized<T>(this T it, float width, float height) where T : EngineObject
    {
        RectOf(it).Size = new Vector2(width, height);
        return it;
    }

    /// <summary>Covers the parent, but for a rim.</summary>
    public static T Filling<T>(this T it, float left = 0, float bottom = 0, float right = 0, float top = 0) where T : EngineObject
    {
        RectOf(it).Fill(left, bottom, right, top);
        return it;
    }

    public static T Named<T>(this T it, string name) where T : EngineObject
    {
        NodeOf(it).Name = name;
        return it;
    }

    /// <summary>Switched off until the game shows it.</summary>
    public static T Hidden<T>(this T it) where T : EngineObject
    {
        NodeOf(it).Active = false;
        return it;
    }

    public static T With<T>(this T it, params ReadOnlySpan<Node> children) where T : EngineObject
    {
        foreach (var child in children)
            NodeOf(it).Add(child);
        return it;
    }

    static Node NodeOf(EngineObject it) => it as Node ?? ((Component)it).Node;

    static RectNode RectOf(EngineObject it) => it as RectNode ?? (it as Component)?.RectNode
        ?? throw new InvalidOperationException($"{it} has no rectangle");
}
