namespace BrickVolley;

/// <summary>The box of a pack that is sold for some days. It closes when its time is over.</summary>
public abstract class TimedPackBox : PackBox
{
    public Label txt_time = null!;
    public PackContents Contents = null!;

    protected abstract double TimeLeft { get; }

    protected virtual string Format(double seconds) => GameHelper.FormatTimeHMS(seconds);

    protected override void Show(PurchaseVO product)
    {
        Contents.Show(product.items, mUIKey);
        CancelCalls(nameof(ShowTime));
        CallEvery(nameof(ShowTime), 1, 1);
        ShowTime();
    }

    void ShowTime()
    {
        if (TimeLeft > 0)
            txt_time.Text = Format(TimeLeft);
        else
            Hide(true);
    }
}
