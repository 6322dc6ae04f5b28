using System.Numerics;

namespace BrickVolley;

/// <summary>
/// The rabbit's way home. A day goes by on it: the sun rises over the wood, and when the lamps are lit the rabbit is
/// there. Its home is in sight from the first step on.
/// </summary>
sealed class HomewardLandscape : TrailLandscape
{
    const int clouds = 6, stars = 40, puffs = 4;

    /// <summary>Of the home far away and before the player, for its picture.</summary>
    const float smallest = 0.25f, largest = 0.96f;

    /// <summary>Between the tree over the home and the bar.</summary>
    const float overRoof = 20;

    /// <summary>Of the home's picture below the door.</summary>
    const float belowDoor = 60;

    static readonly Color lamplight = Color.Hex("#FFD25E"), firefly = Color.Hex("#FFF3A0");

    static readonly Color[] butterflies = [Color.Hex("#FFD24A"), Color.Hex("#8FD8FF"), Color.Hex("#FF9CC8"), Color.White];

    static readonly Hour[] day =
    [
        new(0, "#FFE4DC", "#7FBBF7", "#FFFFFF"), new(0.3f, "#DDF6FF", "#48AEF2", "#FFFFFF"), new(0.6f, "#FFF1E2", "#55AEF0", "#FFFAEC"),
        new(0.84f, "#FFC6AE", "#8A8AE8", "#FFE6D6"), new(1, "#FFA487", "#5443B0", "#EACBE6"),
    ];

    /// <summary>In the home's windows and its tree, from the door.</summary>
    static readonly Vector2[] lamps = [new(-206, 150), new(206, 150), new(0, 134), new(-232, 436), new(-128, 448), new(132, 444), new(236, 434)];

    /// <summary>Where butterflies dance by day, and fireflies in the evening.</summary>
    readonly List<Vector2> dances = [];

    readonly List<Vector2> burrows = [];

    internal Stretch[] Stretches = [];

    /// <summary>Beside each level: the trips lead below the ground.</summary>
    internal Sprite Burrow = null!, LitBurrow = null!;

    internal Sprite Hole = null!, Home = null!, Friend = null!;

    internal Sprite Sun = null!, Cloud = null!, Star = null!, Gleam = null!, Smoke = null!, Butterfly = null!, Mill = null!, Sails = null!;

    /// <summary>Of the bar over the sky.</summary>
    internal float BarHeight;

    protected override Color Haze => Now.Below;

    protected override Color Light => Now.Light;

    protected override float RoadBegin => Trail[0].Y + 24;

    protected override IReadOnlyList<(Hill Near, Hill Far)> Lands => [.. Stretches.Select(static stretch => (stretch.Near, stretch.Far))];

    Hour Now { get; set; }

    /// <summary>How much of the day is gone where the player looks.</summary>
    float Share => Math.Clamp((Near - Trail[1].Y) / (Trail.End.Y - Trail[1].Y), 0, 1);

    /// <summary>From the first star to the last daylight.</summary>
    float Evening => Math.Clamp((Share - 0.8f) * 5, 0, 1);

    internal override void Look()
    {
        base.Look();
        var next = Math.Clamp(Array.FindIndex(day, hour => hour.Share >= Share), 1, day.Length - 1);
        Now = Hour.Between(day[next - 1], day[next], Share);
    }

    protected override void Furnish()
    {
        dances.Clear();
        burrows.Clear();
        Things.Add(new(Hole, Trail[0] - new Vector2(0, 68), 1, HasShadow: false));
        for (var level = 1; level <= Trail.Levels; level++)
        {
            var stretch = Stretches[(level - 1) * Stretches.Length / Trail.Levels];
            var stone = Trail[level];
            var side = stone.X < 0 ? -1 : 1;
            var burrow = new Vector2(side * Math.Min(MathF.Abs(stone.X) + 176, 424), stone.Y + 12);
            burrows.Add(burrow);
            Things.Add(new(Burrow, burrow, 0.86f));
            Things.Add(Beside(stretch, level, 0, new(-side * 410, stone.Y + 16), 1.2f));
            Sow(stretch, stone.Y, burrow);
            // Before the door nothing stands in the way.
            if (level == Trail.Levels)
                break;
            var between = stone.Y + SurvivalMapItem.Step / 2;
            var free = Trail.PointAt(between).X < 0 ? 1 : -1;
            Things.Add(Beside(stretch, level, 1, new(free * 452, between + 12), 0.86f));
            // Further out: there wide windows show them, and all others in the distance.
            for (var i = 0; i < 4; i++)
                Things.Add(Beside(stretch, level, i, new((i % 2 == 0 ? -1 : 1) * (660 + 190 * i), stone.Y - 60 + 70 * i), 1));
            dances.Add(new(free * 330, between));
        }
    }

