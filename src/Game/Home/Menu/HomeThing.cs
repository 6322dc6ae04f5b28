namespace BrickVolley;

/// <summary>A tree or balloon in the landscape: it sways about its foot, hovers, or both.</summary>
public sealed class HomeThing : Component
{
    Vector2 rest;

    /// <summary>Degrees to each side.</summary>
    public float Sway;

    /// <summary>Units up and down.</summary>
    public float Hover;

    /// <summary>Seconds for there and back.</summary>
    public float Period = 4;

    /// <summary>Where in its period it begins, so that neighbours don't move as one.</summary>
    public float Phase;

    protected override void OnCreate() => rest = RectNode.AnchoredPosition;

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos((Clock.Now / Period + Phase) * MathF.Tau);
        Node.LocalAngle = Sway * sin;
        if (Hover != 0)
            RectNode.AnchoredPosition = rest + new Vector2(0, Hover * cos);
    }
}
