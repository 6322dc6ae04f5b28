namespace BrickVolley;

/// <summary>How often the player looked at a ball before owning it.</summary>
public sealed class BallAnalyData : ISaved
{
    public int id;
    public int previewTime;

    public void Members(SaveMembers members)
    {
        id = members.Of("id", id);
        previewTime = members.Of("previewTime", previewTime);
    }
}
