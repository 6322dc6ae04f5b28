namespace BrickVolley;

public sealed record HardLevelVO(int id) : IConfigRow;

public sealed class HardLevelConfig : BaseConfig<HardLevelVO>
{
    protected override IEnumerable<HardLevelVO> InitConfig() => [];
}
