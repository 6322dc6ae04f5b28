using System.Globalization;
using System.Numerics;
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
        var sprite = Open(path);
        if (sprite is not null)
            Atlas.Current?.Prepare(sprite);
        return sprite;
    }

    /// <summary>The same for a picture that is never shown alone.</summary>
    internal static SvgSprite? Open(string path)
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

    /// <summary>Draws something once, because the first drawing costs a hundred times the later ones.</summary>
    internal static void WarmUp()
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><defs><linearGradient id="a"><stop stop-color="#fff"/>
            </linearGradient></defs><g opacity=".5"><path d="M0 0h8a9 9 0 0 1 0 8z" fill="url(#a)" stroke="#000"/></g></svg>
            """)!;
        Pixels.Paint(new byte[8 * 8 * 4], 8, 8, canvas => canvas.DrawPicture(picture));
    }

    internal override void Fill(Span<byte> pixels, int width, int height) => Pixels.Paint(pixels, width, height, canvas =>
    {
        canvas.Scale(width / Size.X, height / Size.Y);
        Draw(canvas);
    });

    /// <summary>From (0, 0) on, in its own units.</summary>
    internal void Draw(SKCanvas canvas)
    {
        using var svg = new SKSvg();
        canvas.DrawPicture(svg.Load(path) ?? throw new InvalidDataException($"\"{path}\" is no drawing"));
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
