namespace BrickVolley;

/// <summary>A station of the level road: a stand with its level, and on it the reward or the sign that it was claimed.</summary>
public sealed partial class LevelRewardItem : Component
{
    LevelRewardStruct? curLvs;

    /// <summary>The station can be claimed now.</summary>
    bool canget;

    /// <summary>The stand's pictures.</summary>
    internal Sprite ToCome = null!, Reached = null!, Done = null!;

    /// <summary>In the colours that the stations have in turn.</summary>
    internal (Sprite Case, Sprite Lid)[] Boxes = [];

    public RectNode Stand = null!;
    public Image bg = null!;
    public Label LevelTxt = null!;

    /// <summary>Knows "rest", "wait" for a reward that calls for the player, and "open".</summary>
    public Animator Motion = null!;

    public Node Gift = null!;
    public Image Lid = null!;
    public Image Case = null!;
    public Image RewardItemImg = null!;
    public Label txt_rewardNum = null!;

    /// <summary>What is in the gift, on the side where the road leaves room.</summary>
    public Image Tag = null!;

    /// <summary>Around the reward that can be claimed.</summary>
    public Node Reachfx = null!;

    /// <summary>What lies on the stand, for the pointer.</summary>
    public Button RewardBtn = null!;

    public Button RewardCanGet = null!;
    public Node RewardGetted = null!;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    LevelRewardPanel Panel => Node.GetAbove<LevelRewardPanel>()!;

    protected override void OnCreate() => RewardBtn.Clicked = RewardCanGet.Clicked = OnClickLevelReward;

    /// <param name="next">The only station that can be claimed, once it is reached.</param>
    /// <param name="side">Where the stand is, from the middle of the road.</param>
    internal void UpdateItem(LevelRewardStruct lrs, LevelRewardStruct next, float side)
    {
        curLvs = lrs;
        var isReached = Player.CurrentLevelNum >= lrs.LevelNum;
        var isClaimed = isReached && Player.AlreatyGetReardLevelNum >= lrs.LevelNum;
        canget = isReached && lrs == next;
        Stand.AnchoredPosition = Stand.AnchoredPosition with { X = side };
        var tone = isClaimed ? Tone.Green : isReached ? Tone.Yellow : Tone.Blue;
        bg.Sprite = isClaimed ? Done : isReached ? Reached : ToCome;
        LevelTxt.Text = lrs.LevelNum.ToString();
        LevelTxt.Style = tone.Letters;
        RewardCanGet.Node.Active = Reachfx.Active = canget;
        Tag.RectNode.AnchoredPosition = Tag.RectNode.AnchoredPosition with { X = side > 0 ? -tagSide : tagSide };
        RewardGetted.Active = isClaimed;
        Gift.Active = !isClaimed;
        ShowReward(lrs);
        Motion.Play(canget ? "wait" : "rest");
    }

    /// <summary>Only the first reward of the list; all of them are paid.</summary>
    void ShowReward(LevelRewardStruct lrs)
    {
        if (lrs.rewardList is not [var id, var count, ..] || DataHelper.GetResVO(id) is not { } resource)
            return;
        // At once: an answer that comes later could meet another station in this cell.
        RewardItemImg.Sprite = ResourceLoadManager.Ins.LoadSpriteSync(ConstValue.UIPropIconPath + resource.icon);
        txt_rewardNum.Text = UIHelper.Instance.GetResShowTextByCount(id, count);
        (Case.Sprite, Lid.Sprite) = Boxes[lrs.LevelNum / 5 % Boxes.Length];
    }

    void OnClickLevelReward()
    {
        if (curLvs is not { rewardList: { } rewards } stop)
            return;
        if (!canget)
        {
            GameSoundManager.instance.playSound("button");
            Panel.showTip(LanUtil.getValue(DataHelper.GetResVO(rewards[0])?.desc ?? ""), Gift.Position);
            return;
        }
        Panel.Rewards.Node.Position = Gift.Position;
        PlayerInfoManager.instance.ChangeAlreadyLevelRewardNum(stop.LevelNum - Player.AlreatyGetReardLevelNum);
        PlayerInfoHelper.Instance.Reward([.. rewards], G_get_scene._level_progress, RewardUIType.FlyOnly);
        // The cell shows a claimed station by now; once more the box is seen, as it opens.
        Gift.Active = true;
        Motion.Play("open");
    }

    /// <summary>The end of "open".</summary>
    void Opened() => Gift.Active = false;
}
