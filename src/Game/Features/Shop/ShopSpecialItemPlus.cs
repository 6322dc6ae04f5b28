/*
 * Fills a row of a list with one offer and sells it through Till. OnRefresh picks the source: the
 * config's revive cards if isThreeCard is set, otherwise the PurchaseVO handed to the row.
 * OnClickItem then pays with diamonds or money, depending on which of the two fields is set.
 */
namespace BrickVolley;

/// <summary>Sells the pack that the row is about or, for diamonds, three revive cards.</summary>
public sealed class ShopSpecialItemPlus : VerticalScrollRectItem
{
    CoinBuyShopVO? _shopV0;
    PurchaseVO? _superPackVO;

    public bool isThreeCard;
    public Label txt_Cost = null!;
    public Button mbtn = null!;
    public PackContents Contents = null!;

    /// <summary>Says that the pack also removes ads.</summary>
    public Node? obj_removeAds;

    protected override void OnInit() => mbtn.Clicked = OnClickItem;

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.Data_RemoveAds, RefreshRemoveAds);

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Data_RemoveAds, RefreshRemoveAds);

    protected override void OnRefresh(int index, object? data)
    {
        _shopV0 = isThreeCard ? ConfigManager.Instance.Get<CoinBuyShopConfig>()?.list.Find(static row => row.type == CoinBuyShopType.ReviveToken) : null;
        // One of the two is set to null on each refresh, so a row that is used again can't sell
        // its former offer.
        _superPackVO = isThreeCard ? null : data as PurchaseVO;
        if ((_shopV0?.items ?? _superPackVO?.items) is not { } goods)
            return;
        // Without a _shopV0 the goods came from _superPackVO, so it can't be null here.
        txt_Cost.Text = _shopV0?.cost.ToString() ?? _superPackVO!.priceLocale;
        Contents.Show(goods, UIKey.UI_BuyDiamond);
        RefreshRemoveAds();
    }

    void RefreshRemoveAds(EventArgsBase? args = null)
    {
        if (obj_removeAds is not null)
            obj_removeAds.Active = !isThreeCard && !PlayerInfoManager.instance.CurPlayerInfo.CloseAds;
    }

    void OnClickItem()
    {
        if (_shopV0 is not null)
            Till.Buy(_shopV0);
        else if (_superPackVO is not null)
            Till.Buy(_superPackVO.productId);
    }
}
