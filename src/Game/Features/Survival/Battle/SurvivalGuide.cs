using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// Shows what is new in a survival level before the battle begins: everything is dark but for one thing, and a tap anywhere
/// leads on.
/// </summary>
public abstract class SurvivalGuide : UIBase
{
    /// <summary>Until the battle answers, so that the last tap doesn't aim.</summary>
    const float endTime = 0.3f;

    /// <summary>Seconds in which taps don't count yet.</summary>
    const float readingTime = 1;

    static readonly Vector2 outOfSight = new(10000);

    /// <param name="Target">The brick's name, which ends with its cell.</param>
    /// <param name="Words">The key of what is said about it.</param>
    protected record Step(string Target, string Words);

    /// <summary>The next one to be shown.</summary>
    int step;

    public GuideMaskNoTouch Mask = null!;
    public GuideBubble bubble = null!;
    public RectNode finger = null!;

    /// <summary>Says that a tap leads on.</summary>
    public Node tip = null!;

    /// <summary>Lies over the thing that is shown.</summary>
    public RectNode mtar = null!;

    /// <summary>What the level being played has to show.</summary>
    protected abstract Step[] Steps { get; }

    /// <summary>A step begins.</summary>
    /// <param name="isLast">With this one the player has seen all.</param>
    protected abstract void Remember(bool isLast);

    /// <summary>What must be seen together with it to understand it.</summary>
    protected virtual IEnumerable<BrickBase> ShownWith(BrickBase brick) => [];

    /// <summary>Where the hand points.</summary>
    protected virtual Vector2 PlaceOf(BrickBase brick) => brick.CenterPos();

    protected static Node Build(SurvivalGuide panel)
    {
        (panel.Mask, panel.bubble, panel.finger) = (new GuideMaskNoTouch(), GuideBubble.Build(), (RectNode)TipGuideHand.Build(150));
        var words = Words("ui_item-received_text_tap-to-continue", 50, 800);
        words.Node.Add(new Animator(new Animation("blink", 1.6f).Fade("", Ease.InOutSine, (0, 0), (0.9f, 0), (1.25f, 1), (1.6f, 1)).Then("wait"),
            new Animation("wait", 1.2f).Fade("", Ease.InOutSine, (0, 1), (0.6f, 0.45f), (1.2f, 1)).Loop()));
        return Cover(panel, BoxOrder.Guide, new RectNode("Mask", panel.Mask).Filling(), panel.mtar = new RectNode("Target"),
            panel.bubble, panel.finger, panel.tip = words.At(Align.Lower, 0, 100).Node);
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseGuide, Close);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseGuide, Close);

    public override void Refresh() => Run(refreshEnu());

    IEnumerator<Wait> refreshEnu()
    {
        Mask.dalayTouchTime = readingTime;
        bubble.Node.Position = finger.Position = outOfSight;
        yield return Wait.FrameEnd;
        // What isn't there can't be shown, and must not keep the player from playing.
        while (step < Steps.Length && World.Find(Steps[step].Target)?.Get<BrickBase>() is null)
            step++;
        if (step >= Steps.Length)
        {
            Remember(isLast: true);
            End();
            yield break;
        }
        var (brick, words) = (World.Find(Steps[step].Target)!.Need<BrickBase>(), Steps[step].Words);
        // It pops up anew.
        bubble.Node.Active = false;
        bubble.Node.Active = true;
        Mask.Resettled = () => InitGuideUI(brick, words);
        Mask.Resettled();
        step++;
        Remember(isLast: step == Steps.Length);
    }

    void InitGuideUI(BrickBase brick, string words)
    {
        var shown = AreaOf(brick);
        foreach (var other in ShownWith(brick))
            shown = shown.Join(AreaOf(other));
        mtar.Size = shown.Size;
        mtar.LocalPosition = shown.Center;
        Mask.TargetItem = mtar;
        bubble.Say(LanUtil.getValue(words), shown);
        finger.LocalPosition = ToScreens(PlaceOf(brick));

        Rect AreaOf(BrickBase one) => new(ToScreens(one.Node.Position), ToScreens(2 * one.CenterPos() - one.Node.Position));

        Vector2 ToScreens(Vector2 place) => mtar.Parent!.ToLocal(BattleBase.Running!.OnScreens(place));
    }

    /// <summary>The player has seen it.</summary>
    protected virtual void Close(EventArgsBase? args)
    {
        if (step < Steps.Length)
            Refresh();
        else
            End();
    }

    void End()
    {
        if (!Mask.Node.Active)
            return;
        foreach (var node in (Node[])[Mask, bubble, finger, tip])
            node.Active = false;
        Run(DelayEndSurGuide());
    }

    IEnumerator<Wait> DelayEndSurGuide()
    {
        yield return Wait.Seconds(endTime);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.END_SUR_GUIDE);
        Hide(true);
    }
}
