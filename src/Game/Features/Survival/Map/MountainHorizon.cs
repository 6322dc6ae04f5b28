/*
 * Paints a strip of night sky with moon, stars and peaks over a snowy ridge whose lower side
 * dissolves into the land. Draw first measures how far the view is from the trail's end and stops
 * once the strip has faded out. Otherwise it refills the two vertex arrays and paints from back to
 * front. The triangle lists are computed once by TrianglesOf and fit only the column and row
 * counts of those arrays.
 */
using System.Numerics;

namespace BrickVolley;

/// <summary>
/// Moon and summit stay in sight while the trail is still far below: the land comes out of the mist at their feet. Near
/// the trail's end they give way to the real ones.
/// </summary>
sealed class MountainHorizon : Graphic
{
    const int columns = 33, stars = 46;

    /// <summary>Of the ridge, above the lower edge; how far it hides the land, and where the mist ends.</summary>
    const float crest = 190, solid = 80, mist = 190;

    /// <summary>Below the trail's end, in which it fades.</summary>
    const float fadeFrom = 900, fadeTo = 300;

    static readonly Color above = Color.Hex("#1D164E"), below = Color.Hex("#6A5FD0"), snow = Color.Hex("#DDE4FF"), slope = Color.Hex("#5A78BE");

    static readonly ushort[] skyTriangles = TrianglesOf(2), hillTriangles = TrianglesOf(5);

    /// <summary>
    /// Two vertices for each column of the sky and five for the hill, stored column by column from
    /// top to bottom; the same numbers are given to TrianglesOf.
    /// </summary>
    readonly Vertex[] sky = new Vertex[columns * 2], hill = new Vertex[columns * 5];

    internal Sprite Peaks = null!, Moon = null!, Star = null!, Flag = null!;

    internal TrailLandscape Land = null!;

    protected override void Draw(Painter painter, Color tint)
    {
        // From the top of the visible area up to the trail's end, measured in the land's own
        // coordinates.
        var far = Land.End - Land.Node.ToLocal(RectNode.WorldArea.Max).Y;
        // Full at 900 or more, half at 600, gone at 300.
        tint = tint with { A = tint.A * Math.Clamp((far - fadeTo) / (fadeFrom - fadeTo), 0, 1) };
        if (tint.A <= 0)
            return;
        var area = RectNode.Area;
        for (var column = 0; column < columns; column++)
        {
            var x = area.Min.X + area.Width * column / (columns - 1);
            // Two waves of different length keep the ridge from looking regular. Together they
            // move it by at most 47, so it stays between 143 and 237 above the lower edge.
            var ridge = new Vector2(x, area.Min.Y + crest + 34 * MathF.Sin(x * 0.0052f + 1) + 13 * MathF.Sin(x * 0.0127f));
            sky[2 * column] = new(ridge with { Y = area.Max.Y }, default, above);
            sky[2 * column + 1] = new(ridge, default, below);
            // From the ridge down: white for 12, a quick change to snow, then slope colour, opaque
            // as far as 80 and transparent at 190. Five rows, as the hill's array and triangles
            // expect.
            ReadOnlySpan<(float Down, Color Color)> rows = [(0, Color.White), (12, Color.White), (15, snow), (solid, slope), (mist, slope with { A = 0 })];
            for (var row = 0; row < rows.Length; row++)
                hill[column * rows.Length + row] = new(ridge - new Vector2(0, rows[row].Down), default, rows[row].Color);
        }
        painter.Mesh(null, Node.WorldMatrix, sky, skyTriangles, tint);
        for (var i = 0; i < stars; i++)
        {
            // Fractions of multiples scatter the stars evenly, and the same in each frame; only
            // their shine changes with the clock.
            var (across, up) = (i * 0.618034f % 1, i * 0.7548777f % 1);
            var place = new Vector2(float.Lerp(area.Min.X, area.Max.X, across), area.Min.Y + crest + (area.Height - crest) * up);
            Put(Star, place, new(8 + 14 * across * up), 0.45f + 0.4f * MathF.Sin(Clock.Now * (1 + across) + i));
        }
        Put(Moon, new(area.Center.X - 350, area.Max.Y - 170), Moon.Size * 1.15f);
        // Other mountains hide where the picture ends.
        Vector2 size = Peaks.Size * new Vector2(0.86f, 0.5f), foot = new(area.Center.X + 70, area.Min.Y + crest - 50);
        // Half of 0.52 is 0.26, so the side mountains stand on the same foot as the middle one.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Put(Peaks, foot + new Vector2(side * size.X * 0.62f, size.Y * 0.26f), size * new Vector2(0.9f, 0.52f));
        Put(Peaks, foot + new Vector2(0, size.Y / 2), size);
        Put(Flag, foot + new Vector2(18, size.Y + 2), Flag.Size * 0.3f);
        // Painted last, so that the ridge covers the feet of the mountains.
        painter.Mesh(null, Node.WorldMatrix, hill, hillTriangles, tint);

        void Put(Sprite picture, Vector2 middle, Vector2 size, float shine = 1) =>
            painter.Quad(picture, Node.WorldMatrix, Rect.Around(middle, size), Painter.Whole, tint with { A = tint.A * shine });
    }

    static ushort[] TrianglesOf(int rows)
    {
        var triangles = new List<ushort>();
        for (var column = 1; column < columns; column++)
            for (var row = 1; row < rows; row++)
            {
                // The lower right corner of a cell, whose other corners lie one row or one column
                // back; hence both loops start at 1. With two rows, the first cell has corner 3
                // and gives the triangles 0, 2, 1 and 2, 3, 1.
                var corner = column * rows + row;
                foreach (var one in (ReadOnlySpan<int>)[corner - rows - 1, corner - 1, corner - rows, corner - 1, corner, corner - rows])
                    triangles.Add((ushort)one);
            }
        return [.. triangles];
    }
}
