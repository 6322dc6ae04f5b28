namespace BrickVolley;

/// <summary>The rules of a pack that is sold for some days. They hear of its purchase first; boxes and rows come later.</summary>
public abstract class PackSales
{
    protected static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    protected abstract IapProductType Type { get; }

    public PurchaseVO? Product => DataHelper.GetPurchaseVOsByType(Type).FirstOrDefault();

    /// <summary>Seconds until the sale ends.</summary>
    public abstract double TimeLeft { get; }

    public virtual string Countdown => GameHelper.FormatTimeHMS(Math.Max(TimeLeft, 0));

    protected PackSales() => EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);

    /// <summary>Ends the sale; the settings are saved afterwards.</summary>
    protected abstract void EndSale();

    void OnPurchaseSuccessCallback(EventArgsBase? args)
    {
        if (args is not TEventArgs<string> bought || bought.Data != Product?.productId)
            return;
        EndSale();
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshShop);
    }
}
