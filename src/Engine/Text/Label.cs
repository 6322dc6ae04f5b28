namespace BrickVolley.Engine;

/// <summary>
/// Text in a canvas rectangle. Knows the tags color, size, link and u; others are shown as they stand.
/// </summary>
public sealed partial class Label : Graphic, ISized
{
    string text = "";
    Font? font;
    TextStyle style = TextStyle.Plain;
    float size = 40, smallestSize, lineSpacing, letterSpacing;
    bool wraps = true, isOneLine, cutsOff, upperCase, readsTags = true;

    public string Text
    {
        get => text;
        set => Set(ref text, value ?? "");
    }

    /// <summary>None means <see cref="Font.Default"/>.</summary>
    public Font? Font
    {
        get => font;
        set => Set(ref font, value);
    }

    public TextStyle Style
    {
        get => style;
        set => Set(ref style, value);
    }

    /// <summary>In canvas units.</summary>
    public float Size
    {
        get => size;
        set => Set(ref size, value);
    }

    /// <summary>Text that doesn't fit its rectangle shrinks down to this size; 0 means that it never shrinks.</summary>
    public float SmallestSize
    {
        get => smallestSize;
        set => Set(ref smallestSize, value);
    }

    public Align Align { get; set; } = Align.Center;

    public bool Wraps
    {
        get => wraps;
        set => Set(ref wraps, value);
    }

    /// <summary>Shows line breaks as spaces, for what may come from anywhere.</summary>
    public bool IsOneLine
    {
        get => isOneLine;
        set => Set(ref isOneLine, value);
    }

    /// <summary>Text that still doesn't fit ends in "…".</summary>
    public bool CutsOff
    {
        get => cutsOff;
        set => Set(ref cutsOff, value);
    }

    /// <summary>More space between lines, in hundredths of the size.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Set(ref lineSpacing, value);
    }

    /// <summary>More space between letters, in hundredths of the size.</summary>
    public float LetterSpacing
    {
        get => letterSpacing;
        set => Set(ref letterSpacing, value);
    }

    public bool UpperCase
    {
        get => upperCase;
        set => Set(ref upperCase, value);
    }

    /// <summary>Off shows tags as text, for what players type.</summary>
    public bool ReadsTags
    {
        get => readsTags;
        set => Set(ref readsTags, value);
    }

    public CornerColors? Gradient { get; set; }

    /// <summary>Degrees of a circle that the line bends along; positive rises in the middle.</summary>
    public float Arc { get; set; }

    /// <summary>The text's own, since it may stand over its rectangle.</summary>
    protected override Rect? Bounds => Layout is { } layout
        ? layout.AreaIn(RectNode.Area, Align, shownSize).Grow(shownSize * (Arc == 0 ? 0.5f : 2)).Transform(Node.WorldMatrix)
        : base.Bounds;

    protected override void Draw(Painter painter, Color tint)
    {
        if (text != "" && Layout is { } layout)
            TextPainter.Draw(painter, Node.WorldMatrix, layout, RectNode.Area, Align, shownSize,
                new TextLook(style, tint, Glow, Gradient, Arc));
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        shaped = null;
        layout = null;
        if (IsActive)
            Layouts.Changed(Node);
    }
}
