/*
 * Turns a line of points into calls on a Painter, either as one mesh that bends with the line or
 * as separate quads set at even steps along it. Both ways first measure the whole line, then walk
 * it and ask the Look for width and colour at the share of the length covered so far. The mesh is
 * built in static buffers that grow on demand and are overwritten by the next band, so two bands
 * must not be built at the same time.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Draws bands and rows of dots along a line of points.</summary>
static class Ribbon
{
    /// <summary>Corners that would stick out further than so many half widths are cut off.</summary>
    const float LongestCorner = 2;

    /// <summary>Across the line: out to the rim, where the colour ends softly, and back.</summary>
    const int Across = 4, TrianglesAcross = (Across - 1) * 6;

    static Vertex[] vertices = [];
    /// <summary>
    /// Depends only on the buffer's size, not on the line, so it is filled once per growth and a
    /// shorter line uses its beginning.
    /// </summary>
    static ushort[] triangles = [];

    /// <summary>What a line looks like from its start to its end.</summary>
    internal readonly record struct Look(Sprite? Sprite, float StartWidth, float EndWidth, Color Color, float EndAlpha, float Glow)
    {
        internal float WidthAt(float share) => StartWidth + (EndWidth - StartWidth) * share;

        /// <summary>
        /// EndAlpha is a factor on the colour's own alpha: with alpha 0.8 and EndAlpha 0.5, the
        /// middle gets 0.8 * 0.75 = 0.6.
        /// </summary>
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
        // Zero for fewer than two points or when all coincide; leaving then also keeps the share
        // below from dividing by zero.
        var length = Length(points);
        if (length <= 0)
            return;
        MakeRoom(points.Length);
        var pixel = 1 / painter.PixelsPerUnit(place);
        var walked = 0f;
        Vector2 before = default;
        for (var i = 0; i < points.Length; i++)
        {
            var after = i + 1 < points.Length ? points[i + 1] - points[i] : default;
            // A repeated point and the last one have no way onward and keep the previous
            // direction, as normalizing zero would give NaN.
            after = after == default ? before : Vector2.Normalize(after);
            if (i == 0)
                before = after;
            var along = before + after;
            // On a full turn back the two directions cancel out, so the new one is taken alone.
            along = along.LengthSquared() < 1e-4f ? after : Vector2.Normalize(along);
            var sharpness = Vector2.Dot(along, after);
            // Sharpness is the cosine of half the turn. A right angle gives 0.71 and stretches the
            // corner by 1.41 to keep the band's width; from 120 degrees on it isn't stretched.
            var stretch = sharpness > 1 / LongestCorner ? 1 / sharpness : 1;
            var share = walked / length;
            var side = new Vector2(-along.Y, along.X) * stretch;
            var half = look.WidthAt(share) / 2;
            var color = look.ColorAt(share);
            // What is thinner than a pixel is paler instead.
            color = color with { A = color.A * MathF.Min(1, half * 2 / pixel) };
            // Alpha falls to 0 across one pixel centred on the edge: a band 4 pixels wide is full
            // to 1.5 from the middle and gone at 2.5.
            Vector2 inner = side * MathF.Max(half - pixel / 2, 0), outer = side * (MathF.Max(half, pixel / 2) + pixel / 2);
            var four = vertices.AsSpan(i * Across, Across);
            four[0] = new Vertex(points[i] + outer, new(share, 1), color with { A = 0 });
            four[1] = new Vertex(points[i] + inner, new(share, 1), color);
            four[2] = new Vertex(points[i] - inner, new(share, 0), color);
            four[3] = new Vertex(points[i] - outer, new(share, 0), color with { A = 0 });
            if (i + 1 < points.Length)
                walked += Vector2.Distance(points[i], points[i + 1]);
            before = after;
        }
        painter.Mesh(look.Sprite, place, vertices.AsSpan(0, points.Length * Across),
            triangles.AsSpan(0, (points.Length - 1) * TrianglesAcross), Color.White, look.Glow);
    }

    /// <summary>The picture again and again, turned along the line.</summary>
    /// <param name="dash">The length of each; 0 keeps the picture's form.</param>
    internal static void Row(Painter painter, in Matrix3x2 place, ReadOnlySpan<Vector2> points, float step, float dash, float shift, in Look look)
    {
        var length = Length(points);
        // Brings any shift into 0 to step, negative ones too: -3 with step 10 gives 7. The step
        // must be positive, or the loop below would not advance.
        var next = ((shift % step) + step) % step;
        var walked = 0f;
        for (var i = 1; i < points.Length; i++)
        {
            var way = points[i] - points[i - 1];
            var reach = way.Length();
            // Next runs on across corners, so the spacing holds along the whole line. A segment of
            // no length is never entered, which keeps reach from dividing by zero.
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
        if (vertices.Length >= points * Across)
            return;
        vertices = new Vertex[points * 2 * Across];
        triangles = new ushort[points * 2 * TrianglesAcross];
        for (var (i, corner) = (0, 0); i < triangles.Length; corner++)
        {
            // A point's last corner has no neighbour across; joining it to the next point's first
            // would add a stray strip.
            if (corner % Across == Across - 1)
                continue;
            ReadOnlySpan<int> two = [corner, corner + 1, corner + Across, corner + Across, corner + 1, corner + Across + 1];
            foreach (var index in two)
                triangles[i++] = (ushort)index;
        }
    }
}
