using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The badge of a winning streak. Pressed, it unfolds a strip with what the streak brings into this level.
/// </summary>
public sealed class StreakBadge : Component
{
    const float foldTime = 0.3f;
    const string effect = "repeatwin_openshow_fx";

    /// <summary>The strip is unfolded.</summary>
    bool buffIsInfoState;

    public Button btn_buff = null!;
    public Image img_buff = null!;

    /// <summary>As wide as there are rows.</summary>
    public RectNode rectTra_RepeatBuff = null!;

    public Label txt_eventDiamond = null!;
    public Label txt_eventBall = null!;
    public Node obj_eventAim = null!;

    /// <summary>How long the aim line stays longer; it stands elsewhere on the screen, and makes room for the strip.</summary>
    public AimClock AimClock = null!;

    /// <summary>How many of the event's targets the streak at stake has reached; 0 without one, and in a trial from the editor.</summary>
    static int StreakLevel => !LevelManager.IsTest && UIManager.Ins.Control<EventsControl>(UIKey.UI_Events) is { OpenRepeatedWin: true } events
        ? events.GetRepeatWinLv(events.TempRepeatedWinCount) : 0;

    public static StreakBadge Build()
    {
        var badge = new StreakBadge { txt_eventDiamond = Text(40, 58), txt_eventBall = Text(40, 58), AimClock = AimClock.Build() };
        var aim = new Image(Assets.Get<Sprite>(ConstValue.UIPropIconPath + "item_icon_aim.png")) { TakesPointer = false, KeepsAspect = true };
        badge.obj_eventAim = new RectNode("Aim", 80, 66).With(aim.Framed(66, 60));
        // Below the bar, where it covers neither the level nor the score, and larger than the bar has room for.
        badge.rectTra_RepeatBuff = new RectNode("Info", 287, 86, new Image(Art("Ui/panel_purple")) { TakesPointer = false },
            new RowLayout { Padding = new(24, 23, 0, 0) }) { Pivot = new(0, 0.5f) };
        badge.rectTra_RepeatBuff.With(
            Bonus("Ui/icon_diamond", badge.txt_eventDiamond), Bonus("Ui/icon_balls", badge.txt_eventBall), badge.obj_eventAim);
        badge.img_buff = new Image { KeepsAspect = true }.Framed(104, 104);
        badge.img_buff.With(Blank(44, 44, keepsAspect: true).At(Align.LowerRight, 2, 0));
        badge.btn_buff = badge.img_buff.Node.Add(new Button());
        return badge.Framed(108, 108).With(
            new RectNode("Large", 0, 0) { Zoom = 1.7f }.With(badge.rectTra_RepeatBuff).At(Align.LowerLeft, -130, -190),
            badge.btn_buff.At(Align.Center));

        static Node Bonus(string icon, Label number) =>
            new RectNode("Bonus", 80, 66).With(Picture(icon, 54).At(Align.Upper, -8), number.At(Align.LowerRight, 2, 2));
    }

    protected override void OnCreate() => btn_buff.Clicked = OnClickBuff;

    public void Refresh()
    {
        StopRoutines();
        buffIsInfoState = false;
        AimClock.Hide();
        btn_buff.Node.Active = false;
        var streak = StreakLevel;
        txt_eventDiamond.Node.Parent!.Active = streak > 0;
        txt_eventBall.Node.Parent!.Active = streak > 1;
        obj_eventAim.Active = streak > 2;
        txt_eventDiamond.Text = "+" + ConstantConfig.WIN_REPEATEDLY_DIAMOND;
        txt_eventBall.Text = "+" + ConstantConfig.WIN_REPEATEDLY_BALL;
        if (streak > 0)
            BattleLook.ShowStreak(streak, img_buff, img_buff.Node[0].Need<Image>());
        rectTra_RepeatBuff.Width = 47 + 80 * Math.Max(1, streak);
        rectTra_RepeatBuff.LocalScale = new(0, 1);
    }

    /// <summary>The streak's badge, if there is one, jumps out, flies here and tells once what it brings.</summary>
    public IEnumerable<Wait> Open()
    {
        if (StreakLevel is > 0 and var streak)
            foreach (var wait in FlyIn(streak))
                yield return wait;
        AimClock.refreshAimTime();
    }

    IEnumerable<Wait> FlyIn(int streak)
    {
        var fx = GameEffectManager.instance.PlayLocalUIEffect(effect, Node.GetAbove<Canvas>()!.Node, default, 1.1f);
        if (fx is not null)
        {
            BattleLook.ShowStreak(streak, fx[1].Need<Image>(), fx[1][0].Need<Image>());
            fx[1].LocalScale = Vector2.One;
        }
        yield return Wait.Seconds(0.8f);
        GameSoundManager.instance.playSound("sound_star_fly");
        fx?.ScaleTo(0.2f, 0.3f);
        fx?.MoveTo(btn_buff.Node.Position, 0.3f);
        yield return Wait.Seconds(0.3f);
        btn_buff.Node.Active = true;
        yield return Wait.Seconds(0.2f);
        changeBuffState();
        yield return Wait.Seconds(1);
        changeBuffState();
    }

    void OnClickBuff()
    {
        GameSoundManager.instance.playSound("button");
        changeBuffState();
    }

    void changeBuffState()
    {
        buffIsInfoState = !buffIsInfoState;
        rectTra_RepeatBuff.ScaleTo(new Vector2(buffIsInfoState ? 1 : 0, 1), foldTime);
        if (buffIsInfoState)
            AimClock.Hide();
        else
            AimClock.refreshAimTime();
    }
}
