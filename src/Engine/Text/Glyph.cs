using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>How a letter's form is widened: the plain form for none of it.</summary>
readonly record struct GlyphLook(float Outline, float Lip, float Softness);

/// <summary>A letter of a font file and the pictures that were made of it so far.</summary>
sealed class Glyph(Face face, uint id)
{
    readonly List<GlyphSprite> pictures = [];
    bool isKnown;
    Rect form;

    internal Face Face => face;

    /// <summary>A letter that the font doesn't have.</summary>
    internal bool IsMissing => id == 0;

    /// <summary>Null for letters without a form, such as spaces.</summary>
    internal GlyphSprite? Picture(in GlyphLook look)
    {
        foreach (var picture in pictures)
            if (picture.Look == look)
                return picture;
        if (!isKnown)
        {
            isKnown = true;
            using var path = face.Form(id);
            if (path is not null && path.GetTightBounds(out var bounds))
                form = new Rect(bounds.Left, -bounds.Bottom, bounds.Width, bounds.Height).Grow(face.Weight / 2);
        }
        if (form.Width <= 0 || form.Height <= 0)
            return null;
        var made = new GlyphSprite(face, id, look, form);
        pictures.Add(made);
        return made;
    }
}
