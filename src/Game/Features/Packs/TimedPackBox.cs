namespace BrickVolley;

/// <summary>The box of a pack that is sold for some days. It closes when its time is over.</summary>
public abstract class TimedPackBox : PackBox
{
    public Label txt_time = null!;
    public PackContents Contents = null!;

    protected abstract PackSales Pack { get; }

    protected sealed override PurchaseVO? Product => Pack.Product;

    protected override void Show(PurchaseVO product)
    {
        Contents.Show(product.items, mUIKey);
        CancelCalls(nameof(ShowTime));
        CallEvery(nameof(ShowTime), 1, 1);
        ShowTime();
    }

    void ShowTime()
    {
        if (Pack.TimeLeft > 0)
            txt_time.Text = Pack.Countdown;
        else
            Hide(true);
    }
}
