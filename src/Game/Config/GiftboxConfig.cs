/*
 * Defines a gift box table that supplies no rows.
 */
namespace BrickVolley;

public sealed record GiftboxVO(int id) : IConfigRow;

public sealed class GiftboxConfig : BaseConfig<GiftboxVO>
{
    protected override IEnumerable<GiftboxVO> InitConfig() => [];
}
