/*
 * Builds the box that sells the week pack and gives its base classes the sales, the PopType and
 * the event they work with. Build creates the panel first and fills its fields while it lays out
 * the nodes. TimedPackBox then writes the goods and, once a second, the countdown into those same
 * fields, and hides the box when no time is left.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>The week pack: a market stall, with the basket on the counter and its goods laid out before it.</summary>
[Box(UIKey.UI_WeekPack, address)]
public sealed class WeekBoxPanel : TimedPackBox
{
    const string address = "Assets/Prefabs/UI/WeekPack/WeekPackPanel.prefab";
    const float width = 960, height = 1330;

    protected override PackSales Pack => DataCenter.Ins.weekPackDataMgr;

    protected override string PopType => G_shop_pop_type._week_pack;

    protected override OZKEvent.EventType? Bought => OZKEvent.EventType.UI_RefreshWeek;

    [Template(address)]
    static Node Build()
    {
        var panel = new WeekBoxPanel { btn_close = CloseButton(), Contents = new PackContents { txt_Diamond = Text(110, 460, Tone.Blue.Letters) } };
        var goods = Line(880, 28, Goods(panel.Contents, 5, 120));
        goods.Add(panel.Contents);
        // Clock hands out txt_time while these arguments are evaluated, and ShowTime writes to
        // that label. The awning is 60 wider than the box; it stays flat until 0.1 s and is fully
        // unrolled at 0.5 s.
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height).With(
            Picture("Shop/market_stall"),
            Rays(740, Color.White.WithAlpha(0.5f)).At(Align.Center, 0, 200),
            Picture("Ui/pack_week", 480).Entering(Fall(0.15f), Breathe()).At(Align.Center, 0, 165),
            Sparks(560, 360).At(Align.Center, 0, 220),
            Row(10, Picture("Ui/icon_diamond", 110), panel.Contents.txt_Diamond.Hugging()).Entering(Pop(0.5f)).At(Align.Center, 0, -180),
            goods.At(Align.Center, 0, -320),
            Price(panel).At(Align.Lower, 0, 26),
            Plate("Shop/shop_awning", width + 60, 112).Entering(new Animation("roll", 0.5f)
                .Scale("", Ease.OutBack, (0, new(1, 0)), (0.1f, new(1, 0)), (0.5f, Vector2.One))).At(Align.Upper, 0, -20),
            Clock(out panel.txt_time).At(Align.Upper, 0, -150),
            Ribbon(Tone.Green, "ui_shop_week_pack").At(Align.Upper, 0, 110),
            panel.btn_close.At(Align.UpperRight, 14, 110)));
    }
}
