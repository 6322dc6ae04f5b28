using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A box of the old survival mode.</summary>
/// <param name="index">Its place in the chain, which starts again after the last box.</param>
/// <param name="keyNum">Survival keys that open it.</param>
public sealed record ChallengeRewardAVO(int id, int index, int keyNum, List<int> rewards) : IConfigRow;

public sealed class ChallengeRewardAConfig : BaseConfig<ChallengeRewardAVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 0, 5, [GoldChest, 1]),
        new(2, 1, 5, [CommonBallChest, 1]),
        new(3, 2, 10, [GiftBox(1), 1]),
        new(4, 3, 10, [GoldChest, 1]),
        new(5, 4, 10, [GiftBox(7), 1]),
        new(6, 5, 10, [GoldChest, 1]),
        new(7, 6, 10, [GiftBox(1), 1]),
        new(8, 7, 20, [GiftBox(12), 1]),
    ]);
}
