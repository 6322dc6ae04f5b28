using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>The game's one random source; seed it to play the same game again.</summary>
public static class Rng
{
    static Random random = new();

    public static void Seed(int seed) => random = new Random(seed);

    /// <summary>At least <paramref name="min"/>, below <paramref name="end"/>; an empty range gives <paramref name="min"/>.</summary>
    public static int Int(int min, int end) => end > min ? random.Next(min, end) : min;

    public static float Float() => random.NextSingle();

    public static float Float(float min, float max) => min + (max - min) * random.NextSingle();

    /// <summary>A point of the disc with radius 1, each equally likely.</summary>
    public static Vector2 InDisc()
    {
        var (sin, cos) = MathF.SinCos(Float(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle());
    }
}
