/*
 * Holds the product that a purchase without money is about: Ask stores it before the panel opens,
 * because the panel reads it from here, and Release clears it.
 */
namespace BrickVolley;

[Controls(UIKey.UI_FreePurchase)]
public sealed class FreePurchaseControl(string key) : IUIControl(key)
{
    public PurchaseVO? Product { get; private set; }

    /// <summary>The player pressed a price where no money is taken.</summary>
    public void Ask(string productId)
    {
        Product = SDKManager.Instance.PayMgr.GetPurchaseVOByProdcutID(productId);
        if (Product is not null)
            UIManager.Ins.Show(mUIKey);
    }

    public override void Init() { }

    public override void Release() => Product = null;
}
