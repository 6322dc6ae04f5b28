/*
 * Runs the win streak box: it shows which step the streak has reached, what the steps pay and how
 * long the event still lasts. Refresh fetches the events control first, since Tick reads it, then
 * sets the tier and the labels and starts Tick, which calls itself each second until the event is
 * over. Both buttons end in Hide, which reports the closing once.
 */
using static BrickVolley.G_active_win_streak_scene_g_act;

namespace BrickVolley;

/// <summary>What wins in a row bring: each step of the stairs has one bonus more, and the ball rolls to the one reached.</summary>
[Box(UIKey.UI_RepeatedWin, address)]
public sealed partial class RepeatWinPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Events/RepeatWinPanel.prefab";

    const float beforeRoll = 0.6f, rollTime = 0.5f;

    /// <summary>Where the ball lies on the bar with no step reached, one, two and three.</summary>
    static readonly float[] places = [0, 0.26f, 0.6f, 1];

    EventsControl mEventsControl = null!;

    public Label txt_time = null!;
    public Slider sld_win = null!;
    public Label[] txt_wins = [];
    public Label[] txt_diamonds = [];
    /// <summary>
    /// One shorter than the diamonds: the lowest step pays no balls, so index 0 belongs to the
    /// second step.
    /// </summary>
    public Label[] txt_balls = [];

    /// <summary>The light on the step that counts now.</summary>
    public Node[] lightwins = [];

    /// <summary>The flames of the steps burn only there; the others are grey.</summary>
    public Image[] imgs1 = [];

    public Image[] imgs2 = [];
    public Image[] imgs3 = [];
    public Button btn_Continue = null!;
    public Button btn_Close = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Continue.Clicked = OnClickContinue;
        btn_Close.Clicked = OnClickClose;
    }

    /// <summary>
    /// Stops the countdown, which would otherwise go on calling itself.
    /// </summary>
    protected override void OnDisable() => CancelCalls();

    public override void Refresh()
    {
        Report(_show);
        mEventsControl = Control<EventsControl>(UIKey.UI_Events);
        if (mEventsControl.OpenRepeatedWin)
            Manager.SetEventOld(E_EventSign.WinRepeatedly, true);
        // A level above the number of steps counts as the top one, as places and the lights end
        // there.
        ShowTier(Math.Min(mEventsControl.GetRepeatWinLv(), lightwins.Length));
        ShowSteps();
        // Comes after ShowTier, because for an event that is over it sets the tier back to 0.
        Tick();
    }

    public override void Hide(bool isDestroy = false)
    {
        // A second call on a destroyed box would report the closing again.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
    }

    /// <summary>
    /// Takes 0 to 3. Tier 2 lights only the second step, greys the flames of the other two, and
    /// rolls the ball to 0.6 of the bar; 0 greys all flames and hides the ball.
    /// </summary>
    void ShowTier(int tier)
    {
        foreach (var (step, images) in new[] { imgs1, imgs2, imgs3 }.Index())
        {
            lightwins[step].Active = step + 1 == tier;
            foreach (var image in images)
                image.IsGrey = step + 1 != tier;
        }
        sld_win.Handle!.Active = tier > 0;
        sld_win.Value = 0;
        // Waits 0.6 seconds, by which time the last step, due at 0.48, has risen. Bound to the
        // slider, not to the panel.
        Tween.Run(0, places[tier], rollTime, value => sld_win.Value = value, sld_win).After(beforeRoll).With(Ease.OutQuad);
    }

    void ShowSteps()
    {
        // Without targets the win labels keep their text; with fewer targets than labels, the
        // surplus labels do.
        var targets = DataHelper.GetEventGiftTargets(E_EventSign.WinRepeatedly) ?? [];
        foreach (var (label, wins) in txt_wins.Zip(targets))
            label.Text = LanUtil.getValue(wins == 1 ? "event_win-streak_text_win" : "event_win-streak_text_wins", wins);
        foreach (var label in txt_diamonds)
            label.Text = "x" + ConstantConfig.WIN_REPEATEDLY_DIAMOND;
        foreach (var label in txt_balls)
            label.Text = "x" + ConstantConfig.WIN_REPEATEDLY_BALL;
    }

    void Tick()
    {
        txt_time.Text = mEventsControl.RepeatedTime;
        // Refresh can run while a call is pending; cancelling it first keeps a single countdown
        // going.
        CancelCalls(nameof(Tick));
        if (!mEventsControl.OpenRepeatedWin)
        {
            // It promises nothing any more.
            txt_time.Text = LanUtil.getValue("event_title_finished");
            ShowTier(0);
            return;
        }
        CallLater(nameof(Tick), 1);
    }

    void OnClickContinue()
    {
        Report(_click_continue);
        GameSoundManager.instance.playSound("button");
        BattleEntry.Offer(btn_Continue, () => Hide(true));
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_win_streak_scene(act);
}
