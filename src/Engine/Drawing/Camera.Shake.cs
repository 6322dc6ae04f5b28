using System.Numerics;

namespace BrickVolley.Engine;

public sealed partial class Camera
{
    readonly Shaker shaker = new();

    /// <summary>Shakes the picture and lets it calm down again.</summary>
    /// <param name="strength">World units on each axis.</param>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="randomness">Degrees by which each swing strays from the way back.</param>
    public void Shake(float seconds, Vector2 strength, float vibrato = 10, float randomness = 90) =>
        shaker.Start(seconds, strength, vibrato, randomness);

    protected override void OnLateFrame()
    {
        if (shaker.IsActive)
            Offset = shaker.Step(Clock.Delta);
    }
}

/// <summary>Swings to and fro around a place, ever less. Its chance is its own, so that it never touches the game's.</summary>
[Copied]
sealed class Shaker
{
    Vector2 strength, from, to;
    float seconds, left, vibrato, randomness, untilTurn, angle;
    uint chance = 1;

    internal bool IsActive => left > 0;

    internal void Start(float length, Vector2 by, float swings, float stray)
    {
        (seconds, left, strength, vibrato, randomness) = (length, length, by, MathF.Max(swings, 1), stray);
        from = to = default;
        untilTurn = 0;
    }

    internal Vector2 Step(float delta)
    {
        left -= delta;
        if (left <= 0)
            return default;
        for (untilTurn -= delta * vibrato; untilTurn <= 0; untilTurn++)
        {
            from = to;
            angle += MathF.PI + (Next() * 2 - 1) * randomness * (MathF.PI / 180);
            var (sin, cos) = MathF.SinCos(angle);
            to = new Vector2(cos, sin) * strength * (left / seconds);
        }
        return Vector2.Lerp(to, from, untilTurn);
    }

    float Next()
    {
        chance = chance * 1664525 + 1013904223;
        return (chance >> 8) / (float)(1 << 24);
    }
}
