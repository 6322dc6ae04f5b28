/*
 * Draws the scenery behind the level road: hills, things beside the bends, bays of sea, sky and
 * the road itself. Show takes a RoadMap, empties what the last one left, and fills Ridges, Things
 * and bays from its stops. The Draw overrides then only read those lists and the map, adding what
 * moves with the clock, such as foam and turning sails. Sprites and Pictures must be set before
 * Show, because PlaceThings looks them up and stores them in Things.
 */
using System.Numerics;

namespace BrickVolley;

/// <summary>What the level road leads through: a land for each of its zones.</summary>
sealed class RoadLandscape() : Landscape(640)
{
    /// <summary>Radians a second.</summary>
    const float sailSpeed = 0.7f;

    static readonly Color foam = Color.Hex("#FFFBEC"), shallow = Color.Hex("#7FE3EE"), deep = Color.Hex("#2E9FDB");

    /// <summary>Above the last ridge.</summary>
    static readonly Color skyBelow = Color.Hex("#FFE3F1"), skyAbove = Color.Hex("#8C8BFF");

    /// <summary>
    /// An odd number puts a point exactly in the middle of the bay, where share is 0 and the water
    /// reaches furthest.
    /// </summary>
    const int shorePoints = 25;
    const float bayHeight = 470, bayDepth = 460;

    /// <summary>
    /// The 5 must equal the number of colour rows in DrawBay, as must the size of the vertex buffer
    /// below.
    /// </summary>
    static readonly ushort[] bayTriangles = TrianglesOf(shorePoints, 5);

    /// <summary>Where the sea comes up to the road; the heights of their middles.</summary>
    readonly List<float> bays = [];

    /// <summary>
    /// Refilled for one bay after another, so drawing makes no new array. Vertices lie point by
    /// point, five rows to a point.
    /// </summary>
    readonly Vertex[] bay = new Vertex[shorePoints * 5];

    /// <summary>
    /// Null until the first Show; Draw checks it once, so the methods that it leads to may use the
    /// map without asking.
    /// </summary>
    RoadMap? map;

    /// <summary>Of windmills, which are drawn without them.</summary>
    internal Sprite Sails = null!;

    internal Sprite Way = null!, GoldenWay = null!, Tuft = null!, Boat = null!, Cloud = null!, Sun = null!;

    internal LevelRewardAsset Pictures = null!;

    /// <summary>So far the road is golden.</summary>
    internal float Walked { get; set; }

    protected override Vector2 PointAt(float height) => map!.PointAt(height);

    internal void Show(RoadMap road)
    {
        // The map comes first because both placing methods walk its stops. The three lists are
        // emptied, or a second Show would add to the old scenery.
        map = road;
        Ridges.Clear();
        Things.Clear();
        bays.Clear();
        RaiseHills();
        PlaceThings();
        Arrange();
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (map is not null)
            base.Draw(painter, tint);
    }

    /// <summary>
    /// The colours run over the topmost EndHeight units of the map.
    /// </summary>
    protected override void DrawSky(Painter painter, Rect seen, Color tint) =>
        DrawSky(painter, seen, map!.Height - RoadMap.EndHeight, map.Height, skyBelow, skyAbove, tint);

    protected override void DrawGround(Painter painter, Rect seen, Color tint)
    {
        // A bay is skipped when its middle is further from the window's than half of both heights
        // together, with 40 units to spare.
        foreach (var middle in bays)
            if (MathF.Abs(middle - seen.Center.Y) < (seen.Height + bayHeight) / 2 + 40)
                DrawBay(painter, seen, middle, tint);
    }

    /// <summary>From the window's right edge, with foam that comes and goes.</summary>
    void DrawBay(Painter painter, Rect seen, float middle, Color tint)
    {
        // At least 580, so that even in a narrow window the water has some width beyond the
        // shore's outermost x of about 560.
        var right = Math.Max(seen.Max.X, 560) + 20;
        for (var point = 0; point < shorePoints; point++)
        {
            // Runs from -1 at the lower tip to 1 at the upper one; point 12 of 25 gives 0.
            var share = 2f * point / (shorePoints - 1) - 1;
            // Rounding can make the cosine slightly negative at the tips, and a fractional power
            // of that would be NaN, hence the Max. The last factor makes the upper half a little
            // deeper than the lower. In the middle the depth is 460, which puts the shore at x =
            // 100, give or take 7 for the waves.
            var depth = MathF.Pow(Math.Max(0, MathF.Cos(share * MathF.PI / 2)), 0.7f) * bayDepth * (1 + 0.12f * share);
            var shore = Math.Min(560 - depth + 7 * MathF.Sin(Clock.Now * 1.3f + point * 0.5f), right);
            // Distances from the shore. Two foam rows make a solid band 20 wide, which fades to
            // shallow within 6 more; the last row lies so far out that the Min below usually cuts
            // it to the right edge.
            ReadOnlySpan<(float In, Color Color)> water = [(0, foam), (20, foam), (26, shallow), (150, deep), (2000, deep)];
            for (var row = 0; row < water.Length; row++)
                bay[point * water.Length + row] = new(new(Math.Min(shore + water[row].In, right), middle + share * bayHeight / 2), default, water[row].Color);
        }
        painter.Mesh(null, Node.WorldMatrix, bay, bayTriangles, tint);
    }

    protected override void DrawRoad(Painter painter, Rect seen, Color tint)
    {
        // The golden way goes over the plain one, so it must be drawn second.
        DrawWay(painter, Way, seen, map!.WayEnd, tint);
        DrawWay(painter, GoldenWay, seen, Walked, tint);
    }

