namespace BrickVolley.Levels;

/// <summary>All pictures and motifs; one adds to it by adding a file.</summary>
sealed class Library
{
    readonly Dictionary<string, Picture> pictures = Files("Pictures").Select(Levels.Picture.Read).ToDictionary(static picture => picture.Name);
    readonly Dictionary<string, Motif> motifs = Files("Motifs").Select(Levels.Motif.Read).ToDictionary(static motif => motif.Name);

    public static string Folder { get; } = Path.Combine(Repository.Folder, "tools/Levels");

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Path.Combine(Folder, folder), "*.txt").Order(StringComparer.Ordinal);

    public IReadOnlyCollection<string> Pictures => pictures.Keys;

    public IReadOnlyCollection<string> Motifs => motifs.Keys;

    public Picture Picture(string name) => pictures.GetValueOrDefault(name) ?? throw new FormatException($"There is no picture \"{name}\"");

    public bool Fits(PlanRow row, string motif) => motifs[motif].Apply(Picture(row.Picture).Board.Changed(false, 0), new Random(0));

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
