/*
 * Places children in cells of one size, whatever size they had. PreferredSize and Arrange both go
 * through PerRow and SizeOf, so measuring and placing break rows by the same rule.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Cells of one size, row by row from the upper left.</summary>
public sealed class GridLayout() : Layout(Align.Upper)
{
    Vector2 cellSize = new(100), spacing;
    int columns;

    public Vector2 CellSize
    {
        get => cellSize;
        set => Set(ref cellSize, value);
    }

    public Vector2 Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>0: as many as the width has room for.</summary>
    public int Columns
    {
        get => columns;
        set => Set(ref columns, value);
    }

    public override Vector2 PreferredSize(float width) => SizeOf(Count(), width - Rims.X) + Rims;

    internal override void Arrange(RectNode node)
    {
        var inside = Inside(node);
        var count = Count();
        var used = SizeOf(count, inside.Width);
        var share = Align.Share();
        var perRow = PerRow(count, inside.Width);
        var corner = new Vector2(
            inside.Min.X + (inside.Width - used.X) * share.X,
            inside.Max.Y - (inside.Height - used.Y) * (1 - share.Y));
        var index = 0;
        foreach (var child in Children)
        {
            // Y points up, so rows count negative, and Place wants the lower left corner, hence
            // the cell's height comes off. At three per row, index 4 lands in column 1 of row 1.
            var cell = corner + new Vector2(index % perRow, -(index / perRow)) * (cellSize + spacing) - new Vector2(0, cellSize.Y);
            Place(child, cell, cellSize);
            index++;
        }
    }

    Vector2 SizeOf(int count, float inside)
    {
        // Otherwise an empty grid would measure minus one spacing.
        if (count == 0)
            return default;
        var perRow = PerRow(count, inside);
        // Rounds up: 7 cells at 3 per row make 3 rows.
        var rows = (count + perRow - 1) / perRow;
        return new Vector2(Math.Min(count, perRow), rows) * (cellSize + spacing) - spacing;
    }

    /// <summary>
    /// The last cell needs no spacing after it, so one is added to the width: 320 holds three cells
    /// of 100 spaced by 10. The 0.01 absorbs rounding. An infinite width puts all in one row.
    /// </summary>
    int PerRow(int count, float inside) =>
        columns > 0 ? columns
        : float.IsFinite(inside) ? Math.Max(1, (int)((inside + spacing.X + 0.01f) / (cellSize.X + spacing.X)))
        : Math.Max(1, count);

    int Count()
    {
        var count = 0;
        foreach (var _ in Children)
            count++;
        return count;
    }
}
