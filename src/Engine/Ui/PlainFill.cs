using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>The rectangle in one colour.</summary>
public sealed class PlainFill : Graphic
{
    public PlainFill() { }

    public PlainFill(Color color) => Color = color;

    protected override void Draw(Painter painter, Color tint) =>
        painter.Quad(null, Node.WorldMatrix, RectNode.Area, new Rect(Vector2.Zero, Vector2.One), tint, Glow);
}
