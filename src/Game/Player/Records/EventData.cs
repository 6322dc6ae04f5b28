/*
 * Holds the state of one live event's window as plain data; PlayerInfo7 compares, replaces and
 * re-dates such windows when the clock has come back.
 */
namespace BrickVolley;

/// <summary>How far the player is in one live event.</summary>
public sealed class EventData : ISaved
{
    public E_EventSign eventSign;
    /// <summary>
    /// Below zero, with Score and GettedGiftNum at 0, it marks a window that PlayerInfo7 counts as
    /// untouched.
    /// </summary>
    public int EnterTimes;
    public int Score;
    public double ReadyTime;
    public double StartTime;
    public double EndTime;
    /// <summary>
    /// When a finished window comes again, this becomes the count of targets at or below Score:
    /// targets 5, 10 and 20 with a score of 12 give 2.
    /// </summary>
    public int GettedGiftNum;
    public bool IsOld;
    public EventsType eventType;

    /// <summary>Later windows have higher ones.</summary>
    public int Number;

    public void Members(SaveMembers members)
    {
        eventSign = members.Of("eventSign", eventSign);
        EnterTimes = members.Of("EnterTimes", EnterTimes);
        Score = members.Of("Score", Score);
        ReadyTime = members.Of("ReadyTime", ReadyTime);
        StartTime = members.Of("StartTime", StartTime);
        EndTime = members.Of("EndTime", EndTime);
        GettedGiftNum = members.Of("GettedGiftNum", GettedGiftNum);
        IsOld = members.Of("IsOld", IsOld);
        eventType = members.Of("eventType", eventType);
        Number = members.Of("number", Number);
    }
}
