namespace BrickVolley;

/// <summary>How everything was when the clock leapt, in case it comes back.</summary>
public sealed class ClockMark : ISaved
{
    /// <summary>The last time that was seen before the leap.</summary>
    public double Time;

    public PlayerInfo7 Player = new();
    public PlayerSettingInfo Settings = new();

    /// <summary>The numbers of the gifts that ran then; that of the season is negative.</summary>
    internal IEnumerable<int> Running =>
        new (double End, int Number)[]
        {
            (Player.GoldPassTime, -Player.GoldPassIndex), (Player.UnlimitSpTime, Player.UnlimitSpNumber),
            (Player.LimitAddAim?.time ?? 0, Player.LimitAddAim?.Number ?? 0),
        }
        .Concat(Player.AddBallLimitDatas.Select(static grant => (End: grant.time, grant.Number)))
        .Concat(Player.MyBalls.Select(static ball => (End: ball.time, ball.Number)))
        .Where(gift => gift.End > Time).Select(static gift => gift.Number);

    public void Members(SaveMembers members)
    {
        Time = members.Of("time", Time);
        Player = members.Of("player", Player) ?? new();
        Settings = members.Of("settings", Settings) ?? new();
    }
}

/// <summary>The file of the last leaps, oldest first.</summary>
public sealed class ClockMarks : ISaved
{
    public List<ClockMark> Marks = [];

    public void Members(SaveMembers members) => Marks = members.Of("marks", Marks) ?? [];
}
