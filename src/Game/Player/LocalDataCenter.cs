namespace BrickVolley;

/// <summary>The records of one type that came from the cloud, by their key there.</summary>
public static class LocalDataCenter<T> where T : class, ILocalDataInterface, new()
{
    /// <summary>One that can't be read is an error, and the one before it stays.</summary>
    public static void LoadSingleFromRemoteJson(string key, string str)
    {
        var record = new T();
        record.FromJson(str);
        AddSingleRemote(key, record);
    }

    public static void AddSingleRemote(string key, T v)
    {
        if (GetCollectionDic() is not { } collection)
            RemoteRecords.Collections[typeof(T)] = collection = [];
        collection[key] = v;
        SetRemoteSingle(v);
    }

    public static void SetLocalSingle(T v) => RemoteRecords.Singles[typeof(T)] = v;

    public static void SetRemoteSingle(T v) => SetLocalSingle(v);

    /// <summary>The one that came last, under whatever key.</summary>
    public static T? GetSingle() => (T?)RemoteRecords.Singles.GetValueOrDefault(typeof(T));

    /// <summary>Nothing until the first record arrived. In the order in which they first came.</summary>
    public static Dictionary<string, T>? GetCollectionDic() =>
        (Dictionary<string, T>?)RemoteRecords.Collections.GetValueOrDefault(typeof(T));

    public static void Forget()
    {
        RemoteRecords.Collections.Remove(typeof(T));
        RemoteRecords.Singles.Remove(typeof(T));
    }
}
