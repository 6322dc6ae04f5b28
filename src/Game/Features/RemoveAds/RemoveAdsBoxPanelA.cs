/*
 * Lays out the offer to remove advertising: a card with the picture, the amount of diamonds, the
 * price and a ribbon. PackBox is given the product, the name for reports and the way to show the
 * contents; the product comes from RemoveAdsControlA.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;

namespace BrickVolley;

/// <summary>Offers to play without advertising, with some diamonds.</summary>
[Box(UIKey.UI_RemoveAdsBoxA, address)]
public sealed class RemoveAdsBoxPanelA : PackBox
{
    const string address = "Assets/Prefabs/UI/RemoveAds/RemoveAdsBoxPanelA.prefab";

    public PackContents Contents = null!;

    /// <summary>
    /// Null when the control found no such pack.
    /// </summary>
    protected override PurchaseVO? Product => Control<RemoveAdsControlA>().CfgData;

    protected override string PopType => G_shop_pop_type._remove_ads_pack;

    protected override void Show(PurchaseVO product) => Contents.Show(product.items, mUIKey);

    [Template(address)]
    static Node Build()
    {
        var panel = new RemoveAdsBoxPanelA { btn_close = CloseButton(), Contents = new PackContents() };
        // The contents component gets its label here, and the same label is placed in the row
        // below, so what Show writes appears beside the diamonds.
        panel.Contents.txt_Diamond = Text(100, 420, Tone.Blue.Letters);
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", 900, 1180, new Image(Art("Ui/card_purple")), panel.Contents).With(
            Rays(860, Color.White.WithAlpha(0.7f)).At(Align.Center, 0, 200),
            Picture("Ui/icon_no_ads", 400).Entering(Fall(0.12f), Breathe()).At(Align.Center, 0, 230),
            Words("ui_no_ads_text", 50, 760).Dark().Sized(760, 130).At(Align.Center, 0, -60),
            Row(10, Picture("Ui/diamonds_1", 150), panel.Contents.txt_Diamond.Hugging()).Entering(Pop(0.5f)).At(Align.Center, 0, -205),
            Price(panel, isOnLight: true).At(Align.Lower, 0, 34),
            Ribbon(Tone.Blue, "ui_shop_no_ads").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }
}
