/*
 * Turns a material's name into a burst of particles and registers it as a template for each brick
 * size that needs it. Bursts walks the recipes, asks SizesOf for the sizes, names each pair
 * through Key and leaves the building to Fx.BuildOver, which enlarges the one-cell recipe.
 * DeathEffects.KeyOf calls the same Key when a brick dies, so the two sides meet only in that
 * string: a material it names must have a recipe here. The helpers below start from the general
 * parts of Fx and change only what differs.
 */
namespace BrickVolley;

/// <summary>What other bricks leave behind: "bits_wood_fx" for everything made of wood, and so on.</summary>
static class MaterialBursts
{
    /// <summary>
    /// The palettes run from light to dark, and some recipes pick from them by index: the first of
    /// wood and of stone tints smoke, the second and third of ice tint the rings of glass and ice.
    /// Reordering one therefore changes more than its shards. Metal borrows stone, and glass, snow
    /// and cloud borrow ice.
    /// </summary>
    static readonly Color[] wood = Colors("#F0C27A", "#C98B3C", "#A36A26");
    static readonly Color[] stone = Colors("#D9DBE6", "#A7ABBD", "#7C8197");
    static readonly Color[] ice = Colors("#FFFFFF", "#CFF3FF", "#8FDDFB");
    static readonly Color[] chocolate = Colors("#A86B42", "#7A4526", "#5A2F18");

