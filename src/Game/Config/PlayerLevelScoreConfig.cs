namespace BrickVolley;

public sealed record PlayerLevelScoreVO(int id) : IConfigRow;

public sealed class PlayerLevelScoreConfig : BaseConfig<PlayerLevelScoreVO>
{
    protected override IEnumerable<PlayerLevelScoreVO> InitConfig() => [];
}
