namespace BrickVolley;

public sealed partial class PurchaseManager
{
    /// <summary>Once for each order that the store has confirmed.</summary>
    public void ProcessPurchase(string productId, string orderId)
    {
        if (ConfigManager.Instance.Get<PurchaseConfig>()?.list.Find(row => row.productId == productId) is not { } product)
            return;
        List<int> goods = [.. product.items];
        if (product.type == IapProductType.PigBank)
            EmptyPiggyBank(goods);
        else if (product.type == IapProductType.Subscribe)
            BeginSubscription(product, orderId, goods);
        PlayerInfoHelper.Instance.Reward(goods, G_get_scene._iap, RewardUIType.Purchase);
        // Before anybody notes that it was sold: what was paid for must not get lost.
        PlayerInfoManager.instance.SaveData();
    }

    /// <summary>What was saved comes first; the next bank is larger and not quite empty.</summary>
    static void EmptyPiggyBank(List<int> goods)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (player.PigBankDiamond != 0)
            goods.InsertRange(0, [ConstantConfig.COIN_ID, player.PigBankDiamond]);
        if (player.PigBankLv < ConstantConfig.PIGBANK_COIN_ZONE.Count / 3)
            player.PigBankDiamond = ConstantConfig.PIGBANK_COIN_ZONE[player.PigBankLv * 3];
        PlayerInfoManager.instance.PigBankLvPlus();
        player.ShowFull.num = 0;
    }

    /// <summary>The first period is paid with the purchase, and so is today unless it was already.</summary>
    static void BeginSubscription(PurchaseVO product, string orderId, List<int> goods)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (!player.GotSubscribeReward)
            goods.AddRange(product.extraItems);
        player.GotSubscribeReward = true;
        player.AwardSubOrderId = SDKManager.Instance.PayMgr.getInitOrderId(orderId);
    }
}
