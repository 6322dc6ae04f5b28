/*
 * Defines a race table that supplies no rows.
 */
namespace BrickVolley;

public sealed record RaceVO(int id) : IConfigRow;

public sealed class RaceConfig : BaseConfig<RaceVO>
{
    protected override IEnumerable<RaceVO> InitConfig() => [];
}
