namespace BrickVolley;

/// <summary>The levels of the old survival mode, and the boxes that its keys open.</summary>
[Controls(UIKey.UI_SurvivalMapPanelA)]
public sealed class SurvivalMapControlA(string key) : IUIControl(key)
{
    /// <summary>The highest survival level that the main road has opened; 0 before the map was first shown.</summary>
    public static int MaxSurvivalLv { get; private set; }

    /// <summary>The highest level first, as the map shows them. There while the map is shown.</summary>
    public List<ChallengeAVO>? DataList { get; private set; }

    /// <summary>The kind of each cell on the map: there is only one.</summary>
    public List<int> types { get; private set; } = [];

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public override void Init()
    {
        Player.IsBackAtPits = true;
        Player.CurSurvivalLevelNum = Math.Max(1, Player.CurSurvivalLevelNum);
        var levels = DataHelper.GetChallengeAVOs() ?? [];
        if (DataList is null)
        {
            DataList = [.. levels.AsEnumerable().Reverse()];
            types = [.. levels.Select(static _ => 0)];
        }
        MaxSurvivalLv = levels.FindLast(static level => level.unlockLv <= Player.CurrentLevelNum)?.id ?? MaxSurvivalLv;
    }

    public override void Release() => DataList = null;

    /// <summary>The box that the player's keys go to; after the last one comes the first again.</summary>
    public static ChallengeRewardAVO? GetCurSurvival() => ConfigManager.Instance.Get<ChallengeRewardAConfig>() is { list.Count: > 0 and var count }
        ? DataHelper.GetChallengeRewardAVOByIndex(Player.GotServivalBoxNum % count)
        : null;
}
