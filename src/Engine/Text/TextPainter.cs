/*
 * Turns a TextLayout into draw calls on a Painter, once for each layer: shadow, outline, then the
 * letters' face. The static Draw sets up a painter on the stack, Layer goes through the lines and
 * Run through a line's glyphs, which end as a quad, a shaded mesh or an underline. Each layer
 * finds its pen positions anew from the same layout, so the layers lie on each other apart from
 * the shadow's offset.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>What a text looks like apart from its letters.</summary>
readonly record struct TextLook(TextStyle Style, Color Color, float Glow = 0, CornerColors? Gradient = null, float Arc = 0);

/// <summary>Draws a laid out text: all shadows, then all outlines, then the letters, so that none covers another.</summary>
readonly ref struct TextPainter
{
    const float LineDepth = 0.16f, LineWidth = 0.07f;

    static readonly ushort[] triangles = [0, 1, 2, 0, 2, 3];

    readonly Painter painter;
    /// <summary>
    /// Held by reference, not copied: the matrix must outlive this painter, which as a ref struct
    /// can't leave the stack.
    /// </summary>
    readonly ref readonly Matrix3x2 place;
    readonly TextLayout layout;
    readonly Rect area;
    readonly Align align;
    readonly float size;
    readonly TextLook look;
    readonly float pixels;

    TextPainter(Painter painter, in Matrix3x2 place, TextLayout layout, Rect area, Align align, float size, in TextLook look)
    {
        this.painter = painter;
        this.place = ref place;
        this.layout = layout;
        this.area = area;
        this.align = align;
        this.size = size;
        this.look = look;
        // Screen pixels that a letter of the text's own size takes; Run multiplies it by the tag's
        // size to choose how finely a glyph is rendered.
        pixels = size * painter.PixelsPerUnit(place);
    }

    /// <param name="place">From the area's space into the world.</param>
    internal static void Draw(Painter painter, in Matrix3x2 place, TextLayout layout, Rect area, Align align, float size, in TextLook look)
    {
        if (layout.Text.Glyphs.Length > 0 && size > 0 && look.Color.A > 0)
            new TextPainter(painter, place, layout, area, align, size, look).Draw();
    }

    void Draw()
    {
        var style = look.Style;
        // The shadow takes the outline's width and lip, so that it has the shape of the outlined
        // letters and not of the bare ones.
        if (style.HasShadow)
            Layer(new(style.OutlineWidth, style.Lip, style.ShadowSoftness, 0), style.ShadowColor, style.ShadowOffset);
        if (style.HasOutline)
            Layer(new(style.OutlineWidth, style.Lip, 0, 0), style.OutlineColor, default);
        // No colour marks the face: only this layer uses tag colours, gradient and glow.
        Layer(default, null, default);
    }

    /// <param name="color">None means the letters' own.</param>
    void Layer(GlyphLook form, Color? color, Vector2 offset)
    {
        for (var line = 0; line < layout.Lines.Length; line++)
        {
            var own = layout.Lines[line];
            var pen = layout.StartOf(line, area, align, size) + offset * size;
            Run(layout.Text, own.Start, own.End, 1, form, color, ref pen);
            if (layout.IsCut && line == layout.Lines.Length - 1)
            {
                // The dots aren't among the text's glyphs. They go on where Run left the pen, in
                // the size of the line's largest letters, which is the width that Cut has
                // reserved.
                var dots = layout.Text.Font.Ellipsis;
                Run(dots, 0, dots.Glyphs.Length, own.Scale, form, color, ref pen);
            }
        }
    }

    void Run(ShapedText text, int start, int end, float scale, in GlyphLook form, Color? color, ref Vector2 pen)
    {
        var (picture, tag) = (form, default(TextTag));
        for (var i = start; i < end; i++)
        {
            ref readonly var glyph = ref text.Glyphs[i];
            // The first glyph must choose a picture size in any case, as the form comes without
            // one; later glyphs do so only when the tag changes.
            if (i == start || tag != text.Tags[glyph.Tag])
            {
                tag = text.Tags[glyph.Tag];
                picture = form with { Pixels = GlyphLook.StepFor(pixels * scale * tag.Size) };
            }
            // The label's alpha fades each layer: a shadow of 0.3 under a label of 0.5 is drawn
            // with 0.15.
            var tint = color is { } plain ? plain.WithAlpha(plain.A * look.Color.A)
                : tag.Color is { } tagged ? tagged.WithAlpha(tagged.A * look.Color.A)
                : look.Color;
            var advance = glyph.Advance * scale * size;
            // Wrap keeps line breaks out of the lines, so the glyph is not null here. Without a
            // picture nothing is drawn, but the pen still moves on.
            if (glyph.Glyph!.Picture(picture) is { } found)
                Picture(found, At(pen, advance, glyph.Offset * (scale * size)), tag.Size * scale * size, tint, color is null);
            if (tag.IsUnderlined && form.Softness == 0)
                Underline(At(pen, advance, default), advance, tag.Size * scale * size, form.Outline, tint);
            pen.X += advance;
        }
    }

    void Picture(GlyphSprite picture, in Matrix3x2 at, float size, Color tint, bool isFace)
    {
        var box = new Rect(picture.Area.Min * size, picture.Area.Max * size);
        if (!isFace || (look.Gradient is null && look.Style.LowerColor == Color.White))
        {
            painter.Quad(picture, at, box, Painter.Whole, tint, isFace ? look.Glow : 0);
            return;
        }
        var corners = look.Gradient ?? CornerColors.Vertical(Color.White, Color.White);
        var lower = look.Style.LowerColor;
        // Only the lower corners are multiplied with LowerColor; the mesh blends it away towards
        // the top.
        Span<Vertex> vertices =
        [
            new(box.Min, new(0, 0), corners.LowerLeft * lower),
            new(new(box.Max.X, box.Min.Y), new(1, 0), corners.LowerRight * lower),
            new(box.Max, new(1, 1), corners.UpperRight),
            new(new(box.Min.X, box.Max.Y), new(0, 1), corners.UpperLeft),
        ];
        painter.Mesh(picture, at, vertices, triangles, tint, look.Glow);
    }

    void Underline(in Matrix3x2 at, float length, float size, float outline, Color tint) =>
        painter.Quad(null, at, new Rect(0, -LineDepth * size, length, LineWidth * size).Grow(outline * size), Painter.Whole, tint);

    /// <summary>Where a letter stands. On an arc it leans on the circle that touches the area's middle from below.</summary>
    Matrix3x2 At(Vector2 pen, float advance, Vector2 offset)
    {
        if (look.Arc == 0)
            return Matrix3x2.CreateTranslation(pen + offset) * place;
        var middle = area.Center;
        // The radius makes the text's full width span Arc degrees: a width of 200 on 90 degrees
        // gives about 127, and a letter 100 right of the middle leans by 45. A negative Arc bends
        // the ends up instead of down.
        var radius = layout.Size.X * size / (look.Arc * (MathF.PI / 180));
        var angle = (pen.X + advance / 2 - middle.X) / radius;
        var (sin, cos) = MathF.SinCos(angle);
        var reach = radius + pen.Y - middle.Y;
        // The order matters: the middle of the letter's advance goes to the origin, so that it
        // turns about that point, and only then out onto the circle.
        return Matrix3x2.CreateTranslation(offset - new Vector2(advance / 2, 0))
            * Matrix3x2.CreateRotation(-angle)
            * Matrix3x2.CreateTranslation(middle.X + reach * sin, middle.Y + reach * cos - radius)
            * place;
    }
}
