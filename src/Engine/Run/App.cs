namespace BrickVolley.Engine;

/// <summary>The program as the system sees it.</summary>
public static class App
{
    /// <summary>The window was minimised or restored.</summary>
    public static event Action<bool>? FocusChanged;

    /// <summary>Another window came to the front, or this one did.</summary>
    public static event Action<bool>? ActivationChanged;

    /// <summary>The last call before the program ends. Who listens longest hears it last, and finds what the others still did.</summary>
    public static event Action? Closing;

    public static bool HasFocus { get; private set; } = true;

    public static bool WantsToQuit { get; private set; }

    public static string Version { get; set; } = "1.0.0";

    /// <summary>Pictures, sounds and texts that came with the game.</summary>
    public static string AssetFolder { get; set; } = "assets";

    /// <summary>This player's own folder; the host makes it.</summary>
    public static string DataFolder { get; set; } = "";

    /// <summary>Why the program can't go on.</summary>
    internal static string? Trouble { get; private set; }

    public static void Quit() => WantsToQuit = true;

    /// <summary>Ends the program and says why in a box of the system, for when the game can't show anything itself.</summary>
    public static void GiveUp(string why)
    {
        Log.Error(why);
        Trouble ??= why;
        Quit();
    }

    internal static void SetFocus(bool has)
    {
        if (HasFocus == has)
            return;
        HasFocus = has;
        Audio.Hold(!has);
        Tell(FocusChanged, has);
    }

    internal static void SetActivation(bool active) => Tell(ActivationChanged, active);

    internal static void Close()
    {
        foreach (var listener in Closing?.GetInvocationList().Reverse() ?? [])
            Guard.Call((Action)listener, "The game's end");
    }

    internal static void Reset()
    {
        FocusChanged = null;
        ActivationChanged = null;
        Closing = null;
        HasFocus = true;
        WantsToQuit = false;
        Trouble = null;
    }

    static void Tell(Action<bool>? listeners, bool value)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
            Guard.Call(() => ((Action<bool>)listener)(value), "A change of focus");
    }
}
