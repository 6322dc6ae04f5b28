namespace BrickVolley;

/// <summary>Lets the player touch one thing only. Letting go there ends the step of the tutorial.</summary>
public sealed class GuideMask : HoleMask
{
    bool wasPressedInside;

    /// <summary>What the hole follows.</summary>
    public RectNode? TargetItem;

    /// <summary>Off for hints that belong to no step.</summary>
    public bool IsGuideUp = true;

    /// <summary>Told on each release whether it was inside the hole.</summary>
    public Action<bool>? clickResult;

    private protected override Rect FindHole() => TargetItem is { IsActive: true } target ? target.BoundsIn(Node) : default;

    public override bool Takes(Vector2 screenPoint, Camera? camera)
    {
        if (!TargetItem.Alive() || !TargetItem.IsActive)
            return true;
        var isInside = TargetItem.Covers(screenPoint, camera);
        if (Input.WasPressed)
            wasPressedInside = isInside;
        if (!Input.WasReleased)
            return !isInside;
        clickResult?.Invoke(isInside);
        // A button that was pressed elsewhere doesn't answer, so its step isn't done either.
        if (isInside && IsGuideUp && (wasPressedInside || TargetItem.Get<Button>() is null))
            GuideUp();
        return !isInside;
    }

    public void GuideUp()
    {
        PlayerInfoManager.instance.GuideIdUp();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseGuide);
    }
}
