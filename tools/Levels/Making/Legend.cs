using System.Globalization;

namespace BrickVolley.Levels;

/// <summary>A kind of brick as a drawing wants it.</summary>
/// <param name="Entries">What the level's file says of it beyond hit points and status.</param>
/// <param name="To">The letter of what it belongs to: the nearest one is meant. '\0' when the kind finds that by itself.</param>
sealed record Part(BrickKind Kind, BrickLetter Letter, IReadOnlyList<(CellUnitDataType Type, int Value)> Entries, char To = '\0');

/// <summary>
/// What the letters of a drawing stand for. Kinds bring letters of their own; lines such as these say more, or something
/// else: "a Campass 40 status 2", "k BrickKey 5 to L", "T Toast =999", "c Cake 10 CAKE_HP1 0", "&amp; Normal?x1 =999" for all lengths. Hit points are measured by
/// the strongest plain brick, which has 50; after "=" they are the same in each level.
/// </summary>
sealed class Legend
{
    const float strongest = 50;

    /// <summary>Kinds that differ only in their size share a letter: the largest come first.</summary>
    static readonly ILookup<char, Part> common = Sort(BrickKind.All);

    readonly List<Part> own = [];

    internal static ILookup<char, Part> Sort(IEnumerable<BrickKind> kinds)
    {
        Part[] parts = [.. kinds.SelectMany(static kind => kind.Letters.Select(letter => new Part(kind, letter, []))).OrderByDescending(Cells)];
        foreach (var same in parts.GroupBy(static part => (part.Letter.Letter, part.Kind.Size)))
            if (same.Count() > 1 || IsTaken(same.Key.Letter))
                throw new FormatException($"\"{same.Key.Letter}\" is taken, so it can't draw {string.Join(" and ", same.Select(static part => part.Kind.Type))}. "
                    + $"Free for bricks of that size: {FreeFor(same.Key.Size)}");
        return parts.ToLookup(static part => part.Letter.Letter);

        string FreeFor((int, int) size) => string.Join(' ', Enumerable.Range('!', '~' - '!' + 1).Select(static code => (char)code)
            .Where(letter => !IsTaken(letter) && !parts.Any(part => part.Letter.Letter == letter && part.Kind.Size == size)));
    }

    /// <summary>By what isn't a kind of its own.</summary>
    static bool IsTaken(char letter) => letter is Board.Free or Board.Landing || Board.IsBrick(letter);

    static int Cells(Part part) => part.Kind.Columns * part.Kind.Rows;

    public static bool IsLine(string line) => line.Length > 2 && line[1] == ' ' && char.IsAsciiLetterUpper(line[2]);

    public Legend() { }

    public Legend(IEnumerable<string> lines) => own = [.. lines.SelectMany(OfAllLengths).Select(Read).OrderByDescending(Cells)];

    /// <summary>The same with other kinds for some letters, for another cast on the same board.</summary>
    public Legend With(IReadOnlyCollection<string> lines)
    {
        var changed = new Legend(lines);
        changed.own.AddRange(own.Where(part => !changed.own.Exists(other => other.Letter.Letter == part.Letter.Letter)));
        return changed;
    }

    /// <summary>Plain bricks are drawn by colour, if the drawing doesn't need the letter for something else.</summary>
    public bool IsPlain(char letter) => Board.IsBrick(letter) && !own.Exists(part => part.Letter.Letter == letter);

    public bool Knows(char letter) => IsTaken(letter) || PartsOf(letter).Any();

    public IEnumerable<Part> PartsOf(char letter) =>
        own.Where(part => part.Letter.Letter == letter) is var found && found.Any() ? found : common[letter];

    static IEnumerable<string> OfAllLengths(string line) =>
        line[1..].Contains('?') ? Enumerable.Range(2, 6).Select(length => line[0] + line[1..].Replace("?", length.ToString(CultureInfo.InvariantCulture))) : [line];

    static Part Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!Enum.TryParse<BrickType>(words[1], out var type) || type == BrickType.Ice)
            throw new FormatException($"\"{line}\": no brick is called \"{words[1]}\"");
        var kind = BrickKind.Of(type);
        // Plain bricks have letters of their own only where they are frozen.
        var usual = (Likeness.IsPlain(kind) ? null : kind.Letters.FirstOrDefault()) ?? new BrickLetter(words[0][0], kind.Is(BrickTraits.Numbered) ? 0.5f : 0);
        var letter = usual with { Letter = words[0][0] };
        var (entries, to) = (new List<(CellUnitDataType, int)>(), '\0');
        var at = 2;
        if (at < words.Length && (char.IsAsciiDigit(words[at][0]) || words[at][0] == '='))
            letter = WithHits(letter, kind, words[at++]);
        for (; at + 1 < words.Length; at += 2)
            if (words[at] == "status")
                letter = letter with { Status = int.Parse(words[at + 1], CultureInfo.InvariantCulture) };
            else if (words[at] == "to")
                to = words[at + 1][0];
            else if (Enum.TryParse<CellUnitDataType>(words[at], out var entry))
                entries.Add((entry, int.Parse(words[at + 1], CultureInfo.InvariantCulture)));
            else
                throw new FormatException($"\"{line}\": nobody knows what \"{words[at]}\" is");
        return at == words.Length ? new(kind, letter, entries, to) : throw new FormatException($"\"{line}\": \"{words[at]}\" needs a number");
    }

    /// <summary>Kinds that lose a layer at a time count hits, not strength.</summary>
    static BrickLetter WithHits(BrickLetter letter, BrickKind kind, string said)
    {
        var number = int.Parse(said.TrimStart('='), CultureInfo.InvariantCulture);
        return said[0] == '=' || kind.Is(BrickTraits.InLayers) || kind.Is(BrickTraits.FixedHits)
            ? letter with { Strength = 0, Hits = number }
            : letter with { Strength = number / strongest };
    }
}
