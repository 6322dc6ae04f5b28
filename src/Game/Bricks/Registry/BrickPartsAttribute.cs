using System.Reflection;

namespace BrickVolley;

/// <summary>
/// On a static method of a kind's component that takes a <see cref="BrickTemplate"/>: it adds what these kinds have
/// beyond their row in the table.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BrickPartsAttribute(params BrickType[] kinds) : Attribute
{
    static readonly Dictionary<BrickType, Action<BrickTemplate>> all = Find();

    public static Action<BrickTemplate>? Of(BrickType kind) => all.GetValueOrDefault(kind);

    static Dictionary<BrickType, Action<BrickTemplate>> Find()
    {
        var found = new Dictionary<BrickType, Action<BrickTemplate>>();
        foreach (var type in typeof(BrickPartsAttribute).Assembly.GetTypes())
            if (typeof(Component).IsAssignableFrom(type))
                foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                    foreach (var kind in method.GetCustomAttribute<BrickPartsAttribute>()?.Kinds ?? [])
                        found.Add(kind, method.CreateDelegate<Action<BrickTemplate>>());
        return found;
    }

    BrickType[] Kinds => kinds;
}
