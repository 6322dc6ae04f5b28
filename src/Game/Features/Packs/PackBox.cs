using static BrickVolley.G_shop_pop_g_act;

namespace BrickVolley;

/// <summary>A box that sells one thing for money. It closes as soon as that was bought.</summary>
public abstract class PackBox : UIBase
{
    string productId = "";

    public Button btn_close = null!;
    public Button btn_buy = null!;
    public Label txt_cost = null!;
    public Node obj_costsNothing = null!;

    protected abstract PurchaseVO? Product { get; }

    /// <summary>Its name in the statistics, one of <see cref="G_shop_pop_type"/>.</summary>
    protected abstract string PopType { get; }

    /// <summary>Tells that its pack was bought; most of those who must know hear of the purchase itself.</summary>
    protected virtual OZKEvent.EventType? Bought => null;

    /// <summary>Tells that it is gone, so that the next offer may come.</summary>
    protected virtual OZKEvent.EventType Closed => OZKEvent.EventType.UI_MainMeneCheckShowBox;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_buy.Clicked = OnClickBuy;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);

    public override void Refresh()
    {
        Report(_show);
        obj_costsNothing.Active = !SDKManager.Instance.PayMgr.TakesMoney;
        if (Product is not { } product)
            return;
        (productId, txt_cost.Text) = (product.productId, product.priceLocale);
        Show(product);
    }

    /// <summary>What changes with the pack and the player.</summary>
    protected virtual void Show(PurchaseVO product) { }

    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
        EventManager.Instance.DispatchEvent(Closed);
    }

    protected virtual void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        btn_close.Enabled = btn_buy.Enabled = false;
        Node.Need<Animator>().SetTrigger("disappear");
    }

    void OnClickBuy()
    {
        Report(_click_buy);
        GameSoundManager.instance.playSound("button");
        // Without the question of the till: the box has told already what it sells, and that it costs nothing here.
        SDKManager.Instance.PayMgr.Purchase(productId, "default");
    }

    void OnPurchaseSuccessCallback(EventArgsBase? args)
    {
        if (args is not TEventArgs<string> bought || bought.Data != productId)
            return;
        if (Bought is { } news)
            EventManager.Instance.DispatchEvent(news);
        Hide(true);
    }

    void Report(string act)
    {
        var control = Control<PackControl>();
        AnalyticsCtrl.Instance.G_shop_pop(PopType, act, control.from, control.popType);
    }
}
