using System.Numerics;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>Texts that are hard to read where they stand: much smaller than meant, cut, too large, or over each other.</summary>
static class CrampedTexts
{
    const float leastSize = 0.6f, overhang = 2, overlap = 0.15f;

    internal static IEnumerable<string> In(Node root)
    {
        var labels = root.Tree().SelectMany(node => node.Components).OfType<Label>().ToList();
        foreach (var label in labels)
        {
            if (!label.IsActive)
                Fill(label);
            if (label.Text != "" && FaultOf(label) is { } fault)
                yield return $"{Name(label)} {fault}";
        }
        // What belongs together never covers each other; what scrolls by below may.
        foreach (var group in labels.Where(label => label.Text != "" && label.IsActive).GroupBy(label => label.Node.Parent).Select(group => group.ToList()))
            for (var i = 0; i < group.Count; i++)
                for (var j = 0; j < i; j++)
                    if (Overlap(AreaOf(group[i]), AreaOf(group[j])))
                        yield return $"{Name(group[i])} stands over {Name(group[j])}";
    }

    /// <summary>What sleeps until something happens gets its text only then.</summary>
    static void Fill(Label label)
    {
        if (label.Node.Get<CLabel>() is not { key: not "" } words)
            return;
        label.Font = Font.Default;
        label.UpperCase |= words.Uper;
        label.Text = words.value == "" ? LanUtil.getValue(words.key) : LanUtil.getValue(words.key, words.value);
    }

    static string? FaultOf(Label label)
    {
        var (layout, area, size) = (label.Layout!, label.RectNode.Size, label.ShownSize);
        var needed = new Vector2(layout.Size.X, layout.TightHeight) * size;
        return size < label.Size * leastSize - 0.5f ? $"shrinks to {size / label.Size:P0}"
            : layout.IsCut ? "is cut"
            : layout.BreaksWords ? "breaks a word"
            : area.X > 0 && (needed.X > area.X + overhang || needed.Y > area.Y + overhang) ? $"needs {needed:0} and has {area:0}"
            : null;
    }

    static bool Overlap(Rect a, Rect b)
    {
        var shared = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        return shared.X > 0 && shared.Y > overlap * Math.Min(a.Height, b.Height);
    }

    /// <summary>What the letters cover, without the air of the first and last line.</summary>
    static Rect AreaOf(Label label)
    {
        var layout = label.Layout!;
        var area = layout.AreaIn(label.RectNode.Area, label.Align, label.ShownSize);
        var air = new Vector2(0, (layout.Lines[0].Height - layout.Text.Font.CapHeight) / 2 * label.ShownSize);
        return new Rect(area.Min + air, area.Max - air).Transform(label.Node.WorldMatrix);
    }

    static string Name(Label label) => $"{label.Node.Path} \"{label.PlainText.ReplaceLineEndings("/")}\"";
}
