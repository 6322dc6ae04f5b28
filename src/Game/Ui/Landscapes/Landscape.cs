using System.Numerics;

namespace BrickVolley;

/// <summary>
/// A land that a road leads up through: hill behind hill, what stands on them, and the road. It only draws what the
/// window shows of it. Its origin is the road's lower end.
/// </summary>
abstract class Landscape : Graphic
{
    protected const float Swell = 66;

    const int hillColumns = 36, roadPoints = 240;
    const float roadWidth = 104, roadStep = 16, outOfGround = 36;

    /// <summary>What stands with its foot on the ground, or hangs in the sky.</summary>
    /// <param name="Sway">How far it leans in the wind, for each unit of its height.</param>
    protected sealed record Thing(Sprite Picture, Vector2 Foot, float Size, bool IsInSky = false, bool HasShadow = true, float Sway = 0);

    protected sealed record Ridge(float Height, Hill Colors);

    static readonly ushort[] roadTriangles = TrianglesOf(roadPoints, 2);

    readonly Vertex[] hill, way = new Vertex[roadPoints * 2];
    readonly ushort[] hillTriangles;

    /// <summary>A hill reaches this far down, always below the next one's ridge.</summary>
    readonly float hillDepth;

    /// <summary>How the colours of a hill follow each other from the ridge down: a soft rim, a light edge, the slope.</summary>
    readonly float[] slope;

    /// <summary>The part of the screen that shows the road.</summary>
    internal RectNode Window = null!;

    internal Sprite Shadow = null!;

    /// <param name="hillHeight">From ridge to ridge, at most.</param>
    protected Landscape(float hillHeight)
    {
        HillHeight = hillHeight;
        hillDepth = hillHeight + 2 * Swell + 20;
        slope = [2, 0, -10, -13, -260, -hillDepth];
        hill = new Vertex[hillColumns * slope.Length];
        hillTriangles = TrianglesOf(hillColumns, slope.Length);
    }

    protected float HillHeight { get; }

    /// <summary>Highest first, so that near ones cover far ones.</summary>
    protected List<Ridge> Ridges { get; } = [];

    /// <summary>Far ones first here too.</summary>
    protected List<Thing> Things { get; } = [];

    /// <summary>The middle of the road at a height.</summary>
    protected abstract Vector2 PointAt(float height);

    /// <summary>Where a place of the land is drawn, and how large what stands there: the land may go on to a horizon.</summary>
    internal virtual (Vector2 Place, float Size) See(Vector2 place) => (place, 1);

    /// <summary>What lies above can't be seen.</summary>
    protected virtual float FarthestSeen(Rect seen) => seen.Max.Y;

    /// <summary>Where the road comes out of the ground; otherwise it goes on below the window.</summary>
    protected virtual float RoadBegin => float.NegativeInfinity;

    /// <summary>Of the air before what is far away.</summary>
    protected virtual Color Haze => default;

    /// <summary>How much of it lies before what shows in that size: with 1 it hides all.</summary>
    protected virtual float HazeBefore(float size) => 0;

    protected void RaiseHills(float from, float to, Hill near, Hill far)
    {
        var count = (int)MathF.Ceiling((to - from) / HillHeight - 0.01f);
        for (var i = 1; i <= count; i++)
            Ridges.Add(new(from + (to - from) * i / count, (count - i) % 2 == 0 ? near : far));
    }

    /// <summary>Once everything has its place.</summary>
    protected void Arrange()
    {
        Ridges.Sort(static (a, b) => b.Height.CompareTo(a.Height));
        Things.Sort(static (a, b) => b.Foot.Y.CompareTo(a.Foot.Y));
    }

    protected override void Draw(Painter painter, Color tint)
    {
        var window = Window.WorldArea;
        var seen = new Rect(Node.ToLocal(window.Min), Node.ToLocal(window.Max));
        DrawSky(painter, seen, tint);
        foreach (var ridge in Ridges)
            if (ridge.Height + Swell > seen.Min.Y && ridge.Height - hillDepth < FarthestSeen(seen))
                DrawHill(painter, seen, ridge, tint);
        DrawGround(painter, seen, tint);
        foreach (var thing in Things)
            if (IsSeen(thing.Foot, seen))
                DrawThing(painter, thing, tint);
        DrawRoad(painter, seen, tint);
    }

    protected bool IsSeen(Vector2 foot, Rect seen) =>
        foot.Y < FarthestSeen(seen) + 40 && foot.Y > seen.Min.Y - 420 && MathF.Abs(foot.X) < seen.Max.X + 200;

    /// <summary>Behind the highest hill.</summary>
    protected abstract void DrawSky(Painter painter, Rect seen, Color tint);

    /// <summary>Over the hills, below all that stands on them.</summary>
    protected virtual void DrawGround(Painter painter, Rect seen, Color tint) { }

    protected abstract void DrawRoad(Painter painter, Rect seen, Color tint);

