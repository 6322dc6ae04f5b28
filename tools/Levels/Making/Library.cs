namespace BrickVolley.Levels;

/// <summary>All pictures and motifs; one adds to it by adding a file.</summary>
sealed class Library
{
    readonly Dictionary<string, Picture> pictures = Files("Pictures").Select(Levels.Picture.Read).ToDictionary(static picture => picture.Name);
    readonly Dictionary<string, Motif> motifs = Files("Motifs").Select(Levels.Motif.Read).ToDictionary(static motif => motif.Name);

    public static string Folder { get; } = Path.Combine(Repository.Folder, "tools/Levels");

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Path.Combine(Folder, folder), "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    /// <summary>Those for any level; folders below hold others.</summary>
    public IReadOnlyCollection<string> Pictures { get; } =
        [.. Directory.GetFiles(Path.Combine(Folder, "Pictures"), "*.txt").Select(static path => Path.GetFileNameWithoutExtension(path)).Order(StringComparer.Ordinal)];

    public IReadOnlyCollection<string> Motifs => motifs.Keys;

    public Picture Picture(string name) => pictures.GetValueOrDefault(name) ?? throw new FormatException($"There is no picture \"{name}\"");

    /// <summary>The picture of a row with all that the row wants in it.</summary>
    public Board Compose(PlanRow row)
    {
        var board = Picture(row.Picture).Board.Changed(row.IsMirrored, row.Colours);
        // Each level has a chance of its own, so that a change to one leaves the others alone.
        var random = new Random(row.Level);
        foreach (var name in row.Motifs)
        {
            var motif = motifs.GetValueOrDefault(name) ?? throw new FormatException($"There is no motif \"{name}\"");
            if (!motif.Apply(board, random))
                throw new FormatException($"level {row.Level}: there is no place for \"{name}\" in \"{row.Picture}\"");
        }
        return board;
    }
}
