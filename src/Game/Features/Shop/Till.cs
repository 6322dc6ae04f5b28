namespace BrickVolley;

/// <summary>What happens when the player presses a price.</summary>
static class Till
{
    /// <summary>For money. The store answers later, and the goods come then.</summary>
    internal static void Buy(string productId)
    {
        GameSoundManager.instance.playSound("button");
        Order(productId);
    }

    /// <summary>The same without the sound of a button.</summary>
    internal static void Order(string productId)
    {
        if (SDKManager.Instance.PayMgr.TakesMoney)
            SDKManager.Instance.PayMgr.Purchase(productId, "default");
        else
            UIManager.Ins.Control<FreePurchaseControl>(UIKey.UI_FreePurchase).Ask(productId);
    }

    /// <summary>For diamonds, at once.</summary>
    /// <returns>False if the player hasn't got enough any more; then nothing is taken.</returns>
    internal static bool Buy(CoinBuyShopVO offer)
    {
        GameSoundManager.instance.playSound("button");
        if (!PlayerInfoManager.instance.Pay(offer.cost, G_coin_use_g_use_type._revive_shop))
            return false;
        PlayerInfoHelper.Instance.Reward([.. offer.items], G_get_scene._in_game_purchase, RewardUIType.Purchase);
        return true;
    }
}
