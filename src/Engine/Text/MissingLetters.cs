using System.Text;

namespace BrickVolley.Engine;

/// <summary>Says once for each letter that no font has it, and which text wanted it first.</summary>
static class MissingLetters
{
    static readonly HashSet<Rune> told = [];

    internal static void Report(ShapedText text, Component component)
    {
        foreach (var letter in text.Missing.EnumerateRunes())
            if (told.Add(letter))
                Log.Warning($"The font \"{text.Font.Name}\" has no \"{letter}\" (U+{letter.Value:X4}), wanted by {component}");
    }
}
