namespace BrickVolley.Levels;

/// <summary>What playing a level has shown to be right for it.</summary>
/// <param name="Stars">Scores for one, two and three stars.</param>
sealed record Measure(int Balls, int[] Stars)
{
    const int pointsOfABrick = 150;

    /// <summary>For a level that nobody has played yet.</summary>
    public static Measure Guess(LevelData level)
    {
        var points = level.list.Count * pointsOfABrick;
        return new(Math.Clamp(level.list.Sum(static unit => unit.HpValue) / 60, 20, 90), [points / 2, points, points * 5 / 4]);
    }
}

/// <summary>The measures of a folder's levels, a line a level: its number, its balls, its three scores.</summary>
sealed class Measures(string path)
{
    readonly SortedDictionary<int, Measure> rows = File.Exists(path)
        ? new(File.ReadLines(path).Select(static line => line.Split(' ').Select(int.Parse).ToArray())
            .ToDictionary(static row => row[0], static row => new Measure(row[1], row[2..])))
        : [];

    public Measure? Of(int level) => rows.GetValueOrDefault(level);

    public void Set(int level, Measure measure) => rows[level] = measure;

    public void Save() => File.WriteAllLines(path, rows.Select(static row => $"{row.Key} {row.Value.Balls} {string.Join(' ', row.Value.Stars)}"));
}
