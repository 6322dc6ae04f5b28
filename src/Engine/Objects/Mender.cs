/*
 * Decides once for each type how a copied value gets content of its own, and keeps the answer as a
 * delegate in the static fields of Mender. Code built by Copier calls Apply on a field; Find has
 * chosen between looking up a twin, a container method of Menders, code built for a struct, and a
 * look at the run-time class. The container methods call Mender again for their elements, so a
 * list of arrays of nodes is mended down to the nodes. No delegate means that the plain field copy
 * is enough.
 */
using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>How a copied value of one type is made the copy's own.</summary>
static class Mender<T>
{
    delegate void Change(ref T value, int run);

    static readonly Change? change = Find();

    /// <summary>
    /// Must stand after change, because static fields are set in the order of the text.
    /// </summary>
    internal static readonly bool IsNeeded = change is not null;

    internal static void Apply(ref T value, int run)
    {
        if (value is not null)
            change?.Invoke(ref value, run);
    }

    static Change? Find()
    {
        var type = typeof(T);
        // Values without references are complete once copied, and strings and types can't be
        // altered through the copy.
        if (!RuntimeHelpers.IsReferenceOrContainsReferences<T>() || type == typeof(string) || type == typeof(Type))
            return null;
        if (typeof(EngineObject).IsAssignableFrom(type))
            return static (ref T value, int run) =>
            {
                // A twin is a MemberwiseClone and so has the original's class, which is why the
                // unchecked cast holds. Without a twin from this run the reference stays as it is.
                var known = Unsafe.As<T, EngineObject>(ref value);
                if (known.TwinRun == run && known.Twin is { } twin)
                    value = Unsafe.As<EngineObject, T>(ref twin);
            };
        if (type.IsArray)
            return Make(nameof(Menders.Array), type, type.GetElementType()!);
        if (type.IsGenericType && Menders.ForContainer(type.GetGenericTypeDefinition()) is { } name)
            return Make(name, type.GetGenericArguments());
        if (type.IsValueType)
            return ForStruct(type);
        // An interface or a base class may hold a component; a class of our own may ask for copies.
        if (type.IsInterface || type == typeof(object) || type.IsDefined(typeof(CopiedAttribute), true))
            return static (ref T value, int run) => value = (T)Copier.Twin(value!, run);
        // Throws for a collection that has no method here; another class gets no delegate and is
        // shared.
        Menders.Refuse(type);
        return null;
    }

    static Change Make(string method, params Type[] arguments)
    {
        // Found by name alone, so these methods of Menders must not be overloaded, and each must
        // take what Change takes: the value by ref and the run.
        var change = typeof(Menders).GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(arguments).CreateDelegate<Change>();
        RuntimeHelpers.PrepareDelegate(change);
        return change;
    }

    static Change? ForStruct(Type type)
    {
        // Of a struct with an int and a Node, only the Node gets code.
        var fields = Copier.FieldsToMend(type);
        if (fields.Count == 0)
            return null;
        var method = new DynamicMethod("Mend" + type.Name, null, [type.MakeByRefType(), typeof(int)], type, skipVisibility: true);
        var code = method.GetILGenerator();
        foreach (var field in fields)
        {
            code.Emit(OpCodes.Ldarg_0);
            Copier.EmitMend(code, field);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Change>();
    }
}

/// <summary>Containers: a new one with the same content, each element mended.</summary>
static class Menders
{
    /// <summary>
    /// Kept by run-time class; a null entry means that the value is shared. It is an ordinary
    /// Dictionary, so only the copying thread may use it.
    /// </summary>
    static readonly Dictionary<Type, Func<object, int, object>?> owners = [];

    internal static string? ForContainer(Type definition) =>
        definition == typeof(List<>) ? nameof(List)
        : definition == typeof(Dictionary<,>) ? nameof(Dictionary)
        : definition == typeof(HashSet<>) ? nameof(Set)
        : definition == typeof(Queue<>) ? nameof(Queue)
        : definition == typeof(Stack<>) ? nameof(Stack)
        : null;

    /// <summary>Original and copy would share its content, which nobody expects of a collection.</summary>
    internal static void Refuse(Type type)
    {
        // PriorityQueue is recognised by its name, because it doesn't implement ICollection.
        if (type.Namespace is "System.Collections" or "System.Collections.Generic" or "System.Collections.ObjectModel"
                or "System.Collections.Concurrent"
            && (typeof(ICollection).IsAssignableFrom(type) || type.Name == typeof(PriorityQueue<,>).Name))
            throw new NotSupportedException(
                $"a {type.Name} would be shared; take an array, List, Dictionary, HashSet, Queue or Stack, or mark it [NotCopied]");
    }

