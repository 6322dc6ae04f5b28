/*
 * Sells packs for money in sections of the shop. A ShopSpecialItem ties a product type to its
 * price, button and goods, and the two sections build cards around such items. Each Build fills
 * the item's fields and adds the item and its Contents to the card's node. Later the section's
 * Refresh calls RefreshUI, which looks up the pack, and a press sends its product id to Till. Both
 * sections also refresh when Data_RemoveAds comes.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>A pack that the shop always sells for money.</summary>
public sealed class ShopSpecialItem : Component
{
    /// <summary>
    /// Empty until RefreshUI finds a pack. The button reads it at the press, not when the handler
    /// is set, so it buys the pack that was shown last.
    /// </summary>
    string _productId = "";

    public IapProductType _iapType;
    public Label txt_Cost = null!;
    public Button mbtn = null!;
    public PackContents Contents = new();

    /// <summary>Says that the pack also removes ads.</summary>
    public Node? obj_removeAds;

    /// <summary>
    /// Shows the first pack of the type. If there is none, price, goods and product id stay as they
    /// were.
    /// </summary>
    public void RefreshUI()
    {
        if (DataHelper.GetPurchaseVOsByType(_iapType) is not [var pack, ..])
            return;
        (_productId, txt_Cost.Text) = (pack.productId, pack.priceLocale);
        Contents.Show(pack.items, UIKey.UI_Shop);
        if (obj_removeAds is not null)
            obj_removeAds.Active = !PlayerInfoManager.instance.CurPlayerInfo.CloseAds;
    }

    protected override void OnCreate() => mbtn.Clicked = () => Till.Buy(_productId);
}

/// <summary>The chest with something of everything.</summary>
public sealed class SuperPackSection : ShopPart
{
    public ShopSpecialItem Item = null!;

    public override int Order => 60;

    public override string Key => "SuperPack";

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.Data_RemoveAds, _ => Refresh())];

    protected internal override RectNode Build()
    {
        Item = new ShopSpecialItem
        {
            _iapType = IapProductType.SuperPack, txt_Cost = Text(66, 320, Tone.Green.Letters),
            obj_removeAds = Frame(150, 120,
                Picture("Ui/icon_no_ads", 84).At(Align.Upper), Words("ui_shop_no_ads", 34, 180, Tone.Red.Letters).At(Align.Lower)),
        };
        Item.Contents.txt_Diamond = Text(112, 420, Tone.Blue.Letters);
        Item.mbtn = Price(Item.txt_Cost, 380, 124);
        // Goods also stores the icons and amounts in Item.Contents, where Contents.Show needs
        // them; the array returned here only serves to place them.
        var goods = Goods(Item.Contents, 4, 148, OnGold);
        var rays = Rays(900, Color.White.WithAlpha(0.5f));
        // The clipped Light node keeps the turning rays inside the card's border. The slots mirror
        // each other around the chest: 0 and 3 outside and higher, 1 and 2 further in and lower.
        var card = Plate("Ui/card_gold", Width, 600).RectNode.With(
            new RectNode("Light", new Clip()).Filling(14, 22, 14, 14).With(rays.At(Align.Center, 0, 60)),
            goods[0].At(Align.Center, -392, 100), goods[1].At(Align.Center, -262, -62),
            goods[3].At(Align.Center, 392, 100), goods[2].At(Align.Center, 262, -62),
            Shining("Ui/pack_super", 290).At(Align.Center, 0, 78), Item.Contents.txt_Diamond.At(Align.Center, 0, -84),
            Item.mbtn.At(Align.Lower, 0, 34), Item.obj_removeAds.At(Align.LowerRight, -50, 34));
        card.Add(Item);
        card.Add(Item.Contents);
        var title = Words("ui_shop_super_pack", 74, 410, Tone.Purple.Letters, upper: true);
        // The card takes the lower 600 of 668, so the title, 160 high, stands out 68 above it and
        // covers its upper 92.
        return Frame(Width, 668, card.At(Align.Lower), Plate("Ui/title_purple", 640, 160).With(title.At(Align.Center, 0, 10)).At(Align.Upper));
    }

    public override void Refresh() => Item.RefreshUI();
}

/// <summary>The life pack, while there are levels, and beside it, while there are ads, the one that removes them.</summary>
public sealed class LifePackSection : ShopPart
{
    /// <summary>
    /// Two halves and the gap of 24 in the row make up the full width: 488 + 24 + 488 = 1000.
    /// </summary>
    const float half = 488, height = 470, lowHeight = 290;

    public ShopSpecialItem Life = null!;
    public Label LifeName = null!;
    /// <summary>
    /// Kept, like LifeName, because ShowLife moves it after the card is built.
    /// </summary>
    public RectNode LifeGoods = null!;
    public ShopSpecialItem MoveAds = null!;

    public override int Order => 65;

    public override string Key => "LifePack";

    /// <summary>
    /// One reason is enough. Without levels but with ads, the section comes with only the card that
    /// removes them.
    /// </summary>
    public override bool IsDue() => NextLevel.Exists || !Player.CloseAds;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.Data_RemoveAds, _ => Refresh())];

    protected internal override RectNode Build()
    {
        var pink = new TextStyle("white_pink") { OutlineColor = Color.Hex("#C93F80"), OutlineWidth = 0.11f, Lip = 0.04f };
        Life = new ShopSpecialItem { _iapType = IapProductType.LifePack };
        Life.Contents.txt_Diamond = Text(50, 150, pink);
        var goods = Goods(Life.Contents, 2, 150, pink);
        var diamonds = Good(Picture("Ui/icon_diamond", 150), Life.Contents.txt_Diamond);
        MoveAds = new ShopSpecialItem { _iapType = IapProductType.RemoveAdPack };
        MoveAds.Contents.txt_Diamond = Text(66, 300, Tone.Blue.Letters);
        LifeGoods = Frame(430, 190, goods[0].At(Align.Left), goods[1].At(Align.Right), diamonds.At(Align.Center, -10, -10));
        LifeName = Words("ui_shop_life_pack", 58, 440, pink, upper: true);
        return Row(24,
            Card(Life, "pink", LifeName, LifeGoods),
            Card(MoveAds, "purple", Words("ui_shop_no_ads", 58, 440, Tone.Purple.Letters, upper: true),
                Frame(260, 230, Shining("Ui/icon_no_ads", 176).At(Align.Upper), Picture("Ui/icon_diamond", 84).At(Align.Left, 0, -22),
                    MoveAds.Contents.txt_Diamond.At(Align.Lower, 0, -14))));
    }

    /// <summary>
    /// Gives the item its price label and button, which must exist before OnCreate sets the click
    /// and RefreshUI writes the price.
    /// </summary>
    static Node Card(ShopSpecialItem item, string card, Label name, Node goods)
    {
        item.txt_Cost = Text(58, 300, Tone.Green.Letters);
        item.mbtn = Price(item.txt_Cost, 370, 112);
        var plate = Plate("Ui/card_" + card, half, height).RectNode.With(
            Glow(420, 0.7f).At(Align.Center, 0, 40), name.At(Align.Upper, 0, -14), goods.At(Align.Center, 0, 34), item.mbtn.At(Align.Lower, 0, 34));
        plate.Add(item);
        plate.Add(item.Contents);
        return plate;
    }

    /// <summary>
    /// Decides anew which cards show, then fills both, hidden or not. With ads removed and levels
    /// left, only the life pack remains and takes the wide form.
    /// </summary>
    public override void Refresh()
    {
        MoveAds.Node.Active = !Player.CloseAds;
        Life.Node.Active = NextLevel.Exists;
        ShowLife(isAlone: Player.CloseAds);
        Life.RefreshUI();
        MoveAds.RefreshUI();
    }

    /// <summary>Alone it takes the whole width, with the price beside the goods.</summary>
    void ShowLife(bool isAlone)
    {
        // Each value is set for both forms, so the card can change either way. Alone, the goods,
        // 430 wide around -210, end at 5, and the button, 370 wide around 240, begins at 55, so
        // they don't touch.
        Life.Sized(isAlone ? Width : half, isAlone ? lowHeight : height);
        LifeName.At(Align.Upper, isAlone ? -210 : 0, -14);
        LifeGoods.At(Align.Center, isAlone ? -210 : 0, isAlone ? -30 : 34);
        Life.mbtn.At(Align.Lower, isAlone ? 240 : 0, isAlone ? 92 : 34);
    }
}
