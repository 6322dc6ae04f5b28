/*
 * Weighs up to three letters on either side of a place in a text against a language's model, which
 * is read from an embedded resource on first use and then kept, to tell whether a phrase starts
 * there.
 */
using System.Collections.Frozen;
using System.Text.Json;

namespace BrickVolley.Engine;

/// <summary>
/// Finds phrases in a language that writes no spaces: each piece of text around a place votes for or against
/// a break there.
/// </summary>
sealed class Phrases
{
    /// <summary>
    /// From counts from the place in question: -1 is the letter before it, 0 the one after, so BW2
    /// spans both. Votes has the same order.
    /// </summary>
    static readonly (string Group, int From, int Length)[] pieces =
    [
        ("UW1", -3, 1), ("UW2", -2, 1), ("UW3", -1, 1), ("UW4", 0, 1), ("UW5", 1, 1), ("UW6", 2, 1),
        ("BW1", -2, 2), ("BW2", -1, 2), ("BW3", 0, 2),
        ("TW1", -3, 3), ("TW2", -2, 3), ("TW3", -1, 3), ("TW4", 0, 3),
    ];

    static readonly Dictionary<string, Phrases> loaded = [];

    readonly FrozenDictionary<string, int>.AlternateLookup<ReadOnlySpan<char>>[] votes;
    readonly int sum;

    Phrases(Dictionary<string, Dictionary<string, int>> model)
    {
        // A group that the model lacks becomes an empty table and casts no votes.
        votes = [.. pieces.Select(piece =>
            model.GetValueOrDefault(piece.Group, []).ToFrozenDictionary().GetAlternateLookup<ReadOnlySpan<char>>())];
        sum = model.Values.Sum(static group => group.Values.Sum());
    }

    internal static Phrases Of(string language)
    {
        if (!loaded.TryGetValue(language, out var phrases))
        {
            using var file = typeof(Phrases).Assembly.GetManifestResourceStream($"Phrases/{language}.json")!;
            loaded[language] = phrases = new(JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, int>>>(file)!);
        }
        return phrases;
    }

    internal bool StartsAt(ReadOnlySpan<char> text, int at)
    {
        var score = 0;
        for (var i = 0; i < pieces.Length; i++)
        {
            var from = at + pieces[i].From;
            var length = pieces[i].Length;
            // Pieces that stick out of the text don't vote: at 1, UW1 would begin at -2.
            if (from >= 0 && from + length <= text.Length && votes[i].TryGetValue(text.Slice(from, length), out var vote))
                score += vote;
        }
        // More than half the sum, without rounding: of 101, 51 is enough and 50 isn't.
        return score * 2 > sum;
    }
}
