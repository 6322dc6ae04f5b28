/*
 * Runs the crown icon on the home screen, its red badge and the moment at which the subscription
 * box is offered. Arrive plays the pulse and then settles the badge by HasGoods. Offer is the home
 * screen's step: it either asks the store for owned products or passes to OfferBox, which limits
 * how often the box appears. An event marks a new day in isNewDay, and Tick acts on it once no box
 * is open.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class SubscriptionHome : RightIcon
{
    /// <summary>
    /// Equals the length of the "active" animation in BuildPicture, so the badge appears when the
    /// crown has come to rest. Change both together.
    /// </summary>
    const float signTime = 2.1f;

    /// <summary>It has begun while the player was here.</summary>
    bool isNewDay;

    public Animator ani_subscribe = null!;

    /// <summary>The day's goods are still to be taken.</summary>
    public Node obj_Subscribe_sing = null!;

    public override int Order => 10;

    protected override string Act => _click_vip;

    protected override bool HasCountdown => false;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
        [(OZKEvent.EventType.UI_SubscribeSign, refreshSubscribeSign), (OZKEvent.EventType.Time_TodayFirstSignIn, _ => isNewDay = true)];

    static string Panel => Manager.CurAbTestInfo.GetSubcribePanel();

    /// <summary>
    /// The panel's control is asked for a reward only if there is a subscription.
    /// </summary>
    static bool HasGoods => MainMenuControl.HasSubscription && Control<BaseSubscribeControl>(Panel).HasReward;

    protected override Node BuildPicture()
    {
        obj_Subscribe_sing = Picture("Ui/icon_badge_red", 54).With(Text(36, 40, Tone.Red.Letters, "!").At(Align.Center, 0, 2)).Hidden();
        // The pulse swells to 1.25 at 0.3 and 0.9 seconds, is back at 1 by 1.2 and then holds
        // still until 2.1.
        ani_subscribe = new Animator(
            new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 2.1f).Zoom("", Ease.InOutQuad, (0, 1), (0.3f, 1.25f), (0.6f, 1), (0.9f, 1.25f), (1.2f, 1), (2.1f, 1)));
        return new RectNode("Crown", 130, 130, ani_subscribe).With(Picture("Ui/icon_crown", 104), obj_Subscribe_sing.At(Align.UpperRight, 10, 4));
    }

    public override bool IsDue() => Player.CurrentLevelNum >= GameSetting.mSubscribeUnlock;

    public override void Arrive() => Run(RefreshSubscibeSign());

    protected override void Open() => UIManager.Ins.Show(Panel);

    /// <summary>Fetches what a subscription brings, or offers one.</summary>
    public HomeStep Offer()
    {
        if (!GameHelper.ActiveIsOpen || !IsDue())
            return HomeStep.Nothing;
        // Called before the saved type is tested, and its order is kept for the unpaid check
        // below.
        var order = MainMenuControl.FindSubscription();
        if (Player.Subscibetype == 0)
            return OfferBox();
        // With the reward already taken, the store is asked again only for an order that IsUnpaid
        // reports; a missing or settled order leads to the box.
        if (Player.GotSubscribeReward)
        {
            Menu.showBoxNum++;
            if (order is null || !PurchaseManager.IsUnpaid(order))
                return OfferBox();
        }
        FetchGoods();
        return HomeStep.OpenedUncounted;
    }

    /// <summary>The store's answer brings them.</summary>
    static void FetchGoods()
    {
        // Set before the request, so that an answer that comes at once already finds it.
        GlobalValue.requestSubInMain = true;
        SDKManager.Instance.PayMgr.GetOwnedProducts();
    }

    /// <summary>Who is here at midnight gets the new day's goods without leaving, once no box is open.</summary>
    public override void Tick()
    {
        base.Tick();
        // While a box is open the flag stays set, which postpones the fetch instead of losing it.
        if (!isNewDay || UIManager.Ins.HasBox)
            return;
        // Cleared before the conditions are tested, so one event gives one attempt, even if that
        // attempt fetches nothing.
        isNewDay = false;
        if (GameHelper.ActiveIsOpen && IsDue() && HasGoods)
            FetchGoods();
    }

    /// <summary>Subscribers see it on the first visit of a day, others once a day after a win.</summary>
    static HomeStep OfferBox()
    {
        // A subscriber on the day's first visit skips the counter. Anyone else needs TodayGameNum
        // at 0 and ShowUpAni set; the counter then goes to 1 and is saved, so the next try that
        // day returns Nothing.
        if (!(Control<MainMenuControl>(UIKey.UI_Main).isTodayFirst && MainMenuControl.HasSubscription))
        {
            if (Player.TodayGameNum != 0 || !Manager.ShowUpAni)
                return HomeStep.Nothing;
            Player.TodayGameNum++;
            Manager.SaveDataToDisk(0.1f);
        }
        return Offer(Panel);
    }

    /// <summary>
    /// The optional argument lets it serve both as event handler and as a plain call at the end of
    /// the coroutine.
    /// </summary>
    void refreshSubscribeSign(EventArgsBase? args = null) => obj_Subscribe_sing.Active = HasGoods;

    IEnumerator<Wait> RefreshSubscibeSign()
    {
        // Hidden during the pulse. HasGoods is read again afterwards, so goods taken in those 2.1
        // seconds leave the badge hidden.
        obj_Subscribe_sing.Active = false;
        if (HasGoods)
        {
            ani_subscribe.SetTrigger("active");
            yield return Wait.Seconds(signTime);
        }
        refreshSubscribeSign();
    }
}
