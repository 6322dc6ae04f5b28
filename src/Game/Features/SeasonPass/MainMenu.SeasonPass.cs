/*
 * Keeps the home screen's season pass button up to date. refreshClaimRewardUIA works out the next
 * free and paid targets, then chooses between the button that claims and the one that shows
 * progress. ShowStars fills the bar of the latter, and ShowNextReward shows what comes next. The
 * levels come from the star track's control, which the SeasonPass property fetches and initialises
 * on first use.
 */
namespace BrickVolley;

/// <summary>The stars on the way to the season pass's next reward.</summary>
public sealed partial class MainMenu
{
    const string pictures = "Assets/Prefabs/Sprites/MainMenu/";

    /// <summary>Stands for a target behind the last one.</summary>
    const int unreachable = 100000;

    const float fillTime = 1;

    public Image img_ClaimRewardBg = null!;
    public Image img_ClaimRewardBorder = null!;
    public Label txt_ClaimRewardSign = null!;
    public Slider sld_ClaimPercent = null!;
    public Label txt_ClaimPercent = null!;
    public Node obj_maxStar = null!;
    public Node obj_star = null!;
    public Node obj_level = null!;
    public Node obj_rewardBg = null!;
    public Label txt_levelNumber = null!;
    public Label txt_nextRewardCount = null!;
    public Label txt_currentRewardCount = null!;
    public OneShotBoxOfGift m_nextGift = null!;

    /// <summary>Both know "active": a star has landed.</summary>
    public Animator ClaimRewardBtnAni = null!;

    public Animator GetRewardBtnAni = null!;

    ClaimRewardControlA? mClaimRewardControlA;
    /// <summary>
    /// The running animation of the bar, kept so that ShowStars can stop it before it sets a new
    /// value.
    /// </summary>
    Tween? filling;

    ClaimRewardControlA SeasonPass
    {
        get
        {
            // Init runs once for this menu, before anything reads the levels; later calls reuse
            // the control.
            if (mClaimRewardControlA is null)
            {
                mClaimRewardControlA = Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);
                mClaimRewardControlA.Init();
            }
            return mClaimRewardControlA;
        }
    }

    /// <summary>The stars that the next paid reward takes.</summary>
    int getClaimRewardTarA() => NextTarget(static level => level.GoldPassData.starNum, Player.AlreadyClaimRewardStarCount, isFirstForStranger: true);

    /// <summary>
    /// Differs from the paid one when the stored count matches no level: the result is then 0
    /// instead of the first target.
    /// </summary>
    int getFreeRewardTarA() => NextTarget(static level => level.FreeData.starNum, Player.AlreadyFreeRewardStarCount, isFirstForStranger: false);

    /// <summary>
    /// Looks up the level whose star count equals the one last taken and returns the next level's
    /// count. With levels at 10, 30 and 50, taken 0 gives 10, 10 gives 30 and 50 gives unreachable.
    /// A count of 25 matches none, so it gives 10 for the paid side and 0 for the free one.
    /// </summary>
    int NextTarget(Func<ClaimRewardItemDataA, int> starsOf, int taken, bool isFirstForStranger)
    {
        // An empty list has to leave here: FindIndex would return -1, which equals Count - 1 and
        // would pass for the last level.
        if (SeasonPass.mDataList is not { Count: > 0 } levels)
            return 0;
        var last = levels.FindIndex(level => starsOf(level) == taken);
        // The last level is checked first, because levels[last + 1] would lie outside the list.
        return last == levels.Count - 1 ? unreachable
            : last >= 0 || taken == 0 || isFirstForStranger ? starsOf(levels[last + 1])
            : 0;
    }

    int getCurClaimLvA() => SeasonPass.GetTheMaxLevelPlayerCanGet();

    void refreshClaimRewardUIA()
    {
        var isRunning = Player.GoldPassTime > Now;
        var paid = isRunning ? getClaimRewardTarA() : 0;
        var free = isRunning ? getFreeRewardTarA() : 0;
        // Those still in the air don't count yet.
        var stars = Player.star - Manager.GetStarNum;
        var isOpen = GameHelper.ActiveIsOpen && isRunning;
        // Outside a season both targets are 0 and any count of stars from 0 up would reach them,
        // so isOpen has to be part of the condition. With 35 stars, a free target of 50 and a paid
        // one of 30, only an owner of the pass can claim.
        btn_GetClaimReward.Node.Active = isOpen && (stars >= free || Player.IsGoldPass && stars >= paid);
        btn_ClaimReward.Node.Active = isOpen && !btn_GetClaimReward.Node.Active;
        if (SeasonPass.goldPass is { } season)
        {
            SpriteHelper.SetImage(img_ClaimRewardBg, pictures + season.goldpass_mainshow, mUIKey, false);
            SpriteHelper.SetImage(img_ClaimRewardBorder, pictures + "monthlycard_01.png", mUIKey, false);
            txt_ClaimRewardSign.Style = LanUtil.GetFontMaterial("EborgITCStd Atlas Material_BrownIn2") ?? txt_ClaimRewardSign.Style;
            txt_ClaimRewardSign.Color = SeasonPass.SignColor;
        }
        // Progress counts from the last free reward taken: with 30 taken, 37 stars and a target of
        // 50, the bar shows 7/20.
        if (btn_ClaimReward.Node.Active)
            ShowStars(stars - Player.AlreadyFreeRewardStarCount, free - Player.AlreadyFreeRewardStarCount);
        ShowNextReward();
    }

    void ShowStars(int stars, int target)
    {
        var isComplete = getCurClaimLvA() >= (SeasonPass.mDataList?.Count ?? 0);
        foreach (var part in new[] { sld_ClaimPercent, obj_star, obj_level, obj_rewardBg })
            part.Active = !isComplete;
        obj_maxStar.Active = isComplete;
        if (isComplete)
            return;
        // A target of 0 or less gives an empty bar and avoids a division by zero.
        var share = target > 0 ? (float)stars / target : 0;
        // Otherwise the old animation would go on writing to the slider against the new value.
        filling?.Stop();
        // The bar moves only if the level shown lies behind the player's current one; in other
        // cases it takes its value at once.
        if (curShowLevel > 0 && curShowLevel < Player.CurrentLevelNum && share != sld_ClaimPercent.Value)
        {
            // Less than before: a reward was taken in between.
            var from = sld_ClaimPercent.Value > share + 0.01f ? 0 : sld_ClaimPercent.Value;
            filling = Tween.Run(from, share, fillTime, value => sld_ClaimPercent.Value = value, sld_ClaimPercent);
        }
        else
            sld_ClaimPercent.Value = share;
        txt_ClaimPercent.Text = $"{stars}/{target}";
    }

    void ShowNextReward()
    {
        txt_levelNumber.Text = SeasonPass.GetNextLevel().ToString();
        // Cleared first, so that the returns below leave no amounts of an earlier reward.
        txt_currentRewardCount.Text = txt_nextRewardCount.Text = "";
        // Levels count from 1 and the list from 0. An index outside the list finds no level and
        // throws nothing.
        if (SeasonPass.mDataList?.ElementAtOrDefault(SeasonPass.GetTheNextLevelPlayerCanGet() - 1) is not { } next)
            return;
        // The reward needs a resource and an amount. A null or shorter list leaves the texts
        // empty.
        if ((Player.IsGoldPass ? next.GoldPassData : next.FreeData).reward is not [var resource, var count, ..])
            return;
        txt_nextRewardCount.Text = UIHelper.Instance.GetResShowTextByCount(resource, count);
        m_nextGift.RefreshUI(DataHelper.GetResVO(resource), 0);
    }
}
