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
    string? skuDetailsToken);

public sealed record LocalIapConfig(List<IapInfo>? localConfig);
