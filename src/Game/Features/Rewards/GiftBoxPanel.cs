/*
 * Fills the popup for one gift or ball chest from GiftBoxControl. Its SetData must come before
 * Refresh, which stops the old routine and hands the data to SetData here; that sets title,
 * buttons and height and goes on to ShowGift or ShowChest. Things of a gift jump out once, while
 * the balls of a chest keep changing in a routine. Claiming hides the popup and then gives the
 * reward.
 */
using static BrickVolley.OZKEvent.EventType;

namespace BrickVolley;

/// <summary>
/// Shows what a gift holds, or which balls a chest can yield. One that is earned opens before the player's eyes and can
/// be taken; for others it says what is still missing.
/// </summary>
[Box(UIKey.UI_GiftBox, address)]
public sealed partial class GiftBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Reward/GiftBoxPanel.prefab";

    /// <summary>Until the lid of an earned gift is off.</summary>
    const float opening = 0.7f;

    const float nextThing = 0.14f, nextBalls = 3;

    /// <summary>How wide things may lie side by side, and how large a few of them get.</summary>
    const float goodsWidth = 800, largest = 1.15f;

    /// <summary>
    /// What the current chest can yield; refreshBall goes round in it.
    /// </summary>
    readonly List<BallVO> showballs = [];
    /// <summary>
    /// The gift on show, kept for the claim.
    /// </summary>
    ResVO? _cfg;

    public RectNode Board = null!;
    public Label txt_giftboxname = null!;

    /// <summary>Under a gift its things, under a chest nothing: its balls fly around it.</summary>
    public Node goodBox = null!;

    public Node ballBox = null!;
    public GiftPicture Gift = null!;
    public GiftPicture Chest = null!;
    public Image Window = null!;
    public RectNode Group = null!;
    public RewardItem[] Goods = [];
    public ChestBall[] items = [];
    public Label txt_ballTitle = null!;

    /// <summary>What is still missing.</summary>
    public Label txt_canGetInfo = null!;

    public Button btn_Claim = null!;
    public Button btn_Close = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Claim.Clicked = OnClickClaim;
        btn_Close.Clicked = OnclickClose;
        // Removed again in OnDestroy, or the event manager would go on calling a panel that is
        // gone.
        EventManager.Instance.RegistEvent(UI_BallInfoToShop, OnBallInfoToShop);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(UI_BallInfoToShop, OnBallInfoToShop);

    public override void Refresh()
    {
        // Otherwise the routine of an earlier chest would go on changing the same slots.
        StopRoutines();
        var control = Control<GiftBoxControl>();
        if (control.GiftCfg is { } gift)
            SetData(gift, control.Needlv, control.ShowCanGetInfo);
    }

    void SetData(ResVO data, int needLv, bool showCanGetInfo)
    {
        _cfg = data;
        var isEarned = needLv == 0;
        // An earned gift can only be claimed, any other only closed.
        btn_Claim.Node.Active = isEarned;
        btn_Close.Node.Active = !isEarned;
        txt_canGetInfo.Node.Parent!.Active = showCanGetInfo && needLv > 0;
        txt_canGetInfo.Text = Requirement(needLv);
        txt_giftboxname.Text = LanUtil.getValue(data.name);
        var isChest = data.resType == ResType.BallGiftBox;
        // Reads the foot's state that was set just above, so it has to come after it. A gift is
        // high when its foot holds the button or the text, low when it holds neither.
        Board.Height = isChest ? chestHeight : isEarned || txt_canGetInfo.Node.Parent.Active ? height : heightWithoutFoot;
        ballBox.Active = isChest;
        goodBox.Active = !isChest;
        if (isChest)
            ShowChest(DataHelper.GetBallGiftboxVO(data.id), isEarned);
        else
            ShowGift(DataHelper.GetGiftboxVO(data.id), isEarned);
    }

    /// <summary>Each event counts its steps in its own way.</summary>
    static string Requirement(int steps)
    {
        // The box under this one tells which event it was opened from.
        var below = UIManager.Ins.GetLastBox();
        // The first match wins. Only medals have a text of their own for a single step; the others
        // get the number in the same text.
        return LanUtil.getValue(UIManager.Ins.CurUI == UIKey.UI_OneShot || below == UIKey.UI_OneShotEventBox ? "event_reward_unlock_text"
            : below != UIKey.UI_MedalRank ? "event_progress_reward_popup_text"
            : steps == 1 ? "race_medal_popup_win_1_more" : "race_medal_popup_win_serveral", steps);
    }

    void ShowGift(GiftboxVO? box, bool isEarned)
    {
        BallLook.SetInfoByRarity(1, txt_giftboxname);
        // Invalid rewards become an empty list, so the slots below are switched off instead of
        // keeping the last gift's things.
        var things = DataHelper.IsValidRewards(box?.items) ? box!.items : [];
        if (box is null || things.Count == 0)
            Log.Error($"The gift {_cfg!.id} holds nothing that can be shown");
        else
        {
            Gift.Show(box.body_resource, box.cover_resource, isEarned);
            Window.Sprite = Kit.Art(WindowOf(box.body_resource));
        }
        // Ids and counts alternate, so slot 1 reads entries 2 and 3.
        var count = things.Count / 2;
        for (var slot = 0; slot < Goods.Length; slot++)
        {
            var place = Goods[slot].Node.Parent!;
            place.Active = slot < count;
            if (!place.Active)
                continue;
            Goods[slot].SetRewardData(things[2 * slot], things[2 * slot + 1], isEarned);
            // Three things have places -1, 0 and 1; from an earned gift the last one starts after
            // 0.98 seconds, when the lid is off.
            JumpOut(Goods[slot].RectNode, slot - (count - 1) / 2f, isEarned ? opening + slot * nextThing : 0.15f + slot * 0.08f);
        }
        // Five slots are 1100 wide and shrink to about 0.73; three would fit at 1.21 but stop at
        // 1.15. The Max avoids a division by zero for an empty gift.
        Group.Zoom = Math.Min(largest, goodsWidth / (Math.Max(count, 1) * slotWidth));
    }

    /// <summary>Out of the gift, which stands above, in a bow.</summary>
    static void JumpOut(RectNode thing, float fromMiddle, float after)
    {
        // Cancels the slot's distance from the middle, so that all things start at one point above
        // the row.
        var from = new Vector2(-fromMiddle * slotWidth, 420);
        // Set here as well as in the tween, to hide the thing during the delay.
        thing.Zoom = 0;
        Tween.Run(0, 1, 0.5f, time =>
        {
            thing.Zoom = Math.Min(1, time * 1.6f);
            // The second term is the bow: 0 at both ends and 130 halfway. Full size is reached a
            // little later, at 0.625 of the time.
            thing.AnchoredPosition = from * (1 - time) + new Vector2(0, 520 * time * (1 - time));
        }, thing).After(after);
    }

    void ShowChest(BallGiftboxVO? chest, bool isEarned)
    {
        // Emptied before the check for null, so that no balls of an earlier chest remain.
        showballs.Clear();
        foreach (var item in items)
            item.Clear();
        if (chest is null)
            return;
        BallLook.SetInfoByRarity(chest.rarity == 3 ? 3 : 1, txt_giftboxname);
        // Rarity counts from 1, the list from 0. A chest of rarity 2 gets gift02_lid.png and, by
        // the replaced name, gift02_case.png.
        var lid = chest.cover_resource[chest.rarity - 1];
        Chest.Show(lid.Replace("_lid", "_case"), lid, isEarned);
        txt_ballTitle.Text = LanUtil.getValue(chest.rarity switch
        {
            1 => "chest_ball_common_intro",
            2 => "chest_ball_rare_intro",
            _ => "chest_ball_legendary_intro",
        });
        // Leaves out the ball with INIT_BALL_ID even if the chest lists it; without a config the
        // list stays empty.
        showballs.AddRange(ConfigManager.Instance.Get<BallConfig>()?.list
            .Where(ball => chest.ballsId.Contains(ball.id) && ball.id != ConstantConfig.INIT_BALL_ID) ?? []);
        // There are fewer legendary balls.
        var count = chest.rarity == 3 ? items.Length - 1 : items.Length;
        for (var slot = 0; slot < items.Length; slot++)
            items[slot].Node.Active = slot < count;
        Spread(items.Take(count));
        // The routine takes a remainder by the number of balls, so it must not start with none.
        if (showballs.Count > 0)
            Run(refreshBall(count, isEarned ? opening : 0.2f));
    }

    /// <summary>All balls come by in turn.</summary>
    IEnumerator<Wait> refreshBall(int count, float after)
    {
        yield return Wait.Seconds(after);
        // The index isn't reset between rounds. With ten balls and five slots the second round
        // shows the other five and the third begins again. The loop has no end of its own;
        // StopRoutines in Refresh ends it.
        for (var index = 0; ; )
        {
            for (var slot = 0; slot < count; slot++)
            {
                items[slot].Show(showballs[index++ % showballs.Count]);
                // A slot starts to turn just as the one before it is seen edge-on, which makes a
                // wave.
                yield return Wait.Seconds(ChestBall.TurnTime);
            }
            yield return Wait.Seconds(nextBalls);
        }
    }

    void OnClickClaim()
    {
        if (_cfg is not { } gift)
            return;
        // The popup goes first, then the reward is given, and listeners hear of the claim only
        // after both.
        Hide(true);
        PlayerInfoHelper.Instance.Reward([gift.id, 1], GlobalValue.giftBoxScene, RewardUIType.Normal);
        EventManager.Instance.DispatchEvent(Game_ClaimGiftBox);
    }

    void OnclickClose()
    {
        GameSoundManager.instance.playSound("button");
        // Starts the closing animation only, unlike a claim, which hides the panel at once.
        Node.Need<Animator>().SetTrigger("disappear");
    }

    void OnBallInfoToShop(EventArgsBase? args) => Hide(true);
}
