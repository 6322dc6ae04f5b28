namespace BrickVolley;

/// <summary>A kind of row and the name that rows call it by.</summary>
[Copied]
public sealed record PairVerticalScrollRect(string name, VerticalScrollRectItem? item);

/// <summary>The rows of a <see cref="VerticalScrollRect"/>, top to bottom.</summary>
[Copied]
public sealed class VerticalScrollRectTotalData
{
    public readonly List<VerticalScrollRectItemData> m_list = [];
    public float m_contentHeight;

    public void Clear()
    {
        m_list.Clear();
        m_contentHeight = 0;
    }
}

/// <param name="name">Of the row's kind.</param>
/// <param name="data">Handed to the item that shows the row.</param>
public sealed class VerticalScrollRectItemData(string name, float length, object? data)
{
    public readonly object? data = data;
    public readonly string name = name;
    public int Index;

    /// <summary>The row's upper edge; the content's lies at 0.</summary>
    public float AnchorPositionY { get; set; }

    public float Length { get; } = length;

    /// <summary>Shows the row while it is in view.</summary>
    public VerticalScrollRectItem? Item { get; set; }

    // A row that only touches an edge of the view is shown.

    public bool IsHideUpside(float scrolled) => scrolled + AnchorPositionY - Length > 0;

    public bool IsHideDownside(float scrolled, float view) => scrolled + AnchorPositionY < -view;

    public bool IsShow(float scrolled, float view) => !IsHideUpside(scrolled) && !IsHideDownside(scrolled, view);
}
