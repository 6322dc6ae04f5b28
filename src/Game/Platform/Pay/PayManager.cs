namespace BrickVolley;

/// <summary>On a desktop every purchase is free and granted at once, inside the call.</summary>
public sealed class PayManager : IPayMgrInterface
{
    public override bool TakesMoney => false;

    public override void Purchase(string productId, string scene)
    {
        PlayerInfoManager.instance.SetPayer();
        Grant(productId);
    }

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
        if (product.type == IapProductType.Subscribe)
            PlayerInfoHelper.Instance.SetSubInfo((SubscribeType)product.subType);
        PurchaseManager.Instance.ProcessPurchase(productId, FormattableString.Invariant($"{productId}{Clock.Now}"));
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PurchaseSuccess, new TEventArgs<string>(productId));
    }
}
