/*
 * Keeps a reward table without rows, so DataHelper's search finds no reward.
 */
namespace BrickVolley;

public sealed record ChallengeRewardAVO(int id) : IConfigRow;

public sealed class ChallengeRewardAConfig : BaseConfig<ChallengeRewardAVO>
{
    protected override IEnumerable<ChallengeRewardAVO> InitConfig() => [];
}
