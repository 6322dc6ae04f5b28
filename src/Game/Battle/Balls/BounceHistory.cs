namespace BrickVolley;

/// <summary>Notices a ball that bounces to and fro in one line.</summary>
public struct BounceHistory
{
    /// <summary>How far the last bounces may stray from their line.</summary>
    const float spread = 0.04f;

    /// <summary>At a seam one bounce touches two bricks, hardly further apart than this.</summary>
    const float sameBounce = 0.1f;

    Vector2 first, second, third;
    int count;

    public void Clear() => count = 0;

    /// <returns>Whether the last three bounces lie in one upright or level line.</returns>
    public bool Add(Vector2 point)
    {
        if (count > 0 && Vector2.Distance(point, third) < sameBounce)
            return false;
        (first, second, third) = (second, third, point);
        return ++count >= 3 && (GetXvariance() < spread || GetYvariance() < spread);
    }

    public readonly float GetXvariance() => Deviation(first.X, second.X, third.X);

    public readonly float GetYvariance() => Deviation(first.Y, second.Y, third.Y);

    static float Deviation(float a, float b, float c)
    {
        var mean = (a + b + c) / 3;
        return MathF.Sqrt(((a - mean) * (a - mean) + (b - mean) * (b - mean) + (c - mean) * (c - mean)) / 3);
    }
}
