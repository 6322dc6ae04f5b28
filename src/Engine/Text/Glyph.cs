namespace BrickVolley.Engine;

/// <summary>Which picture of a letter is wanted: the plain one has no outline, lip or softness.</summary>
/// <param name="Pixels">The size of the letters in the picture.</param>
readonly record struct GlyphLook(float Outline, float Lip, float Softness, int Pixels)
{
    /// <summary>Sizes grow in steps, so that a text that swells or shrinks needs few pictures.</summary>
    static readonly int[] steps = [.. Enumerable.Range(0, 25).Select(static step => (int)MathF.Round(8 * MathF.Pow(2, step / 4f)))];

    /// <summary>Pictures finer than the screen keep letters crisp between its pixels; small ones need it most.</summary>
    const int Finer = 7;

    internal static int StepFor(float pixels)
    {
        foreach (var step in steps)
            if (step >= pixels + Finer)
                return step;
        return steps[^1];
    }
}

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
        var made = new GlyphSprite(face, id, look, GlyphSprite.AreaOf(form, look));
        pictures.Add(made);
        return made;
    }
}
