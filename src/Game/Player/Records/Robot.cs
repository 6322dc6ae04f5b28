/*
 * Saves a name, a number and a flag in a fixed order; a missing name reads as empty, not null.
 */
namespace BrickVolley;

/// <summary>A rival of the race rank.</summary>
public sealed class Robot : ISaved
{
    public string name = "";
    public int starnum;
    public bool isme;

    public void Members(SaveMembers members)
    {
        name = members.Of("name", name) ?? "";
        starnum = members.Of("starnum", starnum);
        isme = members.Of("isme", isme);
    }
}
