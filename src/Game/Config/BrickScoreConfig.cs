namespace BrickVolley;

public sealed record BrickScoreVO(int id) : IConfigRow;

public sealed class BrickScoreConfig : BaseConfig<BrickScoreVO>
{
    protected override IEnumerable<BrickScoreVO> InitConfig() => [];
}