    static Thing Beside(Stretch stretch, int level, int number, Vector2 foot, float size) => (level + number) % 2 == 0
        ? new(stretch.Plants[level % stretch.Plants.Length], foot, size, Sway: 0.018f)
        : new(stretch.Built[level % stretch.Built.Length], foot, size);

    /// <summary>In rows, and not on the way.</summary>
    void Sow(Stretch stretch, float from, Vector2 burrow)
    {
        for (var row = 0; row < stretch.Rows; row++)
        {
            var height = from + SurvivalMapItem.Step * row / stretch.Rows;
            var chance = height * 0.618034f % 1;
            for (var x = -1300 + stretch.Across * (stretch.IsField ? row % 2 * 0.5f : chance); x < 1300; x += stretch.Across)
                if (MathF.Abs(x - Trail.PointAt(height).X) > 210 && Vector2.Distance(new(x, height), burrow) > 170)
                    Things.Add(new(stretch.Sown, new(x, height), 0.8f, HasShadow: false, Sway: 0.05f));
        }
    }

    protected override void DrawSky(Painter painter, Rect seen, float foot, Color tint)
    {
        var top = seen.Max.Y - BarHeight;
        var clear = Color.White with { A = tint.A };
        DrawSky(painter, seen, foot - Swell, top, Now.Below, Now.Above, clear);
        for (var i = 0; i < (Evening > 0 ? stars : 0); i++)
        {
            var (across, up) = (i * 0.618034f % 1, 0.4f + 0.6f * (i * 0.7548777f % 1));
            var shine = Evening * (0.5f + 0.4f * MathF.Sin(Clock.Now * (1 + across) + i));
            Put(Star, new(float.Lerp(seen.Min.X, seen.Max.X, across), float.Lerp(foot, top, up)), new(10 + 14 * across * up), shine);
        }
        // It rises at the right and sets at the left.
        var arc = MathF.Sin(Share * MathF.PI);
        Put(Sun, new(float.Lerp(380, -400, Share), float.Lerp(foot + 90, top - 60, arc * 0.9f)), Sun.Size * (1.25f - 0.25f * arc));
        for (var i = 0; i < clouds; i++)
        {
            var drift = (i * 0.618034f + Clock.Now * 0.004f) % 1;
            var place = new Vector2(float.Lerp(seen.Min.X - 200, seen.Max.X + 200, drift), float.Lerp(foot + 90, top - 40, i * 0.7548777f % 1));
            Put(Cloud, place, Cloud.Size * (0.5f + 0.1f * i), 0.85f);
        }

        void Put(Sprite picture, Vector2 middle, Vector2 size, float shine = 1) =>
            painter.Quad(picture, Node.WorldMatrix, Rect.Around(middle, size), Painter.Whole, clear with { A = clear.A * shine });
    }

    /// <summary>The home stands on the farthest hill.</summary>
    protected override void DrawGround(Painter painter, Rect seen, Color tint)
    {
        var door = See(new(0, Math.Min(Trail.End.Y, FarthestSeen(seen)))).Place;
        var room = seen.Max.Y - BarHeight - overRoof - door.Y;
        // The farther it is, the more the air lies before it.
        var nearness = Share * Share;
        var size = float.Lerp(smallest, Math.Min(room / (Home.Size.Y - belowDoor), largest), nearness);
        var clear = 0.62f + 0.38f * Math.Min(nearness * 2, 1);
        for (var i = 0; i < puffs; i++)
        {
            var age = (Clock.Now * 0.16f + (float)i / puffs) % 1;
            Put(Smoke, new(304 + 60 * age * age, 410 + 260 * age), new(50 + 90 * age), 0.7f * MathF.Sin(age * MathF.PI));
        }
        Put(Home, new(0, Home.Size.Y / 2 - belowDoor), Home.Size);
        foreach (var lamp in lamps)
            Put(Gleam, lamp, new(lamp.Y > 300 ? 190 : 320), Evening * (0.7f + 0.08f * MathF.Sin(Clock.Now * 2 + lamp.X)), lamplight);
        // Two wait there, and hop in turn.
        for (var side = -1; side <= 1; side += 2)
        {
            var hop = Math.Max(0, MathF.Sin(Clock.Now * 5 + side)) * (MathF.Sin(Clock.Now * 0.9f + side * 1.6f) > 0 ? 1 : 0);
            Put(Friend, new(side * 462, 62 + 34 * hop), Friend.Size);
        }

        void Put(Sprite picture, Vector2 middle, Vector2 extent, float shine = 1, Color? light = null) =>
            painter.Quad(picture, Node.WorldMatrix, Rect.Around(door + middle * size, extent * size), Painter.Whole,
                (light ?? tint) with { A = tint.A * shine * clear });
    }

