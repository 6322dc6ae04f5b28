using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Beside a <see cref="ScrollArea"/>: a list of any length that only makes the cells one sees. A cell that leaves
/// the view is used again for one that enters it.
/// </summary>
public sealed class GridList : Component
{
    /// <summary>A longer way is jumped, so that the eye can follow the rest.</summary>
    const float LongestGlide = 2000;

    readonly List<RectNode?> cells = [];
    readonly Stack<RectNode> idle = new();
    int first, end;

    /// <summary>What is copied for each cell; it gives the cells' size and hides itself.</summary>
    public required RectNode Cell { get; set; }

    /// <summary>Cells side by side, across the direction of scrolling.</summary>
    public int Across { get; set; } = 1;

    public Vector2 Spacing { get; set; }

    /// <summary>Space before the first cell.</summary>
    public float Offset { get; set; }

    /// <summary>Fills a cell for an index; called whenever a cell gets another one.</summary>
    public Action<Node, int>? Fill { get; set; }

    public int Count => cells.Count;

    ScrollArea Area => Node.Need<ScrollArea>();

    RectNode Content => Area.Content ?? throw new InvalidOperationException($"{this} has no content to put cells in");

    bool IsHorizontal => Area is { Horizontal: true, Vertical: false };

    Vector2 CellStep => Cell.Size + Spacing;

    /// <summary>Shows so many cells, all filled anew. It stays where it was scrolled to, as far as it still reaches.</summary>
    public void Show(int count)
    {
        count = Math.Max(0, count);
        var content = Content;
        var isNew = cells.Count == 0;
        while (cells.Count > count)
        {
            Park(cells.Count - 1);
            cells.RemoveAt(cells.Count - 1);
        }
        while (cells.Count < count)
            cells.Add(null);
        var across = Math.Max(1, Across);
        var rows = (count + across - 1) / across;
        var length = Offset + rows * (IsHorizontal ? CellStep.X : CellStep.Y);
        content.Pivot = new Vector2(0, 1);
        if (IsHorizontal)
        {
            content.Anchor(Vector2.Zero, new Vector2(0, 1));
            content.Width = Math.Max(length, View.Width);
        }
        else
        {
            content.Anchor(new Vector2(0, 1), Vector2.One);
            content.Height = Math.Max(length, View.Height);
        }
        var place = isNew ? default : Within(content.AnchoredPosition);
        if (place != content.AnchoredPosition)
            Area.GlideTo(place, 0);
        Refresh();
    }

    /// <summary>Fills all cells in view again.</summary>
    public void Refresh()
    {
        var (from, to) = (first, end);
        Update();
        for (var index = Math.Max(first, from); index < Math.Min(end, to); index++)
            FillCell(index);
    }

    /// <summary>The cell of that index, or null while it is out of view.</summary>
    public Node? GetItemObjByIndex(int index) => index >= 0 && index < cells.Count ? cells[index] : null;

    /// <summary>Brings that cell to the middle of the view; in no time, or gliding.</summary>
    public void ToIndex(int index, float time)
    {
        if (index < 0 || index >= cells.Count)
            return;
        var place = PlaceOf(index);
        Area.GlideTo(Within(IsHorizontal ? new Vector2(-place.X, 0) : new Vector2(0, -place.Y - View.Height / 2)), time, LongestGlide);
        Update();
    }

    protected override void OnCreate() => Cell.Active = false;

    protected override void OnEnable() => Area.Scrolled += OnScrolled;

    protected override void OnDisable()
    {
        if (Node.Get<ScrollArea>() is { } area)
            area.Scrolled -= OnScrolled;
    }

    RectNode View => (RectNode)Content.Parent!;

    void OnScrolled(Vector2 position) => Update();

    /// <summary>The nearest place of the content at which it covers the view.</summary>
    Vector2 Within(Vector2 place)
    {
        var room = Vector2.Max(Content.Size - View.Size, default);
        return IsHorizontal
            ? Content.AnchoredPosition with { X = Math.Clamp(place.X, -room.X, 0) }
            : Content.AnchoredPosition with { Y = Math.Clamp(place.Y, 0, room.Y) };
    }

    /// <summary>Parks the cells that left the view and makes those that entered it.</summary>
    void Update()
    {
        var across = Math.Max(1, Across);
        var step = IsHorizontal ? CellStep.X : CellStep.Y;
        var scrolled = (IsHorizontal ? -Content.AnchoredPosition.X : Content.AnchoredPosition.Y) - Offset;
        var length = IsHorizontal ? View.Width : View.Height;
        var from = Math.Clamp((int)MathF.Floor(scrolled / step) * across, 0, cells.Count);
        var to = Math.Clamp(((int)MathF.Floor((scrolled + length) / step) + 1) * across, from, cells.Count);
        for (var index = first; index < Math.Min(end, cells.Count); index++)
            if (index < from || index >= to)
                Park(index);
        (first, end) = (from, to);
        for (var index = from; index < to; index++)
            if (!cells[index].Alive())
                Make(index);
    }

    void Make(int index)
    {
        var cell = idle.Count > 0 ? idle.Pop() : (RectNode)Cell.CopyAsleep(Content);
        cells[index] = cell;
        cell.Name = index.ToString();
        cell.Pivot = new Vector2(0, 1);
        cell.Anchor(cell.Pivot, cell.Pivot);
        cell.AnchoredPosition = PlaceOf(index);
        cell.Active = true;
        FillCell(index);
    }

    void Park(int index)
    {
        if (cells[index] is { IsDestroyed: false } cell)
        {
            cell.Active = false;
            idle.Push(cell);
        }
        cells[index] = null;
    }

    void FillCell(int index)
    {
        if (cells[index] is { } cell && Fill is { } fill)
            try
            {
                fill(cell, index);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Cell {index} of {this}");
            }
    }

    /// <summary>The upper left corner of a cell.</summary>
    Vector2 PlaceOf(int index)
    {
        var across = Math.Max(1, Across);
        var (row, column) = (index / across, index % across);
        return IsHorizontal
            ? new Vector2(Offset + row * CellStep.X, -column * CellStep.Y)
            : new Vector2(column * CellStep.X, -Offset - row * CellStep.Y);
    }
}
