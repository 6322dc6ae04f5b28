/*
 * Shows a product's price struck through, its goods in a grid and a button that takes them. Build
 * makes the slots once; Refresh reads the product from FreePurchaseControl and fills as many slots
 * as the goods need. Taking hides the box and passes the product id to PayMgr, while closing
 * starts the disappear animation.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Says before a purchase that no money moves, and shows all that one gets.</summary>
[Box(UIKey.UI_FreePurchase, address)]
public sealed class FreePurchasePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Shop/FreePurchasePanel.prefab";
    /// <summary>
    /// Goods past the tenth pair would not be shown. A subscription with its extra items fills all
    /// ten slots: six pairs and four.
    /// </summary>
    const int most = 10;
    const float size = 150;

    public PackContents Contents = null!;
    public Node[] Goods = [];
    public GridLayout Rows = null!;
    public Label txt_price = null!;
    public Button btn_Take = null!;
    public Button btn_Close = null!;
    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new FreePurchasePanel
        {
            Contents = new PackContents(), txt_price = Text(66, 260, Tone.Grey.Letters), btn_Close = CloseButton(),
            btn_Take = WideButton(Tone.Green, "ui_shop_take_free", 560, 160),
        };
        panel.Goods = ShopLook.Goods(panel.Contents, most, size);
        var text = Words("ui_shop_no_money", 46, 760).Dark();
        text.RectNode.Height = 190;
        var strike = new PlainFill(Tone.Red.Main) { TakesPointer = false }.Framed(230, 10).At(Align.Center);
        strike.Node.LocalAngle = -8;
        panel.Rows = new GridLayout { CellSize = new(size + 8, size + 36), Spacing = new(2, 10), Align = Align.Center };
        var goods = new RectNode("Goods", 800, 400, panel.Rows, panel.Contents);
        var box = Box(panel, BoxOrder.Question, 920, 1120, Tone.Green, Words("ui_shop_free_title", 80, 640, Tone.Green.Letters, upper: true),
            goods.With(panel.Goods).At(Align.Upper, 0, -130), panel.txt_price.With(strike).At(Align.Center, 0, -50),
            text.At(Align.Center, 0, -200), panel.btn_Take.At(Align.Lower, 0, 80), panel.btn_Close.At(Align.UpperRight, 14, 120));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Take.Clicked = OnClickTake;
        btn_Close.Clicked = OnClickClose;
    }

    public override void Refresh()
    {
        if (Control<FreePurchaseControl>().Product is not { } product)
            return;
        txt_price.Text = product.priceLocale;
        // ProcessPurchase pays from the same method, so what is shown here follows the same rules
        // as what is given.
        var goods = PurchaseManager.GoodsOf(product);
        var count = goods.Count / 2;
        // Up to four things stand in one row, more are split over two with the odd one above: 5
        // things give 3 columns, 10 give 5.
        Rows.Columns = count > 4 ? (count + 1) / 2 : count;
        // A single thing may show itself large.
        Rows.Node.Zoom = count == 1 ? 1.7f : count <= 4 ? 1.2f : 1;
        for (var slot = 0; slot < most; slot++)
        {
            // Goods are a flat list of id and amount, so slot 2 needs the indexes 4 and 5. A list
            // of six numbers fills slots 0 to 2 and hides the rest.
            Goods[slot].Active = slot * 2 + 1 < goods.Count;
            if (!Goods[slot].Active)
                continue;
            var (id, amount) = (goods[slot * 2], goods[slot * 2 + 1]);
            ShopLook.ShowThing(Contents.img_goods[slot], id, mUIKey);
            // Removed ads, the season pass and balls are owned or not, so an amount of 1 would
            // tell nothing.
            Contents.txt_nums[slot].Text = id is ResId.RemoveAds or ResId.SeasonPass || DataHelper.GetBallVO(id) is not null
                ? "" : UIHelper.Instance.GetResShowTextByCount(id, amount);
        }
    }

    void OnClickTake()
    {
        GameSoundManager.instance.playSound("button");
        // Pressed again while the box goes, it has nothing to offer any more.
        if (Control<FreePurchaseControl>().Product is not { } product)
            return;
        // The product is already in a local, so the purchase below still has its id if hiding the
        // box leads to a cleared control.
        Hide(true);
        SDKManager.Instance.PayMgr.Purchase(product.productId, "default");
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        mAni.SetTrigger("disappear");
    }
}
