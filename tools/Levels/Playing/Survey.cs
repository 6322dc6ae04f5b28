namespace BrickVolley.Levels;

/// <summary>How all bots fare on a stretch of the road, and what else tells whether its levels are good.</summary>
sealed class Survey
{
    /// <summary>A riddle takes only one volley.</summary>
    const int tries = 20, triesOfRiddle = 80;

    /// <summary>A player who fails so often at a level is taken to stay there.</summary>
    const int lives = 5;

    /// <summary>Levels that a player remembers.</summary>
    const int memory = 30;

    readonly Gauge[] gauges;
    readonly List<Stop> stops;

    public Survey(string folder, IReadOnlyList<PlanRow> rows)
    {
        gauges = Gauge.For(folder);
        var (all, isMain) = (LevelFiles.ReadAll(folder), folder == LevelMetrix.NORMAL_LEVEL);
        var neighbours = new Neighbours(all);
        var levels = rows.Select(row => all.Find(level => level.levelConfig.Number == row.Level)!).ToList();
        // Other games than those by which the levels were tuned.
        var games = (from level in levels
                     from skill in folder == LevelMetrix.SURVIVALA ? [.. Skill.All, Skill.Straight] : Skill.All
                     from seed in Enumerable.Range(1001, folder == LevelMetrix.ONE_BALL_LEVEVEL ? triesOfRiddle : tries)
                     select new Game(folder, level.levelConfig.Number, skill, seed)).ToList();
        games.AddRange(from level in levels
                       where isMain && Stop.LeadOf(level) is not null
                       from seed in Enumerable.Range(1001, tries)
                       select new Game(folder, level.levelConfig.Number, Skill.Decent, seed, Without: Stop.LeadOf(level)));
        var outcomes = games.Zip(Team.Play(games)).ToLookup(static pair => pair.First.Level);
        stops = [.. rows.Zip(levels, (row, level) => new Stop(row, level, Stop.LeadOf(level),
            outcomes[row.Level].Where(static pair => pair.First.Without is null)
                .ToLookup(static pair => pair.First.Skill, static pair => pair.Second),
            [.. outcomes[row.Level].Where(static pair => pair.First.Without is not null).Select(static pair => pair.Second)],
            neighbours.Nearest(level, static _ => true),
            neighbours.Nearest(level, other => other.levelConfig.Number < row.Level && other.levelConfig.Number >= row.Level - memory).Distance))];
    }

    public void Show(string picture)
    {
        var names = string.Concat(gauges.Select(static gauge => $"{gauge.Name,8} "));
        Console.WriteLine($"level picture              pace    balls{names} lead, twin");
        foreach (var stop in stops)
            Console.WriteLine($"{stop.Row.Level,5} {stop.Row.Picture,-20} {stop.Row.Pace.Name,-7} {stop.Level.levelConfig.InitBallCount,5}"
                + string.Concat(gauges.Select(gauge => $"{gauge.Read(stop),9}")) + $" {stop.Lead} {stop.Twin.Level?.levelConfig.Number}");
        Console.WriteLine("off (!)".PadRight(40) + string.Concat(gauges.Select(gauge => $"{stops.Count(gauge.IsOff),8} ")));
        foreach (var skill in Skill.All)
            Console.WriteLine($"With {lives} tries a level, half of the {skill.Name} players get to {Reach(skill)}");
        Curve.Save(
        [
            ("decent wins %", "#F2475E", 100, Line(static stop => stop.Wins(Skill.Decent))),
            ("good wins %", "#45C04A", 100, Line(static stop => stop.Wins(Skill.Good))),
            ("random wins %", "#9A55EE", 100, Line(static stop => stop.Wins(Skill.Random))),
            ("seconds", "#2F9BF0", 150, Line(static stop => stop.Mean(Skill.Decent, static game => game.Seconds))),
            ("gone early %", "#FFB81F", 100, Line(static stop => 100 * stop.Outcomes[Skill.Decent].Average(static game => game.Early))),
            ("plain bricks", "#5146B8", 200, Line(static stop => stop.Plain)),
            ("special %", "#D98400", 100, Line(static stop => stop.SpecialShare)),
        ], stops[0].Row.Level, picture);

        double[] Line(Func<Stop, double> value) => [.. stops.Select(value).Select(static value => double.IsNaN(value) ? 0 : value)];
    }

    string Reach(Skill skill)
    {
        var left = 1.0;
        foreach (var stop in stops)
            if ((left *= 1 - Math.Pow(1 - stop.Wins(skill) / 100, lives)) < 0.5)
                return $"level {stop.Row.Level}";
        return "the end";
    }
}
