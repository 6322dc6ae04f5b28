namespace BrickVolley;

/// <summary>A group of robots in the medal rank, from the strongest down. Rates are percentages.</summary>
/// <param name="groupWeight">Fewest and most robots of the group; the last group fills up to the full number.</param>
/// <param name="activeValue">The share of the group that plays at each check, from the first value up to below the second.</param>
/// <param name="winRate">Scales the level's win chance in such a game.</param>
/// <param name="goldRate">Weight of a gold medal for a won game, as the next two for silver and bronze.</param>
/// <param name="idleTime">Minutes of a game while the player is away.</param>
/// <param name="idleWinRate">Scales the level's win chance in a game while the player is away.</param>
/// <param name="medalRatio">Scales the medals that a robot can win in a day.</param>
public sealed record MedalGroupVO(
    int id,
    List<int> groupWeight,
    List<int> activeValue,
    int winRate,
    int goldRate,
    int silverRate,
    int bronzeRate,
    int idleTime,
    int idleWinRate,
    int medalRatio) : IConfigRow
{
    public int group => id;
}

public sealed class MedalGroupConfig : BaseConfig<MedalGroupVO>
{
    protected override void InitConfig() => AddRange(
    [
        //  id robots   active     win gold silver bronze idle win medals
        new(1, [1, 2],  [75, 149], 90, 80,  10,    10,    3,   80, 100),
        new(2, [2, 3],  [50, 100], 80, 70,  20,    10,    3,   80, 80),
        new(3, [2, 5],  [50, 100], 70, 60,  20,    20,    3,   60, 60),
        new(4, [5, 15], [20, 80],  50, 60,  20,    20,    3,   60, 50),
        new(5, [5, 15], [20, 60],  40, 60,  20,    20,    3,   60, 40),
        new(6, [5, 15], [15, 40],  40, 50,  30,    20,    3,   60, 30),
        new(7, [5, 15], [10, 30],  40, 50,  30,    20,    3,   60, 20),
        new(8, [5, 15], [10, 20],  40, 40,  30,    30,    3,   60, 10),
    ]);
}
