using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Places and velocities of flying balls: over thousands of bounces, single precision would bend their way.</summary>
readonly record struct Vector2d(double X, double Y)
{
    internal double LengthSquared => X * X + Y * Y;

    internal double Length => Math.Sqrt(LengthSquared);

    /// <summary>A quarter turn clockwise.</summary>
    internal Vector2d Turned => new(Y, -X);

    internal static double Dot(Vector2d a, Vector2d b) => a.X * b.X + a.Y * b.Y;

    public static Vector2d operator +(Vector2d a, Vector2d b) => new(a.X + b.X, a.Y + b.Y);

    public static Vector2d operator -(Vector2d a, Vector2d b) => new(a.X - b.X, a.Y - b.Y);

    public static Vector2d operator -(Vector2d a) => new(-a.X, -a.Y);

    public static Vector2d operator *(Vector2d a, double by) => new(a.X * by, a.Y * by);

    public static implicit operator Vector2d(Vector2 a) => new(a.X, a.Y);

    public static explicit operator Vector2(Vector2d a) => new((float)a.X, (float)a.Y);
}
