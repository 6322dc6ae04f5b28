/*
 * Leads the player through one step of the guide by darkening the page around a target taken from
 * GoldPassGuideCtrl. Refresh starts ShowStep, which waits a frame, takes hold of the target and
 * places mask, bubble and finger. With a target button the step ends on its click; without one,
 * OnFrame ends it when a press is released inside the hole. Done closes the box and tells the
 * guide, and LetGo gives back the button and the scroll area.
 */
using static BrickVolley.G_guide_tips_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One step of the way to the season's first reward: everything is dark but for what the player should touch.</summary>
[Box(UIKey.UI_Gold_Guide, address, ShowMask = false)]
public sealed class GoldGuidePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Guide/GoldGuidePanel.prefab";

    public GoldGuideMask m_mask = null!;
    public GuideBubble bubble = null!;
    public RectNode fingerObj = null!;

    /// <summary>Held as long as it is shown, whatever the guide goes on to.</summary>
    ScrollArea? locked;

    /// <summary>
    /// Null while the step is to end by a release inside the hole instead of a button's click.
    /// </summary>
    Button? awaited;

    static GoldPassGuideCtrl Guide => GoldPassGuideCtrl.Instance;

    [Template(address)]
    static Node Build()
    {
        var panel = new GoldGuidePanel { m_mask = new GoldGuideMask(), bubble = GuideBubble.Build(), fingerObj = (RectNode)TipGuideHand.Build(150) };
        return Cover(panel, BoxOrder.Guide, new RectNode("Mask", panel.m_mask).Filling(), panel.bubble.Hidden(), panel.fingerObj.Hidden());
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        m_mask.Resettled = Place;
        m_mask.clickResult = isInside =>
        {
            if (!isInside)
                Report(_invalid_click);
        };
    }

    protected override void OnDisable() => LetGo();

    public override void Refresh() => Run(ShowStep());

    protected override void OnFrame()
    {
        // The bubble is hidden until ShowStep has set the step up, so no release counts before
        // that.
        var isWaiting = awaited is null && bubble.IsActive;
        // The release may have opened the next page already, and so taken the target away.
        if (isWaiting && Input.WasReleased && m_mask.InSide)
            Done();
        else if (isWaiting && !Guide.m_targetRect.Alive() || awaited is { IsDestroyed: true })
            Hide(true);
    }

    IEnumerator<Wait> ShowStep()
    {
        yield return Wait.Frame;
        if (Guide.m_targetRect is not { IsDestroyed: false })
        {
            Hide(true);
            yield break;
        }
        // Refresh may come again while the last target is still held; without this, its handler
        // would stay and its list remain locked.
        LetGo();
        if (Guide.m_targetButton is { } button)
        {
            (awaited, locked) = (button, Guide.m_sr);
            // Added to the button's handlers, not put in their place, so the button still does its
            // own work. LetGo has to take it off again.
            button.Clicked += Done;
            if (locked is not null)
                locked.Enabled = false;
        }
        Report(_show);
        bubble.Node.Active = fingerObj.Active = true;
        Place();
    }

    void Place()
    {
        // The mask may call this after the target is gone; the last placing then stays until
        // OnFrame closes the box.
        if (Guide.m_targetRect is not { IsDestroyed: false } target)
            return;
        var isHome = Guide.currentGuideIndex == GuideStep.MenuEnter;
        m_mask.Reset(target, MaskType.OnlyClickArea, isHome ? GoldGuideSpriteType.Type1 : GoldGuideSpriteType.Type3);
        // Measured in the mask's coordinates, which the bubble and the finger share, so one
        // rectangle places both.
        var hole = target.BoundsIn(m_mask.Node);
        bubble.Say(LanUtil.getValue(isHome ? "tutorial_gold_pass_1" : "tutorial_gold_pass_7"), hole);
        fingerObj.LocalPosition = hole.Center + new Vector2(40, isHome ? -22 : -40);
    }

    void Done()
    {
        Report(_valid_click);
        // Hidden before the guide moves on, so that a next step shown in this same box would not
        // be closed again.
        Hide(true);
        Guide.StepDone();
    }

    void LetGo()
    {
        // Both fields end up null, so a second call, as from ShowStep after OnDisable, changes
        // nothing.
        if (awaited is not null)
            awaited.Clicked -= Done;
        if (locked is not null)
            locked.Enabled = true;
        (awaited, locked) = (null, null);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, G_guide_tips_type._main_gold_pass, 0, "");
}
