using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace BrickVolley.Engine;

/// <summary>
/// A typeface with others behind it: a letter that the first lacks is taken from the next that has it.
/// </summary>
public sealed class Font
{
    const int MostLines = 4000;

    static bool saidNone;

    readonly Face[] faces;
    readonly Dictionary<(string, float), ShapedText> lines = [];
    ShapedText? ellipsis;

    /// <summary>A chain of fonts under a name of its own.</summary>
    public Font(string name, Font first, params ReadOnlySpan<Font> then) : this(name, Join(first, then)) { }

    Font(string name, Face[] faces)
    {
        Name = name;
        this.faces = faces;
        LineHeight = faces[0].LineHeight * PointSize;
    }

    /// <summary>For texts that name none.</summary>
    public static Font? Default { get; set; }

    public string Name { get; }

    /// <summary>The size of letters for which a font's lengths are told.</summary>
    public int PointSize => 100;

    /// <summary>From one line to the next; the first file's own unless set.</summary>
    public float LineHeight { get; init; }

    internal float CapHeight => faces[0].CapHeight;

    internal ShapedText Ellipsis => ellipsis ??= new ShapedText(this, "…", TextOptions.None, 0);

    /// <summary>The same letters drawn heavier, for a face that has no bold form.</summary>
    /// <param name="by">How much wider each stroke gets, in hundredths of the size.</param>
    public Font Bolder(float by) => new(Name, [.. faces.Select(face => new Face(face, by / 100))]) { LineHeight = LineHeight };

    internal static Font? Read(string path) =>
        File.Exists(path) ? new Font(Path.GetFileNameWithoutExtension(path), [new Face(path)]) : null;

    /// <summary>The component's own font or the default one; without any, that is said once.</summary>
    internal static Font? For(Component component, Font? own)
    {
        if ((own ?? Default) is { } font)
            return font;
        if (!saidNone)
            Log.Warning($"{component} names no font and Font.Default isn't set, so there is no text");
        saidNone = true;
        return null;
    }

    /// <summary>A short plain text, such as a number; the same one is worked out only once.</summary>
    internal ShapedText Line(string text, float letterSpacing)
    {
        if (lines.Count >= MostLines)
            lines.Clear();
        ref var line = ref CollectionsMarshal.GetValueRefOrAddDefault(lines, (text, letterSpacing), out _);
        return line ??= new ShapedText(this, text, TextOptions.None, letterSpacing);
    }

    /// <summary>Who draws a letter: marks stay with the letter before them if its face has them.</summary>
    internal Face FaceFor(int letter, Face? before)
    {
        if (before is not null && IsAttached(letter) && before.Has(letter))
            return before;
        foreach (var face in faces)
            if (face.Has(letter))
                return face;
        return before ?? faces[0];
    }

    static bool IsAttached(int letter) => Rune.IsValid(letter) && Rune.GetUnicodeCategory(new Rune(letter))
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpaceSeparator or UnicodeCategory.Format;

    static Face[] Join(Font first, ReadOnlySpan<Font> then)
    {
        var all = new List<Face>(first.faces);
        foreach (var font in then)
            all.AddRange(font.faces);
        return [.. all];
    }
}
