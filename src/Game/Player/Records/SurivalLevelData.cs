/*
 * Saves two whole numbers by name; one that the file lacks reads as 0.
 */
namespace BrickVolley;

public sealed class SurivalLevelData : ISaved
{
    public int LevelNum;
    public int PlayTimes;

    public void Members(SaveMembers members)
    {
        LevelNum = members.Of("LevelNum", LevelNum);
        PlayTimes = members.Of("PlayTimes", PlayTimes);
    }
}
