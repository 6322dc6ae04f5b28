using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Text in a canvas rectangle. Knows the tags color, size, link and u; others are shown as they stand.
/// </summary>
public sealed class Label : Graphic, ISized
{
    public string Text { get; set; } = "";

    /// <summary>None means <see cref="Font.Default"/>.</summary>
    public Font? Font { get; set; }

    public TextStyle Style { get; set; } = TextStyle.Plain;

    /// <summary>In canvas units.</summary>
    public float Size { get; set; } = 40;

    /// <summary>Text that doesn't fit its rectangle shrinks down to this size; 0 means that it never shrinks.</summary>
    public float SmallestSize { get; set; }

    public Align Align { get; set; } = Align.Center;

    public bool Wraps { get; set; } = true;

    /// <summary>Text that still doesn't fit ends in "…".</summary>
    public bool CutsOff { get; set; }

    /// <summary>More space between lines, in hundredths of the size.</summary>
    public float LineSpacing { get; set; }

    /// <summary>More space between letters, in hundredths of the size.</summary>
    public float LetterSpacing { get; set; }

    public bool UpperCase { get; set; }

    /// <summary>Off shows tags as text, for what players type.</summary>
    public bool ReadsTags { get; set; } = true;

    public CornerColors? Gradient { get; set; }

    /// <summary>Degrees of a circle that the line bends along; positive rises in the middle.</summary>
    public float Arc { get; set; }

    public Vector2 PreferredSize(float width) => new(Text.Length * Size * 0.6f, Size * 1.2f);

    /// <summary>Which link lies there, counted in the order of the text; -1 for none.</summary>
    /// <param name="camera">Who looks at the label's canvas; none means the main camera.</param>
    public int LinkAt(Vector2 screenPoint, Camera? camera = null) => -1;

    /// <summary>Where a caret stands before that letter of the shown text, in the node's own space.</summary>
    public Rect CaretAt(int index) => new(index * Size * 0.6f, 0, 0, Size);

    /// <summary>The place between letters that is nearest to a point of the node's own space.</summary>
    public int IndexAt(Vector2 point) => 0;

    protected override void Draw(Painter painter, Color tint) { }
}
