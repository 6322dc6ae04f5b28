using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace BrickVolley.Engine;

/// <summary>A picture from an SVG file. Only its first tag is read until it is drawn.</summary>
sealed class SvgSprite(string path, Vector2 size) : Sprite(Path.GetFileNameWithoutExtension(path), size)
{
    /// <summary>Addresses end in ".png", as the game's tables have them; the files are drawings.</summary>
    internal static Sprite? Read(string path)
    {
        path = Path.ChangeExtension(path, ".svg");
        if (!File.Exists(path))
            return null;
        using var reader = XmlReader.Create(path, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        var box = Numbers(reader.GetAttribute("viewBox"));
        var size = new Vector2(Length(reader.GetAttribute("width")) ?? box[2], Length(reader.GetAttribute("height")) ?? box[3]);
        var border = reader.GetAttribute("data-border") is { } text ? Numbers(text) : [0, 0, 0, 0];
        return new SvgSprite(path, size) { Border = new Border(border[0], border[1], border[2], border[3]) };
    }

    internal override void Fill(Span<byte> pixels, int width, int height)
    {
        using var svg = new SKSvg();
        var picture = svg.Load(path) ?? throw new InvalidDataException($"\"{path}\" is no drawing");
        unsafe
        {
            fixed (byte* start = &MemoryMarshal.GetReference(pixels))
            {
                var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
                using var surface = SKSurface.Create(info, (nint)start);
                surface.Canvas.Scale(width / Size.X, height / Size.Y);
                surface.Canvas.DrawPicture(picture);
            }
        }
    }

    static float? Length(string? text) =>
        text is null || text.EndsWith('%') ? null : float.Parse(text.Replace("px", ""), CultureInfo.InvariantCulture);

    static float[] Numbers(string? text)
    {
        var numbers = (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return numbers.Length == 4
            ? Array.ConvertAll(numbers, number => float.Parse(number, CultureInfo.InvariantCulture))
            : throw new InvalidDataException($"\"{text}\" should be four numbers");
    }
}
