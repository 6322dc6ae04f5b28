namespace BrickVolley;

[Controls(UIKey.UI_BallBag)]
public sealed partial class BallBagControl(string key) : IUIControl(key)
{
    public override void Init() => checkAllBallTimeEnd();

    public override void Release() { }

    /// <summary>Takes back lent balls whose time is over; true when there were any. Those of the daily shop can be renewed and stay.</summary>
    public bool checkAllBallTimeEnd()
    {
        var now = GameHelper.GetCurTimestamp();
        return PlayerInfoManager.instance.CurPlayerInfo.MyBalls
            .RemoveAll(ball => !ball.isDailyShopBall && ball.time > 0 && ball.time < now) > 0;
    }
}
