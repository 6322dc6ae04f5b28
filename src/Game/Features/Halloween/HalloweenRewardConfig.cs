/*
 * The table of gifts by tokens collected, which DataHelper reads for goals, payouts and the end of
 * the collection.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A level of the Halloween collection.</summary>
/// <param name="progress">Tokens that reach it, counted from the start of the event.</param>
public sealed record HalloweenRewardVO(int id, int progress, List<int> rewards) : IConfigRow;

public sealed class HalloweenRewardConfig : BaseConfig<HalloweenRewardVO>
{
    /// <summary>
    /// Keep ids running from 1 without gaps and progress rising: DataHelper finds a gift by
    /// position, id 3 at index 2, and takes the last row's 560 as the most tokens needed. Each gift
    /// is one resource followed by its count, since the payout reads just these two.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(1, 5, [Ball(BallType.PumpkinmanBall), 1]),
        new(2, 15, [EndlessPower, 30]),
        new(3, 25, [Diamond, 200]),
        new(4, 40, [BoxingGlove, 1]),
        new(5, 55, [EndlessPower, 60]),
        new(6, 75, [Rocket, 1]),
        new(7, 95, [Hammer, 1]),
        new(8, 115, [ReviveCard, 1]),
        new(9, 140, [EndlessPower, 60]),
        new(10, 165, [Diamond, 300]),
        new(11, 190, [BoxingGlove, 1]),
        new(12, 220, [Rocket, 1]),
        new(13, 250, [Hammer, 1]),
        new(14, 280, [ReviveCard, 1]),
        new(15, 320, [Diamond, 400]),
        new(16, 360, [BoxingGlove, 2]),
        new(17, 400, [Rocket, 2]),
        new(18, 450, [Hammer, 2]),
        new(19, 500, [ReviveCard, 2]),
        new(20, 560, [Diamond, 500]),
    ]);
}
