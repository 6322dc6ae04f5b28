/*
 * Defines a gold pass reward table that supplies no rows.
 */
namespace BrickVolley;

public sealed record GoldPassRewardVO(int id) : IConfigRow;

public sealed class GoldPassRewardConfig : BaseConfig<GoldPassRewardVO>
{
    protected override IEnumerable<GoldPassRewardVO> InitConfig() => [];
}
