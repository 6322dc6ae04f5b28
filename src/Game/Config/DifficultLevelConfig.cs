namespace BrickVolley;

public sealed record DifficultLevelVO(int id, int difficultLevel) : IConfigRow;

/// <summary>Not registered: <see cref="HardLevelConfig"/> has taken its place, with one level before these and more behind.</summary>
public sealed class DifficultLevelConfig : BaseConfig<DifficultLevelVO>
{
    const int LastLevel = 2341;

    protected override void InitConfig()
    {
        foreach (var (_, level) in new HardLevelConfig().list.Skip(1).TakeWhile(row => row.hardLevelID <= LastLevel))
            Add(new(list.Count + 1, level));
    }
}
