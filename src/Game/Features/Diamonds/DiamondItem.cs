/*
 * Shows one diamond pack and starts its purchase on a tap. DiamondItem does the work wherever its
 * widgets are laid out, and DiamondItemPlus passes it the pack that a list row receives.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A pack of nothing but diamonds.</summary>
public sealed class DiamondItem : Component
{
    const int largestPicture = 6;

    PurchaseVO? mData;

    public Label txt_Num = null!;
    public Label txt_Cost = null!;
    public Image img_Pack = null!;
    public Button mbtn = null!;

    public void SetItemData(PurchaseVO data)
    {
        mData = data;
        // The items begin with an id and its amount, so the second number is how many diamonds
        // there are.
        txt_Num.Text = data.items[1].ToString();
        txt_Cost.Text = data.priceLocale;
        // Pictures exist for 1 to 6, so a subType of 0 shows the first and one of 9 the sixth.
        img_Pack.Sprite = Art($"Ui/diamonds_{Math.Clamp(data.subType, 1, largestPicture)}");
    }

    protected override void OnCreate() => mbtn.Clicked = OnClickItem;

    void OnClickItem()
    {
        // Until a pack has been set, a tap does nothing.
        if (mData is not null)
            Till.Buy(mData.productId);
    }
}

/// <summary>The same as a row of the diamond box.</summary>
public sealed class DiamondItemPlus : VerticalScrollRectItem
{
    public DiamondItem Item = null!;

    protected override void OnRefresh(int index, object? data)
    {
        // Data of another kind, or none, leaves the item as it was.
        if (data is PurchaseVO pack)
            Item.SetItemData(pack);
    }
}
