using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Where a sprite's pixels lie on the textures, and finer ones on their way.</summary>
sealed class Spot
{
    /// <summary>None until the first pixels are there.</summary>
    internal Page? Page;

    /// <summary>The picture's lower left corner on the page, and the way from there to the upper right one.</summary>
    internal Vector2 Origin, Extent;

    internal int PixelWidth;

    /// <summary>How much larger than its own size it has been shown.</summary>
    internal float Stretch = 1;

    /// <summary>The atlas's generation that the pixels, or those on their way, were made for.</summary>
    internal int Generation;

    internal Task<Pixels>? Coming;

    /// <summary>The picture can't be read; that was logged, and it is not tried again.</summary>
    internal bool IsBroken;

    /// <param name="area">On the page, from 0 to 1 and top to bottom.</param>
    internal void Lie(Page page, Rect area)
    {
        Page = page;
        Origin = new Vector2(area.Min.X, area.Max.Y);
        Extent = new Vector2(area.Width, -area.Height);
    }
}
