namespace BrickVolley;

/// <summary>Drifts across the sky and comes in again on the other side.</summary>
public sealed class Drifting : Component
{
    /// <summary>Units a second.</summary>
    public float Speed;

    /// <summary>How far from the middle it turns round.</summary>
    public float Reach = 700;

    protected override void OnFrame()
    {
        var at = RectNode.AnchoredPosition;
        at.X += Speed * Clock.Delta;
        if (at.X > Reach)
            at.X -= 2 * Reach;
        RectNode.AnchoredPosition = at;
    }
}
