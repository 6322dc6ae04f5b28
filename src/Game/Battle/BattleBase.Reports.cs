/*
 * Sends the start and end of levels to analytics, and settles once which campaign the player
 * belongs to. RecordFirstResult sends its loading event only if RecordCampaign has just stored the
 * campaign, so later battles pass through without effect.
 */
namespace BrickVolley;

/// <summary>What the makers learn of a battle.</summary>
public abstract partial class BattleBase
{
    const int loadingStepFirstResult = 16;

    /// <summary>The first battle that ends tells through which campaign the player came.</summary>
    protected virtual void RecordFirstResult()
    {
        if (RecordCampaign())
            AnalyticsCtrl.Instance.G_loading_event(loadingStepFirstResult);
    }

    /// <summary>False when it was known already.</summary>
    public static bool RecordCampaign()
    {
        // Anything but None means an earlier call has settled it, which also keeps the starting
        // coins below from being paid twice.
        if (Player.Compaign != E_Compaign.None)
            return false;
        var players = PlayerInfoManager.instance;
        // Without a living SDKManager the player counts as Normal.
        players.SetCompaign(SDKManager.Instance.Alive() ? (E_Compaign)SDKManager.Instance.AdsMgr.getCompaignType() : E_Compaign.Normal);
        if (Player.Compaign == E_Compaign.Purchase)
            GameStart.SetPurchaseCfg();
        if (LevelManager.Instance.GetLevelNum() == 1 && players.GetUserCfg() is { } campaign)
            players.AddDiamond(campaign.initCoin);
        return true;
    }

    /// <summary>
    /// Each kind of battle supplies its own, and both level events carry it.
    /// </summary>
    protected abstract string LevelType { get; }

    /// <summary>
    /// Begin calls this, so a retry sends another start.
    /// </summary>
    protected void AnalyticLevelStart() =>
        AnalyticsCtrl.Instance.G_level_start(LevelType, LevelManager.Instance.GetLevelNum(), GlobalValue.levelway);

    public void AnalyticLevelEnd(string result) =>
        AnalyticsCtrl.Instance.G_level_end(LevelType, LevelManager.Instance.GetLevelNum(), GlobalValue.levelway, result);
}
