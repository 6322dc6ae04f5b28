namespace BrickVolley;

/// <summary>Where the levels of a map lie, and the way that winds from one to the next.</summary>
/// <param name="stones">The lowest first: where the way comes from, the levels by their numbers, where it ends.</param>
sealed class MountainTrail(params Vector2[] stones)
{
    internal int Levels => stones.Length - 2;

    internal Vector2 End => stones[^1];

    internal Vector2 this[int level] => stones[level];

    internal Vector2 PointAt(float height)
    {
        var next = Math.Clamp(Array.FindIndex(stones, stone => stone.Y > height), 1, stones.Length - 1);
        if (height >= End.Y)
            return End with { Y = height };
        var (from, to) = (stones[next - 1], stones[next]);
        var share = Math.Clamp((height - from.Y) / (to.Y - from.Y), 0, 1);
        return new(float.Lerp(from.X, to.X, share * share * (3 - 2 * share)), height);
    }
}
