namespace BrickVolley;

/// <summary>How everything was when the clock leapt, in case it comes back.</summary>
public sealed class ClockMark : ISaved
{
    /// <summary>The last time that was seen before the leap.</summary>
    public double Time;

    public PlayerInfo7 Player = new();
    public PlayerSettingInfo Settings = new();

    /// <summary>The numbers of the gifts that ran then.</summary>
    internal IEnumerable<int> Running =>
        Player.Gifts.Concat(Settings.Gifts).Where(gift => gift.End > Time).Select(static gift => gift.Number);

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
