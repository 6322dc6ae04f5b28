namespace BrickVolley;

/// <summary>
/// Plain bricks burst into blocks of their colour: "burst_2x1_yellow_fx" is for a yellow brick two cells wide. Seen a
/// thousand times in a level, so it makes do with few particles.
/// </summary>
static class BrickBursts
{
    internal static string Key(int columns, int rows, Tone tone, bool isTriangle = false) =>
        $"burst_{(isTriangle ? "triangle_" : "")}{columns}x{rows}_{tone.Name}_fx";

    [TemplateList]
    static IEnumerable<Template> Bursts() =>
        from tone in Fx.Candy
        from burst in BallSkin.BurstSizes
            .Select(size => Fx.Effect(Key(size.X, size.Y, tone), () => Burst(size.X, size.Y, tone).With(Swelling(size.X, size.Y, tone))))
            .Append(Fx.Effect(Key(1, 1, tone, isTriangle: true), () => Burst(1, 1, tone)))
            .Append(Fx.Effect(Key(2, 2, tone, isTriangle: true), () => Burst(2, 2, tone)))
        select burst;

    static Node Burst(int columns, int rows, Tone tone) => Fx.BuildOver(columns, rows,
    [
        Fx.Flash(tone.Light.WithAlpha(0.8f), 1.6f), Fx.Ring(tone.Light.WithAlpha(0.8f), 1.6f),
        Fx.Shards(9, Fx.Shades(tone), Fx.Spark("shard_block")), Fx.Twinkles(3, 0.3f, tone.Light),
    ]);

    /// <summary>The brick itself, for a blink larger and brighter.</summary>
    static Node Swelling(int columns, int rows, Tone tone)
    {
        var brick = Fx.Ring(Color.White, Math.Max(columns, rows) * Fx.Cell * 1.2f, 0.12f);
        (brick.Sprites, brick.Sizes, brick.Glow) = ([Fx.Art($"Bricks/brick_{tone.Name}_{columns}x{rows}")], [0.85f, 1], 1);
        (brick.SortingLayer, brick.Order) = (Fx.OnGrid, -1);
        return new Node("Brick", brick);
    }
}
