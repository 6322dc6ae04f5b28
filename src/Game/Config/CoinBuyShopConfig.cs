/*
 * Keeps a coin shop table without rows, so it offers nothing.
 */
namespace BrickVolley;

public sealed record CoinBuyShopVO(int id) : IConfigRow;

public sealed class CoinBuyShopConfig : BaseConfig<CoinBuyShopVO>
{
    protected override IEnumerable<CoinBuyShopVO> InitConfig() => [];
}
