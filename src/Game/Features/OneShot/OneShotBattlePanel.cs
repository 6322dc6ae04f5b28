/*
 * Runs the screen of a one-shot level from the cover to the way out. Refresh resets it for a
 * level, a tap on the cover leads through OnClickCloseTip to Begin, and only then does the battle
 * play. The battle reports its end by events: OnWin and OnLose call Close, show their signs in a
 * routine and end in Leave. Quitting from the settings box goes to Leave at once.
 * btn_pause.IsInteractable also serves as the mark that the level has begun and is not decided.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley;

/// <summary>The screen around the field of a one-shot level. It ends with a sign and leads back to the booth.</summary>
[Page(UIKey.UI_OneShotBattle, address)]
public sealed partial class OneShotBattlePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Events/OneShotBattlePanel.prefab";

    /// <summary>Until the field takes a shot, or a double click on its cover would fire the only one.</summary>
    const float beforePlay = 0.5f;

    /// <summary>
    /// A win shows confetti for 2 s and then the sign for 2 s, so it leaves after 4 s; a loss
    /// leaves after 1.5 s.
    /// </summary>
    const float beforeComplete = 2, completeTime = 2, loseTime = 1.5f;

    public FieldBars Bars = null!;
    public VolleyBar Volley = null!;
    public DiamondCounter Diamonds = null!;
    public AimClock AimClock = null!;
    public SettingUI obj_setting = null!;
    public Button btn_pause = null!;
    public Button btn_SettingQuit = null!;

    /// <summary>The wins so far.</summary>
    public Label txt_level = null!;

    /// <summary>Covers the screen until the player wants to begin.</summary>
    public Button btn_closeTip = null!;

    public Node CompletePanel = null!;
    public Node LosePanel = null!;
    public Node Confetti = null!;

    static BattleManager Battle => BattleManager.Instance;

    static OneShotControl Challenge => Control<OneShotControl>(UIKey.UI_OneShot);

    /// <summary>Nothing is decided yet.</summary>
    static bool IsOpen => !Battle.isWin && !Battle.isLose;

    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_WIN, OnWin),
        (OZKEvent.EventType.BATTLE_SHOW_LOSE, OnLose),
        (OZKEvent.EventType.CLICKBACK, OnClickBack),
        (OZKEvent.EventType.FocusOn, OnFocus),
    ];

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_pause.Clicked = OnClickPause;
        btn_closeTip.Clicked = OnClickCloseTip;
        btn_SettingQuit.Clicked = OnClickQuit;
    }

    /// <summary>
    /// Handlers makes new delegates on each call, but they equal the earlier ones, being the same
    /// methods of the same panel, so OnDisable can name what was registered here.
    /// </summary>
    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable() => EventManager.Instance.RemoveEvents(Handlers);

    public override void Refresh()
    {
        // Calls and routines of the level before go first; a Begin or Leave still waiting would
        // otherwise strike the new level.
        CancelCalls();
        StopRoutines();
        foreach (var node in (ReadOnlySpan<Node>)[CompletePanel, LosePanel, Confetti, obj_setting.Node])
            node.Active = false;
        AimClock.Hide();
        // Stays off until Begin, while the active cover allows a pause in its place.
        btn_pause.IsInteractable = false;
        Challenge.Init();
        txt_level.Text = (Challenge.myEventData?.Score ?? 0).ToString();
        Volley.ShowUndoPrice(isFree: false);
        Diamonds.Refresh();
        btn_closeTip.Node.Active = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }

    void OnClickCloseTip()
    {
        GameSoundManager.instance.playSound("button");
        btn_closeTip.Node.Active = false;
        CallLater(nameof(Begin), beforePlay);
    }

    void Begin()
    {
        Battle.ChangeToPlay();
        btn_pause.IsInteractable = true;
        AimClock.refreshAimTime();
    }

    /// <summary>Also before the level has begun, but not in the moment in which it begins.</summary>
    void OnClickPause()
    {
        // Refused when the button is off and the cover is gone, or when the level is decided. So a
        // pause works under the cover, not in the 0.5 s after the tap, and again from Begin on.
        if (!btn_pause.IsInteractable && !btn_closeTip.IsActive || !IsOpen)
            return;
        Report(G_battle_scene_g_act._click_pause);
        GameSoundManager.instance.playSound("button");
        Battle.IsPause = true;
        obj_setting.Open(btn_pause);
    }

    void OnClickBack(EventArgsBase? args)
    {
        if (!obj_setting.IsActive)
        {
            OnClickPause();
            return;
        }
        // With the box open, going back closes it and lets the battle go on.
        obj_setting.Node.Active = false;
        Battle.IsPause = false;
    }

    /// <summary>Back from another program, the player finds the game waiting.</summary>
    void OnFocus(EventArgsBase? args)
    {
        // Wait and Fall are the two states that pause here; a box or open settings already hold
        // the player up.
        if (!UIManager.Ins.HasBox && !obj_setting.IsActive && Battle.CurBattleState is States.Wait or States.Fall)
            OnClickPause();
    }

    void OnClickQuit()
    {
        Report(G_battle_scene_g_act._click_home);
        Battle.AnalyticLevelEnd(G_level_result._pauseQuit);
        GameSoundManager.instance.playSound("button");
        obj_setting.Node.Active = false;
        // A test level is left without counting a loss in the challenge.
        if (LevelManager.IsTest)
        {
            Battle.QuitBattle();
            return;
        }
        Challenge.Lose();
        Manager.addLosePlayerLevelScore();
        Leave(SdkConst.one_shoot_pause_exit);
    }

    void OnWin(EventArgsBase? args)
    {
        Close();
        Run(ShowWin());

        IEnumerator<Wait> ShowWin()
        {
            Confetti.Active = true;
            yield return Wait.Seconds(beforeComplete);
            CompletePanel.Active = true;
            yield return Wait.Seconds(completeTime);
            Leave(SdkConst.one_shoot_success);
        }
    }

    void OnLose(EventArgsBase? args)
    {
        Close();
        // Booked before the sign and not after it, so the loss stands even if the routine is
        // stopped midway.
        Challenge.Lose();
        Run(ShowLoss());

        IEnumerator<Wait> ShowLoss()
        {
            LosePanel.Active = true;
            yield return Wait.Seconds(loseTime);
            Leave(SdkConst.one_shoot_fail);
        }
    }

    /// <summary>It is decided: nothing can be taken back or left any more.</summary>
    void Close()
    {
        // Both become false: the settings box closes and the battle runs on, so that the ending is
        // not held up by a pause.
        obj_setting.Node.Active = Battle.IsPause = false;
        btn_pause.IsInteractable = false;
        Volley.EndUndo();
    }

    void Leave(string exit)
    {
        BattleExit.Leave(exit);
        UIManager.Ins.Hide(mUIKey, true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_battle_scene(G_level_type._g_one_shot, act, "");
}
