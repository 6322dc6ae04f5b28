namespace BrickVolley.Levels;

/// <summary>How all bots fare on a stretch of the road.</summary>
sealed class Survey
{
    /// <summary>A riddle takes only one volley.</summary>
    const int tries = 20, triesOfRiddle = 80;

    /// <summary>A player who fails so often at a level is taken to stay there.</summary>
    const int lives = 5;

    /// <summary>A level as it was played.</summary>
    sealed record Stop(PlanRow Row, int Balls, int[] Stars, Dictionary<Skill, Outcome[]> Outcomes)
    {
        public double Wins(Skill skill) => Outcomes[skill].Average(static outcome => outcome.Won ? 1 : 0);

        /// <summary>Over the games that were won.</summary>
        public double Mean(Skill skill, Func<Outcome, double> value) => Outcomes[skill].Where(static outcome => outcome.Won).Select(value).DefaultIfEmpty().Average();

        public int StarsOf(Outcome outcome) => Stars.Count(score => score < outcome.Score);
    }

    readonly List<Stop> stops;

    public Survey(string folder, IReadOnlyList<PlanRow> rows)
    {
        // Other games than those by which the levels were tuned.
        var games = (from row in rows
                     from skill in Skill.All
                     from seed in Enumerable.Range(1001, folder == LevelMetrix.ONE_BALL_LEVEVEL ? triesOfRiddle : tries)
                     select new Game(folder, row.Level, skill, seed)).ToList();
        var outcomes = games.Zip(Team.Play(games)).ToLookup(static pair => (pair.First.Level, pair.First.Skill), static pair => pair.Second);
        stops = [.. from row in rows
                    let level = LevelFiles.Read(folder, row.Level).levelConfig
                    select new Stop(row, level.InitBallCount, level.StarScore, Skill.All.ToDictionary(static skill => skill, skill => outcomes[(row.Level, skill)].ToArray()))];
    }

    public void Show(string picture)
    {
        Console.WriteLine("level picture      pace    balls | wins: random decent good | volleys: decent good | stars: decent good most | seconds");
        foreach (var stop in stops)
            Console.WriteLine($"{stop.Row.Level,5} {stop.Row.Picture,-12} {stop.Row.Pace.Name,-7} {stop.Balls,5} | {stop.Wins(Skill.Random),12:0%} {stop.Wins(Skill.Decent),6:0%} {stop.Wins(Skill.Good),4:0%} "
                + $"| {stop.Mean(Skill.Decent, static game => game.Volleys),15:0.0} {stop.Mean(Skill.Good, static game => game.Volleys),4:0.0} "
                + $"| {stop.Mean(Skill.Decent, game => stop.StarsOf(game)),13:0.0} {stop.Mean(Skill.Good, game => stop.StarsOf(game)),4:0.0} "
                + $"{stop.Outcomes[Skill.Good].Where(static game => game.Won).Select(stop.StarsOf).DefaultIfEmpty().Max(),4} | {stop.Mean(Skill.Decent, static game => game.Seconds),7:0}");
        foreach (var skill in Skill.All)
            Console.WriteLine($"With {lives} tries a level, half of the {skill.Name} players get to {Reach(skill)}");
        Curve.Save(
        [
            ("decent wins %", "#F2475E", 100, [.. stops.Select(static stop => 100 * stop.Wins(Skill.Decent))]),
            ("good wins %", "#45C04A", 100, [.. stops.Select(static stop => 100 * stop.Wins(Skill.Good))]),
            ("random wins %", "#9A55EE", 100, [.. stops.Select(static stop => 100 * stop.Wins(Skill.Random))]),
            ("volleys", "#2F9BF0", 15, [.. stops.Select(static stop => (stop.Mean(Skill.Decent, static game => game.Volleys) + stop.Mean(Skill.Good, static game => game.Volleys)) / 2)]),
            ("stars", "#FFB81F", 3, [.. stops.Select(static stop => stop.Mean(Skill.Good, game => stop.StarsOf(game)))]),
        ], stops[0].Row.Level, picture);
    }

    string Reach(Skill skill)
    {
        var left = 1.0;
        foreach (var stop in stops)
            if ((left *= 1 - Math.Pow(1 - stop.Wins(skill), lives)) < 0.5)
                return $"level {stop.Row.Level}";
        return "the end";
    }
}
