using System.Text.Json;

namespace BrickVolley;

/// <summary>What the store tells of one purchase. The token is as good as the goods: it is never logged.</summary>
/// <param name="purchaseTime">Milliseconds since 1970.</param>
public sealed record Order(
    string orderId,
    string packageName,
    string productId,
    long purchaseTime,
    int purchaseState,
    string developerPayload,
    string purchaseToken)
{
    /// <summary>Nothing for a text that isn't an order.</summary>
    public static Order? Read(string text) => PlatformJson.Read<Order>(text) is { productId: not null, orderId: not null } order ? order : null;
}
