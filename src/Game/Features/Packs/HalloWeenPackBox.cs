using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The Halloween pack: a treasure in the moonlight, with a ghost above it.</summary>
[Box(UIKey.UI_HalloWeenPackBox, address)]
public sealed class HalloWeenPackBox : TimedPackBox
{
    const string address = "Assets/Prefabs/UI/HalloWeenPack/HalloWeenPackBox.prefab";
    const float width = 940, height = 1340;

    protected override PackSales Pack => DataCenter.Ins.halloweenPackDataMgr;

    protected override string PopType => G_shop_pop_type._halloween_pack;

    protected override OZKEvent.EventType? Bought => OZKEvent.EventType.UI_RefreshHaloWeenPack;

    [Template(address)]
    static Node Build()
    {
        var panel = new HalloWeenPackBox { btn_close = CloseButton(), Contents = new PackContents() };
        panel.Contents.txt_Diamond = Text(110, 460, Tone.Blue.Letters);
        var goods = Line(880, 20, [.. Goods(panel.Contents, 5, 116), Good(Picture("Ui/icon_no_ads", 104), Text(42, 116))]);
        goods.Add(panel.Contents);
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height).With(
            Picture("Shop/halloween_night"),
            Float(Ball("ghost", hasBack: true, hasFront: true), 1.65f, 3.2f, 30).At(Align.Center, 0, 310),
            Float(Ball("pumpkinman", hasBack: true, hasFront: true), 0.95f, 0, 0).At(Align.Center, -300, 40),
            Float(Ball("pumpkinman", hasBack: true, hasFront: true), 0.7f, 0, 0).At(Align.Center, 320, 26),
            Picture("Ui/diamonds_5", 330).Entering(Fall(0.2f), Breathe()).At(Align.Center, 0, 70),
            Sparks(700, 500).At(Align.Center, 0, 260),
            panel.Contents.txt_Diamond.Entering(Pop(0.6f)).At(Align.Center, 0, -100),
            goods.At(Align.Center, 0, -255),
            Price(panel).At(Align.Lower, 0, 34),
            Clock(out panel.txt_time).At(Align.Upper, -180, -116),
            Ribbon(Tone.Purple, "ui_pack_halloween").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }

    /// <param name="time">0 for what stands on the ground.</param>
    internal static Node Float(Node ball, float zoom, float time, float height) => new RectNode("Ball", 288, 288) { Zoom = zoom }.With(
        ball.Entering(Pop(0.35f), time > 0 ? PackLook.Float(time, height) : Breathe(1.9f, 1.05f)));
}
