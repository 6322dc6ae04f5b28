/*
 * Moments pairs effect keys with functions that put particles, and for some a short animation,
 * together under one node on the Fx.OnGrid layer. Short recipes stand in the list itself, longer
 * ones are methods handed over by name. Where an Animator moves a picture, the picture is added as
 * a named child and the tracks address it by that name, so the two names must change together.
 */
namespace BrickVolley;

/// <summary>What single kinds of bricks show when they crack, change, heal or fire.</summary>
static class BrickMoments
{
    /// <summary>
    /// Splinters of cracking wood and the crumbs of the toast share these. The first, lightest one
    /// also colours the smoke in Crack, so the order matters.
    /// </summary>
    static readonly Color[] wood = [Color.Hex("#F0C27A"), Color.Hex("#C98B3C"), Color.Hex("#A36A26")];
    static readonly Color[] chocolate = [Color.Hex("#A86B42"), Color.Hex("#7A4526"), Color.Hex("#5A2F18")];

    /// <summary>
    /// The keys are what callers ask for. When no effect is found for a key, GameEffectManager.Take
    /// writes a line to the log and returns null, so a key renamed on one side only shows up as a
    /// missing effect and not as an exception.
    /// </summary>
    [TemplateList]
    static IEnumerable<Template> Moments() =>
    [
        Fx.Effect("11_Wood2_fx", () => Crack(7)),
        Fx.Effect("11_Wood3_fx", () => Crack(12)),
        // From one bomb over the whole field.
        Fx.Effect("22_Bomb_wave_fx", () => Fx.Build(Fx.OnGrid, Fx.Flash(Color.Hex("#FFE9B8"), 22, 0.35f), Fx.Ring(Color.Hex("#FFF3C2"), 20, 0.55f), Fx.Ring(Color.Hex("#FF9A3C"), 13, 0.6f))),
        Fx.Effect("24_Chocolate_transform_fx", SpreadingChocolate),
        Fx.Effect("61_Variety_fx", () => Fx.Build(Fx.OnGrid, Fx.Ring(Tone.Purple.Light, 1.6f), Fx.Flash(Color.White, 1.4f),
            Fx.Rising(14, 0.4f, [.. Fx.Candy.Select(tone => tone.Main)], Fx.Spark("star")), Fx.Twinkles(6, 0.5f, Color.White))),
        Fx.Effect("cure_active_fx", () => Fx.Build(Fx.OnGrid, Fx.Flash(Tone.Green.Light, 2, 0.5f),
            Fx.Ring(Tone.Green.Light, 1.8f, 0.5f), Fx.Twinkles(5, 0.4f, Color.White))),
        Fx.Effect("cure_repair_fx", () => Fx.Build(Fx.OnGrid, Fx.Flash(Tone.Green.Light, 1.3f, 0.4f),
            Fx.Rising(9, 0.35f, [Tone.Green.Light, Tone.Green.Main, Color.White], Fx.Art("Ui/sign_plus"), Fx.Spark("heart")))),
        Fx.Effect("Carrotcollect_fx", () => Fx.Build(Fx.OnGrid, Fx.Ring(Color.Hex("#FFC27A"), 1.5f),
            Fx.Shards(9, [Color.Hex("#FF9A3C"), Color.Hex("#FFC27A")], Fx.Spark("shard_triangle")),
            Fx.Shards(7, Fx.Shades(Tone.Green), Fx.Spark("leaf")), Fx.Twinkles(5, 0.4f, Tone.Yellow.Light))),
        Fx.Effect("8_SwitchInvisble_disapear_fx",
            () => Fx.Build(Fx.OnGrid, Fx.Smoke(9, Color.Hex("#CDB6FF")), Fx.Ring(Tone.Purple.Light, 1.4f, 0.4f), Fx.Twinkles(6, 0.45f, Color.White))),
        // Tinted as a whole.
        Fx.Effect("44_lego_break_default_fx", () => Fx.Build(Fx.OnGrid, Fx.Shards(12, [Color.White], Fx.Spark("shard_block")), Fx.Ring(Color.White, 1.5f),
            Fx.Shards(9, [Color.White, Color.Hex("#DDDDDD")], Fx.Spark("dot")))),
        // The paper of the next haw on the stick.
        Fx.Effect("41_CandyHaw_unwrap_fx", () => Fx.Build(Fx.OnGrid, Fx.Ring(Color.Hex("#FFE0B8"), 1.3f),
            Fx.Shards(10, [Color.Hex("#FFF3DC"), Color.Hex("#F3C08A"), Tone.Red.Light], Fx.Spark("shard_triangle")), Fx.Twinkles(4, 0.4f, Color.White))),
        Fx.Effect("58_HourGlass_fx", HourGlass),
        Fx.Effect("18_Toas_trail_fx", Toast),
        Fx.Effect("38_WaterMelon_break_fx", WaterMelon),
        Fx.Effect("landing_fx", () => Fx.Build(Fx.OnGrid, Fx.Smoke(7, Color.White.WithAlpha(0.7f), 0.5f), Fx.Ring(Color.White, 1.3f, 0.25f))),
        Fx.Effect("30_Lighting_bullet_fx", LightningBolt.Build),
    ];

    /// <summary>
    /// The two wood effects differ only in the number of splinters, 7 and 12; smoke and colours are
    /// the same.
    /// </summary>
    static Node Crack(int pieces) => Fx.Build(Fx.OnGrid, Fx.Smoke(3, wood[0].WithAlpha(0.4f), 0.7f), Fx.Shards(pieces, wood, Fx.Spark("shard_splinter")));

