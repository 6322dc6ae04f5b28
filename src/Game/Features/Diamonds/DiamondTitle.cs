using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands above the shop's diamond packs, and says so if whoever buys one gets rid of ads too.</summary>
public sealed class DiamondTitle : ShopPart
{
    public Node obj_removeAllAds = null!;

    public override int Order => 90;

    public override string Key => "DiamondsTitle";

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.Data_RemoveAds, _ => Refresh())];

    protected internal override RectNode Build()
    {
        obj_removeAllAds = Row(8, Picture("Ui/icon_no_ads", 70), Words("ui_shop_no_ads", 44, 260, Tone.Red.Letters).Hugging());
        return ShopLook.Heading("ui_shop_category_diamond2", obj_removeAllAds);
    }

    public override void Refresh() => obj_removeAllAds.Active = !Player.CloseAds && GameHelper.IsBuyCoinNoAds();
}
