/*
 * All lists the bullets by key, and most go through a helper for their kind, Thrown or Juice, that
 * fills in what the kind has in common. Everything ends in Bullet, which calls the functions for
 * flight, picture and trail, hands their results to the flight component and hangs them under one
 * sleeping node. The component thus holds references to the same nodes that are its children. The
 * small methods below build these parts and give them the names the children must have.
 */
namespace BrickVolley;

/// <summary>
/// What is shot over the grid. Each has the children "Trail", "Picture" and "Explosion"; the picture looks to the
/// right, where a bullet flies that isn't turned.
/// </summary>
static class Bullets
{
    /// <summary>
    /// From light to dark. The line bomb's comet takes the first one for its glow; the sparks of
    /// its ray and the rockets' flames use all three as a palette.
    /// </summary>
    static readonly Color[] fire = [Color.Hex("#FFE06A"), Color.Hex("#FFB81F"), Color.Hex("#FF7A2E")];

    [TemplateList]
    static IEnumerable<Template> All() =>
    [
        Bullet("rocket", () => new RocketBullet { WithScale = true }, () => Rocket(1.3f), () => Flames(1.2f), "bits_fire_fx"),
        Bullet("laucher_rocket", () => new RocketBullet(), () => Rocket(1.2f), () => Flames(1.2f), "bits_fire_fx"),
        Bullet("shake_rocket", () => new ShakeRocketBullet(), () => Rocket(1.7f), () => Flames(1.7f), "bits_boom_fx"),
        Thrown("bubble", "bubble", Tone.Blue),
        Thrown("coke_bullet", "coke", Tone.Red),
        Thrown("fruit_basket_bullet", "kiwi", Tone.Green),
        Thrown("surprise_bullet", "bomb_2x2", Tone.Yellow),
        Bullet("key", () => new BubbleBullet { Radius = 0.8f }, () => Brick("key", 1), () => Drops(Tone.Yellow), "bits_gold_fx"),
        Bullet("snowLaucher", () => new BubbleBullet(), () => Fx.Picture("Picture", Fx.Spark("snowflake")), () => Drops(Tone.Blue), "bits_snow_fx"),
        Bullet("bomb_bullet", () => new BombBullet(), Comet, Ray, null),
        Juice("orange_juice_bullet", "#FF9A1F", Tone.Yellow, "bits_juice_orange_fx"),
        Juice("water_mellon_juice_bullet", "#F2475E", Tone.Red, "bits_juice_melon_fx"),
        Juice("blackberry_juice_bullet", "#7B45D0", Tone.Purple, "bits_juice_blackberry_fx"),
        Juice("kiwi_juice_bullet", "#8CCB3A", Tone.Green, "bits_juice_kiwi_fx"),
    ];

    /// <summary>A drop also splashes where it leaves.</summary>
    static Template Juice(string key, string color, Tone trail, string explosion) =>
        Bullet(key, () => new OrangeJuiceBullet { explosionEffect = Fx.Build(Fx.OnGrid, Fx.Ring(Color.Hex(color), 1)) },
            () => Drop(color), () => Drops(trail), explosion);

    /// <summary>A brick that comes down where it is going to stand.</summary>
    static Template Thrown(string key, string art, Tone trail) =>
        Bullet(key, () => new BubbleBullet { Radius = 0.4f, Rise = 3 }, () => Brick(art, 1), () => Drops(trail), "landing_fx");

    /// <summary>
    /// Picture, trail and flight come as functions, so that they are made anew inside the
    /// template's builder. A finished node passed in here would be shared by whatever is built from
    /// it. The key goes into GameEffectManager.BulletPath to give the template its path.
    /// </summary>
    static Template Bullet(string key, Func<Bullet> flight, Func<Node> picture, Func<Node> trail, string? explosion) =>
        new(string.Format(GameEffectManager.BulletPath, key), () =>
        {
            var bullet = flight();
            (bullet.trailEffect, bullet.Picture) = (trail(), picture());
            // Without an explosion, as for the line bomb's bullet, LandingEffect stays as the
            // flight component has set it.
            if (explosion is not null)
                bullet.LandingEffect = Explosion(explosion);
            // Built asleep, so that nothing flies or smokes before the bullet is woken. The pool's
            // type is the bare key, not the path.
            var node = new Node(key, new PoolAble { ObjTypeInPool = key }, bullet) { Active = false };
            // The four fields may be empty, or two of them may hold the same node; Distinct and
            // the null check see to it that each node is added just once. A juice drop has both a
            // ring in explosionEffect and a landing effect.
            foreach (var part in new[] { bullet.trailEffect, bullet.Picture, bullet.explosionEffect, bullet.LandingEffect }.Distinct())
                if (part is not null)
                    node.Add(part);
            return node;
        });