    /// <summary>
    /// Functions, not finished arrays, because BuildOver multiplies the counts and sizes of the
    /// parts it is given in place; shared parts would grow with each further build. Numbers are
    /// meant for one cell. Within a recipe the later parts are drawn in front, which is why smoke,
    /// flash or ring tends to come first.
    /// </summary>
    static readonly Dictionary<string, Func<Drawable[]>> bursts = new()
    {
        ["wood"] = () => [Fx.Smoke(4, wood[0].WithAlpha(0.5f)), Shards(14, wood, "shard_splinter", "shard_block")],
        ["stone"] = () => [Fx.Smoke(6, stone[0].WithAlpha(0.6f)), Shards(14, stone, "shard_triangle", "shard_block")],
        ["metal"] = () => [Fx.Flash(Color.White, 1.4f), Shards(12, stone, "shard_block", "ring"), Fx.Twinkles(5, 0.4f, Color.White)],
        ["glass"] = () => [Fx.Ring(ice[1], 1.5f), Shards(16, ice, "shard_triangle", "shard_splinter"), Fx.Twinkles(5, 0.4f, Color.White)],
        ["ice"] = () => [Fx.Ring(ice[2], 1.6f), Shards(12, ice, "shard_triangle"), Floating(7, ice, "snowflake"), Fx.Twinkles(4, 0.4f, Color.White)],
        ["snow"] = () => [Fx.Smoke(8, Color.White), Floating(10, ice, "snowflake", "dot")],
        ["cloud"] = () => [Fx.Smoke(11, Color.White, 1.1f), Floating(4, ice, "dot")],
        ["ghost"] = () => [Fx.Smoke(9, Color.Hex("#CDB6FF")), Fx.Rising(7, 0.35f, Fx.Shades(Tone.Purple), Fx.Spark("dot"))],
        // Gone in a puff of smoke; only some stars fly.
        ["ninja"] = () => [Fx.Smoke(10, Color.Hex("#D8D0FF")), Fx.Smoke(5, Color.Hex("#6B5BC2"), 0.6f), Shards(6, Colors("#FFFFFF", "#C9CCE0"), "star")],
        ["bubble"] = () => [Fx.Ring(Color.Hex("#BFEFFF"), 1.2f, 0.2f, "ring"),
            Fx.Splash(10, Color.White, Color.Hex("#BFEFFF"), Color.Hex("#7AD3FF")), Fx.Twinkles(2, 0.3f, Color.White)],
        ["water"] = () => [Fx.Ring(Color.Hex("#7AD3FF"), 1.4f), Fx.Splash(20, Fx.Shades(Tone.Blue))],
        ["juice_orange"] = () => Juice("#FFD27A", "#FF9A1F", "#F07B00"),
        ["juice_melon"] = () => Juice("#FF9AA0", "#F2475E", "#5FC653"),
        ["juice_blackberry"] = () => Juice("#B78AF5", "#7B45D0", "#4F2A96"),
        ["juice_kiwi"] = () => Juice("#D9F27A", "#8CCB3A", "#5E9A22"),
        ["juice_cola"] = () => Juice("#FFFFFF", "#B5533C", "#7A2E22"),
        ["juice_slime"] = () => Juice("#C9F57E", "#7AD23C", "#3F9A2E"),
        ["chocolate"] = () => [Fx.Splash(8, chocolate), Shards(11, chocolate, "shard_block")],
        ["crumbs"] = () => [Fx.Smoke(3, wood[0].WithAlpha(0.5f)), Shards(18, Colors("#FFE9B8", "#F3C272", "#C98B3C"), "dot", "shard_block")],
        ["clay"] = () => [Fx.Smoke(5, Color.Hex("#E9A06A").WithAlpha(0.6f)), Shards(20, Colors("#F0B07C", "#D07E46", "#9A5226"), "shard_block", "dot")],
        ["candy"] = () => [Fx.Ring(Color.Hex("#FFC2DD"), 1.5f),
            Shards(16, Colors("#FFFFFF", "#FF8FBE", "#F2475E", "#7AD3FF"), "shard_block", "dot", "star"), Fx.Twinkles(4, 0.4f, Color.White)],
        ["leaves"] = () => [Floating(14, Fx.Shades(Tone.Green), "leaf"), Shards(5, Fx.Shades(Tone.Green), "shard_splinter")],
        ["petals"] = () => [Floating(14, Fx.Shades(Tone.Yellow), "leaf"), Fx.Twinkles(4, 0.4f, Tone.Yellow.Light)],
        ["straw"] = () => [Fx.Smoke(4, Tone.Yellow.Light.WithAlpha(0.4f)), Shards(20, Fx.Shades(Tone.Yellow), "shard_splinter")],
        ["feathers"] = () => [Fx.Smoke(4, Color.White.WithAlpha(0.7f)), Floating(12, Colors("#FFFFFF", "#FFF3D6", "#FFE0A0"), "leaf")],
        ["gold"] = () => [Fx.Flash(Tone.Yellow.Light, 1.8f), Shards(10, [Color.White], "coin"), Fx.Twinkles(8, 0.5f, Tone.Yellow.Light)],
        ["gift"] = () => [Fx.Flash(Color.White, 1.8f), Fx.Confetti(22, 6), Fx.Twinkles(5, 0.5f, Tone.Yellow.Light)],
        ["sparks"] = () => [Fx.Flash(Tone.Yellow.Light, 2), Shards(14, Colors("#FFFFFF", "#FFE95C", "#7AD3FF"), "shard_splinter"),
            Fx.Twinkles(6, 0.5f, Tone.Yellow.Light)],
        // What vehicles carry, and what they are made of.
        ["ice_cream"] = () => [Fx.Smoke(4, Color.White.WithAlpha(0.6f)), Fx.Splash(9, Colors("#FFFFFF", "#FF8FBE", "#FFF0A3")), Fx.Twinkles(4, 0.4f, Color.White)],
        ["oranges"] = () => [Fx.Smoke(4, wood[0].WithAlpha(0.5f)), Thrown(4, "orange"), Shards(6, wood, "shard_splinter")],
        ["milk"] = () => [Fx.Ring(Color.White, 1.6f), Fx.Splash(13, Colors("#FFFFFF", "#FFFFFF", "#E6ECFF")), Shards(4, stone, "shard_block")],
        ["presents"] = () => [Fx.Flash(Color.White, 1.6f), Thrown(2, "surprise"), Fx.Confetti(9, 6)],
        ["engine"] = () => [Fx.Smoke(9, Color.White, 1.1f), Shards(14, Colors("#F2475E", "#2F9BF0", "#FFB81F", "#6B6191"), "shard_block", "ring"), Fx.Twinkles(4, 0.5f, Color.White)],
        ["coal"] = () => [Fx.Smoke(4, Color.White.WithAlpha(0.6f)), Shards(9, Colors("#FFE06A", "#FFB81F", "#D98400"), "dot"), Shards(6, Fx.Shades(Tone.Green), "shard_block")],
        ["lamps"] = () => [Fx.Flash(Tone.Red.Light, 1.4f), Thrown(1.5f, "traffic_red"), Shards(8, Fx.Shades(Tone.Yellow), "shard_block")],
        ["tram"] = () => [Fx.Smoke(3, Color.White.WithAlpha(0.4f)), Thrown(1.5f, "slide_right"),
            Shards(7, wood, "shard_splinter"), Shards(8, Colors("#3FD0B0", "#1FA98C", "#12705E"), "shard_block")],
        ["spikes"] = () => [Fx.Smoke(4, stone[0].WithAlpha(0.6f)),
            Shards(8, Colors("#FFFFFF", "#E6ECFF", "#F2475E"), "shard_triangle"), Shards(9, Colors("#6B5FA8", "#4B3F86", "#2B2263"), "shard_block")],
        ["fire"] = () => Fire(1),
        ["boom"] = () => Fire(2),
    };

