/*
 * Takes a picture of the game's static fields and of the objects and collections reachable from
 * them, and writes it back later. The first call of Restore only takes the picture, so it must
 * come before any game code has changed something; later calls restore fields first, then objects,
 * then collections. Objects are restored in place, so references to them stay valid.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace BrickVolley.Tests;

/// <summary>
/// The game keeps much in statics that live as long as the program. This remembers them as they are when nothing
/// has run yet, and puts them back, so that each test starts a fresh game.
/// </summary>
static class StaticState
{
    const BindingFlags every = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Assembly game = typeof(UIManager).Assembly;
    /// <summary>
    /// Keyed by identity: two lists with equal content are separate entries, and an object whose
    /// hash changes with its content is still found.
    /// </summary>
    static readonly Dictionary<object, (FieldInfo Field, object? Value)[]> objects = new(ReferenceEqualityComparer.Instance);
    static readonly Dictionary<IEnumerable, object[]> collections = new(ReferenceEqualityComparer.Instance);
    static (FieldInfo Field, object? Value)[]? statics;

    public static void Restore()
    {
        if (statics is null)
        {
            Remember();
            return;
        }
        // A readonly static still holds the same object, so only that object's content has to be
        // put back, which the next two loops do.
        foreach (var (field, value) in statics)
            if (!field.IsInitOnly)
                field.SetValue(null, value);
        foreach (var (owner, fields) in objects)
            foreach (var (field, value) in fields)
                field.SetValue(owner, value);
        foreach (var (collection, items) in collections)
            Refill(collection, items);
    }

    static void Remember()
    {
        var found = new List<(FieldInfo, object?)>();
        // A generic base such as Base<Panel> isn't among the assembly's types, only its open form,
        // whose statics have no value. Its closed forms are reached through the classes that
        // derive from them.
        foreach (var type in game.GetTypes().SelectMany(WithClosedBases).Distinct())
        {
            if (type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute)))
                continue;
            // Runs the static initializers now, so that the values they give are what is
            // remembered.
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in type.GetFields(BindingFlags.Static | every))
                if (!field.IsLiteral)
                    found.Add((field, field.GetValue(null)));
        }
        statics = [.. found];
        // Starts only when all initializers have run, since one type's can still fill another
        // type's collection.
        foreach (var (_, value) in statics)
            Remember(value);
    }

    static IEnumerable<Type> WithClosedBases(Type type)
    {
        yield return type;
        // Stops at the first base that isn't generic; if that one belongs to the game, GetTypes
        // lists it anyway.
        for (var above = type.BaseType; above is { IsGenericType: true }; above = above.BaseType)
            yield return above;
    }

    static void Remember(object? value)
    {
        if (value is null or string or Delegate or Type or EngineObject or IList { IsReadOnly: true })
            return;
        var type = value.GetType();
        if (value is IDictionary or IList { IsReadOnly: false } or ICollection && type.IsGenericType)
        {
            if (collections.ContainsKey((IEnumerable)value))
                return;
            var items = ((IEnumerable)value).Cast<object>().ToArray();
            // Entered before its items are visited, so a collection that leads back to itself ends
            // the recursion at the check above.
            collections[(IEnumerable)value] = items;
            // Rows of tables never change, but for what the store tells of its goods.
            if (items.Length < 50 || items[0] is PurchaseVO)
                foreach (var item in value is IDictionary map ? map.Values : items)
                    Remember(item);
            return;
        }
        // Structs are left out because the value here is a boxed copy; they come back with the
        // field that holds them.
        if (type.Assembly != game || type.IsValueType || objects.ContainsKey(value))
            return;
        var fields = new List<(FieldInfo, object?)>();
        // Climbs the base classes one by one, because reflection doesn't return a base's private
        // fields for a derived type.
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | every))
                fields.Add((field, field.GetValue(value)));
        objects[value] = [.. fields];
        foreach (var (_, inner) in fields)
            Remember(inner);
    }

    static void Refill(IEnumerable collection, object[] items)
    {
        // The save writer gets ready on a thread of its own; what it reads never changes and must not be gone for a moment.
        if (collection.Cast<object>().SequenceEqual(items))
            return;
        switch (collection)
        {
            case Array array:
                Array.Copy(items, array, items.Length);
                break;
            case IDictionary map:
                map.Clear();
                // The key and value types differ from map to map, so the pair's members are looked
                // up at run time.
                foreach (dynamic pair in items)
                    map.Add(pair.Key, pair.Value);
                break;
            case IList list:
                list.Clear();
                foreach (var item in items)
                    list.Add(item);
                break;
            default:
                dynamic other = collection;
                other.Clear();
                break;
        }
    }
}
