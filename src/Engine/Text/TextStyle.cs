using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// How letters are dressed: a named preset that a label can swap. All lengths are shares of the letters' size.
/// </summary>
public sealed record TextStyle(string Name)
{
    public static readonly TextStyle Plain = new("Plain");

    public Color OutlineColor { get; init; } = Color.Black;

    public float OutlineWidth { get; init; }

    /// <summary>How far the outline reaches further down, as the lip below a toy block.</summary>
    public float Lip { get; init; }

    public Color ShadowColor { get; init; } = Color.Black.WithAlpha(0.3f);

    /// <summary>Nothing means no shadow, unless it is soft.</summary>
    public Vector2 ShadowOffset { get; init; }

    public float ShadowSoftness { get; init; }

    /// <summary>The letters' colour runs from white above to this below; it is multiplied with the label's own.</summary>
    public Color LowerColor { get; init; } = Color.White;

    /// <summary>Outlined letters stand a little further apart, or the outline between them would be covered.</summary>
    internal float LetterSpacing => OutlineWidth * 0.4f;

    internal bool HasOutline => OutlineWidth > 0 || Lip > 0;

    internal bool HasShadow => ShadowOffset != Vector2.Zero || ShadowSoftness > 0;
}
