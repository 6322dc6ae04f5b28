namespace BrickVolley;

/// <summary>A brick in a surprise box.</summary>
/// <param name="prefabIndex">The number of its kind in level files.</param>
/// <param name="Rate">How often it is in there, in percent.</param>
public readonly record struct RewardDataSt(int Hp, int Status, int prefabIndex, int Rate);

/// <summary>Knows what is in surprise boxes.</summary>
public static class RewardManager
{
    /// <summary>There is a bomb in all of them.</summary>
    public static List<RewardDataSt> GetRewardDataById(int id) => [new(20, 0, BrickDataBase.GetIndex(nameof(BrickType.Bomb2x2)), 100)];
}
