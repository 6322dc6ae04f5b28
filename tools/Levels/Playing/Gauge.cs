/*
 * Defines the columns by which levels are judged, and the range each should keep to. For picks the
 * gauges that suit a road; each draws its value from a Stop, mostly from the outcomes of the bots'
 * games. Read turns the value into text and asks IsOff whether to mark it. Gauges without Wanted
 * are shown but never marked.
 */
namespace BrickVolley.Levels;

/// <summary>Something that is measured on each level, and between what it should be.</summary>
/// <param name="Wanted">Whoever is outside gets a mark.</param>
sealed record Gauge(string Name, Func<Stop, double> Value, Func<Stop, (double Least, double Most)>? Wanted = null, string Format = "0")
{
    /// <summary>
    /// As an upper limit it is never exceeded, so only the lower one counts.
    /// </summary>
    const double any = double.PositiveInfinity;

    /// <summary>Of a decent player's volleys; who waits longer is bored.</summary>
    public const float MostIdle = 0.45f;

    /// <summary>Later no level should be won by chance.</summary>
    public static float MostRandomWins(int level) => level > youth ? 0.4f : 1;

    /// <summary>
    /// In the order of Skill.All: 0 is random, 1 decent, 2 good. For relies on these positions, so
    /// a change there shifts the ranges to other bots.
    /// </summary>
    static readonly Gauge[] wins = [.. Skill.All.Select(static skill => new Gauge(skill.Name, stop => stop.Wins(skill)))];

    static readonly Gauge volleys = new("volleys", static stop => stop.Mean(Skill.Decent, static game => game.Volleys), Format: "0.0");

    /// <summary>
    /// Tall levels may be as short as they like and last up to 150 seconds; others should take 25
    /// to 120.
    /// </summary>
    static readonly Gauge length = new("seconds", static stop => stop.Mean(Skill.Decent, static game => game.Seconds),
        static stop => (stop.IsTall ? 0 : 25, stop.IsTall ? 150 : 120));

    /// <summary>
    /// Win gauges are in percent, while Pace and MostRandomWins hold shares, hence the factor 100:
    /// DecentWins of 0.6 allows 40 to 80. Shared gauges get their ranges through copies made by
    /// "with", so one road's limits don't reach another's.
    /// </summary>
    public static Gauge[] For(string road) => road switch
    {
        LevelMetrix.ONE_BALL_LEVEVEL =>
        [
            wins[0] with { Wanted = static _ => (0, 20) },
            wins[1] with { Wanted = static _ => (40, 70) },
            wins[2] with { Wanted = static _ => (85, 100) },
        ],
        LevelMetrix.SURVIVAL or LevelMetrix.SURVIVALA =>
        [
            .. wins,
            .. road == LevelMetrix.SURVIVALA ? [new Gauge("straight", static stop => stop.Wins(Skill.Straight))] : Array.Empty<Gauge>(),
            volleys with { Wanted = static _ => (2, 8) },
            length with { Wanted = static _ => (25, 90) },
            new("bricks", static stop => stop.Plain, static stop => (20, 60)),
            .. road == LevelMetrix.SURVIVALA ? [new Gauge("keys", static stop => 100 * stop.Mean(Skill.Decent, static game => game.Keys))] : Array.Empty<Gauge>(),
        ],
        _ =>
        [
            wins[0] with { Wanted = static stop => (0, 100 * MostRandomWins(stop.Row.Level)) },
            wins[1] with { Wanted = static stop => (100 * stop.Row.Pace.DecentWins - 20, 100 * stop.Row.Pace.DecentWins + 20) },
            wins[2] with { Wanted = static stop => (100 * stop.Row.Pace.GoodWins - 10, 100) },
            volleys,
            length,
            new("early", static stop => 100 * stop.Outcomes[Skill.Decent].Average(static game => game.Early),
                static stop => (stop.Row.Pace.Name == "hard" ? 25 : 35, 90)),
            new("dry", static stop => stop.Outcomes[Skill.Decent].Average(static game => game.Dry), static _ => (0, 2), "0.0"),
            new("idle", static stop => stop.Idle, static _ => (0, 100 * MostIdle)),
            new("choice", static stop => stop.Outcomes[Skill.Good].Average(static game => game.Choice), static _ => (2.5, any), "0.0"),
            new("role", static stop => stop.Role, static stop => (IsLate(stop) && stop.Wins(Skill.Decent) >= 95 ? 0 : 15, any)),
            new("twin", static stop => stop.Twin.Distance, static _ => (0.3, any), "0.00"),
            new("recent", static stop => stop.Recent, static _ => (0.4, any), "0.00"),
            new("plain", static stop => stop.Plain, static _ => (45, 120)),
            new("3 stars", static stop => stop.ThreeStars, static _ => (15, 65)),
        ],
    };

    /// <summary>After these levels players know the game, and want to be asked for something.</summary>
    const int youth = 300;

    /// <summary>
    /// Level 300 itself is still early, 301 is late. For late levels that the decent bot wins at
    /// least 95 % of the time, "role" has no lower limit above 0.
    /// </summary>
    static bool IsLate(Stop stop) => stop.Row.Level > youth;

    /// <summary>What can't be measured isn't wrong.</summary>
    public bool IsOff(Stop stop) => Wanted?.Invoke(stop) is var (least, most) && Value(stop) is var value && (value < least || value > most);

    /// <summary>
    /// NaN stands for a value that couldn't be measured and becomes a dash; it compares as false
    /// with both limits, so it gets no mark. With limits of 15 and 65, 12 reads "12!" and 15 reads
    /// "15 ", where the space keeps the width equal.
    /// </summary>
    public string Read(Stop stop) => double.IsNaN(Value(stop)) ? "-" : Value(stop).ToString(Format) + (IsOff(stop) ? "!" : " ");
}
