using System.Buffers;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace BrickVolley.Engine;

/// <summary>Rows of premultiplied red, green, blue and alpha, topmost first. The bytes may go on after the last row.</summary>
readonly record struct Pixels(int Width, int Height, byte[] Bytes) : IDisposable
{
    /// <summary>A small one of its own: the shared one would keep what each size of the window once took.</summary>
    static readonly ArrayPool<byte> pool = ArrayPool<byte>.Create(4 << 20, 4);

    /// <summary>No point is transparent, not even a little.</summary>
    internal bool IsSolid => !MemoryMarshal.Cast<byte, uint>(Bytes.AsSpan(0, Width * Height * 4)).ContainsAnyInRange(0u, 0xFEFFFFFF);

    internal static Pixels Of(Sprite sprite, float scale)
    {
        var (width, height) = sprite.PixelsAt(scale);
        var pixels = Empty(width, height);
        var rows = pixels.Bytes.AsSpan(0, width * height * 4);
        rows.Clear();
        sprite.Fill(rows, width, height);
        return pixels;
    }

    /// <summary>From a PNG or JPEG file.</summary>
    internal static unsafe Pixels Read(string path)
    {
        using var codec = SKCodec.Create(path) ?? throw new InvalidDataException($"\"{path}\" is no picture");
        var info = codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Premul);
        var pixels = Empty(info.Width, info.Height);
        fixed (byte* start = pixels.Bytes)
            codec.GetPixels(info, (nint)start);
        return pixels;
    }

    /// <summary>Lets somebody draw into rows of pixels.</summary>
    internal static unsafe void Paint(Span<byte> rows, int width, int height, Action<SKCanvas> paint)
    {
        fixed (byte* start = rows)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            paint(surface.Canvas);
        }
    }

    public void Dispose() => pool.Return(Bytes);

    /// <summary>The same with its outermost pixels repeated to that size.</summary>
    internal Pixels WithRim(int rim, int width, int height)
    {
        var larger = Empty(width, height);
        var from = MemoryMarshal.Cast<byte, uint>(Bytes);
        var to = MemoryMarshal.Cast<byte, uint>(larger.Bytes.AsSpan());
        for (var y = 0; y < height; y++)
        {
            var source = from.Slice(Math.Clamp(y - rim, 0, Height - 1) * Width, Width);
            var row = to.Slice(y * width, width);
            source.CopyTo(row[rim..]);
            row[..rim].Fill(source[0]);
            row[(rim + Width)..].Fill(source[^1]);
        }
        return larger;
    }

    /// <summary>Both sides must be even.</summary>
    internal Pixels Halved()
    {
        var half = Empty(Width / 2, Height / 2);
        var to = half.Bytes;
        var at = 0;
        for (var y = 0; y < half.Height; y++)
        {
            var upper = Bytes.AsSpan(2 * y * Width * 4, Width * 4);
            var lower = Bytes.AsSpan((2 * y + 1) * Width * 4, Width * 4);
            for (var x = 0; x < upper.Length; x += 8)
                for (var part = x; part < x + 4; part++)
                    to[at++] = (byte)((upper[part] + upper[part + 4] + lower[part] + lower[part + 4] + 2) >> 2);
        }
        return half;
    }

    /// <summary>What the window showed, as a PNG file.</summary>
    internal void Save(string path) => File.WriteAllBytes(path, Encode(SKEncodedImageFormat.Png, 100, SKAlphaType.Opaque));

    internal unsafe byte[] Encode(SKEncodedImageFormat format, int quality, SKAlphaType alpha)
    {
        fixed (byte* start = Bytes)
        {
            using var image = SKImage.FromPixelCopy(new SKImageInfo(Width, Height, SKColorType.Rgba8888, alpha), (nint)start);
            using var data = image.Encode(format, quality);
            return data.ToArray();
        }
    }

    static Pixels Empty(int width, int height) => new(width, height, pool.Rent(width * height * 4));
}
