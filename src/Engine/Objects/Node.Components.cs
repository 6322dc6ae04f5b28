/*
 * Keeps a node's components and finds them by type, on the node itself, among its parents or down
 * its tree. The list is made with the first component; until then readers get one empty list
 * shared by all such nodes, so a component must come in through Add, which also sets its host and
 * tells Life. Searches pass over destroyed components, and those going down skip destroyed
 * children too.
 */
namespace BrickVolley.Engine;

public partial class Node
{
    static readonly List<Component> noComponents = [];

    List<Component>? components;

    internal bool IsEnded;

    internal List<Component> ComponentList => components ?? noComponents;

    public IReadOnlyList<Component> Components => ComponentList;

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        // Checked before anything changes, so a refused component stays with the host it has.
        if (component.Host is not null)
            throw new InvalidOperationException($"{component} can't be added to \"{Path}\" too");
        component.Host = this;
        (components ??= []).Add(component);
        Life.Added(component);
        return component;
    }

    /// <summary>The first component of that type or interface on this node.</summary>
    public T? Get<T>() where T : class
    {
        if (components is not null)
            foreach (var component in components)
                if (component is T found && !component.IsDestroyed)
                    return found;
        return null;
    }

    /// <summary>Like <see cref="Get{T}"/>, for what must be there.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}");

    /// <summary>The first on this node or below it, parents first.</summary>
    public T? GetBelow<T>(bool withInactive = false) where T : class
    {
        // The switch is asked of children only, so a search begun on a switched-off node still
        // finds what that node itself carries.
        if (Get<T>() is { } own)
            return own;
        foreach (var child in ChildList)
            if ((withInactive || child.active) && !child.IsDestroyed && child.GetBelow<T>(withInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The first on this node or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    public List<T> GetAllBelow<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        // Goes depth first: with B and C below A, and D below B, the order is A, B, D, C.
        Collect(this, withInactive, found);
        return found;
    }

    static void Collect<T>(Node node, bool withInactive, List<T> found) where T : class
    {
        foreach (var component in node.ComponentList)
            if (component is T one && !component.IsDestroyed)
                found.Add(one);
        foreach (var child in node.ChildList)
            if ((withInactive || child.active) && !child.IsDestroyed)
                Collect(child, withInactive, found);
    }
}
