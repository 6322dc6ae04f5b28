using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>What one sees on a canvas; drawn in the order of the tree.</summary>
public abstract class Graphic : Drawable
{
    /// <summary>Stops the pointer, so that nothing below gets it.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Not drawn, but still laid out and open to the pointer.</summary>
    public bool IsCulled { get; set; }

    protected override Rect? Bounds => RectNode.WorldArea;
}

/// <summary>
/// Beside a graphic: decides whether the pointer stays or falls through to what lies below. It is asked once for
/// each pointer and frame, before any click is told; also when something above it takes the pointer.
/// </summary>
public interface IPointerFilter
{
    bool Takes(Vector2 screenPoint, Camera? camera);
}

/// <summary>Something with a size of its own that layouts can ask for.</summary>
public interface ISized
{
    /// <param name="width">The width it will get, for heights that follow from it; infinite when free.</param>
    Vector2 PreferredSize(float width);
}
