namespace BrickVolley;

[Controls(UIKey.UI_Shop)]
public sealed class ShopControl(string key) : IUIControl(key)
{
    /// <summary>The page opens at the diamonds.</summary>
    public bool ToDiamond;

    /// <summary>The page opens at the revive cards.</summary>
    public bool ToSpecialTitle;

    public override void Init() { }

    public override void Release() { }
}
