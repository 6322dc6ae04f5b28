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
