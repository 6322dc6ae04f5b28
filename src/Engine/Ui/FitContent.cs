namespace BrickVolley.Engine;

/// <summary>The node's size follows from what it shows: its text, or the children of its layout.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; init; } = true;

    /// <summary>A text that would be wider shrinks instead.</summary>
    public float MostWidth { get; init; } = float.PositiveInfinity;

    public bool Height { get; init; } = true;

    protected override void OnEnable() => Layouts.Changed(Node);
}
