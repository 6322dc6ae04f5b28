namespace BrickVolley;

/// <summary>The levels of a strip of the map.</summary>
public sealed class SurvivalItemData
{
    public readonly List<SurvivalSingleItemData> list = [];

    public void AddData(ChallengeVO row) => list.Add(SurvivalSingleItemData.Of(row));
}
