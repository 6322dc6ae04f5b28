/*
 * Checks the box that offers another try after a loss: what a retry costs, what the video adds,
 * and what happens without lives or on leaving. Open starts a small battle, loses it and shows the
 * box; the tests then press its buttons.
 */
namespace BrickVolley.Tests.BattleUi;

public sealed class RetryTests : ResultTest
{
    /// <summary>
    /// The lives are set after the loss, so the box opens with exactly this number.
    /// </summary>
    LoseRetryPanel Open(int lives = 5)
    {
        Start("10 10 10");
        Battle.doLose();
        Player.Sp = lives;
        ((LoseRetryControl)UIManager.Ins.GetUIControl(UIKey.UI_LoseRetry)!).FromPanel = "main_fail_retry";
        return Show<LoseRetryPanel>(UIKey.UI_LoseRetry);
    }

    [Fact]
    public void AnotherTryCostsALifeAndMayBringMoreBalls()
    {
        var box = Open();
        Assert.True(box.LostLife.IsActive);
        var retried = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_Retry, _ => retried++);

        Click(box.btn_ad);
        Assert.True(box.tipAddBall.Active);
        Assert.False(box.btn_ad.Node.Active);
        Assert.Equal(ConstValue.RoundAddBallNum, Player.RoundAddBallNum);
        Click(box.btn_retry);
        Host.Run(3);

        // 20 is the count without the extra balls.
        Assert.Equal(20 + ConstValue.RoundAddBallNum, Battle.BallCount);
        Assert.Equal((1, 5 - GameSetting.mCostSp), (retried, Player.Sp));
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void WithoutLivesTheBoxStays()
    {
        var box = Open(lives: 0);

        Click(box.btn_retry);
        Host.Step(5);

        Assert.True(box.IsActive);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_SpBox));
        Assert.Equal(BattleBase.BattleStates.Lose, Battle.CurBattleState);
    }

    [Fact]
    public void ThePlayerLeavesOnce()
    {
        var box = Open();

        Click(box.btn_Close);
        // The close button, the back key and the event all ask to leave, yet the level may be
        // counted only once.
        UIManager.Ins.OnClickBack();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.CloseLoseRetry);
        Host.Run(0.5f);

        Assert.False(box.Alive());
        Assert.Equal(1, PlayerInfoManager.PassLevelCounter);
        Assert.Equal("MainMenu", ((LoadingControl)UIManager.Ins.GetUIControl(UIKey.UI_Loading)!).ScreenName);
    }
}
