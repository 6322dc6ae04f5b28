using static BrickVolley.G_guide_tips_g_act;

namespace BrickVolley;

/// <summary>The second level is closed until the player has come further on the main road: the way there is pointed out.</summary>
public sealed partial class SurvivalMapPanelA
{
    public GuideMask guideMask = null!;
    public RectNode finger = null!;

    /// <summary>Says what opens the level.</summary>
    public GuideBubble txt_guide_unlock = null!;

    void OnShowGuide(EventArgsBase? args)
    {
        if (args is not TEventArgs<RectNode> { Data: { IsActive: true } target })
            return;
        Tell(G_guide_tips_g_act._show);
        guideMask.TargetItem = target;
        guideMask.Node.Active = true;
        Scroll.m_ScrollRect.Enabled = false;
        PlaceGuide();
    }

    void PlaceGuide()
    {
        var hole = guideMask.TargetItem!.BoundsIn(guideMask.Node);
        finger.LocalPosition = new(hole.Center.X + 40, hole.Min.Y + 14);
        txt_guide_unlock.Say(LanUtil.getValue("ui_survival_rescue_opens", Player.CurSurvivalLevelNum, CurrentRow?.unlockLv ?? 0), hole);
    }

    /// <summary>When the player lacks stamina for the level, the map must answer again.</summary>
    void GuideResult(bool isInside)
    {
        Tell(isInside ? _valid_click : _invalid_click);
        if (isInside)
            HideGuide(isReported: false);
    }

    void HideGuide(bool isReported = true)
    {
        if (!guideMask.Node.Active)
            return;
        if (isReported)
            Tell(G_guide_tips_g_act._hide);
        guideMask.Node.Active = false;
        Scroll.m_ScrollRect.Enabled = true;
    }

    static void Tell(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, G_guide_tips_type._survival_unlock_next_lv, 0, "");
}
