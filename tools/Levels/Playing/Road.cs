namespace BrickVolley.Levels;

/// <summary>How all bots fared on a stretch of the road.</summary>
sealed class Road(IReadOnlyList<(PlanRow Row, Dictionary<Skill, Outcome[]> Outcomes, int[] Stars)> levels)
{
    const int tries = 20;

    /// <summary>A player who fails so often at a level is taken to stay there.</summary>
    const int lives = 5;

    public static Road Play(string folder, IReadOnlyList<PlanRow> rows, int players)
    {
        // Other games than those by which the levels were tuned.
        var games = (from row in rows
                     from skill in Skill.All
                     from seed in Enumerable.Range(1001, tries)
                     select new Game(folder, row.Level, skill, seed)).ToList();
        var outcomes = games.Zip(Team.Play(games, players)).ToLookup(static pair => (pair.First.Level, pair.First.Skill), static pair => pair.Second);
        return new([.. rows.Select(row => (row, Skill.All.ToDictionary(static skill => skill, skill => outcomes[(row.Level, skill)].ToArray()),
            LevelFiles.Read(folder, row.Level).levelConfig.StarScore))]);
    }

    public void Show()
    {
        Console.WriteLine($"level picture     pace   |{string.Concat(Skill.All.Select(static skill => $" {skill.Name,-7}"))}| volleys seconds stars");
        foreach (var (row, outcomes, stars) in levels)
        {
            var wins = outcomes[Skill.Good].Where(static outcome => outcome.Won).ToArray();
            Console.WriteLine($"{row.Level,5} {row.Picture,-11} {row.Pace.Name,-6} |{string.Concat(Skill.All.Select(skill => $" {Share(outcomes[skill]),6:0%} "))}| "
                + (wins is [] ? "" : $"{wins.Average(static win => win.Volleys),7:0.0} {wins.Average(static win => win.Seconds),7:0} {wins.Average(win => stars.Count(score => score < win.Score)),5:0.0}"));
        }
        foreach (var skill in Skill.All)
            Console.WriteLine($"{skill.Name} gets to {Reach(skill)}");
    }

    static double Share(Outcome[] outcomes) => outcomes.Average(static outcome => outcome.Won ? 1 : 0);

    /// <summary>The level where at least half of such players are stuck.</summary>
    string Reach(Skill skill)
    {
        var left = 1.0;
        foreach (var (row, outcomes, _) in levels)
            if ((left *= 1 - Math.Pow(1 - Share(outcomes[skill]), lives)) < 0.5)
                return $"level {row.Level}";
        return "the end";
    }
}
