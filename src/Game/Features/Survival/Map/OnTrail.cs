namespace BrickVolley;

/// <summary>On what has its place on a trail: shows its first child where the landscape shows that place, and as large.</summary>
sealed class OnTrail(TrailLandscape land) : Component
{
    RectNode Seen => (RectNode)Node[0];

    protected override void OnLateFrame()
    {
        land.Look();
        var (place, size) = land.See(RectNode.AnchoredPosition);
        (Seen.AnchoredPosition, Seen.Zoom) = (place - RectNode.AnchoredPosition, size);
    }
}
