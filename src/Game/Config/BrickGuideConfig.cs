namespace BrickVolley;

public sealed record BrickGuideVO(int id) : IConfigRow;

public sealed class BrickGuideConfig : BaseConfig<BrickGuideVO>
{
    protected override IEnumerable<BrickGuideVO> InitConfig() => [];
}
