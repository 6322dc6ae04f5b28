using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A picture of a size in canvas units. It takes its place on a shared texture when it is first drawn, at the
/// resolution the window needs.
/// </summary>
public abstract class Sprite(string name, Vector2 size)
{
    /// <summary>The file's name without its ending.</summary>
    public string Name { get; } = name;

    public Vector2 Size { get; } = size;

    /// <summary>The rims that keep their width when the picture is stretched.</summary>
    public Border Border { get; init; }
}

public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public bool IsNone => this == default;
}
