namespace BrickVolley;

/// <summary>A level on the map of the new survival mode.</summary>
/// <param name="unlockNumber">The main level that opens it.</param>
/// <param name="rewardId">What its first win pays.</param>
public sealed record SurvivalSingleItemData(int levelNumber, int unlockNumber, int rewardId, int rewardCount)
{
    internal static SurvivalSingleItemData Of(ChallengeVO row) =>
        new(row.id, row.unlock_level_id, row.challenge_reward[0], row.challenge_reward[1]);
}
