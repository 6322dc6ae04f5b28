namespace BrickVolley.Levels;

/// <summary>Shows which way one must shoot to win with the first volley: a riddle has few such ways, and they lie together.</summary>
static class Directions
{
    /// <summary>Degrees.</summary>
    const int first = 10, last = 170, step = 2;

    public static void Show(string folder, IReadOnlyList<PlanRow> rows)
    {
        var ways = Enumerable.Range(0, (last - first) / step + 1).Select(static i => last - i * step).ToArray();
        var games = (from row in rows
                     from way in ways
                     select new Game(folder, row.Level, Skill.Told, way * 10)).ToList();
        Console.WriteLine($"from the left ({last} degrees) to the right ({first}): # wins, a figure says how many tenths of the bricks stay");
        foreach (var (row, outcomes) in rows.Zip(Team.Play(games).Chunk(ways.Length)))
        {
            var most = Math.Max(1, outcomes.Max(static outcome => outcome.Left));
            Console.WriteLine($"{row.Level,4} {row.Picture,-12} {outcomes.Count(static outcome => outcome.Won) / (float)ways.Length,4:0%} "
                + string.Concat(outcomes.Select(outcome => outcome.Won ? '#' : (char)('0' + Math.Min(9, 10 * outcome.Left / most)))));
        }
    }
}
