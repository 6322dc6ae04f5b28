/*
 * Builds a record with a value in every field and prints any object as lines of path and value,
 * both by reflection. Filled walks the type through Make, which hands one counter down by
 * reference, so the same type gives the same values each time. Comparing the prints of two records
 * then shows a field that was lost on the way.
 */
using System.Collections;
using System.Reflection;
using System.Text;

namespace BrickVolley.Tests.Player;

/// <summary>Fills and prints whole records field by field, so that a member forgotten in a record's list shows.</summary>
static class Graph
{
    const BindingFlags fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static T Filled<T>() where T : new()
    {
        var next = 1;
        return (T)Make(typeof(T), ref next)!;
    }

    public static string Print(object? value)
    {
        var text = new StringBuilder();
        Print(value, "", text, new Dictionary<object, string>(ReferenceEqualityComparer.Instance));
        return text.ToString();
    }

    static object? Make(Type type, ref int next)
    {
        // Counted up at each call, so numbers and texts differ: the record itself takes 2, and a
        // text in its first field is "text3".
        next++;
        if (type == typeof(string))
            return "text" + next;
        if (type == typeof(bool))
            return true;
        if (type.IsEnum)
            return Enum.ToObject(type, 1);
        // The half shows when a fraction gets lost.
        if (type.IsPrimitive)
            return Convert.ChangeType(next + (type == typeof(int) || type == typeof(long) ? 0 : 0.5), type);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 3);
            // Only the middle entry is set, so the empty ones around it are tested too.
            array.SetValue(Make(type.GetElementType()!, ref next), 1);
            return array;
        }
        var made = Activator.CreateInstance(type)!;
        // Expects text keys and bool values.
        if (made is IDictionary map)
        {
            map["a" + next] = true;
            map["b" + next] = false;
            return made;
        }
        if (made is IList list)
        {
            for (var count = 0; count < 3; count++)
                list.Add(Make(type.GetGenericArguments()[0], ref next));
            return made;
        }
        // A type that contains itself would never come to an end here.
        foreach (var field in type.GetFields(fields))
            field.SetValue(made, Make(field.FieldType, ref next));
        return made;
    }

    static void Print(object? value, string path, StringBuilder text, Dictionary<object, string> seen)
    {
        // Text has to be caught here, or it would be printed letter by letter as a sequence.
        if (value is null or string || value.GetType().IsPrimitive || value is Enum)
        {
            text.AppendLine($"{path} = {value ?? "nothing"}");
            return;
        }
        // An object met before is printed as a reference to its first path, which also ends
        // cycles.
        if (!value.GetType().IsValueType && !seen.TryAdd(value, path))
        {
            text.AppendLine($"{path} is {seen[value]}");
            return;
        }
        if (value is IEnumerable entries)
        {
            var index = 0;
            foreach (var entry in entries)
                Print(entry, $"{path}[{index++}]", text, seen);
            // Gives an empty collection a line too.
            text.AppendLine($"{path} has {index}");
            return;
        }
        foreach (var field in value.GetType().GetFields(fields))
            Print(field.GetValue(value), $"{path}.{field.Name}", text, seen);
    }
}
