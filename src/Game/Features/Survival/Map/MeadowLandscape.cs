/*
 * Draws the sky behind the trail in layers: first the colours from the horizon up, then the sun at
 * a fixed place over the horizon, then drifting clouds that may pass before it.
 */
namespace BrickVolley;

/// <summary>Meadows and fields on a summer's day.</summary>
sealed class MeadowLandscape : TrailLandscape
{
    const int clouds = 7;

    static readonly Color below = Color.Hex("#DDF8FF"), above = Color.Hex("#4FB7F5");

    internal Sprite Sun = null!, Cloud = null!;

    protected override void DrawSky(Painter painter, Rect seen, float foot, Color tint)
    {
        DrawSky(painter, seen, foot - Swell, foot + 900, below, above, tint);
        painter.Quad(Sun, Node.WorldMatrix, Rect.Around(new(-300, foot + 400), Sun.Size), Painter.Whole, tint);
        for (var i = 0; i < clouds; i++)
        {
            // The remainder sends a cloud back to the left after it has passed the right edge by
            // 200. Clouds 1 and 2 start at 0.618 and 0.236.
            var drift = (i * 0.618034f + Clock.Now * 0.004f) % 1;
            var place = new Vector2(float.Lerp(seen.Min.X - 200, seen.Max.X + 200, drift), foot + 190 + 330 * (i * 0.7548777f % 1));
            painter.Quad(Cloud, Node.WorldMatrix, Rect.Around(place, Cloud.Size * (0.6f + 0.1f * i)), Painter.Whole, tint);
        }
    }
}
