namespace BrickVolley;

// The members of the standard collections, as the format's own serialiser stores them.

struct ListBody<T> : ISaved
{
    T[]? items;
    int size;

    public static ListBody<T> Of(List<T> list) => new() { items = [.. list], size = list.Count };

    /// <summary>No list of the records has empty places.</summary>
    public readonly List<T> ToList() => [.. (items ?? []).Take(size).Where(item => item is not null)];

    public void Members(SaveMembers members)
    {
        items = members.Of("_items", items);
        size = members.Of("_size", size);
        members.Of("_version", 0);
    }
}

struct Flag : ISaved
{
    public string Key;
    public bool Value;

    public void Members(SaveMembers members)
    {
        Key = members.Of("key", Key) ?? "";
        Value = members.Of("value", Value);
    }
}

/// <summary>How a map compares its texts; without it the format's own serialiser can't restore the map.</summary>
sealed class KeyComparer : ISaved
{
    public void Members(SaveMembers members) { }
}

struct FlagsBody : ISaved
{
    Flag[]? flags;

    public static FlagsBody Of(Dictionary<string, bool> map) =>
        new() { flags = [.. map.Select(flag => new Flag { Key = flag.Key, Value = flag.Value })] };

    public readonly Dictionary<string, bool> ToDictionary() => (flags ?? []).ToDictionary(flag => flag.Key, flag => flag.Value);

    public void Members(SaveMembers members)
    {
        members.Of("Version", 0);
        members.Of("Comparer", new KeyComparer());
        members.Of("HashSize", flags?.Length ?? 0);
        flags = members.Of("KeyValuePairs", flags);
    }
}
