namespace BrickVolley;

public sealed record GuideVO(int id) : IConfigRow;

public sealed class GuideConfig : BaseConfig<GuideVO>
{
    protected override IEnumerable<GuideVO> InitConfig() => [];
}
