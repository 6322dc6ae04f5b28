/*
 * Asks once more before a paused battle is left or begun anew, on up to two pages: first what the
 * events would lose, then the price. Refresh sets up each showing from QuitRetryControl.Isretry,
 * so that must be set before the box is shown. Presses pass through Answer, which drops them once
 * Close has begun; quit and retry then pass through Confirm, which acts only on the price page.
 * Going on or quitting lifts the pause, while retrying hands over to UI_LoseRetry.
 */
using static BrickVolley.G_battle_exit_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// Asks whoever wants to leave a level, or to begin it anew, once more. What the events would lose is shown first, and
/// then the lost life.
/// </summary>
[Box(UIKey.UI_QuitRetryBox, address)]
public sealed class QuitRetryBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Battle/QuitRetryBox.prefab";
    const float width = 880, height = 1050;

    /// <summary>
    /// Set by Close and cleared by Refresh. Turning the page leaves it false, or the second press,
    /// which confirms, would be dropped.
    /// </summary>
    bool isAnswered;

    public Button btn_ContinueGame = null!;
    public Button btn_Quit = null!;
    public Button btn_Retry = null!;
    public Button btn_close = null!;
    public Label txt_title = null!;
    public EventsLoss obj_EventReward_Loss = null!;
    /// <summary>The lost life, or what stands in its place when none was paid.</summary>
    public Node obj_heart = null!;
    public Node LostLife = null!;
    public Node NoLostLife = null!;

    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new QuitRetryBoxPanel { txt_title = Text(80, 620, Tone.Red.Letters), obj_EventReward_Loss = EventsLoss.Build() };
        panel.txt_title.UpperCase = true;
        panel.obj_heart = new RectNode("Price", 720, 450).With(
            panel.LostLife = Price("ui_quit_level_text", Picture("Ui/icon_heart", 270).With(Text(110, 200, Tone.Red.Letters, "-1").At(Align.Center, 0, 8))),
            panel.NoLostLife = Price("ui_quit_level_free_text", Picture("Balls/smiley_sad", 240)));
        var box = Box(panel, BoxOrder.Main, width, height, Tone.Red, panel.txt_title,
            panel.obj_EventReward_Loss.At(Align.Upper, 0, -140),
            panel.obj_heart.At(Align.Upper, 0, -140),
            (panel.btn_ContinueGame = WideButton(Tone.Green, "ui_quit_level_continue", 680, 166)).At(Align.Lower, 0, 250),
            (panel.btn_Quit = WideButton(Tone.Red, "ui_quit_level_quit", 520, 140)).At(Align.Lower, 0, 84),
            (panel.btn_Retry = WideButton(Tone.Yellow, "ui_quit_level_retry", 520, 140)).At(Align.Lower, 0, 84),
            (panel.btn_close = CloseButton()).At(Align.UpperRight, 14, 120));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    static Node Price(string key, Node picture)
    {
        var words = Words(key, 52, 720).Dark();
        words.RectNode.Height = 150;
        return new RectNode(key).Filling().With(picture.At(Align.Upper, 0, -10), words.At(Align.Lower));
    }

    protected override void OnCreate()
    {
        Report(_show);
        CanvasAdapter();
        btn_ContinueGame.Clicked = () => Answer(_click_play_on, OnBack);
        btn_close.Clicked = () => Answer(_click_close, OnBack);
        btn_Quit.Clicked = () => Answer(_click_exit, () => Confirm(doQuit));
        btn_Retry.Clicked = () => Answer("", () => Confirm(DoRetry));
    }

    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        // For a retry the life is judged by Player.IsUnlimitSp as it is now, for quitting by
        // isUnlimitSpEnter, the flag that NextLevel.CountTry goes by when it takes the life. With
        // that flag set nothing was taken, so quitting shows NoLostLife.
        var isRetry = Control<QuitRetryControl>().Isretry;
        isAnswered = false;
        // A new try is paid anew.
        LostLife.Active = !(isRetry ? Player.IsUnlimitSp : GlobalValue.isUnlimitSpEnter);
        NoLostLife.Active = !LostLife.Active;
        ShowLoss(obj_EventReward_Loss.Refresh());
        // Both buttons lie in the same place, so just one may be active.
        btn_Quit.Node.Active = !isRetry;
        btn_Retry.Node.Active = isRetry;
        txt_title.Text = LanUtil.getValue(isRetry ? "game_pause_retry_title" : "game_pause_exit_title");
    }

    void ShowLoss(bool on)
    {
        obj_EventReward_Loss.Node.Active = on;
        obj_heart.Active = !on;
    }

    void Answer(string act, Action action)
    {
        // The box may already be on its way out.
        if (isAnswered)
            return;
        // Retry passes an empty act and so isn't reported here.
        if (act != "")
            Report(act);
        GameSoundManager.instance.playSound("button");
        action();
    }

    /// <summary>The first press only turns the page.</summary>
    void Confirm(Action action)
    {
        // The open page is read from obj_heart. With a loss to show, the first press on quit turns
        // to the price and the second runs doQuit; without one, the first press runs it.
        if (obj_heart.Active)
            action();
        else
            ShowLoss(false);
    }

    void OnBack()
    {
        BattleManager.Instance.IsPause = false;
        Close();
    }

    /// <summary>
    /// Closes without OnBack, so the pause stays on while UI_LoseRetry opens.
    /// </summary>
    void DoRetry()
    {
        Close();
        Control<LoseRetryControl>(UIKey.UI_LoseRetry).FromPanel = SdkConst.main_pause_retry;
        UIManager.Ins.Show(UIKey.UI_LoseRetry);
    }

    /// <summary>
    /// OnBack comes before Leave, so the pause is already lifted when the battle is left.
    /// BATTLE_QUIT goes out last, after the counter has moved on.
    /// </summary>
    void doQuit()
    {
        BattleBase.RecordCampaign();
        OnBack();
        PlayerInfoManager.PassLevelCounter++;
        BattleExit.Leave(SdkConst.main_pause_exit);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_QUIT);
    }

    void Close()
    {
        isAnswered = true;
        mAni.SetTrigger("disappear");
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_exit_scene(act, GameHelper.GetGameTypeEvent());
}
