/*
 * Looks up shop rows in the configs. Where a config is absent, the lookups give null, an empty
 * list, empty text or zeros, so callers need no check of the config itself.
 */
namespace BrickVolley;

public static partial class DataHelper
{
    public static DailyShopVO? GetDailyShopVO(int id) => Get<DailyShopConfig>()?.GetObjectById(id);

    public static List<DailyShopVO> DailyShopVOsByType(EDailyShopType type) =>
        Get<DailyShopConfig>()?.list.FindAll(row => row.type == type) ?? [];

    public static List<PurchaseVO> GetPurchaseVOsByType(IapProductType type) =>
        Get<PurchaseConfig>()?.list.FindAll(row => row.type == type) ?? [];

    /// <summary>
    /// Reads the row's present priceLocale, so a text set there later is the one returned. An
    /// unknown product gives empty text.
    /// </summary>
    public static string GetPriceLocal(string productId) =>
        Get<PurchaseConfig>()?.list.Find(row => row.productId == productId)?.priceLocale ?? "";

    public static PigBankGoldVO? GetPigBankGoldVO(int hardLevel, int pbLevel) =>
        Get<PigBankGoldConfig>()?.list.Find(row => row.hardLevel == hardLevel && row.pbLevel == pbLevel);

    /// <summary>Diamonds for a win with that many stars, and what each number of stars would bring.</summary>
    public static int GetPigBankGold(int hardLevel, int pbLevel, int star, out int oneGold, out int twoGold, out int threeGold)
    {
        var row = GetPigBankGoldVO(hardLevel, pbLevel);
        (oneGold, twoGold, threeGold) = row is null ? (0, 0, 0) : (row.oneStar, row.twoStar, row.threeStar);
        // With a row of 10, 20 and 30, two stars give 20. Zero or four stars give 0, though the
        // three out values are still filled.
        return star switch { 1 => oneGold, 2 => twoGold, 3 => threeGold, _ => 0 };
    }
}
