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

    public void Run()
    {
        var least = rows.ToDictionary(static row => row, static _ => fewest);
        var enough = rows.ToDictionary(static row => row, static _ => most);
        while (rows.Any(row => least[row] < enough[row]))
        {
            var open = rows.Where(row => least[row] < enough[row]).ToArray();
            var games = from row in open
                        from skill in Skill.All
                        from seed in Enumerable.Range(1, tries)
                        select (row, Game: new Game(road.Folder, row.Level, skill, seed, (least[row] + enough[row]) / 2 * step));
            foreach (var (row, outcomes) in Play(games))
            {
                var middle = (least[row] + enough[row]) / 2;
                if (Wins(outcomes, Skill.Random) >= row.Pace.RandomWins && Wins(outcomes, Skill.Decent) >= row.Pace.DecentWins && Wins(outcomes, Skill.Good) >= row.Pace.GoodWins)
                    enough[row] = middle;
                else
                    least[row] = middle + 1;
            }
        }
        var last = from row in rows
                   from skill in (Skill[])[Skill.Decent, Skill.Good]
                   from seed in Enumerable.Range(1, triesForStars)
                   select (row, new Game(road.Folder, row.Level, skill, seed, enough[row] * step));
        foreach (var (row, outcomes) in Play(last))
            road.Measures.Set(row.Level, new(enough[row] * step, Stars(outcomes), Measure.MarkOf(LevelFiles.Read(road.Folder, row.Level), row.Pace)));
    }

    IEnumerable<(PlanRow, List<(Game Game, Outcome Outcome)>)> Play(IEnumerable<(PlanRow Row, Game Game)> games)
    {
        var list = games.ToList();
        return list.Zip(Team.Play([.. list.Select(static pair => pair.Game)], players)).GroupBy(static pair => pair.First.Row)
            .Select(static group => (group.Key, group.Select(static pair => (pair.First.Game, pair.Second)).ToList()));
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
