namespace BrickVolley.Engine;

/// <summary>
/// Brings rectangles in order that something changed, late in the frame. What lies at rest costs nothing.
/// </summary>
static class Layouts
{
    const int MostRounds = 4;

    static List<RectNode> old = [], inWork = [];
    static readonly List<Layout> active = [];
    static int treeVersion;
    static bool isArranging;

    internal static void Add(Layout layout)
    {
        active.Add(layout);
        Changed(layout.Node);
    }

    internal static void Remove(Layout layout) => active.Remove(layout);

    /// <summary>Something that the size or place of a node hangs on is different: its text, a spacing, a child.</summary>
    internal static void Changed(Node node)
    {
        if (!node.IsActive || node is not RectNode rect)
            return;
        var isPart = IsPart(rect);
        while (rect.Parent is RectNode parent && IsPart(parent))
        {
            rect = parent;
            isPart = true;
        }
        if (isPart && !old.Contains(rect))
            old.Add(rect);
    }

    internal static void Resized(RectNode node)
    {
        if (!isArranging && node.IsActive && (IsPart(node) || node.Parent is RectNode parent && IsPart(parent)))
            Changed(node);
    }

    internal static void Rebuild()
    {
        Canvas.FitAll();
        if (treeVersion != Life.TreeVersion)
        {
            treeVersion = Life.TreeVersion;
            foreach (var layout in active)
                if (layout.HasOtherChildren())
                    Changed(layout.Node);
        }
        // Who hears of its new size may change something in turn; what doesn't come to rest goes on next frame.
        for (var round = 0; round < MostRounds && old.Count > 0; round++)
        {
            (old, inWork) = (inWork, old);
            foreach (var rect in inWork)
                if (rect is { IsActive: true, IsDestroyed: false })
                    Rebuild(rect);
            inWork.Clear();
        }
    }

    /// <summary>Parents first: a child's size follows from what is in it, never from its present rectangle.</summary>
    internal static void Rebuild(RectNode node)
    {
        var isOuter = !isArranging;
        isArranging = true;
        try
        {
            Arrange(node);
        }
        finally
        {
            isArranging = !isOuter;
        }
    }

    static void Arrange(RectNode node)
    {
        if (Fitter(node) is { } fit && Content(node) is { } content)
        {
            if (fit.Width)
                node.Width = MathF.Min(fit.MostWidth, content.PreferredSize(float.PositiveInfinity).X);
            if (fit.Height)
                node.Height = content.PreferredSize(node.Width).Y;
        }
        if (node.Get<Layout>() is { Enabled: true } layout)
        {
            layout.Arrange(node);
            layout.HasOtherChildren();
        }
        for (var i = 0; i < node.ChildCount; i++)
            if (node.ChildList[i] is RectNode { Active: true, IsDestroyed: false } child)
                Arrange(child);
    }

    internal static float WidthOf(RectNode node) =>
        Fitter(node) is { Width: true } fit && Content(node) is { } content
            ? MathF.Min(fit.MostWidth, content.PreferredSize(float.PositiveInfinity).X) : node.Width;

    /// <param name="width">What the node is going to get.</param>
    internal static float HeightOf(RectNode node, float width) =>
        Fitter(node) is { Height: true } && Content(node) is { } content
            ? content.PreferredSize(width).Y : node.Height;

    static bool IsPart(RectNode node) => node.Get<Layout>() is { Enabled: true } || Fitter(node) is not null;

    static FitContent? Fitter(RectNode node) => node.Get<FitContent>() is { Enabled: true } fit ? fit : null;

    static ISized? Content(RectNode node) => node.Get<Layout>() as ISized ?? node.Get<ISized>();
}
