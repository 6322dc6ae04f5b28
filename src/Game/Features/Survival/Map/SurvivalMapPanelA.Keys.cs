namespace BrickVolley;

/// <summary>The keys won, and the box that opens by itself once there are enough of them.</summary>
public sealed partial class SurvivalMapPanelA
{
    ChallengeRewardAVO? mRewardCfg;
    ResVO? goodsCfg;

    /// <summary>The box lies open before the player, who has yet to take what is in it.</summary>
    bool lockOpenBox;

    public Slider sld_key = null!;
    public Label txt_keyPercent = null!;
    public Image Key = null!;

    /// <summary>The keys of the last battle; its parent's place is where they appear.</summary>
    public RectNode obj_keyFx = null!;

    public Label txt_KeysWon = null!;
    public Button btn_OpenBox = null!;
    public OneShotBoxOfGift giftbox = null!;

    /// <summary>Knows "normal" and "active".</summary>
    public Animator BoxMotion = null!;

    public Image Glow = null!;

    /// <summary>How many diamonds lie in the golden chest.</summary>
    public Node obj_goldboxnum = null!;

    public Label txt_goldNum = null!;

    /// <summary>All cubs are safe, and no more keys come for the next box: then the bar tells of the cubs.</summary>
    bool IsOver => !HasEnough && GlobalValue.SurvivalKeyAdd == 0 && Player.CurSurvivalLevelNum > trail.Levels;

    bool HasEnough => mRewardCfg is { } box && Player.KeyNum >= box.keyNum;

    /// <summary>As it was before the keys of the last battle came.</summary>
    void refreshBox()
    {
        mRewardCfg = SurvivalMapControlA.GetCurSurvival();
        if (mRewardCfg is not { } box || DataHelper.GetResVO(box.rewards[0]) is not { } goods)
            return;
        var keys = Player.KeyNum - GlobalValue.SurvivalKeyAdd;
        ShowKeys(keys);
        sld_key.Value = IsOver ? 1 : (float)keys / box.keyNum;
        if (DataHelper.IsGoldBox(goods))
        {
            if (DataHelper.GetGiftboxVO(goods.id) is not { } chest || !DataHelper.IsValidRewards(chest.items))
                return;
            txt_goldNum.Text = chest.items[1].ToString();
        }
        goodsCfg = goods;
        btn_OpenBox.Node.Active = Key.Node.Active = !IsOver;
        giftbox.RefreshUI(goods);
        Excite(sld_key.Value >= 1);
    }

    void ShowKeys(int keys) => txt_keyPercent.Text = IsOver ? $"{trail.Levels}/{trail.Levels}" : $"{keys}/{mRewardCfg?.keyNum}";

    void Excite(bool isFull)
    {
        BoxMotion.SetTrigger(isFull ? "active" : "normal");
        Glow.Node.Active = isFull;
    }

    /// <summary>Not while the player still looks at the last reward.</summary>
    void OpenWhenFull()
    {
        if (HasEnough && Control<RewardControl>(UIKey.UI_Reward).RewardList is null)
            OpenBox();
    }

    void OpenBox()
    {
        if (mRewardCfg is not { } box || goodsCfg is not { } goods)
            return;
        if (DataHelper.IsGoldBox(goods))
        {
            if (!HasEnough)
            {
                obj_goldboxnum.Active = !obj_goldboxnum.Active;
                return;
            }
            TakeKeys(box);
            PlayerInfoHelper.Instance.Reward([.. box.rewards], G_get_scene._survival_box, RewardUIType.Normal);
            ShowKeys(Player.KeyNum);
            return;
        }
        if (HasEnough && lockOpenBox && UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox))
            return;
        lockOpenBox = HasEnough;
        GlobalValue.giftBoxScene = G_get_scene._survival_box;
        Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(goods, HasEnough ? 0 : 4, false);
        UIManager.Ins.Show(UIKey.UI_GiftBox);
    }

    static void TakeKeys(ChallengeRewardAVO box)
    {
        Player.KeyNum -= box.keyNum;
        Player.GotServivalBoxNum++;
        Manager.SaveDataToDisk(0.1f);
    }

    void OnGetGift(EventArgsBase? args)
    {
        if (!lockOpenBox || mRewardCfg is not { } box)
            return;
        lockOpenBox = false;
        TakeKeys(box);
        refreshBox();
    }

    /// <summary>What was in the box has been seen: the next one stands there, and opens too if there are keys for it.</summary>
    void OnRewardClosed(EventArgsBase? args)
    {
        if (lockOpenBox)
            return;
        refreshBox();
        OpenWhenFull();
    }

    /// <summary>The player has left the box for the shop.</summary>
    void OnBallInfoToShop(EventArgsBase? args) => lockOpenBox = false;

    void OnClickOpenBox()
    {
        GameSoundManager.instance.playSound("button");
        // A full one opens by itself, unless the player has put it off.
        if (!HasEnough || GlobalValue.SurvivalKeyAdd == 0)
            OpenBox();
    }

    IEnumerator<Wait> ShowKeyAdd()
    {
        txt_KeysWon.Text = $"+{GlobalValue.SurvivalKeyAdd}";
        GlobalValue.SurvivalKeyAdd = 0;
        (obj_keyFx.LocalPosition, obj_keyFx.Zoom, obj_keyFx.Active) = (default, 1, true);
        yield return Wait.Seconds(0.5f);
        GameSoundManager.instance.playSound("sound_star_fly");
        obj_keyFx.MoveTo(Key.Node.Position, 0.4f).With(Ease.InQuad);
        obj_keyFx.ScaleTo(0.2f, 0.4f).With(Ease.InQuad);
        yield return Wait.Seconds(0.4f);
        obj_keyFx.Active = false;
        Key.Node.Zoom = 1.3f;
        Key.Node.ScaleTo(1, 0.4f);
        if (sld_key.Value < 1)
        {
            var price = mRewardCfg!.keyNum;
            Tween.Run(sld_key.Value * price, Player.KeyNum, 1, keys =>
            {
                sld_key.Value = keys / price;
                ShowKeys((int)MathF.Round(keys));
            }, sld_key);
            yield return Wait.Seconds(1);
            refreshBox();
        }
        ShowKeys(Player.KeyNum);
        OpenWhenFull();
    }
}
