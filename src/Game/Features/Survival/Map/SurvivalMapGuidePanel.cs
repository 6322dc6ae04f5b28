/*
 * Darkens the survival map except for the button of its lock bubble, and points a hand at it.
 * Refresh waits for the bubble and then has Place fit the hole and the hand to the button, while
 * the end of loading starts the fade. A press in the hole hides the panel and is passed on to the
 * map's OnLockBtnClicked. The map's scrolling is off from OnEnable until OnDisable, so these two
 * must stay a pair.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows the player of the new survival mode the way to what opens the next level. The map can't be moved meanwhile.</summary>
[Box(UIKey.UI_SurvivalMapGuidePanel, address, ShowMask = false)]
public sealed class SurvivalMapGuidePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Survival/SurvivalMapGuidePanel.prefab";

    const float focusTime = 0.7f, widerHole = 100, veil = 0.596f;

    public SurvivalMapGuideMask m_mask = null!;
    public RectNode fingerObj = null!;

    /// <summary>Of the hand's group.</summary>
    public Fader m_cg = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new SurvivalMapGuidePanel { m_mask = new SurvivalMapGuideMask(), fingerObj = (RectNode)TipGuideHand.Build(150), m_cg = new Fader() };
        // The hand comes after the mask, so it is drawn over the dark.
        return Cover(panel, BoxOrder.Guide, new RectNode("Mask", panel.m_mask).Filling(), new RectNode("Hand", panel.m_cg).Filling().With(panel.fingerObj));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        m_mask.Resettled = Place;
    }

    protected override void OnEnable()
    {
        LetMapMove(false);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.FINISH_LOADING, StartAni);
    }

    protected override void OnDisable()
    {
        LetMapMove(true);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.FINISH_LOADING, StartAni);
    }

    static void LetMapMove(bool can)
    {
        // The map never clears Instance when it is destroyed, so a destroyed one has to be ruled
        // out here.
        if (SurvivalMapPanel.Instance is { IsDestroyed: false } map)
            map.m_vsr.m_switchPlayerOperate = can;
    }

    public override void Refresh() => Run(Point());

    IEnumerator<Wait> Point()
    {
        // The button pops up with its bubble.
        yield return Wait.Seconds(0.3f);
        Place();
    }

    void Place()
    {
        // With no living map, or with the bubble's button gone, there is nothing to point at, so
        // the guide closes itself.
        if (SurvivalMapPanel.Instance is not { IsDestroyed: false, m_guideTargetRect: { IsActive: true } target })
        {
            Hide(true);
            return;
        }
        m_mask.Reset(target, MaskType.OnlyClickArea, GoldGuideSpriteType.Type2);
        // First the world position puts the hand on the button's middle, then the shift moves it
        // 50 to the right and 50 down; the other way round, the shift would be overwritten.
        fingerObj.Position = target.WorldArea.Center;
        fingerObj.AnchoredPosition += new Vector2(50, -50);
    }

    /// <summary>The loading screen goes, and the dark closes in on the button.</summary>
    void StartAni(EventArgsBase? args)
    {
        m_mask.Color = m_mask.Color.WithAlpha(0.1f);
        m_mask.FadeTo(veil, focusTime);
        m_cg.Alpha = 0;
        // The hole starts 100 wider and closes to its true size in 0.7 seconds, as the dark
        // deepens; the hand then needs another 0.5, so it is fully visible after 1.2.
        Tween.Run(widerHole, 0, focusTime, wider => m_mask.ChangeOffset(new(wider)), this).Then(() => m_cg.FadeTo(1, 0.5f));
    }

    protected override void OnFrame()
    {
        // A target whose corners coincide is empty and takes no press. A mask of type All takes a
        // press anywhere.
        if (Input.WasPressed && (m_mask.CurrentMaskType == MaskType.All || m_mask is { InSide: true, targetMin: var min } && min != m_mask.targetMax))
            OnClickedSuccess();
    }

    void OnClickedSuccess()
    {
        Hide(true);
        SurvivalMapPanel.Instance!.OnLockBtnClicked();
    }
}
