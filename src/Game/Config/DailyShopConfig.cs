/*
 * Keeps a daily shop table without rows, so it lists nothing.
 */
namespace BrickVolley;

public sealed record DailyShopVO(int id) : IConfigRow;

public sealed class DailyShopConfig : BaseConfig<DailyShopVO>
{
    protected override IEnumerable<DailyShopVO> InitConfig() => [];
}
