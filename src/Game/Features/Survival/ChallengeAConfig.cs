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

    protected override void InitConfig()
    {
        var id = 0;
        for (var theme = 1; theme <= UnlockLevels.Length; theme++)
            for (var stop = 0; stop < UnlockLevels[theme - 1].Length; stop++)
                Add(new(++id, UnlockLevels[theme - 1][stop], theme, [ResId.SurvivalKey, 2], LevelRewardAsset.KeyOf(theme, stop)));
    }
}
