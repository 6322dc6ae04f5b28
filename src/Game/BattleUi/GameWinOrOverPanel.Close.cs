/*
 * Makes the close button lead through the warnings that apply before the retry screen opens.
 * BeginCloseChain, called from Refresh, resets the count and shows the targets. Each press of
 * OnClickOpenRetry then shows the next page that is due, or hides the panel if none is left.
 */
using static BrickVolley.G_battle_revive_scene_g_act;

namespace BrickVolley;

/// <summary>Whoever gives up is first told what that costs, page by page.</summary>
public sealed partial class GameWinOrOverPanel
{
    /// <summary>The pages that were due already.</summary>
    int checktimes;

    public EventsLoss obj_EventReward_Loss = null!;
    public Node obj_easter = null!;
    public Label txt_easterCoin = null!;

    void BeginCloseChain()
    {
        checktimes = 0;
        ShowPage(targetContain);
    }

    public void OnClickOpenRetry()
    {
        Battle.AnalyticLevelEnd(G_level_result._giveUp);
        Acknowledge(_click_close);
        // Each check raises checktimes before it looks. If the first finds nothing, the count is
        // already 1 and the second runs within the same press; if neither has a page, that press
        // goes on to the retry screen.
        if (checktimes == 0 && checkEventsLoss() || checktimes == 1 && checkEasterLose())
            return;
        Node.Active = false;
        Control<LoseRetryControl>(UIKey.UI_LoseRetry).FromPanel = SdkConst.main_fail_retry;
        UIManager.Ins.Show(UIKey.UI_LoseRetry);
    }

    bool checkEventsLoss()
    {
        checktimes = 1;
        if (!obj_EventReward_Loss.Refresh())
            return false;
        ShowPage(obj_EventReward_Loss);
        return true;
    }

    bool checkEasterLose()
    {
        checktimes = 2;
        var carrots = Battle.GetCollectCount(WinConditonType.Carrot);
        if (!GameHelper.ActiveIsOpen || !GameHelper.Eastering || carrots <= 0)
            return false;
        txt_easterCoin.Text = carrots.ToString();
        ShowPage(obj_easter);
        return true;
    }

    void ShowPage(Node page)
    {
        foreach (var other in (Node[])[targetContain, obj_EventReward_Loss, obj_easter])
            other.Active = other == page;
    }
}
