/*
 * Keeps a rival's own copy of its group's row, so that the rival goes on playing by it after the
 * table has changed. Members passes the numbers and both lists through the save.
 */
namespace BrickVolley;

/// <summary>How a group of medal-rank rivals plays: its row of the table as it was when the rival was made.</summary>
public sealed class MedalGroup : ISaved
{
    public int iID;
    public int iGroup;
    public List<int> groupWeight = [];
    public int iWinRate;
    public int iIdleWinRate;
    public int iIdleTime;
    public int iGoldRate;
    public int iSilverRate;
    public int iBronzeRate;
    public int iMedalRatio;
    public List<int> activeValue = [];

    /// <summary>
    /// A list that comes back null becomes an empty one, so readers need no null check but must
    /// allow for a list without entries.
    /// </summary>
    public void Members(SaveMembers members)
    {
        iID = members.Of("iID", iID);
        iGroup = members.Of("iGroup", iGroup);
        groupWeight = members.Of("groupWeight", groupWeight) ?? [];
        iWinRate = members.Of("iWinRate", iWinRate);
        iIdleWinRate = members.Of("iIdleWinRate", iIdleWinRate);
        iIdleTime = members.Of("iIdleTime", iIdleTime);
        iGoldRate = members.Of("iGoldRate", iGoldRate);
        iSilverRate = members.Of("iSilverRate", iSilverRate);
        iBronzeRate = members.Of("iBronzeRate", iBronzeRate);
        iMedalRatio = members.Of("iMedalRatio", iMedalRatio);
        activeValue = members.Of("activeValue", activeValue) ?? [];
    }
}
