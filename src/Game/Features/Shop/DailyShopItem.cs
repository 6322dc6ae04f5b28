/*
 * A card for one good of the daily shop, which shows its amount, price and what is left today, and
 * sells it. SetItemData fills the card and has to be called again after each change, as Buy does.
 * A click leads to a tip, a video, a shake or a purchase. A video's purchase waits for the
 * AD_Success event, and _eAdType remembers in between that this card asked for it.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One of today's goods, for a video or for diamonds.</summary>
public sealed class DailyShopItem : Component
{
    const float width = 294, height = 372;
    /// <summary>
    /// How far the picture moves to the right to make room for the discount seal.
    /// </summary>
    const float besideSeal = 34;

    /// <summary>
    /// The good on show; null until SetItemData is called, and a click then does nothing but sound.
    /// </summary>
    DailyShopVO? mData;

    /// <summary>What the video on its way pays for.</summary>
    EAdType? _eAdType;

    public Image img_bg = null!;
    public Label txt_title = null!;
    public Image img_good = null!;
    public Label txt_left = null!;
    public Label txt_num = null!;
    public Label txt_diamond = null!;
    public Label txt_discount = null!;
    public Label txt_collected = null!;
    public Node obj_discount = null!;
    public Node obj_adFree = null!;
    public Node obj_diamondCost = null!;
    public Node obj_soldOut = null!;
    public Button mbtn = null!;

    /// <summary>Knows "shake": too dear.</summary>
    public Animator mAni = null!;

    static DailyShopDataMgr Shop => DataCenter.Ins.dailyShopDataMgr;

    /// <param name="card">Its ground.</param>
    internal static DailyShopItem Build(string card, TextStyle letters)
    {
        // The order of the parts in With below matters for what the card shows on top, and the
        // sizes belong together: the frame is 372 + 46 = 418 high, so the price plate of 108 at
        // its lower edge overlaps the card by 62.
        var item = new DailyShopItem
        {
            img_bg = Plate(card, width, height), txt_title = Text(40, width - 24, letters).Sized(width - 24, 74), img_good = Blank(168, 168, keepsAspect: true),
            txt_left = Text(34, 112), txt_num = Text(58, 138, letters), txt_diamond = Text(56, 150, Tone.Green.Letters),
            txt_discount = Text(30, 90, Tone.Red.Letters), txt_collected = Text(38, width - 92, Tone.Grey.Letters),
        };
        (item.txt_left.Style, item.txt_left.Color, item.txt_left.Align) = (TextStyle.Plain, letters.OutlineColor, Align.Left);
        item.txt_num.Align = Align.Right;
        item.obj_discount = ShopLook.Seal(Tone.Red, item.txt_discount, 122);
        item.obj_adFree = Row(10, Picture("Ui/icon_video", 66), Words("ui_battle_free", 54, 150, Tone.Green.Letters).Hugging());
        item.obj_diamondCost = Row(8, Picture("Ui/icon_diamond", 62), item.txt_diamond.Hugging());
        item.obj_soldOut = Row(6, Picture("Ui/icon_badge_check", 56), item.txt_collected.Hugging());
        item.mAni = new Animator(new Animation("rest", 0), new Animation("shake", 0.36f)
            .Shift("", Ease.InOutSine, (0, default), (0.06f, new(-14, 0)), (0.14f, new(12, 0)), (0.22f, new(-8, 0)), (0.36f, default)));
        // The animator is added to the price plate, so "shake" moves the price and not the whole
        // card.
        var price = Plate("Ui/button_small_green", width - 26, 108).Node;
        price.Add(item.mAni);
        item.mbtn = new Button();
        return item.Framed(width, height + 46, item.mbtn, new TouchArea()).With(
            item.img_bg.At(Align.Upper),
            ShopLook.Glow(300, 0.7f).At(Align.Center, 0, 44), item.txt_title.At(Align.Upper, 0, -10), item.img_good.At(Align.Center, 0, 52),
            item.txt_left.At(Align.Left, 20, -86), item.txt_num.At(Align.Right, -18, -80), item.obj_discount.At(Align.UpperLeft, -16, -60),
            price.With(item.obj_adFree.At(Align.Center, 0, 4), item.obj_diamondCost.At(Align.Center, 0, 4)).At(Align.Lower),
            item.obj_soldOut.At(Align.Lower, 0, 76));
    }

    /// <summary>
    /// The event reaches every card that is alive, so OnAdCallBack has to sort out whose video it
    /// was. OnDestroy takes the handler off again.
    /// </summary>
    protected override void OnCreate()
    {
        mbtn.Clicked = OnClickItem;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);

    public void SetItemData(DailyShopVO? good)
    {
        mData = good;
        // Hides the card if there is no good, or if resId lacks the resource or its count, both of
        // which are read below.
        Node.Active = good is { resId.Count: >= 2 };
        if (good is null || !Node.Active)
            return;
        var left = Shop.GetLeft(good);
        txt_title.Text = LanUtil.getValue(good.name);
        ShopLook.ShowThing(img_good, good.resId[0], UIKey.UI_Shop);
        txt_num.Text = UIHelper.Instance.GetResShowTextByCount(good.resId[0], good.resId[1]);
        txt_left.Text = LanUtil.getValue("shop_daily_good_left", left);
        txt_diamond.Text = good.costB.ToString();
        txt_discount.Text = LanUtil.getValue(good.discount);
        txt_collected.Text = LanUtil.getValue(good.costType == ECostType.Diamond ? "shop_text_status_purchased" : "shop_text_status_collected");
        // The seal goes once the good is sold out, and the picture then moves back to the middle.
        obj_discount.Active = good.discount != "" && left > 0;
        img_good.RectNode.AnchoredPosition = img_good.RectNode.AnchoredPosition with { X = obj_discount.Active ? besideSeal : 0 };
        obj_adFree.Active = good.costType == ECostType.AD;
        obj_diamondCost.Active = good.costType == ECostType.Diamond;
        // mAni's node is the price plate, so this hides the whole price when nothing is left; the
        // sold-out line below takes over.
        mAni.Node.Active = left > 0;
        obj_soldOut.Active = img_bg.IsGrey = left == 0;
    }

    /// <summary>
    /// The order of the checks matters: a sold-out good gives a tip before any video or price is
    /// considered. The tip needs a ShopPanel above this card.
    /// </summary>
    void OnClickItem()
    {
        GameSoundManager.instance.playSound("button");
        if (mData is not { } good)
            return;
        if (Shop.GetLeft(good) == 0)
            UIManager.Ins.ShowUpTip(Node.GetAbove<ShopPanel>()!.Node, LanUtil.getValue("shop_reward_push"));
        else if (good.costType == ECostType.AD)
            ShowVideo(good.type);
        else if (good.costType == ECostType.Diamond && PlayerInfoManager.instance.CurPlayerInfo.Diamond < good.costB)
        {
            // The shake lasts 0.36 seconds, so the shop moves on to the diamonds just after it, at
            // 0.4.
            mAni.SetTrigger("shake");
            CallLater(nameof(SendForDiamonds), 0.4f);
        }
        else if (good.costType == ECostType.Diamond)
            Buy(good);
    }

    /// <summary>
    /// The type is noted before the video is asked for, so that OnAdCallBack can compare it even if
    /// the answer comes at once.
    /// </summary>
    void ShowVideo(EDailyShopType place)
    {
        var (key, type) = place == EDailyShopType.Push
            ? (VideoPlace.DailyShopPush, EAdType.EAdType_DailyShopPush) : (VideoPlace.DailyShop, EAdType.EAdType_DailyShopAd);
        _eAdType = type;
        SDKManager.Instance.ShowRewardVideo(key, type);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // Ignores the event unless this card is waiting, still shows a good paid by video, and the
        // type matches.
        if (mData is not { costType: ECostType.AD } good || _eAdType is null || args is not TEventArgs<EAdType> seen || seen.Data != _eAdType)
            return;
        // Cleared before the purchase, so that one video pays only once.
        _eAdType = null;
        Buy(good);
    }

    /// <summary>
    /// Fills the card again afterwards, because the purchase changes what is left. If BuyDailyShop
    /// turns it down, the card simply looks as before.
    /// </summary>
    void Buy(DailyShopVO good)
    {
        Shop.BuyDailyShop(good.type, good);
        SetItemData(good);
    }

    /// <summary>
    /// Called by name through CallLater, once the shake is over.
    /// </summary>
    void SendForDiamonds()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShopDiamond);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowGoldNotEnough);
    }
}
