namespace BrickVolley.Engine;

/// <summary>Calls the game's code so that its errors end in the log.</summary>
static class Guard
{
    internal static void Call(Action? call, string what)
    {
        try
        {
            call?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, what);
        }
    }

    /// <summary>As above, for what a component tells its listeners.</summary>
    internal static void Call<T>(Action<T>? call, T argument, Component teller, string what)
    {
        try
        {
            call?.Invoke(argument);
        }
        catch (Exception exception)
        {
            Life.Report(exception, teller, what);
        }
    }

    internal static void Call<T>(Action<T>? call, T argument, string what)
    {
        try
        {
            call?.Invoke(argument);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, what);
        }
    }
}
