using System.Text.RegularExpressions;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>The game's own files, searched for what they name.</summary>
static class SourceCode
{
    static readonly (string Name, string Text)[] files =
    [
        .. from path in Directory.GetFiles(Path.Combine(Repository.Folder, "src/Game"), "*.cs", SearchOption.AllDirectories)
           select (Path.GetFileName(path), string.Join('\n', File.ReadLines(path).Where(line => !line.TrimStart().StartsWith("//")))),
    ];

    /// <summary>What the pattern's first group finds, and in which file.</summary>
    internal static IEnumerable<(string Name, string By)> Find(Regex pattern) =>
        from file in files
        from Match match in pattern.Matches(file.Text)
        select (match.Groups[1].Value, file.Name);
}
