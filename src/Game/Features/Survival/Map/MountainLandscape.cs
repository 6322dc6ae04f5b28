namespace BrickVolley;

/// <summary>A mountain by night: its summit is in sight from the first step on, and rises as the trail comes nearer.</summary>
sealed class MountainLandscape : TrailLandscape
{
    const int stars = 70;

    /// <summary>Of the mountain far away and before the player, for its picture.</summary>
    const float smallest = 0.46f, largest = 0.8f;

    /// <summary>Between the summit and the bar above it, for the flag.</summary>
    const float overSummit = 120;

    static readonly Color below = Color.Hex("#7C6FE0"), above = Color.Hex("#251C5C");

    /// <summary>What stands beside each level: a picture, and its foot from the middle of the way.</summary>
    internal IReadOnlyList<LevelSpriteStruct?> Beside = [];

    internal Sprite Peaks = null!, Moon = null!, Star = null!, Flag = null!;

    /// <summary>Of the bar over the sky.</summary>
    internal float BarHeight;

    protected override Color Haze => Color.Hex("#8E8BDD");

    protected override IReadOnlyList<(Hill Near, Hill Far)> Lands { get; } =
    [
        (new("#4FAE92", "#2C7F7C", "#1C5566"), new("#5FBB9C", "#378A80", "#22606C")),
        (new("#E3EAFF", "#AEBBF0", "#7A87D2"), new("#CFD9FC", "#9AA7E6", "#6C78C8")),
    ];

    protected override void Furnish()
    {
        for (var level = 1; level <= Trail.Levels; level++)
            if (Beside[level - 1] is { } thing)
                Plant(thing, Trail[level], level);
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

    protected override void DrawSky(Painter painter, Rect seen, float foot, Color tint)
    {
        var top = seen.Max.Y - BarHeight;
        DrawSky(painter, seen, foot - Swell, top, below, above, tint);
        for (var i = 0; i < stars; i++)
        {
            var (across, up) = (i * 0.618034f % 1, i * 0.7548777f % 1);
            var shine = 0.45f + 0.4f * MathF.Sin(Clock.Now * (1 + across) + i);
            Put(Star, new(float.Lerp(seen.Min.X, seen.Max.X, across), float.Lerp(foot, top, up)), new(10 + 16 * across * up), shine);
        }
        Put(Moon, new(-350, top - 160), Moon.Size * 1.15f);
        var size = Peaks.Size * Math.Clamp((top - overSummit - foot) / Peaks.Size.Y, smallest, largest);
        // Others stand beside it, so that no edge of the picture shows.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Put(Peaks, new(side * size.X * 0.72f, foot + size.Y * 0.1f), size * new Vector2(1, 0.62f));
        Put(Peaks, new(0, foot + size.Y * 0.36f), size);
        // Its stick stands on the summit.
        var flag = Flag.Size * (size.X / Peaks.Size.X * 0.75f);
        Put(Flag, new(flag.X * 0.18f, foot + size.Y * 0.765f + flag.Y * 0.42f), flag);

        void Put(Sprite picture, Vector2 middle, Vector2 size, float shine = 1) =>
            painter.Quad(picture, Node.WorldMatrix, Rect.Around(middle, size), Painter.Whole, tint with { A = tint.A * shine });
    }
}
