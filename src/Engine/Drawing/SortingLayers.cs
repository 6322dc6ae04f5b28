namespace BrickVolley.Engine;

/// <summary>The layers that pictures lie on, back to front.</summary>
public static class SortingLayers
{
    static string[] names = ["default"];

    public static IReadOnlyList<string> Names => names;

    public static void Define(params string[] backToFront) => names = backToFront;

    internal static int Of(string name)
    {
        var layer = Array.IndexOf(names, name);
        return layer >= 0 ? layer : throw new ArgumentException($"No sorting layer is called \"{name}\"");
    }
}
