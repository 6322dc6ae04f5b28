/*
 * Turns the words that songs and effects are written in into numbers for notes. Number looks up
 * the instrument, and its result goes into Pitch, which reads a drum's name for Drums and a note
 * such as "c4" for everything else. An instrument or drum that isn't in the tables throws a
 * FormatException, and capitals matter.
 */
namespace BrickVolley.Sounds;

/// <summary>The numbers that instruments have in every sound font.</summary>
static class Instrument
{
    /// <summary>
    /// Lies below the table's other numbers, which start at 0, so that Pitch can tell drums apart
    /// by this value alone.
    /// </summary>
    internal const int Drums = -1;

    static readonly Dictionary<string, int> numbers = new()
    {
        ["piano"] = 0, ["celesta"] = 8, ["glockenspiel"] = 9, ["musicbox"] = 10, ["vibraphone"] = 11, ["marimba"] = 12,
        ["xylophone"] = 13, ["bells"] = 14, ["dulcimer"] = 15, ["accordion"] = 21, ["guitar"] = 24, ["steelguitar"] = 25, ["bass"] = 32,
        ["pluckedbass"] = 33, ["fiddle"] = 40, ["cello"] = 42, ["pizzicato"] = 45, ["harp"] = 46, ["timpani"] = 47, ["strings"] = 48,
        ["slowstrings"] = 49, ["choir"] = 52, ["trumpet"] = 56, ["trombone"] = 57, ["tuba"] = 58, ["horn"] = 60, ["bassoon"] = 70,
        ["clarinet"] = 71, ["piccolo"] = 72, ["flute"] = 73, ["recorder"] = 74, ["panflute"] = 75, ["whistle"] = 78, ["ocarina"] = 79,
        ["pad"] = 89, ["banjo"] = 105, ["kalimba"] = 108, ["steeldrums"] = 114, ["woodblock"] = 115, ["taiko"] = 116, ["drums"] = Drums,
    };

    /// <summary>Drums have names instead of pitches.</summary>
    static readonly Dictionary<string, int> drums = new()
    {
        ["kick"] = 36, ["stick"] = 37, ["snare"] = 38, ["clap"] = 39, ["hat"] = 42, ["pedal"] = 44, ["open"] = 46, ["tambourine"] = 54, ["bongo"] = 60,
        ["lowbongo"] = 61, ["conga"] = 63, ["lowconga"] = 64, ["cabasa"] = 69, ["shaker"] = 70, ["wood"] = 76, ["lowwood"] = 77, ["triangle"] = 81,
    };

    internal static int Number(string name) =>
        numbers.TryGetValue(name, out var number) ? number : throw new FormatException($"No instrument is called \"{name}\"");

    /// <summary>
    /// "kick" gives 36 for Drums; with the piano it goes to Note.PitchOf, which refuses it.
    /// </summary>
    internal static int Pitch(int instrument, string name) => instrument != Drums ? Note.PitchOf(name)
        : drums.TryGetValue(name, out var pitch) ? pitch : throw new FormatException($"No drum is called \"{name}\"");
}
