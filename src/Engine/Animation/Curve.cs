/*
 * Works out values between timed keys for animations and skeletons. The factories reject empty or
 * backward keys and pair the rest with a way to mix two values; At finds the keys around a moment
 * and mixes them by the eased share.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Values at moments, and what lies between them.</summary>
public sealed class Curve<T>((float Time, T Value)[] keys, Ease ease, Func<T, T, float, T> mix)
{
    public float Length => keys.Length == 0 ? 0 : keys[^1].Time;

    public T At(float time)
    {
        // Counts the keys at or before the time: with keys at 0, 0.6 and 1.2, time 0.9 gives 2 and
        // a share of 0.5. Of two keys at one moment the later wins, so the span divided by below
        // is never zero.
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Length)
            return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        return mix(from.Value, to.Value, ease.At((time - from.Time) / (to.Time - from.Time)));
    }
}

public static class Curve
{
    public static Curve<float> Of(Ease ease, params (float, float)[] keys) =>
        new(Checked(keys), ease, static (a, b, share) => a + (b - a) * share);

    public static Curve<Vector2> Of(Ease ease, params (float, Vector2)[] keys) =>
        new(Checked(keys), ease, static (a, b, share) => a + (b - a) * share);

    public static Curve<Color> Of(Ease ease, params (float, Color)[] keys) => new(Checked(keys), ease, Color.Lerp);

    /// <summary>Each value holds until the next one.</summary>
    public static Curve<T> Steps<T>(params (float, T)[] keys) =>
        new(Checked(keys), Ease.Linear, static (from, _, _) => from);

    static (float, T)[] Checked<T>((float Time, T)[] keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException("A curve needs a value");
        for (var i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time)
                throw new ArgumentException($"A curve's moments go back from {keys[i - 1].Time} to {keys[i].Time}");
        return keys;
    }
}
