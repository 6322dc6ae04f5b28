namespace BrickVolley;

/// <summary>A brick that shows one of the five colours.</summary>
public interface IColoredBrick
{
    /// <summary>Yellow, blue, green, purple, red.</summary>
    int curColorIndex { get; }
}
