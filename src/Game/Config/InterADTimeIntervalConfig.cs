namespace BrickVolley;

public sealed record InterADTimeIntervalVO(int id) : IConfigRow;

public sealed class InterADTimeIntervalConfig : BaseConfig<InterADTimeIntervalVO>
{
    protected override IEnumerable<InterADTimeIntervalVO> InitConfig() => [];
}
