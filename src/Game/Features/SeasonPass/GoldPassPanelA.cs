/*
 * Sells the season pass in a box with the season's landscape, the benefits and a price button.
 * Build and its helpers create the nodes and fill the panel's fields; OnCreate then connects the
 * buttons and the purchase event, and Refresh sets what depends on the player, the store and the
 * season. A click on the price only starts the purchase. The result comes back through the event
 * to OnBought, which opens the star track and lets this box disappear. The source sent with each
 * report comes from the control, so it has to be set before the box opens.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_shop_pop_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Sells the season pass. Once it is bought, the star track shows how it opens.</summary>
[Box(UIKey.UI_GoldPassA, address)]
public sealed class GoldPassPanelA : UIBase
{
    const string address = "Assets/Prefabs/UI/ClaimReward/GoldPassPanelA.prefab";

    const float width = 980, height = 1350;
    /// <summary>
    /// The remaining time is written again after this much frame time, not in each frame.
    /// </summary>
    const float clockPause = 60;

    /// <summary>
    /// Set in OnCreate. It serves to buy the pass and to tell its purchase from others in OnBought.
    /// </summary>
    string _productId = "";
    /// <summary>
    /// Frame time gathered since the countdown was last written; ShowTime puts it back to 0.
    /// </summary>
    float mtime;

    public Button btn_BuyGoldPass = null!;
    public Button btn_Continue = null!;
    public Button btn_Close = null!;
    /// <summary>
    /// Lies at the same place as obj_BuySeccess. Refresh switches on just one of the two, depending
    /// on whether the player has the pass.
    /// </summary>
    public Node obj_canBuy = null!;
    public Node obj_BuySeccess = null!;
    public Label txt_time = null!;
    public Label txt_cost = null!;
    public Image img_theme = null!;
    public Animator mAni = null!;

    static GoldPassControlA _control => Control<GoldPassControlA>(UIKey.UI_GoldPassA);

    [Template(address)]
    static Node Build()
    {
        // The panel exists before its nodes, so that the helpers below can store the buttons,
        // labels and images they make in its fields.
        var panel = new GoldPassPanelA { btn_Close = CloseButton() };
        var title = Words("ui_gold_pass", 124, 900, Tone.Purple.Letters, upper: true);
        title.Color = Tone.Yellow.Light;
        var box = new RectNode("Box", width, height, new Image(Art("Ui/box"))).With(
            Window(panel).At(Align.Upper, 0, -46),
            Benefits().At(Align.Upper, 0, -600),
            Offer(panel).At(Align.Lower, 0, 78),
            title.At(Align.Upper, 0, 300),
            Ticket().At(Align.Upper, 0, 170),
            panel.btn_Close.At(Align.UpperRight, 14, 14));
        var screen = PlainBox(panel, BoxOrder.FromBox, box.At(Align.Center, 0, -100));
        var rays = Rays(2700, Tone.Purple.Main.WithAlpha(0.4f), 40);
        screen[0].Add(rays.At(Align.Center, 0, 420).Node);
        // Rays go to the back first and the dusk after them, so the dusk ends up behind the rays.
        // The other way round, it would darken them.
        rays.Node.MoveToBack();
        // Or the season's title would show behind that of the pass.
        var dusk = new PlainFill(Color.Hex("#1D1450").WithAlpha(0.86f)).Framed(10, 10).Filling(-600, -600, -600, -600);
        screen[0].Add(dusk.Node);
        dusk.Node.MoveToBack();
        panel.mAni = screen.Need<Animator>();
        return screen;
    }

    /// <summary>The season's landscape with its treasure.</summary>
    static Node Window(GoldPassPanelA panel)
    {
        panel.img_theme = Blank(width - 92, 520);
        panel.txt_time = Text(44, 420);
        return new RectNode("Window", width - 92, 520, new Clip()).With(
            panel.img_theme.At(Align.Lower), Rays(760, Tone.Yellow.Light.WithAlpha(0.75f), 18).At(Align.Center, 0, -50),
            Picture("SeasonPass/ball_kite", 190).At(Align.Lower, -292, 46), Picture("Ui/icon_gift", 220).At(Align.Lower, 292, 40),
            Picture("Ui/diamonds_6", 330).At(Align.Lower, 0, 34),
            Plate("Ui/counter_pill", 470, 64).At(Align.Lower, 0, 8)
                .With(Picture("Ui/icon_clock", 70).At(Align.Left, -8, 2), panel.txt_time.At(Align.Center, 24, 1)));
    }

    static Node Ticket()
    {
        var ticket = Picture("SeasonPass/gold_pass", 290);
        // The ticket waits 320 above its place until 0.2 s and lands at 0.55 s, turning from -14
        // to 4 meanwhile. "sway" starts at 4 as well, so one passes into the other without a jerk.
        ticket.Node.Add(new Animator(
            new Animation("drop", 0.55f)
                .Shift("", Ease.OutBack, (0, new(0, 320)), (0.2f, new(0, 320)), (0.55f, default))
                .Turn("", Ease.OutBack, (0, -14), (0.55f, 4)).Then("sway"),
            new Animation("sway", 4).Turn("", Ease.InOutSine, (0, 4), (2, 1), (4, 4)).Loop()));
        return ticket;
    }

    static Node Benefits()
    {
        // obj_unlimit and obj_removeAllAds are both placed at 285, because PassBenefits shows only
        // one of them at a time.
        var things = new PassBenefits
        {
            txt_gold = Text(62, 280), txt_unlimitsp = Text(62, 280), txt_revive = Text(46, 160), txt_harm = Text(46, 160),
            txt_clearline = Text(46, 160), txt_doubleball = Text(46, 160), txt_rock = Text(46, 160),
            obj_removeAllAds = PassBenefits.Thing("ads_icon", 140, Words("ui_shop_no_ads", 54, 280)),
            obj_unlimit = Frame(210, 196,
                Picture("Ui/icon_gift", 140).At(Align.Upper), Words("chest_ball_legendary", 40, 290).Sized(290, 104).At(Align.Lower, 0, -44)),
        };
        // The lower row has five things of 100 * 1.5 = 150 and four gaps of 26, which makes 854 on
        // a plate of 860. A sixth thing or a wider gap would stick out.
        return things.Framed(width - 110, 440).With(
            PassBenefits.Thing("main_11", 140, things.txt_gold).At(Align.Upper, -285),
            PassBenefits.Thing("item_icon_ps_unlimited", 140, things.txt_unlimitsp).At(Align.Upper),
            things.obj_removeAllAds.At(Align.Upper, 285), things.obj_unlimit.At(Align.Upper, 285),
            Plate("Ui/panel_white", width - 120, 190).With(
                Row(26,
                    PassBenefits.Thing("item_icon_resurrection", 100, things.txt_revive),
                    PassBenefits.Thing("item_icon_hammer", 100, things.txt_harm),
                    PassBenefits.Thing("item_icon_eliminate", 100, things.txt_clearline),
                    PassBenefits.Thing("item_icon_add_ball01", 100, things.txt_doubleball),
                    PassBenefits.Thing("item_icon_rocket", 100, things.txt_rock)).At(Align.Center, 0, 4)).At(Align.Lower));
    }

    static Node Offer(GoldPassPanelA panel)
    {
        panel.txt_cost = Text(92, 520, Tone.Green.Letters, "$9.99");
        panel.btn_BuyGoldPass = WideButton(Tone.Green, panel.txt_cost, 620, 178);
        panel.btn_Continue = WideButton(Tone.Green, "ui_pause_continue", 620, 178);
        // This frame and the next have the same size and centre, so changing from one to the other
        // doesn't move the layout.
        panel.obj_canBuy = Frame(840, 180, panel.btn_BuyGoldPass.At(Align.Center));
        panel.obj_BuySeccess = Frame(840, 180, panel.btn_Continue.At(Align.Center), Picture("Ui/icon_badge_check", 110).At(Align.Center, 300, 70));
        return Frame(840, 180, panel.obj_canBuy.At(Align.Center), panel.obj_BuySeccess.At(Align.Center));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // Needs at least one configured product of this type. It is read before the buttons and
        // the event are connected, since both use the id.
        _productId = DataHelper.GetPurchaseVOsByType(IapProductType.GoldPass)[0].productId;
        // The box stays open after this click, because only the purchase event tells that the pass
        // has been paid for.
        btn_BuyGoldPass.Clicked = () =>
        {
            Report(_click_buy);
            Till.Buy(_productId);
        };
        // Closing and continuing after the purchase are the same step: a report, a sound and the
        // start of the animation. Hide isn't called here and sends a report of its own.
        btn_Close.Clicked = btn_Continue.Clicked = () =>
        {
            Report(_click_close);
            GameSoundManager.instance.playSound("button");
            mAni.SetTrigger("disappear");
        };
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnBought);
    }

    /// <summary>
    /// Has to name the same event and method as OnCreate, or the manager would go on calling a
    /// destroyed box.
    /// </summary>
    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnBought);

    public override void Refresh()
    {
        Report(_show);
        obj_BuySeccess.Active = Player.IsGoldPass;
        obj_canBuy.Active = !Player.IsGoldPass;
        // Without a price from the store, the label keeps the text it has.
        if (GameHelper.GetLocalPriceByProductId(_productId) is { Length: > 0 } price)
            txt_cost.Text = price;
        // With no season known to the star track's control, the picture is left alone.
        if (Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA).goldPass is { } season)
            SpriteHelper.SetImage(img_theme, "Sprites/ClaimReward/" + season.goldpass_topshow, false);
        // Written at once, or the label would stay empty for the first minute.
        ShowTime();
    }

    public override void Hide(bool isDestroy = false)
    {
        Report(_hide);
        base.Hide(isDestroy);
        // Sent after the base class has hidden the box, so listeners run when that is done.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_Buy_Gold_Pass_Window_Close);
    }

    protected override void OnFrame()
    {
        mtime += Clock.Delta;
        // The count starts again from 0, not from the excess: at 60.02 the 0.02 is dropped, which
        // doesn't matter for this label.
        if (mtime >= clockPause)
            ShowTime();
    }

    void ShowTime()
    {
        mtime = 0;
        txt_time.Text = $"{LanUtil.getValue("popup_goldpass_tip_countdown")} {GameHelper.GetTime()}";
    }

    void OnBought(EventArgsBase? args)
    {
        // The event comes for other products too. Null arguments, arguments without a text and the
        // id of another product all end here.
        if (args is not TEventArgs<string> { Data: var product } || product != _productId)
            return;
        Refresh();
        // Set before the track is shown, so that the track finds the flag when it opens. The stack
        // is cleared before Show as well, so that clearing can't take away the track just opened.
        Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA).showUnlock = true;
        UIManager.Ins.ClearStack();
        UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        mAni.SetTrigger("disappear");
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_shop_pop(G_shop_pop_type._battle_pass_pack, act, _control.from, _control.popType);
}
