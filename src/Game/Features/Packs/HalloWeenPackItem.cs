/*
 * Builds the shop row of the Halloween pack and shows it for as long as the pack's own rules call
 * it on sale. Build makes the labels, places them on the card and leaves price, clock and buy
 * button in inherited fields. Purchases of other things reach the row through its handler, which
 * asks the shop to refresh.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The Halloween pack in the shop: a window into the night.</summary>
public sealed class HalloWeenPackItem : PackSection
{
    public override int Order => 30;

    public override string Key => "HalloWeenPack";

    protected override PackSales Pack => DataCenter.Ins.halloweenPackDataMgr;

    protected override bool IsOnSale => DataCenter.Ins.halloweenPackDataMgr.IsValid();

    /// <summary>
    /// The event comes with every successful purchase, not just that of this pack.
    /// </summary>
    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.UI_PurchaseSuccess, RefreshShop)];

    protected internal override RectNode Build()
    {
        Contents.txt_Diamond = Text(84, 400, Tone.Blue.Letters);
        // Set apart from the four goods below, since the revive cards get a picture and a place of
        // their own at the end of the line.
        Contents.txt_Revive = Text(42, 100);
        var goods = Goods(Contents, 4, 96);
        // The clock label, the price label and the buy button are assigned in the midst of this
        // expression, so removing one of these parts also leaves its field unset.
        var card = Picture("Shop/halloween_row").RectNode.With(
            Picture("Ui/diamonds_5", 330).Entering(Fall(0.2f), Breathe()).At(Align.Left, 90, -60),
            HalloWeenPackBox.Pumpkin(0.7f).At(Align.Left, -36, -140),
            Words("ui_pack_halloween", 58, 500, Tone.Purple.Letters, upper: true).At(Align.UpperRight, -30, -24),
            Clock(out txt_time).At(Align.UpperRight, -154, -108),
            Contents.txt_Diamond.At(Align.Right, -104, 62),
            Line(580, -14, [.. goods, Good(Picture("Ui/icon_revive_card", 96), Contents.txt_Revive)]).At(Align.Right, -14, -62),
            (btn_buy = WideButton(Tone.Green, txt_cost = Text(60, 300, Tone.Green.Letters), 400, 118)).At(Align.LowerRight, -104, 42));
        card.Add(Contents);
        return Frame(Width, 620, card.At(Align.Lower));
    }

    /// <summary>Whatever was bought. When it was this pack, the shop knows already.</summary>
    void RefreshShop(EventArgsBase? args)
    {
        // For this pack PackSales has ended the sale and dispatched the refresh itself.
        if (IsDue())
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshShop);
    }
}
