/*
 * Defines a purchase table that supplies no rows.
 */
namespace BrickVolley;

public sealed record PurchaseVO(int id) : IConfigRow;

public sealed class PurchaseConfig : BaseConfig<PurchaseVO>
{
    protected override IEnumerable<PurchaseVO> InitConfig() => [];
}
