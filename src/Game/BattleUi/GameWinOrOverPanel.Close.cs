using static BrickVolley.G_battle_revive_scene_g_act;

namespace BrickVolley;

/// <summary>Whoever gives up is first told what that costs, page by page.</summary>
public sealed partial class GameWinOrOverPanel
{
    /// <summary>The pages that were due already.</summary>
    int checktimes;

    public Node obj_EventReward_Loss = null!;
    public Label txt_EventsRewardInfo = null!;
    public Node obj_reapeatWin_Loss = null!;
    public Image img_repeatwin = null!;
    public Image img_repeatStar = null!;
    public Node obj_medal_loss = null!;
    public Label txt_MedalNum = null!;
    public Node obj_easter = null!;
    public Label txt_easterCoin = null!;

    static bool IsMedalRankRunning =>
        GameHelper.ActiveIsOpen && Settings.MedalRank > 1 && GameHelper.GetNowLocalTimestamp() < Settings.MedalRankEndTime;

    void BeginCloseChain()
    {
        checktimes = 0;
        ShowPage(targetContain);
    }

    public void OnClickOpenRetry()
    {
        Battle.AnalyticLevelEnd(G_level_result._giveUp);
        Acknowledge(_click_close);
        if (checktimes == 0 && checkEventsLoss() || checktimes == 1 && checkEasterLose())
            return;
        Node.Active = false;
        Control<LoseRetryControl>(UIKey.UI_LoseRetry).FromPanel = "main_fail_retry";
        UIManager.Ins.Show(UIKey.UI_LoseRetry);
    }

    bool checkEventsLoss()
    {
        checktimes = 1;
        var wins = mEventControl.TempRepeatedWinCount;
        var isStreakAtStake = mEventControl.OpenRepeatedWin && wins > 0;
        obj_reapeatWin_Loss.Active = isStreakAtStake;
        obj_medal_loss.Active = IsMedalRankRunning;
        if (!isStreakAtStake && !IsMedalRankRunning)
            return false;
        if (isStreakAtStake && mEventControl.GetRepeatWinLv(wins) is > 0 and var level)
            BattleLook.ShowStreak(level, img_repeatwin, img_repeatStar);
        txt_MedalNum.Text = (Settings.MedalLevelEnterTimes switch
        {
            1 => GameSetting.mMedalGold,
            2 => GameSetting.mMedalSilver,
            _ => GameSetting.mMedalBronze,
        }).ToString();
        txt_EventsRewardInfo.Text = LanUtil.getValue(
            !IsMedalRankRunning ? "back_quit_button_Settlement2" : isStreakAtStake ? "back_quit_button_Settlement3" : "back_quit_button_Settlement1");
        ShowPage(obj_EventReward_Loss);
        return true;
    }

    bool checkEasterLose()
    {
        checktimes = 2;
        var carrots = Battle.GetCollectCount(WinConditonType.Carrot);
        if (!GameHelper.ActiveIsOpen || !GameHelper.Eastering || carrots <= 0)
            return false;
        txt_easterCoin.Text = carrots.ToString();
        ShowPage(obj_easter);
        return true;
    }

    void ShowPage(Node page)
    {
        foreach (var other in (Node[])[targetContain, obj_EventReward_Loss, obj_easter])
            other.Active = other == page;
    }
}
