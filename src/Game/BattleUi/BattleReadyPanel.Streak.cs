namespace BrickVolley;

/// <summary>The winning streak: it is at stake from the moment the player enters the level.</summary>
public sealed partial class BattleReadyPanel
{
    /// <summary>Its parent holds everything about the streak.</summary>
    public Button btn_wins = null!;

    public Label txt_wins = null!;
    public Image img_wins = null!;
    public Image img_winStar = null!;

    /// <summary>Tells what the next wins bring.</summary>
    public Node obj_RepeatWin = null!;

    public Label txt_repeatDiamond = null!;
    public Label txt_repeatBall = null!;

    /// <summary>By tier: a tick when it is reached, a word when it is the next one.</summary>
    public Image[] img_oks = [];

    public Label[] txt_nextwins = [];

    void ShowStreak()
    {
        ShowTiers(false);
        var wins = mEventControl.RepeatedWinCount;
        var hasStreak = mEventControl.OpenRepeatedWin && wins > 0;
        btn_wins.Node.Parent!.Active = hasStreak;
        // The badge stands beside the words.
        objHardLevel.AnchoredPosition = objHardLevel.AnchoredPosition with { X = hasStreak ? -60 : 0 };
        if (!hasStreak)
            return;
        var tier = mEventControl.GetRepeatWinLv();
        txt_wins.Text = LanUtil.getValue(wins == 1 ? "event_win-streak_text_win" : "event_win-streak_text_wins", wins);
        txt_repeatBall.Text = "+" + ConstantConfig.WIN_REPEATEDLY_BALL;
        txt_repeatDiamond.Text = "+" + ConstantConfig.WIN_REPEATEDLY_DIAMOND;
        for (var i = 0; i < img_oks.Length; i++)
        {
            img_oks[i].IsCulled = i >= tier;
            txt_nextwins[i].IsCulled = i != tier;
        }
        BattleLook.ShowStreak(Math.Max(1, tier), img_wins, img_winStar);
    }

    /// <summary>They cover the goals, so the heading changes with them.</summary>
    void ShowTiers(bool on)
    {
        obj_RepeatWin.Active = on;
        objHardLevel.Active = !on && mControl.IsHard;
        txt_TarTitle.Node.Active = !objHardLevel.Active;
        var key = on ? "popup_win_streak_title" : "ui_ready_goal";
        txt_TarTitle.Text = LanUtil.getValue(key);
        txt_TarTitle.Node.Need<CLabel>().SetKeyValue(key, "");
    }
}
