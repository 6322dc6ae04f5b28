using System.Globalization;

namespace BrickVolley.Sounds;

/// <param name="Pitch">60 is the middle c.</param>
/// <param name="Force">0 to 1.</param>
record struct Note(double Start, double Length, int Pitch, double Force)
{
    /// <summary>Reads "c4", "f#5" or "bb3".</summary>
    internal static int PitchOf(string name)
    {
        var step = "c d ef g a b".IndexOf(name[0]);
        var sharp = name.Length == 3 ? name[1] switch { '#' => 1, 'b' => -1, _ => throw Unknown() } : 0;
        if (step < 0 || !int.TryParse(name[^1..], NumberStyles.None, CultureInfo.InvariantCulture, out var octave) || name.Length > 3)
            throw Unknown();
        return 12 * (octave + 1) + step + sharp;

        FormatException Unknown() => new($"\"{name}\" is no note");
    }
}
