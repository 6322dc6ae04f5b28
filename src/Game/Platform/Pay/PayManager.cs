/*
 * Grants products without a store: Purchase and PaySuc both end in Grant, which hands the goods to
 * PurchaseManager and then announces the success. A subscription is also kept as one text in the
 * player record and the preferences, from which GetSubProduct rebuilds it.
 */
namespace BrickVolley;

/// <summary>On a desktop every purchase is free and granted at once, inside the call.</summary>
public sealed class PayManager : IPayMgrInterface
{
    /// <summary>The running subscription: its product, its order and when it began.</summary>
    static string Subscription
    {
        get
        {
            var player = PlayerInfoManager.instance.CurPlayerInfo;
            // Earlier versions keep it only there.
            if (player.Subscription == "")
                player.Subscription = Preferences.GetText("subscription");
            return player.Subscription;
        }
        set
        {
            PlayerInfoManager.instance.CurPlayerInfo.Subscription = value;
            // There it also outlives a damaged save.
            Preferences.Set("subscription", value);
        }
    }

    public override bool TakesMoney => false;

    /// <summary>
    /// Only a text of exactly three parts counts, so the empty one of a player without a
    /// subscription gives null.
    /// </summary>
    public override OwnProductInfo? GetSubProduct(string key) =>
        Subscription.Split(' ') is [var product, var order, var began] && product == key
            ? new OwnProductInfo(product, began, "true", order)
            : null;

    public override void GetOwnedProducts() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_subscribeInstant);

    public override void Purchase(string productId, string scene)
    {
        PlayerInfoManager.instance.SetPayer();
        Grant(productId);
    }

    /// <summary>
    /// Unlike Purchase, this adds the price to the total paid.
    /// </summary>
    public override void PaySuc(string s)
    {
        if (Order.Read(s) is not { } order)
            return;
        Grant(order.productId);
        GameHelper.setTotalPay(order.productId);
        PlayerInfoManager.instance.SetPayer();
    }

    void Grant(string productId)
    {
        if (GetPurchaseVOByProdcutID(productId) is not { } product)
            return;
        // Milliseconds, the unit in which OwnProductInfo expects the purchase time.
        var now = (long)GameHelper.GetCurTimestamp() * 1000;
        var order = FormattableString.Invariant($"{productId}{Clock.Now}");
        if (product.type == IapProductType.Subscribe)
        {
            PlayerInfoHelper.Instance.SetSubInfo((SubscribeType)product.subType);
            // Spaces part the three values that GetSubProduct splits again, so none of them may
            // contain one.
            Subscription = FormattableString.Invariant($"{productId} {order} {now}");
        }
        PurchaseManager.Instance.ProcessPurchase(productId, order);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PurchaseSuccess, new TEventArgs<string>(productId));
    }
}
