namespace BrickVolley;

/// <summary>From here on the shop has what is always there.</summary>
public sealed class SpecialOffersTitle : ShopPart
{
    public override int Order => 50;

    public override string Key => nameof(SpecialOffersTitle);

    protected internal override RectNode Build() => ShopLook.Heading("ui_shop_special_offers");
}
