namespace BrickVolley;

public sealed record DifficultLevelVO(int id, int difficultLevel) : IConfigRow;

/// <summary>Not registered: <see cref="HardLevelConfig"/> has taken its place, with one level before these and more behind.</summary>
public sealed class DifficultLevelConfig : BaseConfig<DifficultLevelVO>
{
    const int LastLevel = 2341;

    protected override IEnumerable<DifficultLevelVO> InitConfig() => new HardLevelConfig().list
        .Skip(1)
        .TakeWhile(static row => row.hardLevelID <= LastLevel)
        .Select(static (row, index) => new DifficultLevelVO(index + 1, row.hardLevelID));
}