    /// <summary>For a thing of one cell, as for what bullets hit, the size is left out.</summary>
    internal static string Key(string material, int columns = 1, int rows = 1) =>
        columns * rows == 1 ? $"bits_{material}_fx" : $"bits_{material}_{columns}x{rows}_fx";

    /// <summary>
    /// The recipe runs only inside the build function, so listing the templates creates no
    /// particles. Wood at 2 by 2 shows the growth: four cells give a factor of 4 to the power 0.85,
    /// about 3.25, so 14 shards become 45 and 4 puffs become 12, spread over a field of 0.8 by 0.8.
    /// Beyond nine cells the counts stop growing, but the field still widens.
    /// </summary>
    [TemplateList]
    static IEnumerable<Template> Bursts() =>
        from material in bursts
        from size in SizesOf(material.Key)
        select Fx.Effect(Key(material.Key, size.Columns, size.Rows), () => Fx.BuildOver(size.Columns, size.Rows, material.Value()));

    /// <summary>
    /// One cell is put in front so that a material has its short key even if no brick kind uses it.
    /// Distinct matters because several kinds can share a size, and each repeat would register the
    /// same key again. With kinds of 1 by 1, 2 by 1 and 2 by 1, what is left is 1 by 1 and 2 by 1.
    /// </summary>
    static IEnumerable<(int Columns, int Rows)> SizesOf(string material) =>
        BrickKind.All.Where(kind => kind.Burst == material).Select(kind => (kind.Columns, kind.Rows))
            .Prepend((1, 1)).Distinct();

    /// <summary>
    /// The first colour does double duty, as the ring and as one of the colours of drops and pulp,
    /// so at least one must be given; an empty list fails at the index.
    /// </summary>
    static Drawable[] Juice(params string[] colors) =>
        [Fx.Ring(Color.Hex(colors[0]), 1.4f), Fx.Splash(20, Colors(colors)), Shards(5, Colors(colors), "dot")];

