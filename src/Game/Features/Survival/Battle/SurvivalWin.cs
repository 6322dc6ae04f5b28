/*
 * Shows a win that pays in diamonds: the amount comes from BattleManager, and the video's portion
 * goes to the player through AddDiamond.
 */
namespace BrickVolley;

/// <summary>The rabbit has its box: diamonds, for the first win of each level.</summary>
public sealed class SurvivalWin : SurvivalReward
{
    protected override string TitleKey => SurvivalProgress.TripKey;

    const float giftSize = 170;

    /// <summary>What the reward looks like.</summary>
    public OneShotBoxOfGift gift = null!;

    internal static SurvivalWin Build()
    {
        var panel = new SurvivalWin { gift = OneShotBoxOfGift.Build(UIKey.UI_SURIVAL_BATTLEPAGE, giftSize) };
        return Build(panel, panel.gift.Node, Kit.Picture("Bricks/rabbit", 440), "ui_survival_won_rabbit");
    }

    public override void Refresh()
    {
        base.Refresh();
        // The picture depends on the level being played, so it is looked up at each Refresh and
        // not when the panel is built.
        var goods = UIManager.Ins.Control<SurvivalMapControl>(UIKey.UI_SurvivalMap).GetGoodsIdByLevel(LevelManager.Instance.GetLevelNum());
        gift.RefreshUI(DataHelper.GetResVO(goods));
    }

    protected override int Earned => BattleManager.Instance.surivalLevelRewardNum;

    protected override void Give(int amount) => PlayerInfoManager.instance.AddDiamond(amount);
}
