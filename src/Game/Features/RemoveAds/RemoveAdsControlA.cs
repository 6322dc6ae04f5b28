/*
 * Init clears the flag that calls for this offer and looks up its first product, keeping it once
 * found.
 */
namespace BrickVolley;

[Controls(UIKey.UI_RemoveAdsBoxA)]
public sealed class RemoveAdsControlA(string key) : PackControl(key)
{
    public PurchaseVO? CfgData { get; private set; }

    public override void Init()
    {
        GlobalValue.needShowRemoveADBox = false;
        CfgData ??= DataHelper.GetPurchaseVOsByType(IapProductType.RemoveAdPack).FirstOrDefault();
    }
}
