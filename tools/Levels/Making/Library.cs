namespace BrickVolley.Levels;

/// <summary>All pictures and motifs; one adds to it by adding a file.</summary>
sealed class Library
{
    readonly Dictionary<string, Picture> pictures = Files("Pictures").Select(Levels.Picture.Read).ToDictionary(static picture => picture.Name);
    readonly Dictionary<string, Motif> motifs = Files("Motifs").Select(Levels.Motif.Read).ToDictionary(static motif => motif.Name);

    public static string Folder { get; } = Path.Combine(Repository.Folder, "tools/Levels");

    public IEnumerable<string> Pictures => pictures.Keys;

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Path.Combine(Folder, folder), "*.txt").Order(StringComparer.Ordinal);

    public Picture Picture(string name) => pictures.GetValueOrDefault(name) ?? throw new FormatException($"There is no picture \"{name}\"");

    public Motif Motif(string name) => motifs.GetValueOrDefault(name) ?? throw new FormatException($"There is no motif \"{name}\"");
}
