/*
 * Shows the menu of a paused battle: sound switches, going on, retrying and quitting. Open wakes
 * it over the pause button, whose place and width Cover takes over, again after a resize. Going on
 * hides the box and lifts the pause. Quitting, and retrying a normal level, hide it with the pause
 * still on and leave the question to UI_QuitRetryBox; editor trials skip that question, as does a
 * retry of any other level. The battle is reached through BattleBase.Running, which may be null.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The box of a paused battle. It lies in the screen around the field; without a quit button there is no quitting.</summary>
public sealed class SettingUI : Component
{
    const float width = 820, height = 900, switchSize = 168;

    public Button btn_Music = null!;
    public Button btn_voice = null!;
    public Button btn_Close = null!;
    public Button? btn_openQuitBox;
    public Button? btn_openRetryBox;
    public Node obj_closeMusic = null!;
    public Node obj_closeVoice = null!;

    /// <summary>Lies where the pause button was, and ends the pause too.</summary>
    public Button tran_settingPause = null!;

    /// <summary>
    /// The button given to Open, kept so that a resize can cover it again; null until the first
    /// Open.
    /// </summary>
    Button? covered;

    static GameSoundManager Sounds => GameSoundManager.instance;

    internal static SettingUI Build()
    {
        var box = new SettingUI();
        var board = Board(width, height, Tone.Blue, Words("ui_pause_title", 88, 600, Tone.Blue.Letters, upper: true),
            (box.btn_Music = SoundSwitches.Build("music", switchSize, 92, out box.obj_closeMusic)).At(Align.Upper, -120, -160),
            (box.btn_voice = SoundSwitches.Build("sound", switchSize, 92, out box.obj_closeVoice)).At(Align.Upper, 120, -160),
            (box.btn_Close = WideButton(Tone.Green, "ui_pause_continue", 640, 170)).At(Align.Upper, 0, -380),
            (box.btn_openRetryBox = Way(Tone.Yellow, "retry", "ui_pause_retry")).At(Align.Lower, -165, 96),
            (box.btn_openQuitBox = Way(Tone.Red, "home", "ui_pause_quit")).At(Align.Lower, 165, 96));
        box.tran_settingPause = SignButton(Tone.Green, "play", 120);
        return new RectNode("Pause", box, BoxMotion("Box")).Filling().With(
            new PlainFill(Color.Hex("#120C2E").WithAlpha(0.72f)).Framed(0, 0).Filling(-600, -600, -600, -600),
            board, box.tran_settingPause).Need<SettingUI>();
    }

    /// <summary>
    /// Two of these lie at -165 and 165, so their centres are 330 apart and a width of 310 leaves
    /// 20 between them.
    /// </summary>
    static Button Way(Tone tone, string sign, string key) => WideButton(tone,
        Column(0, Picture("Ui/sign_" + sign, 74), Words(key, 46, 250, tone.Letters)), 310, 200);

    protected override void OnCreate()
    {
        // The switch is flipped before Switched runs, as its result is the argument; the report
        // carries what the switch returned.
        btn_Music.Clicked = () => Switched(G_battle_scene_g_act._click_music, SoundSwitches.SwitchMusic());
        btn_voice.Clicked = () => Switched(G_battle_scene_g_act._click_effect, SoundSwitches.SwitchVoice());
        btn_Close.Clicked = tran_settingPause.Clicked = OnClickClose;
        // A box without one of these buttons just gets no handler for it.
        if (btn_openQuitBox is not null)
            btn_openQuitBox.Clicked = OnClickQuit;
        if (btn_openRetryBox is not null)
            btn_openRetryBox.Clicked = OnClickRetry;
    }

    /// <param name="pause">Lies under its counterpart here.</param>
    public void Open(Button pause)
    {
        Node.Active = true;
        covered = pause;
        Cover();
    }

    /// <summary>The bars around the field take their new places in this frame.</summary>
    protected override void OnResize() => CallLater(nameof(Cover), 0);

    /// <summary>In wide windows the bars are smaller than the box.</summary>
    void Cover()
    {
        // A resize may come before the first Open, or after the covered button is gone.
        if (!covered.Alive())
            return;
        var (own, other) = (tran_settingPause.RectNode!, covered.RectNode!);
        own.Position = other.Position;
        // Scales by the ratio of the widths on screen: with 120 here and 90 there the zoom is
        // multiplied by 0.75. Running it again gives 90 / 90 = 1, so repeated calls don't shrink
        // it further.
        own.Zoom *= other.WorldArea.Size.X / own.WorldArea.Size.X;
    }

    protected override void OnEnable() => SoundSwitches.Show(obj_closeMusic, obj_closeVoice);

    void Switched(string act, bool isOn)
    {
        Report(act, isOn ? "on" : "off");
        SoundSwitches.Show(obj_closeMusic, obj_closeVoice);
    }

    void OnClickClose()
    {
        Report(G_battle_scene_g_act._click_close_setting);
        Sounds.playSound("button");
        Node.Active = false;
        SetPause(false);
    }

    void OnClickQuit()
    {
        BattleBase.Running?.AnalyticLevelEnd(G_level_result._pauseQuit);
        Report(G_battle_scene_g_act._click_home);
        Sounds.playSound("button");
        if (!LevelManager.IsTest)
        {
            Ask(isRetry: false);
            return;
        }
        BattleBase.Running?.QuitBattle();
    }

    void OnClickRetry()
    {
        BattleBase.Running?.AnalyticLevelEnd(G_level_result._pauseRetry);
        Report(G_battle_scene_g_act._click_retry);
        Sounds.playSound("button");
        if (LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && !LevelManager.IsTest)
            Ask(isRetry: true);
        else
            DoRetry();
    }

    /// <summary>The battle still stands still.</summary>
    void Ask(bool isRetry)
    {
        // If the player chooses to go on in the other box, that one lifts the pause, and this box
        // stays hidden until the next Open.
        Node.Active = false;
        // Must come before Show: QuitRetryBoxPanel.Refresh reads it to pick title, button and
        // price.
        UIManager.Ins.Control<QuitRetryControl>(UIKey.UI_QuitRetryBox).SetRetry(isRetry);
        UIManager.Ins.Show(UIKey.UI_QuitRetryBox);
    }

    /// <summary>
    /// Restart has to return true before the pause, the box or the counter is touched. If it
    /// returns false, or no battle is running, the comparison with true fails and the box stays
    /// open with the pause on.
    /// </summary>
    void DoRetry()
    {
        if (BattleBase.Running?.Restart() != true)
            return;
        SetPause(false);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_Retry);
        Node.Active = false;
        PlayerInfoManager.PassLevelCounter++;
        if (LevelManager.LevelTag == LevelMetrix.SURVIVAL)
            SDKManager.Instance.ShowIntersititialAD(SdkConst.challenge_pause_retry);
    }

    static void SetPause(bool on)
    {
        if (BattleBase.Running is { } battle)
            battle.IsPause = on;
    }

    static void Report(string act, string io = "") => AnalyticsCtrl.Instance.G_battle_scene(GameHelper.GetGameTypeEvent(), act, io);
}
