using System.Numerics;

namespace BrickVolley;

/// <summary>What the level road leads through: a land for each of its zones.</summary>
sealed class RoadLandscape() : Landscape(640)
{
    /// <summary>Radians a second.</summary>
    const float sailSpeed = 0.7f;

    /// <summary>Above the last ridge.</summary>
    static readonly Color skyBelow = Color.Hex("#FFE3F1"), skyAbove = Color.Hex("#8C8BFF");

    RoadMap? map;

    /// <summary>Of windmills, which are drawn without them.</summary>
    internal Sprite Sails = null!;

    internal Sprite Way = null!, GoldenWay = null!, Tuft = null!, Cloud = null!, Sun = null!;

    internal LevelRewardAsset Pictures = null!;

    /// <summary>So far the road is golden.</summary>
    internal float Walked { get; set; }

    protected override Vector2 PointAt(float height) => map!.PointAt(height);

    internal void Show(RoadMap road)
    {
        map = road;
        Ridges.Clear();
        Things.Clear();
        RaiseHills();
        PlaceThings();
        Arrange();
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (map is not null)
            base.Draw(painter, tint);
    }

    protected override void DrawSky(Painter painter, Rect seen, Color tint) =>
        DrawSky(painter, seen, map!.Height - RoadMap.EndHeight, map.Height, skyBelow, skyAbove, tint);

    protected override void DrawRoad(Painter painter, Rect seen, Color tint)
    {
        DrawWay(painter, Way, seen, map!.WayEnd, tint);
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
                RaiseHills(from, to, land.Near, land.Far);
            // The first land goes on below the road's beginning, where a pull shows it.
            if (stop.type == LevelRewardControl.Theme)
                (land, from) = (RoadLand.Of(stop.resourceKey), land is null ? -HillHeight : to);
        }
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
                    Things.Add(new(Sun, new(300, edge + 680), 1, IsInSky: true));
                    for (var i = 0; i < 9; i++)
                        Things.Add(new(Cloud, new((i * 431 + 160) % 2600 - 1300, edge + 620 + i * 97 % 260), 0.8f + i % 3 * 0.3f, IsInSky: true));
                    break;
            }
    }

    void PlaceThings(string key, float edge, float size)
    {
        if (Pictures.Find(key) is not { sp: { } picture } row)
            return;
        var bend = edge + RoadMap.BendHeight;
        var away = -MathF.Sign(map!.PointAt(bend).X);
        Things.Add(new(picture, new(away * (row.pos.X - (size - 1) * 190), bend + row.pos.Y), size));
        var chance = edge * 0.618034f / RoadMap.Step;
        for (var i = 0; i < 3; i++)
        {
            chance = (chance + 0.7548777f) % 1;
            Things.Add(new(Tuft, new(away * (150 + 370 * chance), bend - 100 + 90 * i), 0.8f + 0.4f * chance, HasShadow: false));
        }
        // Only the widest windows show these.
        Things.Add(new(picture, new(-630 - 50 * chance, bend + 30), 0.9f));
        Things.Add(new(picture, new(630 + 50 * chance, bend - 110), 0.8f));
    }

    protected override void DrawThing(Painter painter, in Thing thing, Color tint)
    {
        base.DrawThing(painter, thing, tint);
        if (!LevelRewardAsset.IsWindmill(thing.Picture))
            return;
        var turning = Matrix3x2.CreateRotation(-Clock.Now * sailSpeed) * Matrix3x2.CreateTranslation(thing.Foot + new Vector2(0, 128 * thing.Size));
        painter.Quad(Sails, turning * Node.WorldMatrix, Rect.Around(default, Sails.Size * thing.Size), Painter.Whole, tint);
    }
}
