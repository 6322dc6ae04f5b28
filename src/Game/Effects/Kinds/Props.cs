/*
 * Builds the effects of the player's helpers and the grid's warnings as templates under fixed
 * keys. Where things must move together, an Animator on the root drives child nodes by name, so a
 * name in a track and the name of its node have to be changed together. Particles on the root run
 * by their own delays instead, which must agree with the times in the animation.
 */
namespace BrickVolley;

/// <summary>The player's helpers on the grid, and its warnings.</summary>
static class Props
{
    [TemplateList]
    static IEnumerable<Template> Helpers() =>
    [
        Fx.Effect("cleanLine_fx", Sweep),
        Fx.Effect("doubleBall_fx", DoubleBall),
        Fx.Effect("hammer_fx", Hammer),
        Fx.Effect("rocketNoticeFx", Aim),
        Fx.Effect("warningfx", Warning),
    ];

    /// <summary>The glove punches along the row from beyond its left end.</summary>
    static Node Sweep()
    {
        // The orders put the glow behind the streak and the glove in front of both. The layers are
        // set by hand because these sprites don't pass through Fx.Build.
        var head = new Node("Head",
            new SpriteView(Fx.Spark("streak")) { SortingLayer = Fx.OnGrid, Size = new Vector2(7, 1), Color = Color.Hex("#FFF3C2"), Order = 2 },
            new SpriteView(Fx.Spark("glow")) { SortingLayer = Fx.OnGrid, Size = new Vector2(3), Color = Tone.Red.Light, Order = 1 },
            new SpriteView(Assets.Get<Sprite>("Assets/Prefabs/Sprites/Prop/item_icon_eliminate.png")) { SortingLayer = Fx.OnGrid, Size = new Vector2(1.9f), Order = 3 });
        // No burst, but a steady 160 a second for 0.4 seconds, about 64 stars, which is just as
        // long as the head travels. Staying in the world leaves them behind as a trail instead of
        // carrying them along.
        var stars = Fx.Shards(0, [.. Fx.Candy.Select(tone => tone.Light)], Fx.Spark("star"), Fx.Spark("dot"));
        (stars.Rate, stars.Duration, stars.StaysInWorld, stars.SortingLayer) = (160, 0.4f, true, Fx.OnGrid);
        head.Add(stars);
        var beam = new SpriteView(Fx.Spark("beam")) { SortingLayer = Fx.OnGrid, Size = new Vector2(16, 0.9f), Color = Tone.Red.Light };
        // The head covers 18 units in 0.4 seconds. The beam's single shift key only places it: 16
        // wide and centred at 7.2, it reaches from -0.8 to 15.2. It then opens and closes in
        // height alone.
        return Fx.Build(Fx.OnGrid, new Animator(new Animation("sweep", 0.7f)
                .Shift("Head", Ease.Linear, (0, default), (0.4f, new Vector2(18, 0)))
                .Shift("Beam", Ease.Linear, (0, new Vector2(7.2f, 0)))
                .Scale("Beam", Ease.OutQuad, (0, new Vector2(1, 0)), (0.15f, new Vector2(1, 1.2f)), (0.3f, Vector2.One), (0.7f, new Vector2(1, 0)))
                .Fade("Beam", Ease.Linear, (0, 0.9f), (0.3f, 0.8f), (0.7f, 0))))
            .With(new Node("Beam", beam), head);
    }

    static Node DoubleBall()
    {
        var balls = Fx.Shards(12, [Color.White], Fx.Art("Balls/ball"));
        (balls.Size, balls.Direction, balls.Spread, balls.FliesApart, balls.Speed) = ((0.2f, 0.3f), 90, 150, false, (2.5f, 5));
        // Starts while the first ring is still open and outlives it, ending at 0.57 seconds
        // against 0.4.
        var second = Fx.Ring(Tone.Yellow.Light, 2.6f, 0.45f);
        second.Delay = 0.12f;
        return Fx.Build(Fx.OnGrid, Fx.Flash(Color.White, 2.6f, 0.35f), Fx.Ring(Tone.Blue.Light, 2, 0.4f),
            second, balls, Fx.Twinkles(10, 0.9f, Tone.Yellow.Light, 0.5f));
    }

    /// <summary>Is carried to its brick first; strikes after 1.2 seconds.</summary>
    static Node Hammer()
    {
        var flash = Fx.Flash(Color.White, 2.6f, 0.25f);
        var ring = Fx.Ring(Tone.Yellow.Light, 2.4f, 0.4f);
        var stars = Fx.Shards(12, Fx.Shades(Tone.Yellow), Fx.Spark("star"), Fx.Spark("shard_block"));
        // Must equal the time of the key at which the grip reaches 108 degrees below; otherwise
        // the flash comes before or after the blow.
        flash.Delay = ring.Delay = stars.Delay = 1.2f;
        // It swings about the end of its handle, to the right of the brick.
        var hammer = new Node("Hammer", new SpriteView(Assets.Get<Sprite>("Assets/Prefabs/Sprites/Prop/item_icon_hammer.png"))
            { SortingLayer = Fx.OnScreen, Size = new Vector2(1.9f), Order = 1 });
        // Turning the grip swings the hammer, which sits off its centre at 0.56, 0.59. At 108
        // degrees that offset becomes about -0.73, 0.35, and with the grip at 0.9, -0.35 the
        // hammer's middle lands at 0.17, 0, almost on the brick. The last two turns are the
        // rebound.
        return Fx.Build(Fx.OnScreen, new Animator(new Animation("strike", 1.75f)
                .Zoom("Grip", Ease.OutBack, (0, 0), (0.2f, 1.15f), (0.9f, 1), (1.5f, 1), (1.75f, 0))
                .Turn("Grip", Ease.InOutQuad, (0, 30), (0.5f, 15), (0.9f, 25), (1.08f, 0), (1.2f, 108), (1.3f, 92), (1.42f, 100))), flash, ring, stars)
            .With(Fx.At(new Node("Grip").With(Fx.At(hammer, 0.56f, 0.59f)), 0.9f, -0.35f));
    }

    /// <summary>Marks where the rocket will hit.</summary>
    static Node Aim() =>
        Fx.Build(Fx.OnScreen, Fx.Flash(Tone.Red.Light.WithAlpha(0.6f), 1.8f, 0.4f), new Animator(new Animation("aim", 1.45f)
                .Zoom("Cross", Ease.OutQuad, (0, 2.4f), (0.3f, 0.9f), (0.6f, 1.05f), (0.9f, 0.9f), (1.2f, 1.05f), (1.45f, 0.8f))
                .Turn("Cross", Ease.OutQuad, (0, 120), (0.4f, 0), (1.45f, -45))
                .Fade("Cross", Ease.Linear, (0, 0), (0.2f, 1), (1.35f, 1), (1.45f, 0))))
            .With(Fx.Picture("Cross", Fx.Art("Ui/icon_crosshair"), Fx.OnScreen));

    /// <summary>On each cell of the last row, until the danger is over.</summary>
    static Node Warning() =>
        Fx.Build(Fx.OnGrid, new Animator(new Animation("warn", 1)
                .Fade("Light", Ease.InOutSine, (0, 0.15f), (0.5f, 0.75f), (1, 0.15f))
                .Zoom("Sign", Ease.InOutSine, (0, 0.5f), (0.25f, 0.62f), (0.5f, 0.5f)).Loop()))
            .With(new Node("Light", new SpriteView(Fx.Art("Bricks/flash_1x1")) { SortingLayer = Fx.OnGrid, Color = Tone.Red.Main }),
                Fx.Picture("Sign", Fx.Art("Ui/icon_warning")));
}
