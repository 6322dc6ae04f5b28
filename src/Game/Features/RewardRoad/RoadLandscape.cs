using System.Numerics;

namespace BrickVolley;

/// <summary>
/// The land that the level road leads through: hill behind hill, what stands on them, and the road. It only draws what
/// the window shows of it. Its origin is the road's lower end.
/// </summary>
sealed class RoadLandscape : Graphic
{
    const float hillHeight = 640, swell = 66;

    /// <summary>A hill reaches this far down, always below the next one's ridge.</summary>
    const float hillDepth = hillHeight + 2 * swell + 20;

    const int hillColumns = 36, roadPoints = 200;
    const float roadWidth = 104, roadStep = 16;

    /// <summary>Radians a second.</summary>
    const float sailSpeed = 0.7f;

    /// <summary>Above the last ridge.</summary>
    static readonly Color skyBelow = Color.Hex("#FFE3F1"), skyAbove = Color.Hex("#8C8BFF");

    /// <summary>How the colours of a hill follow each other from the ridge down: a soft rim, a light edge, the slope.</summary>
    static readonly float[] slope = [2, 0, -10, -13, -260, -hillDepth];

    static readonly ushort[] hillTriangles = TrianglesOf(hillColumns, slope.Length);
    static readonly ushort[] roadTriangles = TrianglesOf(roadPoints, 2);

    /// <summary>What stands with its foot on the ground, or hangs in the sky.</summary>
    readonly record struct Thing(Sprite Picture, Vector2 Foot, float Size, bool IsInSky = false);

    readonly record struct Ridge(float Height, RoadLand.Hill Colors);

    readonly Vertex[] hill = new Vertex[hillColumns * slope.Length], way = new Vertex[roadPoints * 2];

    /// <summary>Highest first, so that near ones cover far ones.</summary>
    readonly List<Ridge> ridges = [];

    readonly List<Thing> things = [];

    RoadMap? map;

    /// <summary>The part of the screen that shows the road.</summary>
    internal RectNode Window = null!;

    /// <summary>Of windmills, which are drawn without them.</summary>
    internal Sprite Sails = null!;

    internal Sprite Way = null!, GoldenWay = null!, Shadow = null!, Tuft = null!, Cloud = null!, Sun = null!;

    internal LevelRewardAsset Pictures = null!;

    /// <summary>So far the road is golden.</summary>
    internal float Walked { get; set; }

    internal void Show(RoadMap road)
    {
        map = road;
        ridges.Clear();
        things.Clear();
        RaiseHills();
        PlaceThings();
        // Far ones first here too.
        ridges.Reverse();
        things.Sort(static (a, b) => b.Foot.Y.CompareTo(a.Foot.Y));
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (map is null)
            return;
        var window = Window.WorldArea;
        var seen = new Rect(Node.ToLocal(window.Min), Node.ToLocal(window.Max));
        DrawSky(painter, seen, tint);
        foreach (var ridge in ridges)
            if (ridge.Height + swell > seen.Min.Y && ridge.Height - hillDepth < seen.Max.Y)
                DrawHill(painter, seen, ridge, tint);
        foreach (var thing in things)
            if (thing.Foot.Y < seen.Max.Y + 40 && thing.Foot.Y > seen.Min.Y - 420 && MathF.Abs(thing.Foot.X) < seen.Max.X + 200)
                DrawThing(painter, thing, tint);
        DrawWay(painter, Way, seen, map.WayEnd, tint);
        DrawWay(painter, GoldenWay, seen, Walked, tint);
    }

    /// <summary>The lands meet in the middle of a theme, behind its ribbon.</summary>
    void RaiseHills()
    {
        RoadLand? land = null;
        var from = 0f;
        foreach (var (stop, edge) in map!.Stops)
        {
            if (stop.type == LevelRewardControl.Normal)
                continue;
            var to = edge + (stop.type == LevelRewardControl.Theme ? RoadMap.ThemeHeight / 2 : RoadMap.TrophyHeight + 130);
            if (land is not null)
                RaiseHills(land, from, to);
            // The first land goes on below the road's beginning, where a pull shows it.
            if (stop.type == LevelRewardControl.Theme)
                (land, from) = (RoadLand.Of(stop.resourceKey), land is null ? -hillHeight : to);
        }
    }

    void RaiseHills(RoadLand land, float from, float to)
    {
        var count = (int)MathF.Ceiling((to - from) / hillHeight - 0.01f);
        for (var i = 1; i <= count; i++)
            ridges.Add(new(from + (to - from) * i / count, (count - i) % 2 == 0 ? land.Near : land.Far));
    }

    /// <summary>Beside the road, opposite its bends.</summary>
    void PlaceThings()
    {
        var zone = 0;
        foreach (var (stop, edge) in map!.Stops)
            switch (stop.type)
            {
                case LevelRewardControl.Theme:
                    zone++;
                    PlaceThings(LevelRewardAsset.KeyOf(Math.Max(1, zone - 1), 1), edge, 1.45f);
                    PlaceThings(LevelRewardAsset.KeyOf(zone, 0), edge + RoadMap.Step, 1.6f);
                    break;
                case LevelRewardControl.Normal:
                    PlaceThings(stop.resourceKey!, edge, 1.05f);
                    break;
                default:
                    things.Add(new(Sun, new(300, edge + 680), 1, IsInSky: true));
                    for (var i = 0; i < 9; i++)
                        things.Add(new(Cloud, new((i * 431 + 160) % 2600 - 1300, edge + 620 + i * 97 % 260), 0.8f + i % 3 * 0.3f, IsInSky: true));
                    break;
            }
    }

