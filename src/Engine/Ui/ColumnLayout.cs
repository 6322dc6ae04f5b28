/*
 * Stacks the children downwards. PreferredSize measures the column for a given width, and Arrange
 * places the children by the same width rule, handing spare height to those that grow.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>From top to bottom.</summary>
public sealed class ColumnLayout() : LineLayout(Align.Upper)
{
    public override Vector2 PreferredSize(float width)
    {
        // Starts one spacing short because each child adds one: heights 100 and 50 with spacing 10
        // give 160.
        var size = new Vector2(0, -Spacing);
        foreach (var child in Children)
        {
            var own = WidthOf(child, width - Rims.X);
            size.X = MathF.Max(size.X, own);
            size.Y += Layouts.HeightOf(child, own) + Spacing;
        }
        return Vector2.Max(size, default) + Rims;
    }

    internal override void Arrange(RectNode node)
    {
        var inside = Inside(node);
        var free = inside.Height + Spacing;
        var grow = 0f;
        foreach (var child in Children)
        {
            free -= Layouts.HeightOf(child, WidthOf(child, inside.Width)) + Spacing;
            grow += GrowOf(child);
        }
        var share = Align.Share();
        var perGrow = grow > 0 ? MathF.Max(free, 0) / grow : 0;
        // Growing children use up the free height, so the column starts at the top; otherwise the
        // alignment's share decides how much stays above.
        var y = inside.Max.Y - (perGrow > 0 ? 0 : free * (1 - share.Y));
        foreach (var child in Children)
        {
            var width = WidthOf(child, inside.Width);
            var height = Layouts.HeightOf(child, width) + GrowOf(child) * perGrow;
            y -= height;
            Place(child, new Vector2(inside.Min.X + (inside.Width - width) * share.X, y), new Vector2(width, height));
            y -= Spacing;
        }
    }

    /// <summary>
    /// At an infinite width there is nothing to stretch to, so the child's own width counts.
    /// </summary>
    float WidthOf(RectNode child, float inside) =>
        Stretches && float.IsFinite(inside) ? inside : Layouts.WidthOf(child);
}
