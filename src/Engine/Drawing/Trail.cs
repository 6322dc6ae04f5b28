using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A tail of light behind a node that moves.</summary>
public sealed class Trail : Drawable
{
    public Sprite? Sprite { get; set; }

    /// <summary>Seconds until the tail has caught up.</summary>
    public float Time { get; set; } = 0.25f;

    public float StartWidth { get; set; } = 0.2f;

    public float EndWidth { get; set; }

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Adds light instead of covering what lies below.</summary>
    public bool IsLight { get; set; }

    /// <summary>Cuts the tail off, after a jump to another place.</summary>
    public void Clear() { }

    protected override void Draw(Painter painter, Color tint) { }
}
