namespace BrickVolley.Engine;

/// <summary>Any value from one to another; a single number stands for itself.</summary>
public readonly record struct Between(float Min, float Max)
{
    public float At(float share) => Min + (Max - Min) * share;

    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Min, float Max) values) => new(values.Min, values.Max);
}
