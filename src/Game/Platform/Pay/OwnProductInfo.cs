using System.Globalization;

namespace BrickVolley;

/// <summary>A subscription that the player owns, as the store tells it.</summary>
/// <param name="purchaseTime">Milliseconds since 1970.</param>
public sealed record OwnProductInfo(string productId, string purchaseTime, string autoRenewing, string orderId)
{
    /// <summary>Names the running period: the order id and the number of whole weeks or months that have passed.</summary>
    internal string? PeriodId()
    {
        if (!long.TryParse(purchaseTime, NumberStyles.None, CultureInfo.InvariantCulture, out var bought))
            return null;
        var now = (long)GameHelper.GetCurTimestamp() * 1000;
        return productId switch
        {
            ConstValue.Week_Product_ID_a or ConstValue.Week_Product_ID_b => $"{orderId}_{GameHelper.IntervalWeek(now, bought)}",
            ConstValue.Month_Product_ID => $"{orderId}_{GameHelper.IntervalMonth(now, bought)}",
            _ => null,
        };
    }
}
