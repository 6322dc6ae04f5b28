using System.Text.RegularExpressions;

namespace BrickVolley;

/// <summary>What the store tells of one purchase. Whoever has the token has the goods, so it is told to nobody else.</summary>
/// <param name="orderId">Missing where a voucher paid.</param>
/// <param name="purchaseTime">Milliseconds since 1970.</param>
public sealed partial record Order(
    string? orderId,
    string? packageName,
    string productId,
    long purchaseTime,
    int purchaseState,
    string? developerPayload,
    string? purchaseToken)
{
    /// <summary>Nothing for a text that isn't an order.</summary>
    public static Order? Read(string text) =>
        PlatformJson.Read<Order>(text) is { productId: not null } order ? order with { orderId = order.orderId ?? "" } : null;

    /// <summary>An order that can't be read, fit to be shown: what is or may be its token is struck out.</summary>
    public static string WithoutToken(string text) => Tokens().Replace(text, "***");

    [GeneratedRegex("""(?<=purchaseToken[\\"':\s]*)[^\\"',}\s:]+|[\w.\-+/=]{40,}""")]
    private static partial Regex Tokens();
}
