/*
 * Turns the name of a chord into pitch classes from 0 to 11 and then finds its notes upwards from
 * a given pitch. The constructor takes the name apart once; Tone answers with "r" for the bass,
 * "f" for the fifth or a number for the nth tone, all through Above. Octaves play no part until
 * Tone is given a starting pitch.
 */
namespace BrickVolley.Sounds;

/// <summary>Reads "C", "Am7", "Fmaj7", "Gsus4" or "C/E".</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["add9"] = [0, 2, 4, 7], ["sus4"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["9"] = [0, 2, 4, 7, 10], ["7sus4"] = [0, 5, 7, 10],
    };

    /// <summary>
    /// Both are pitch classes. The bass is the root unless a note follows a slash, and it is not
    /// added to the tones.
    /// </summary>
    readonly int root, bass;
    readonly HashSet<int> tones;

    internal Chord(string name)
    {
        var halves = name.Split('/');
        // A sharp or flat belongs to the root: "F#m7" has two letters of root and the kind "m7",
        // while "Am7" has one and the same kind.
        var letters = halves[0].Length > 1 && halves[0][1] is '#' or 'b' ? 2 : 1;
        root = Note.PitchOf(halves[0][..letters].ToLowerInvariant() + "0") % 12;
        bass = halves.Length > 1 ? Note.PitchOf(halves[1].ToLowerInvariant() + "0") % 12 : root;
        if (!kinds.TryGetValue(halves[0][letters..], out var kind))
            throw new FormatException($"\"{name}\" is no chord");
        tones = [.. kind.Select(step => (root + step) % 12)];
    }

    /// <summary>Null for what is no tone of a chord.</summary>
    internal int? Tone(string name, int from)
    {
        if (name == "r")
            return Above(from, pitch => pitch % 12 == bass);
        // First the bass at or above the start, then the root's fifth above that. For "C/E" with c
        // at 60 this goes from 60 to e at 64 and on to g at 67.
        if (name == "f")
            return Above(Above(from, pitch => pitch % 12 == bass), pitch => pitch % 12 == (root + 7) % 12);
        if (!int.TryParse(name, out var number))
            return null;
        // Starts one below, so that the start itself can be the first tone. With the tones 0, 4
        // and 7 and a start of 60, number 3 goes over 60 and 64 to 67.
        var at = from - 1;
        for (; number > 0; number--)
            at = Above(at + 1, pitch => tones.Contains(pitch % 12));
        return at;
    }

    /// <summary>
    /// The start itself counts. The callers test only pitch % 12, so from 0 upwards a fit is at
    /// most 11 steps away.
    /// </summary>
    static int Above(int from, Func<int, bool> fits)
    {
        while (!fits(from))
            from++;
        return from;
    }
}
