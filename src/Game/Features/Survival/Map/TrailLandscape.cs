namespace BrickVolley;

/// <summary>What the trail of a survival map leads through.</summary>
abstract class TrailLandscape() : Landscape(560)
{
    /// <summary>From the trail's end to the ridge behind it, and to where the sky begins.</summary>
    const float ridge = 120, behindEnd = 40;

    static readonly (Hill Near, Hill Far)[] lands =
    [
        (new("#4FAE92", "#2C7F7C", "#1C5566"), new("#5FBB9C", "#378A80", "#22606C")),
        (new("#E3EAFF", "#AEBBF0", "#7A87D2"), new("#CFD9FC", "#9AA7E6", "#6C78C8")),
        (new("#B7EB86", "#7ACB62", "#4EA653"), new("#A2E07C", "#68BD5B", "#43984F")),
        (new("#FFE9A6", "#F3CD74", "#D9A650"), new("#FBDD90", "#E9BD62", "#CD9643")),
    ];

    /// <summary>What lies this far above the window's lower edge, or lower, is near and drawn as it is.</summary>
    const float nearEdge = 780;

    /// <summary>Beyond the near edge: in this distance things are half as large, and there the haze hides all.</summary>
    const float halfSize = 560, sight = 1500;

    MountainTrail? trail;

    /// <summary>The near edge in this land, and how high above it the horizon is drawn.</summary>
    float near, depth;

    /// <summary>From the window's upper edge to the horizon, to which the way winds; none without it.</summary>
    internal float? Horizon;

    internal Sprite Way = null!, LitWay = null!;

    /// <summary>So far the way shines.</summary>
    internal float Lit { get; set; }

    protected override Vector2 PointAt(float height) => trail!.PointAt(height);

    /// <summary>Takes in where the window is.</summary>
    internal void Look()
    {
        if (Horizon is not { } fromTop)
            return;
        var window = Window.WorldArea;
        near = Node.ToLocal(window.Min).Y + nearEdge;
        depth = Math.Max(Node.ToLocal(window.Max).Y - fromTop - near, 300);
    }

    internal override (Vector2 Place, float Size) See(Vector2 place)
    {
        var away = place.Y - near;
        if (Horizon is null || away <= 0)
            return (place, 1);
        var size = halfSize / (halfSize + away);
        return (new(place.X * size, near + depth * away / (depth + away)), size);
    }

    protected override float FarthestSeen(Rect seen) => Horizon is null ? seen.Max.Y : near + sight;

    /// <summary>It begins beyond the next level.</summary>
    protected override float HazeBefore(float size) => Horizon is null ? 0 : Math.Clamp((0.6f - size) / (0.6f - halfSize / (halfSize + sight)), 0, 1);

    /// <param name="themes">Of the levels, the lowest first; they count from 1.</param>
    /// <param name="beside">What stands beside each level: a picture, and its foot from the middle of the way.</param>
    internal void Show(MountainTrail way, IReadOnlyList<int> themes, IReadOnlyList<LevelSpriteStruct?> beside)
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
            var (near, far) = lands[Math.Clamp(themes[level - 1], 1, lands.Length) - 1];
            RaiseHills(from, to, near, far);
            from = to;
        }
        for (var level = 1; level <= way.Levels; level++)
            if (beside[level - 1] is { } thing)
                Plant(thing, way[level], level);
        Arrange();
    }

    /// <summary>On the side from which the way turns away. Only wide windows show what stands further out.</summary>
    void Plant(LevelSpriteStruct thing, Vector2 stone, int level)
    {
        var away = -MathF.Sign(stone.X);
        Things.Add(new(thing.sp, new(away * (thing.pos.X - 20), stone.Y + thing.pos.Y), 1.25f));
        if (IsTree(thing.sp))
            Things.Add(new(thing.sp, new(away * (thing.pos.X - 104), stone.Y + thing.pos.Y + 84), 0.9f));
        for (var row = 0; row < 3; row++)
        {
            var chance = (level * 0.618034f + row * 0.7548777f) % 1;
            Things.Add(new(thing.sp, new((row % 2 == 0 ? 1 : -1) * (650 + row * 130 + chance * 90), stone.Y - 90 + 200 * chance), 0.75f + 0.35f * chance));
        }
    }

    static bool IsTree(Sprite picture) => picture.Name.StartsWith("pine", StringComparison.Ordinal);

    protected override void Draw(Painter painter, Color tint)
    {
        if (trail is null)
            return;
        Look();
        base.Draw(painter, tint);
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
