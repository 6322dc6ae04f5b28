namespace BrickVolley;

/// <summary>
/// A table from a file: the number of records, then each record's length and its message. Numbers take two bytes, the low one first.
/// </summary>
public sealed class AGame_RecordTable<T>(string resourceFileName) where T : RecordMessage, new()
{
    readonly Dictionary<ulong, T> mItemMap = [];

    public string Name { get; } = $"Assets/Tables/{resourceFileName}.bytes";

    /// <summary>All records in the order of the file, those without a key of their own included.</summary>
    public List<T> lstItems { get; set; } = [];

    public int Count => lstItems.Count;

    /// <summary>The table is empty until its file has come.</summary>
    public static AGame_RecordTable<T> LoadTable(string resourceFileName)
    {
        var table = new AGame_RecordTable<T>(resourceFileName);
        Assets.Load<byte[]>(table.Name).Then(load =>
        {
            if (load.Result is { } file)
                table.LoadBin(file);
        });
        return table;
    }

    public static AGame_RecordTable<T>? LoadTableSyn(string resourceFileName)
    {
        var table = new AGame_RecordTable<T>(resourceFileName);
        if (Assets.Find<byte[]>(table.Name) is not { } file)
            return null;
        table.LoadBin(file);
        return table;
    }

    /// <summary>Adds the records of a file; of a damaged one, none.</summary>
    public void LoadBin(byte[] assetBuffer)
    {
        using var input = new BinaryReader(new MemoryStream(assetBuffer));
        var records = new List<T>();
        var place = 0L;
        try
        {
            for (var left = input.ReadUInt16(); left > 0; left--)
            {
                place = input.BaseStream.Position;
                var length = input.ReadUInt16();
                var message = input.ReadBytes(length);
                if (message.Length < length)
                    throw new EndOfStreamException($"{message.Length} of {length} bytes are there");
                var record = new T();
                record.Read(message);
                records.Add(record);
            }
        }
        catch (IOException damage)
        {
            Log.Error($"{Name} is damaged and left out: record {records.Count + 1} at byte {place}: {damage.Message}");
            return;
        }
        foreach (var record in records)
            Add(record);
    }

    /// <summary>-1 when records of this kind have no key.</summary>
    public static int GetId(T record) => record.Key;

    public T GetRecord(int idx) => lstItems[idx];

    public T? FindRecord(int id) => FindRecord((ulong)id);

    public T? FindRecord(ulong id)
    {
        if (mItemMap.TryGetValue(id, out var record))
            return record;
        Log.Debug($"配置表找不到数据：{typeof(T).FullName} id:{id}");
        return null;
    }

    public bool ContainsKey(int id) => ContainsKey((ulong)id);

    public bool ContainsKey(ulong id) => mItemMap.ContainsKey(id);

    /// <summary>The first record of a key keeps it.</summary>
    void Add(T record)
    {
        if (GetId(record) is var id and not -1)
            mItemMap.TryAdd((ulong)id, record);
        lstItems.Add(record);
    }
}
