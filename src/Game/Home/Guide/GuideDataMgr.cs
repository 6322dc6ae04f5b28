namespace BrickVolley;

/// <summary>
/// Keeps the step of the tutorial that is due in line with the player's level. A lesson that was broken off begins anew, and
/// each try at its level brings it again.
/// </summary>
public sealed class GuideDataMgr
{
    public GuideDataMgr()
    {
        Check();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_START, _ => Check());
    }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    static void Check()
    {
        CheckGuideData();
        CheckGuideGroup();
    }

    /// <summary>The present level's lesson comes first, whatever was missed before or is finished.</summary>
    public static void CheckGuideData()
    {
        var (level, last) = (Player.CurrentLevelNum, DataHelper.GetGuideVOById(Player.GuideId - 1));
        if (level > DataHelper.GetMinGuideLevel() && DataHelper.GetGuideVOByLevel(level) is { } first
            && (Player.GuideId < first.id || last?.level == level))
            Manager.SetGuideId(first.id);
    }

    /// <summary>Who left in the middle of a lesson starts at its first step.</summary>
    public static void CheckGuideGroup()
    {
        if (DataHelper.GetGuideVOById(Player.GuideId) is { } step && DataHelper.GetGroupFirstGuideVO(step.group) is { } first && first != step)
            Manager.SetGuideId(first.id);
    }
}
