/*
 * Fills the event rows of a won level: the streak of wins, the cactus gift, and either Halloween
 * or the day's challenge. ShowStar runs ShowStreak, refreshCactusUI and ShowEventProgress in that
 * order, once the stars stand. The progress bars run through Slide, whose callback reveals a gift
 * or a mark of completion only after the bar has stopped. cactusReward carries the gift from
 * refreshCactusUI to the click that pays it out.
 */
using static BrickVolley.G_battle_win_scene_g_act;

namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const float slideTime = 0.5f;

    ResVO? cactusReward;

    // Wins in a row
    public Node obj_repeatWin = null!;
    public Label txt_wins = null!;
    public Image img_wins = null!;
    public Image img_winStar = null!;

    // Halloween
    public Node obj_halloween = null!;
    public Slider sld_halloween = null!;
    public Label txt_halloween = null!;
    public Node obj_halloweenComplete = null!;

    // Cactus
    public Button btn_cactus = null!;
    public Slider sld_Cactus = null!;
    public Label txt_CactusPercent = null!;
    public OneShotBoxOfGift CactusReward = null!;

    // The challenge of the day
    public Node obj_dailyActive = null!;
    public Slider sld_dailyActive = null!;
    public Image img_dailyIcon = null!;
    public Node obj_dailyActiveComplete = null!;
    public Label txt_dailyActive = null!;
    public Label txt_dailyActiveName = null!;

    /// <summary>
    /// Wakes the parent first, since a row shown later stays unseen under an inactive parent. The
    /// cast gives the list its type, so that buttons and boxes convert to their nodes.
    /// </summary>
    void HideEvents()
    {
        obj_repeatWin.Parent!.Active = true;
        foreach (var node in (Node[])[obj_repeatWin, obj_halloween, btn_cactus, obj_dailyActive, obj_pig, CactusReward])
            node.Active = false;
    }

    /// <summary>
    /// Tells ShowStar whether to wait before the next row. The row is hidden first, so a streak of
    /// 0 or a closed event leaves nothing standing from an earlier win.
    /// </summary>
    bool ShowStreak()
    {
        var wins = mEventControl.RepeatedWinCount;
        obj_repeatWin.Active = false;
        if (!mEventControl.OpenRepeatedWin || wins <= 0)
            return false;
        obj_repeatWin.Active = true;
        txt_wins.Text = LanUtil.getValue(wins == 1 ? "event_win-streak_text_win" : "event_win-streak_text_wins", wins);
        BattleLook.ShowStreak(mEventControl.GetRepeatWinLv(), img_wins, img_winStar);
        return true;
    }

    void refreshCactusUI()
    {
        var score = mEventControl.CactusScore;
        btn_cactus.Node.Active = mEventControl.OpenCactus && score > 0;
        if (!btn_cactus.Node.Active)
            return;
        mCactusBoxControl.Init();
        var targets = DataHelper.GetEventGiftTargets(E_EventSign.Cactus)!;
        // The first target that the score hasn't exceeded is the current stage, so targets must
        // ascend. With targets 10 and 30, a score of 18 gives next = 1, from = 10 and "8/20"; a
        // score of 10 gives next = 0 and a full "10/10". Past the last target nothing is found and
        // the button goes.
        var next = targets.FindIndex(target => score <= target);
        if (next < 0)
        {
            btn_cactus.Node.Active = false;
            return;
        }
        var from = next == 0 ? 0 : targets[next - 1];
        var (passed, span) = (score - from, targets[next] - from);
        if (passed == span)
        {
            // Only even places in the list are read: stage 0 takes entry 0, stage 1 takes entry 2.
            cactusReward = DataHelper.GetResVO(DataHelper.GetEventRewardIds(E_EventSign.Cactus)![2 * next]);
            btn_cactus.Node.Active = mCactusBoxControl.canGetReward != mCactusBoxControl.myEventData?.GettedGiftNum;
        }
        btn_cactus.IsInteractable = CactusReward.Node.Active = false;
        txt_CactusPercent.Text = $"{passed}/{span}";
        var share = (float)passed / span;
        // A bar that already stands at or past the new share starts again from 0, so it doesn't
        // run backwards.
        if (share <= sld_Cactus.Value)
            sld_Cactus.Value = 0;
        Slide(sld_Cactus, share, () =>
        {
            if (passed < span)
                return;
            btn_cactus.IsInteractable = true;
            CactusReward.Node.Active = true;
            CactusReward.RefreshUI(cactusReward, 0.22f);
        });
    }

    void OnClickGetCactusReward()
    {
        Report(_click_cactus_reward);
        // Until the bar has filled, a tap is reported but pays nothing.
        if (!CactusReward.Node.Active || cactusReward is null || mCactusBoxControl.myEventData is not { } data)
            return;
        GameSoundManager.instance.playSound("button");
        btn_cactus.Node.Active = false;
        GlobalValue.cactusShowUp = false;
        PlayerInfoManager.instance.SetEventData(E_EventSign.Cactus, -1, -2, -1, -1, -1, data.GettedGiftNum + 1);
        PlayerInfoHelper.Instance.Reward([cactusReward.id, 1], G_get_scene._active_cactus, RewardUIType.Normal);
    }

    void ShowEventProgress()
    {
        // While Halloween is on, the day's challenge stays away, even if this battle advanced it.
        if (DataHelper.IsHalloweenEventOn())
        {
            obj_halloween.Active = true;
            ShowProgress(DataHelper.GetHalloweenRewardMole(), DataHelper.GetHalloweenRewardDeno(), txt_halloween, sld_halloween, obj_halloweenComplete);
        }
        else if (dac.DailyActiveData is { } challenge && IsChallengeShown(challenge.dailyEventType))
            ShowChallenge(challenge);
    }

    /// <summary>The task that every win advances shows always, others when this battle did.</summary>
    static bool IsChallengeShown(EDailyActive task) => GameHelper.GetCurTimestamp() >= Player.DailyActiveTime
        && (task == EDailyActive.GetGold && Player.CurrentLevelNum > GameSetting.mDailyActiveUnlockLV || Player.DailyActiveChangeValue[(int)task]);

    void ShowChallenge(DailyEventsVO challenge)
    {
        obj_dailyActive.Active = true;
        txt_dailyActiveName.Text = LanUtil.getValue(challenge.dailyEventName);
        // Puts "_01" before an ending of four characters: "gold.png" becomes "gold_01.png".
        SpriteHelper.SetImage(img_dailyIcon, ConstValue.UIDailyPath + challenge.iconResource.Insert(challenge.iconResource.Length - 4, "_01"),
            UIKey.UI_BattleTop, img_dailyIcon.RectNode.Height);
        ShowProgress(Player.DailyActiveTarDatas[(int)challenge.dailyEventType]?.num ?? 0, challenge.goalNum,
            txt_dailyActive, sld_dailyActive, obj_dailyActiveComplete);
    }

    /// <summary>
    /// Text and bar are capped, the comparison for complete isn't: 7 of 5 reads "5/5", fills the
    /// bar to 1 and then shows complete.
    /// </summary>
    void ShowProgress(int done, int goal, Label text, Slider bar, Node complete)
    {
        complete.Active = false;
        text.Text = $"{Math.Min(done, goal)}/{goal}";
        bar.Value = 0;
        Slide(bar, Math.Min(1, (float)done / goal), () => complete.Active = done >= goal);
    }

    /// <summary>
    /// Starts from where the bar stands; a caller that wants the whole run sets Value to 0 first.
    /// </summary>
    static void Slide(Slider bar, float to, Action end) =>
        Tween.Run(bar.Value, to, slideTime, value => bar.Value = value, bar).Then(end);
}
