namespace BrickVolley;

/// <summary>Normal levels that were read once, for the screens around the battle and for the battle itself.</summary>
public static class LevelDatabase
{
    static readonly Dictionary<int, LevelData> normLevelDataDic = [];
    static Dictionary<int, bool>? hardTagDataDic;

    /// <summary>The built-in level that could not be read last; -1 after a good one.</summary>
    public static int LevelNumberCanNotLoad = -1;

    public static IEnumerator<Wait> LoadLevelData(int number)
    {
        if (HasLoadedLevelData(number))
            yield break;
        if (LevelFile.ReadDownloaded(LevelMetrix.NORMAL_LEVEL, number) is { } downloaded)
        {
            Keep(number, downloaded);
            yield break;
        }
        // The road ends there; the home screen says so.
        if (!File.Exists(Assets.PathOf(LevelFile.BuiltIn(LevelMetrix.NORMAL_LEVEL, number))))
        {
            LevelNumberCanNotLoad = number;
            yield break;
        }
        var read = LevelController.LoadFromSteamingAsset(number, (isThere, level) =>
        {
            if (isThere)
                Keep(number, level!);
            else
                LevelNumberCanNotLoad = number;
        });
        foreach (var wait in read)
            yield return wait;
    }

    public static LevelData? GetLevelData(int number) => normLevelDataDic.GetValueOrDefault(number);

    public static bool HasLoadedLevelData(int number) => normLevelDataDic.ContainsKey(number);

    /// <summary>The next load reads its file again.</summary>
    public static void DeleteLevelData(int number) => normLevelDataDic.Remove(number);

    public static void LoadLevelHardDic() => hardTagDataDic ??=
        (ConfigManager.Instance.Get<HardLevelConfig>()?.list ?? []).ToDictionary(static row => row.hardLevelID, static _ => true);

    public static bool IsLevelHard(int levelNumber)
    {
        LoadLevelHardDic();
        return hardTagDataDic!.GetValueOrDefault(levelNumber);
    }

    /// <summary>Of all levels that players meet. Makers' own levels carry their mark themselves.</summary>
    public static bool IsHard(string levelTag, int number) => levelTag == LevelMetrix.NORMAL_LEVEL && IsLevelHard(number);

    static void Keep(int number, LevelData level)
    {
        normLevelDataDic[number] = level;
        LevelNumberCanNotLoad = -1;
    }
}
