using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Where something smaller lies in a rectangle.</summary>
public enum Align
{
    UpperLeft, Upper, UpperRight,
    Left, Center, Right,
    LowerLeft, Lower, LowerRight,
}

public static class AlignExtensions
{
    /// <summary>As a share of the free space, from the lower left corner.</summary>
    public static Vector2 Share(this Align align) => new((int)align % 3 / 2f, 1 - (int)align / 3 / 2f);
}
