/*
 * A table gives each burst name a function that makes its particles, and Bursts crosses it with
 * the sizes in BallSkin.BurstSizes, so that each pair becomes an effect with a key from
 * BallSkin.BurstKey. The same particles serve all sizes of a burst; only the columns and rows
 * passed to Fx.BuildOver differ.
 */
namespace BrickVolley;

/// <summary>How plain bricks burst under special balls: some throw copies of themselves, some have a way of their own.</summary>
static class BallBursts
{
    /// <summary>
    /// Functions instead of finished arrays: burst.Value() runs inside the builder, so each build
    /// gets particles of its own and no two sizes share them.
    /// </summary>
    static readonly Dictionary<string, Func<Particles[]>> bursts = new()
    {
        // The first part gets the ball's picture.
        [BallSkin.Pictures] = () => [Balls(), Light("#FFFFFF"), Fx.Ring(Color.White.WithAlpha(0.7f), 1.6f), Fx.Twinkles(2, 0.4f, Color.White)],
        ["lava_burst"] = () => [Fx.Smoke(3, Color.Hex("#5A3346").WithAlpha(0.6f)), Light("#FF9A3C"), Pieces("#FFE06A #FF7A2E #E03A1F", "flame", "dot")],
        ["ice_burst"] = () => [Light("#BFEFFF"), Pieces("#FFFFFF #CFF3FF #8FDDFB", "snowflake", "shard_triangle"), Fx.Twinkles(3, 0.4f, Color.White)],
        ["santa_burst"] = () => [Light("#FFFFFF"), Pieces("#FFFFFF #F2475E #45C04A #FFE06A", "star", "snowflake", "dot")],
        ["lightning_burst"] = () => [Light("#FFF3A0"), Pieces("#FFFFFF #FFE95C #7AD3FF", "shard_splinter"), Fx.Twinkles(5, 0.5f, Color.Hex("#FFF3A0"))],
        ["crystal_burst"] = () => [Light("#F3C9FF"), Pieces("#FFFFFF #E7B5FF #9FE3FF #FFB5DA", "shard_triangle", "shard_splinter"),
            Fx.Twinkles(5, 0.5f, Color.White)],
        ["ghost_burst"] = () => [Fx.Smoke(5, Color.Hex("#CDB6FF")), Fx.Rising(6, 0.35f, Fx.Shades(Tone.Purple), Fx.Spark("dot"))],
    };

    [TemplateList]
    static IEnumerable<Template> Bursts() =>
        from burst in bursts
        from size in BallSkin.BurstSizes
        select Fx.Effect(BallSkin.BurstKey(burst.Key, size), () => Fx.BuildOver(size.X, size.Y, burst.Value()));

    static Particles Balls()
    {
        // Has to stay first in its entry, where the ball's picture is put in. White leaves the
        // colours of that picture as they are.
        var balls = Fx.Shards(7, [Color.White], Fx.Art("Balls/ball"));
        balls.Size = (0.18f, 0.34f);
        return balls;
    }

    static Particles Light(string color) => Fx.Flash(Color.Hex(color), 1.8f, 0.22f);

    /// <summary>
    /// The colours stand in one string with single spaces between them; a double space would hand
    /// Color.Hex an empty text.
    /// </summary>
    static Particles Pieces(string colors, params string[] pictures) =>
        Fx.Shards(11, [.. colors.Split(' ').Select(Color.Hex)], [.. pictures.Select(Fx.Spark)]);
}
