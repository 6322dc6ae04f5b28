/*
 * Defines a level reward table that supplies no rows.
 */
namespace BrickVolley;

public sealed record LevelRewardVO(int id) : IConfigRow;

public sealed class LevelRewardConfig : BaseConfig<LevelRewardVO>
{
    protected override IEnumerable<LevelRewardVO> InitConfig() => [];
}
