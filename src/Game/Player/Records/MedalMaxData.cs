/*
 * Holds a count for each of the three medals and a time, and passes them through the save by name.
 */
namespace BrickVolley;

public sealed class MedalMaxData : ISaved
{
    public int GoldNum;
    public int SilverNum;
    public int BronzeNum;
    public double time;

    public void Members(SaveMembers members)
    {
        GoldNum = members.Of("GoldNum", GoldNum);
        SilverNum = members.Of("SilverNum", SilverNum);
        BronzeNum = members.Of("BronzeNum", BronzeNum);
        time = members.Of("time", time);
    }
}
