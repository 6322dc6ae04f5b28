namespace BrickVolley;

/// <summary>Who gives the balls that the ball bag doesn't sell.</summary>
static class BallSource
{
    static int Level => PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;

    static NoviceDataMgr StarterPack => DataCenter.Ins.noviceDataMgr;

    /// <summary>The way to the ball is open, if only from a later level on.</summary>
    public static bool IsOpen(BallVO ball) => ball.UIName switch
    {
        "" or UIKey.UI_PigBankA => true,
        UIKey.UI_NoviceBox => StarterPack.Novicing() || StarterPack.IsToCome,
        UIKey.UI_HalloWeenRewardPanel => DataHelper.IsHalloweenEventOn() || DataHelper.HaveRewardToGet_Halloween(),
        UIKey.UI_HalloWeenPackBox => Level >= ConstantConfig.HALLOWEEN_EVENT_START_LEVEL && DataHelper.IsValidBall(ball),
        // Nothing sells the balls of Christmas.
        _ => false,
    };
}
