namespace BrickVolley;

/// <summary>
/// Where everything on the level road lies, in units above its lower end. The road winds in even steps: each station has
/// one, on the side to which the road bends, and a theme has two.
/// </summary>
sealed class RoadMap
{
    internal const float Step = 320, ThemeHeight = 2 * Step, EndHeight = 940;

    /// <summary>From a step's lower edge to its bend, where a station stands.</summary>
    internal const float BendHeight = 120;

    /// <summary>From the end's lower edge to the trophy.</summary>
    internal const float TrophyHeight = 310;

    const float bend = 255;

    /// <summary>The marker stands on the open road between two stations, never on one.</summary>
    const float afterStation = 104, beforeStation = 130, beforeTrophy = 200;

    readonly IReadOnlyList<LevelRewardStruct> road;

    /// <summary>The lower edge of each stop.</summary>
    readonly float[] edges;

    /// <summary>The steps with a station.</summary>
    readonly HashSet<int> stations = [];

    /// <param name="road">Lowest level first.</param>
    internal RoadMap(IReadOnlyList<LevelRewardStruct> road)
    {
        this.road = road;
        edges = new float[road.Count];
        for (var stop = 0; stop < edges.Length; stop++)
        {
            edges[stop] = Height;
            if (road[stop].type == LevelRewardControl.Normal)
                stations.Add((int)(Height / Step));
            Height += HeightOf(road[stop].type);
        }
    }

    internal float Height { get; }

    /// <summary>The road leads no further.</summary>
    internal float WayEnd => Height - EndHeight + TrophyHeight;

    internal IEnumerable<(LevelRewardStruct Stop, float Edge)> Stops => road.Zip(edges);

    internal static float HeightOf(string type) => type switch
    {
        LevelRewardControl.Theme => ThemeHeight,
        LevelRewardControl.End => EndHeight,
        _ => Step,
    };

    /// <summary>The middle of the road; it ends below the trophy.</summary>
    internal Vector2 PointAt(float height)
    {
        var toEnd = Math.Clamp((height - (Height - EndHeight + BendHeight)) / (TrophyHeight - BendHeight), 0, 1);
        return new(BendAt(height) * (1 - toEnd * toEnd * (3 - 2 * toEnd)), height);
    }

    /// <param name="stop">Counted from the road's lower end.</param>
    internal float SideOf(int stop) => BendAt(edges[stop] + BendHeight);

    /// <summary>Where the player of a level stands; null when there is none.</summary>
    internal float? HeightOfLevel(int level)
    {
        for (var stop = 1; stop < road.Count && road[stop].type != LevelRewardControl.End; stop++)
        {
            if (road[stop].LevelNum <= level)
                continue;
            var (from, to) = (road[stop - 1].LevelNum, road[stop].LevelNum);
            var (low, high) = (After(stop - 1), edges[stop] + LabelOf(stop) - beforeStation);
            return low + (high - low) * (level - from) / (to - from);
        }
        if (road.Count < 2 || level > GameSetting.MaxLevelCount)
            return null;
        var way = (level - road[^2].LevelNum) / (GameSetting.MaxLevelCount + 1f - road[^2].LevelNum);
        return float.Lerp(After(road.Count - 2), WayEnd - beforeTrophy, way);
    }

    float After(int stop) => edges[stop] + LabelOf(stop) + afterStation;

    float LabelOf(int stop) => road[stop].type == LevelRewardControl.Theme ? ThemeHeight / 2 : BendHeight;

    /// <summary>Without a station to hide it, a bend is rounder.</summary>
    float BendAt(float height)
    {
        var steps = (height - BendHeight) / Step + 0.5f;
        var side = MathF.Sin(steps * MathF.PI);
        return bend * (stations.Contains((int)MathF.Floor(steps)) ? side : side - side * side * side / 3);
    }
}
