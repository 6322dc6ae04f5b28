/*
 * Asks a player who has lost or is quitting a level with a pit whether to try again or return to
 * the map. Open records where the player came from and shows the box. That origin later picks the
 * reason passed to the interstitial or to BattleExit. Retry, exit, close and the CloseLoseRetry
 * event all meet at isOver, which lets one of them through each time the box is shown.
 */
using static BrickVolley.G_battle_lose_retry_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Whoever lost a level with a pit, or quits one: once more, or back to the map.</summary>
[Box(UIKey.UI_SurivalLoseRetryA, address)]
public sealed class SurivalLoseRetryPanelA : UIBase
{
    const string address = "Assets/Prefabs/UI/Survival/SurivalLoseRetryPanelA.prefab";

    /// <summary>
    /// Set once a retry has been accepted or the box is closing, after which further clicks neither
    /// restart nor leave again. OnEnable clears it for the next showing.
    /// </summary>
    bool isOver;

    public Button btn_retry = null!;
    public Button btn_exit = null!;
    public Button btn_Close = null!;
    public Label txt_level = null!;
    public Animator mAni = null!;

    /// <summary>
    /// Any origin other than challenge_fail_retry counts as coming from the pause.
    /// </summary>
    bool IsAfterLoss => Control<SurivalLoseAndRetryControlA>().FromPanel == SdkConst.challenge_fail_retry;

    [Template(address)]
    static Node Build()
    {
        var panel = new SurivalLoseRetryPanelA { txt_level = Text(84, 620, Tone.Blue.Letters) };
        panel.txt_level.UpperCase = true;
        var box = Box(panel, BoxOrder.Main, 880, 900, Tone.Blue, panel.txt_level,
            Picture("Survival/cub_ring_float", 270).At(Align.Upper, 0, -112),
            Words("ui_retry_text", 56, 740).Dark().At(Align.Upper, 0, -398),
            (panel.btn_retry = WideButton(Tone.Green, "ui_retry_button", 600, 176)).At(Align.Lower, 0, 216),
            (panel.btn_exit = WideButton(Tone.Red, "ui_quit_level_quit", 440, 126)).At(Align.Lower, 0, 68),
            (panel.btn_Close = CloseButton()).At(Align.UpperRight, 14, 120));
        // Kept so that Close can trigger "disappear" on the box's own animator.
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <param name="from">The way to it, as interstitials know it.</param>
    internal static void Open(string from)
    {
        // Written before the box is shown, so that it does not work with the origin of an earlier
        // visit.
        Control<SurivalLoseAndRetryControlA>(UIKey.UI_SurivalLoseRetryA).FromPanel = from;
        UIManager.Ins.Show(UIKey.UI_SurivalLoseRetryA);
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_retry.Clicked = OnClickRetry;
        // Both buttons take the same way out; the act tells Leave which one it was.
        btn_exit.Clicked = () => Leave(_click_exit_level);
        btn_Close.Clicked = () => Leave(_click_close);
    }

    protected override void OnEnable()
    {
        Report(_show);
        isOver = false;
        // Bound to being enabled, and removed in OnDisable, so a hidden box does not react to the
        // event and showing it again does not register twice.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.CloseLoseRetry, Close);
    }

    protected override void OnDisable()
    {
        Report(_hide);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.CloseLoseRetry, Close);
    }

    public override void Refresh() => txt_level.Text = LanUtil.getValue(SurvivalProgress.RescueKey, LevelManager.Instance.GetLevelNum());

    void OnClickRetry()
    {
        Report(_click_retry);
        GameSoundManager.instance.playSound("button");
        // PlayAgain may refuse. Then isOver stays false and the box stays open, so the player can
        // still choose.
        if (isOver || !SurvivalHud.PlayAgain(isSameTry: false))
            return;
        isOver = true;
        Hide(true);
        // Comes after the retry was accepted and the box hidden, so a refused retry brings no
        // interstitial.
        SDKManager.Instance.ShowIntersititialAD(IsAfterLoss ? SdkConst.challenge_fail_retry : SdkConst.challenge_pause_retry);
    }

    void Leave(string act)
    {
        Report(act);
        // Only the close button reports a level end from here, and only if a battle is still
        // running.
        if (act == _click_close)
            BattleBase.Running?.AnalyticLevelEnd(G_level_result._close);
        GameSoundManager.instance.playSound("button");
        Close(null);
    }

    /// <summary>
    /// Serves as the event's handler and as the last step of Leave, which passes null; the argument
    /// is not read.
    /// </summary>
    void Close(EventArgsBase? args)
    {
        if (isOver)
            return;
        // Set before anything else happens, so that a second call during the closing animation
        // does not leave the battle twice.
        isOver = true;
        mAni.SetTrigger("disappear");
        BattleExit.Leave(IsAfterLoss ? SdkConst.challenge_fail_exit : SdkConst.challenge_pause_exit);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_lose_retry_scene(act, GameHelper.GetGameTypeEvent());
}
