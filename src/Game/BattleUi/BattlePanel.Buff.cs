namespace BrickVolley;

/// <summary>What a winning streak brings into this level, and how long the longer aim line still lasts.</summary>
public sealed partial class BattlePanel
{
    const float foldTime = 0.3f;

    /// <summary>The strip is unfolded.</summary>
    bool buffIsInfoState;

    double mtime;

    public Button btn_buff = null!;
    public Image img_buff = null!;

    /// <summary>Folds out from behind the button, as wide as there are rows.</summary>
    public RectNode rectTra_RepeatBuff = null!;

    public Label txt_eventDiamond = null!;
    public Label txt_eventBall = null!;
    public Node obj_eventAim = null!;
    public Node obj_aimtime = null!;
    public Label txt_aimtime = null!;

    /// <summary>How many of the event's targets the streak at stake has reached; 0 without one.</summary>
    static int StreakLevel => mEventsControl is { OpenRepeatedWin: true } events ? events.GetRepeatWinLv(events.TempRepeatedWinCount) : 0;

    void RefreshBuff()
    {
        buffIsInfoState = false;
        btn_buff.Node.Active = false;
        var streak = StreakLevel;
        txt_eventDiamond.Node.Parent!.Active = streak > 0;
        txt_eventBall.Node.Parent!.Active = streak > 1;
        obj_eventAim.Active = streak > 2;
        txt_eventDiamond.Text = "+" + ConstantConfig.WIN_REPEATEDLY_DIAMOND;
        txt_eventBall.Text = "+" + ConstantConfig.WIN_REPEATEDLY_BALL;
        if (streak > 0)
            BattleLook.ShowStreak(streak, img_buff, img_buff.Node[0].Need<Image>());
        rectTra_RepeatBuff.Width = 47 + 80 * Math.Max(1, streak);
        rectTra_RepeatBuff.LocalScale = new(0, 1);
    }

    void OnClickBuff()
    {
        GameSoundManager.instance.playSound("button");
        changeBuffState();
    }

    void changeBuffState()
    {
        buffIsInfoState = !buffIsInfoState;
        rectTra_RepeatBuff.ScaleTo(new Vector2(buffIsInfoState ? 1 : 0, 1), foldTime);
        refreshAimTime();
    }

    void refreshAimTime()
    {
        CancelCalls(nameof(refreshAimTime));
        obj_aimtime.Active = !buffIsInfoState && Player.AddAimNum > 0;
        if (!obj_aimtime.Active)
            return;
        mtime = Player.LimitAddAim!.time - GameHelper.GetCurTimestamp();
        txt_aimtime.Text = GameHelper.FormatBattleTime(mtime);
        CallLater(nameof(refreshAimTime), 1);
    }
}
