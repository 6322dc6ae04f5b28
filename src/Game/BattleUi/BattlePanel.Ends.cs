namespace BrickVolley;

/// <summary>From the last brick, or the first one that came through, to the screens of a win or a loss.</summary>
public sealed partial class BattlePanel
{
    const float completeTime = 1.7f;

    bool isSkip;

    public GameWinPanel WinPanel = null!;
    public GameWinOrOverPanel LosePanel = null!;

    /// <summary>"Level complete".</summary>
    public Node CompletePanel = null!;

    /// <summary>Covers the screen while the rest of the field bursts.</summary>
    public Button btn_TapToSkip = null!;

    void OnWin(EventArgsBase? args)
    {
        GlobalValue.continueWinNum = Math.Max(0, GlobalValue.continueWinNum) + 1;
        // What was still on its way can win a lost or a paused level, or one in which a prop is aimed.
        LosePanel.Node.Active = obj_setting.Node.Active = Battle.IsPause = false;
        Props.PutAway();
        foreach (var question in (string[])[UIKey.UI_QuitRetryBox, UIKey.UI_LoseRetry, UIKey.UI_BuyProp, UIKey.UI_BuyDiamond])
            if (UIManager.Ins.BoxIsOpened(question))
                UIManager.Ins.Hide(question, true);
        mEventsControl.RefreshData();
        isSkip = false;
        btn_pause.IsInteractable = false;
        Run(ShowWin());
    }

    IEnumerator<Wait> ShowWin()
    {
        yield return Wait.Seconds(0.9f);
        btn_TapToSkip.Node.Active = true;
        yield return Wait.Seconds(0.5f);
        foreach (var wait in Battle.DoAddEndScore())
            yield return wait;
        btn_TapToSkip.Node.Active = false;
        if (!isSkip)
            foreach (var wait in ShowComplete())
                yield return wait;
        WinPanel.Node.Active = true;
        WinPanel.Refresh();
    }

    IEnumerable<Wait> ShowComplete()
    {
        if (!Settings.IsMedalRankRunning || GlobalValue.medalLv != 1)
        {
            CompletePanel.Active = true;
            yield return Wait.Seconds(completeTime);
            CompletePanel.Active = false;
            yield break;
        }
        // The victory's star would cover the medal.
        if (Battle.LogoEff is { IsActive: true } logo)
            logo.Need<Animator>().SetTrigger("trans");
        medalAni.Node.Active = true;
        mMedalRankControl.GetCurReward(out var index);
        medalRankSld.Refresh(mMedalRankControl, index, showani: true);
        var isFull = medalRankSld.Gotted[2].Active;
        medalAni.SetTrigger(isFull ? "complete02" : "complete");
        yield return Wait.Seconds(GameHelper.GetClipLength(medalAni, isFull ? "UI_Medal_Complete02_Anim" : "UI_Medal_Complete_Anim"));
        medalAni.Node.Active = false;
    }

    void OnClickSkip()
    {
        isSkip = true;
        LevelManager.Instance.SkipEndAddScore();
    }

    void OnLose(EventArgsBase? args)
    {
        GlobalValue.continueWinNum = Math.Min(0, GlobalValue.continueWinNum) - 1;
        LosePanel.Node.Active = true;
        LosePanel.Refresh();
        MedalRankRobotMgr.Ins.CheckGameRobot();
    }

    /// <summary>The back key on the screen of a win or a loss.</summary>
    bool BackFromEnd()
    {
        if (!WinPanel.IsActive && !LosePanel.IsActive)
            return false;
        Battle.IsPause = false;
        if (WinPanel.IsActive)
            WinPanel.OnClickOk();
        else if (LosePanel.Answers)
            LosePanel.OnClickOpenRetry();
        return true;
    }
}
