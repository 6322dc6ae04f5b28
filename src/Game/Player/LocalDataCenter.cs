namespace BrickVolley;

/// <summary>The records of one type that came from the cloud, by their key there.</summary>
public static class LocalDataCenter<T> where T : class, ILocalDataInterface, new()
{
    static T? single;
    static Dictionary<string, T>? collection;

    public static void SetLocalSingle(T v) => single = v;

    public static void SetRemoteSingle(T v) => single = v;

    public static T? GetSingle() => single;

    public static void LoadSingleFromRemoteJson(string key, string str)
    {
        var record = new T();
        AddSingleRemote(key, record);
        record.FromJson(str);
    }

    public static void AddSingleRemote(string key, T v)
    {
        (collection ??= [])[key] = v;
        SetRemoteSingle(v);
    }

    /// <summary>Nothing until the first record arrived.</summary>
    public static Dictionary<string, T>? GetCollectionDic() => collection;
}
