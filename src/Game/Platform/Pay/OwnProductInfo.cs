namespace BrickVolley;

/// <summary>A subscription that the player owns, as the store tells it.</summary>
/// <param name="purchaseTime">Milliseconds since 1970.</param>
public sealed record OwnProductInfo(string productId, string purchaseTime, string autoRenewing, string orderId);
