/*
 * Makes the templates of the bullets, each registered under a path formed from its key. An entry
 * in the list pairs a key with functions for picture and trail and the name of an explosion
 * effect; Bullet joins them into one node when the template is built. The helpers below supply
 * those parts: pictures from brick art, sparks or a glow, and trails of flames or drops that share
 * their last settings. Pooling goes by the same key as the path.
 */
namespace BrickVolley;

/// <summary>
/// What is shot over the grid. Each has the children "Trail", "Picture" and "Explosion"; the picture looks to the
/// right, where a bullet flies that isn't turned.
/// </summary>
static class Bullets
{
    /// <summary>
    /// Shared by the flames, as their palette, and by the comet, whose glow takes the first colour.
    /// </summary>
    static readonly Color[] fire = [Color.Hex("#FFE06A"), Color.Hex("#FFB81F"), Color.Hex("#FF7A2E")];

    [TemplateList]
    static IEnumerable<Template> All() =>
    [
        Bullet("rocket", () => Rocket(1), () => Flames(1), "bits_fire_fx"),
        Bullet("laucher_rocket", () => Rocket(1.2f), () => Flames(1.2f), "bits_fire_fx"),
        Bullet("shake_rocket", () => Rocket(1.7f), () => Flames(1.7f), "bits_boom_fx"),
        Bullet("bubble", () => Brick("bubble", 0.75f), () => Drops(Tone.Blue), "bits_bubble_fx"),
        Bullet("coke_bullet", () => Brick("coke", 0.8f), () => Drops(Tone.Red), "bits_bubble_fx"),
        Bullet("fruit_basket_bullet", () => Brick("kiwi", 0.7f), () => Drops(Tone.Green), "bits_juice_kiwi_fx"),
        Bullet("snowLaucher", () => Fx.Picture("Picture", Fx.Spark("snowflake")), () => Drops(Tone.Blue), "bits_snow_fx"),
        Bullet("bomb_bullet", Comet, () => Flames(1), null),
        Bullet("orange_juice_bullet", () => Drop("#FF9A1F"), () => Drops(Tone.Yellow), "bits_juice_orange_fx"),
        Bullet("water_mellon_juice_bullet", () => Drop("#F2475E"), () => Drops(Tone.Red), "bits_juice_melon_fx"),
        Bullet("blackberry_juice_bullet", () => Drop("#7B45D0"), () => Drops(Tone.Purple), "bits_juice_blackberry_fx"),
        Bullet("kiwi_juice_bullet", () => Drop("#8CCB3A"), () => Drops(Tone.Green), "bits_juice_kiwi_fx"),
    ];

    /// <summary>
    /// Picture and trail come as functions, so their sprites are fetched only when the template is
    /// built. A null explosion, as for "bomb_bullet", leaves out the child "Explosion".
    /// </summary>
    static Template Bullet(string key, Func<Node> picture, Func<Particles> trail, string? explosion) =>
        new(string.Format(GameEffectManager.BulletPath, key), () =>
        {
            // Starts inactive, and carries its key so that the pool can tell its kind.
            var bullet = new Node(key, new PoolAble { ObjTypeInPool = key }) { Active = false }.With(new Node("Trail", trail()), picture());
            if (explosion is not null)
                bullet.Add(Explosion(explosion));
            return bullet;
        });

    static Node Explosion(string effect)
    {
        // Renaming and switching off happen on a detached copy, so the loaded effect keeps its own
        // name and state.
        var node = Assets.Get<Node>($"Assets/Prefabs/Effects/{effect}.prefab").CopyDetached();
        node.Name = "Explosion";
        node.Active = false;
        return node;
    }

    static Node Rocket(float size)
    {
        // A quarter turn makes the missile art face right, the way an unturned bullet flies.
        var node = Brick("missile_rocket", size);
        node.LocalAngle = -90;
        return node;
    }

    static Node Brick(string art, float size)
    {
        var node = Fx.Picture("Picture", Fx.Art("Bricks/" + art));
        node.Zoom = size;
        return node;
    }

    static Node Drop(string color)
    {
        var node = Fx.Picture("Picture", Fx.Spark("drop"));
        node.Need<SpriteView>().Color = Color.Hex(color);
        return node;
    }

    /// <summary>The head of a line bomb's beam.</summary>
    static Node Comet() => new("Picture",
        new SpriteView(Fx.Spark("glow")) { SortingLayer = Fx.OnGrid, Size = new Vector2(1.6f), Color = fire[0], Order = 1 },
        new SpriteView(Fx.Spark("dot")) { SortingLayer = Fx.OnGrid, Size = new Vector2(0.4f), Order = 1 });

    /// <summary>
    /// Size scales the spread and the particles, but not rate, speed or life: at 1.7 they measure
    /// 0.425 to 0.85.
    /// </summary>
    static Particles Flames(float size) => Trail(new Particles
    {
        Sprites = [Fx.Spark("smoke"), Fx.Spark("dot")], Rate = 90, Radius = 0.08f * size, Speed = (0, 0.5f), Life = (0.2f, 0.45f),
        Size = (0.25f * size, 0.5f * size), Sizes = [1, 0.7f, 0.2f], Palette = fire,
    });

    static Particles Drops(Tone tone) => Trail(new Particles
    {
        Sprites = [Fx.Spark("dot")], Rate = 45, Radius = 0.12f, Speed = (0, 0.4f), Life = (0.25f, 0.5f), Size = (0.08f, 0.2f), Sizes = [1, 0.8f, 0],
        Palette = [Color.White, tone.Light, tone.Main],
    });

    static Particles Trail(Particles particles)
    {
        (particles.IsLooping, particles.StaysInWorld, particles.SortingLayer) = (true, true, Fx.OnGrid);
        return particles;
    }
}
