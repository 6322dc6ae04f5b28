namespace BrickVolley.Levels;

/// <summary>Shows which way one must shoot to win with the first volley: a riddle has few such ways, and most lie together.</summary>
static class Directions
{
    /// <summary>Degrees.</summary>
    const int left = 170, right = 10, step = 2;

    public static void Show(string folder, IReadOnlyList<PlanRow> rows)
    {
        var ways = Enumerable.Range(0, (left - right) / step + 1).Select(static i => left - i * step).ToArray();
        var games = (from row in rows
                     from way in ways
                     select new Game(folder, row.Level, Skill.Told, way)).ToList();
        Console.WriteLine($"From {left} degrees on the left to {right} on the right, # wins with the first volley, + with a later one, x loses with the first:");
        foreach (var (row, outcomes) in rows.Zip(Team.Play(games).Chunk(ways.Length)))
            Console.WriteLine($"{row.Level,4} {row.Picture,-14}{outcomes.Average(static outcome => outcome.Won ? 1 : 0),4:0%} "
                + string.Concat(outcomes.Select(static outcome => outcome.Won ? outcome.Volleys < 2 ? '#' : '+' : outcome.Volleys < 2 ? 'x' : '.')));
    }
}
