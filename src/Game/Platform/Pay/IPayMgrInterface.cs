namespace BrickVolley;

/// <summary>The store. Only <c>UI_PurchaseSuccess</c> tells that a purchase was paid and its goods granted.</summary>
public abstract class IPayMgrInterface
{
    /// <summary>Otherwise the player is told before each purchase that it costs nothing.</summary>
    public virtual bool TakesMoney => true;

    public virtual void Init() { }

    public virtual void Start() { }

    /// <param name="scene">Always "default".</param>
    public virtual void Purchase(string productId, string scene) { }

    /// <summary>Grants one order.</summary>
    public virtual void OnPurchaseCallback(string transation) { }

    public virtual void OnQuerySubsProduct(string str) { }

    /// <summary>Tells the store that the goods were delivered.</summary>
    public virtual void consumePurchase(string purchaseData) { }

    /// <summary>Asks for the subscriptions; <c>Data_subscribeInstant</c> tells when they are known.</summary>
    public virtual void GetOwnedProducts() { }

    /// <summary>Names the running period of an owned subscription.</summary>
    public string? GetSubOrderId(string key) => GetSubProduct(key)?.PeriodId();

    public bool HasSubProduct(string key) => GetSubProduct(key) is not null;

    public virtual void PaySuc(string s) { }

    public virtual void PayFailed(string error) { }

    public virtual void PayCanceled(string s) { }

    /// <summary>Grants the orders that came while the game was loading.</summary>
    public virtual void ProcessPurchaseCache() { }

    public virtual OwnProductInfo? GetSubProduct(string key) => null;

    /// <summary>Names a subscription's first period.</summary>
    public virtual string getInitOrderId(string orderId) => orderId + "_0";

    public virtual void RetryLoadAllPayConfig() { }

    public virtual void ClearRetryByPayFlag() { }

    /// <summary>Asks for the store's prices while they aren't known.</summary>
    public virtual void CheckGoogleLocalData() { }

    public virtual void OnMorvaneServerConfigCallback(string data) { }

    public virtual void OnMorvaneServerConfigFailCallback() { }

    public virtual string? GetOrderIdByOrder(string order) => "";

    public virtual void OnGoogleLocalConfigCallback(string s) { }

    public PurchaseVO? GetPurchaseVOByProdcutID(string productId) =>
        ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.productId == productId);

    public PurchaseVO? GetPurchaseVOByType(IapProductType type, int subType) =>
        ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.type == type && row.subType == subType);
}
