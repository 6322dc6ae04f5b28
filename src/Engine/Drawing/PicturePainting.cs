using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Repeated and partly shown pictures, put together from plain ones.</summary>
static class PicturePainting
{
    /// <summary>The picture over and over: each whole number of <paramref name="uv"/> is an edge of it.</summary>
    internal static void Repeat(this Painter painter, Sprite sprite, in Matrix3x2 place, Rect area, Rect uv, Color tint, float glow)
    {
        if (uv.Width <= 0 || uv.Height <= 0)
            return;
        var perUv = area.Size / uv.Size;
        for (var row = MathF.Floor(uv.Min.Y); row < uv.Max.Y; row++)
            for (var column = MathF.Floor(uv.Min.X); column < uv.Max.X; column++)
            {
                var corner = new Vector2(column, row);
                var part = new Rect(corner, corner + Vector2.One).Cut(uv);
                if (part.Width < 1e-4f || part.Height < 1e-4f)
                    continue;
                painter.Quad(sprite, place,
                    new Rect(area.Min + (part.Min - uv.Min) * perUv, area.Min + (part.Max - uv.Min) * perUv),
                    new Rect(part.Min - corner, part.Max - corner), tint, glow);
            }
    }

    internal static void Part(this Painter painter, Sprite sprite, in Matrix3x2 place, Rect area, FillWay way, float amount, Color tint, float glow)
    {
        if (way is FillWay.Clockwise or FillWay.CounterClockwise)
        {
            Turn(painter, sprite, place, area, way == FillWay.Clockwise, amount, tint, glow);
            return;
        }
        var part = way switch
        {
            FillWay.Rightwards => new Rect(0, 0, amount, 1),
            FillWay.Leftwards => new Rect(1 - amount, 0, amount, 1),
            FillWay.Upwards => new Rect(0, 0, 1, amount),
            _ => new Rect(0, 1 - amount, 1, amount),
        };
        area = new Rect(area.Min + part.Min * area.Size, area.Min + part.Max * area.Size);
        // A bar with rims keeps its round end; any other picture is uncovered bit by bit.
        if (sprite.Border.IsNone)
            painter.Quad(sprite, place, area, part, tint, glow);
        else
            painter.Picture(sprite, place, area, tint, glow);
    }

    /// <summary>A pie from the top on, cut out of the rectangle.</summary>
    static void Turn(Painter painter, Sprite sprite, in Matrix3x2 place, Rect area, bool clockwise, float amount, Color tint, float glow)
    {
        Span<Vertex> vertices = stackalloc Vertex[7];
        Span<ushort> triangles = stackalloc ushort[15];
        vertices[0] = At(area, new Vector2(0.5f), clockwise);
        vertices[1] = At(area, new Vector2(0.5f, 1), clockwise);
        var count = 2;
        // Corners lie at an eighth, three eighths and so on of the round.
        for (var corner = 0.125f; corner < amount; corner += 0.25f)
            vertices[count++] = At(area, Rim(corner), clockwise);
        vertices[count++] = At(area, Rim(amount), clockwise);
        for (var i = 0; i < count - 2; i++)
        {
            triangles[i * 3] = 0;
            triangles[i * 3 + 1] = (ushort)(i + 1);
            triangles[i * 3 + 2] = (ushort)(i + 2);
        }
        painter.Mesh(sprite, place, vertices[..count], triangles[..((count - 2) * 3)], tint, glow);
    }

    static Vector2 Rim(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Vector2(0.5f) + new Vector2(sin, cos) / (2 * MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
    }

    static Vertex At(Rect area, Vector2 uv, bool clockwise)
    {
        if (!clockwise)
            uv.X = 1 - uv.X;
        return new Vertex(area.Min + uv * area.Size, uv, Color.White);
    }
}
