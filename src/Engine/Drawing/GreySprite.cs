/*
 * Shows another sprite in grey: it takes over name, size, border and pixel size, and greys the
 * pixels once the other has filled them.
 */
namespace BrickVolley.Engine;

sealed class GreySprite : Sprite
{
    readonly Sprite colored;

    internal GreySprite(Sprite colored) : base(colored.Name, colored.Size) => (this.colored, Border) = (colored, colored.Border);

    internal override bool IsQuick => colored.IsQuick;

    internal override (int Width, int Height) PixelsAt(float scale) => colored.PixelsAt(scale);

    internal override void Fill(Span<byte> pixels, int width, int height)
    {
        colored.Fill(pixels, width, height);
        for (var at = 0; at < pixels.Length; at += 4)
        {
            // The weights add up to 256, so 255 in all three stays 255.
            var light = (pixels[at] * 77 + pixels[at + 1] * 151 + pixels[at + 2] * 28) >> 8;
            pixels[at] = pixels[at + 1] = pixels[at + 2] = (byte)light;
        }
    }
}
