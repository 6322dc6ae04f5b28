namespace BrickVolley.Levels;

/// <summary>
/// A drawing in letters: "." is free, y b g p r are bricks by colour, anything else stands in <see cref="Part"/>. A line
/// of words and an empty line may go before it: "mirror" adds the right half, "mirror odd" too, with the last column as
/// the middle; "round" cuts off corners, "roof" only upper ones; "join 2x2 3x1" makes larger bricks of equal neighbours.
/// </summary>
sealed class Picture
{
    public string Name { get; }

    public Board Board { get; }

    public bool HasRoundTop { get; }

    public bool HasRoundBottom { get; }

    /// <summary>Sizes of larger bricks, in the order in which they are tried.</summary>
    public List<(int Columns, int Rows)> Joins { get; } = [];

    Picture(string name, string[] words, IReadOnlyList<string> lines)
    {
        Name = name;
        HasRoundBottom = words.Contains("round");
        HasRoundTop = HasRoundBottom || words.Contains("roof");
        foreach (var word in words)
            if (word.Split('x') is [var columns, var rows] && int.TryParse(columns, out var width))
                Joins.Add((width, int.Parse(rows)));
        if (words.Contains("mirror"))
            lines = [.. lines.Select(line => line + string.Concat(line.Reverse().Skip(words.Contains("odd") ? 1 : 0)))];
        if (lines.FirstOrDefault(line => line.Length != lines[0].Length) is { } odd)
            throw new FormatException($"{name}: the line \"{odd}\" has another length than the first");
        if (lines.SelectMany(static line => line).FirstOrDefault(static letter => !Part.Knows(letter)) is var strange and not '\0')
            throw new FormatException($"{name}: nothing is drawn with \"{strange}\"");
        Board = new Board(lines);
    }

    public static Picture Read(string path)
    {
        var (words, lines) = Drawing.Read(path);
        return new(Path.GetFileNameWithoutExtension(path), words, lines);
    }
}
