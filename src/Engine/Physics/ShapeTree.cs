/*
 * Keeps shapes in a tree of bounding boxes, so that an area query skips the branches it doesn't
 * overlap. A shape's Proxy is its handle in the tree, negative while it is outside: Put adds or
 * moves it, Remove takes it out, and Find gathers candidates through the Take callback.
 */
using nkast.Aether.Physics2D.Collision;

namespace BrickVolley.Engine;

/// <summary>Finds the resting shapes near a place without asking each of them.</summary>
sealed class ShapeTree
{
    /// <summary>
    /// Convert cuts bounds to this range, so a side at infinity becomes 1e6 and the tree's sums
    /// stay finite.
    /// </summary>
    const float Far = 1e6f;

    readonly DynamicTree<Shape> tree = new();
    readonly BroadPhaseQueryCallback take;
    List<Shape> found = [];

    internal ShapeTree() => take = Take;

    internal void Put(Shape shape)
    {
        if (shape.IsEmpty)
        {
            Remove(shape);
            return;
        }
        var bounds = Convert(shape.Bounds);
        if (shape.Proxy >= 0)
        {
            tree.MoveProxy(shape.Proxy, ref bounds, default);
            return;
        }
        shape.Proxy = tree.AddProxy(ref bounds);
        tree.SetUserData(shape.Proxy, shape);
    }

    internal void Remove(Shape shape)
    {
        if (shape.Proxy < 0)
            return;
        tree.RemoveProxy(shape.Proxy);
        shape.Proxy = -1;
    }

    /// <summary>Adds what may lie in the area, and some of what lies close to it.</summary>
    internal void Find(Rect area, List<Shape> into)
    {
        // The callback gets only a proxy, so the target list reaches it through this field.
        found = into;
        var bounds = Convert(area);
        tree.Query(take, ref bounds);
    }

    bool Take(int proxy)
    {
        found.Add(tree.GetUserData(proxy));
        // True lets the query go on; false would end it at the first hit.
        return true;
    }

    static AABB Convert(Rect area) => new()
    {
        LowerBound = new(Math.Max(area.Min.X, -Far), Math.Max(area.Min.Y, -Far)),
        UpperBound = new(Math.Min(area.Max.X, Far), Math.Min(area.Max.Y, Far)),
    };
}
