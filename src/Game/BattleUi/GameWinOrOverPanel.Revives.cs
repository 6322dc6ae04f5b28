/*
 * Decides which ways to play on are offered and carries each of them out. ShowOffers picks between
 * one free button and the paid ones, and ShowPack fills the pack, both on Refresh. The click
 * methods report the press and check or take payment, then end in Revive, which fades the panel
 * and moves the bricks up. A video and a pack finish later, when their success events arrive, and
 * those are heard only while the panel is enabled.
 */
using static BrickVolley.G_battle_revive_scene_g_act;

namespace BrickVolley;

/// <summary>The ways to play on. Each hides the screen and moves the bricks up again.</summary>
public sealed partial class GameWinOrOverPanel
{
    const EAdType _eAdType = EAdType.EAdType_Revive;
    const int manyLines = 3, oneLine = 1;

    /// <summary>Packs are for players beyond this level.</summary>
    const int lastLevelWithoutPack = 16;

    readonly List<ReviveGiftItem> items = [];

    /// <summary>The pack that was asked for last.</summary>
    string _productId = "";

    public Button btn_FreeRelive = null!;
    public Button btn_ReliveCard = null!;
    public Button btn_GoldRevive = null!;
    public Button btn_Ad = null!;
    public Label txt_GoldReviveCost = null!;
    public Label txt_ReliveCard = null!;
    public Label txt_ReliveCardNum = null!;

    // The pack
    public Node obj_revive = null!;
    public ReviveGiftItem itemDemo = null!;
    public Button btn_buyReviveGift = null!;
    public Label txt_discount = null!;
    public Label txt_reviveCost = null!;

    static ReviveData? Offered => DataCenter.Ins.reviveDataMgr?.reviveData;

    void ShowOffers()
    {
        // The && binds first: a purchaser gets the paid offers at once, others only beyond the
        // free levels and after a counted revive. So the first revive beyond those levels is still
        // free.
        var isPaid = Player.CurrentLevelNum > GameSetting.mFreeReviveMaxLevel && Settings.ReliftTimeCount != 0 || Player.IsPurchaseUser;
        btn_FreeRelive.Node.Active = !isPaid;
        btn_ReliveCard.Node.Active = isPaid;
        btn_Ad.Node.Active = isPaid && GameHelper.ShowAdRevive_User;
        btn_GoldRevive.Node.Active = isPaid && GameHelper.ShowCostGoldRevive_User;
        bg.RectNode.Height = isPaid ? tallHeight : height;
        txt_GoldReviveCost.Text = ConstValue.ReviveCost_oneline.ToString();
        txt_ReliveCardNum.Text = LanUtil.getValue("ui_battle-lose_token_left", ReviveCards);
        txt_ReliveCard.Text = LanUtil.getValue(ReviveCards < 1 ? "ui_text_move_up_zero" : "popup_battle-failed_button_move-up-3-lines");
    }

    void ShowPack()
    {
        var single = ConfigManager.Instance.Get<CoinBuyShopConfig>()?.list.Find(static row => row.type == CoinBuyShopType.SingleRevive);
        // If no row for a single revive is found, the cost is null, the comparison is false and no
        // pack appears.
        obj_revive.Active = ReviveCards < 1 && Player.Diamond < single?.cost && Player.CurrentLevelNum > lastLevelWithoutPack
            && DataHelper.IsValidRewards(Offered?.rewards);
        if (!obj_revive.Active)
            return;
        var rewards = Offered!.rewards;
        // Runs to the larger of the two counts, so items left over from a bigger pack get hidden.
        // With four items and six rewards, three are filled and the fourth is switched off.
        for (var pair = 0; pair < Math.Max(items.Count, rewards.Count / 2); pair++)
        {
            if (pair == items.Count)
                items.Add(itemDemo.Node.Copy(itemDemo.Node.Parent).Need<ReviveGiftItem>());
            items[pair].Node.Active = pair < rewards.Count / 2;
            // Two list entries make one item: pair 1 takes entries 2 and 3.
            if (items[pair].Node.Active)
                items[pair].SetRewardData(rewards.GetRange(pair * 2, 2));
        }
        txt_discount.Text = LanUtil.getValue(Offered.discount);
        if (GameHelper.GetLocalPriceByProductId(Offered.productId) is { Length: > 0 } price)
            txt_reviveCost.Text = price;
        var grid = itemDemo.Node.Parent!.Need<GridLayout>();
        // Three pairs stand in one column; four and six take two columns, with a gap of 30 only
        // for four. Any other number leaves the grid as it was.
        if (rewards.Count / 2 is (3 or 4 or 6) and var pairs)
            (grid.Columns, grid.Spacing) = (pairs == 3 ? 1 : 2, new(pairs == 4 ? 30 : 0, 0));
    }

