namespace BrickVolley.Engine;

/// <summary>The layers that pictures lie on, back to front.</summary>
public static class SortingLayers
{
    static string[] names = ["default"];

    public static IReadOnlyList<string> Names => names;

    /// <summary>From this layer on, the camera for canvases sees everything: effects that fly over screens.</summary>
    internal static int FirstOfScreens { get; private set; } = int.MaxValue;

    public static void Define(params string[] backToFront) => Define(backToFront, []);

    /// <param name="world">Seen by the main camera unless they are on a canvas.</param>
    /// <param name="screens">In front of all that; seen by the camera for canvases.</param>
    public static void Define(string[] world, string[] screens)
    {
        names = [.. world, .. screens];
        FirstOfScreens = screens.Length > 0 ? world.Length : int.MaxValue;
    }

    internal static int Of(string name)
    {
        var layer = Array.IndexOf(names, name);
        return layer >= 0 ? layer : throw new ArgumentException($"No sorting layer is called \"{name}\"");
    }
}
