/*
 * Keeps a daily check table without rows, so look-ups find nothing.
 */
namespace BrickVolley;

public sealed record DailyCheckVO(int id) : IConfigRow;

public sealed class DailyCheckConfig : BaseConfig<DailyCheckVO>
{
    protected override IEnumerable<DailyCheckVO> InitConfig() => [];
}
