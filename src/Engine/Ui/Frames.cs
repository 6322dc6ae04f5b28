using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// The plain rectangles that screens are built of; templates say "using static" to name them shortly.
/// </summary>
public static class Frames
{
    public static RectNode Frame(float width, float height, params ReadOnlySpan<Node> children) =>
        new RectNode("Frame", width, height).With(children);

    /// <summary>Side by side, as large as its children need.</summary>
    public static RectNode Row(float spacing, params ReadOnlySpan<Node> children) =>
        new RectNode("Row", new RowLayout { Spacing = spacing }, new FitContent()).With(children);

    /// <summary>One below the other, as large as its children need.</summary>
    public static RectNode Column(float spacing, params ReadOnlySpan<Node> children) =>
        new RectNode("Column", new ColumnLayout { Spacing = spacing }, new FitContent()).With(children);

    public static RectNode Grid(int columns, Vector2 cellSize, Vector2 spacing, params ReadOnlySpan<Node> children) =>
        new RectNode("Grid", new GridLayout { Columns = columns, CellSize = cellSize, Spacing = spacing }, new FitContent())
            .With(children);

    /// <summary>
    /// A window onto a content that the player pushes. Both have their pivots at the upper left, so that a content
    /// at rest lies at zero.
    /// </summary>
    public static T Scrolling<T>(T area, float width, float height, params ReadOnlySpan<Node> content) where T : ScrollArea
    {
        var inside = new RectNode("Content", width, height) { Pivot = new(0, 1) };
        var window = new RectNode(typeof(T).Name, width, height, area, new Clip(), new TouchArea()) { Pivot = new(0, 1) };
        window.Add(inside);
        inside.Anchor(area.Vertical ? new(0, 1) : Vector2.Zero, area.Vertical ? Vector2.One : new(0, 1));
        inside.AnchoredPosition = default;
        inside.Size = window.Size;
        area.Content = inside.With(content);
        return area;
    }
}
