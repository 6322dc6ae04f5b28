namespace BrickVolley;

/// <summary>A number and the game-clock instant at which it expires or starts anew.</summary>
public sealed class LimitData : ISaved
{
    public int num;
    public double time;

    public void Members(SaveMembers members)
    {
        num = members.Of("num", num);
        time = members.Of("time", time);
    }
}
