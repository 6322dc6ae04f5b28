/*
 * Keeps a picture's encoded bytes: Read takes only the size from them, and Fill decodes them anew
 * on each call, stretched to the size asked for.
 */
using System.Numerics;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>A picture made of pixels, from a file's bytes.</summary>
sealed class FileSprite : Sprite
{
    readonly byte[] file;

    FileSprite(string name, byte[] file, SKImageInfo info) : base(name, new Vector2(info.Width, info.Height)) => this.file = file;

    internal static FileSprite? Read(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        // Null when no codec is found for the bytes; otherwise one pixel of the file is one unit
        // of the sprite's size.
        return codec is null ? null : new FileSprite(name, file, codec.Info);
    }

    internal override void Fill(Span<byte> pixels, int width, int height)
    {
        using var image = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("The file is broken");
        Pixels.Paint(pixels, width, height, canvas =>
            canvas.DrawImage(image, new SKRect(0, 0, width, height), new SKSamplingOptions(SKCubicResampler.Mitchell)));
    }
}
