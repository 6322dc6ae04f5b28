using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A short text among the things of the world, such as the number on a brick. It needs no rectangle: the node's
/// place is its middle, or the side that <see cref="Align"/> names.
/// </summary>
public sealed class WorldText : Drawable
{
    const float CanvasUnit = 0.01f;

    string text = "";
    Font? font;
    TextStyle style = TextStyle.Plain;
    ShapedText? shaped;

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            shaped = null;
        }
    }

    /// <summary>None means <see cref="Font.Default"/>.</summary>
    public Font? Font
    {
        get => font;
        set
        {
            font = value;
            shaped = null;
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            style = value;
            shaped = null;
        }
    }

    /// <summary>In canvas units, a hundredth of a world unit each.</summary>
    public float Size { get; set; } = 40;

    public Align Align { get; set; } = Align.Center;

    protected override Rect? Bounds => Shape() is { } shaped
        ? shaped.Natural.AreaIn(default, Align, Size * CanvasUnit).Grow(Size * CanvasUnit).Transform(Node.WorldMatrix)
        : null;

    protected override void Draw(Painter painter, Color tint)
    {
        if (text != "" && Shape() is { } shaped)
            TextPainter.Draw(painter, Matrix3x2.CreateScale(CanvasUnit) * Node.WorldMatrix, shaped.Natural, default, Align, Size,
                new TextLook(style, tint, Glow));
    }

    ShapedText? Shape()
    {
        if (shaped is null && Font.For(this, font) is { } used)
        {
            shaped = used.Line(text, style.LetterSpacing);
            MissingLetters.Report(shaped, this);
        }
        return shaped;
    }
}
