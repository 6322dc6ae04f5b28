namespace BrickVolley.Engine;

/// <summary>
/// A short text among the things of the world, such as the number on a brick. It needs no rectangle: the node's
/// place is its middle, or the side that <see cref="Align"/> names.
/// </summary>
public sealed class WorldText : Drawable
{
    public string Text { get; set; } = "";

    /// <summary>None means <see cref="Font.Default"/>.</summary>
    public Font? Font { get; set; }

    public TextStyle Style { get; set; } = TextStyle.Plain;

    /// <summary>In canvas units, a hundredth of a world unit each.</summary>
    public float Size { get; set; } = 40;

    public Align Align { get; set; } = Align.Center;

    protected override void Draw(Painter painter, Color tint) { }
}
