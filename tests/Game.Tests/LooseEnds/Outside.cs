using System.Collections;
using System.Reflection;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>
/// Parts that a template's component holds but that hang outside its tree. All copies would share them: the first one
/// takes them in, and the others stand empty.
/// </summary>
static class Outside
{
    internal static IEnumerable<string> Of(Node template) =>
        from node in template.Tree()
        from component in node.Components
        from field in FieldsOf(component.GetType())
        from part in PartsIn(field.GetValue(component))
        where !template.Tree().Contains(part.Node)
        select $"{component.GetType().Name}.{field.Name} on \"{node.Path}\" hangs outside";

    /// <summary>A plain node may be something to make copies of.</summary>
    static IEnumerable<Component> PartsIn(object? value) => value switch
    {
        Component part => [part],
        IList list => list.OfType<Component>(),
        _ => [],
    };

    static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (var at = type; at is not null && at.Assembly == typeof(UIBase).Assembly; at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
    }
}
