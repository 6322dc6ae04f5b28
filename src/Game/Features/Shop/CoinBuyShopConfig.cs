/*
 * A list of two offers paid in diamonds, whose items pair a resource with its count: three cards
 * cost 1200, or 400 each, and a single one 500.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

public enum CoinBuyShopType { None, ReviveToken, SingleRevive }

/// <summary>Revive cards for diamonds.</summary>
public sealed record CoinBuyShopVO(int id, CoinBuyShopType type, List<int> items, int cost) : IConfigRow;

public sealed class CoinBuyShopConfig : BaseConfig<CoinBuyShopVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, CoinBuyShopType.ReviveToken, [ReviveCard, 3], 1200),
        new(2, CoinBuyShopType.SingleRevive, [ReviveCard, 1], 500),
    ]);
}
