namespace BrickVolley;

/// <summary>A mountain by night.</summary>
sealed class MountainLandscape : TrailLandscape
{
    const int stars = 70;

    static readonly Color below = Color.Hex("#7C6FE0"), above = Color.Hex("#251C5C");

    internal Sprite Peaks = null!, Moon = null!, Star = null!;

    protected override void DrawSky(Painter painter, Rect seen, float foot, Color tint)
    {
        DrawSky(painter, seen, foot - Swell, foot + 900, below, above, tint);
        for (var i = 0; i < stars; i++)
        {
            var (across, up) = (i * 0.618034f % 1, i * 0.7548777f % 1);
            var shine = 0.45f + 0.4f * MathF.Sin(Clock.Now * (1 + across) + i);
            var place = new Vector2(float.Lerp(seen.Min.X, seen.Max.X, across), foot + 180 + 700 * up);
            painter.Quad(Star, Node.WorldMatrix, Rect.Around(place, new(10 + 16 * across * up)), Painter.Whole, tint with { A = tint.A * shine });
        }
        painter.Quad(Moon, Node.WorldMatrix, Rect.Around(new(-330, foot + 610), Moon.Size * 1.2f), Painter.Whole, tint);
        painter.Quad(Peaks, Node.WorldMatrix, Rect.Around(new(0, foot + Peaks.Size.Y * 0.38f), Peaks.Size * 0.8f), Painter.Whole, tint);
    }
}
