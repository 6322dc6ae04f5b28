using System.Numerics;

namespace BrickVolley.Engine;

public sealed partial class Label
{
    const int MostEvenLines = 4;

    ShapedText? shaped;
    TextLayout? layout;
    Vector2 layoutArea;
    float shownSize;

    /// <summary>The size that the letters have after shrinking.</summary>
    public float ShownSize => Layout is null ? size : shownSize;

    /// <summary>What is shown, without tags.</summary>
    public string PlainText => Shaped?.Text ?? "";

    public Vector2 PreferredSize(float width) =>
        Shaped is { } shaped ? Wrap(shaped, width / size).Size * size : default;

    /// <summary>Which link lies there, counted in the order of the text; -1 for none.</summary>
    /// <param name="camera">Who looks at the label's canvas; none means the main camera.</param>
    public int LinkAt(Vector2 screenPoint, Camera? camera = null)
    {
        if (Layout is not { } layout || (camera ?? Camera.Main) is not { } seenBy)
            return -1;
        var point = Node.ToLocal(seenBy.ToWorld(screenPoint));
        for (var line = 0; line < layout.Lines.Length; line++)
        {
            var own = layout.Lines[line];
            var pen = layout.StartOf(line, RectNode.Area, Align, shownSize);
            var middle = pen.Y + layout.Text.Font.CapHeight * own.Scale / 2 * shownSize;
            if (MathF.Abs(point.Y - middle) > own.Height / 2 * shownSize)
                continue;
            for (var i = own.Start; i < own.End; i++)
            {
                var next = pen.X + layout.Text.Glyphs[i].Advance * shownSize;
                if (point.X >= pen.X && point.X < next)
                    return layout.Text.Tags[layout.Text.Glyphs[i].Tag].Link;
                pen.X = next;
            }
        }
        return -1;
    }

    /// <summary>Where a caret stands before that letter of the shown text, in the node's own space.</summary>
    public Rect CaretAt(int index)
    {
        if (Layout is not { } layout)
            return default;
        var line = layout.Lines.Length - 1;
        while (line > 0 && layout.FirstLetterOf(line) > index)
            line--;
        var own = layout.Lines[line];
        var pen = layout.StartOf(line, RectNode.Area, Align, shownSize);
        for (var i = own.Start; i < own.End && layout.Text.Glyphs[i].Letter < index; i++)
            pen.X += layout.Text.Glyphs[i].Advance * shownSize;
        var height = own.Scale * shownSize;
        return new Rect(pen.X, pen.Y + (layout.Text.Font.CapHeight * own.Scale * shownSize - height) / 2, 0, height);
    }

    /// <summary>The place between letters that is nearest to a point of the node's own space.</summary>
    public int IndexAt(Vector2 point)
    {
        var (nearest, least) = (0, float.PositiveInfinity);
        for (var index = 0; index <= PlainText.Length; index++)
        {
            var caret = CaretAt(index);
            // A caret on another line is always further away than one on the same.
            var away = MathF.Abs(caret.Min.X - point.X) + MathF.Max(0, MathF.Abs(caret.Center.Y - point.Y) - caret.Height * 0.6f) * 1000;
            // Before the marks of a letter there is no place for a caret.
            if (away <= least)
                (nearest, least) = (index, away);
        }
        return nearest;
    }

    ShapedText? Shaped
    {
        get
        {
            if (shaped is null && Font.For(this, font) is { } used)
            {
                var options = (readsTags ? TextOptions.ReadsTags : 0) | (upperCase ? TextOptions.UpperCase : 0);
                shaped = new ShapedText(used, isOneLine ? text.ReplaceLineEndings(" ") : text, options, letterSpacing / 100 + style.LetterSpacing, size);
                MissingLetters.Report(shaped, this);
            }
            return shaped;
        }
    }

    internal TextLayout? Layout
    {
        get
        {
            var area = RectNode.Size;
            if (Shaped is { } shaped && (layout is null || layoutArea != area))
            {
                layoutArea = area;
                layout = Fit(shaped, area);
            }
            return layout;
        }
    }

    TextLayout Fit(ShapedText shaped, Vector2 area)
    {
        // A rectangle without a width has no borders to keep.
        if (area.X <= 0)
            area = new Vector2(float.PositiveInfinity);
        shownSize = size;
        var fitted = Wrap(shaped, area.X / size);
        if (smallestSize > 0 && smallestSize < size && !Fits(fitted, size))
        {
            // Whole sizes keep the search short and the letters' pictures few.
            var (low, high) = (0, (int)MathF.Ceiling(size - smallestSize));
            while (low < high)
            {
                var middle = (low + high) / 2;
                var tried = Math.Max(smallestSize, size - middle);
                if (Fits(Wrap(shaped, area.X / tried), tried))
                    high = middle;
                else
                    low = middle + 1;
            }
            shownSize = Math.Max(smallestSize, size - low);
            fitted = Wrap(shaped, area.X / shownSize);
        }
        if (Align.Share().X == 0.5f && fitted.Lines.Length is > 1 and <= MostEvenLines && !fitted.BreaksWords)
            fitted = Even(shaped, fitted, area.X / shownSize);
        return cutsOff ? fitted.Cut(area.X / shownSize, area.Y / shownSize) : fitted;

        bool Fits(TextLayout tried, float at) =>
            !tried.BreaksWords && tried.Size.X * at <= area.X + 0.01f && tried.TightHeight * at <= area.Y + 0.01f;
    }

    /// <summary>Centred lines look best at about the same length: as narrow as it gets without a further line.</summary>
    TextLayout Even(ShapedText shaped, TextLayout wide, float widest)
    {
        var narrowest = widest / 2;
        for (var round = 0; round < 5; round++)
        {
            var middle = (narrowest + widest) / 2;
            var tried = Wrap(shaped, middle);
            if (tried.Lines.Length == wide.Lines.Length && !tried.BreaksWords)
                (wide, widest) = (tried, middle);
            else
                narrowest = middle;
        }
        return wide;
    }

    TextLayout Wrap(ShapedText shaped, float widest) =>
        lineSpacing == 0 && (!wraps || shaped.Natural.Size.X <= widest)
            ? shaped.Natural
            : new TextLayout(shaped, wraps ? widest : float.PositiveInfinity, lineSpacing / 100);
}
