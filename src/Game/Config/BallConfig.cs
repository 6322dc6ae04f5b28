/*
 * Keeps a ball table without rows, so look-ups find nothing.
 */
namespace BrickVolley;

public sealed record BallVO(int id) : IConfigRow;

public sealed class BallConfig : BaseConfig<BallVO>
{
    protected override IEnumerable<BallVO> InitConfig() => [];
}
