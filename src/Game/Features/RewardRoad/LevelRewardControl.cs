namespace BrickVolley;

/// <summary>A stop on the level road.</summary>
/// <param name="LevelNum">The level that it stands at; for a theme, the last level before it.</param>
/// <param name="rewardList">The table's own, never to be changed.</param>
/// <param name="type">"normal" has a reward, "theme" is a picture, "end" closes the road.</param>
/// <param name="resourceKey">Its picture.</param>
public sealed record LevelRewardStruct(int LevelNum, string type, string? resourceKey = null, List<int>? rewardList = null);

/// <summary>The level road: all rewards for reaching a level, and the landscapes between them.</summary>
[Controls(UIKey.UI_LevelReward)]
public sealed partial class LevelRewardControl(string key) : IUIControl(key)
{
    public const string Normal = "normal", Theme = "theme", End = "end";

    /// <summary>Lowest level first.</summary>
    public List<LevelRewardStruct> levelRewardList { get; } = [];

    /// <summary>As the road is shown: its end on top.</summary>
    public List<LevelRewardStruct> reversLevelRewardList { get; } = [];

    /// <summary>How many levels there were when the road was laid. It grows with them.</summary>
    int levels;

    public bool isInit { get; private set; }

    public override void Init()
    {
        if (isInit && levels == GameSetting.MaxLevelCount || ConfigManager.Instance.Get<LevelRewardConfig>() is not { } rewards)
            return;
        Release();
        levels = GameSetting.MaxLevelCount;
        levelRewardList.AddRange(rewards.list.Where(row => row.items.Count > 0 && row.levelNumber <= levels)
            .Select(row => new LevelRewardStruct(row.levelNumber, Normal, row.imgSourceName, row.items)));
        var from = 0;
        foreach (var theme in ConfigManager.Instance.Get<ThemeConfigConfig>()?.list ?? [])
        {
            InsertAThemeToRewardList(theme, from);
            from = theme.themeLevelZone;
        }
        levelRewardList.Add(new LevelRewardStruct(0, End));
        reversLevelRewardList.AddRange(levelRewardList);
        reversLevelRewardList.Reverse();
        isInit = true;
    }

    public override void Release()
    {
        levelRewardList.Clear();
        reversLevelRewardList.Clear();
        isInit = false;
    }

    /// <summary>The first reward beyond a level; the road's end when there is none.</summary>
    public LevelRewardStruct GetNextLevelReward(int levelNum)
    {
        Init();
        return levelRewardList.Find(stop => stop.type == Normal && stop.LevelNum > levelNum) ?? levelRewardList[^1];
    }

    /// <summary>The last reward up to a level.</summary>
    public LevelRewardStruct? GetLastLevelReward(int levelNum)
    {
        Init();
        return levelRewardList.FindLast(stop => stop.type == Normal && stop.LevelNum <= levelNum);
    }

    /// <param name="index">As the road is shown.</param>
    public LevelRewardStruct? GetLevelReward(int index) => reversLevelRewardList.ElementAtOrDefault(index);

    /// <summary>Puts the picture of a zone before the zone's first reward.</summary>
    void InsertAThemeToRewardList(ThemeConfigVO themeCfg, int from)
    {
        var first = levelRewardList.FindIndex(stop => stop.type == Normal && stop.LevelNum > from);
        if (first >= 0)
            levelRewardList.Insert(first, new LevelRewardStruct(from, Theme, themeCfg.themeResource));
    }
}
