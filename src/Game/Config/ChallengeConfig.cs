/*
 * Keeps a challenge table without rows, so its count is zero.
 */
namespace BrickVolley;

public sealed record ChallengeVO(int id) : IConfigRow;

public sealed class ChallengeConfig : BaseConfig<ChallengeVO>
{
    protected override IEnumerable<ChallengeVO> InitConfig() => [];
}
