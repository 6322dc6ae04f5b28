/*
 * Works out which node of the screens lies foremost under a point. Cast sends Walk down from the
 * active canvases that have no canvas above them; Walk notes nodes that cover the point with a
 * graphic that takes the pointer, and Insert keeps these hits sorted from front to back. Filters
 * are asked only after the walks, so they may change the tree without disturbing one. The hits and
 * the current root are shared fields, so one Cast must end before the next begins.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Finds the uppermost element under a point of the view, as the screens are drawn.</summary>
sealed class PointerRay
{
    /// <summary>
    /// Step counts the hits noted before this one, so within one root a child has a higher Step
    /// than its parent.
    /// </summary>
    readonly record struct Hit(Node Node, Canvas Root, int Layer, int Order, int Step);

    readonly List<Hit> hits = [];
    Canvas root = null!;

    /// <summary>
    /// Asks every filter under the point, the uppermost first: also those that lie below what takes the pointer,
    /// since a guide hears through them that the player let go.
    /// </summary>
    internal Node? Cast(Vector2 point, out Camera? camera)
    {
        hits.Clear();
        for (var i = 0; i < Canvas.Active.Count; i++)
        {
            root = Canvas.Active[i];
            if (root.Above is null)
                Walk(root.Node, Canvas.ToWorld(point, root.Viewer), root.Layer, root.Order);
        }
        Node? found = null;
        camera = null;
        for (var i = 0; i < hits.Count; i++)
        {
            var hit = hits[i];
            if (!hit.Node.IsActive || hit.Node.IsDestroyed || i > 0 && hits[i - 1].Node == hit.Node)
                continue;
            // Takes stands first in the condition, so the filters of lower hits are still asked
            // once found is set.
            if (!Takes(hit.Node, point, hit.Root.Viewer) || found is not null)
                continue;
            found = hit.Node;
            camera = hit.Root.Viewer;
        }
        // A filter may have closed the screen that was found before it was asked.
        return found is { IsActive: true, IsDestroyed: false } ? found : null;
    }

    static bool Takes(Node node, Vector2 point, Camera? camera)
    {
        var takes = true;
        for (var i = 0; i < node.ComponentList.Count; i++)
            if (node.ComponentList[i] is { IsRunning: true } component and IPointerFilter filter)
                try
                {
                    // A filter that throws leaves the answer as it was: its failure vetoes
                    // nothing, and the others are still asked.
                    takes &= filter.Takes(point, camera);
                }
                catch (Exception exception)
                {
                    Life.Report(exception, component, nameof(IPointerFilter));
                }
        return takes;
    }

    void Walk(Node node, Vector2 world, int layer, int order)
    {
        Graphic? taker = null;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning)
                continue;
            switch (component)
            {
                case Graphic { TakesPointer: true } graphic:
                    taker ??= graphic;
                    break;
                // Returning drops this node and all below it, even when a graphic was already
                // noted in taker.
                case Fader { TakesPointer: false }:
                case Clip when !Covers(node, world):
                    return;
                case Canvas canvas when canvas != root:
                    (layer, order) = (canvas.Layer, canvas.FullOrder);
                    break;
                // With a Give of 0.9 a local 100 counts as 90. The shifted point also goes to the
                // children.
                case Button { Give: not 1 } button:
                    // A button that gives way still takes the pointer where it was.
                    world = node.ToWorld(node.ToLocal(world) * button.Give);
                    break;
            }
        }
        // A graphic with a LayerIndex of 0 or more is sorted by its own layer and order; the
        // children still inherit the canvas's.
        if (taker is not null && Covers(node, world))
            Insert(taker.LayerIndex >= 0
                ? new Hit(node, root, taker.LayerIndex, taker.Order, hits.Count)
                : new Hit(node, root, layer, order, hits.Count));
        foreach (var child in node.ChildList)
            if (child.IsActive && !child.IsDestroyed)
                Walk(child, world, layer, order);
    }

    /// <summary>
    /// A matrix without an inverse, as at scale 0, covers nothing, so a Clip there hides its whole
    /// branch.
    /// </summary>
    static bool Covers(Node node, Vector2 world) =>
        node is RectNode rect && Matrix3x2.Invert(node.WorldMatrix, out var back)
        && rect.Area.Contains(Vector2.Transform(world, back));

    void Insert(in Hit hit)
    {
        var at = 0;
        while (at < hits.Count && IsInFront(hits[at], hit))
            at++;
        hits.Insert(at, hit);
    }

    static bool IsInFront(in Hit a, in Hit b) =>
        a.Layer != b.Layer ? a.Layer > b.Layer
        : a.Order != b.Order ? a.Order > b.Order
        : a.Root != b.Root ? StandsAfter(a.Root.Node, b.Root.Node)
        : a.Step > b.Step;

    /// <summary>
    /// Climbs from both nodes to the siblings under their nearest common parent and compares those,
    /// so the two need a common ancestor.
    /// </summary>
    static bool StandsAfter(Node a, Node b)
    {
        while (!b.IsBelow(a.Parent!))
            a = a.Parent!;
        while (b.Parent != a.Parent)
            b = b.Parent!;
        return a.SiblingIndex > b.SiblingIndex;
    }
}
