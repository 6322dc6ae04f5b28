namespace BrickVolley;

/// <summary>A pack that is sold for some days, in the shop. When its time is over or it was bought, it goes.</summary>
public abstract class PackSection : ShopPart
{
    string productId = "";

    public Label txt_cost = null!;
    public Label txt_time = null!;
    public Button btn_buy = null!;
    public PackContents Contents = new();

    protected abstract PackSales Pack { get; }

    protected abstract bool IsOnSale { get; }

    public sealed override bool IsDue() => GameHelper.ActiveIsOpen && IsOnSale;

    protected override void OnCreate() => btn_buy.Clicked = () => Till.Buy(productId);

    public override void Refresh()
    {
        if (Pack.Product is not { } product)
            return;
        (productId, txt_cost.Text, txt_time.Text) = (product.productId, product.priceLocale, Pack.Countdown);
        Contents.Show(product.items, UIKey.UI_Shop);
        CancelCalls();
        CallEvery(nameof(Tick), 1, 1);
    }

    void Tick()
    {
        if (IsDue())
            txt_time.Text = Pack.Countdown;
        else
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshShop);
    }
}
