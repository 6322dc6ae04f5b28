namespace BrickVolley;

public sealed record ResVO(int id) : IConfigRow;

public sealed class ResConfig : BaseConfig<ResVO>
{
    protected override IEnumerable<ResVO> InitConfig() => [];
}
