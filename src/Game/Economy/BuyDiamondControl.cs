namespace BrickVolley;

[Controls(UIKey.UI_BuyDiamond)]
public sealed partial class BuyDiamondControl(string key) : IUIControl(key)
{
    /// <summary>Set by whoever opens the box: revive cards are wanted, not diamonds.</summary>
    public bool mIsReviveCard;

    public override void Init() { }

    public override void Release() { }
}
