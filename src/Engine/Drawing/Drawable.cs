namespace BrickVolley.Engine;

/// <summary>
/// A component that one sees. Pictures are drawn by sorting layer, then by order, then as they stand in the tree.
/// </summary>
public abstract class Drawable : Component
{
    internal int LayerIndex;

    public string SortingLayer
    {
        get => SortingLayers.Names[LayerIndex];
        set => LayerIndex = SortingLayers.Of(value);
    }

    public int Order { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Brightening from 0 to 1, for flashes.</summary>
    public float Glow { get; set; }

    /// <summary>In the world's space, to leave out what nobody sees; null when it isn't known.</summary>
    protected virtual Rect? Bounds => null;

    /// <param name="tint"><see cref="Color"/> with the fading of the groups above.</param>
    protected abstract void Draw(Painter painter, Color tint);
}
