namespace BrickVolley;

/// <summary>A reward on one of the season pass's two tracks.</summary>
/// <param name="starNum">The stars it takes.</param>
/// <param name="lvType">1 for every tenth, which is a big one.</param>
public readonly record struct StarRewardStructA(int id, int starNum, List<int> reward, int lvType, string info);

/// <summary>A level of the season pass.</summary>
public sealed class ClaimRewardItemDataA
{
    public StarRewardStructA FreeData;
    public StarRewardStructA GoldPassData;
    public bool freeCanGet;
    public bool goldCanGet;
    public int levelType;
}

/// <summary>The season pass: the running season and how far the player is in it.</summary>
[Controls(UIKey.UI_ClaimRewardA)]
public sealed partial class ClaimRewardControlA(string key) : IUIControl(key)
{
    /// <summary>The season's levels, lowest first; null until a season has begun.</summary>
    public List<ClaimRewardItemDataA>? mDataList;

    /// <summary>A new season began and wasn't announced yet.</summary>
    public bool ShowOpenBox;

    public Color SignColor { get; } = Color.Hex("#8C4B1B");

    public goldpassVO? goldPass => ConfigManager.Instance.Get<goldpassConfig>()?.GetObjectById(Player.GoldPassId);

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public override void Init() { }

    public override void Release() { }

    public int GetTheMaxLevelPlayerCanGet() => mDataList?.Count(level => level.FreeData.starNum <= Player.star) ?? 0;

    public int GetNextLevel() => GetTheMaxLevelPlayerCanGet() + 1;

    /// <summary>Counted from 1; 0 when all are reached.</summary>
    public int GetTheNextLevelPlayerCanGet() => 1 + (mDataList?.FindIndex(level => level.GoldPassData.starNum > Player.star) ?? -1);
}
