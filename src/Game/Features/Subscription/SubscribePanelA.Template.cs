/*
 * Builds the look of the subscription box: a crown, the goods given at once, the daily goods, and
 * below them either prices or membership. Build creates the panel and passes it to the helpers,
 * which store their labels and buttons in its fields and return the nodes to place. The slots for
 * goods come from ShopLook, which also writes them into the panel's Instant and EachDay contents.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SubscribePanelA
{
    const float width = 980, height = 1370, cardWidth = 846;

    [Template(address)]
    static Node Build()
    {
        var panel = new SubscribePanelA { btn_close = CloseButton(), txt_info = Text(36, 820).Dark() };
        panel.txt_info.RectNode.Height = 92;
        // Has to take the pointer, or ClickRichText would get no presses on the text.
        panel.txt_info.TakesPointer = true;
        panel.txt_info.Node.Add(new ClickRichText { text = panel.txt_info });
        // Measured from the upper edge, the goods at once take 112 to 512, the daily ones 532 to
        // 862, and the part below 890 to 1190. Prices and Member have the same size and place, so
        // one can stand in for the other without moving anything else.
        var screen = PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height, new Image(Art("Ui/box_purple"))).With(
            Crown(),
            AtOnce(panel).At(Align.Upper, 0, -112), Daily(panel).At(Align.Upper, 0, -532),
            panel.obj_not_buy = Prices(panel).At(Align.Upper, 0, -890), panel.obj_bought = Member(panel).At(Align.Upper, 0, -890),
            panel.txt_info.At(Align.Lower, 0, 62),
            Plate("Ui/title_yellow", 800, 186)
                .With(Words("ui_sub_title", 92, 600, Tone.Yellow.Letters, upper: true).At(Align.Center, 0, 8)).At(Align.Upper, 0, 76),
            panel.btn_close.At(Align.UpperRight, 14, 120)));
        // Its crown makes it higher above the middle than below.
        panel.btn_close.Node.Parent!.At(Align.Center, 0, -110);
        return screen;
    }

    /// <summary>Falls onto the ribbon, and goes on glittering there.</summary>
    static Node Crown()
    {
        var rays = Rays(1000, Tone.Yellow.Light.WithAlpha(0.5f));
        var crown = Picture("Ui/icon_crown", 250);
        // The crown waits 500 above its place for 0.15 seconds, lands with a bounce at 0.75, and
        // then sways 3 degrees to either side in a loop.
        crown.Node.Add(new Animator(
            new Animation("come", 0.75f).Shift("", Ease.OutBounce, (0, new(0, 500)), (0.15f, new(0, 500)), (0.75f, default)).Then("sway"),
            new Animation("sway", 3).Turn("", Ease.InOutSine, (0, 0), (0.75f, 3), (2.25f, -3), (3, 0)).Loop()));
        // A frame without size takes no room and keeps rays, crown and sparks centred on one
        // point.
        return Frame(0, 0, rays, crown, ShopLook.Sparks(320, 200)).At(Align.Upper, 0, 172);
    }

    static RectNode AtOnce(SubscribePanelA panel)
    {
        panel.txt_instant_coin = Text(92, 330, Tone.Blue.Letters);
        // Must come before the card is used, because it creates the four slots that panel.Instant
        // fills.
        var goods = ShopLook.Goods(panel.Instant, 4, 112, ShopLook.OnGold);
        return new RectNode("AtOnce", cardWidth, 400, new Image(Art("Ui/card_gold")), panel.Instant).With(
            Heading("ui_sub_now", ShopLook.OnGold),
            ShopLook.Shining("Ui/diamonds_5", 220).At(Align.Left, 36, 16), panel.txt_instant_coin.At(Align.LowerLeft, 6, 26),
            Row(4, goods).At(Align.Center, 166, 12),
            Row(14, Picture("Ui/icon_no_ads", 92), Words("ui_shop_no_ads", 50, 330, ShopLook.OnGold).Hugging()).At(Align.Center, 166, -132));
    }

    static RectNode Daily(SubscribePanelA panel)
    {
        panel.txt_daily_coin = Text(50, 180, Tone.Blue.Letters);
        // The surprise is a fixed picture with a fixed "x1". Only the two slots between it and the
        // diamonds belong to EachDay.
        var surprise = Picture("Ui/icon_gift", 140).With(Picture("Ui/sign_question", 74).At(Align.Center, 0, -22));
        return new RectNode("Daily", cardWidth, 330, new Image(Art("Ui/panel_blue")), panel.EachDay).With(Heading("ui_sub_daily", Tone.Blue.Letters),
            Row(34, [ShopLook.Good(Picture("Ui/icon_diamond", 140), panel.txt_daily_coin),
                .. ShopLook.Goods(panel.EachDay, 2, 140, Tone.Blue.Letters),
                ShopLook.Good(surprise, Text(48, 144, Tone.Blue.Letters, "x1"))]).At(Align.Center, 0, -38));
    }

    static Label Heading(string key, TextStyle letters) => Words(key, 58, 700, letters).At(Align.Upper, 0, -16);

    static RectNode Prices(SubscribePanelA panel)
    {
        // The labels come first because the buttons below are built around them.
        panel.txt_week_price = Text(66, 330, Tone.Green.Letters);
        panel.txt_month_price = Text(66, 330, Tone.Green.Letters);
        panel.txt_discount = Text(40, 130, Tone.Red.Letters);
        // Two prices of 405 leave a gap of 36 in the width of 846. The month gives up 110 for the
        // seal: its words get 390 - 110 = 280 and move 55 to the left.
        return Frame(cardWidth, 300,
            Price("ui_sub_week", panel.btn_week = WideButton(Tone.Green, panel.txt_week_price, 405, 150)).At(Align.Left),
            Price("ui_sub_month", panel.btn_month = WideButton(Tone.Green, panel.txt_month_price, 405, 150), 110).At(Align.Right),
            ShopLook.Seal(Tone.Red, panel.txt_discount, 156).At(Align.UpperRight, 50, 12));
    }

    /// <param name="seal">Room for one beside the words.</param>
    static RectNode Price(string time, Button price, float seal = 0) =>
        Frame(405, 300, Words(time, 56, 390 - seal, Tone.Purple.Letters).At(Align.Upper, -seal / 2, -30), price.At(Align.Lower, 0, 38));

    /// <summary>
    /// Takes the same 300 in height as Prices, whose place it shares.
    /// </summary>
    static RectNode Member(SubscribePanelA panel)
    {
        panel.txt_time = Text(50, 620);
        return Frame(cardWidth, 300,
            Row(20, Picture("Ui/icon_badge_check", 92), Words("ui_sub_member", 62, 680, Tone.Purple.Letters).Hugging()).At(Align.Upper, 0, -36),
            Plate("Ui/panel_purple", 780, 118)
                .With(Picture("Ui/icon_clock", 120).At(Align.Left, 4, 4), panel.txt_time.At(Align.Center, 52, 3)).At(Align.Lower, 0, 42));
    }
}