    /// <summary>A collection that is known only as an interface or an object; anything else stays as it is.</summary>
    internal static object OwnCollection(object value, int run)
    {
        var type = value.GetType();
        if (!owners.TryGetValue(type, out var own))
            owners[type] = own = FindOwner(type);
        return own is null ? value : own(value, run);
    }

    static Func<object, int, object>? FindOwner(Type type)
    {
        var (method, argument) =
            type.IsArray || type.IsGenericType && ForContainer(type.GetGenericTypeDefinition()) is not null ? (nameof(OwnKnown), type)
            // What the compiler makes of [a, b] for an IReadOnlyList.
            : type.Namespace is null && type.GetInterface(typeof(IReadOnlyList<>).Name) is { } list
                ? (nameof(OwnFixed), list.GetGenericArguments()[0])
            : default;
        if (method is null)
        {
            Refuse(type);
            return null;
        }
        return typeof(Menders).GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(argument).CreateDelegate<Func<object, int, object>>();
    }

    static object OwnKnown<T>(object value, int run) => Own((T)value, run)!;

    static object OwnFixed<T>(object value, int run)
    {
        // With nothing to mend, the read-only list can be shared. Otherwise an array takes its
        // place, which is an IReadOnlyList as well.
        if (!Mender<T>.IsNeeded)
            return value;
        var values = ((IReadOnlyList<T>)value).ToArray();
        Each(values.AsSpan(), run);
        return values;
    }

    /// <summary>Of any number of dimensions.</summary>
    internal static void Array<TArray, T>(ref TArray value, int run) where TArray : class
    {
        var array = Unsafe.As<Array>(value);
        // An empty array has no element that could be changed, so both may keep it.
        if (array.Length == 0)
            return;
        array = (Array)array.Clone();
        // One flat span over all elements, so a 2 by 3 array is mended as 6 values in a row.
        Each(MemoryMarshal.CreateSpan(ref Unsafe.As<byte, T>(ref MemoryMarshal.GetArrayDataReference(array)), array.Length), run);
        value = Unsafe.As<TArray>(array);
    }

    /// <summary>
    /// Two fields that hold the same list get a list each, since only [Copied] objects and engine
    /// objects have remembered twins.
    /// </summary>
    internal static void List<T>(ref List<T> list, int run)
    {
        // Handlers are left behind.
        list = typeof(Delegate).IsAssignableFrom(typeof(T)) ? [] : new List<T>(list);
        // Mended in the list's own storage, which the span shows only as long as the list doesn't
        // change its size.
        Each(CollectionsMarshal.AsSpan(list), run);
    }

    internal static void Dictionary<TKey, TValue>(ref Dictionary<TKey, TValue> map, int run) where TKey : notnull
    {
        if (!Mender<TKey>.IsNeeded && !Mender<TValue>.IsNeeded)
        {
            map = new Dictionary<TKey, TValue>(map, map.Comparer);
            return;
        }
        // Filled entry by entry, because a key replaced by its twin may have another hash; the
        // same goes for Set.
        var copy = new Dictionary<TKey, TValue>(map.Count, map.Comparer);
        foreach (var (key, value) in map)
            copy[Own(key, run)] = Own(value, run);
        map = copy;
    }

    internal static void Set<T>(ref HashSet<T> set, int run)
    {
        var copy = new HashSet<T>(set.Count, set.Comparer);
        foreach (var value in set)
            copy.Add(Own(value, run));
        set = copy;
    }

    internal static void Queue<T>(ref Queue<T> queue, int run)
    {
        // A queue is read from oldest to newest, so the order is kept.
        var copy = new Queue<T>(queue.Count);
        foreach (var value in queue)
            copy.Enqueue(Own(value, run));
        queue = copy;
    }

    internal static void Stack<T>(ref Stack<T> stack, int run)
    {
        var values = stack.ToArray();
        // ToArray gives the top first, but the constructor pushes from the front. After pushing 1,
        // 2, 3 the array is 3, 2, 1; reversed, it puts 3 on top again.
        values.AsSpan().Reverse();
        Each(values.AsSpan(), run);
        stack = new Stack<T>(values);
    }

    static void Each<T>(Span<T> values, int run)
    {
        if (!Mender<T>.IsNeeded)
            return;
        // By ref, so that the mended value lands in the array or list and not in a loop variable.
        foreach (ref var value in values)
            Mender<T>.Apply(ref value, run);
    }

    /// <summary>
    /// For values that can't be passed by ref where they lie, such as keys: the parameter is mended
    /// and handed back.
    /// </summary>
    static T Own<T>(T value, int run)
    {
        Mender<T>.Apply(ref value, run);
        return value;
    }
}
