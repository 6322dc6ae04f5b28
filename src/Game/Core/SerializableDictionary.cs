/*
 * Copies its entries into the two lists before storing, and afterwards rebuilds itself from them,
 * pairing keys and values by index.
 */
namespace BrickVolley;

/// <summary>A dictionary that a serialiser without dictionaries can store, as two parallel lists.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public readonly List<TKey> keys = [];
    public readonly List<TValue> values = [];

    public void OnBeforeSerialize()
    {
        keys.Clear();
        values.Clear();
        // Keys and Values run in the same order while the dictionary is unchanged, so index i
        // means one entry in both lists.
        keys.AddRange(Keys);
        values.AddRange(Values);
    }

    public void OnAfterDeserialize()
    {
        // Entries still present would make Add throw below.
        Clear();
        if (keys.Count != values.Count)
            throw new InvalidOperationException($"there are {keys.Count} keys and {values.Count} values after deserialization. Make sure that both key and value types are serializable.");
        foreach (var (key, value) in keys.Zip(values))
            Add(key, value);
    }
}
