/*
 * Drives the page around the cub's pit. Refresh writes level and keys, applies the level's theme
 * and then shows the plate with the goal. While the plate is up, showTarfx lets its keys fly to
 * the counter, and CloseTargetPanel, called when the clip has run its length, hides it and begins
 * play. Afterwards each key event updates the counter. Leaving does not end the battle here but
 * opens SurivalLoseRetryPanelA, which decides.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Around the cub in its pit. Each try opens with a plate that names the goal; its keys fly to their counter.</summary>
[Page(UIKey.UI_SurivalBattlePageA, address)]
public sealed partial class SurivalBattlePanelA : SurvivalHud
{
    const string address = "Assets/Prefabs/UI/Survival/SurivalBattlePageA.prefab";
    const string targetAnimation = "UI_BattlePage_TargetBg_Anim";
    /// <summary>
    /// The keys leave at 2.1 seconds and fly for 0.7, so they land at 2.8, shortly before the plate
    /// is closed at 3. Their sum should stay below bannerTime, or play begins before the counter is
    /// awake.
    /// </summary>
    const float keysLeave = 2.1f, keysFly = 0.7f, bannerTime = 3;

    /// <summary>Levels with a guide.</summary>
    const int guidedLevels = 2;

    /// <summary>"x2"</summary>
    public Label txt_rewardNum = null!;

    public Label txt_level = null!;
    public Label txt_rewardTitle = null!;
    public Label txt_savetheRabbit = null!;

    /// <summary>Its pieces lie side by side, since some windows are wider.</summary>
    public Image[] img_topbg = [];

    public PlainFill AboveTop = null!;
    public Image img_tarbg = null!;
    public Image img_goalbg = null!;
    public Image img_pausebg = null!;
    public Image img_counterbg = null!;

    /// <summary>Behind the pause box, by theme.</summary>
    public Node[] pausebgs = [];

    public Node NormalTagetPanel = null!;
    public Animator NormalTarAni = null!;
    public Label txt_TarTitle = null!;
    public Label txt_Tar_rewardNum = null!;

    /// <summary>On the counter, where the keys of the plate arrive.</summary>
    public Animator tar_ani = null!;

    /// <summary>On the counter, when a key of the field arrives.</summary>
    public Animator CollectAniator = null!;

    protected override string Guide => UIKey.UI_GuideSurvivalPanelA;

    protected override IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
        [.. base.Handlers, (OZKEvent.EventType.UI_COLLECT_SURIVAL_KEY, OnCollectKey)];

    /// <summary>
    /// Is 0 when no battle runs or when it is of another kind, so the counter then reads "x0".
    /// </summary>
    static int Keys => (BattleBase.Running as BattleManagerA)?.surivalLevelKeyNum ?? 0;

    /// <summary>
    /// SurvivalGuideStep holds the level whose guide was last seen. With 1 stored, level 1 has no
    /// guide any more, level 2 still has one, and level 3 lies beyond guidedLevels.
    /// </summary>
    protected override bool CheckSurGuide() =>
        LevelManager.LevelNumberToLoad <= guidedLevels && Settings.SurvivalGuideStep < LevelManager.LevelNumberToLoad;

    public override void Refresh()
    {
        base.Refresh();
        txt_level.Text = LanUtil.getValue(SurvivalProgress.RescueKey, Level);
        ShowKeys();
        // Copies what ShowKeys has just written, so it has to follow that call for plate and
        // counter to agree.
        txt_Tar_rewardNum.Text = txt_rewardNum.Text;
        setbgs();
        showRewardPanel();
    }

    void ShowKeys() => txt_rewardNum.Text = "x" + Keys;

    void setbgs()
    {
        // Without a row or valid rewards, titles and theme stay as they are; this also guards the
        // access to rewards[1] below.
        if (DataHelper.GetChallengeAVO(Level) is not { } row || !DataHelper.IsValidRewards(row.rewards))
            return;
        // The first-try title appears while the battle's keys equal the full amount in the row;
        // with any other count it is the plain reward title.
        txt_rewardTitle.Text = txt_TarTitle.Text =
            LanUtil.getValue(Keys == row.rewards[1] ? "adventure_text_first_try" : "adventure_text_level_reward");
        for (var i = 0; i < pausebgs.Length; i++)
            pausebgs[i].Active = row.theme == i + 1;
        // Themes count from 1 and the list from 0. A number outside the list gives null and the
        // present look is kept.
        if (SurvivalTheme.All.ElementAtOrDefault(row.theme - 1) is { } theme)
            Dress(theme);
    }

    void Dress(SurvivalTheme theme)
    {
        foreach (var beam in img_topbg)
            SpriteHelper.SetImage(beam, theme.Beam, mUIKey, true);
        AboveTop.Color = theme.Sky;
        img_counterbg.Color = theme.Counter;
        foreach (var plate in (Image[])[img_tarbg, img_goalbg])
            SpriteHelper.SetImage(plate, theme.Plate, mUIKey, false);
        // The undo and recycle buttons belong to Volley, but they are painted here so that they
        // match the pause button.
        foreach (var button in (Image[])[Volley.img_undobg!, Volley.img_recylebg!, img_pausebg])
            SpriteHelper.SetImage(button, theme.Button, mUIKey, false);
        foreach (var letters in (Label[])[txt_level, txt_rewardNum, txt_Tar_rewardNum, Volley.txt_withdrawnCost])
            letters.Style = theme.Letters;
        txt_rewardTitle.Color = theme.Caption;
        txt_savetheRabbit.Color = txt_TarTitle.Color = theme.Goal;
    }

    void showRewardPanel()
    {
        // Asleep until the keys are there.
        tar_ani.Play("wait");
        NormalTagetPanel.Active = true;
        NormalTarAni.SetTrigger("key");
        Run(showTarfx());
        // Takes the time from the clip itself, so closing follows the animation if bannerTime
        // changes.
        CallLater(nameof(CloseTargetPanel), GameHelper.GetClipLength(NormalTarAni, targetAnimation));
    }

    IEnumerator<Wait> showTarfx()
    {
        yield return Wait.Seconds(keysLeave);
        GameSoundManager.instance.playSound("sound_star_fly");
        // Read after the wait, when the board hangs still. At the start of the clip the keys would
        // still be far above, and the trails would begin there.
        var start = NormalTarAni.Node.Child("Board/Keys")!.Position;
        // No wait lies between the keys, so they set out together. With 0 keys none flies, but the
        // counter still wakes up below.
        for (var key = 0; key < Keys; key++)
            GameEffectManager.instance.PlayTrailEffect(Art("Bricks/survival_key"), start, keysFly, counter: CollectTrail.KeyCounter);
        yield return Wait.Seconds(keysFly);
        tar_ani.SetTrigger("active");
    }

    /// <summary>
    /// Play begins here and not in Refresh, so that the battle waits for the plate to go.
    /// </summary>
    void CloseTargetPanel()
    {
        NormalTagetPanel.Active = false;
        BeginPlay();
    }

    void OnCollectKey(EventArgsBase? args)
    {
        ShowKeys();
        CollectAniator.SetTrigger("active");
    }

    /// <summary>Once the water runs off, one only watches.</summary>
    protected override bool CanPause => base.CanPause && World.Find<WaterTrap>() is not { hasWaterDown: true };

    protected override void OnWin(EventArgsBase? args)
    {
        // The retry box may be open when the win arrives; it is put away before the base class
        // handles the win.
        UIManager.Ins.Hide(UIKey.UI_SurivalLoseRetryA, true);
        base.OnWin(args);
    }

    /// <summary>
    /// The warning about losing keys depends on the running battle; with none, or one of another
    /// kind, the base text is used.
    /// </summary>
    protected override string QuitKey =>
        BattleBase.Running is BattleManagerA { LosesKeyByLeaving: true } ? "ui_survival_quit_keys_text" : base.QuitKey;

    /// <summary>The box decides whether to play again or to go.</summary>
    protected override void Leave()
    {
        // Gives the pause as origin, so the box will treat the exit or the retry as a quit and not
        // as a loss.
        SurivalLoseRetryPanelA.Open(SdkConst.challenge_pause_retry);
        Battle.recycleWarning();
    }
}
