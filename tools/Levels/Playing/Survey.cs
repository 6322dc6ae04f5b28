/*
 * Measures a stretch of levels by having bots play them and prints a table, a summary and a chart.
 * The constructor settles which games each level needs; Show has Team play them all as one
 * sequence and deals the outcomes back to their levels in the same order. Each level becomes a
 * Stop, which the gauges read. The totals, the chart and Reach then work on the collected stops,
 * so they come after the loop.
 */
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

    /// <summary>Levels whose idle volleys are summed up in one number.</summary>
    const int stretch = 50;

    readonly Gauge[] gauges;
    /// <summary>
    /// Filled by Show in the order of the rows, on which Reach relies.
    /// </summary>
    readonly List<Stop> stops = [];
    readonly List<(PlanRow Row, LevelData Level, Game[] Games)> plan;
    readonly Neighbours neighbours;

    public Survey(string folder, IReadOnlyList<PlanRow> rows)
    {
        gauges = Gauge.For(folder);
        var all = LevelFiles.ReadAll(folder);
        neighbours = new Neighbours(all);
        // Each row needs a level of its number in the folder, as Games reads it at once.
        plan = [.. rows.Select(row => (row, all.Find(level => level.levelConfig.Number == row.Level)!)).Select(pair => (pair.row, pair.Item2, Games(folder, pair.Item2)))];
    }

    /// <summary>Other ones than those by which the level was tuned.</summary>
    static Game[] Games(string folder, LevelData level)
    {
        var (number, lead) = (level.levelConfig.Number, Stop.LeadOf(level));
        var players = (folder == LevelMetrix.SURVIVALA ? [.. Skill.All, Skill.Straight] : Skill.All).Select(static skill => (Skill: skill, Without: (BrickType?)null));
        // A second set of decent games, with the lead replaced by plain bricks, shows how much the
        // lead matters. Without a lead, or in these folders, there is none and Stop.Role is NaN.
        if (folder is not (LevelMetrix.ONE_BALL_LEVEVEL or LevelMetrix.SURVIVAL or LevelMetrix.SURVIVALA) && lead is not null)
            players = players.Append((Skill.Decent, lead));
        // Seeds start at 1001 because Trial tunes with 1 to 70.
        return [.. from player in players
                   from seed in Enumerable.Range(1001, folder == LevelMetrix.ONE_BALL_LEVEVEL ? triesOfRiddle : tries)
                   select new Game(folder, number, player.Skill, seed, Without: player.Without)];
    }

    /// <summary>
    /// The twin is sought among all levels of the folder, the recent one only among the 30 numbers
    /// before: for level 40, from 10 to 39.
    /// </summary>
    Stop Look(PlanRow row, LevelData level, (Game Game, Outcome Outcome)[] played) => new(row, level, Stop.LeadOf(level),
        played.Where(static one => one.Game.Without is null).ToLookup(static one => one.Game.Skill, static one => one.Outcome),
        [.. played.Where(static one => one.Game.Without is not null).Select(static one => one.Outcome)],
        neighbours.Nearest(level, static _ => true),
        neighbours.Nearest(level, other => other.levelConfig.Number < row.Level && other.levelConfig.Number >= row.Level - memory).Distance);

    /// <summary>Plays, and tells of each level as soon as it is done.</summary>
    public void Show(string picture)
    {
        var names = string.Concat(gauges.Select(static gauge => $"{gauge.Name,8} "));
        Console.WriteLine($"level picture              pace    balls{names} lead, twin");
        // One enumerator serves all levels, so Team can work ahead on later ones while a row is
        // printed.
        using var outcomes = Team.Play([.. plan.SelectMany(static one => one.Games)]).GetEnumerator();
        foreach (var (row, level, games) in plan)
        {
            // Takes exactly as many outcomes as the level has games. The list must be built at
            // once and in order, or outcomes would go to the wrong level.
            var stop = Look(row, level, [.. games.Select(game => (game, outcomes.MoveNext() ? outcomes.Current : default))]);
            stops.Add(stop);
            Console.WriteLine($"{row.Level,5} {row.Picture,-20} {row.Pace.Name,-7} {level.levelConfig.InitBallCount,5}"
                + string.Concat(gauges.Select(gauge => $"{gauge.Read(stop),9}")) + $" {stop.Lead} {stop.Twin.Level?.levelConfig.Number}");
        }
        // 40 is the width of the columns before the gauges: 5 + 1 + 20 + 1 + 7 + 1 + 5.
        Console.WriteLine("off (!)".PadRight(40) + string.Concat(gauges.Select(gauge => $"{stops.Count(gauge.IsOff),8} ")));
        // Levels 1 to 50 form the first part, 51 to 100 the second; the level less one keeps 50 in
        // the first.
        if (stops.Count > stretch)
            foreach (var part in stops.GroupBy(static stop => (stop.Row.Level - 1) / stretch))
                Console.WriteLine($"Idle volleys from level {part.First().Row.Level} to {part.Last().Row.Level}: {part.Average(static stop => stop.Idle):0} %");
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

        // A mean over won games is NaN where nobody won; the chart shows that as 0.
        double[] Line(Func<Stop, double> value) => [.. stops.Select(value).Select(static value => double.IsNaN(value) ? 0 : value)];
    }

    /// <summary>
    /// Keeps the share of players still on the road and names the level where it drops below half.
    /// With 20 % wins, 0.8^5 = 0.33 of them fail five times, so 0.67 go on; after a second such
    /// level 0.45 are left, and that level is returned.
    /// </summary>
    string Reach(Skill skill)
    {
        var left = 1.0;
        foreach (var stop in stops)
            if ((left *= 1 - Math.Pow(1 - stop.Wins(skill) / 100, lives)) < 0.5)
                return $"level {stop.Row.Level}";
        return "the end";
    }
}
