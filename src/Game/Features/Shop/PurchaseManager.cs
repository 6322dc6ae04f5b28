namespace BrickVolley;

/// <summary>Turns what was paid for into goods.</summary>
public sealed partial class PurchaseManager : Singleton<PurchaseManager>
{
    const string monthly = "com.tarnwick.subs_auto_sub_monthly";

    const int rememberedPeriods = 16;

    PurchaseManager() { }

    /// <summary>A clock that goes back and forth pays none twice.</summary>
    public static bool IsUnpaid(string period) => !PaidPeriods.Contains(period);

    static string[] PaidPeriods => PlayerInfoManager.instance.CurPlayerInfo.AwardSubOrderId.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static void MarkPaid(string period) =>
        PlayerInfoManager.instance.CurPlayerInfo.AwardSubOrderId = string.Join(' ', PaidPeriods.Append(period).TakeLast(rememberedPeriods));

    /// <summary>What a running subscription pays: some goods once in each period, others once a day.</summary>
    /// <param name="order_id">Of the running period.</param>
    public void GetSubReward(string order_id)
    {
        // All subscriptions pay the same.
        if (ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.productId == monthly) is not { } product)
            return;
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        var goods = new List<int>();
        if (IsUnpaid(order_id))
        {
            MarkPaid(order_id);
            goods.AddRange(product.items);
        }
        if (!player.GotSubscribeReward)
        {
            player.GotSubscribeReward = true;
            goods.AddRange(product.extraItems);
        }
        // The player bought it some time ago, and is only home again.
        PlayerInfoHelper.Instance.Reward(goods, G_get_scene._iap, RewardUIType.Normal, "ui_sub_title");
    }
}
