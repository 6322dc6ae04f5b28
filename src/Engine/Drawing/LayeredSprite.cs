using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>One of the pictures of a <see cref="LayeredSprite"/>.</summary>
/// <param name="Picture">Its address.</param>
/// <param name="Tint">Multiplied with it.</param>
public readonly record struct Layer(string Picture, Color Tint, bool IsMirrored = false);

/// <summary>
/// Drawings on top of each other, their middles at one place, as one picture: a still scene, however rich, costs no
/// more to show than its ground.
/// </summary>
public sealed class LayeredSprite : Sprite
{
    readonly (SvgSprite Picture, Layer Layer)[] layers;

    public LayeredSprite(string name, params IEnumerable<Layer> layers) : this(name, [.. layers.Select(static layer =>
        (SvgSprite.Open(Assets.PathOf(layer.Picture)) ?? throw new AssetException($"No drawing at \"{layer.Picture}\""), layer))])
    {
    }

    LayeredSprite(string name, (SvgSprite Picture, Layer)[] layers)
        : base(name, new(layers.Max(static layer => layer.Picture.Size.X), layers.Max(static layer => layer.Picture.Size.Y)))
    {
        this.layers = layers;
        Atlas.Current?.Prepare(this);
    }

    internal override void Fill(Span<byte> pixels, int width, int height) => Pixels.Paint(pixels, width, height, canvas =>
    {
        canvas.Translate(width / 2f, height / 2f);
        canvas.Scale(width / Size.X, height / Size.Y);
        foreach (var (picture, layer) in layers)
        {
            using var filter = SKColorFilter.CreateBlendMode(ToSkia(layer.Tint), SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            canvas.Scale(layer.IsMirrored ? -1 : 1, 1);
            canvas.Translate(-picture.Size.X / 2, -picture.Size.Y / 2);
            picture.Draw(canvas);
            canvas.Restore();
        }
    });

    static SKColor ToSkia(Color color) => (SKColor)new SKColorF(color.R, color.G, color.B, color.A);
}
