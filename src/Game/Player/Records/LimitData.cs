namespace BrickVolley;

/// <summary>A number and the game-clock instant at which it expires or starts anew.</summary>
public sealed class LimitData : ISaved
{
    public int num;
    public double time;

    /// <summary>Later gifts have higher ones; see <see cref="PlayerInfo7.EventNumber"/>.</summary>
    public int Number;

    public void Members(SaveMembers members)
    {
        num = members.Of("num", num);
        time = members.Of("time", time);
        Number = members.Of("number", Number);
    }
}
