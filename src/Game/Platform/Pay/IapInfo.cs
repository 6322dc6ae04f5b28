using System.Globalization;

namespace BrickVolley;

/// <summary>What the store tells of one product.</summary>
/// <param name="price">As the player's own store shows it.</param>
public sealed record IapInfo(
    string productId,
    string? type,
    string price,
    long price_amount_micros,
    string price_currency_code,
    string? title,
    string? description,
    string? subscriptionPeriod,
    string? skuDetailsToken)
{
    /// <summary>The price as a plain number, whatever signs the player's store writes it with.</summary>
    public string Amount => (price_amount_micros / 1_000_000m).ToString("0.######", CultureInfo.InvariantCulture);
}

public sealed record LocalIapConfig(List<IapInfo>? localConfig);
