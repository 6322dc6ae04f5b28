/*
 * Chooses, buys and lends the player's balls. MyBalls holds what is owned or lent, mCurBall the
 * one in use and LastBall the permanent one to return to. Expiry needs no timer: CurBall checks it
 * on each read.
 */
namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    MyBallData? mCurBall;

    /// <summary>The ball in use. One lent for a time gives way, when that is over, to the owned one used before it.</summary>
    public MyBallData CurBall
    {
        get
        {
            if (mCurBall is { } ball && IsUsable(ball))
                return ball;
            // LastBall must be usable and its time not negative; otherwise the first ball serves,
            // so MyBalls may not be empty. The choice is stored for later reads.
            return mCurBall = LastBall is { time: >= 0 } last && IsUsable(last) ? last : MyBalls[0];
        }
        set => mCurBall = value;
    }

    /// <summary>
    /// The type of v must be in MyBalls, or Owned throws.
    /// </summary>
    public void SetCurBall(MyBallData v)
    {
        v.showRenewTip = false;
        if (v == mCurBall)
            return;
        // Only a permanent ball is remembered, so going from one lent ball to another keeps the
        // way back.
        if (mCurBall is { time: 0 })
            LastBall = mCurBall;
        mCurBall = v;
        Owned(v.ballType).isNew = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
    }

    /// <summary>For good.</summary>
    public void BuyBall(BallType type)
    {
        // A lent ball is turned into a permanent one in place, which avoids a second entry of its
        // type.
        if (MyBalls.Find(ball => ball.ballType == type) is { } owned)
            owned.time = 0;
        else
            MyBalls.Add(new MyBallData { ballType = type, isNew = true });
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange, new TEventArgs<BallType>(type));
    }

    public void RenewBall(BallType type)
    {
        // The loan is counted from now, not added to what is left: 10 minutes taken at second 1000
        // end at 1600.
        var ball = Owned(type);
        (ball.time, ball.Number) = (GameHelper.GetCurTimestamp() + DailyShopBallRenewTime * ConstValue.SecondsOfMin, ++EventNumber);
        CanshowDailyShopBox = true;
        SetCurBall(ball);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshBallBag);
    }

    /// <summary>The player must own one.</summary>
    public MyBallData Owned(BallType type) => MyBalls.First(ball => ball.ballType == type);

    /// <summary>
    /// At the very instant of its end a ball is already lost: with time 100 it is usable at 99, not
    /// at 100.
    /// </summary>
    static bool IsUsable(MyBallData ball) => ball.time <= 0 || ball.time > GameHelper.GetCurTimestamp();
}
