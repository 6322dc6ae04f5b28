namespace BrickVolley;

/// <summary>What the trail of a survival map leads through.</summary>
abstract class TrailLandscape() : Landscape(560)
{
    /// <summary>From the trail's end to the ridge behind it, and to where the sky begins.</summary>
    const float ridge = 120, behindEnd = 40;

    /// <summary>What lies this far above the window's lower edge, or lower, is near and drawn as it is.</summary>
    const float nearEdge = 780;

    /// <summary>Beyond the near edge: in this distance things are half as large, and there the haze hides all.</summary>
    const float halfSize = 560, sight = 1500;

    MountainTrail? trail;

    /// <summary>How high above the near edge the horizon is drawn.</summary>
    float depth;

    /// <summary>The near edge in this land.</summary>
    protected float Near { get; private set; }

    protected MountainTrail Trail => trail!;

    /// <summary>Lies on everything on the ground.</summary>
    protected virtual Color Light => Color.White;

    /// <summary>The hills of each theme.</summary>
    protected abstract IReadOnlyList<(Hill Near, Hill Far)> Lands { get; }

    /// <summary>From the window's upper edge to the horizon, to which the way winds.</summary>
    internal float Horizon;

    internal Sprite Way = null!, LitWay = null!;

    /// <summary>So far the way shines.</summary>
    internal float Lit { get; set; }

    protected override Vector2 PointAt(float height) => trail!.PointAt(height);

    /// <summary>Takes in where the window is.</summary>
    internal virtual void Look()
    {
        var window = Window.WorldArea;
        Near = Node.ToLocal(window.Min).Y + nearEdge;
        depth = Math.Max(Node.ToLocal(window.Max).Y - Horizon - Near, 300);
    }

    internal override (Vector2 Place, float Size) See(Vector2 place)
    {
        var away = place.Y - Near;
        if (away <= 0)
            return (place, 1);
        var size = halfSize / (halfSize + away);
        return (new(place.X * size, Near + depth * away / (depth + away)), size);
    }

    protected override float FarthestSeen(Rect seen) => Near + sight;

    /// <summary>It begins beyond the next level.</summary>
    protected override float HazeBefore(float size) => Math.Clamp((0.6f - size) / (0.6f - halfSize / (halfSize + sight)), 0, 1);

    /// <param name="themes">Of the levels, the lowest first; they count from 1.</param>
    internal void Show(MountainTrail way, IReadOnlyList<int> themes)
    {
        trail = way;
        Ridges.Clear();
        Things.Clear();
        var from = -HillHeight;
        for (var level = 1; level <= way.Levels; level++)
        {
            if (level < way.Levels && themes[level] == themes[level - 1])
                continue;
            var to = level == way.Levels ? way.End.Y + ridge : (way[level].Y + way[level + 1].Y) / 2;
            var (near, far) = Lands[Math.Clamp(themes[level - 1], 1, Lands.Count) - 1];
            RaiseHills(from, to, near, far);
            from = to;
        }
        Furnish();
        Arrange();
    }

    /// <summary>Puts up what stands beside the way.</summary>
    protected abstract void Furnish();

    protected override void Draw(Painter painter, Color tint)
    {
        if (trail is null)
            return;
        Look();
        base.Draw(painter, tint * Light);
    }

    /// <param name="foot">Of the sky, behind the highest ridge.</param>
    protected abstract void DrawSky(Painter painter, Rect seen, float foot, Color tint);

    protected sealed override void DrawSky(Painter painter, Rect seen, Color tint)
    {
        var foot = See(new(0, Math.Min(trail!.End.Y + behindEnd, FarthestSeen(seen)))).Place.Y;
        if (seen.Max.Y >= foot)
            DrawSky(painter, seen, foot, tint);
    }

    protected override void DrawRoad(Painter painter, Rect seen, Color tint)
    {
        DrawWay(painter, Way, seen, trail!.End.Y, tint);
        DrawWay(painter, LitWay, seen, Lit, tint);
    }
}
