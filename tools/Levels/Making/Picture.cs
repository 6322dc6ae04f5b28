namespace BrickVolley.Levels;

/// <summary>
/// A drawing in letters: "." is free, "," too and draws what is thrown, y b g p r are bricks by colour, for the others see <see cref="Levels.Legend"/>, whose
/// lines may go before it. So may words, and an empty line after them: "mirror" adds the right half, "mirror odd" too,
/// with the last column as the middle; "round" cuts off corners, "roof" only upper ones; "join 2x2 3x1" makes larger
/// bricks of equal neighbours; "ask:C" wants whatever the letter C stands for collected, unless the plan asks for something.
/// "at:9" and "on:13" mean what they do in a plan, whose word goes first.
/// </summary>
sealed class Picture
{
    /// <summary>These turn round with the picture.</summary>
    const string pairs = "<>{}[]";

    public string Name { get; }

    public Board Board { get; }

    public Legend Legend { get; }

    public bool HasRoundTop { get; }

    public bool HasRoundBottom { get; }

    /// <summary>Sizes of larger bricks, in the order in which they are tried.</summary>
    public List<(int Columns, int Rows)> Joins { get; } = [];

    readonly char[] asked;

    /// <summary>What is to be collected when the plan says nothing. It follows the cast.</summary>
    public WinConditonType[] Asks => [.. asked.Select(letter => Legend.PartsOf(letter).First().Kind)
        .Select(static kind => kind.Holds?.Target ?? (kind.Collects == WinConditonType.None ? kind.ClearedFor : kind.Collects))];

    /// <summary>The level's row where it begins, and the columns of the field; 0 where the picture doesn't mind.</summary>
    public (int Bottom, int Columns) Place { get; }

    public Picture(string name, Drawing drawing)
    {
        var (words, lines) = (drawing.Words, drawing.Lines);
        Name = name;
        HasRoundBottom = words.Contains("round");
        HasRoundTop = HasRoundBottom || words.Contains("roof");
        asked = [.. words.Where(static word => word.StartsWith("ask:")).Select(static word => word[^1])];
        foreach (var word in words)
            if (word.Split('x') is [var columns, var rows] && int.TryParse(columns, out var width))
                Joins.Add((width, int.Parse(rows)));
        Place = (Wish("at:"), Wish("on:"));
        if (words.Contains("mirror"))
            lines = [.. lines.Select(line => line + string.Concat(line.Reverse().Skip(words.Contains("odd") ? 1 : 0).Select(Turned)))];
        if (lines.FirstOrDefault(line => line.Length != lines[0].Length) is { } odd)
            throw new FormatException($"{name}: the line \"{odd}\" has another length than the first");
        try
        {
            Legend = new(drawing.Legend);
        }
        catch (FormatException e)
        {
            throw new FormatException($"{name}: {e.Message}");
        }
        if (lines.SelectMany(static line => line).FirstOrDefault(letter => !Legend.Knows(letter)) is var strange and not '\0')
            throw new FormatException($"{name}: nothing is drawn with \"{strange}\"");
        Board = new Board(lines);

        int Wish(string about) => words.Where(word => word.StartsWith(about)).Select(word => int.Parse(word[about.Length..])).FirstOrDefault();
    }

    Picture(Picture other, Legend legend)
    {
        (Name, Board, Legend, Joins, asked) = (other.Name, other.Board, legend, other.Joins, other.asked);
        (HasRoundTop, HasRoundBottom, Place) = (other.HasRoundTop, other.HasRoundBottom, other.Place);
    }

    /// <summary>The same drawing with other kinds for some letters.</summary>
    public Picture With(IReadOnlyCollection<string> cast) => new(this, Legend.With(cast));

    public static Picture Read(string path) => new(Path.GetFileNameWithoutExtension(path), Drawing.Read(path));

    public static char Turned(char letter) => pairs.IndexOf(letter) is >= 0 and var at ? pairs[at ^ 1] : letter;
}
