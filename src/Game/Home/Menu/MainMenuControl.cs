namespace BrickVolley;

[Controls(UIKey.UI_Main)]
public sealed class MainMenuControl : IUIControl
{
    /// <summary>In the order in which they are looked for, with the kind that the player record keeps.</summary>
    static readonly (string Product, SubscribeType Type)[] subscriptions =
    [
        ("com.tarnwick.subs_auto_sub_weekly_a", SubscribeType.Week),
        ("com.tarnwick.subs_auto_sub_weekly", SubscribeType.Week),
        ("com.tarnwick.subs_auto_sub_monthly", SubscribeType.Month),
    ];

    public MainMenuControl(string key) : base(key)
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Time_TodayFirstSignIn, onFirstSign);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Data_subscribeInstant, onSubscribeInstant);
    }

    /// <summary>The day's first sign-in came while the home screen was open.</summary>
    public bool isTodayFirst { get; private set; }

    /// <summary>Some subscription is running, by what the store last said.</summary>
    public static bool HasSubscription => subscriptions.Any(row => SDKManager.Instance.PayMgr.HasSubProduct(row.Product));

    public override void Init() { }

    public override void Release() => isTodayFirst = false;

    /// <summary>Notes which subscription runs and gives the id of its running period; null without one.</summary>
    public static string? FindSubscription()
    {
        var pay = SDKManager.Instance.PayMgr;
        var (product, type) = Array.Find(subscriptions, row => pay.HasSubProduct(row.Product));
        PlayerInfoManager.instance.CurPlayerInfo.Subscibetype = (int)type;
        return product is null ? null : pay.GetSubOrderId(product);
    }

    void onFirstSign(EventArgsBase? args) => isTodayFirst = true;

    /// <summary>The store has said what the player owns.</summary>
    static void onSubscribeInstant(EventArgsBase? args)
    {
        if (!GlobalValue.requestSubInMain)
            return;
        GlobalValue.requestSubInMain = false;
        if (HasSubscription && FindSubscription() is { Length: > 0 } order)
            PurchaseManager.Instance.GetSubReward(order);
    }
}
