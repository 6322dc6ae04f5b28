namespace BrickVolley.Levels;

/// <summary>
/// Gives levels their balls and the scores for stars, by what the bots reach with them: as many balls as let a decent
/// player win as often as the pace wants, but never so few that a good one fails.
/// </summary>
sealed class Tuner(Road road, IReadOnlyList<PlanRow> rows, int players)
{
    /// <summary>Balls come in steps.</summary>
    const int step = 5, fewest = 4, most = 30;

    const int tries = 40, triesForStars = 60;

    public void FindBalls()
    {
        var least = rows.ToDictionary(static row => row, static _ => fewest);
        var enough = rows.ToDictionary(static row => row, static _ => most);
        while (rows.Where(row => least[row] < enough[row]).ToArray() is { Length: > 0 } open)
            foreach (var (row, outcomes) in Play(open, Skill.All, tries, row => (least[row] + enough[row]) / 2 * step))
            {
                var middle = (least[row] + enough[row]) / 2;
                if (Wins(outcomes, Skill.Random) >= row.Pace.RandomWins && Wins(outcomes, Skill.Decent) >= row.Pace.DecentWins && Wins(outcomes, Skill.Good) >= row.Pace.GoodWins)
                    enough[row] = middle;
                else
                    least[row] = middle + 1;
            }
        foreach (var row in rows)
            road.Measures.Set(row.Level, new(enough[row] * step, [1, 2, 3], Measure.MarkOf(LevelFiles.Read(road.Folder, row.Level), row.Pace)));
    }

    public void FindStars()
    {
        foreach (var (row, outcomes) in Play(rows, [Skill.Decent, Skill.Good], triesForStars, row => road.Measures.Of(row.Level)!.Balls))
            road.Measures.Set(row.Level, road.Measures.Of(row.Level)! with { Stars = Stars(outcomes) });
    }

    IEnumerable<(PlanRow Row, List<(Game Game, Outcome Outcome)> Played)> Play(IReadOnlyList<PlanRow> rows, Skill[] skills, int tries, Func<PlanRow, int> balls)
    {
        var games = (from row in rows
                     from skill in skills
                     from seed in Enumerable.Range(1, tries)
                     select (Row: row, Game: new Game(road.Folder, row.Level, skill, seed, balls(row)))).ToList();
        return games.Zip(Team.Play([.. games.Select(static pair => pair.Game)], players)).GroupBy(static pair => pair.First.Row)
            .Select(static group => (group.Key, group.Select(static pair => (pair.First.Game, pair.Second)).ToList())).ToList();
    }

    static float Wins(List<(Game Game, Outcome Outcome)> played, Skill skill) =>
        (float)played.Where(one => one.Game.Skill == skill).Average(static one => one.Outcome.Won ? 1 : 0);

    /// <summary>Nearly every win has a star, most wins of a decent player have two, and half of a good player's have three.</summary>
    static int[] Stars(List<(Game Game, Outcome Outcome)> played)
    {
        var (good, decent) = (Scores(Skill.Good), Scores(Skill.Decent));
        if (good is [])
            return [1, 2, 3];
        if (decent is [])
            decent = good;
        var three = Round(good[good.Length / 2]);
        var two = Math.Min(Round(decent[decent.Length / 3]), three - 100);
        return [Math.Min(Round(decent[0] * 0.8f), two - 100), two, three];

        int[] Scores(Skill skill) =>
            [.. played.Where(one => one.Game.Skill == skill && one.Outcome.Won).Select(static one => one.Outcome.Score).Order()];
    }

    /// <summary>A score must be passed, not only reached.</summary>
    static int Round(float score) => (int)((score - 1) / 100) * 100;
}
