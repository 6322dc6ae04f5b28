/*
 * Turns sprites and meshes into triangles in the view's pixels and cuts off what lies outside the
 * clip. Look sets the view and the clip for the calls that follow. Quad and Mesh drop what can't
 * be seen, let Take choose the atlas page, and add corners and indices to the arrays that Flush
 * sends to the card. What lies inside the clip is added whole, an upright quad is made smaller,
 * and the rest goes triangle by triangle through Cut.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace BrickVolley.Engine;

sealed partial class BatchPainter
{
    Matrix3x2 toPixels = Matrix3x2.Identity;
    Rect clip;
    Corner[] uncut = [];

    internal override void Look(in Matrix3x2 worldToPixels, Rect visible)
    {
        toPixels = worldToPixels;
        clip = visible;
    }

    /// <summary>
    /// Measured along the upward axis, for a view that is not turned: a place that doubles, under 3
    /// pixels a unit, gives 6.
    /// </summary>
    public override float PixelsPerUnit(in Matrix3x2 place) =>
        MathF.Sqrt(place.M21 * place.M21 + place.M22 * place.M22) * MathF.Abs(toPixels.M22);

    public override void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0)
    {
        var at = place * toPixels;
        var start = Vector2.Transform(area.Min, at);
        var right = new Vector2(at.M11, at.M12) * area.Width;
        var up = new Vector2(at.M21, at.M22) * area.Height;
        var center = start + (right + up) / 2;
        // Half the size of the upright box around the quad, however it is turned or mirrored:
        // sides of (6, 8) and (-8, 6) reach (7, 7) from the center.
        var reach = (Vector2.Abs(right) + Vector2.Abs(up)) / 2;
        Vector2 min = center - reach, max = center + reach;
        if (!Overlaps(min, max))
            return;
        // Only the part at the picture's own corner tells how fine it has to be; the middle of a frame is stretched.
        var width = uv.Min == Vector2.Zero ? right.Length() / uv.Max.X : 0;
        // Comes after the test above, so that what is out of sight orders no pixels and begins no
        // new batch.
        if (!Take(sprite, width, out var origin, out var extent))
            return;
        var from = origin + uv.Min * extent;
        var to = origin + uv.Max * extent;

        var isInside = IsInside(min, max);
        if (!isInside && right.Y == 0 && up.X == 0)
        {
            // Upright, as nearly all that is clipped: what the clip leaves of it is a smaller quad.
            var size = right + up;
            // Both are shares of the way along each side. A quad 100 wide that starts 20 left of
            // the clip gets a first of 0.2 and, if its end is inside, a last of 1: it starts at
            // the clip and is 80 wide. A mirrored side has a negative size, and the signs cancel
            // out.
            var first = (Vector2.Clamp(start, clip.Min, clip.Max) - start) / size;
            var last = (Vector2.Clamp(start + size, clip.Min, clip.Max) - start) / size;
            (from, to) = (from + first * (to - from), from + last * (to - from));
            start += first * size;
            right *= last.X - first.X;
            up *= last.Y - first.Y;
            isInside = true;
        }
        Quad(start, right, up, from, to, Pack(color, AddsLight ? 0 : 1), isInside);
        if (glow > 0)
            Quad(start, right, up, from, to, Pack(color with { A = color.A * glow }, 0), isInside);
    }

    void Quad(Vector2 start, Vector2 right, Vector2 up, Vector2 from, Vector2 to, uint color, bool isInside)
    {
        MakeRoom(4, 6);
        // Must follow MakeRoom, since a flush there clears the mark. The alpha is the highest
        // byte, so any colour below this one lets something shine through.
        isSheer |= color < 0xFF000000;
        var first = cornerCount;
        var four = corners.AsSpan(first, 4);
        four[0] = new Corner(start, color, from);
        four[1] = new Corner(start + right, color, new(to.X, from.Y));
        four[2] = new Corner(start + up, color, new(from.X, to.Y));
        four[3] = new Corner(start + right + up, color, to);
        if (!isInside)
        {
            // Copies, because cornerCount has not moved yet and Cut writes its result over these
            // four places.
            var (a, b, c, d) = (four[0], four[1], four[2], four[3]);
            Cut(a, b, c);
            Cut(c, b, d);
            return;
        }
        cornerCount = first + 4;
        var six = indices.AsSpan(indexCount, 6);
        indexCount += 6;
        // Corners go up to 65535; beyond 32767 the short turns negative but keeps the same sixteen
        // bits.
        six[0] = (short)first;
        six[1] = six[4] = (short)(first + 1);
        six[2] = six[3] = (short)(first + 2);
        six[5] = (short)(first + 3);
    }

    public override void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices,
        ReadOnlySpan<ushort> triangles, Color tint, float glow = 0)
    {
        if (triangles.IsEmpty || !Take(sprite, 0, out var origin, out var extent))
            return;
        // A width of 0 makes Find ask for no finer pixels, as a mesh doesn't tell how large the
        // whole picture is shown.
        Mesh(place, vertices, triangles, tint, AddsLight ? 0 : 1, origin, extent);
        if (glow > 0)
            Mesh(place, vertices, triangles, tint with { A = tint.A * glow }, 0, origin, extent);
    }

    void Mesh(in Matrix3x2 place, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> triangles, Color tint, float cover,
        Vector2 origin, Vector2 extent)
    {
        // This can only empty the arrays, not enlarge them: a single mesh has to fit into
        // MostCorners and MostIndices. It may also set cornerCount back to 0, so the first corner
        // is read afterwards.
        MakeRoom(vertices.Length, triangles.Length);
        isSheer = true;
        var at = place * toPixels;
        var first = cornerCount;
        var to = corners.AsSpan(first, vertices.Length);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var i = 0; i < vertices.Length; i++)
        {
            ref readonly var vertex = ref vertices[i];
            var point = Vector2.Transform(vertex.Position, at);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            to[i] = new Corner(point, Pack(vertex.Color * tint, cover), origin + vertex.Uv * extent);
        }
        // The corners written so far don't count until cornerCount moves; leaving here gives their
        // room to whatever comes next.
        if (!Overlaps(min, max))
            return;
        if (IsInside(min, max))
        {
            cornerCount += vertices.Length;
            foreach (var index in triangles)
                indices[indexCount++] = (short)(first + index);
            return;
        }
        // What the clip leaves of it is written over these corners.
        if (uncut.Length < to.Length)
            uncut = new Corner[to.Length * 2];
        to.CopyTo(uncut);
        for (var i = 0; i < triangles.Length; i += 3)
            Cut(uncut[triangles[i]], uncut[triangles[i + 1]], uncut[triangles[i + 2]]);
    }

    /// <summary>Adds what the clip leaves of a triangle.</summary>
    [SkipLocalsInit]
    void Cut(in Corner a, in Corner b, in Corner c)
    {
        // Each of the four sides can add one corner.
        Span<Corner> shape = stackalloc Corner[8], next = stackalloc Corner[8];
        (shape[0], shape[1], shape[2]) = (a, b, c);
        // Goes round the shape once for each side of the clip, keeping the corners within and
        // adding one wherever an edge crosses. A triangle thus ends with at most 7 corners, which
        // fit into the 8 places.
        var count = 3;
        for (var side = 0; side < 4 && count > 0; side++)
        {
            var kept = 0;
            for (var i = 0; i < count; i++)
            {
                ref readonly var here = ref shape[i];
                ref readonly var there = ref shape[(i + 1) % count];
                float depth = Depth(here, side), other = Depth(there, side);
                if (depth >= 0)
                    next[kept++] = here;
                // The share of the way to the crossing: depths of 3 and -1 give 0.75. As just one
                // of them is negative, the divisor can't be 0.
                if (depth < 0 != other < 0)
                    next[kept++] = Corner.Mix(here, there, depth / (depth - other));
            }
            var spare = shape;
            shape = next;
            next = spare;
            count = kept;
        }
        if (count < 3)
            return;
        MakeRoom(count, (count - 2) * 3);
        // The shape has no dents, so a fan around its first corner fills it: 5 corners give the
        // triangles 0 1 2, 0 2 3 and 0 3 4.
        for (var i = 2; i < count; i++)
        {
            indices[indexCount++] = (short)cornerCount;
            indices[indexCount++] = (short)(cornerCount + i - 1);
            indices[indexCount++] = (short)(cornerCount + i);
        }
        shape[..count].CopyTo(corners.AsSpan(cornerCount));
        cornerCount += count;
    }

    /// <summary>How far a corner lies within one side of the clip.</summary>
    float Depth(in Corner corner, int side) => side switch
    {
        0 => corner.Place.X - clip.Min.X,
        1 => clip.Max.X - corner.Place.X,
        2 => corner.Place.Y - clip.Min.Y,
        _ => clip.Max.Y - corner.Place.Y,
    };

    /// <summary>
    /// Merely touching the clip is not enough here, while for IsInside a corner on its edge still
    /// counts as within.
    /// </summary>
    bool Overlaps(Vector2 min, Vector2 max) =>
        max.X > clip.Min.X && max.Y > clip.Min.Y && min.X < clip.Max.X && min.Y < clip.Max.Y;

    bool IsInside(Vector2 min, Vector2 max) =>
        min.X >= clip.Min.X && min.Y >= clip.Min.Y && max.X <= clip.Max.X && max.Y <= clip.Max.Y;

    /// <summary>
    /// Four bytes, multiplied by the alpha. With a cover of 0 the card keeps what lies below and adds the colour.
    /// </summary>
    static uint Pack(in Color color, float cover)
    {
        // The half rounds to the nearest when the fraction is cut off: a red of 1 at an alpha of
        // 0.5 gives 127.5, hence 128. The clamp keeps a brighter colour from spilling into the
        // next byte.
        var parts = Vector128.Create(color.R, color.G, color.B, cover) * (color.A * 255) + Vector128.Create(0.5f);
        var bytes = Vector128.ConvertToInt32(Vector128.Clamp(parts, Vector128<float>.Zero, Vector128.Create(255f)));
        return (uint)(bytes[0] | bytes[1] << 8 | bytes[2] << 16 | bytes[3] << 24);
    }
}
