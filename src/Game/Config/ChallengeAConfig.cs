using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A level of the old survival mode.</summary>
/// <param name="unlockLv">The main level that opens it.</param>
/// <param name="theme">1 green, 2 snow.</param>
/// <param name="rewards">The keys that a win brings.</param>
/// <param name="showKey">Picture key on the map, see <see cref="LevelRewardAsset"/>.</param>
public sealed record ChallengeAVO(int id, int unlockLv, int theme, List<int> rewards, string showKey) : IConfigRow;

public sealed class ChallengeAConfig : BaseConfig<ChallengeAVO>
{
    /// <summary>The main levels that open the survival levels, theme by theme.</summary>
    static readonly int[][] UnlockLevels =
    [
        [1, 4, 12, 20, 30, 45, 60, 75, 90, 99],
        [115, 130, 145, 160, 175, 190, 205, 220, 235, 249],
    ];

    protected override IEnumerable<ChallengeAVO> InitConfig() => UnlockLevels
        .SelectMany(static (levels, theme) => levels.Select((level, stop) => (level, theme: theme + 1, stop)))
        .Select(static (row, index) => new ChallengeAVO(
            index + 1, row.level, row.theme, [SurvivalKey, 2], LevelRewardAsset.KeyOf(row.theme, row.stop)));
}
