using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>One font file: places the letters of a run and knows their forms. Lengths are shares of the size.</summary>
sealed class Face
{
    static readonly HarfBuzzSharp.Buffer buffer = new();

    readonly SKData data;
    readonly SKTypeface typeface;
    readonly HarfBuzzSharp.Font shaper;
    readonly float unitsPerEm;
    readonly uint space;
    readonly int spaceWidth;
    readonly Dictionary<uint, Glyph> glyphs = [];

    internal Face(string path)
    {
        // Both libraries read from the same mapped file, which stays open as long as the typeface lives.
        data = SKData.Create(path);
        typeface = SKTypeface.FromData(data) ?? throw new InvalidDataException("that is no font file");
        using var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly);
        using var source = new HarfBuzzSharp.Face(blob, 0);
        shaper = new HarfBuzzSharp.Font(source);
        unitsPerEm = typeface.UnitsPerEm;
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        if (shaper.TryGetNominalGlyph(' ', out space))
            spaceWidth = shaper.GetHorizontalGlyphAdvance(space);
        using var font = new SKFont(typeface, 1);
        LineHeight = font.Spacing;
        CapHeight = font.Metrics.CapHeight;
    }

    /// <summary>The same letters, drawn heavier by a share of the size.</summary>
    internal Face(Face lighter, float by)
    {
        (data, typeface, shaper, unitsPerEm) = (lighter.data, lighter.typeface, lighter.shaper, lighter.unitsPerEm);
        (space, spaceWidth) = (lighter.space, lighter.spaceWidth);
        (LineHeight, CapHeight) = (lighter.LineHeight, lighter.CapHeight);
        Weight = lighter.Weight + by;
    }

    internal float LineHeight { get; }

    internal float CapHeight { get; }

    internal float Weight { get; }

    internal bool Has(int letter) => shaper.TryGetNominalGlyph(letter, out _);

    /// <summary>Adds the letters of a part of the text, left to right, with the marks where they belong.</summary>
    internal void Shape(ReadOnlySpan<char> text, int start, int length, List<PlacedGlyph> into)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            // Some fonts pull a letter over the space before it, and words run together.
            var advance = (infos[i].Codepoint == space ? spaceWidth : places[i].XAdvance) / unitsPerEm;
            into.Add(new PlacedGlyph(
                Of(infos[i].Codepoint),
                (int)infos[i].Cluster,
                advance > 0 ? advance + Weight : 0,
                new(places[i].XOffset / unitsPerEm, places[i].YOffset / unitsPerEm)));
        }
    }

    internal SKPath? Form(uint glyph)
    {
        using var font = new SKFont(typeface, 1) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        return font.GetGlyphPath((ushort)glyph);
    }

    Glyph Of(uint id)
    {
        ref var glyph = ref CollectionsMarshal.GetValueRefOrAddDefault(glyphs, id, out _);
        return glyph ??= new Glyph(this, id);
    }
}
