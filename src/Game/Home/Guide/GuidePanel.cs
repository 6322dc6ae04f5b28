/*
 * Runs one step of the tutorial. Refresh starts refreshEnu, which takes the step from GuidControl,
 * finds its target by name, gives it to the mask and lets Place set bubble and finger. From then
 * on OnFrame watches the target. A step ends in one of two ways: GuideMask raises the player's
 * GuideId and sends UI_CloseGuide, which Close answers, or Skip raises the id itself. Both for the
 * same step would pass over the next one.
 */
using static BrickVolley.G_guide_tips_g_act;
using static BrickVolley.G_guide_tips_type;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// One step of the tutorial: everything is dark but for what the player should touch, and a hand shows it. When that
/// isn't there, or goes away, the step counts as done.
/// </summary>
[Box(UIKey.UI_Guide, address, ShowMask = false)]
public sealed class GuidePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Guide/GuidePanel.prefab";

    /// <summary>By their steps' numbers.</summary>
    static readonly string[] reports =
        ["", "", _hammer_select, _hammer_use, _boxing_glove_select, _boxing_glove_use, _add_ball_use, _rocket_use];

    /// <summary>Seconds that the target may be outside the screen; bars slide in and out.</summary>
    const float patience = 1;

    GuidControl? _control;
    Node? target;
    GuideVO? shownStep;
    /// <summary>
    /// Seconds in a row that the target has been outside the mask's area; one frame inside sets it
    /// back to 0.
    /// </summary>
    float unseen;

    public GuideMask Mask = null!;
    public GuideBubble bubble = null!;
    public RectNode finger = null!;

    /// <summary>Lies over the brick that the step is about.</summary>
    public RectNode mtar = null!;

    static int GuideId => Player.GuideId;

    [Template(address)]
    static Node Build()
    {
        var panel = new GuidePanel { Mask = new GuideMask(), bubble = GuideBubble.Build(), finger = (RectNode)TipGuideHand.Build(150) };
        return Cover(panel, BoxOrder.Guide,
            new RectNode("Mask", panel.Mask).Filling(),
            panel.mtar = new RectNode("Target"),
            panel.bubble.Hidden(), panel.finger.Hidden());
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // The mask calls this shortly after a resize, so that bubble, finger and the cover over a
        // brick move along with the hole.
        Mask.Resettled = Place;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseGuide, Close);
    }

    protected override void OnEnable() => Mask.clickResult += ClickResult;

    /// <summary>
    /// Paired with OnEnable; otherwise each new showing would add another report per release.
    /// </summary>
    protected override void OnDisable() => Mask.clickResult -= ClickResult;

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseGuide, Close);

    public override void Refresh()
    {
        _control ??= Control<GuidControl>();
        Run(refreshEnu());
    }

    protected override void OnFrame()
    {
        // The mask's TargetItem is set before target, so below this line it isn't null.
        if (target is null)
            return;
        unseen = Mask.RectNode.Area.Overlaps(Mask.TargetItem!.BoundsIn(Mask.Node)) ? 0 : unseen + Clock.Delta;
        if (!IsThere(target) || unseen > patience)
            Skip();
    }

    IEnumerator<Wait> refreshEnu()
    {
        // The target is looked up only at the end of the frame, so nodes that come up during it
        // can still be found.
        yield return Wait.FrameEnd;
        if (_control!.GuideData is null)
            _control.Init();
        // Each test needs the one before: a step for this id, a node with its name, and that node
        // active and, if a brick, not dead. Failing any of them skips the step.
        if (_control.GuideData is not { } step || World.Find(step.tarName) is not { } found || !IsThere(found))
        {
            Skip();
            yield break;
        }
        Report(_show, GuideId);
        Mask.ChangeSprite((GoldGuideSpriteType)step.imageIndex);
        // The mask can only follow a RectNode. A brick of the field isn't one, so mtar takes its
        // place and CoverBrick lays it over the brick.
        if (found is RectNode button)
            Mask.TargetItem = button;
        else
            Mask.TargetItem = mtar;
        (target, shownStep) = (found, step);
        Place();
    }

    void Place()
    {
        if (!target.Alive() || shownStep is not { } step)
            return;
        // Must come before Point, which measures the hole from mtar.
        if (target.Get<BrickBase>() is { } brick)
            CoverBrick(brick, step.tarW > 0);
        Point(Mask.TargetItem!, step);
    }

    /// <summary>Something of a screen, or a brick that still stands.</summary>
    static bool IsThere(Node node) => node.Alive() && node.IsActive && (node is RectNode || node.Get<BrickBase>() is { isDie: false });

    /// <param name="withRow">From wall to wall.</param>
    void CoverBrick(BrickBase brick, bool withRow)
    {
        var field = Camera.Main!;
        var corner = brick.Node.Position;
        // The centre lies halfway between the brick's two corners: with a corner at 2 and the
        // centre at 3, the far end is 2 * 3 - 2 = 4.
        var end = 2 * brick.CenterPos() - corner;
        // Only the sides move out to the field's edges; the height stays that of the brick.
        if (withRow)
            (corner.X, end.X) = (LevelManager.Instance.BattleRect.x, LevelManager.Instance.BattleRect.x + LevelManager.Instance.BattleRect.w);
        (corner, end) = (ToScreens(corner), ToScreens(end));
        mtar.Size = end - corner;
        mtar.LocalPosition = (corner + end) / 2;

        // Goes from the field through the main camera to the screen, then through the UI camera
        // into the space of mtar's parent, as field and UI have different cameras.
        Vector2 ToScreens(Vector2 place) => mtar.Parent!.ToLocal(UIManager.Ins.UICamera!.ToWorld(field.ToScreen(place)));
    }

    void Point(RectNode at, GuideVO step)
    {
        var hole = at.BoundsIn(Mask.Node);
        if (step.infos != "")
        {
            bubble.Node.Active = true;
            bubble.Say(LanUtil.getValue(step.infos), hole, step.posx);
        }
        finger.Active = step.showFinger;
        // In a step with words, posx has already moved the bubble's text aside, so the finger
        // stays at the hole's centre. Without words, posx and posy move the finger.
        var place = hole.Center + (step.infos == "" ? new Vector2(step.posx, step.posy) : default);
        // From the left, since a booster has its number or "Free" at the right.
        var isBooster = at.Get<PropButton>() is not null;
        finger.LocalScale = new(isBooster ? -1 : 1, 1);
        TipGuideHand.Point(finger, isBooster ? place - new Vector2(30, 0) : place);
    }

    void Skip()
    {
        // GuideMask hasn't raised the id in this case, so it happens here. No event is sent, so
        // Close doesn't run and no hide is reported.
        Manager.GuideIdUp();
        Hide(true);
    }

    public override void Hide(bool isDestroy = false)
    {
        // Ends the watching in OnFrame, which could otherwise skip a further step after the box is
        // closed, and makes a late Place do nothing.
        target = null;
        base.Hide(isDestroy);
    }

    void ClickResult(bool isInside) => Report(isInside ? _valid_click : _invalid_click, GuideId);

    /// <summary>By now the next step is due.</summary>
    void Close(EventArgsBase? args)
    {
        // GuideMask raises the id before it sends the event. If the id is now 4, the step that was
        // shown is 3, reported as _hammer_use.
        Report(_hide, GuideId - 1);
        Hide(true);
    }

    static void Report(string act, int step)
    {
        // Steps 0 and 1 have an empty name, and a number beyond the list gives null; neither is
        // reported.
        if (reports.ElementAtOrDefault(step) is { Length: > 0 } type)
            AnalyticsCtrl.Instance.G_guide_tips(act, type, 0, "");
    }
}
