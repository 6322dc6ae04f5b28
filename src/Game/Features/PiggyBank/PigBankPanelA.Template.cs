/*
 * Builds the box of the piggy bank and fills the fields that Show writes to later. Build lays out
 * the whole, and Pig, Bar and Mark each make a part and store its labels and nodes in the panel.
 * Nesting matters here: Show hides the discount seal and the first mark through the parent of
 * their labels, so a label moved into another node would take the wrong thing with it.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;
using static BrickVolley.ShopLook;

namespace BrickVolley;

public sealed partial class PigBankPanelA
{
    const float width = 940, height = 1380;
    const float barWidth = 700;

    [Template(address)]
    static Node Build()
    {
        var panel = new PigBankPanelA { btn_close = CloseButton(), txt_info = Text(44, 800).Dark() };
        panel.txt_info.RectNode.Height = 130;
        var price = Price(panel, isOnLight: true);
        panel.txt_grayCost = Text(76, 380, Tone.Grey.Letters);
        panel.obj_UnBuy = Plate("Ui/button_grey", 460, 158).With(panel.txt_grayCost.At(Align.Center, 0, 7));
        // Lies at the top of the price block, where the grey plate stands in for the buy button;
        // Show turns on exactly one of the two.
        price.Add(panel.obj_UnBuy.At(Align.Upper));
        panel.txt_discount = Text(52, 170, Tone.Purple.Letters);
        panel.txt_discount.RectNode.Height = 130;
        // The frame is what Show switches, while the ball inside it carries the animations.
        panel.tran_ballParent = Frame(288, 288, Ball("chocolate", hasBack: false, hasFront: true).Entering(Pop(0.6f), Breathe(1.7f, 1.06f)));
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", width, height, new Image(Art("Ui/card_pink"))).With(
            Rays(900, Color.White.WithAlpha(0.7f)).At(Align.Center, 0, 190),
            (panel.Savings = new RectNode("Savings").With(Picture("Ui/diamonds_2", 200).Entering(Pop(0.35f)))).At(Align.Center, -270, -10),
            Pig(panel).At(Align.Center, 0, 170),
            panel.tran_ballParent.At(Align.Center, 300, 20),
            Seal(Tone.Purple, panel.txt_discount, 230).Entering(Stamp()).At(Align.Center, -320, 360),
            Bar(panel).At(Align.Center, 0, -190),
            panel.txt_info.At(Align.Center, 0, -345),
            price.At(Align.Lower, 0, 34),
            Ribbon(Tone.Red, "ui_piggy_title").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }

    /// <summary>The bank of that level.</summary>
    internal static Image PigOf(int level, float size)
    {
        // The level is part of the file name, so it must be one that has a picture; Pig asks for 1
        // to 4.
        var sprite = Assets.Get<Sprite>($"Assets/Prefabs/Sprites/PigBank/piggy_bank_main_levelicon0{level}.png");
        return new Image(sprite) { TakesPointer = false, KeepsAspect = true }.Framed(size, size);
    }

    static RectNode Pig(PigBankPanelA panel)
    {
        // All four lie on the same spot, with level 1 at index 0, and Show leaves one of them
        // active.
        panel.obj_pigs = [.. Enumerable.Range(1, 4).Select(static level => PigOf(level, 520).Node)];
        panel.txt_curDiamond = Text(60, 220);
        panel.Marker = Plate("Ui/counter_pill", 300, 92).With(
            Picture("Ui/icon_diamond", 92).At(Align.Left, -16), panel.txt_curDiamond.At(Align.Center, 26, 1));
        // The marker is a neighbour of the animated pig, not its child, so it doesn't breathe
        // along and keeps the place that Show gives it.
        return Frame(520, 520, new RectNode("Pig", 520, 520).With(panel.obj_pigs).Entering(Fall(0.12f), Breathe()), panel.Marker);
    }

    /// <summary>With its three marks: the start, the middle and full.</summary>
    static RectNode Bar(PigBankPanelA panel)
    {
        panel.sld_diamond = Progress(Tone.Yellow, barWidth, 60);
        panel.txt_diamond = Text(44, 170, Tone.Red.Letters);
        panel.txt_diamond2 = Text(44, 170, Tone.Red.Letters);
        panel.txt_maxDiamond = Text(44, 170, Tone.Red.Letters);
        // In the order start, middle, full, which Show relies on when it ticks them by index.
        panel.diamondOk = [.. Enumerable.Range(0, 3).Select(static _ => Picture("Ui/icon_badge_check", 58).Node)];
        // The middle mark stands at half the bar, whatever its amount; Show bends the slider's
        // value to match.
        return Frame(barWidth, 150, panel.sld_diamond.At(Align.Upper),
            Mark(panel.txt_diamond, panel.diamondOk[0]).At(Align.Left, -60),
            Mark(panel.txt_diamond2, panel.diamondOk[1]).At(Align.Center),
            Mark(panel.txt_maxDiamond, panel.diamondOk[2]).At(Align.Right, 60));
    }

    /// <summary>
    /// The amount sits directly in this frame, so its parent is the whole mark with diamond and
    /// tick.
    /// </summary>
    static RectNode Mark(Label amount, Node tick) =>
        Frame(170, 150, Picture("Ui/icon_diamond", 74).At(Align.Upper, 0, 7), tick.At(Align.Upper, 34, -22), amount.At(Align.Lower, 0, 4));
}
