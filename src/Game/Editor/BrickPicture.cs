using System.Numerics;

namespace BrickVolley;

/// <summary>A brick on a canvas, filling its rectangle.</summary>
sealed class BrickPicture : Graphic
{
    public BrickType Type;
    public int Status, Colour = 1;

    public BrickPicture(BrickType type, int status = 0)
    {
        (Type, Status, TakesPointer) = (type, status, false);
    }

    public BrickLook Look => BrickLook.Of(Type, Status, Colour);

    /// <summary>From the brick's cells into its rectangle.</summary>
    public float Scale => RectNode.Width / (CellUnit.CellWidth * BrickKind.Of(Type).Columns);

    /// <summary>As large as fits, around the middle of a parent of that size.</summary>
    public BrickPicture Fitting(float width, float height, float mostCell = 1000)
    {
        var kind = BrickKind.Of(Type);
        var cell = Math.Min(mostCell, Math.Min(width / kind.Columns, height / kind.Rows));
        return this.Framed(cell * kind.Columns, cell * kind.Rows).At(Align.Center);
    }

    protected override void Draw(Painter painter, Color tint)
    {
        var cells = Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation(RectNode.Area.Min) * Node.WorldMatrix;
        foreach (var layer in Look.Layers)
            painter.Picture(layer.Sprite, layer.Place * cells, Rect.Around(default, layer.Size), layer.Color * tint, Glow, SpriteView.Unit);
    }
}
