namespace BrickVolley;

/// <summary>The texts of the chosen language, by key.</summary>
public static partial class LanUtil
{
    static readonly Dictionary<string, string> mdic_keyValue = [];

    /// <summary>The key itself when the language has no text for it.</summary>
    public static string getValue(string key) => mdic_keyValue.GetValueOrDefault(key, key);

    public static void MergeLocalDic(IReadOnlyDictionary<string, string> texts)
    {
        foreach (var (key, text) in texts)
            mdic_keyValue[key] = text;
    }
}
