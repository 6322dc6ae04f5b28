using System.Security.Cryptography;
using System.Text;

namespace BrickVolley.Levels;

/// <summary>What playing a level has shown to be right for it.</summary>
/// <param name="Stars">Scores for one, two and three stars.</param>
/// <param name="Mark">Tells for which bricks and pace that was; see <see cref="MarkOf"/>.</param>
sealed record Measure(int Balls, int[] Stars, string Mark)
{
    const int pointsOfABrick = 150;

    /// <summary>How many times the score of the star before it a star takes at least.</summary>
    public const float SecondStar = 1.15f, ThirdStar = 1.12f;

    /// <summary>For a level that nobody has played yet.</summary>
    public static Measure Guess(LevelData level)
    {
        var points = level.list.Count * pointsOfABrick;
        return new(Math.Clamp(level.list.Sum(static unit => unit.HpValue) / 60, 20, 90), [points / 2, points, points * 5 / 4], "");
    }

    public static string MarkOf(LevelData level, Pace pace)
    {
        var plain = Classes.Without(LevelFiles.Copy(level));
        (plain.levelConfig.InitBallCount, plain.levelConfig.StarScore) = (0, [0, 0, 0]);
        var mark = SHA256.HashData([.. LevelFiles.ToBytes(plain), .. Encoding.UTF8.GetBytes(pace.ToString())]);
        return Convert.ToHexStringLower(mark, 0, 4);
    }
}

/// <summary>
/// The measures of a folder's levels, a line a level: its number, its balls, its three scores, its mark. Each chapter of the
/// road has a file, so that several people can tune their levels at the same time.
/// </summary>
sealed class Measures(string path)
{
    const int chapter = 20;

    readonly SortedDictionary<int, Measure> rows = Directory.Exists(path)
        ? new(Directory.GetFiles(path).SelectMany(File.ReadLines).Select(static line => line.Split(' '))
            .ToDictionary(static row => int.Parse(row[0]), static row => new Measure(int.Parse(row[1]), [.. row[2..5].Select(int.Parse)], row[5])))
        : [];

    public Measure? Of(int level) => rows.GetValueOrDefault(level);

    public void Set(int level, Measure measure) => rows[level] = measure;

    public void Save()
    {
        Directory.CreateDirectory(path);
        foreach (var levels in rows.GroupBy(static row => (row.Key - 1) / chapter * chapter + 1))
            File.WriteAllLines(Path.Combine(path, $"{levels.Key:0000}.txt"),
                levels.Select(static row => $"{row.Key} {row.Value.Balls} {string.Join(' ', row.Value.Stars)} {row.Value.Mark}"));
    }
}
