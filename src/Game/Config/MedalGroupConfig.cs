/*
 * Defines a medal group table that supplies no rows.
 */
namespace BrickVolley;

public sealed record MedalGroupVO(int id) : IConfigRow;

public sealed class MedalGroupConfig : BaseConfig<MedalGroupVO>
{
    protected override IEnumerable<MedalGroupVO> InitConfig() => [];
}
