namespace BrickVolley.Engine;

/// <summary>
/// A typeface with others behind it: a letter that the first lacks is taken from the next that has it.
/// </summary>
public sealed class Font
{
    /// <summary>Lengths of a font are told for letters of this size.</summary>
    public int PointSize => 100;

    public string Name { get; }

    public float LineHeight { get; } = 120;

    /// <summary>A font of one file.</summary>
    public Font(string name, byte[] file)
    {
        Name = name;
    }

    /// <summary>A chain of fonts under a name of its own; the first one gives the line height.</summary>
    public Font(string name, Font first, params ReadOnlySpan<Font> then)
    {
        Name = name;
    }

    /// <summary>For labels that name none.</summary>
    public static Font? Default { get; set; }
}
