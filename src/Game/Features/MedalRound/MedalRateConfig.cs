namespace BrickVolley;

/// <summary>The medal rank's odds for a band of player levels.</summary>
/// <param name="level">Last player level of the band.</param>
/// <param name="winRate">A robot's chance to win a game, in percent.</param>
/// <param name="dailyGoldNum">Fewest and most gold medals that a robot can win in a day, as the next two for silver and bronze.</param>
public sealed record MedalRateVO(
    int id,
    int level,
    int winRate,
    List<int> dailyGoldNum,
    List<int> dailySilverNum,
    List<int> dailyBronzeNum) : IConfigRow;

public sealed class MedalRateConfig : BaseConfig<MedalRateVO>
{
    protected override void InitConfig() => AddRange(
    [
        //  id level  win gold      silver   bronze
        new(1, 50,    90, [30, 60], [0, 10], [0, 5]),
        new(2, 100,   80, [20, 50], [5, 15], [0, 5]),
        new(3, 200,   70, [15, 40], [5, 15], [0, 10]),
        new(4, 300,   60, [15, 40], [5, 20], [0, 20]),
        new(5, 400,   50, [15, 30], [5, 20], [0, 20]),
        new(6, 500,   40, [15, 30], [5, 20], [0, 20]),
        new(7, 99999, 40, [15, 30], [5, 20], [0, 20]),
    ]);
}
