namespace BrickVolley;

/// <summary>On what has its place on a trail: shows its first child where the landscape shows that place, and as large.</summary>
sealed class OnTrail(TrailLandscape land) : Component
{
    /// <summary>Of what the haze hides.</summary>
    const float smallest = 0.3f;

    RectNode Seen => (RectNode)Node[0];

    protected override void OnLateFrame() => Place();

    internal void Place()
    {
        land.Look();
        var here = land.Node.ToLocal(Node.Position);
        var (place, size) = land.See(here);
        (Seen.AnchoredPosition, Seen.Zoom) = (place - here, size);
        if (Seen.Get<Fader>() is { } haze)
            haze.Alpha = Math.Clamp((size - smallest) * 10, 0, 1);
    }
}
