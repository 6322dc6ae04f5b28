using System.Numerics;
using System.Text;

namespace BrickVolley.Engine;

[Flags]
enum TextOptions { None = 0, ReadsTags = 1, UpperCase = 2 }

/// <summary>A letter and how far the pen moves on after it. Lengths are shares of the text's size.</summary>
/// <param name="Glyph">Null where the text begins a new line.</param>
/// <param name="Letter">Its place in the shown text; marks share the one of the letter that carries them.</param>
record struct PlacedGlyph(Glyph? Glyph, int Letter, float Advance, Vector2 Offset)
{
    internal Break Before;
    internal short Tag;
    internal bool IsSpace;
}

/// <summary>A text as letters of its fonts, before it is laid out in lines. It never changes, so copies share it.</summary>
sealed class ShapedText
{
    static readonly List<(int Start, TextTag Tag)> changes = [];
    static readonly List<PlacedGlyph> made = [];

    TextLayout? natural;

    /// <param name="letterSpacing">As a share of the size.</param>
    internal ShapedText(Font font, string text, TextOptions options, float letterSpacing, float size = 1)
    {
        Font = font;
        LetterSpacing = letterSpacing;
        changes.Clear();
        changes.Add((0, TextTag.None));
        made.Clear();
        if ((options & TextOptions.ReadsTags) != 0 && text.Contains('<'))
            text = TextTags.Read(text, size, changes);
        if (text.Contains('\r'))
            text = text.Replace("\r", "");
        if ((options & TextOptions.UpperCase) != 0)
            text = text.ToUpperInvariant().Replace('ß', 'ẞ');
        Text = text;
        Tags = [.. changes.Select(static change => change.Tag)];
        for (var i = 0; i < Tags.Length; i++)
            Shape((short)i, changes[i].Start, i + 1 < Tags.Length ? changes[i + 1].Start : text.Length);
        Glyphs = [.. made];
        FindBreaks();
    }

    internal Font Font { get; }

    /// <summary>What is shown, without tags.</summary>
    internal string Text { get; }

    internal TextTag[] Tags { get; }

    internal PlacedGlyph[] Glyphs { get; }

    internal float LetterSpacing { get; }

    /// <summary>Letters that no font has.</summary>
    internal string Missing { get; private set; } = "";

    /// <summary>With no other line ends than the text's own.</summary>
    internal TextLayout Natural => natural ??= new TextLayout(this, float.PositiveInfinity, 0);

    void Shape(short tag, int start, int end)
    {
        Face? face = null;
        var from = start;
        for (var at = start; at < end;)
        {
            if (Text[at] == '\n')
            {
                Flush(at);
                made.Add(new PlacedGlyph(null, at, 0, default) { Tag = tag });
                from = ++at;
                continue;
            }
            Rune.DecodeFromUtf16(Text.AsSpan(at, end - at), out var letter, out var length);
            var own = Font.FaceFor(letter.Value, face);
            if (own != face)
            {
                Flush(at);
                face = own;
            }
            at += length;
        }
        Flush(end);

        void Flush(int to)
        {
            if (to <= from)
                return;
            var first = made.Count;
            face!.Shape(Text, from, to - from, made);
            from = to;
            for (var i = first; i < made.Count; i++)
                made[i] = Dress(made[i], tag);
        }
    }

    PlacedGlyph Dress(PlacedGlyph glyph, short tag)
    {
        var scale = Tags[tag].Size;
        var letter = Text[glyph.Letter];
        glyph.Tag = tag;
        glyph.IsSpace = LineBreaks.IsSpace(letter);
        glyph.Offset *= scale;
        glyph.Advance *= scale;
        if (glyph.Advance > 0)
            glyph.Advance += LetterSpacing;
        if (glyph.Glyph!.IsMissing && !char.IsControl(letter) && !glyph.IsSpace)
        {
            Rune.DecodeFromUtf16(Text.AsSpan(glyph.Letter), out var missing, out _);
            Missing += missing;
        }
        return glyph;
    }

    void FindBreaks()
    {
        if (Text.Length < 2)
            return;
        Span<Break> breaks = Text.Length <= 512 ? stackalloc Break[Text.Length] : new Break[Text.Length];
        LineBreaks.Find(Text, breaks);
        for (var i = 1; i < Glyphs.Length; i++)
            if (Glyphs[i].Letter != Glyphs[i - 1].Letter)
                Glyphs[i].Before = breaks[Glyphs[i].Letter];
    }
}
