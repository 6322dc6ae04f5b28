namespace BrickVolley;

/// <summary>The lasting half of the screen around a normal level.</summary>
[Controls(UIKey.UI_BattleTop)]
public sealed class BattleTopControl : IUIControl
{
    /// <summary>This level teaches a prop, whose first use in each try is free. It hasn't been used yet.</summary>
    public bool IsGuideLevel;

    /// <summary>The button of that prop.</summary>
    public string GuideObjName = "";

    /// <summary>The marks of the danger warning; the battle puts them there and takes them away.</summary>
    public readonly List<Node> warings = [];

    public BattleTopControl(string key) : base(key) =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.DATA_GUIDEID_CHANGE, _ => RefreshGuideData());

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    GuideVO? Lesson => DataHelper.GetGuideVOById(Player.GuideId) is { } lesson && lesson.uiKey == mUIKey ? lesson : null;

    public override void Init() => RefreshGuideData();

    public override void Release()
    {
        IsGuideLevel = false;
        GuideObjName = "";
    }

    public bool IsFree(string prop) => IsGuideLevel && GuideObjName == prop;

    public void RefreshGuideData()
    {
        if (LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL
            || DataHelper.GetGuideVOByLevel(Player.CurrentLevelNum) is not { } lesson || lesson.uiKey != mUIKey)
            return;
        IsGuideLevel = true;
        GuideObjName = lesson.tarName;
    }

    /// <summary>Opens the lesson, if one is due on this level.</summary>
    public bool CheckGuide()
    {
        if (Lesson?.level != LevelManager.Instance.GetLevelNum())
            return false;
        UIManager.Ins.Show(UIKey.UI_Guide);
        return true;
    }
}
