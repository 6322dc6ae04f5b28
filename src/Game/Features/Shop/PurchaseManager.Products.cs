namespace BrickVolley;

public sealed partial class PurchaseManager
{
    /// <summary>Once for each order that the store has confirmed.</summary>
    public void ProcessPurchase(string productId, string orderId)
    {
        if (ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.productId == productId) is not { } product)
            return;
        PlayerInfoManager.instance.CurPlayerInfo.Deeds++;
        var goods = GoodsOf(product);
        if (product.type == IapProductType.PigBank)
            ChangePiggyBank();
        else if (product.type == IapProductType.Subscribe)
            BeginSubscription(orderId);
        PlayerInfoHelper.Instance.Reward(goods, G_get_scene._iap, RewardUIType.Purchase);
        PlayerInfoManager.instance.SaveData();
    }

    /// <summary>All that it brings just now: the piggy bank's savings come first, and a subscription pays today unless it did already.</summary>
    internal static List<int> GoodsOf(PurchaseVO product)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        return product.type switch
        {
            IapProductType.PigBank when player.PigBankDiamond != 0 => [ConstantConfig.COIN_ID, player.PigBankDiamond, .. product.items],
            IapProductType.Subscribe when !player.GotSubscribeReward => [.. product.items, .. product.extraItems],
            _ => [.. product.items],
        };
    }

    /// <summary>The next bank is larger and not quite empty.</summary>
    static void ChangePiggyBank()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (player.PigBankLv < ConstantConfig.PIGBANK_COIN_ZONE.Count / 3)
            player.PigBankDiamond = ConstantConfig.PIGBANK_COIN_ZONE[player.PigBankLv * 3];
        PlayerInfoManager.instance.PigBankLvPlus();
        player.ShowFull.num = 0;
    }

    /// <summary>The first period is paid with the purchase.</summary>
    static void BeginSubscription(string orderId)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        player.GotSubscribeReward = true;
        MarkPaid(SDKManager.Instance.PayMgr.getInitOrderId(orderId));
    }
}
