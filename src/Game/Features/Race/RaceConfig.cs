namespace BrickVolley;

/// <summary>
/// The odds of the race for a band of player levels. The lists hold a value for each of the four robots; chances are percentages.
/// </summary>
/// <param name="level">Last player level of the band.</param>
/// <param name="baseRate">Scales the win rates of games played alongside the player.</param>
public sealed record RaceVO(int id, int level, int baseRate) : IConfigRow
{
    /// <summary>A game's win rate is drawn from the low value up to below the high one.</summary>
    public List<int> winRateLows { get; init; } = [80, 50, 30, 15];
    public List<int> winRateUps { get; init; } = [90, 60, 40, 25];

    /// <summary>While the player is away a robot plays a game in so many minutes, and wins it at the idle rate.</summary>
    public List<int> idleSpaces { get; init; } = [2, 3, 5, 10];
    public List<int> winRateIdles { get; init; } = [60, 40, 30, 20];

    /// <summary>Stars of a won game.</summary>
    public int oneStarRate { get; init; } = 20;
    public int twoStarRate { get; init; } = 20;
    public int thrStarRate { get; init; } = 60;
}

public sealed class RaceConfig : BaseConfig<RaceVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 50, 90),
        new(2, 100, 70),
        new(3, 200, 50),
        new(4, 300, 50),
        new(5, 400, 40),
        new(6, 500, 40),
        new(7, 99999, 40),
    ]);
}