    void PlaceThings(string key, float edge, float size)
    {
        if (Pictures.Find(key) is not { sp: { } picture } row)
            return;
        var bend = edge + RoadMap.BendHeight;
        var away = -MathF.Sign(map!.PointAt(bend).X);
        things.Add(new(picture, new(away * (row.pos.X - (size - 1) * 190), bend + row.pos.Y), size));
        var chance = edge * 0.618034f / RoadMap.Step;
        for (var i = 0; i < 3; i++)
        {
            chance = (chance + 0.7548777f) % 1;
            things.Add(new(Tuft, new(away * (150 + 370 * chance), bend - 100 + 90 * i), 0.8f + 0.4f * chance));
        }
        // Only the widest windows show these.
        things.Add(new(picture, new(-630 - 50 * chance, bend + 30), 0.9f));
        things.Add(new(picture, new(630 + 50 * chance, bend - 110), 0.8f));
    }

    void DrawSky(Painter painter, Rect seen, Color tint)
    {
        var foot = map!.Height - RoadMap.EndHeight;
        if (seen.Max.Y < foot)
            return;
        var top = MathF.Max(seen.Max.Y, map.Height);
        for (var corner = 0; corner < 4; corner++)
            hill[corner] = new(new(corner % 2 == 0 ? seen.Min.X : seen.Max.X, corner < 2 ? top : foot), default, corner < 2 ? skyAbove : skyBelow);
        painter.Mesh(null, Node.WorldMatrix, hill.AsSpan(0, 4), [0, 1, 2, 1, 3, 2], tint);
    }

    void DrawHill(Painter painter, Rect seen, in Ridge ridge, Color tint)
    {
        var (light, middle, foot) = (ridge.Colors.Ridge, ridge.Colors.Middle, ridge.Colors.Foot);
        var rim = Color.Lerp(light, Color.White, 0.5f);
        ReadOnlySpan<Color> colors = [rim with { A = 0 }, rim, rim, light, middle, foot];
        for (var column = 0; column < hillColumns; column++)
        {
            var x = seen.Min.X + seen.Width * column / (hillColumns - 1);
            var y = ridge.Height + 46 * MathF.Sin(x * 0.0047f + ridge.Height * 0.0033f) + 20 * MathF.Sin(x * 0.0103f - ridge.Height * 0.0021f);
            for (var row = 0; row < slope.Length; row++)
                hill[column * slope.Length + row] = new(new(x, y + slope[row]), default, colors[row]);
        }
        painter.Mesh(null, Node.WorldMatrix, hill, hillTriangles, tint);
    }

    void DrawThing(Painter painter, in Thing thing, Color tint)
    {
        var size = thing.Picture.Size * thing.Size;
        if (thing.Picture != Tuft && !thing.IsInSky)
        {
            var shade = Rect.Around(thing.Foot, new Vector2(150, 30) * thing.Size);
            painter.Quad(Shadow, Node.WorldMatrix, shade, Painter.Whole, tint with { A = tint.A * 0.6f });
        }
        // Their feet stand a little above the pictures' lower edge.
        var middle = thing.Foot + new Vector2(0, size.Y * (thing.IsInSky ? 0 : 0.425f));
        painter.Quad(thing.Picture, Node.WorldMatrix, Rect.Around(middle, size), Painter.Whole, tint);
        if (!LevelRewardAsset.IsWindmill(thing.Picture))
            return;
        var turning = Matrix3x2.CreateRotation(-Clock.Now * sailSpeed) * Matrix3x2.CreateTranslation(thing.Foot + new Vector2(0, 128 * thing.Size));
        painter.Quad(Sails, turning * Node.WorldMatrix, Rect.Around(default, Sails.Size * thing.Size), Painter.Whole, tint);
    }

    void DrawWay(Painter painter, Sprite picture, Rect seen, float end, Color tint)
    {
        // On a grid of its own, so that its corners don't wander while it is scrolled. Its ends lie out of sight.
        var from = MathF.Floor(seen.Min.Y / roadStep - 3) * roadStep;
        var to = MathF.Min(seen.Max.Y + 3 * roadStep, end);
        if (to <= from)
            return;
        var count = Math.Min((int)MathF.Ceiling((to - from) / roadStep) + 1, roadPoints);
        for (var i = 0; i < count; i++)
        {
            var y = MathF.Min(from + i * roadStep, to);
            var point = map!.PointAt(y);
            var along = Vector2.Normalize(map.PointAt(y + 1) - map.PointAt(y - 1));
            var side = new Vector2(along.Y, -along.X) * (roadWidth / 2);
            way[2 * i] = new(point - side, new(0, 0.5f), Color.White);
            way[2 * i + 1] = new(point + side, new(1, 0.5f), Color.White);
        }
        painter.Mesh(picture, Node.WorldMatrix, way.AsSpan(0, count * 2), roadTriangles.AsSpan(0, (count - 1) * 6), tint);
    }

    /// <summary>Of a net whose corners are listed column by column.</summary>
    static ushort[] TrianglesOf(int columns, int rows)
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
