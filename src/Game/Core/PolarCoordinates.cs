namespace BrickVolley;

/// <param name="angle">In radians.</param>
public readonly record struct PolarStruct(float r, float angle);

public static class PolarCoordinates
{
    public static PolarStruct ToPolarCoord(Vector2 v) => new(v.Length(), MathF.Atan2(v.Y, v.X));

    public static Vector2 PolarToCartesian(PolarStruct polar)
    {
        var (sin, cos) = MathF.SinCos(polar.angle);
        return new Vector2(cos, sin) * polar.r;
    }

    /// <summary>A point on the way along a spiral that reaches the radius at the end angle.</summary>
    public static Vector2 CaculateSpiralLerp(float start, float end, float r, float f)
    {
        var angle = start + (end - start) * Math.Clamp(f, 0, 1);
        return PolarToCartesian(new(r / end * angle, angle));
    }
}
