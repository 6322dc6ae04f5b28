/*
 * Offers another try after a lost level, or out of the pause, and makes sure that only one way out
 * is taken. Build makes the box, OnEnable clears isOver and registers the events, and Refresh sets
 * the texts and the offer of balls. OnClickRetry restarts the battle; OnClickClose, the back key
 * and the event CloseLoseRetry all lead to Close. There IsPaused decides between a return to the
 * pause and leaving the battle for good.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_battle_lose_retry_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>After a lost or given up level: once more, with more balls for a video, or home.</summary>
[Box(UIKey.UI_LoseRetry, address)]
public sealed class LoseRetryPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/LoseRetry/LoseRetryPanel.prefab";
    const float width = 900, height = 960;

    /// <summary>
    /// Sent with the request and compared in OnAdCallBack, so the success of another video lends no
    /// balls here.
    /// </summary>
    const EAdType _eAdType = EAdType.EAdType_LoseRetryDoubleBall;

    /// <summary>Retried or left: nothing else counts any more.</summary>
    bool isOver;

    public Button btn_retry = null!;

    /// <summary>On the button: what the next try costs.</summary>
    public Node LostLife = null!;

    public Button btn_ad = null!;
    public Button btn_Close = null!;
    public Node tipAddBall = null!;
    public Label txt_level = null!;
    public Animator mAni = null!;

    /// <summary>The battle still stands behind the box.</summary>
    bool IsPaused => Control<LoseRetryControl>().FromPanel == SdkConst.main_pause_retry;

    /// <summary>
    /// Fills the fields of a new panel while it builds the nodes; the buttons get their actions
    /// later, in OnCreate.
    /// </summary>
    [Template(address)]
    static Node Build()
    {
        var panel = new LoseRetryPanel();
        panel.txt_level = Text(84, 620, Tone.Blue.Letters).Named("txt_level");
        panel.txt_level.UpperCase = true;
        var balls = Text(64, 150, Tone.Blue.Letters, "+" + ConstValue.RoundAddBallNum);
        panel.btn_ad = WideButton(Tone.Blue, Row(16, Picture("Ui/icon_video", 84), balls, Picture("Ui/icon_balls", 90)), 560, 160);
        var added = Words("ui_retry_balls_added", 46, 520).Dark();
        added.RectNode.Height = 116;
        // Lies almost where btn_ad lies, at 316 against 300, which works because ShowBalls shows
        // just one of the two.
        panel.tipAddBall = Plate("Ui/panel_green", 700, 140).With(Row(18, Picture("Ui/icon_balls", 96), added).At(Align.Center)).Node;
        panel.btn_retry = WideButton(Tone.Green, "ui_retry_button", 560, 170);
        panel.LostLife = Picture("Ui/icon_heart", 120).With(Text(52, 100, Tone.Red.Letters, "-1").At(Align.Center, 0, 4)).Node;
        // Hangs on the button and so moves with it; OnFrame decides whether it shows.
        panel.btn_retry.Node.With(panel.LostLife.At(Align.UpperLeft, -80, 40));
        var box = Box(panel, BoxOrder.Main, width, height, Tone.Blue, panel.txt_level,
            Ball().At(Align.Upper, 0, -130),
            Words("ui_retry_text", 54, 720).Dark().At(Align.Upper, 0, -350),
            panel.btn_ad.At(Align.Lower, 0, 300),
            panel.tipAddBall.At(Align.Lower, 0, 316),
            panel.btn_retry.At(Align.Lower, 0, 96),
            (panel.btn_Close = CloseButton()).At(Align.UpperRight, 14, 120));
        // Taken from the finished box; Close fires "disappear" on it.
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <summary>Hops as if it could hardly wait.</summary>
    static Node Ball()
    {
        var ball = Picture("Balls/smiley", 190);
        var shadow = Picture("Sparks/soft_shadow", 50);
        // The ball is up 56 after 0.3 seconds, lands at 0.55 and squats until 1.1, while the
        // shadow shrinks to 0.7 at the top of the hop. The tracks find both pictures by the names
        // given below.
        return new RectNode("Ball", 200, 200, new Animator(new Animation("hop", 1.1f)
                .Shift("Smiley", Ease.OutQuad, (0, default), (0.3f, new(0, 56)), (0.32f, new(0, 56)), (0.55f, default), (1.1f, default))
                .Scale("Smiley", Ease.OutQuad, (0, new(1.06f, 0.93f)), (0.1f, new(0.97f, 1.04f)), (0.5f, new(1)), (0.6f, new(1.07f, 0.92f)), (0.75f, new(1)), (0.95f, new(1)), (1.1f, new(1.06f, 0.93f)))
                .Zoom("Shadow", Ease.OutQuad, (0, 1), (0.3f, 0.7f), (0.55f, 1)).Loop()))
            .With(shadow.Named("Shadow").At(Align.Lower, 0, -20), ball.Named("Smiley"));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_retry.Clicked = OnClickRetry;
        btn_ad.Clicked = OnClickAd;
        btn_Close.Clicked = OnClickClose;
    }

    protected override void OnEnable()
    {
        Report(_show);
        // Cleared each time the panel shows; otherwise it would stay deaf after its first use.
        isOver = false;
        EventManager.Instance.RegistEvents(Handlers);
    }

    protected override void OnDisable()
    {
        Report(_hide);
        EventManager.Instance.RemoveEvents(Handlers);
    }

    /// <summary>
    /// Built anew for registering and for removing. Delegates to the same method of the same object
    /// are equal, so the two lists match.
    /// </summary>
    IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        (OZKEvent.EventType.CloseLoseRetry, Close),
        (OZKEvent.EventType.AD_Success, OnAdCallBack),
        (OZKEvent.EventType.CLICKBACK, OnClickBack),
    ];

    public override void Refresh()
    {
        ShowBalls();
        txt_level.Text = LanUtil.getValue("ui_home_level-popup_title", LevelManager.Instance.GetLevelNum());
    }

    /// <summary>The time without limit may end, or begin, while the player thinks.</summary>
    protected override void OnFrame() => LostLife.Active = LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && !Player.IsUnlimitSp;

    void OnClickRetry()
    {
        Acknowledge(_click_retry);
        // If Restart refuses, the panel stays open and isOver stays false, so the player can still
        // take the video, close, or try again. The tap has been reported and heard either way.
        if (isOver || !BattleManager.Instance.Restart())
            return;
        // Set before the event goes out, so a CloseLoseRetry that arrives in answer can't leave
        // the battle that was just restarted.
        isOver = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_Retry);
        Hide(true);
        PlayerInfoManager.PassLevelCounter++;
        SDKManager.Instance.ShowIntersititialAD(Control<LoseRetryControl>().FromPanel);
        Manager.addLosePlayerLevelScore();
    }

    /// <summary>
    /// Only asks for the video; the balls come in OnAdCallBack once it has succeeded.
    /// </summary>
    void OnClickAd()
    {
        Acknowledge(_click_rv);
        SDKManager.Instance.ShowRewardVideo(VideoPlace.AfterLoss, _eAdType);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        if (args is not TEventArgs<EAdType> { Data: _eAdType })
            return;
        // Comes before ShowBalls, which reads the player's count to swap the button for the note.
        NextLevel.LendBalls();
        ShowBalls();
    }

    /// <summary>Those of an earlier video wait for the next try; more can't be had before.</summary>
    void ShowBalls()
    {
        tipAddBall.Active = Player.RoundAddBallNum > 0;
        btn_ad.Node.Active = !tipAddBall.Active;
    }

    void OnClickBack(EventArgsBase? args) => OnClickClose();

    /// <summary>
    /// Does the bookkeeping that belongs to a tap, then hands over to Close. It checks isOver
    /// itself, since otherwise a late tap would be reported and the end of the level recorded
    /// again.
    /// </summary>
    void OnClickClose()
    {
        if (isOver)
            return;
        Report(_click_close);
        // Out of the pause the battle goes on, so neither an end of the level nor a loss is
        // recorded.
        if (IsPaused)
        {
            GameSoundManager.instance.playSound("button");
            Close(null);
            return;
        }
        BattleManager.Instance.AnalyticLevelEnd(G_level_result._close);
        GameSoundManager.instance.playSound("button");
        // Losses are counted only for novices on normal levels, and saved before the battle is
        // left.
        if (LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && DataCenter.Ins.noviceDataMgr.Novicing())
        {
            var settings = Settings;
            settings.LossTimeForNovice++;
            Log.Debug(settings.LossTimeForNovice.ToString());
            Manager.SaveSettingDataToDisk();
        }
        Close(null);
    }

    /// <summary>
    /// Also answers CloseLoseRetry directly, without the report and the records of a tap. The
    /// argument isn't read, so null will do.
    /// </summary>
    void Close(EventArgsBase? args)
    {
        if (isOver)
            return;
        isOver = true;
        mAni.SetTrigger("disappear");
        if (IsPaused)
        {
            // Back to the pause: the battle isn't left and PassLevelCounter stays as it is.
            World.Find<BattlePanel>()?.ShowPause();
            return;
        }
        PlayerInfoManager.PassLevelCounter++;
        BattleExit.Leave(SdkConst.main_fail_exit);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_lose_retry_scene(act, GameHelper.GetGameTypeEvent());

    /// <summary>
    /// Called before any check, so taps that lead to nothing are reported and heard too.
    /// </summary>
    static void Acknowledge(string act)
    {
        Report(act);
        GameSoundManager.instance.playSound("button");
    }
}
