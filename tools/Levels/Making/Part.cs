namespace BrickVolley.Levels;

/// <summary>What the letters of a drawing stand for, as the kinds of bricks say.</summary>
static class Part
{
    static readonly Dictionary<char, (BrickKind Kind, BrickLetter Letter)> byLetter = BrickKind.All
        .SelectMany(static kind => kind.Letters.Select(letter => (kind, letter))).ToDictionary(static part => part.letter.Letter);

    public static bool Knows(char letter) => letter == Board.Free || Board.IsBrick(letter) || byLetter.ContainsKey(letter);

    public static (BrickKind Kind, BrickLetter Letter) Of(char letter) => byLetter[letter];
}
