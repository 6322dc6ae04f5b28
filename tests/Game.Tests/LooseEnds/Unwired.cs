/*
 * Walks a node tree by reflection and yields a message for a reference field whose null, or null
 * entry, contradicts its nullable annotations. In holds the query and runs lazily, while its
 * result is being enumerated. FieldsOf picks the fields of a component's type and Declared reads
 * their annotations; both keep what they found in static dictionaries without locking, so
 * enumerate from one thread at a time.
 */
using System.Collections;
using System.Reflection;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>Fields that a template or its component should have filled: null although declared never to be, or a list with gaps.</summary>
static class Unwired
{
    const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly NullabilityInfoContext nullability = new();
    static readonly Dictionary<Type, FieldInfo[]> fields = [];
    static readonly Dictionary<FieldInfo, NullabilityInfo> declared = [];

    internal static IEnumerable<string> In(Node root) =>
        from node in root.Tree()
        from component in node.Components
        from field in FieldsOf(component.GetType())
        // What components fill themselves they fill on waking.
        where field.IsPublic || component.IsActive
        let value = field.GetValue(component)
        where value is null ? IsNeverNull(Declared(field)) : HasGaps(value) && IsNeverNull(EntryOf(Declared(field)))
        select $"{component.GetType().Name}.{field.Name} on \"{node.Path}\" {(value is null ? "is null: wire it, or declare it nullable" : "has entries that are null")}";

    /// <summary>
    /// Arrays and lists are looked into; a dictionary or a set is no IList and passes as having no
    /// gaps.
    /// </summary>
    static bool HasGaps(object value) => value is IList list && list.Cast<object?>().Contains(null);

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fields.TryGetValue(type, out var known))
            return known;
        var found = new List<FieldInfo>();
        // The climb ends at the first base type of another assembly. Because the lookup is limited
        // to declared members, each level must be asked itself, which also brings in the private
        // fields of base classes.
        for (var at = type; at is not null && at.Assembly == typeof(UIBase).Assembly; at = at.BaseType)
            found.AddRange(at.GetFields(own).Where(field => !field.FieldType.IsValueType && !FillsItself(at, field)));
        return fields[type] = [.. found];
    }

    /// <summary>A property that nobody can set makes its value when it is first asked.</summary>
    static bool FillsItself(Type type, FieldInfo field) =>
        field.Name.StartsWith('<') && type.GetProperty(field.Name[1..field.Name.IndexOf('>')], own) is { CanWrite: false };

    static NullabilityInfo Declared(FieldInfo field) =>
        declared.TryGetValue(field, out var known) ? known : declared[field] = nullability.Create(field);

    /// <summary>
    /// An array has an element type, a List of T its first type argument. Anything else gives null,
    /// which IsNeverNull takes as no promise.
    /// </summary>
    static NullabilityInfo? EntryOf(NullabilityInfo list) => list.ElementType ?? list.GenericTypeArguments.FirstOrDefault();

    static bool IsNeverNull(NullabilityInfo? info) => info?.ReadState == NullabilityState.NotNull;
}
