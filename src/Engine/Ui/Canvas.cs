namespace BrickVolley.Engine;

/// <summary>
/// The top of a screen: its rectangle fills the view, one unit being a hundredth of a world unit at 1080 × 1920.
/// All that lies below it is drawn together, at the canvas's place in the sorting.
/// </summary>
public sealed class Canvas : Component
{
    internal int LayerIndex;

    /// <summary>Who looks at it; none means the main camera.</summary>
    public Camera? Camera { get; set; }

    public string SortingLayer
    {
        get => SortingLayers.Names[LayerIndex];
        set => LayerIndex = SortingLayers.Of(value);
    }

    public int Order { get; set; }
}
