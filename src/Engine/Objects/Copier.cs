/*
 * Copies a node tree in two passes. Copy first has MakeTwins clone the nodes and components, each
 * original remembering its twin, and only then runs the mending code on the new components, so a
 * reference may point anywhere in the tree. Build makes that code from the fields of a class, and
 * it hands each field to Mender or empties it. The lists of originals and plain twins are static
 * and serve one run at a time, so Copy must not run on two threads at once; Prepare's task leaves
 * them alone.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace BrickVolley.Engine;

/// <summary>
/// Makes deep copies of node trees. Objects are copied field by field as they are; what then needs care (lists,
/// references into the tree, handlers) is mended by code that is built once for each type.
/// </summary>
static class Copier
{
    internal delegate void Mend(object copy, int run);

    static readonly ConcurrentDictionary<Type, Mend?> menders = [];
    static readonly List<Component> originals = [];
    static readonly List<Node> originalNodes = [];
    /// <summary>
    /// Compares by reference, so two equal but separate objects keep separate clones.
    /// </summary>
    static readonly Dictionary<object, object> plainTwins = new(ReferenceEqualityComparer.Instance);
    static int runs;

    internal static Node Copy(Node root)
    {
        if (root.IsDestroyed)
            throw new InvalidOperationException($"\"{root.Name}\" is destroyed and can't be copied");
        // Stamped on each original as TwinRun; a twin counts only in the run that made it.
        var run = ++runs;
        Node copy;
        List<Component>? toTell = null;
        try
        {
            copy = MakeTwins(root, null, run);
            foreach (var original in originals)
            {
                var twin = (Component)original.Twin!;
                For(original.GetType())?.Invoke(twin, run);
                if ((twin.Uses & Component.Moments.Copied) != 0)
                    (toTell ??= []).Add(twin);
            }
        }
        finally
        {
            // Needed after a failure too, for example when a field's type is refused: otherwise
            // the originals would hold on to their twins and the next copy would begin with full
            // lists.
            foreach (var original in originals)
                original.Twin = null;
            foreach (var node in originalNodes)
                node.Twin = null;
            originals.Clear();
            originalNodes.Clear();
            plainTwins.Clear();
        }
        // Last, because these may copy something themselves.
        foreach (var twin in toTell ?? [])
            Tell(twin);
        return copy;
    }

    static void Tell(Component twin)
    {
        try
        {
            twin.CallCopied();
        }
        catch (Exception exception)
        {
            Life.Report(exception, twin, "OnCopied");
        }
    }

    static Node MakeTwins(Node original, Node? parent, int run)
    {
        var node = (Node)original.MakeTwin(run);
        originalNodes.Add(original);
        node.BecomeTwin(original, parent);
        foreach (var component in original.ComponentList)
        {
            // A reference to a component skipped here goes on pointing to the original, since that
            // has no twin in this run.
            if (component.IsDestroyed)
                continue;
            var twin = (Component)component.MakeTwin(run);
            // Until this call the clone still carries the original's host, flags, slots and list
            // of routines.
            twin.BecomeTwin(node);
            node.ComponentList.Add(twin);
            originals.Add(component);
        }
        foreach (var child in original.ChildList)
            if (!child.IsDestroyed)
                MakeTwins(child, node, run);
        return node;
    }

    /// <summary>The mending code of a class; null when copying its fields is all there is to do.</summary>
    internal static Mend? For(Type type) => menders.GetOrAdd(type, Build);

    /// <summary>Builds, on another thread, the mending code that the first copy of a tree would have to wait for.</summary>
    internal static void Prepare(Node root)
    {
        // Gathered on the caller's thread, because the tree may change while the task runs; the
        // task sees only types.
        var classes = root.Tree().SelectMany(static node => node.ComponentList).Select(static component => component.GetType()).ToHashSet();
        Task.Run(() =>
        {
            foreach (var type in classes)
                For(type);
        });
    }

    static Mend? Build(Type type)
    {
        var fields = FieldsToMend(type);
        if (fields.Count == 0)
            return null;
        // Owned by the class and with visibility checks off, so that the code can reach private
        // fields.
        var method = new DynamicMethod("Mend" + type.Name, null, [typeof(object), typeof(int)], type, skipVisibility: true);
        var code = method.GetILGenerator();
        foreach (var field in fields)
        {
            code.Emit(OpCodes.Ldarg_0);
            code.Emit(OpCodes.Castclass, type);
            EmitMend(code, field);
        }
        code.Emit(OpCodes.Ret);
        var mend = method.CreateDelegate<Mend>();
        // Compiles the code now instead of at its first call.
        RuntimeHelpers.PrepareDelegate(mend);
        return mend;
    }

    /// <summary>With the owner on the stack, mends one field in place.</summary>
    internal static void EmitMend(ILGenerator code, FieldInfo field)
    {
        // The address and not the value, since both ways below write to the field itself.
        code.Emit(OpCodes.Ldflda, field);
        if (IsLeftBehind(field))
        {
            code.Emit(OpCodes.Initobj, field.FieldType);
            return;
        }
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Call, typeof(Mender<>).MakeGenericType(field.FieldType)
            .GetMethod("Apply", BindingFlags.Static | BindingFlags.NonPublic)!);
    }

    internal static List<FieldInfo> FieldsToMend(Type type)
    {
        var found = new List<FieldInfo>();
        // Level by level, because reflection doesn't list a base class's private fields for its
        // subclass. Component's own fields are left out; BecomeTwin sees to those that must
        // change.
        for (var at = type; at is not null && at != typeof(Component) && at != typeof(object) && at != typeof(ValueType); at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (IsLeftBehind(field) || NeedsMending(field))
                    found.Add(field);
        return found;
    }

    /// <summary>
    /// Asked before NeedsMending, so a field marked [NotCopied] may have a type that would
    /// otherwise be refused. Delegates are dropped as well, or the copy would call the original's
    /// listeners.
    /// </summary>
    static bool IsLeftBehind(FieldInfo field) =>
        field.IsDefined(typeof(NotCopiedAttribute)) || field.FieldType.IsDefined(typeof(NotCopiedAttribute), true)
        || typeof(Delegate).IsAssignableFrom(field.FieldType);

    static bool NeedsMending(FieldInfo field)
    {
        try
        {
            // Reading the field runs Mender's static initializer. A refusal in there arrives
            // wrapped, hence GetBaseException for the message.
            return (bool)typeof(Mender<>).MakeGenericType(field.FieldType)
                .GetField("IsNeeded", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        }
        catch (Exception exception)
        {
            throw new NotSupportedException(
                $"{field.DeclaringType!.Name}.{field.Name} can't be copied: {exception.GetBaseException().Message}", exception);
        }
    }

    /// <summary>What a reference of unknown type should point to in the copy.</summary>
    internal static object Twin(object value, int run)
    {
        // An object outside the copied tree has no twin from this run and stays as it is.
        if (value is EngineObject known)
            return known.TwinRun == run && known.Twin is { } twin ? twin : value;
        if (!value.GetType().IsDefined(typeof(CopiedAttribute), true))
            return Menders.OwnCollection(value, run);
        if (!plainTwins.TryGetValue(value, out var plain))
        {
            // Remembered before it is mended, so that objects referring to each other in a circle
            // come to an end; two fields holding the same object also share one clone.
            plainTwins[value] = plain = PlainClone(value);
            For(value.GetType())?.Invoke(plain, run);
        }
        return plain;
    }

    static readonly Func<object, object> PlainClone = typeof(object)
        .GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();
}
