namespace BrickVolley;

/// <summary>A ball that the player got for good or for some time.</summary>
public sealed class BallReward : BallView
{
    /// <summary>When a lent ball goes back.</summary>
    double time;

    public Label txt_tick = null!;

    public void RefreshUI(List<int> rewardList)
    {
        GameSoundManager.instance.playSound("sound_main_reward");
        CancelCalls();
        time = rewardList[1] > 1 ? PlayerInfoHelper.Instance.FindMyBall(rewardList[0])?.time ?? 0 : 0;
        if (DataHelper.GetBallVO(rewardList[0]) is { } ball)
            ShowBall(ball);
        refreshTick();
    }

    protected override void OnDisable() => CancelCalls();

    void refreshTick()
    {
        var left = time - GameHelper.GetCurTimestamp();
        txt_tick.Node.Parent!.Active = left > 0;
        if (left <= 0)
            return;
        txt_tick.Text = GameHelper.FormatTimeHMS(left);
        CallLater(nameof(refreshTick), 1);
    }
}
