namespace BrickVolley;

public sealed record BallGiftboxVO(int id) : IConfigRow;

public sealed class BallGiftboxConfig : BaseConfig<BallGiftboxVO>
{
    protected override IEnumerable<BallGiftboxVO> InitConfig() => [];
}
