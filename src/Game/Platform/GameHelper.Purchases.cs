namespace BrickVolley;

public static partial class GameHelper
{
    /// <summary>Adds the product's price to what the player has ever paid.</summary>
    public static void setTotalPay(string productId)
    {
        if (ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.productId == productId) is not { } product)
            return;
        PlayerInfoManager.instance.CurPlayerInfo.TotalPay += product.price;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    /// <summary>As the store writes it; empty for a product that isn't sold.</summary>
    public static string GetLocalPriceByProductId(string productId) => DataHelper.GetPriceLocal(productId);

    /// <summary>The digits and the point of a price text; empty when they make no number.</summary>
    public static string GetNumFromStr(string str)
    {
        var number = string.Concat(str.Where(letter => char.IsAsciiDigit(letter) || letter == '.'));
        return number.Count(letter => letter == '.') <= 1 ? number : "";
    }

    public static string? GetProductIdByOrder(string order) => Order.Read(order)?.productId;
}