    /// <param name="size">In cells.</param>
    static Drawable[] Fire(float size)
    {
        // The size scales counts, speeds and widths: fire at 1 throws 10 flames, boom at 2 throws
        // 20, up to twice as fast. BuildOver's growth for larger bricks comes on top of that.
        // Shards normally fall and tumble, so the next line turns gravity upwards, stops the spin
        // and keeps the angle within 25 degrees, which leaves the flames upright.
        var flames = Fx.Shards((int)(10 * size), Colors("#FFE06A", "#FFB81F", "#FF7A2E"), Fx.Spark("flame"), Fx.Spark("dot"));
        (flames.Size, flames.Speed, flames.Gravity, flames.Spin, flames.Angle) = ((0.2f, 0.42f), (1 * size, 4.4f * size), new Vector2(0, 1.5f), 0, (-25, 25));
        // The fireball is smoke with warm colours and less than half its usual life, 0.42 seconds
        // at most against 0.9.
        var ball = Fx.Smoke(9, Color.White, 0.9f * size);
        (ball.Life, ball.Palette) = ((0.2f, 0.42f), Colors("#FFF3C2", "#FFC24A", "#FF8A2E"));
        // Keeps the ordinary life of smoke, at least 0.5 seconds, so it is still there when the
        // ball has gone.
        var smoke = Fx.Smoke(8, Color.Hex("#6B6191").WithAlpha(0.7f), 0.8f * size);
        // Held back a little so that the blaze is seen before the smoke.
        smoke.Delay = 0.08f;
        // Smoke stands first to lie behind the fire; the flames and glowing dots come last and
        // stay in front.
        return [smoke, Fx.Flash(Color.Hex("#FFC24A"), 2.2f * size, 0.22f), ball,
            Fx.Ring(Color.Hex("#FFE06A"), 1.9f * size), flames, Shards(6, Colors("#FFE06A", "#FF7A2E"), "dot")];
    }

    /// <summary>
    /// Lets the recipes name their pictures; Picture finds the sprite for each name.
    /// </summary>
    static Particles Shards(int count, Color[] colors, params string[] pictures) => Fx.Shards(count, colors, [.. pictures.Select(Picture)]);

    /// <summary>Light things that are thrown up and sail down.</summary>
    static Particles Floating(int count, Color[] colors, params string[] pictures)
    {
        // Takes fresh shards, so changing them here touches nobody else's. Gravity drops from 9 to
        // 1.2 and the speed curve runs down to zero, so the pieces slow to a drift instead of
        // dropping, and they live up to 1.3 seconds to have time for it. Count, palette and
        // starting radius stay as Shards set them.
        var pieces = Shards(count, colors, pictures);
        (pieces.Speed, pieces.Speeds, pieces.Gravity, pieces.Life) = ((1.5f, 3.5f), [1, 0.3f, 0.1f, 0], new Vector2(0, -1.2f), (0.8f, 1.3f));
        (pieces.Size, pieces.Sizes, pieces.Spin) = ((0.18f, 0.34f), [0.6f, 1, 1, 0.8f, 0], (-200, 200));
        return pieces;
    }

    /// <summary>Whole things that are thrown up and fall.</summary>
    static Particles Thrown(float count, string brick)
    {
        // Rounds up, so 1.5 gives two things. Two also keeps BuildOver multiplying them on larger
        // bricks; a burst of exactly one is enlarged instead, like a ring or a flash.
        var things = Fx.Shards((int)MathF.Ceiling(count), [Color.White], Fx.Art("Bricks/" + brick));
        (things.FliesApart, things.Direction, things.Spread, things.Speed, things.Size) = (false, 90, 90, (3, 5.2f), (0.4f, 0.55f));
        (things.Speeds, things.Sizes, things.Angle, things.Spin, things.Life) = ([1], [0.8f, 1, 1, 0.9f, 0], (-20, 20), (-260, 260), (0.75f, 1));
        return things;
    }

    /// <summary>
    /// The coin is the one name that lives among the bricks; other names are looked up among the
    /// sparks.
    /// </summary>
    static Sprite Picture(string name) => name == "coin" ? Fx.Art("Bricks/gold_coin") : Fx.Spark(name);

    /// <summary>
    /// Keeps the order given, on which the indexed palettes above rely, and makes a new array at
    /// each call.
    /// </summary>
    static Color[] Colors(params string[] colors) => [.. colors.Select(Color.Hex)];
}
