namespace BrickVolley;

public sealed record CompaignVO(int id) : IConfigRow;

public sealed class CompaignConfig : BaseConfig<CompaignVO>
{
    protected override IEnumerable<CompaignVO> InitConfig() => [];
}
