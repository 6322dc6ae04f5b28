/*
 * Draws one row of the star track's list and turns taps on its two clouds into claims or
 * explanations. Build makes the row, OnCreate ties both clouds to Click, and the list has
 * UpdateItem called whenever it fills the row with a level. Click asks the season pass control to
 * claim; when that returns false, Explain opens the gift box or a tip instead. Between calls the
 * row keeps just its index and looks the level up again in the control's list, so UpdateItem has
 * to run before a tap means anything.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A level of the star track: a kite on the string, the free reward on its left and the golden one on its right.</summary>
public sealed class ClaimRewardItemA : Component
{
    public const float Height = 304;

    /// <summary>Room for the clouds that hang over the list.</summary>
    public const float AboveFirst = 64;

    /// <summary>Where the string hangs, from the left of the track.</summary>
    public const float StringX = 500;

    /// <summary>Any number of missing steps: the box then shows what is inside and offers nothing.</summary>
    const int unearned = 4;

    int index;

    public RewardCloud free = null!;
    public RewardCloud gold = null!;

    /// <summary>Not reached, the next one to reach, and reached.</summary>
    public Sprite[] kites = [];

    public Image img_kite = null!;
    public Label txt_lv = null!;
    public Node obj_crown = null!;

    /// <summary>Shines behind the next level to reach.</summary>
    public Node maxCanGet = null!;

    static ClaimRewardControlA SeasonPass => UIManager.Ins.Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    internal static ClaimRewardItemA Build()
    {
        var row = new ClaimRewardItemA
        {
            free = RewardCloud.Build(false),
            gold = RewardCloud.Build(true),
            kites = [Art("SeasonPass/kite_level_locked"), Art("SeasonPass/kite_level_current"), Art("SeasonPass/kite_level_done")],
            txt_lv = Text(54, 110),
            img_kite = Picture("SeasonPass/kite_level_done", 160),
            obj_crown = Picture("Ui/icon_crown", 74),
        };
        var glow = Picture("Sparks/glow", 330);
        glow.Color = Tone.Yellow.Light;
        row.maxCanGet = glow;
        var sway = new Animator(new Animation("sway", 3.2f)
            .Turn("", Ease.InOutSine, (0, -4), (1.6f, 4), (3.2f, -4)).Loop());
        row.img_kite.With(row.txt_lv.At(Align.Center, 0, 10), row.obj_crown.At(Align.Upper, 0, 40));
        row.img_kite.Node.Add(sway);
        // Half the width is taken off so that the middles of glow and kite lie on StringX: a width
        // of 330 starts at 500 - 165 = 335.
        return row.Framed(1080, Height).With(
            glow.At(Align.Left, StringX - glow.RectNode.Width / 2),
            row.free.At(Align.Left, 54), row.gold.At(Align.Left, 672),
            row.img_kite.At(Align.Left, StringX - row.img_kite.RectNode.Width / 2));
    }

    protected override void OnCreate()
    {
        free.btn.Clicked = () => Click(free);
        gold.btn.Clicked = () => Click(gold);
    }

    /// <param name="unlockMaxlv">The reward id of the last level reached.</param>
    /// <param name="isLocked">The golden track shows its padlocks.</param>
    public void UpdateItem(int index, ClaimRewardItemDataA level, int unlockMaxlv, bool isLocked)
    {
        this.index = index;
        var stars = level.GoldPassData.starNum;
        // A free claim at or above this threshold is enough too, so a level that was claimed stays
        // reached even when Player.star is lower.
        var isReached = Player.star >= stars || Player.AlreadyFreeRewardStarCount >= stars;
        var isNext = !isReached && level.FreeData.id == unlockMaxlv + 1;
        free.Show(level.FreeData, level.freeCanGet, Player.AlreadyFreeRewardStarCount >= stars, false);
        // The padlock wins over goldCanGet, so nothing golden is offered while the padlocks are
        // still to fall, although the pass is owned by then.
        gold.Show(level.GoldPassData, level.goldCanGet && !isLocked, Player.AlreadyClaimRewardStarCount >= stars, isLocked);
        img_kite.Sprite = kites[isReached ? 2 : isNext ? 1 : 0];
        // levelType is tested first, so a big level keeps 1.15 even while it is the next one; the
        // others get 1.08 when next and 0.95 otherwise.
        img_kite.Node.Zoom = level.levelType == 1 ? 1.15f : isNext ? 1.08f : 0.95f;
        txt_lv.Style = (isReached ? Tone.Green : isNext ? Tone.Yellow : Tone.Grey).Letters;
        txt_lv.Text = (index + 1).ToString();
        obj_crown.Active = level.levelType == 1;
        maxCanGet.Active = isNext;
    }

    void Click(RewardCloud cloud)
    {
        var page = Node.GetAbove<ClaimRewardPanelA>()!;
        // Set before the claim, so that the flights it leads to start from this cloud.
        page.StartFlightsAt(cloud);
        if (SeasonPass.Claim(index, cloud.isGold))
            cloud.motion.Play("taken");
        else if (SeasonPass.mDataList?.ElementAtOrDefault(index) is { } level)
            Explain(page, cloud, level);
    }

    void Explain(ClaimRewardPanelA page, RewardCloud cloud, ClaimRewardItemDataA level)
    {
        SeasonPass.Report(G_battle_pass_g_act._click_info);
        GameSoundManager.instance.playSound("button");
        var isLocked = cloud.obj_lock.Active;
        if (isLocked)
            cloud.lockani.SetTrigger("active");
        var reward = level.RewardOf(cloud.isGold);
        // The first id alone decides what is explained. Without a resource for it, the tap ends
        // after its sound and the padlock's trigger.
        if (DataHelper.GetResVO(reward.reward[0]) is not { } resource)
            return;
        if (resource.resType is ResType.GiftBox or ResType.BallGiftBox)
        {
            UIManager.Ins.Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(resource, unearned, false);
            UIManager.Ins.Show(UIKey.UI_GiftBox);
            return;
        }
        // The text of a time-limited item takes the amount as its argument, just as the cloud
        // shows it.
        var text = UIHelper.Instance.IsTimeLimitItem(resource) ? LanUtil.getValue(reward.info, cloud.txt_num.Text) : LanUtil.getValue(reward.info);
        page.ShowTip(text, isLocked ? LanUtil.getValue("goldpass_tip_unlock_gokd-pass") : "", cloud.btn.Node.Position);
    }
}
