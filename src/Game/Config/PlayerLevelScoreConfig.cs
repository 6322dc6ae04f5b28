namespace BrickVolley;

/// <summary>
/// How a band of levels sorts players by skill. The hidden score rises with wins, falls with losses, and picks the class
/// whose range, both ends included, holds it.
/// </summary>
/// <param name="level">Last player level of the band.</param>
public sealed record PlayerLevelScoreVO(
    int id,
    int level,
    int winScore,
    int loseScore,
    List<int> newbieRange,
    List<int> normalRange,
    List<int> hardRange,
    List<int> challengeRange) : IConfigRow;

public sealed class PlayerLevelScoreConfig : BaseConfig<PlayerLevelScoreVO>
{
    protected override void InitConfig() => AddRange(
    [
        //  id level  win loss newbie   normal    hard      challenge
        new(1, 10,    1,  -5,  [0, 4],  [5, 10],  [],       []),
        new(2, 20,    1,  -5,  [0, 4],  [5, 14],  [15, 15], []),
        new(3, 50,    2,  -5,  [0, 6],  [7, 18],  [19, 20], []),
        new(4, 100,   3,  -5,  [0, 9],  [10, 27], [28, 30], []),
        new(5, 200,   4,  -5,  [0, 10], [11, 30], [31, 40], []),
        new(6, 300,   4,  -5,  [0, 10], [11, 35], [36, 50], []),
        new(7, 400,   4,  -5,  [0, 10], [11, 30], [31, 50], []),
        new(8, 500,   5,  -5,  [0, 10], [11, 30], [31, 50], []),
        new(9, 99999, 5,  -5,  [0, 10], [11, 30], [31, 50], []),
    ]);
}
