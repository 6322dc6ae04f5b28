/*
 * Lays out the box that sells the starter pack and names the sale, statistics entry and refresh
 * event that PackBox works with. Build creates the panel before its parts, since Price and Clock
 * hand their labels and buttons to it. The pack icons are told to refresh both after a purchase
 * and after a plain closing. Present is shared with the shop row, which shows it smaller.
 */
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The starter pack: a present from which everything looks out.</summary>
[Box(UIKey.UI_NoviceBox, address)]
public sealed class NoviceBoxPanel : TimedPackBox
{
    const string address = "Assets/Prefabs/UI/NoviceBox/NoviceBoxPanel.prefab";
    const float width = 940, height = 1380;

    protected override PackSales Pack => DataCenter.Ins.noviceDataMgr;

    protected override string PopType => G_shop_pop_type._starter_pack;

    protected override OZKEvent.EventType? Bought => OZKEvent.EventType.UI_RefreshNovice;

    protected override void OnClickClose()
    {
        // The base reports the click, locks both buttons and starts the "disappear" animation; the
        // event goes out right after, without waiting for that to end.
        base.OnClickClose();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshNovice);
    }

    [Template(address)]
    static Node Build()
    {
        var panel = new NoviceBoxPanel { btn_close = CloseButton(), Contents = new PackContents() };
        var goods = Line(860, 22, Goods(panel.Contents, 6, 112));
        // Attaches the contents component to the row whose labels it holds.
        goods.Add(panel.Contents);
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height, new Image(Art("Ui/panel_purple"))).With(
            Rays(900, Tone.Purple.Light.WithAlpha(0.3f)).At(Align.Center, 0, 190),
            Present(1.5f).At(Align.Center, 0, 195),
            Seal(Tone.Red, Words("shop_discount4", 54, 170, Tone.Red.Letters), 230).Entering(Stamp()).At(Align.Center, -330, -30),
            Clock(out panel.txt_time).At(Align.Upper, 0, -110),
            Plate("Ui/panel_white", 880, 210).With(goods.At(Align.Center, 0, 4)).At(Align.Center, 0, -300),
            Price(panel).At(Align.Lower, 0, 34),
            Ribbon(Tone.Yellow, "ui_pack_starter").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }

    /// <summary>
    /// The ball is added between back and front, so it looks out of the present. The front lands at
    /// 0.12 + 0.26 = 0.38 seconds, the back pops up from 0.42 and the ball from 0.5, after which it
    /// floats. Zoom multiplies all of it: the ball's frame of 288 becomes 360 through its own 1.25,
    /// and 540 in this box.
    /// </summary>
    internal static Node Present(float zoom) => new RectNode("Present", 500, 480) { Zoom = zoom }.With(
        Picture("Shop/pack_starter_back").Entering(Pop(0.42f), Breathe(2.8f)),
        new RectNode("Ball", 288, 288) { Zoom = 1.25f }.At(Align.Center, 0, 30).With(
            Ball("smiley", hasBack: false, hasFront: true).Entering(Pop(0.5f), Float(1.1f, 22))),
        Picture("Shop/pack_starter_front").Entering(Fall(0.12f)),
        Sparks(420, 300));
}
