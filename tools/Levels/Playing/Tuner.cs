namespace BrickVolley.Levels;

/// <summary>
/// Gives levels their balls and the scores for stars, by what the bots reach with them: as many balls as let a decent
/// player win as often as the pace wants, but never so few that a good one fails.
/// </summary>
sealed class Tuner(string folder, IReadOnlyList<PlanRow> rows, int players)
{
    /// <summary>Balls come in steps.</summary>
    const int step = 5, fewest = 4, most = 30;

    const int tries = 24, triesForStars = 60;

    const float goodWins = 0.92f;

    public void Run(Measures measures)
    {
        var least = rows.ToDictionary(static row => row, static _ => fewest);
        var enough = rows.ToDictionary(static row => row, static _ => most);
        while (rows.Any(row => least[row] < enough[row]))
        {
            var open = rows.Where(row => least[row] < enough[row]).ToArray();
            var games = from row in open
                        from skill in (Skill[])[Skill.Decent, Skill.Good]
                        from seed in Enumerable.Range(1, tries)
                        select (row, Game: new Game(folder, row.Level, skill, seed, (least[row] + enough[row]) / 2 * step));
            foreach (var (row, outcomes) in Play(games))
            {
                var middle = (least[row] + enough[row]) / 2;
                if (Wins(outcomes, Skill.Decent) >= row.Pace.DecentWins && Wins(outcomes, Skill.Good) >= goodWins)
                    enough[row] = middle;
                else
                    least[row] = middle + 1;
            }
        }
        var last = from row in rows
                   from seed in Enumerable.Range(1, triesForStars)
                   select (row, new Game(folder, row.Level, Skill.Good, seed, enough[row] * step));
        foreach (var (row, outcomes) in Play(last))
            measures.Set(row.Level, new(enough[row] * step, Stars([.. outcomes.Where(static played => played.Outcome.Won).Select(static played => played.Outcome.Score).Order()])));
    }

    IEnumerable<(PlanRow, List<(Game Game, Outcome Outcome)>)> Play(IEnumerable<(PlanRow Row, Game Game)> games)
    {
        var list = games.ToList();
        return list.Zip(Team.Play([.. list.Select(static pair => pair.Game)], players)).GroupBy(static pair => pair.First.Row)
            .Select(static group => (group.Key, group.Select(static pair => (pair.First.Game, pair.Second)).ToList()));
    }

    static float Wins(List<(Game Game, Outcome Outcome)> played, Skill skill) =>
        (float)played.Where(one => one.Game.Skill == skill).Average(static one => one.Outcome.Won ? 1 : 0);

    /// <summary>Nearly every win has a star; the third is for the better half of good players' wins.</summary>
    static int[] Stars(int[] scores)
    {
        if (scores is [])
            return [1, 2, 3];
        var three = Round(scores[scores.Length * 6 / 10]);
        return [Math.Min(Round(scores[0] * 0.7f), three - 200), Math.Min(Round(scores[scores.Length / 10]), three - 100), three];
    }

    static int Round(float score) => (int)(score / 100) * 100;
}
