namespace BrickVolley.Engine;

/// <summary>
/// A component that one sees. Pictures are drawn by sorting layer, then by order, then as they stand in the tree.
/// Below a canvas they belong to it, in the order of the tree, unless they are given a layer of their own.
/// </summary>
public abstract class Drawable : Component
{
    internal const int NoLayer = -1;

    internal int LayerIndex = NoLayer;

    public string SortingLayer
    {
        get => SortingLayers.Names[Math.Max(LayerIndex, 0)];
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

    internal Rect? CallBounds() => Bounds;

    internal void CallDraw(Painter painter, Color tint) => Draw(painter, tint);
}
