namespace BrickVolley;

public sealed record InterADSceneIntervalVO(int id) : IConfigRow;

public sealed class InterADSceneIntervalConfig : BaseConfig<InterADSceneIntervalVO>
{
    protected override IEnumerable<InterADSceneIntervalVO> InitConfig() => [];
}