    /// <summary>The lands meet in the middle of a theme, behind its ribbon.</summary>
    void RaiseHills()
    {
        // Stays null until the first theme: before that there is no land to raise.
        RoadLand? land = null;
        var from = 0f;
        foreach (var (stop, edge) in map!.Stops)
        {
            // Stations don't change the land, so a land stretches over them to the next theme or
            // the end.
            if (stop.type == LevelRewardControl.Normal)
                continue;
            // The middle of a theme is 320 above its edge; at the end the land goes on to 440,
            // which is 130 above the trophy.
            var to = edge + (stop.type == LevelRewardControl.Theme ? RoadMap.ThemeHeight / 2 : RoadMap.TrophyHeight + 130);
            // Closes the land so far. Only afterwards does a theme start the next one at the same
            // height, so that two lands leave no gap.
            if (land is not null)
                RaiseHills(from, to, land.Near, land.Far);
            // The first land goes on below the road's beginning, where a pull shows it.
            if (stop.type == LevelRewardControl.Theme)
                (land, from) = (RoadLand.Of(stop.resourceKey), land is null ? -HillHeight : to);
        }
    }

    /// <summary>Beside the road, opposite its bends.</summary>
    void PlaceThings()
    {
        // Counts the themes passed, so the first theme and its stations are in zone 1.
        var zone = 0;
        foreach (var (stop, edge) in map!.Stops)
            switch (stop.type)
            {
                case LevelRewardControl.Theme:
                    zone++;
                    // A theme is two steps high and so has two bends. The lower one still shows a
                    // thing of the zone below, the upper one a thing of the new zone; the first
                    // theme has no zone below and uses zone 1 for both.
                    PlaceThings(LevelRewardAsset.KeyOf(Math.Max(1, zone - 1), 1), edge, 1.45f);
                    PlaceThings(LevelRewardAsset.KeyOf(zone, 0), edge + RoadMap.Step, 1.6f);
                    break;
                case LevelRewardControl.Normal:
                    var bend = edge + RoadMap.BendHeight;
                    // The sea always comes from the right, so it fits only where the road bends
                    // left. Such a bend gets a bay and a boat in place of the station's things.
                    if (RoadLand.HasSea(zone) && map!.PointAt(bend).X < 0)
                    {
                        bays.Add(bend);
                        // The count already includes this bay: the first boat lies 10 below the
                        // bend at size 1.15, the second 20 above it at 0.9.
                        Things.Add(new(Boat, new(400, bend - 40 + 30 * (bays.Count % 3)), 0.9f + bays.Count % 2 * 0.25f, HasShadow: false));
                        break;
                    }
                    PlaceThings(stop.resourceKey!, edge, 1.35f);
                    break;
                default:
                    Things.Add(new(Sun, new(300, edge + 680), 1, IsInSky: true));
                    // The remainders scatter the clouds in a fixed pattern, the same at every
                    // Show: x from -1300 to below 1300, height within 260 units. The first is at x
                    // = -1140, the second at -709.
                    for (var i = 0; i < 9; i++)
                        Things.Add(new(Cloud, new((i * 431 + 160) % 2600 - 1300, edge + 620 + i * 97 % 260), 0.8f + i % 3 * 0.3f, IsInSky: true));
                    break;
            }
    }

    void PlaceThings(string key, float edge, float size)
    {
        // Without a row or its picture the bend stays empty, tufts included.
        if (Pictures.Find(key) is not { sp: { } picture } row)
            return;
        var bend = edge + RoadMap.BendHeight;
        // The side opposite the bend: 1 where the road goes left, -1 where it goes right. Every x
        // below is multiplied by it.
        var away = -MathF.Sign(map!.PointAt(bend).X);
        // Larger pictures move towards the road, by 190 for each whole size above 1; at 1.6 that
        // is 114.
        Things.Add(new(picture, new(away * (row.pos.X - (size - 1) * 190), bend + row.pos.Y), size));
        // A small one of another kind keeps it company.
        var other = key[..^1] + (char)('1' + (key[^1] - '0' + 1) % 4);
        // The other kind is two further on, within 1 to 4: 1 gives 3, and 4 gives 2. The limit of
        // 1.4 leaves out the two things of a theme.
        if (size < 1.4f && Pictures.Find(other) is { sp: { } company })
            Things.Add(new(company, new(away * (row.pos.X - 190), bend + row.pos.Y + 118), 0.72f));
        // Derived from the height alone, so a bend looks the same each time it is shown.
        var chance = edge * 0.618034f / RoadMap.Step;
        for (var i = 0; i < 3; i++)
        {
            // Stays between 0 and 1 and sets both distance and size: from edge 0 the first value
            // is about 0.755, a tuft 429 from the middle at size 1.1.
            chance = (chance + 0.7548777f) % 1;
            Things.Add(new(Tuft, new(away * (150 + 370 * chance), bend - 100 + 90 * i), 0.8f + 0.4f * chance, HasShadow: false));
        }
        // Only the widest windows show these.
        Things.Add(new(picture, new(-630 - 50 * chance, bend + 30), 0.9f));
        Things.Add(new(picture, new(630 + 50 * chance, bend - 110), 0.8f));
    }

    protected override void DrawThing(Painter painter, Thing thing, Color tint)
    {
        base.DrawThing(painter, thing, tint);
        if (!LevelRewardAsset.IsWindmill(thing.Picture))
            return;
        // The sails turn about their own middle first and are then moved to the hub, 128 above the
        // foot at size 1. The other order would swing them around the landscape's origin. A full
        // turn takes about 9 seconds.
        var turning = Matrix3x2.CreateRotation(-Clock.Now * sailSpeed) * Matrix3x2.CreateTranslation(thing.Foot + new Vector2(0, 128 * thing.Size));
        painter.Quad(Sails, turning * Node.WorldMatrix, Rect.Around(default, Sails.Size * thing.Size), Painter.Whole, tint);
    }
}
