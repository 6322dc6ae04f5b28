using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A picture in the world, its middle at the node's place.</summary>
public sealed class SpriteView : Drawable
{
    /// <summary>World units to a unit of the picture.</summary>
    public const float Unit = 0.01f;

    Vector2? size;

    public SpriteView() { }

    public SpriteView(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public bool IsGrey { get; set; }

    /// <summary>In the node's space. The picture's own until it is set; rims then keep their width.</summary>
    public Vector2 Size
    {
        get => size ?? (Sprite?.Size ?? default) * Unit;
        set => size = value;
    }

    public Rect Area => Rect.Around(default, Size);

    protected override Rect? Bounds => Area.Transform(Node.WorldMatrix);

    protected override void Draw(Painter painter, Color tint)
    {
        if (Sprite is not { } sprite)
            return;
        var place = Node.WorldMatrix;
        if (FlipX || FlipY)
            place = Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1) * place;
        painter.Picture(IsGrey ? sprite.Grey : sprite, place, Area, tint, Glow, Unit);
    }
}
