/*
 * InitConfig gives an empty sequence, so it supplies no rows.
 */
namespace BrickVolley;

public sealed record goldpassVO(int id) : IConfigRow;

public sealed class goldpassConfig : BaseConfig<goldpassVO>
{
    protected override IEnumerable<goldpassVO> InitConfig() => [];
}
