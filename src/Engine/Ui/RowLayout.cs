/*
 * Measures a row of children and sets them side by side; both passes take widths from Layouts, and
 * Arrange alone shares out spare width by Grow.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>From left to right.</summary>
public sealed class RowLayout() : LineLayout(Align.Left)
{
    public override Vector2 PreferredSize(float width)
    {
        // Each child adds one gap, so widths 10 and 20 with spacing 5 give -5 + 15 + 25 = 35.
        var size = new Vector2(-Spacing, 0);
        foreach (var child in Children)
        {
            var own = Layouts.WidthOf(child);
            size.X += own + Spacing;
            size.Y = MathF.Max(size.Y, Layouts.HeightOf(child, own));
        }
        return Vector2.Max(size, default) + Rims;
    }

    internal override void Arrange(RectNode node)
    {
        var inside = Inside(node);
        var free = inside.Width + Spacing;
        var grow = 0f;
        foreach (var child in Children)
        {
            free -= Layouts.WidthOf(child) + Spacing;
            grow += GrowOf(child);
        }
        var share = Align.Share();
        var perGrow = grow > 0 ? MathF.Max(free, 0) / grow : 0;
        // Growing children use up spare width, which leaves nothing to align; an overfull row has
        // negative free and shifts by its share.
        var x = inside.Min.X + (perGrow > 0 ? 0 : free * share.X);
        foreach (var child in Children)
        {
            var width = Layouts.WidthOf(child) + GrowOf(child) * perGrow;
            var height = Stretches ? inside.Height : Layouts.HeightOf(child, width);
            Place(child, new Vector2(x, inside.Min.Y + (inside.Height - height) * share.Y), new Vector2(width, height));
            x += width + Spacing;
        }
    }
}
