namespace BrickVolley.Levels;

/// <summary>All pictures; one adds to it by adding a file.</summary>
sealed class Library
{
    readonly ILookup<string, string> files = Directory.GetFiles(Path.Combine(Folder, "Pictures"), "*.txt", SearchOption.AllDirectories)
        .Order(StringComparer.Ordinal).ToLookup(static path => Path.GetFileNameWithoutExtension(path));

    readonly Dictionary<string, Picture> pictures = [];

    public static string Folder { get; } = Path.Combine(Repository.Folder, "tools/Levels");

    /// <summary>Read when somebody asks for it, so that a bad one harms nobody else.</summary>
    Picture? Find(string name)
    {
        if (pictures.TryGetValue(name, out var known))
            return known;
        return files[name].ToList() switch
        {
            [] => null,
            [var path] => pictures[name] = Levels.Picture.Read(path),
            var all => throw new FormatException($"{all.Count} pictures are called \"{name}\""),
        };
    }

    /// <summary>A drawing, or what an idea draws for the row's seed, with the row's cast.</summary>
    public Picture Picture(PlanRow row)
    {
        var picture = Find(row.Picture) ?? Idea.All.GetValueOrDefault(row.Picture)?.Draw(row.Seed)
            ?? throw new FormatException($"level {row.Level}: there is no picture and no idea called \"{row.Picture}\"");
        return row.Cast is [] ? picture : picture.With(row.Cast);
    }

    /// <summary>The picture of a row, turned as the row wants it.</summary>
    public Board Compose(PlanRow row) => row.IsMirrored ? Picture(row).Board.Mirrored() : Picture(row).Board;

    /// <summary>Drawings that no plan has yet, to be looked at; of an idea twelve boards, and how far each is from the others.</summary>
    public IEnumerable<(LevelData, string Name)> Preview(IEnumerable<string> names)
    {
        var maker = new Maker(this, new Measures(""));
        foreach (var name in names)
        {
            var levels = (Idea.All.ContainsKey(name) ? Enumerable.Range(1, 12) : [0])
                .Select(seed => maker.Make(PlanRow.Read($"300 {name} fair seed:{seed}"))).ToList();
            var neighbours = new Neighbours(levels);
            foreach (var (i, level) in levels.Index())
                yield return (level, levels.Count == 1 ? name : $"{name} {i + 1}   distance {Distance(level):0.00}");

            float Distance(LevelData level) => neighbours.Nearest(level, static _ => true).Distance;
        }
    }
}
