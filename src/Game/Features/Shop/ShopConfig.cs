/*
 * Describes goods of a shop in one table, each with the screens that offer it. Rows with
 * productGetType 1 may name a purchase by purchaseId, while rows with 2 carry their own price in
 * diamonds and their items. Optional values fall back to 0, false or empty.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A good of the old shop.</summary>
/// <param name="productGetType">1 for money, 2 for diamonds.</param>
/// <param name="productView">The screens that offer it.</param>
/// <param name="productCoin">Price in diamonds.</param>
public sealed record ShopVO(
    int id,
    int productGetType,
    List<string> productView,
    int purchaseId = 0,
    int unlockLv = 0,
    bool oneOff = false,
    int productCoin = 0) : IConfigRow
{
    public List<int> items { get; init; } = [];
    /// <summary>
    /// Equal to the id, so renumbering a row changes its product type as well.
    /// </summary>
    public int shopProductType => id;
    public int productClassType { get; init; } = 1;
    public int timesPerDay { get; init; }
    public int discountOff { get; init; }
    public int sign { get; init; }
    public string name { get; init; } = "";
    public string desc { get; init; } = "";
}

/// <summary>Not registered: <see cref="PurchaseConfig"/> and <see cref="CoinBuyShopConfig"/> have taken its place.</summary>
public sealed class ShopConfig : BaseConfig<ShopVO>
{
    /// <summary>
    /// Rows 15 and 16 are the ones with items, as pairs of id and count: three revive cards for
    /// 1200 come to 400 each, against 500 for a single one. The purchaseId numbers are not ids of
    /// PurchaseConfig, whose rows run from 1 to 25.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(1, 1, ["ShopCanvas"], 5001),
        new(2, 1, ["ShopCanvas", "ReviveCanvas"], 7004),
        new(3, 1, ["ShopCanvas"], 8001, oneOff: true),
        new(4, 1, ["ShopCanvas"]),
        new(5, 1, ["ShopCanvas"]),
        new(6, 1, ["ShopCanvas"]),
        new(7, 1, ["ShopCanvas"]),
        new(8, 1, ["ShopCanvas"]),
        new(9, 1, ["ShopCanvas"]),
        new(10, 1, ["ShopCanvas"]),
        new(11, 1, ["PigBankCanvas"], 3001, unlockLv: 10),
        new(12, 1, ["PigBankCanvas"], 3002, unlockLv: 10),
        new(13, 1, ["PigBankCanvas"], 3003, unlockLv: 10),
        new(14, 1, ["PigBankCanvas"], 3004, unlockLv: 10),
        new(15, 2, ["ShopCanvas"], productCoin: 1200, oneOff: true) { items = [ReviveCard, 3] },
        new(16, 2, ["ShopCanvas"], productCoin: 500) { items = [ReviveCard, 1] },
    ]);
}
