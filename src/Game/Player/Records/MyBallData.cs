namespace BrickVolley;

/// <summary>A ball skin that the player owns.</summary>
public sealed class MyBallData : ISaved
{
    public BallType ballType;

    /// <summary>Not yet looked at in the ball bag.</summary>
    public bool isNew;

    /// <summary>0 for a ball owned for good, else the game-clock instant at which it is lost.</summary>
    public double time;

    /// <summary>Of the loan; see <see cref="PlayerInfo7.EventNumber"/>.</summary>
    public int Number;

    public bool showRenewTip;
    public bool isDailyShopBall;

    public void Members(SaveMembers members)
    {
        ballType = members.Of("ballType", ballType);
        isNew = members.Of("isNew", isNew);
        time = members.Of("time", time);
        showRenewTip = members.Of("showRenewTip", showRenewTip);
        isDailyShopBall = members.Of("isDailyShopBall", isDailyShopBall);
        Number = members.Of("number", Number);
    }
}
