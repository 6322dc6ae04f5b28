using System.Collections.Concurrent;
using System.Reflection;

namespace BrickVolley.Engine;

public partial class Node
{
    /// <summary>
    /// Calls the method of that name, private ones included, on every component of this node. With
    /// <paramref name="required"/>, a message that nobody takes is an error in the log.
    /// </summary>
    public void Send(string method, bool required = false) => Send(method, null, 0, required);

    /// <summary>As above with one argument; methods without a parameter take the message too.</summary>
    public void Send(string method, object? argument, bool required = false) => Send(method, argument, 1, required);

    /// <summary>Some component here has a method for that message, with so many arguments or less.</summary>
    public bool Takes(string method, int arguments = 1) =>
        ComponentList.Exists(component => Messages.Find(component.GetType(), method, arguments) is not null);

    void Send(string method, object? argument, int arguments, bool required)
    {
        var taken = false;
        for (var i = 0; i < ComponentList.Count; i++)
        {
            var component = ComponentList[i];
            if (component.IsDestroyed || Messages.Find(component.GetType(), method, arguments) is not { } handler)
                continue;
            taken = true;
            handler.Call(component, argument);
        }
        if (required && !taken && !IsDestroyed)
            Log.Error($"\"{Path}\": nobody takes the message \"{method}\"");
    }
}

/// <summary>Methods found by name, once for each type.</summary>
static class Messages
{
    internal sealed class Handler(MethodInfo method)
    {
        readonly MethodInvoker invoker = MethodInvoker.Create(method);
        readonly bool takesArgument = method.GetParameters().Length == 1;

        internal void Call(Component component, object? argument = null)
        {
            try
            {
                if (takesArgument)
                    invoker.Invoke(component, argument);
                else
                    invoker.Invoke(component);
            }
            catch (Exception exception)
            {
                Life.Report(exception is TargetInvocationException { InnerException: { } inner } ? inner : exception,
                    component, method.Name);
            }
        }
    }

    static readonly ConcurrentDictionary<(Type, string, int), Handler?> handlers = new();

    internal static Handler? Find(Type type, string name, int arguments) =>
        handlers.GetOrAdd((type, name, arguments), static key => Search(key.Item1, key.Item2, key.Item3));

    static Handler? Search(Type type, string name, int arguments)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var wanted = arguments; wanted >= 0; wanted--)
            for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
                foreach (var method in at.GetMethods(own))
                    if (method.Name == name && !method.IsGenericMethod && method.GetParameters().Length == wanted)
                        return new Handler(method);
        return null;
    }
}
