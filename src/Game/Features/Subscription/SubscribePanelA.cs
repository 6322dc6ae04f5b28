/*
 * Sells weekly and monthly subscriptions and, for members, counts down to the next day. OnCreate
 * reads the membership, wires the buttons and fills both lists of goods. Refresh then writes
 * prices, shows the bought or the unbought half and starts UpdateTime, which calls itself again
 * each second. A successful subscription purchase arrives as an event, sets hasSubscribe and
 * refreshes. Clicks go through Bind, which either orders at once or plays out a wait that ends in
 * the failure box.
 */
using static BrickVolley.G_sub_scene_g_act;

namespace BrickVolley;

/// <summary>Sells the club by the week or the month. Its members see when the next day's goods come.</summary>
[Box(UIKey.UI_Subscribe_A, address)]
public sealed partial class SubscribePanelA : UIBase
{
    const string address = "Assets/Prefabs/UI/Subscribe/SubscribePanelA.prefab";

    /// <summary>How long the store is waited for without a network.</summary>
    const float patience = 3;

    /// <summary>
    /// Taken from the player's data in OnCreate and set by a subscription purchase. Refresh shows
    /// this value and does not read the membership again.
    /// </summary>
    bool hasSubscribe;
    /// <summary>
    /// A timestamp on the same scale as GameHelper.GetCurTimestamp, since UpdateTime subtracts one
    /// from the other. Refresh renews it.
    /// </summary>
    double endtime;

    public Button btn_close = null!;
    public Button btn_week = null!;
    public Button btn_month = null!;
    public Label txt_time = null!;
    public Label txt_info = null!;
    public Label txt_week_price = null!;
    public Label txt_month_price = null!;
    public Label txt_discount = null!;
    public Label txt_instant_coin = null!;
    public Label txt_daily_coin = null!;
    public PackContents Instant = new();
    public PackContents EachDay = new();
    public Node obj_bought = null!;
    public Node obj_not_buy = null!;

    static IPayMgrInterface Store => SDKManager.Instance.PayMgr;

    /// <summary>
    /// Looked up anew on each access. The product has to be known to the store before the panel is
    /// created, because OnCreate already reads its items.
    /// </summary>
    static PurchaseVO Weekly => Store.GetPurchaseVOByType(IapProductType.Subscribe, (int)SubscribeType.Week)!;

    static PurchaseVO Monthly => Store.GetPurchaseVOByType(IapProductType.Subscribe, (int)SubscribeType.Month)!;

    protected override void OnCreate()
    {
        AnalyticsCtrl.Instance.G_sub_scene(_show);
        CanvasAdapter();
        // The product is handed over as a function, so its id is looked up at the click and not
        // while the panel is being built.
        Bind(btn_week, _click_week, static () => Weekly.productId);
        Bind(btn_month, _click_month, static () => Monthly.productId);
        btn_close.Clicked = OnClickClose;
        hasSubscribe = PlayerInfoHelper.Instance.GetSubType() != SubscribeType.None;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);
        (Instant.txt_Diamond, EachDay.txt_Diamond) = (txt_instant_coin, txt_daily_coin);
        // Both lists come from the weekly product. Its extraItems are a flat list read in twos and
        // judged by the first of each pair: [a, 5, RandomProp, 1] leaves [a, 5].
        Instant.Show(Weekly.items, mUIKey);
        // What chance decides has a picture of its own.
        EachDay.Show([.. Weekly.extraItems.Chunk(2).Where(static pair => pair[0] != ResId.RandomProp).SelectMany(static pair => pair)], mUIKey);
    }

    protected override void OnDestroy()
    {
        AnalyticsCtrl.Instance.G_sub_scene(_hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);
    }

    public override void Refresh()
    {
        // Has to come before UpdateTime below, which counts towards it. When the countdown runs
        // out, UpdateTime calls Refresh so that the next day's stamp is fetched here.
        endtime = GameHelper.GetTomEarlyMorningTimeStamp();
        (txt_week_price.Text, txt_month_price.Text) = (Weekly.priceLocale, Monthly.priceLocale);
        txt_discount.Text = LanUtil.getValue(Monthly.discountShow);
        txt_info.Text = Store.TakesMoney ? Terms() : LanUtil.getValue("ui_sub_free");
        obj_bought.Active = hasSubscribe;
        obj_not_buy.Active = !hasSubscribe;
        // A player who changed the phone.
        if (Player.Subscibetype == (int)SubscribeType.None && MainMenuControl.HasSubscription)
        {
            MainMenuControl.FindSubscription();
            Manager.SaveDataToDisk(0.1f);
        }
        UpdateTime();
    }

    /// <summary>With links to the pages that there are, in the order that <see cref="ClickRichText"/> knows.</summary>
    static string Terms()
    {
        (string Name, string Page)[] pages =
            [("ui_setting_privacy", ConstValue.androidPrivate), ("ui_setting_terms", ConstValue.androidTerm),
                ("ui_sub_help", ConstValue.SubscriptionHelp)];
        // TakeWhile stops at the first missing page instead of skipping it, so that a link's place
        // still tells which page it opens. If the second page were missing, the third would be
        // dropped too; filtering would move it into the second's place.
        var links = pages.TakeWhile(static page => page.Page != "").Select(static page => $"<u><link>{LanUtil.getValue(page.Name)}</link></u>");
        // Without links the join ends in a bare line break, which TrimEnd removes.
        return string.Join('\n', LanUtil.getValue("sub_text_gp"), string.Join(" · ", links)).TrimEnd();
    }

    void UpdateTime()
    {
        // Refresh may come while a call is still pending, for example after a purchase. Cancelling
        // first keeps one countdown running instead of adding another with each Refresh.
        CancelCalls(nameof(UpdateTime));
        // Without a subscription nothing is scheduled, so the countdown rests until a purchase
        // refreshes the panel.
        if (!hasSubscribe)
            return;
        var left = endtime - GameHelper.GetCurTimestamp();
        if (left < 0)
        {
            Refresh();
            return;
        }
        txt_time.Text = LanUtil.getValue("sub_time", GameHelper.FormatTimeHMS(left));
        CallLater(nameof(UpdateTime), 1);
    }

    void Bind(Button button, string act, Func<string> product) => button.Clicked = () =>
    {
        AnalyticsCtrl.Instance.G_sub_scene(act);
        GameSoundManager.instance.playSound("button");
        // What costs nothing needs no store.
        if (GameHelper.ActiveIsOpen || !Store.TakesMoney)
            Till.Order(product());
        else
            Run(WaitInVain());
    };

    /// <summary>
    /// Sends no order: it shows the waiting box for three seconds, closes it by event and then
    /// opens the failure box.
    /// </summary>
    static IEnumerator<Wait> WaitInVain()
    {
        UIManager.Ins.Show(UIKey.UI_Waiting);
        yield return Wait.Seconds(patience);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseWaiting);
        UIManager.Ins.Show(UIKey.UI_ShopFail);
    }

    void OnClickClose()
    {
        AnalyticsCtrl.Instance.G_sub_scene(_click_close);
        GameSoundManager.instance.playSound("button");
        Node.Need<Animator>().SetTrigger("disappear");
    }

    void OnPurchaseSuccessCallback(EventArgsBase? args)
    {
        // Drops a null or differently typed argument, an id the store does not know, and products
        // of other types, so that buying something else leaves the panel as it is.
        if (args is not TEventArgs<string> bought || Store.GetPurchaseVOByProdcutID(bought.Data) is not { type: IapProductType.Subscribe })
            return;
        hasSubscribe = true;
        Refresh();
    }
}
