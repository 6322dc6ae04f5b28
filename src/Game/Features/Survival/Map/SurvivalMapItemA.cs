namespace BrickVolley;

/// <summary>A level on the map of the old survival mode: a stone on the trail, and a lantern that burns once it is won.</summary>
public sealed partial class SurvivalMapItemA : Component
{
    ChallengeAVO mcfg = null!;
    SurvivalMapPanelA? panel;

    internal Sprite Done = null!, Current = null!, ToCome = null!, Lit = null!, Out = null!;

    /// <summary>Where it lies on odd and on even levels.</summary>
    public RectNode achor1 = null!, achor2 = null!;

    public RectNode Stone = null!;
    public Fader Far = null!;
    public Image img_stone = null!;
    public Button btn_item = null!;
    public Label txt_level = null!;
    public Node obj_ok = null!;
    public Image img_lantern = null!;
    public Image Light = null!;

    /// <summary>Says which level of the main road opens it.</summary>
    public Image Lock = null!;

    public Label txt_unlockLv = null!;

    /// <summary>Leads to the next level of the main road.</summary>
    public Button btn_EnterNormalBattle = null!;

    public Label txt_normalLevel = null!;

    /// <summary>Knows "rest", "current", and "done" for a level that was won just now.</summary>
    public Animator Motion = null!;

    SurvivalMapPanelA Panel => panel ??= Node.GetAbove<SurvivalMapPanelA>()!;

    protected override void OnCreate()
    {
        btn_item.Clicked = () => Panel.OnClickItem(mcfg, Stone.Position);
        btn_EnterNormalBattle.Clicked = () => Panel.OnClickEnterNormalBattle();
    }

    protected override void OnLateFrame()
    {
        // In the frame in which the map is left, it is gone before its levels.
        if (Panel.Alive())
            Place();
    }

    /// <summary>Levels far up the trail are small and pale.</summary>
    void Place()
    {
        (Stone.Position, Stone.Zoom) = Panel.See(mcfg.id);
        Far.Alpha = Math.Clamp((Stone.Zoom - 0.3f) * 10, 0, 1);
    }

    /// <param name="current">The level that the player is on, as far as the map has shown it.</param>
    /// <param name="isNextLocked">Of all levels that the main road still keeps closed, the first.</param>
    internal void UpdateItem(ChallengeAVO level, int current, bool isNextLocked)
    {
        mcfg = level;
        var side = level.id % 2 == 1 ? achor1 : achor2;
        var outwards = MathF.Sign(side.AnchoredPosition.X);
        Place();
        var (isDone, isCurrent) = (level.id < current, level.id == current);
        var isLocked = SurvivalMapPanelA.IsLocked(level);
        img_stone.Sprite = isDone ? Done : isCurrent && !isLocked ? Current : ToCome;
        obj_ok.Active = isDone;
        txt_level.Node.Active = !isDone;
        txt_level.Text = level.id.ToString();
        txt_level.Color = isCurrent ? ConstValue.SurvivalYellow : Color.White;
        // On the rim, before the companion's feet.
        txt_level.RectNode.AnchoredPosition = new(0, isCurrent && !isLocked ? -40 : 0);
        img_lantern.Sprite = isDone ? Lit : Out;
        img_lantern.RectNode.AnchoredPosition = new(outwards * 174, 34);
        Light.Node.Active = isDone || isCurrent && !isLocked;
        Light.RectNode.AnchoredPosition = isDone ? new(outwards * 120, 20) : new(0, 60);
        Lock.Node.Active = isLocked && !isDone;
        txt_unlockLv.Text = LanUtil.getValue("ui_level_short", level.unlockLv);
        // On the player's own level, the large button leads there.
        btn_EnterNormalBattle.Node.Active = isNextLocked && !isCurrent && NextLevel.Exists;
        btn_EnterNormalBattle.RectNode.AnchoredPosition = new(outwards * 90, -132);
        txt_normalLevel.Text = LanUtil.getValue("ui_home_level-popup_title", PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);
        Motion.Play(isCurrent && !isLocked ? "current" : "rest");
    }
}
