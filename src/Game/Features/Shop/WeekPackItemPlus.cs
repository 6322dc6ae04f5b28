/*
 * Shows the week pack in a row of a list, with a countdown that runs while the row is enabled.
 * OnRefresh ignores its data and takes the first pack of the type instead.
 */
namespace BrickVolley;

/// <summary>Sells the week pack and says how long it is still there.</summary>
public sealed class WeekPackItemPlus : VerticalScrollRectItem
{
    string productId = "";

    public Label txt_cost = null!;
    public Label txt_time = null!;
    public Button btn_buy = null!;
    public PackContents Contents = null!;

    protected override void OnInit() => btn_buy.Clicked = () => Till.Buy(productId);

    /// <summary>
    /// Starts at once and repeats every second. The method is called by name, hence nameof.
    /// </summary>
    protected override void OnEnable() => CallEvery(nameof(ShowTime), 0, 1);

    protected override void OnDisable() => CancelCalls();

    protected override void OnRefresh(int index, object? data)
    {
        if (DataHelper.GetPurchaseVOsByType(IapProductType.WeekPack) is not [var pack, ..])
            return;
        (productId, txt_cost.Text) = (pack.productId, pack.priceLocale);
        Contents.Show(pack.items, UIKey.UI_BuyDiamond);
        ShowTime();
    }

    void ShowTime()
    {
        // The next window follows at once.
        DataCenter.Ins.weekPackDataMgr.CheckWeekPackTime();
        // Held at 0, so that an end already past doesn't show as a negative time.
        txt_time.Text = GameHelper.FormatTimeHMS(Math.Max(0, PlayerInfoManager.instance.CurSettingInfo.WeekPackEndTime - GameHelper.GetCurTimestamp()));
    }
}
