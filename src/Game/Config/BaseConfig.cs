namespace BrickVolley;

public interface IConfigRow
{
    int id { get; }
}

public abstract class BaseConfig
{
    public abstract int GetConfigCount();
}

/// <summary>
/// A table of balance data. Its rows keep the order in which they are written: look-ups take the first that fits.
/// </summary>
public abstract class BaseConfig<TRow> : BaseConfig where TRow : class, IConfigRow
{
    public readonly List<TRow> list;
    public readonly Dictionary<int, TRow> dict;

    protected BaseConfig()
    {
        list = [.. InitConfig()];
        dict = list.ToDictionary(row => row.id);
    }

    /// <summary>The rows, from first to last.</summary>
    protected abstract IEnumerable<TRow> InitConfig();

    public TRow? GetObjectById(int id) => dict.GetValueOrDefault(id);

    public override int GetConfigCount() => list.Count;
}
