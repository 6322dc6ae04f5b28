/*
 * Holds the saved state of one medal-rank rival: its name, score, medals and the two records it
 * plays by. Members passes it all through the save, where group and MedalMax are saved records
 * with members of their own.
 */
namespace BrickVolley;

/// <summary>A rival of the medal rank, in its room or waiting to enter it.</summary>
public sealed partial class MedalRankRobot : ISaved
{
    public string name = "";
    public int score;
    public bool isme;
    public int goldnum;
    public int silvernum;
    public int bronzenum;
    public MedalGroup? group;

    /// <summary>What it can win in the whole round.</summary>
    public MedalMaxData? MedalMax;

    public double initTime;
    public int tempGold;
    public int tempSilver;
    public int tempBronze;

    /// <summary>
    /// A missing name becomes empty text, but group and MedalMax may stay null, so code that uses
    /// them has to check first.
    /// </summary>
    public void Members(SaveMembers members)
    {
        name = members.Of("name", name) ?? "";
        score = members.Of("score", score);
        isme = members.Of("isme", isme);
        goldnum = members.Of("goldnum", goldnum);
        silvernum = members.Of("silvernum", silvernum);
        bronzenum = members.Of("bronzenum", bronzenum);
        group = members.Of("group", group);
        MedalMax = members.Of("MedalMax", MedalMax);
        initTime = members.Of("initTime", initTime);
        tempGold = members.Of("tempGold", tempGold);
        tempSilver = members.Of("tempSilver", tempSilver);
        tempBronze = members.Of("tempBronze", tempBronze);
    }
}
