/*
 * Lays out the box that sells the Halloween pack and tells the inherited selling code which sale,
 * statistics name and refresh event belong to it. Build creates the panel first, because the
 * helpers store the labels and buttons they make in its fields. PackBox then wires these buttons,
 * shows the price, and closes the box after the purchase.
 */
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The Halloween pack: a treasure in the moonlight.</summary>
[Box(UIKey.UI_HalloWeenPackBox, address)]
public sealed class HalloWeenPackBox : TimedPackBox
{
    const string address = "Assets/Prefabs/UI/HalloWeenPack/HalloWeenPackBox.prefab";
    const float width = 940, height = 1340;

    protected override PackSales Pack => DataCenter.Ins.halloweenPackDataMgr;

    protected override string PopType => G_shop_pop_type._halloween_pack;

    /// <summary>
    /// PackBox dispatches this after the purchase, and the pack icons listen for it to refresh
    /// themselves.
    /// </summary>
    protected override OZKEvent.EventType? Bought => OZKEvent.EventType.UI_RefreshHaloWeenPack;

    [Template(address)]
    static Node Build()
    {
        var panel = new HalloWeenPackBox { btn_close = CloseButton(), Contents = new PackContents() };
        panel.Contents.txt_Diamond = Text(110, 460, Tone.Blue.Letters);
        var goods = Line(880, 20, [.. Goods(panel.Contents, 5, 116), Good(Picture("Ui/icon_no_ads", 104), Text(42, 116))]);
        // The contents are a component and need a node to live on; the row of goods carries them.
        goods.Add(panel.Contents);
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height).With(
            Picture("Shop/halloween_night"),
            Pumpkin(0.95f).At(Align.Center, -300, 40),
            Pumpkin(0.7f).At(Align.Center, 320, 26),
            Picture("Ui/diamonds_5", 420).Entering(Fall(0.2f), Breathe()).At(Align.Center, 0, 120),
            Sparks(700, 500).At(Align.Center, 0, 260),
            panel.Contents.txt_Diamond.Entering(Pop(0.6f)).At(Align.Center, 0, -100),
            goods.At(Align.Center, 0, -255),
            Price(panel).At(Align.Lower, 0, 34),
            Clock(out panel.txt_time).At(Align.Upper, -180, -116),
            Ribbon(Tone.Purple, "ui_pack_halloween").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }

    /// <summary>
    /// The size sits on an outer node because the entrance and the breathing animate the zoom of
    /// the ball inside. At 0.7 the frame of 288 appears about 202 wide, whatever the animation
    /// does.
    /// </summary>
    internal static Node Pumpkin(float zoom) => new RectNode("Ball", 288, 288) { Zoom = zoom }.With(
        Ball("pumpkinman", hasBack: true, hasFront: true).Entering(Pop(0.35f), Breathe(1.9f, 1.05f)));
}
