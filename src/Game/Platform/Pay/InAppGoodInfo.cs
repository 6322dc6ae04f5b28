namespace BrickVolley;

/// <summary>A product on the publisher's own list.</summary>
public sealed record InAppProductInfo(string? name, float price, string? payId, string? consumable, string? shopItemId);

public sealed record InAppGoodInfo(List<InAppProductInfo>? inAppProductInfo, string? groupIndex);

/// <summary>The same list as the store service wants it from the game: all texts.</summary>
public sealed record InAppProductInfoForSdk(string name, string price, string payId, string consumable, string shopItemId);

public sealed record InAppGoodInfoForSdk(List<InAppProductInfoForSdk> inAppProductInfo, string groupIndex);
