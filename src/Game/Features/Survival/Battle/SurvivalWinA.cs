/*
 * Shows a win that pays in keys, with the amount taken from BattleManagerA and the video's portion
 * paid through SurvivalProgress. Around the base class's behaviour it reports the panel's creation
 * and end and the clicks on both buttons.
 */
using static BrickVolley.G_battle_win_scene_g_act;

namespace BrickVolley;

/// <summary>The cub is free: keys for the boxes on the map. The player has them at once, and sees them arrive there.</summary>
public sealed class SurvivalWinA : SurvivalReward
{
    protected override string TitleKey => SurvivalProgress.RescueKey;

    internal static SurvivalWinA Build() => Build(new SurvivalWinA(),
        Kit.Picture("Bricks/survival_key", 170), Kit.Picture("Survival/cub_cheer", 440), "ui_survival_won_cub");

    /// <summary>
    /// Replaces the base rule, which asks for an amount above 0, so the video button doesn't depend
    /// on Earned here.
    /// </summary>
    protected override bool OffersVideo => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        Report(_show);
    }

    protected override void OnDestroy() => Report(_hide);

    protected override int Earned => BattleManagerA.Instance.surivalLevelKeyNum;

    protected override void Give(int amount) => SurvivalProgress.PayKeys(amount);

    protected override void OnClickAdNormal()
    {
        Report(_click_rv);
        base.OnClickAdNormal();
    }

    public override void OnClickClaim()
    {
        Report(_click_claim);
        base.OnClickClaim();
    }

    /// <summary>
    /// The level sent is one below the player's current number, so 6 is reported as 5.
    /// </summary>
    static void Report(string act) =>
        AnalyticsCtrl.Instance.G_battle_win_scene(act, GameHelper.GetGameTypeEvent(), Player.CurSurvivalLevelNum - 1);
}
