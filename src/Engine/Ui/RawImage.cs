namespace BrickVolley.Engine;

/// <summary>Any part of a picture; beyond its edges the picture goes on from the other side.</summary>
public class RawImage : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>(0, 0) to (1, 1) is the whole picture.</summary>
    public Rect Uv { get; set; } = Painter.Whole;

    protected override void Draw(Painter painter, Color tint)
    {
        if (Sprite is { } sprite)
            painter.Repeat(sprite, Node.WorldMatrix, RectNode.Area, Uv, tint, Glow);
    }
}
