/*
 * Builds the week pack's card for the shop and says when it is on sale. PackSection does the rest:
 * Refresh fills the labels and goods that Build made, then a tick each second asks IsOnSale again
 * and calls for a new shop when it no longer holds. Build therefore has to set txt_time, txt_cost,
 * btn_buy and the labels of Contents.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The week pack in the shop: a shelf in the green, with the basket in the middle.</summary>
public sealed class WeekPackItem : PackSection
{
    public override int Order => 40;

    public override string Key => "WeekPack";

    protected override PackSales Pack => DataCenter.Ins.weekPackDataMgr;

    /// <summary>It gives way to the starter pack.</summary>
    protected override bool IsOnSale => DataCenter.Ins.weekPackDataMgr.WeekPacking() && !DataCenter.Ins.noviceDataMgr.Novicing();

    protected internal override RectNode Build()
    {
        Contents.txt_Diamond = Text(84, 330, Tone.Blue.Letters);
        Contents.txt_Revive = Text(52, 130);
        // The four goods are placed by hand: 0 and 1 left of the basket, 2 and 3 right of it, the
        // inner two 140 lower than the outer.
        var goods = Goods(Contents, 4, 128);
        var card = Plate("Ui/panel_green", Width, 600).RectNode.With(
            Rays(620, Color.White.WithAlpha(0.55f)).At(Align.Center, 0, 70),
            goods[0].At(Align.Center, -390, 130), goods[1].At(Align.Center, -270, -10),
            goods[3].At(Align.Center, 390, 130), goods[2].At(Align.Center, 270, -10),
            Good(Picture("Ui/icon_revive_card", 128), Contents.txt_Revive).At(Align.Center, -390, -150),
            Picture("Ui/pack_week", 300).Entering(Fall(0.2f), Breathe()).At(Align.Center, 0, 58),
            Contents.txt_Diamond.At(Align.Center, 0, -104),
            Clock(out txt_time).At(Align.LowerRight, -10, 46),
            (btn_buy = WideButton(Tone.Green, txt_cost = Text(60, 240, Tone.Green.Letters), 310, 124)).At(Align.Lower, 0, 26));
        card.Add(Contents);
        // The card is 70 lower than this frame and sits at its bottom, so the title rises 70 above
        // the card's edge.
        return Frame(Width, 670, card.At(Align.Lower),
            Plate("Ui/title_green", 640, 160).With(
                Words("ui_shop_week_pack", 70, 410, Tone.Green.Letters, upper: true).At(Align.Center, 0, 10)).At(Align.Upper));
    }
}
