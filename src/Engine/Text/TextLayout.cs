using System.Numerics;

namespace BrickVolley.Engine;

/// <param name="Width">Without the spaces at its end.</param>
/// <param name="Scale">The largest letters' size, as a share of the text's.</param>
readonly record struct TextLine(int Start, int End, float Width, float Height, float Scale);

/// <summary>A text in lines. Lengths are shares of its size, so that it can be drawn in any; it never changes.</summary>
sealed class TextLayout
{
    static readonly List<TextLine> made = [];

    readonly float lineSpacing;

    internal TextLayout(ShapedText text, float widest, float lineSpacing)
    {
        Text = text;
        this.lineSpacing = lineSpacing;
        made.Clear();
        Wrap(widest);
        Lines = [.. made];
        Measure();
    }

    TextLayout(TextLayout whole, TextLine[] lines)
    {
        Text = whole.Text;
        lineSpacing = whole.lineSpacing;
        Lines = lines;
        IsCut = true;
        Measure();
    }

    internal ShapedText Text { get; }

    internal TextLine[] Lines { get; }

    /// <summary>A word was wider than the line.</summary>
    internal bool BreaksWords { get; private set; }

    /// <summary>The last line ends in "…".</summary>
    internal bool IsCut { get; }

    internal Vector2 Size { get; private set; }

    /// <summary>The height that must have room: the space above the first line's letters may stick out.</summary>
    internal float TightHeight => Size.Y - Math.Max(0, Lines[0].Height - Lines[0].Scale);

    /// <summary>What the lines cover in an area.</summary>
    internal Rect AreaIn(Rect area, Align align, float size)
    {
        var corner = area.Min + (area.Size - Size * size) * align.Share();
        return new Rect(corner, corner + Size * size);
    }

    /// <summary>The middle of each line's capitals is the middle of the line.</summary>
    /// <param name="area">Where the text lies, in the unit of <paramref name="size"/>.</param>
    /// <returns>Where the pen starts.</returns>
    internal Vector2 StartOf(int line, Rect area, Align align, float size)
    {
        var top = AreaIn(area, align, size).Max.Y;
        for (var above = 0; above < line; above++)
            top -= (Lines[above].Height + lineSpacing) * size;
        var (own, capitals) = (Lines[line], Text.Font.CapHeight);
        return new(
            area.Min.X + (area.Width - own.Width * size) * align.Share().X,
            top - (own.Height + capitals * own.Scale) / 2 * size);
    }

    internal int FirstLetterOf(int line) =>
        Lines[line].Start < Text.Glyphs.Length ? Text.Glyphs[Lines[line].Start].Letter : Text.Text.Length;

    /// <summary>Keeps as many lines as have room and ends the last one in "…".</summary>
    internal TextLayout Cut(float widest, float highest)
    {
        var count = 1;
        for (var height = Lines[0].Scale; count < Lines.Length; count++)
            if ((height += Lines[count].Height + lineSpacing) > highest)
                break;
        if (count == Lines.Length && Lines[^1].Width <= widest)
            return this;
        var lines = Lines[..count];
        ref var last = ref lines[^1];
        var room = Math.Max(0, widest - Text.Font.Ellipsis.Natural.Size.X * last.Scale);
        var end = last.End;
        while (end > last.Start && (Text.Glyphs[end - 1].IsSpace || WidthOf(last.Start, end) > room))
            end--;
        while (end > last.Start && end < last.End && Text.Glyphs[end].Letter == Text.Glyphs[end - 1].Letter)
            end--;
        last = last with { End = end, Width = WidthOf(last.Start, end) + Text.Font.Ellipsis.Natural.Size.X * last.Scale };
        return new TextLayout(this, lines);
    }

    void Wrap(float widest)
    {
        var glyphs = Text.Glyphs;
        var start = 0;
        var x = 0f;
        (int At, float X) good = default, fair = default, inWord = default;
        for (var i = 0; i < glyphs.Length; i++)
        {
            ref var glyph = ref glyphs[i];
            if (glyph.Glyph is null)
            {
                EndLine(i);
                start = i + 1;
                continue;
            }
            if (i > start)
            {
                if (glyph.Before == Break.Good)
                    good = (i, x);
                else if (glyph.Before == Break.Fair)
                    fair = (i, x);
                else if (glyph.Before == Break.InWord)
                    inWord = (i, x);
            }
            x += glyph.Advance;
            if (x - Text.LetterSpacing <= widest + 1e-4f || glyph.IsSpace)
                continue;
            // A phrase may go to the next line whole unless that leaves this one half empty.
            var end = good.At > 0 && (fair.At <= good.At || good.X > widest / 2) ? good.At : fair.At > 0 ? fair.At : inWord.At;
            if (end == 0)
                continue;
            BreaksWords |= end == inWord.At;
            EndLine(end);
            start = end;
            i = end - 1;
        }
        EndLine(glyphs.Length);

        void EndLine(int end)
        {
            AddLine(start, end);
            x = 0;
            good = fair = inWord = default;
        }
    }

    void AddLine(int start, int end)
    {
        var scale = end > start ? 0f : 1;
        for (var i = start; i < end; i++)
            scale = Math.Max(scale, Text.Tags[Text.Glyphs[i].Tag].Size);
        made.Add(new TextLine(start, end, WidthOf(start, end), Text.Font.LineHeight / Text.Font.PointSize * scale, scale));
    }

    float WidthOf(int start, int end)
    {
        while (end > start && Text.Glyphs[end - 1].IsSpace)
            end--;
        if (end == start)
            return 0;
        var width = -Text.LetterSpacing;
        for (var i = start; i < end; i++)
            width += Text.Glyphs[i].Advance;
        return width;
    }

    void Measure()
    {
        var size = new Vector2(0, (Lines.Length - 1) * lineSpacing);
        foreach (var line in Lines)
            size = new(Math.Max(size.X, line.Width), size.Y + line.Height);
        Size = size;
    }
}