    protected void DrawSky(Painter painter, Rect seen, float foot, float top, Color below, Color above, Color tint)
    {
        if (seen.Max.Y < foot)
            return;
        for (var corner = 0; corner < 4; corner++)
            hill[corner] = new(new(corner % 2 == 0 ? seen.Min.X : seen.Max.X, corner < 2 ? MathF.Max(seen.Max.Y, top) : foot), default,
                corner < 2 ? above : below);
        painter.Mesh(null, Node.WorldMatrix, hill.AsSpan(0, 4), [0, 1, 2, 1, 3, 2], tint);
    }

    void DrawHill(Painter painter, Rect seen, Ridge ridge, Color tint)
    {
        var (light, middle, foot) = (ridge.Colors.Ridge, ridge.Colors.Middle, ridge.Colors.Foot);
        var rim = Color.Lerp(light, Color.White, 0.5f);
        var (ground, size) = See(new(0, ridge.Height));
        Span<Color> colors = [rim, rim, rim, light, middle, foot];
        foreach (ref var color in colors)
            color = Color.Lerp(color, Haze, HazeBefore(size));
        colors[0] = colors[0] with { A = 0 };
        // Far hills lie close behind each other.
        var lowest = size < 1 ? See(new(0, ridge.Height - 2 * hillDepth)).Place.Y : ground.Y - hillDepth;
        for (var column = 0; column < hillColumns; column++)
        {
            var x = seen.Min.X + seen.Width * column / (hillColumns - 1);
            var wave = 46 * MathF.Sin(x / size * 0.0047f + ridge.Height * 0.0033f) + 20 * MathF.Sin(x / size * 0.0103f - ridge.Height * 0.0021f);
            for (var row = 0; row < slope.Length; row++)
            {
                var y = row == slope.Length - 1 ? lowest + wave : ground.Y + (wave + slope[row]) * size;
                hill[column * slope.Length + row] = new(new(x, y), default, colors[row]);
            }
        }
        painter.Mesh(null, Node.WorldMatrix, hill, hillTriangles, tint);
    }

    protected virtual void DrawThing(Painter painter, Thing thing, Color tint)
    {
        var (foot, near) = thing.IsInSky ? (thing.Foot, 1) : See(thing.Foot);
        tint = tint with { A = tint.A * (1 - HazeBefore(near)) };
        var scale = thing.Size * near;
        var size = thing.Picture.Size * scale;
        if (thing is { HasShadow: true, IsInSky: false })
        {
            var shade = Rect.Around(foot, new Vector2(150, 30) * scale);
            painter.Quad(Shadow, Node.WorldMatrix, shade, Painter.Whole, tint with { A = tint.A * 0.6f });
        }
        // Their feet stand a little above the pictures' lower edge.
        var middle = foot + new Vector2(0, size.Y * (thing.IsInSky ? 0 : 0.425f));
        var lean = thing.Sway == 0 ? 0 : thing.Sway * MathF.Sin(Clock.Now * 1.3f + thing.Foot.X * 0.004f + thing.Foot.Y * 0.007f);
        painter.Quad(thing.Picture, new Matrix3x2(1, 0, lean, 1, -lean * foot.Y, 0) * Node.WorldMatrix, Rect.Around(middle, size), Painter.Whole, tint);
    }

    /// <param name="picture">Stretched along the road.</param>
    protected void DrawWay(Painter painter, Sprite picture, Rect seen, float end, Color tint)
    {
        // On a grid of its own, so that its corners don't wander while it is scrolled. Its ends lie out of sight.
        var from = MathF.Max(MathF.Floor(seen.Min.Y / roadStep - 3) * roadStep, RoadBegin);
        var to = MathF.Min(FarthestSeen(seen) + 3 * roadStep, end);
        if (to <= from)
            return;
        var count = Math.Min((int)MathF.Ceiling((to - from) / roadStep) + 1, roadPoints);
        for (var i = 0; i < count; i++)
        {
            var y = MathF.Min(from + i * roadStep, to);
            var (point, size) = See(PointAt(y));
            var along = Vector2.Normalize(See(PointAt(y + 1)).Place - See(PointAt(y - 1)).Place);
            var side = new Vector2(along.Y, -along.X) * (roadWidth / 2 * size);
            var light = Color.White with { A = (1 - HazeBefore(size)) * Math.Clamp((y - RoadBegin) / outOfGround, 0, 1) };
            way[2 * i] = new(point - side, new(0, 0.5f), light);
            way[2 * i + 1] = new(point + side, new(1, 0.5f), light);
        }
        painter.Mesh(picture, Node.WorldMatrix, way.AsSpan(0, count * 2), roadTriangles.AsSpan(0, (count - 1) * 6), tint);
    }

    /// <summary>Of a net whose corners are listed column by column.</summary>
    protected static ushort[] TrianglesOf(int columns, int rows)
    {
        var triangles = new List<ushort>();
        for (var column = 1; column < columns; column++)
            for (var row = 1; row < rows; row++)
            {
                var corner = column * rows + row;
                foreach (var one in (ReadOnlySpan<int>)[corner - rows - 1, corner - 1, corner - rows, corner - 1, corner, corner - rows])
                    triangles.Add((ushort)one);
            }
        return [.. triangles];
    }
}
