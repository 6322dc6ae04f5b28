using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Draws bands and rows of dots along a line of points.</summary>
static class Ribbon
{
    /// <summary>Sharp corners don't stick out further than so many half widths.</summary>
    const float LongestCorner = 2;

    static Vertex[] vertices = [];
    static ushort[] triangles = [];

    /// <summary>What a line looks like from its start to its end.</summary>
    internal readonly record struct Look(Sprite? Sprite, float StartWidth, float EndWidth, Color Color, float EndAlpha, float Glow)
    {
        internal float WidthAt(float share) => StartWidth + (EndWidth - StartWidth) * share;

        internal Color ColorAt(float share) => Color with { A = Color.A * (1 + (EndAlpha - 1) * share) };
    }

    internal static float Length(ReadOnlySpan<Vector2> points)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        return length;
    }

    /// <summary>One band; the picture is stretched from the start to the end.</summary>
    internal static void Band(Painter painter, in Matrix3x2 place, ReadOnlySpan<Vector2> points, in Look look)
    {
        var length = Length(points);
        if (length <= 0)
            return;
        MakeRoom(points.Length);
        var walked = 0f;
        Vector2 before = default;
        for (var i = 0; i < points.Length; i++)
        {
            var after = i + 1 < points.Length ? points[i + 1] - points[i] : default;
            after = after == default ? before : Vector2.Normalize(after);
            if (i == 0)
                before = after;
            var along = before + after;
            along = along.LengthSquared() < 1e-4f ? after : Vector2.Normalize(along);
            var stretch = 1 / MathF.Max(Vector2.Dot(along, after), 1 / LongestCorner);
            var share = walked / length;
            var side = new Vector2(-along.Y, along.X) * (look.WidthAt(share) / 2 * stretch);
            var color = look.ColorAt(share);
            vertices[i * 2] = new Vertex(points[i] + side, new(share, 1), color);
            vertices[i * 2 + 1] = new Vertex(points[i] - side, new(share, 0), color);
            if (i + 1 < points.Length)
                walked += Vector2.Distance(points[i], points[i + 1]);
            before = after;
        }
        painter.Mesh(look.Sprite, place, vertices.AsSpan(0, points.Length * 2), triangles.AsSpan(0, (points.Length - 1) * 6),
            Color.White, look.Glow);
    }

    /// <summary>The picture again and again, turned along the line.</summary>
    /// <param name="dash">The length of each; 0 keeps the picture's form.</param>
    internal static void Row(Painter painter, in Matrix3x2 place, ReadOnlySpan<Vector2> points, float step, float dash, float shift, in Look look)
    {
        var length = Length(points);
        var next = ((shift % step) + step) % step;
        var walked = 0f;
        for (var i = 1; i < points.Length; i++)
        {
            var way = points[i] - points[i - 1];
            var reach = way.Length();
            for (; next < walked + reach; next += step)
            {
                var along = way / reach;
                var middle = points[i - 1] + along * (next - walked);
                var share = next / length;
                var width = look.WidthAt(share);
                var size = new Vector2(dash > 0 ? dash : width * (look.Sprite is { } sprite ? sprite.Size.X / sprite.Size.Y : 1), width);
                painter.Quad(look.Sprite, new Matrix3x2(along.X, along.Y, -along.Y, along.X, middle.X, middle.Y) * place,
                    Rect.Around(default, size), Painter.Whole, look.ColorAt(share), look.Glow);
            }
            walked += reach;
        }
    }

    static void MakeRoom(int points)
    {
        if (vertices.Length >= points * 2)
            return;
        vertices = new Vertex[points * 4];
        triangles = new ushort[points * 12];
        for (var i = 0; i < points * 2; i++)
        {
            var first = i * 2;
            ReadOnlySpan<ushort> two = [(ushort)first, (ushort)(first + 1), (ushort)(first + 2), (ushort)(first + 2), (ushort)(first + 1), (ushort)(first + 3)];
            two.CopyTo(triangles.AsSpan(i * 6));
        }
    }
}
