namespace BrickVolley;

/// <summary>Directions in the plane; angles in degrees unless they are said to be in radians.</summary>
public static class MathUtils
{
    /// <summary>From one direction to the other, clockwise positive.</summary>
    public static float VectorAngle(Vector2 from, Vector2 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        if (lengths < 1e-15f)
            return 0;
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)));
        return from.X * to.Y - from.Y * to.X > 0 ? -angle : angle;
    }

    public static Vector2 DegreeToVector2(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector2(cos, sin);
    }

    public static float Vector2ToDegree(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    /// <param name="delta">In radians, counter-clockwise.</param>
    public static Vector2 rotate(Vector2 v, float delta)
    {
        var (sin, cos) = MathF.SinCos(delta);
        return new Vector2(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }

    /// <summary>The nearest direction that points upwards between two angles above the horizontal.</summary>
    public static Vector2 Vector2Limiter(Vector2 dir, float minDegree, float maxDegree)
    {
        var angle = Vector2ToDegree(dir);
        if (angle >= -90 && angle <= minDegree)
            return DegreeToVector2(minDegree);
        return angle < -90 || angle >= maxDegree ? DegreeToVector2(maxDegree) : Vector2.Normalize(dir);
    }
}
