/*
 * Builds the inside of a pit from its number of columns and fills in the fields of the trap handed
 * in: marks, limit line, water, pipe, cub and, for a StoneTrap, a shark. The back of the water
 * goes in before the swimmers and its front after them, so they are seen between the two. The trap
 * itself is added near the end, when the Room, Water, Cub, Shark and Corners that its OnEnable
 * uses are set.
 */
namespace BrickVolley;

/// <summary>Puts a pit together. Its pictures lie on each other in the order in which they are added.</summary>
static class PitParts
{
    /// <summary>From the pit's middle, as shares of the way to its walls.</summary>
    const float pipeSide = 0.65f, cubSide = -0.15f, cubBesideShark = -0.5f;

    /// <summary>
    /// StoneTrap.Settle places the shark by this each time, because a bite moves it sideways; the
    /// cub keeps the X it gets in Add.
    /// </summary>
    internal const float SharkSide = 0.42f;

    internal static void Add(BrickTemplate brick, WaterTrap trap)
    {
        var shark = trap as StoneTrap;
        trap.TotalLeftStep = WaterTrap.StepsOf(brick.Kind.Columns);
        var size = $"{brick.Kind.Columns}x{brick.Kind.Columns}";
        var room = trap.Room = new(brick.Kind.Columns);
        // The last step gets no mark, as the limit line lies at that height: with 5 steps there
        // are marks for 1 to 4.
        for (var step = 1; step < trap.TotalLeftStep; step++)
            Art("pit_mark").Node.LocalPosition = new(0.22f - room.Half, room.Level(step, trap.TotalLeftStep));
        trap.Limit = brick.AddDetail("trap_limit", "Limit");
        trap.Limit.Size = new(2 * room.Half, 0.24f);
        trap.Limit.Node.LocalPosition = new(0, room.Level(1, 1));

        var water = trap.Water = new PitWater { Room = room, Back = Art("pit_water_back_" + size), Stream = Art("pit_stream") };
        water.Flow = Add(new LineView
        {
            Sprite = Kit.Art("Sparks/white"), Width = 0.05f, Step = 0.7f, Dash = 0.3f, Color = Color.White.WithAlpha(0.6f),
        });
        water.Splash = Art("pit_splash");
        water.Drops = Add(Fx.Splash(0, Color.White));
        (water.Drops.Rate, water.Drops.IsLooping, water.Drops.Spread, water.Drops.Speed) = (9, true, 130, (1.2f, 2.4f));
        water.Pipe = Art("pit_pipe").Node;
        // With a shark on the right and the cub further to the left, the pipe goes between them,
        // to the middle.
        water.Pipe.LocalPosition = new(shark is null ? room.Half * pipeSide : 0, room.Half - 0.4f);

        trap.Cub = brick.Add(new Cub
        {
            Picture = Art("cub_ring_float"), Looks = Looks<Cub.Moods>("cub_ring_"), Middle = new(0, 0.81f), Feet = 0.34f, Scale = room.Scale,
            Place = new(room.Half * (shark is null ? cubSide : cubBesideShark), 0),
        });
        if (shark is not null)
            shark.Shark = brick.Add(new Shark
            {
                Picture = Art("shark_swim"), Looks = Looks<Shark.Moods>("shark_"), Middle = new(0.23f, 0.33f), Feet = 0.6f, Scale = room.Scale,
                Stars = Add(Stars()).Node,
            });
        water.Front = Art("pit_water_front_" + size);
        (water.LowBubbles, water.HighBubbles) = (Art("pit_bubbles"), Art("pit_bubbles"));
        brick.Add(water);

        var front = Art("pit_front_" + size);
        trap.Corners = [Corner(-1, 1.25f), Corner(1, 0.95f)];
        brick.Add(trap);
        // A ball makes only the wall light up, and no sparks in the middle of the room.
        (brick.Root.Need<SimpleFlash>().FlashImg, brick.Root.Need<SimpleFlash>().FlashAmount) = (front, 0.25f);
        brick.Root.Need<SimpleHitEffect>().ps1.Burst = brick.Root.Need<SimpleHitEffect>().ps2.Burst = 0;

        SpriteView Art(string name) => brick.AddDetail("../Survival/" + name, name);

        T Add<T>(T part) where T : Drawable
        {
            part.SortingLayer = "brick";
            brick.Picture.Node.Add(new Node(typeof(T).Name, part));
            return part;
        }

        // The half size already includes the zoom, so at either zoom the outer edge lies 0.08 past
        // the brick's Center.X and the upper edge 0.14 above its Center.Y.
        SpriteView Corner(int side, float zoom)
        {
            var corner = Art("pit_moss");
            corner.FlipX = side > 0;
            corner.Node.Zoom = zoom;
            var half = corner.Size / 2 * zoom;
            corner.Node.LocalPosition = new(side * (brick.Center.X + 0.08f - half.X), brick.Center.Y + 0.14f - half.Y);
            return corner;
        }
    }

    /// <summary>
    /// Feel uses a mood's number as the index into this array, so the moods must count up from 0
    /// without gaps, and each needs its picture: Shark.Moods.Dizzy is 1 and gets shark_dizzy.
    /// </summary>
    static Sprite[] Looks<TMood>(string family) where TMood : struct, Enum =>
        [.. Enum.GetNames<TMood>().Select(mood => BrickTemplate.Art("../Survival/" + family + mood.ToLowerInvariant()))];

    static Particles Stars() => new()
    {
        Sprites = [Kit.Art("Sparks/star")], Rate = 9, IsLooping = true, StaysInWorld = true, Speed = 0, Life = 0.45f,
        Size = (0.16f, 0.24f), Sizes = [1, 0.2f], StartColor = Tone.Yellow.Light, Colors = [Color.White],
    };
}
