namespace BrickVolley;

/// <summary>Shows something that isn't to be touched. After a moment, a tap anywhere ends the step.</summary>
public sealed class GuideMaskNoTouch : HoleMask
{
    /// <summary>What the hole follows.</summary>
    public RectNode? TargetItem;

    /// <summary>Seconds until a tap counts, so that nobody taps it away unseen.</summary>
    public float dalayTouchTime = 1;

    private protected override Rect FindHole() => TargetItem is { IsActive: true } target ? target.BoundsIn(Node) : default;

    protected override void OnFrame()
    {
        if (dalayTouchTime > 0)
            dalayTouchTime -= Clock.Delta;
    }

    public override bool Takes(Vector2 screenPoint, Camera? camera)
    {
        if (Input.Touches is [{ Phase: TouchPhase.Ended }, ..] && TargetItem is { IsActive: true } && dalayTouchTime <= 0)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseGuide);
        return true;
    }
}
