namespace BrickVolley.Levels;

/// <summary>All pictures and motifs; one adds to it by adding a file.</summary>
sealed class Library
{
    readonly Dictionary<string, Picture> pictures = ByName(Files("Pictures").Select(Levels.Picture.Read), static picture => picture.Name);
    readonly Dictionary<string, Motif> motifs = ByName(Files("Motifs").Select(Levels.Motif.Read), static motif => motif.Name);

    public static string Folder { get; } = Path.Combine(Repository.Folder, "tools/Levels");

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Path.Combine(Folder, folder), "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    static Dictionary<string, T> ByName<T>(IEnumerable<T> all, Func<T, string> nameOf)
    {
        var named = new Dictionary<string, T>();
        foreach (var one in all)
            if (!named.TryAdd(nameOf(one), one))
                throw new FormatException($"Two files are called \"{nameOf(one)}.txt\"");
        return named;
    }

    /// <summary>A drawing, or what an idea draws for the row's seed, with the row's cast.</summary>
    public Picture Picture(PlanRow row)
    {
        var picture = pictures.GetValueOrDefault(row.Picture) ?? Idea.All.GetValueOrDefault(row.Picture)?.Draw(row.Seed)
            ?? throw new FormatException($"level {row.Level}: there is no picture and no idea called \"{row.Picture}\"");
        return row.Cast is [] ? picture : picture.With(row.Cast);
    }

    /// <summary>The picture of a row with all that the row wants in it.</summary>
    public Board Compose(PlanRow row)
    {
        var picture = Picture(row);
        var board = row.IsMirrored ? picture.Board.Mirrored() : picture.Board.Copy();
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

    /// <summary>Drawings that no plan has yet, to be looked at; of an idea twelve boards.</summary>
    public IEnumerable<(LevelData, string Name)> Preview(IEnumerable<string> names)
    {
        var maker = new Maker(this, new Measures(""));
        foreach (var name in names)
            foreach (var seed in Idea.All.ContainsKey(name) ? Enumerable.Range(1, 12) : [0])
                yield return (maker.Make(PlanRow.Read($"300 {name} fair seed:{seed}")), seed > 0 ? $"{name} {seed}" : name);
    }
}
