namespace BrickVolley.Levels;

/// <summary>Looks for first shots after which the player waits too long for the balls.</summary>
static class Returns
{
    /// <summary>Degrees.</summary>
    const int flattest = 15, step = 3;

    /// <summary>Seconds of the game.</summary>
    const float longest = 60;

    /// <returns>A line for each level that has such shots.</returns>
    public static IEnumerable<string> Late(string folder, IReadOnlyList<PlanRow> rows)
    {
        var ways = Enumerable.Range(0, (180 - 2 * flattest) / step + 1).Select(static i => flattest + i * step).ToArray();
        var games = (from row in rows
                     from way in ways
                     select new Game(folder, row.Level, Skill.Once, way)).ToList();
        var slowest = 0f;
        foreach (var (row, outcomes) in rows.Zip(Team.Play(games).Chunk(ways.Length)))
        {
            slowest = MathF.Max(slowest, outcomes.Max(static outcome => outcome.Seconds));
            if (ways.Zip(outcomes).Where(static shot => shot.Second.Seconds > longest).ToList() is { Count: > 0 } late)
                yield return $"{row.Level} {row.Picture}: {string.Join(", ", late.Select(static shot => $"{shot.First}° {shot.Second.Seconds:0} s"))}";
        }
        Console.WriteLine($"{games.Count} shots, the balls of the slowest home after {slowest:0.0} s");
    }
}
