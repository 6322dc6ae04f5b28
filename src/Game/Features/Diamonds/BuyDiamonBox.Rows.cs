/*
 * Builds one hidden, named row for each kind of offer and hands them all to the scrolling list.
 * The lists in the other part of the class then ask for rows by these names and pass the pack to
 * show, if there is one. Card gives each row its size, plate and content component; Treasure,
 * Middle and Mark lay out what several rows have in common. Texts that depend on a pack stay empty
 * here, and prices are labels inside the buy buttons.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>What the rows of the list look like.</summary>
public sealed partial class BuyDiamonBox
{
    /// <summary>
    /// The gap belongs to a row's height in the list but not to its plate.
    /// </summary>
    const float rowWidth = 868, gap = 16;

    /// <summary>
    /// The names are the keys given to AppendItem, so a row renamed here must be renamed there too.
    /// DiamondItem stands here once although the box appends it several times.
    /// </summary>
    static VerticalScrollRect Rows()
    {
        (string Name, VerticalScrollRectItem Row)[] rows =
        [
            ("SuperPack", SuperPack()), ("MoveAds", NoAds()), ("LifePack", LifePack()), ("DiamondItem", DiamondPack()), ("MoreOffer", More()),
            ("WeekPack", WeekPack()), ("ReviveCardPart", ThreeCards()), ("ReviveCard", OneCard()),
        ];
        return Scrolling(new VerticalScrollRect { m_pairList = [.. rows.Select(static row => new PairVerticalScrollRect(row.Name, row.Row))] },
            rowWidth, longestList, [.. rows.Select(static row => row.Row.Node.Named(row.Name).Hidden())]);
    }

    static ShopSpecialItemPlus SuperPack()
    {
        // The price label is made first because the button is built around it, while the row keeps
        // both.
        var row = new ShopSpecialItemPlus { txt_Cost = Text(60, 240, Tone.Green.Letters), Contents = new PackContents() };
        row.mbtn = Price(row.txt_Cost);
        row.obj_removeAds = Mark("Ui/icon_no_ads", Words("ui_shop_no_ads", 36, 180, Tone.Red.Letters));
        return Treasure(row, row.Contents, "gold", "Ui/pack_super", "ui_shop_super_pack", 4, row.obj_removeAds, row.mbtn);
    }

    static WeekPackItemPlus WeekPack()
    {
        // Same layout as the super pack, but with five slots instead of four, and a clock with the
        // time label where the other has its no-ads sign.
        var row = new WeekPackItemPlus { txt_cost = Text(60, 240, Tone.Green.Letters), txt_time = Text(36, 180, Tone.Purple.Letters), Contents = new PackContents() };
        row.btn_buy = Price(row.txt_cost);
        return Treasure(row, row.Contents, "purple", "Ui/pack_week", "ui_shop_week_pack", 5, Mark("Ui/icon_clock", row.txt_time), row.btn_buy);
    }

    /// <summary>The best there is: its picture shines, and all that lies in it is shown.</summary>
    /// <param name="mark">Beside the price.</param>
    static T Treasure<T>(T row, PackContents contents, string card, string picture, string name, int slots, Node mark, Button buy) where T : VerticalScrollRectItem
    {
        // The diamond label is made here for both callers, which is why they pass contents without
        // one.
        contents.txt_Diamond = Text(80, 320, Tone.Blue.Letters);
        // Name, white plate and mark share the left edge at 358. The plate is 490 wide and so ends
        // at 848, 20 short of the row's 868.
        return Card(row, contents, 410, "Ui/card_" + card).With(
            Shining(picture, 280).At(Align.UpperLeft, 10, -20),
            contents.txt_Diamond.At(Align.LowerLeft, 18, 24),
            Words(name, 58, 490, Tone.Purple.Letters, upper: true).At(Align.UpperLeft, 358, -18),
            Plate("Ui/panel_white", 490, 160).With(Slots(contents, slots, 92).At(Align.Center, 0, 4)).At(Align.UpperLeft, 358, -104),
            mark.At(Align.LowerLeft, 358, 16),
            buy.At(Align.LowerRight, -22, 26));
    }

    static ShopSpecialItemPlus LifePack()
    {
        var row = new ShopSpecialItemPlus { txt_Cost = Text(56, 200, Tone.Green.Letters), Contents = new PackContents { txt_Diamond = Text(42, 112) } };
        row.mbtn = Price(row.txt_Cost, 244);
        // The room is tight: the name's 370 around a centre shifted by 22 reach from 227 to 597,
        // and the price of 244 begins at 604. A wider name or button would make them overlap.
        return Card(row, row.Contents, 250, "Ui/card_pink").With(
            Picture("Ui/pack_life", 190).At(Align.Left, 0, 8),
            Middle("ui_shop_life_pack", Tone.Red, Row(4, Good(Picture("Ui/icon_diamond", 80), row.Contents.txt_Diamond), Slots(row.Contents, 2, 84))),
            row.mbtn.At(Align.Right, -20, 4));
    }

    static ShopSpecialItemPlus NoAds()
    {
        var row = new ShopSpecialItemPlus { txt_Cost = Text(56, 200, Tone.Green.Letters), Contents = new PackContents { txt_Diamond = Text(62, 230, Tone.Blue.Letters) } };
        row.mbtn = Price(row.txt_Cost, 244);
        return Card(row, row.Contents, 200, "Ui/card_purple").With(
            Picture("Ui/icon_no_ads", 146).At(Align.Left, 34, 5),
            Middle("ui_shop_no_ads", Tone.Purple, Row(8, Picture("Ui/icon_diamond", 80), row.Contents.txt_Diamond.Hugging())),
            row.mbtn.At(Align.Right, -20, 4));
    }

    static DiamondItemPlus DiamondPack()
    {
        // The labels, picture and button belong to a DiamondItem, the component the shop's cards
        // use too. The row only wraps it, and Card puts it on the row's node. The first picture is
        // a start value that SetItemData replaces.
        var item = new DiamondItem { txt_Num = Text(84, 330, Tone.Blue.Letters), txt_Cost = Text(56, 200, Tone.Green.Letters), img_Pack = Picture("Ui/diamonds_1", 166) };
        item.mbtn = Price(item.txt_Cost, 244);
        return Card(new DiamondItemPlus { Item = item }, item, 184, "Ui/panel_blue").With(
            item.img_Pack.At(Align.Left, 14, 4), item.txt_Num.At(Align.Left, 240, 4), item.mbtn.At(Align.Right, -20, 4));
    }

    static MoreOffer More()
    {
        // It has neither plate nor content, so the row is nothing but its button of 108 in a
        // height of 112.
        var row = new MoreOffer { mbtn = SmallButton(Tone.Blue, Row(18, Words("ui_shop_more", 48, 390, Tone.Blue.Letters).Hugging(), Picture("Ui/sign_arrow_down", 40)), 560, 108) };
        return Card(row, null, 112, null).With(row.mbtn.At(Align.Center));
    }

    static ShopSpecialItemPlus ThreeCards()
    {
        // The price is in diamonds, so their icon stands beside the number. The box appends this
        // row without a pack; isThreeCard tells it from the other rows of its class.
        var row = new ShopSpecialItemPlus { isThreeCard = true, txt_Cost = Text(56, 130, Tone.Green.Letters), Contents = new PackContents { txt_Revive = Text(84, 250, Tone.Green.Letters) } };
        row.mbtn = Price(Row(8, Picture("Ui/icon_diamond", 62), row.txt_Cost.Hugging()), 280);
        return Card(row, row.Contents, 184, "Ui/panel_green").With(
            Picture("Ui/pack_cards", 160).At(Align.Left, 18, 4), row.Contents.txt_Revive.At(Align.Left, 240, 4), row.mbtn.At(Align.Right, -20, 4));
    }

    static OneReviveCardPlus OneCard()
    {
        var row = new OneReviveCardPlus
        {
            txt_num = Text(84, 250, Tone.Green.Letters), txt_cost = Text(56, 130, Tone.Green.Letters).Hugging(),
            txt_iap_cost = Text(56, 200, Tone.Green.Letters).Hugging(), obj_moneyIcon = Picture("Ui/icon_diamond", 62),
        };
        // Both kinds of price sit in the one button, the diamond icon with its number and the iap
        // label, so its width of 280 has to be judged with both in mind.
        row.mbtn = Price(Row(8, row.obj_moneyIcon, row.txt_cost, row.txt_iap_cost), 280);
        return Card(row, null, 184, "Ui/panel_green").With(
            Picture("Ui/icon_revive_card", 142).At(Align.Left, 70, 4), row.txt_num.At(Align.Left, 240, 4), row.mbtn.At(Align.Right, -20, 4));
    }

    /// <summary>A row on a coloured plate.</summary>
    static T Card<T>(T row, Component? content, float height, string? plate) where T : VerticalScrollRectItem
    {
        // A card of 184 takes 200 in the list, and the 16 left over are the space to the next row.
        row.height = height + gap;
        row.Framed(rowWidth, height);
        if (plate is not null)
            row.Node.Add(new Image(Art(plate)) { TakesPointer = false });
        // The plate goes in before the content, and callers add their pictures and texts after
        // both, so the plate lies behind everything.
        if (content is not null)
            row.Node.Add(content);
        return row;
    }

    /// <summary>Between picture and price: a name and what lies in the pack.</summary>
    static Node Middle(string name, Tone tone, Node goods) =>
        Column(4, Words(name, 50, 370, tone.Letters, upper: true), goods).At(Align.Center, -22, 4);

    /// <summary>
    /// Icon at the top and text at the bottom of a fixed frame: 86 of the 136 go to the icon, which
    /// leaves 50 for the text.
    /// </summary>
    static Node Mark(string icon, Label text) => Frame(184, 136, Picture(icon, 86).At(Align.Upper), text.At(Align.Lower));
}
