namespace BrickVolley;

/// <summary>A brick that says in which colour it sparks.</summary>
public interface IColoredBrick
{
    /// <summary>Of what flies off it when it is hit.</summary>
    Color CurColor { get; }
}
