using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A survival level.</summary>
/// <param name="unlock_level_id">The main level that opens it.</param>
/// <param name="chapter_id">Number of the battle's background pictures.</param>
/// <param name="challenge_reward">What a win of the player's current survival level pays.</param>
public sealed record ChallengeVO(int id, int unlock_level_id, int chapter_id, List<int> challenge_reward) : IConfigRow;

public sealed class ChallengeConfig : BaseConfig<ChallengeVO>
{
    const int SurvivalLevels = 25;
    const int MainLevelsBetween = 7;

    protected override void InitConfig()
    {
        for (var id = 1; id <= SurvivalLevels; id++)
            Add(new(id, MainLevelsBetween * id, 1, [Diamond, DiamondsFor(id)]));
    }

    static int DiamondsFor(int level) => level switch
    {
        <= 2 => 10,
        3 => 15,
        <= 10 => 20,
        _ => 25,
    };
}
