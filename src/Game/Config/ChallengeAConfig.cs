namespace BrickVolley;

public sealed record ChallengeAVO(int id) : IConfigRow;

public sealed class ChallengeAConfig : BaseConfig<ChallengeAVO>
{
    protected override IEnumerable<ChallengeAVO> InitConfig() => [];
}
