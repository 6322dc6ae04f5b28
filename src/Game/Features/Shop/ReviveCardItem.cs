/*
 * Sells revive cards at one of two prices. OnRefresh compares the player's diamonds with the cost,
 * keeps the diamond offer or null, and shows the matching price; OnClickItem then buys by what was
 * kept. Subclasses only choose which diamond offer and which kind of product stand behind the
 * card.
 */
namespace BrickVolley;

/// <summary>Sells revive cards for diamonds to a player who has more than enough of them, and for money to others.</summary>
public abstract class ReviveCardItem : VerticalScrollRectItem
{
    /// <summary>
    /// Null means that the card sells for money; the price labels and the click both go by this.
    /// </summary>
    CoinBuyShopVO? offer;
    string _productId = "";

    public Label txt_cost = null!;
    public Label txt_iap_cost = null!;
    public Label txt_num = null!;
    public Node obj_moneyIcon = null!;
    public Button mbtn = null!;

    protected abstract CoinBuyShopType ForDiamonds { get; }

    protected abstract IapProductType ForMoney { get; }

    protected override void OnInit() => mbtn.Clicked = OnClickItem;

    protected override void OnRefresh(int index, object? data)
    {
        if (ConfigManager.Instance.Get<CoinBuyShopConfig>()?.list.Find(row => row.type == ForDiamonds) is not { } cards)
            return;
        // Strictly less: at a cost of 500, a player with 500 diamonds is asked for money and one
        // with 501 for diamonds.
        offer = cards.cost < PlayerInfoManager.instance.CurPlayerInfo.Diamond ? cards : null;
        txt_num.Text = UIHelper.Instance.GetResShowTextByCount(cards.items[0], cards.items[1]);
        txt_cost.Text = cards.cost.ToString();
        // The pattern takes the first row of the kind, in the order of PurchaseConfig.
        if (offer is null && DataHelper.GetPurchaseVOsByType(ForMoney) is [var pack, ..])
            (_productId, txt_iap_cost.Text) = (pack.productId, pack.priceLocale);
        txt_cost.Node.Active = obj_moneyIcon.Active = offer is not null;
        txt_iap_cost.Node.Active = offer is null;
    }

    void OnClickItem()
    {
        if (offer is null)
            Till.Buy(_productId);
        else if (!Till.Buy(offer))
            Refresh();
    }
}

public sealed class OneReviveCardPlus : ReviveCardItem
{
    protected override CoinBuyShopType ForDiamonds => CoinBuyShopType.SingleRevive;

    protected override IapProductType ForMoney => IapProductType.ReviveCard;
}

public sealed class ThreeReviveCardPlus : ReviveCardItem
{
    protected override CoinBuyShopType ForDiamonds => CoinBuyShopType.ReviveToken;

    protected override IapProductType ForMoney => IapProductType.RevivePack;
}
