namespace BrickVolley;

public sealed record ThemeConfigVO(int id) : IConfigRow;

public sealed class ThemeConfigConfig : BaseConfig<ThemeConfigVO>
{
    protected override IEnumerable<ThemeConfigVO> InitConfig() => [];
}
