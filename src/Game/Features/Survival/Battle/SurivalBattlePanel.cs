/*
 * Lays out and updates the page around the rabbit's burrow, with the rounds left and the reward
 * collected. Build creates the labels, the pause button and the win and lose panels. Refresh fills
 * both counters and begins play at once, and from then on two events keep them current. The
 * numbers are read from the running BattleManager each time, so the page holds no count of its
 * own.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Around the burrow of the rabbit: the rounds that are left, and the diamonds in the gold box.</summary>
[Page(UIKey.UI_SURIVAL_BATTLEPAGE, address)]
public sealed class SurivalBattlePanel : SurvivalHud
{
    const string address = "Assets/Prefabs/UI/Survival/SurivalBattlePage.prefab";

    static readonly TextStyle earth = new("white_earth") { OutlineColor = Color.Hex("#47203A"), OutlineWidth = 0.11f, Lip = 0.05f };

    public Label txt_RoundNum = null!;
    public Label txt_rewardNum = null!;

    /// <summary>"calm", or "last" while only one round is left.</summary>
    public Animator Rounds = null!;

    protected override string Guide => UIKey.UI_SurGuide;

    protected override IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        .. base.Handlers,
        (OZKEvent.EventType.UI_COLLECT_SURIVAL_KEY, ShowReward),
        (OZKEvent.EventType.UI_Survival_Step, OnTipStep),
    ];

    /// <summary>
    /// Null when no battle runs or when the running one is of another kind; the counters then show
    /// 0 rounds and a bare "x".
    /// </summary>
    static BattleManager? Burrow => BattleBase.Running as BattleManager;

    [Template(address)]
    static Node Build()
    {
        var hud = new SurivalBattlePanel { WinPanel = SurvivalWin.Build(), LosePanel = SurvivalOver.Build() };
        hud.txt_RoundNum = Text(136, 240, earth);
        hud.txt_rewardNum = Text(60, 140, earth);
        var words = Words("ui_survival_rounds", 40, 420, TextStyle.Plain);
        words.Color = Color.Hex("#FFE9C4");
        // "calm" sets size and colour back to plain, which undoes whatever moment of the looping
        // "last" it interrupts. "last" swells to 1.18 at 0.18 seconds, is back by 0.45 and rests
        // until 0.9, tinted red throughout.
        hud.Rounds = new Animator(new Animation("calm", 0).Zoom("", Ease.Linear, (0, 1)).Tint("", Ease.Linear, (0, Color.White)),
            new Animation("last", 0.9f).Zoom("", Ease.InOutSine, (0, 1), (0.18f, 1.18f), (0.45f, 1), (0.9f, 1))
                .Tint("", Ease.Linear, (0, Color.Hex("#FF7482"))).Loop());
        // Sits on the number's own node, so the words beneath it do not pulse along.
        hud.txt_RoundNum.Node.Add(hud.Rounds);
        var pill = CounterGround(254, 116, earth.OutlineColor.WithAlpha(0.6f))
            .With(Row(6, Picture("Ui/icon_diamond", 92), hud.txt_rewardNum.Hugging()).At(Align.Center));
        var top = FieldBars.Band("TopWiget", isAbove: true,
            PauseButton(hud, Plate("Ui/button_small_blue", 124, 124)).At(Align.Left, 30, 36),
            hud.txt_RoundNum.At(Align.Center, 0, 50), words.At(Align.Center, 0, -32),
            pill.At(Align.Right, -26, 30));
        return Build(hud, top);
    }

    /// <summary>
    /// The level must be listed as having a guide and must not yet be among those that
    /// GuideSurvivalPanel has remembered.
    /// </summary>
    protected override bool CheckSurGuide() =>
        GameSetting.mSurvivalGuideLvs.Contains(LevelManager.LevelNumberToLoad) && !Settings.SurvivalGuides.Contains(LevelManager.LevelNumberToLoad);

    public override void Refresh()
    {
        base.Refresh();
        ShowRounds();
        ShowReward(null);
        // Comes last, when both counters are filled. No opening plate delays it here, unlike in
        // SurivalBattlePanelA.
        BeginPlay();
    }

    void ShowRounds()
    {
        var left = Burrow?.GetRound() ?? 0;
        txt_RoundNum.Text = left.ToString();
        // Only exactly one round left gives the warning; 0 is shown calmly, which also covers a
        // missing battle.
        Rounds.Play(left == 1 ? "last" : "calm");
    }

    void ShowReward(EventArgsBase? args) => txt_rewardNum.Text = "x" + Burrow?.surivalLevelRewardNum;

    void OnTipStep(EventArgsBase? args)
    {
        // The event must carry a number. It decides about the tip alone, while ShowRounds asks the
        // battle for the count to display.
        if (args is not TEventArgs<int> left)
            return;
        if (left.Data == 1)
            UIManager.Ins.ShowUpTip(Node[0], LanUtil.getValue("adventure_text_steps"), new(0, 480));
        ShowRounds();
    }

    protected override void Leave()
    {
        // No box is opened from here: the origin is noted and the battle is left straight away.
        Control<SurivalLoseAndRetryControl>(UIKey.UI_SURIVAL_LOSE_AND_RETRY).FromPanel = SdkConst.challenge_pause_retry;
        BattleExit.Leave(SdkConst.challenge_pause_exit);
    }
}
