/*
 * Keeps a daily events table without rows, so its count is zero.
 */
namespace BrickVolley;

public sealed record DailyEventsVO(int id) : IConfigRow;

public sealed class DailyEventsConfig : BaseConfig<DailyEventsVO>
{
    protected override IEnumerable<DailyEventsVO> InitConfig() => [];
}
