namespace BrickVolley;

/// <summary>Darkens what lies below the boxes, gently; the mask itself comes and goes at once.</summary>
sealed class MaskShade : Component
{
    const float seconds = 0.14f;

    static readonly Color color = Color.Hex("#120C2E").WithAlpha(0.72f);

    public required Node Mask;

    float share;

    protected override void OnLateFrame()
    {
        var step = Clock.UnscaledDelta / seconds;
        share = Math.Clamp(share + (Mask.LocalPosition == default ? step : -step), 0, 1);
        Get<PlainFill>()!.Color = color with { A = color.A * share };
    }
}
