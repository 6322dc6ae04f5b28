/*
 * Draws the node's whole area as one quad without a picture, in the tint handed to Draw.
 */
namespace BrickVolley.Engine;

/// <summary>The rectangle in one colour.</summary>
public sealed class PlainFill : Graphic
{
    public PlainFill() { }

    public PlainFill(Color color) => Color = color;

    protected override void Draw(Painter painter, Color tint) =>
        painter.Quad(null, Node.WorldMatrix, RectNode.Area, Painter.Whole, tint, Glow);
}