    static Node Explosion(string effect)
    {
        // Works on a detached copy, because the new name and the sleeping state must not reach the
        // effect's own prefab, which is also used by itself.
        var node = Assets.Get<Node>($"Assets/Prefabs/Effects/{effect}.prefab").CopyDetached();
        node.Name = "Explosion";
        node.Active = false;
        return node;
    }

    static Node Rocket(float size)
    {
        var node = Brick("missile_rocket", size);
        // The quarter turn makes the rocket look to the right. It is on the picture alone, so the
        // bullet's own angle stays free for the direction of flight.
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
        // Tints the one drop picture, so all juices share it.
        node.Need<SpriteView>().Color = Color.Hex(color);
        return node;
    }

    /// <summary>The head of a line bomb's beam.</summary>
    static Node Comet() => new("Picture",
        new SpriteView(Fx.Spark("glow")) { SortingLayer = Fx.OnGrid, Size = new Vector2(1.8f), Color = fire[0], Order = 1 },
        new SpriteView(Fx.Spark("dot")) { SortingLayer = Fx.OnGrid, Size = new Vector2(0.4f), Order = 1 });

    /// <summary>Fills the line behind the head with light.</summary>
    static Node Ray() => new("Trail",
        new Trail { Sprite = Fx.Spark("beam"), SortingLayer = Fx.OnGrid, Time = 0.4f, StartWidth = 1.2f, EndWidth = 0.7f, Color = Color.Hex("#FF7A2E"), IsLight = true },
        new Trail { Sprite = Fx.Spark("beam"), SortingLayer = Fx.OnGrid, Time = 0.35f, StartWidth = 0.5f, EndWidth = 0.2f, Color = Color.Hex("#FFF3C2") },
        Trail(new Particles
        {
            Sprites = [Fx.Spark("sparkle")], Rate = 110, Radius = 0.3f, Speed = (0.2f, 1.5f), Life = (0.2f, 0.45f), Size = (0.15f, 0.4f), Sizes = [0.5f, 1, 0], Palette = fire,
        }));

    /// <summary>
    /// Size scales the lengths, which are radius and particle size, but not rate, speed or life. At
    /// 1.7 the radius is 0.136 and the largest smoke starts from a size of 1.02.
    /// </summary>
    static Node Flames(float size)
    {
        var smoke = Trail(new Particles
        {
            Sprites = [Fx.Spark("smoke")], Rate = 75, Radius = 0.08f * size, Speed = (0, 0.4f), Life = (0.5f, 0.8f), Size = (0.4f * size, 0.6f * size), Sizes = [0.5f, 1, 1.3f],
            Palette = [Color.White, Color.Hex("#D9D2FF")], Colors = [Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0.4f), Color.Clear],
        });
        // Lives 0.15 to 0.35 seconds against the smoke's 0.5 to 0.8, so fire stays close behind
        // the rocket and smoke reaches further back.
        var fireball = Trail(new Particles
        {
            Sprites = [Fx.Spark("smoke"), Fx.Spark("dot")], Rate = 90, Radius = 0.08f * size, Speed = (0, 0.5f), Life = (0.15f, 0.35f),
            Size = (0.25f * size, 0.5f * size), Sizes = [1, 0.7f, 0.2f], Palette = fire,
        });
        return new Node("Trail", smoke, fireball);
    }

    /// <summary>
    /// The last entry of Sizes is 0: drops shrink away instead of popping out of sight.
    /// </summary>
    static Node Drops(Tone tone) => new("Trail", Trail(new Particles
    {
        Sprites = [Fx.Spark("dot")], Rate = 45, Radius = 0.12f, Speed = (0, 0.4f), Life = (0.25f, 0.5f), Size = (0.08f, 0.2f), Sizes = [1, 0.8f, 0],
        Palette = [Color.White, tone.Light, tone.Main],
    }));

    /// <summary>
    /// Changes the particles it is given and returns the same object. Looping keeps them coming
    /// however long the flight lasts, and staying in the world leaves them behind along the path;
    /// otherwise they would move along with the bullet and form no trail.
    /// </summary>
    static Particles Trail(Particles particles)
    {
        (particles.IsLooping, particles.StaysInWorld, particles.SortingLayer) = (true, true, Fx.OnGrid);
        return particles;
    }
}
