namespace BrickVolley.Levels;

/// <summary>What a picture is made of: words and lines that explain letters, an empty line, and then what is drawn.</summary>
sealed record Drawing(string[] Words, string[] Legend, string[] Lines)
{
    public static Drawing Read(string path) => Of(File.ReadAllLines(path));

    public static Drawing Of(IEnumerable<string> text)
    {
        var lines = text.Select(static line => line.TrimEnd()).ToList();
        while (lines.Count > 0 && lines[^1] == "")
            lines.RemoveAt(lines.Count - 1);
        var gap = lines.IndexOf("");
        var head = (gap < 0 ? [] : lines[..gap]).ToLookup(Levels.Legend.IsLine);
        return new([.. head[false].SelectMany(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))], [.. head[true]], [.. lines.Skip(gap + 1)]);
    }
}
