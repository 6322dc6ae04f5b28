namespace BrickVolley;

/// <summary>
/// Calls one bridge object of the phone. Whatever goes wrong there ends in the log, and the game goes on with the
/// answer of a service that isn't available: false, 0 or nothing.
/// </summary>
public sealed class CallMgrAndroid
{
    /// <summary>Hands out the bridge objects.</summary>
    public static INativeObject? currentActivityJO;

    readonly string className;
    readonly INativeObject? jo;

    public CallMgrAndroid(string className)
    {
        this.className = className;
        jo = Invoke<INativeObject>(currentActivityJO, "get" + className, []);
    }

    public void Call(string methodName, params IReadOnlyList<string> args) => Call<object>(methodName, args);

    public T? Call<T>(string methodName, params IReadOnlyList<string> args)
    {
        if (jo is not null)
            return Invoke<T>(jo, methodName, args);
        Log.Error($"{className} init failed: {methodName} isn't called");
        return default;
    }

    internal static T? Invoke<T>(INativeObject? target, string method, IReadOnlyList<string> args)
    {
        try
        {
            return target?.Invoke(method, args) is { } result ? (T)result : default;
        }
        catch (Exception exception)
        {
            Log.Error("Call android failed: " + exception.Message);
            return default;
        }
    }
}
