namespace BrickVolley;

[Controls(UIKey.UI_BuyDiamond)]
public sealed class BuyDiamondControl(string key) : IUIControl(key)
{
    /// <summary>Set by whoever opens the box: revive cards are wanted, not diamonds. It holds for one opening.</summary>
    public bool mIsReviveCard;

    /// <summary>All packs of nothing but diamonds, the smallest first.</summary>
    public List<PurchaseVO> Diamonds { get; private set; } = [];

    public bool IsReviveCard => mIsReviveCard;

    public void SetType(bool isReviveCard) => mIsReviveCard = isReviveCard;

    public override void Init()
    {
        if (!mIsReviveCard)
            Diamonds = DataHelper.GetPurchaseVOsByType(IapProductType.Coin);
    }

    public override void Release() => (mIsReviveCard, Diamonds) = (false, []);
}
