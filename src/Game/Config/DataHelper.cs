using System.Diagnostics.CodeAnalysis;

namespace BrickVolley;

/// <summary>Questions to the tables. The first row that fits answers; without one the answer is nothing.</summary>
public static partial class DataHelper
{
    static T? Get<T>() where T : BaseConfig => ConfigManager.Instance.Get<T>();

    /// <summary>Whether a list is made of pairs: a resource and its count.</summary>
    public static bool IsValidRewards([NotNullWhen(true)] List<int>? rewards) =>
        rewards is { Count: > 0 } && rewards.Count % 2 == 0;

    public static bool IsValidStrValue([NotNullWhen(true)] string? text) => !string.IsNullOrEmpty(text) && IsValidStr(text);

    public static bool IsValidStr(string? text) => text != ConstValue.STR_NO_VALUE;
}
