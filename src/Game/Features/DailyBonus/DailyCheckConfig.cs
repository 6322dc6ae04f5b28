using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A prize of the daily bonus.</summary>
/// <param name="check_reward_weight">Its chance among the sum of all weights.</param>
public sealed record DailyCheckVO(int id, List<int> check_reward_info, int check_reward_weight) : IConfigRow;

/// <summary>The weights add up to 100, so each is a chance in percent.</summary>
public sealed class DailyCheckConfig : BaseConfig<DailyCheckVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, [Hammer, 1], 8),
        new(2, [BoxingGlove, 1], 6),
        new(3, [DoubleBall, 1], 11),
        new(4, [Rocket, 1], 3),
        new(5, [EndlessPower, 30], 11),
        new(6, [EndlessPower, 60], 6),
        new(7, [Diamond, 10], 22),
        new(8, [Diamond, 15], 16),
        new(9, [Diamond, 20], 11),
        new(10, [Diamond, 30], 6),
    ]);
}
