using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The shop's section with all diamond packs.</summary>
public sealed class DiamondItemGroup : ShopPart
{
    /// <summary>Width and height of each card, and how high its picture is. Only the last one is golden.</summary>
    static readonly (float Width, float Height, float Picture)[] cards =
        [(320, 330, 150), (320, 330, 172), (320, 330, 196), (300, 400, 208), (300, 400, 216), (360, 400, 262)];

    public DiamondItem[] items = [];

    public override int Order => 95;

    public override string Key => "DiamondParent";

    protected internal override RectNode Build()
    {
        items = [.. cards.Select(static card => Card(card.Width, card.Height, card.Picture, card == cards[^1]))];
        return Column(46, Row(20, [.. items.Take(3).Select(static item => item.Node)]), Row(20, [.. items.Skip(3).Select(static item => item.Node)]));
    }

    /// <summary>The whole card is the button. What lies in it stands out above its edge.</summary>
    static DiamondItem Card(float width, float height, float picture, bool isBest)
    {
        var item = new DiamondItem
        {
            txt_Num = Text(isBest ? 92 : 70, width - 20, Tone.Blue.Letters), txt_Cost = Text(54, width - 70, Tone.Green.Letters),
            img_Pack = Picture("Ui/diamonds_1", picture), mbtn = new Button(),
        };
        item.Framed(width, height, new Image(Art(isBest ? "Ui/card_gold" : "Ui/panel_blue")), item.mbtn);
        if (isBest)
            item.With(ShopLook.Glow(400).At(Align.Center, 0, 70), ShopLook.Sparks(280, 200).At(Align.Center, 0, 90));
        return item.With(
            item.img_Pack.At(Align.Lower, 0, isBest ? 196 : 184), item.txt_Num.At(Align.Lower, 0, isBest ? 122 : 118),
            Plate("Ui/button_small_green", width - 44, 96).With(item.txt_Cost.At(Align.Center, 0, 4)).At(Align.Lower, 0, 26));
    }

    public override void Refresh()
    {
        foreach (var (item, pack) in items.Zip(DataHelper.GetPurchaseVOsByType(IapProductType.Coin)))
            item.SetItemData(pack);
    }
}
