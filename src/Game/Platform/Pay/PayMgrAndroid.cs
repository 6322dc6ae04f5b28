namespace BrickVolley;

/// <summary>The phone's store: a purchase begins here and comes back as an order, late, twice or never.</summary>
public sealed partial class PayMgrAndroid : IPayMgrInterface
{
    /// <summary>Seconds after which an unanswered purchase no longer holds up the next.</summary>
    const float callInterval = 5;

    /// <summary>Orders that came while the game was still loading.</summary>
    readonly List<string> purchaseCache = [];

    CallMgrAndroid _call = null!;

    /// <summary>When the purchase under way began.</summary>
    float lastCallTime = float.MinValue;

    public override void Init() => _call = new CallMgrAndroid("PayBridge");

    public override void Start() => _call.Call("InitPaySDK");

    public override void Purchase(string productId, string scene)
    {
        if (Clock.Now - lastCallTime < callInterval)
            return;
        lastCallTime = Clock.Now;
        if (GetPurchaseVOByProdcutID(productId) is not { } product)
            return;
        AnalyticsCtrl.Instance.G_iap(G_iap_g_act._iap_try, productId, "");
        if (product.shopItemId == "")
            Log.Warning($"The store's number of \"{productId}\" isn't set");
        _call.Call("PayForProduct", product.shopItemId, scene);
    }

    public override void PaySuc(string s)
    {
        if (Order.Read(s) is not { } order)
        {
            AnalyticsCtrl.Instance.G_iap(G_iap_g_act._iap_order_err, "", Order.WithoutToken(s));
            return;
        }
        if (!GlobalValue.gameLoading)
        {
            Log.Debug($"Order {order.orderId} waits until the game is loaded");
            AnalyticsCtrl.Instance.G_iap(G_iap_g_act._iap_complete_cache, order.productId, order.orderId!);
            purchaseCache.Add(s);
            return;
        }
        if (WasGranted(order))
        {
            lastCallTime = float.MinValue;
            consumePurchase(s);
            return;
        }
        AnalyticsCtrl.Instance.G_iap(G_iap_g_act._iap_complete, order.productId, order.orderId!);
        OnPurchaseCallback(s);
        consumePurchase(s);
        GameHelper.setTotalPay(order.productId);
        PlayerInfoManager.instance.SetPayer();
        if (IapGoogleLocalInfoDic.TryGetValue(order.productId, out var info))
            SDKManager.Instance.AnalyticsMgr.SendPurchaseEvent(info.Amount, info.price_currency_code);
        RemoteServerManager.instance.UploadThePlayerinfo();
    }

    public override void OnPurchaseCallback(string transation)
    {
        lastCallTime = float.MinValue;
        if (Order.Read(transation) is not { } order || GetPurchaseVOByProdcutID(order.productId) is not { } product)
            return;
        PlayerInfoManager.instance.SetPayer();
        if (product.type == IapProductType.Subscribe)
        {
            PlayerInfoHelper.Instance.SetSubInfo((SubscribeType)product.subType);
            GetOwnedProducts();
        }
        // Only now: an order whose goods could not be granted comes again from the store.
        Grant(order);
        consumePurchase(transation);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PurchaseSuccess, new TEventArgs<string>(order.productId));
    }

    /// <summary>The box that shows the goods is enough here: the screens that would want to hear of it aren't there yet.</summary>
    public override void ProcessPurchaseCache()
    {
        foreach (var text in purchaseCache)
        {
            var order = Order.Read(text)!;
            try
            {
                if (!WasGranted(order))
                    Grant(order);
                consumePurchase(text);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Order {order.orderId} stays with the store");
            }
        }
        purchaseCache.Clear();
    }

    public override void consumePurchase(string purchaseData) => _call.Call("ConsumePurchase", purchaseData);

    public override string? GetOrderIdByOrder(string order) => Order.Read(order)?.orderId;

    /// <summary>Without known prices the store may simply not be ready: the waiting box gives it another chance.</summary>
    public override void PayFailed(string error)
    {
        lastCallTime = float.MinValue;
        if (IapGoogleLocalInfoDic.Count > 0)
        {
            UIManager.Ins.Show(UIKey.UI_ShopFail);
            return;
        }
        UIManager.Ins.Show(UIKey.UI_Loading_Common);
        RetryLoadAllPayConfig();
    }

    public override void PayCanceled(string s)
    {
        lastCallTime = float.MinValue;
        UIManager.Ins.Show(UIKey.UI_ShopFail);
    }

    void Grant(Order order)
    {
        PurchaseManager.Instance.ProcessPurchase(order.productId, order.orderId!);
        GrantedOrders.Add(order);
        // The store hears of it next, and never sends the order again.
        PlayerInfoManager.instance.SaveNow();
        Log.Debug($"Order {order.orderId} is granted: {order.productId}");
    }

    bool WasGranted(Order order)
    {
        if (!GrantedOrders.Contains(order))
            return false;
        Log.Warning($"Order {order.orderId} came again; its goods are granted already");
        // They may not have reached the disk then.
        PlayerInfoManager.instance.SaveNow();
        return true;
    }
}
