namespace BrickVolley.Engine;

/// <summary>A colour for each corner of every letter, running into each other.</summary>
public readonly record struct CornerColors(Color UpperLeft, Color UpperRight, Color LowerLeft, Color LowerRight)
{
    public static CornerColors Vertical(Color upper, Color lower) => new(upper, upper, lower, lower);
}
