namespace BrickVolley.Engine;

/// <summary>Runs the game in a window until it is closed.</summary>
public static class WindowHost
{
    /// <param name="start">Makes the first nodes; called once the window is open.</param>
    public static void Run(HostSettings settings, Action start) => throw new NotImplementedException();
}
