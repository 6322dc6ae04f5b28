/*
 * Defines a medal rate table that supplies no rows.
 */
namespace BrickVolley;

public sealed record MedalRateVO(int id) : IConfigRow;

public sealed class MedalRateConfig : BaseConfig<MedalRateVO>
{
    protected override IEnumerable<MedalRateVO> InitConfig() => [];
}
