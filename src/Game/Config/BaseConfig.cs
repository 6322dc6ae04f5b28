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
    public readonly List<TRow> list = [];
    public readonly Dictionary<int, TRow> dict = [];

    protected BaseConfig() => InitConfig();

    /// <summary>Adds the rows, from first to last.</summary>
    protected abstract void InitConfig();

    protected void Add(TRow row)
    {
        list.Add(row);
        if (!dict.TryAdd(row.id, row))
            throw new InvalidOperationException($"{GetType().Name} has two rows with one number: {dict[row.id]} and {row}");
    }

    protected void AddRange(TRow[] rows)
    {
        foreach (var row in rows)
            Add(row);
    }

    public TRow? GetObjectById(int id) => dict.GetValueOrDefault(id);

    public override int GetConfigCount() => list.Count;
}