    protected override void DrawThing(Painter painter, Thing thing, Color tint)
    {
        base.DrawThing(painter, thing.Picture == Burrow && thing.Foot.Y < Lit ? thing with { Picture = LitBurrow } : thing, tint);
        if (thing.Picture != Mill)
            return;
        var (foot, far) = See(thing.Foot);
        var turning = Matrix3x2.CreateRotation(-Clock.Now * 0.7f) * Matrix3x2.CreateTranslation(foot + new Vector2(0, 128 * thing.Size * far));
        painter.Quad(Sails, turning * Node.WorldMatrix, Rect.Around(default, Sails.Size * thing.Size * far), Painter.Whole,
            tint with { A = tint.A * (1 - HazeBefore(far)) });
    }

    protected override void DrawRoad(Painter painter, Rect seen, Color tint)
    {
        base.DrawRoad(painter, seen, tint);
        foreach (var burrow in burrows)
            if (burrow.Y < Lit && IsSeen(burrow, seen))
            {
                var (door, near) = See(burrow);
                var shine = 0.34f + 0.05f * MathF.Sin(Clock.Now * 3 + burrow.Y);
                painter.Quad(Gleam, Node.WorldMatrix, Rect.Around(door + new Vector2(0, 34 * near), new Vector2(330, 250) * near), Painter.Whole,
                    lamplight with { A = tint.A * shine * (1 - HazeBefore(near)) });
            }
        for (var i = 0; i < dances.Count; i++)
            if (dances[i].Y > seen.Min.Y - 100 && dances[i].Y < Near + 400)
                Dance(painter, i, tint);
    }

    void Dance(Painter painter, int number, Color tint)
    {
        var time = Clock.Now * 0.5f + number * 2.4f;
        var (place, size) = See(dances[number] + new Vector2(110 * MathF.Sin(time) + 30 * MathF.Sin(time * 2.7f), 90 + 50 * MathF.Sin(time * 1.7f)));
        if (number < dances.Count * 0.75f)
        {
            var wings = new Vector2(0.35f + 0.65f * MathF.Abs(MathF.Sin(Clock.Now * 9 + number)), 1);
            painter.Quad(Butterfly, Node.WorldMatrix, Rect.Around(place, Butterfly.Size * wings * size), Painter.Whole, tint * butterflies[number % butterflies.Length]);
            return;
        }
        for (var i = 0; i < 3; i++)
        {
            var shine = 0.5f + 0.5f * MathF.Sin(time * 3 + i * 2);
            painter.Quad(Gleam, Node.WorldMatrix, Rect.Around(place + new Vector2(70 * i - 70, 46 * (i % 2)) * size, new Vector2(44) * size), Painter.Whole,
                firefly with { A = tint.A * shine });
        }
    }

    /// <param name="Light">Lies on everything on the ground.</param>
    readonly record struct Hour(float Share, Color Below, Color Above, Color Light)
    {
        internal Hour(float share, string below, string above, string light) : this(share, Color.Hex(below), Color.Hex(above), Color.Hex(light)) { }

        internal static Hour Between(in Hour from, in Hour to, float share)
        {
            var part = Math.Clamp((share - from.Share) / (to.Share - from.Share), 0, 1);
            return new(share, Color.Lerp(from.Below, to.Below, part), Color.Lerp(from.Above, to.Above, part), Color.Lerp(from.Light, to.Light, part));
        }
    }

    /// <summary>A land on the way, and what it has to show.</summary>
    /// <param name="Plants">Move in the wind.</param>
    /// <param name="Sown">Covers the ground, in so many rows for each level.</param>
    /// <param name="Across">From one to the next in a row.</param>
    /// <param name="IsField">Its rows are straight.</param>
    internal sealed record Stretch(Hill Near, Hill Far, Sprite[] Plants, Sprite[] Built, Sprite Sown, int Rows, float Across, bool IsField = false);
}