    void OnClickReviveFree()
    {
        Acknowledge(_click_free_revive);
        CountRevive();
        Revive(G_scene._freeRevive, manyLines);
    }

    void OnClickReviveCard()
    {
        Acknowledge(_click_revive_card);
        // Without a card the press leads to the purchase screen, and neither the count nor the
        // bricks change.
        if (ReviveCards < 1)
        {
            Buy(reviveCards: true);
            return;
        }
        Battle.ItemNumChange(EPropType.Resurrection);
        CountRevive();
        Revive(G_scene._diamondRevive, manyLines);
    }

    void OnClickGoldRevive()
    {
        Acknowledge(_click_coin_revive);
        if (!PlayerInfoManager.instance.Pay(ConstValue.ReviveCost_oneline, G_coin_use_g_use_type._revive_one_step))
        {
            Buy(reviveCards: false);
            return;
        }
        Revive(G_scene._goldRevive, oneLine);
    }

    void OnClickAd()
    {
        Acknowledge(_click_rv);
        // Nothing is granted yet; the revive follows in OnAdCallBack.
        SDKManager.Instance.ShowRewardVideo(VideoPlace.Revive, _eAdType);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // AD_Success can also come from a video for something else, so only the revive type
        // passes.
        if (args is not TEventArgs<EAdType> { Data: _eAdType })
            return;
        Player.AdReviveData.num++;
        CountRevive();
        Revive(G_scene._adRevive, oneLine);
    }

    void OnClickBuyReviveGift()
    {
        Acknowledge(_click_revive_pack);
        if (Offered is not { productId: var product })
            return;
        // Kept before the order is placed, because OnPurchaseSuccessCallback compares the bought
        // product with it and ignores others.
        _productId = product;
        Till.Order(product);
    }

    void OnPurchaseSuccessCallback(EventArgsBase? args)
    {
        if (args is TEventArgs<string> bought && bought.Data == _productId)
            Revive(G_scene._revivePack, manyLines);
    }

    void OnClickBuyDiamond()
    {
        Acknowledge(_click_add_coin);
        Buy(reviveCards: false);
    }

    static void Buy(bool reviveCards)
    {
        // Set before the screen is shown, so that it already knows whether cards or diamonds are
        // wanted.
        Control<BuyDiamondControl>(UIKey.UI_BuyDiamond).mIsReviveCard = reviveCards;
        UIManager.Ins.Show(UIKey.UI_BuyDiamond);
    }

    /// <summary>
    /// Runs for free, card and video revives, not for diamonds or packs. The raised count is saved,
    /// and ShowOffers uses it to end the free offer.
    /// </summary>
    static void CountRevive()
    {
        Settings.ReliftTimeCount++;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        GameHelper.SendAeoEvent("ad_revive", Settings.ReliftTimeCount);
    }

    void Revive(string way, int lines)
    {
        // Input stops at once, so a second press during the fade of 0.15 seconds can't revive
        // again. Switching the node off afterwards runs OnDisable, which removes the event
        // handlers.
        content.IsInteractable = false;
        Tween.Run(1, 0, 0.15f, alpha => content.Alpha = alpha, Node).Then(() => Node.Active = false);
        AnalyticsCtrl.Instance.G_revive(way, LevelManager.Instance.GetLevelNum());
        Battle.MoveUp(lines);
    }
}
