namespace BrickVolley;

/// <summary>
/// Keeps the step of the tutorial that is due in line with the player's level: a lesson that was broken off begins
/// anew, and so does that of a level that is played again.
/// </summary>
public sealed class GuideDataMgr
{
    public GuideDataMgr()
    {
        CheckNewBrickGuide();
        CheckGuideData();
        CheckGuideGroup();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_START, OnBattleStart);
    }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    static void OnBattleStart(EventArgsBase? args)
    {
        CheckNewBrickGuide();
        CheckGuideData();
    }

    /// <summary>The present level's lesson comes first, whatever was missed or done before.</summary>
    public static void CheckGuideData()
    {
        var level = Player.CurrentLevelNum;
        if (level > DataHelper.GetMinGuideLevel() && DataHelper.GetGuideVOByLevel(level) is { } first
            && DataHelper.GetGuideVOById(Player.GuideId)?.level != level)
            Manager.SetGuideId(first.id);
    }

    /// <summary>Who left in the middle of a lesson starts at its first step.</summary>
    public static void CheckGuideGroup()
    {
        if (DataHelper.GetGuideVOById(Player.GuideId) is { } step && DataHelper.GetGroupFirstGuideVO(step.group) is { } first && first != step)
            Manager.SetGuideId(first.id);
    }

    /// <summary>The level's new brick is introduced on every try.</summary>
    public static void CheckNewBrickGuide()
    {
        if (Player.NewBrickGuideLevel != Player.CurrentLevelNum || ConfigManager.Instance.Get<BrickGuideConfig>()?.list is not { } bricks)
            return;
        var row = bricks.FindIndex(static brick => brick.level == Player.CurrentLevelNum);
        if (row >= 0)
            Manager.NewBrickGuideSet(row == 0 ? 0 : bricks[row - 1].level);
    }
}
