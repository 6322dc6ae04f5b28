/*
 * Exchanges product data with the phone's store: requests go out through _call, and answers come
 * back as JSON texts to the On... methods. A readable price answer fills the price table, copies
 * the prices into the purchase config and then asks for the owned subscriptions. Their answer
 * replaces OwnedList, which GetSubProduct searches, and raises Data_subscribeInstant. Init must
 * have set _call before any request.
 */
using System.Globalization;
using System.Text.Json;

namespace BrickVolley;

/// <summary>What the store sells and at what price, and which subscriptions the player owns.</summary>
public sealed partial class PayMgrAndroid
{
    /// <summary>By product id; empty until the store has told its prices.</summary>
    readonly Dictionary<string, IapInfo> IapGoogleLocalInfoDic = [];

    /// <summary>The publisher's list, by pay id.</summary>
    public readonly Dictionary<string, InAppProductInfo> IapMorvaneDataDic = [];

    /// <summary>
    /// Null until the first readable answer; until then GetSubProduct finds nothing.
    /// </summary>
    List<OwnProductInfo>? OwnedList;

    static List<PurchaseVO> Products => ConfigManager.Instance.Get<PurchaseConfig>()?.list ?? [];

    public override void GetOwnedProducts() => _call.Call("GetOwnedProducts");

    public override void OnQuerySubsProduct(string str)
    {
        // An unreadable answer keeps the former list and raises no event, while an empty list
        // replaces it.
        if (PlatformJson.Read<List<OwnProductInfo>>(str) is not { } owned)
            return;
        OwnedList = owned;
        foreach (var subscription in owned)
            if (GetPurchaseVOByProdcutID(subscription.productId) is { type: IapProductType.Subscribe, subType: 1 or 2 } product)
                PlayerInfoHelper.Instance.SetSubInfo((SubscribeType)product.subType);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_subscribeInstant);
    }

    public override OwnProductInfo? GetSubProduct(string key) => OwnedList?.Find(owned => owned.productId == key);

    public override void CheckGoogleLocalData()
    {
        // One known price is enough to stop further requests.
        if (IapGoogleLocalInfoDic.Count == 0)
            _call.Call("RequestGoogleLocalData");
    }

    public override void OnGoogleLocalConfigCallback(string s)
    {
        // The store's way to say that it knows nothing.
        if (s is "" or """{"localConfig":}""" || PlatformJson.Read<LocalIapConfig>(s) is not { } config)
            return;
        // TryAdd keeps the first entry of a product, so a later answer adds missing products but
        // changes no known price.
        foreach (var info in config.localConfig ?? [])
            if (info is { productId: not null, price: not null })
                IapGoogleLocalInfoDic.TryAdd(info.productId, info);
        foreach (var product in Products)
            if (IapGoogleLocalInfoDic.TryGetValue(product.productId, out var info))
                product.priceLocale = info.price;
        GetOwnedProducts();
    }

    public override void RetryLoadAllPayConfig() => _call.Call("RetryLoadAllPayConfig");

    public override void ClearRetryByPayFlag() => _call.Call("ClearReinitByPayFail");

    public override void OnMorvaneServerConfigCallback(string data)
    {
        // Here the last entry for a pay id wins, and an unreadable list changes nothing.
        foreach (var product in PlatformJson.Read<InAppGoodInfo>(data)?.inAppProductInfo ?? [])
            if (product.payId is { } payId)
                IapMorvaneDataDic[payId] = product;
    }

    /// <summary>The publisher's list can't be had: the store service gets the game's own.</summary>
    public override void OnMorvaneServerConfigFailCallback()
    {
        // The invariant culture keeps the point in a price: 0.99 becomes "0.99" even where the
        // player's language writes a comma.
        var products = Products.ConvertAll(product => new InAppProductInfoForSdk(
            product.shopItemshowName,
            product.price.ToString(CultureInfo.InvariantCulture),
            product.productId,
            product.shopItemcostType.ToString(CultureInfo.InvariantCulture),
            product.shopItemId));
        _call.Call("SetExcelInfoToInitGooglePay", JsonSerializer.Serialize(new InAppGoodInfoForSdk(products, "ozk_google_play")));
    }
}