    /// <summary>Drops run together where the new piece appears a moment later.</summary>
    static Node SpreadingChocolate()
    {
        // The factors in Speeds go from 1 through 0.2 to -1, so a drop shoots out, slows down and
        // comes back the way it went. Gravity is set to zero because a fall would bend that way
        // and the drops would miss the middle; Spin is zero too.
        var drops = Fx.Shards(16, chocolate, Fx.Spark("dot"));
        (drops.Radius, drops.Speed, drops.Speeds, drops.Gravity) = (0.05f, (1.6f, 2.6f), [1, 0.2f, -0.6f, -1], default);
        (drops.Life, drops.Sizes, drops.Spin) = ((0.35f, 0.45f), [0.4f, 1, 1.2f, 1], 0);
        // The splash waits 0.3 seconds, while the drops live 0.35 to 0.45. It therefore starts
        // just before the first of them vanish, and no gap shows between the two. A change to the
        // drops' life needs a matching change to this delay.
        var splash = Fx.Splash(9, chocolate);
        splash.Delay = 0.3f;
        return Fx.Build(Fx.OnGrid, drops, splash);
    }

    /// <summary>Time stands still: the glass turns over and the sand runs back.</summary>
    static Node HourGlass()
    {
        // The sand starts at 0.25 seconds, shortly before the glass begins to turn at 0.3, and so
        // accompanies the whole turn.
        var sand = Fx.Rising(26, 1.2f, Fx.Shades(Tone.Yellow), Fx.Spark("dot"), Fx.Spark("sparkle"));
        (sand.Delay, sand.Speed) = (0.25f, (1.5f, 3));
        // Pairs in the tracks are time and value. The glass grows to zoom 4 by 0.3 seconds, turns
        // half round until 0.9, rests until 1.3, then shrinks to nothing at 1.6. The fade is over
        // at 1.55, a little before the shrinking, so the last bit of it isn't seen.
        return Fx.Build(Fx.OnGrid, Fx.Ring(Tone.Blue.Light, 9, 0.9f), Fx.Flash(Tone.Blue.Light.WithAlpha(0.7f), 8, 0.9f), sand,
            new Animator(new Animation("turn", 1.6f)
                .Zoom("Glass", Ease.OutBack, (0, 0), (0.3f, 4), (1.3f, 4), (1.6f, 0))
                .Turn("Glass", Ease.InOutQuad, (0.3f, 0), (0.9f, 180))
                .Fade("Glass", Ease.Linear, (1.3f, 1), (1.55f, 0))))
            .With(Fx.Picture("Glass", Fx.Art("Bricks/hour_glass")));
    }

    /// <summary>A slice jumps out of the toaster and is gone in the air.</summary>
    static Node Toast() =>
        Fx.Build(Fx.OnGrid, Fx.Smoke(4, Color.White.WithAlpha(0.5f), 0.6f), Fx.Shards(7, wood, Fx.Spark("dot")),
            new Animator(new Animation("ToastTrail_Anim", 0.8f)
                .Shift("Slice", Ease.OutQuad, (0, default), (0.4f, new Vector2(0.1f, 1.3f)), (0.8f, new Vector2(0.2f, 1.1f)))
                .Scale("Slice", Ease.OutQuad, (0, new Vector2(0.6f, 1.3f)), (0.2f, new Vector2(1.1f)), (0.55f, new Vector2(1.3f)), (0.8f, default))
                .Turn("Slice", Ease.OutQuad, (0, 0), (0.8f, -200))))
            .With(Fx.Picture("Slice", Fx.Art("Bricks/toast_slice")));

    static Node WaterMelon()
    {
        // On edge they make a melon again; in flight they lie down.
        var left = Fx.Picture("Left", Fx.Art("Bricks/watermelon_piece"));
        var right = Fx.Picture("Right", Fx.Art("Bricks/watermelon_piece"));
        // Within 0.2 seconds the halves move from 0.17 to 0.4 on either side of the middle and
        // each turns by 30 degrees, from 90 to 60, in mirrored directions. A change to one half
        // needs its mirror image in the other.
        var animator = new Animator(new Animation("break", 0.2f)
            .Shift("Left", Ease.OutQuad, (0, new Vector2(-0.17f, 0)), (0.2f, new Vector2(-0.4f, 0.05f)))
            .Shift("Right", Ease.OutQuad, (0, new Vector2(0.17f, 0)), (0.2f, new Vector2(0.4f, 0.05f)))
            .Turn("Left", Ease.OutQuad, (0, -90), (0.2f, -60))
            .Turn("Right", Ease.OutQuad, (0, 90), (0.2f, 60)));
        var juice = Fx.Splash(22, Color.Hex("#FF9AA0"), Color.Hex("#F2475E"), Color.Hex("#5FC653"));
        // Longer than the 0.2 seconds of the animation, so juice is still in the air when the
        // halves have moved apart.
        juice.Life = (0.4f, 0.65f);
        // WaterMellonEffect gets the very nodes and the animator that are also added to the
        // effect. Separate copies here would leave it holding pieces that aren't the ones shown.
        return Fx.Build(Fx.OnGrid, juice, Fx.Ring(Color.Hex("#FFC2C8"), 1.5f),
            new WaterMellonEffect { leftPiece = left, rightPieces = right, animator = animator }, animator).With(left, right);
    }
}
