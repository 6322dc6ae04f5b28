/*
 * Builds the particle effect of a bursting brick as a poolable template: 14 shards that fly apart,
 * spin, fall, shrink to 0.4 of their size and end transparent.
 */
namespace BrickVolley;

/// <summary>How a brick bursts, tinted in its colour.</summary>
static class BrickBurst
{
    /// <summary>
    /// The template's path, the node and the EffectUnit share this name, so they change together.
    /// </summary>
    public const string Key = "brick_default_fx";

    [Template("Assets/Prefabs/Effects/" + Key + ".prefab", EffectDataBase.Label)]
    static Node Build() => new(Key, new EffectUnit { Key = Key }, new PoolAble(), new Particles
    {
        SortingLayer = "above_brick",
        Sprites = [Kit.Art("Sparks/shard_block"), Kit.Art("Sparks/shard_triangle"), Kit.Art("Sparks/shard_splinter")],
        Burst = 14,
        Field = new(0.5f),
        FliesApart = true,
        Life = (0.35f, 0.6f),
        Speed = (2, 5),
        Speeds = [1, 0.4f],
        Size = (0.12f, 0.3f),
        Sizes = [1, 0.4f],
        Angle = (0, 360),
        Spin = (-400, 400),
        Gravity = new(0, -9),
        Colors = [Color.White, Color.White, Color.Clear],
    });
}
