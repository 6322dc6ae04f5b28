/*
 * Defines a Halloween reward table that supplies no rows.
 */
namespace BrickVolley;

public sealed record HalloweenRewardVO(int id) : IConfigRow;

public sealed class HalloweenRewardConfig : BaseConfig<HalloweenRewardVO>
{
    protected override IEnumerable<HalloweenRewardVO> InitConfig() => [];
}
