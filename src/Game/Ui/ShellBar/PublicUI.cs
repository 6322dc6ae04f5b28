namespace BrickVolley;

/// <summary>
/// The bar that the menu pages share: the player's goods on top, the tabs below. There is one, which moves from page
/// to page.
/// </summary>
public sealed partial class PublicUI : Component
{
    const float slideTime = 0.4f;

    bool hasNewGoods;

    public Animator ani = null!;
    public RewardCounter Diamonds = null!;
    public RewardCounter Revives = null!;
    public StaminaCounter Stamina = null!;
    public RewardFlight Rewards = null!;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    protected override void OnCreate()
    {
        Diamonds.Owned = static () => Player.Diamond;
        Revives.Owned = static () => Player.PropNums[(int)EPropType.Resurrection];
        Rewards.Elsewhere = () => lastSelect == btn_Home ? World.Find("btn_enterGame")?.Position : null;
        CreateTabs();
        BindButtons();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PublicIn, playIn);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PublicOut, playOut);
    }

    protected override void OnDestroy()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_PublicIn, playIn);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_PublicOut, playOut);
    }

    protected override void OnEnable()
    {
        FitTabs();
        Diamonds.Refresh();
        Revives.Refresh();
        ResetMarkers();
        UpdateBallData();
        // A slide that was cut short has left them off.
        EnableAllBtn();
        EventManager.Instance.RegistEvents(Handlers);
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvents(Handlers);

    /// <summary>What it hears while it shows.</summary>
    IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        (OZKEvent.EventType.UI_ButtonEnalbe, ChangeAllBtnEnable),
        (OZKEvent.EventType.UI_CloseRewardUI, ShowGetSomething),
        (OZKEvent.EventType.Data_BallDataChange, UpdateBallData),
        (OZKEvent.EventType.Data_BaseDataChange, refreshBaseDataUI),
        (OZKEvent.EventType.UI_DisableAllBtn, DisableAllBtn),
        (OZKEvent.EventType.UI_EnableAllBtn, EnableAllBtn),
        (OZKEvent.EventType.UI_ToShowNewEvent, ShowNewEvent),
        (OZKEvent.EventType.UI_ToShowFreeShop, ShowFreeShop),
    ];

    void refreshBaseDataUI(EventArgsBase? args) => hasNewGoods = true;

    /// <summary>Late, when it is known whether a box shows what has come: then, as in the shop, it flies in afterwards.</summary>
    protected override void OnLateFrame()
    {
        if (!hasNewGoods)
            return;
        hasNewGoods = false;
        var willFly = UIManager.Ins.curUI == UIKey.UI_Shop || UIManager.Ins.BoxIsOpened(UIKey.UI_Reward)
            // It is still on its way.
            || Control<RewardControl>(UIKey.UI_Reward).RewardList is not null;
        foreach (var counter in new[] { Diamonds, Revives })
            if (willFly)
                counter.RefreshDown();
            else
                counter.Refresh();
    }

    /// <summary>Two pages have counters of their own.</summary>
    void ShowGetSomething(EventArgsBase? args)
    {
        if (UIManager.Ins.curUI is not (UIKey.UI_ClaimRewardA or UIKey.UI_LevelReward) && args is TEventArgs<List<int>> rewards)
            Rewards.ShowGetSomething(rewards.Data);
    }

    void playIn(EventArgsBase? args) => Slide("settingin");

    void playOut(EventArgsBase? args) => Slide("settingout");

    void Slide(string trigger)
    {
        // Parked, it comes back in its place.
        if (IsActive)
            Run(Steps());

        IEnumerator<Wait> Steps()
        {
            DisableAllBtn();
            ani.SetTrigger(trigger);
            yield return Wait.Seconds(slideTime);
            EnableAllBtn();
        }
    }
}
