namespace BrickVolley;

/// <summary>The levels of the new survival mode, and how far the player has come there.</summary>
[Controls(UIKey.UI_SurvivalMap)]
public sealed class SurvivalMapControl : IUIControl
{
    /// <summary>Chosen on the map, for the box that presents it.</summary>
    public int currentSelectSurvivalLevel;

    /// <summary>The marker has yet to walk on from the level that was won last.</summary>
    public bool needPlaySurvivalAnimation;

    public SurvivalMapControl(string key) : base(key) =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_SURVIVAL_WIN, OnWin);

    /// <summary>In the order of the table. A battle can be won before the map was ever shown.</summary>
    public List<SurvivalSingleItemData> sdList =>
        field ??= [.. ConfigManager.Instance.Get<ChallengeConfig>()!.list.Select(SurvivalSingleItemData.Of)];

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public override void Init() => Player.IsBackAtPits = false;

    public override void Release() { }

    void OnWin(EventArgsBase? args) => needPlaySurvivalAnimation |= GlobalValue.showSurvivalUp;

    /// <summary>The main level that opens a survival level; 0 for one that doesn't exist.</summary>
    public int GetUnlockLevelByLevelId(int levelNumber) => sdList.Find(level => level.levelNumber == levelNumber)?.unlockNumber ?? 0;

    public bool IsSurvivalLevelUnlock(int levelNumber) => Of(levelNumber) is { } level && level.unlockNumber <= Player.CurrentLevelNum;

    /// <summary>The highest level that both roads allow; 0 before survival has begun.</summary>
    public int GetBiggestSurvivalLevelYouCanPlay()
    {
        var open = sdList.TakeWhile(static level => level.unlockNumber <= Player.CurrentLevelNum).Count();
        return Math.Min(Math.Max(open, 1), Player.CurSurvivalLevelNum);
    }

    public int GetGoodsIdByLevel(int level) => Of(level)?.rewardId ?? 0;

    public int GetGoodsCountByLevel(int level) => Of(level)?.rewardCount ?? 0;

    SurvivalSingleItemData? Of(int level) => sdList.ElementAtOrDefault(level - 1);
}
