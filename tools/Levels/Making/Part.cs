namespace BrickVolley.Levels;

/// <summary>What the letters of a drawing stand for, as the kinds of bricks say.</summary>
static class Part
{
    /// <summary>Kinds that differ only in their size share a letter: the largest come first.</summary>
    static readonly ILookup<char, (BrickKind Kind, BrickLetter Letter)> byLetter = BrickKind.All
        .OrderByDescending(static kind => kind.Columns * kind.Rows)
        .SelectMany(static kind => kind.Letters.Select(letter => (kind, letter))).ToLookup(static part => part.letter.Letter);

    public static bool Knows(char letter) => letter == Board.Free || Board.IsBrick(letter) || byLetter.Contains(letter);

    public static IEnumerable<BrickKind> KindsOf(char letter) => byLetter[letter].Select(static part => part.Kind);

    public static BrickLetter Of(char letter, BrickType kind) => byLetter[letter].First(part => part.Kind.Type == kind).Letter;
}
