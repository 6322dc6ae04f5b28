/*
 * Builds the shop row of the starter pack, shown while NoviceDataMgr says the sale runs. Build
 * spreads the goods by hand over the card, borrows the present from NoviceBoxPanel, and leaves
 * clock, price and buy button in inherited fields.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The starter pack in the shop: its present breaks out of the card.</summary>
public sealed class NovicePackItem : PackSection
{
    public override int Order => 20;

    public override string Key => "NovicePackItem";

    protected override PackSales Pack => DataCenter.Ins.noviceDataMgr;

    protected override bool IsOnSale => DataCenter.Ins.noviceDataMgr.Novicing();

    protected internal override RectNode Build()
    {
        Contents.txt_Diamond = Text(62, 220, Tone.Blue.Letters);
        // The layout below relies on five goods: the first four share a line, and the one at index
        // 4 stands alone beside the diamonds.
        var goods = Goods(Contents, 5, 96);
        // This expression also assigns the time label, price label and buy button, so its parts
        // cannot be dropped without losing those fields.
        var card = Plate("Ui/panel_purple", Width, 620).RectNode.With(
            Rays(700, Tone.Purple.Light.WithAlpha(0.3f)).At(Align.Left, -60),
            NoviceBoxPanel.Present(1.12f).At(Align.Left, 6, 24),
            Seal(Tone.Red, Words("shop_discount4", 50, 150, Tone.Red.Letters), 200).Entering(Stamp()).At(Align.LowerLeft, -16, -14),
            Words("ui_pack_starter", 62, 460, upper: true).At(Align.UpperRight, -36, -20),
            Clock(out txt_time).At(Align.UpperRight, -114, -106),
            Good(Picture("Ui/icon_diamond", 112), Contents.txt_Diamond).At(Align.Right, -290, 52),
            // The lives come last in the pack.
            goods[4].At(Align.Right, -70, 52),
            Line(500, 0, goods[..4]).At(Align.Right, -14, -92),
            (btn_buy = WideButton(Tone.Green, txt_cost = Text(60, 300, Tone.Green.Letters), 400, 118)).At(Align.LowerRight, -64, 26));
        card.Add(Contents);
        // The frame is 20 higher than the card of 620, which stands at its lower edge and so
        // leaves room above for what sticks out.
        return Frame(Width, 640, card.At(Align.Lower));
    }
}
