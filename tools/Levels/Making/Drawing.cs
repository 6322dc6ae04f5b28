namespace BrickVolley.Levels;

/// <summary>The files of pictures and motifs: words, an empty line, and then what is drawn.</summary>
static class Drawing
{
    public static (string[] Words, string[] Lines) Read(string path)
    {
        var lines = File.ReadAllLines(path).Select(static line => line.TrimEnd()).ToList();
        while (lines.Count > 0 && lines[^1] == "")
            lines.RemoveAt(lines.Count - 1);
        var gap = lines.IndexOf("");
        var words = gap < 0 ? [] : lines[..gap].SelectMany(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        return (words, [.. lines.Skip(gap + 1)]);
    }
}
