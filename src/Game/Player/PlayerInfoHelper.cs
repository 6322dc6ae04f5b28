namespace BrickVolley;

/// <summary>The one door through which rewards reach the player. A reward list is pairs of a resource id and a count.</summary>
public sealed partial class PlayerInfoHelper : Singleton<PlayerInfoHelper>
{
    PlayerInfoHelper()
    {
    }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    /// <summary>Grants the list and shows it. The list becomes what was really given, so never pass a table's own.</summary>
    /// <param name="getScene">Where the reward comes from, for analytics.</param>
    /// <param name="titleKey">Of the box; a purchase has its own.</param>
    public void Reward(List<int>? rewardList, string getScene, RewardUIType rewardType, string titleKey = "")
    {
        if (!DataHelper.IsValidRewards(rewardList))
            return;
        RewardData(rewardList, getScene);
        for (var pair = rewardList.Count - 2; pair >= 0; pair -= 2)
            if (DataHelper.GetResVO(rewardList[pair]) is { resType: ResType.RemoveAds or ResType.GoldPass })
                rewardList.RemoveRange(pair, 2);
        if (rewardList.Count == 0)
            return;
        if (rewardType == RewardUIType.FlyOnly)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseRewardUI, new TEventArgs<List<int>>(rewardList));
        else if (rewardType != RewardUIType.None && DataHelper.GetResVO(rewardList[0]) is { } first)
        {
            if (rewardType == RewardUIType.Purchase)
                titleKey = "ui_shop_purchase_successful";
            RewardControl.Open(rewardList, ShowTypeOf(first), titleKey == "" ? "" : LanUtil.getValue(titleKey));
        }
    }

    /// <summary>Shows the gift with what it holds, also where the player gets diamonds for a ball already owned.</summary>
    public void DailyReward(List<int>? rewardList, int giftId)
    {
        if (!DataHelper.IsValidRewards(rewardList))
            return;
        List<int> shown = [giftId, 1, .. rewardList];
        Reward(rewardList, "sign", RewardUIType.None);
        RewardControl.Open(shown, ERewardShowType.Gift, "");
    }

    /// <summary>Grants the list without showing it, and returns it as it was really given.</summary>
    public List<int> RewardData(List<int> rewardList, string getScene)
    {
        // What a ball chest adds at the end is there to be shown.
        for (int pair = 0, count = rewardList.Count; pair < count; pair += 2)
            if (DataHelper.GetResVO(rewardList[pair]) is { } resource)
                Grant(resource, rewardList[pair + 1], rewardList, pair, getScene);
        return rewardList;
    }

    void Grant(ResVO resource, int count, List<int> list, int pair, string scene)
    {
        switch (resource.resType)
        {
            case ResType.Coin:
                AddDiamonds(count, scene);
                break;
            case ResType.Power:
                PowerChange(count, (PowerType)resource.resSubType);
                break;
            case ResType.Item:
                if (ItemChange(count, (ItemType)resource.resSubType) is > 0 and var picked)
                    list[pair] = picked;
                var item = DataHelper.ItemTypeToAnalytic((ItemType)DataHelper.GetResVO(list[pair])!.resSubType);
                if (item != "")
                    ReportItem(item, count, scene);
                break;
            case ResType.ReviveCard:
                ReviveCardChange(count);
                ReportItem("Resurrection", count, scene);
                break;
            case ResType.Aim:
                AddAimTime(count);
                break;
            case ResType.Ball:
                if (AddBall(resource, count) is > 0 and var price)
                    (list[pair], list[pair + 1]) = (ConstantConfig.COIN_ID, price);
                break;
            case ResType.RemoveAds:
                RemoveAds();
                break;
            case ResType.GoldPass:
                RemoveAds();
                // A season that is over would take the pass with it.
                (UIManager.Ins.GetUIControl(UIKey.UI_ClaimRewardA) as ClaimRewardControlA)?.CheckGoldPass();
                Manager.SetGoldPass(true);
                AnalyticsCtrl.Instance.G_res_get("gold_pass");
                break;
            case ResType.GiftBox:
                if (DataHelper.GetGiftboxVO(resource.id) is { } box)
                    RewardData([.. box.items], scene);
                break;
            case ResType.BallGiftBox:
                if (DataHelper.GetBallGiftboxVO(resource.id) is { } chest)
                    list.AddRange(OpenBallChest(chest, scene));
                break;
        }
    }

    public void PowerChange(int v, PowerType type)
    {
        switch (type)
        {
            case PowerType.Normal:
                Manager.AddSp(v);
                break;
            case PowerType.Infinite:
                Manager.SetUnlimitSpTime(v * ConstValue.SecondsOfMin);
                break;
            case PowerType.UpperLimit:
                Manager.AddSpMax(v);
                break;
        }
    }

    /// <summary>The resource id that a random item turned out to be; -1 for any other.</summary>
    public int ItemChange(int v, ItemType type)
    {
        switch (type)
        {
            case >= ItemType.Hammer and <= ItemType.Rocket:
                Manager.ChangeProp((EPropType)type, v);
                break;
            case ItemType.AddBallTimeLimit:
                Manager.ChangeLimitAddBall(new LimitData
                {
                    num = ConstantConfig.LIMIT_ADD_BALL_COUNT,
                    time = GameHelper.GetCurTimestamp() + v * ConstValue.SecondsOfMin,
                });
                break;
            case ItemType.RandomItem:
                var picked = (ItemType)Rng.Int((int)ItemType.Hammer, (int)ItemType.Rocket + 1);
                ItemChange(v, picked);
                return DataHelper.GetItemByType(picked)!.id;
        }
        return -1;
    }

    public void ReviveCardChange(int v) => Manager.ChangeProp(EPropType.Resurrection, v);

    public void AddAimTime(int v) => Manager.ChangeLimitAimNum(new LimitData { time = v * ConstValue.SecondsOfMin });

    /// <summary>One ball is for good, more are minutes. The diamonds given instead of a ball already owned for good, or 0.</summary>
    public int AddBall(ResVO vo, int v)
    {
        var type = (BallType)vo.resSubType;
        if (CheckBallExist(vo))
        {
            Manager.AddDiamond(vo.price);
            return vo.price;
        }
        if (v == 1)
        {
            Manager.BuyBall(type);
            UserPropertyCtrl.Instance.Property_g_ball_collection();
        }
        else
            Manager.ChangeBallData(new MyBallData { ballType = type, time = GameHelper.GetCurTimestamp() + v * ConstValue.SecondsOfMin });
        return 0;
    }

    /// <summary>A ball that the player lacks, or diamonds.</summary>
    List<int> OpenBallChest(BallGiftboxVO chest, string scene)
    {
        var missing = chest.ballsId.Select(DataHelper.GetResVO).OfType<ResVO>().Where(ball => !CheckBallExist(ball)).ToList();
        if (missing.Count > 0)
        {
            var ball = missing[Rng.Int(0, missing.Count)];
            AddBall(ball, 1);
            return [ball.id, 1];
        }
        var diamonds = DataHelper.GetResVO(chest.ballsId[0])!.price;
        AddDiamonds(diamonds, scene);
        return [ConstantConfig.COIN_ID, diamonds];
    }

    static void AddDiamonds(int count, string scene)
    {
        Manager.AddDiamond(count);
        AnalyticsCtrl.Instance.G_coin_get(scene, count, Player.TotalDiamond);
    }

    /// <summary>The counts held are told with it.</summary>
    static void ReportItem(string type, int count, string scene)
    {
        AnalyticsCtrl.Instance.G_item_get(type, count, scene);
        AnalyticHelper.User_Current_Item(type);
        AnalyticHelper.User_Current_Item_Total(type);
    }

    static void RemoveAds()
    {
        Player.CloseAds = true;
        UserPropertyCtrl.Instance.Property_g_user_is_remove_ad();
        AnalyticsCtrl.Instance.G_res_get("no_ads");
    }

    static ERewardShowType ShowTypeOf(ResVO resource) => resource.resType switch
    {
        ResType.BallGiftBox => ERewardShowType.Box,
        ResType.GiftBox => DataHelper.IsGoldBox(resource) ? ERewardShowType.GolfBox : ERewardShowType.Gift,
        ResType.Ball => ERewardShowType.Ball,
        _ => ERewardShowType.Normal,
    };
}
