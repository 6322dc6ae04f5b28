/*
 * Holds the stage, times, tokens and reward progress of the Halloween collection and passes them
 * through the save by name.
 */
namespace BrickVolley;

/// <summary>Saves hold the numbers: add at the end.</summary>
public enum HalloweenStageEnum { Check, On, End }

/// <summary>How far the player is in the Halloween collection.</summary>
public sealed class HalloweenPlayerData : ISaved
{
    /// <summary>
    /// A new record starts in Check, the stage with number 0.
    /// </summary>
    public HalloweenStageEnum eventStage;
    public double startTime;
    public double endTime;
    public int tokenCount;
    public int maxTokenCount;
    public int rewardGotRecord;
    public int rewardMaxCanGetLevel;

    /// <summary>
    /// The values are taken as they come and aren't compared with one another; keeping them in step
    /// is up to the code that sets them.
    /// </summary>
    public void Members(SaveMembers members)
    {
        eventStage = members.Of("eventStage", eventStage);
        startTime = members.Of("startTime", startTime);
        endTime = members.Of("endTime", endTime);
        tokenCount = members.Of("tokenCount", tokenCount);
        maxTokenCount = members.Of("maxTokenCount", maxTokenCount);
        rewardGotRecord = members.Of("rewardGotRecord", rewardGotRecord);
        rewardMaxCanGetLevel = members.Of("rewardMaxCanGetLevel", rewardMaxCanGetLevel);
    }
}
