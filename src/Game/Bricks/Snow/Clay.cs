/*
 * Builds a clay brick and plays what shows on it when it is hit. Build gives the template four
 * sparks, one for each side, and an emitter of crumbs; OnHit throws crumbs, while SetHitEffect and
 * SetHitEffectDelay light a spark. Build and Show share the order of Effects, up, right, down,
 * left, so both must change together.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Stops the beams of lasers and line bombs.</summary>
public sealed class Clay : Component, IHitPart
{
    const float glowTime = 0.4f;

    /// <summary>Where a beam hits it: above, right, below, left.</summary>
    public List<Node> Effects = [];

    /// <summary>They fall where a ball hits.</summary>
    Particles crumbs = null!;

    /// <summary>
    /// The Show that was started last, kept so that the next one can stop it; null until the first
    /// glow.
    /// </summary>
    Routine? glow;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Clay, "clay", Numbered | Optional | StopsBeams)
        {
            Points = new(47, 1000), Burst = "clay", Letters = [new('=', Strength: 1)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var clay = brick.Add(new Clay());
        for (var side = 0; side < 4; side++)
        {
            // Sides 0 to 3 give 90, 0, -90 and -180 degrees, so side 1 has cos 1 and sin 0 and its
            // spark moves to the right.
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * (1 - side));
            var spark = brick.AddPicture("clay_spark", "HitEffect").Node;
            spark.Need<SpriteView>().SortingLayer = "above_brick";
            spark.LocalPosition += new Vector2(cos, sin) * brick.Center;
            spark.LocalAngle = -90 * side;
            spark.Zoom = 1.3f;
            spark.Active = false;
            clay.Effects.Add(spark);
        }
        clay.crumbs = new()
        {
            SortingLayer = "above_brick", PlaysOnEnable = false, StaysInWorld = true, Burst = 5,
            Sprites = [Kit.Art("Sparks/shard_block"), Kit.Art("Sparks/dot")], Palette = [Color.Hex("#E9A06A"), Color.Hex("#B5683A")],
            Life = (0.25f, 0.45f), Speed = (0.6f, 2), Spread = 200, Gravity = new(0, -9), Size = (0.07f, 0.15f), Angle = (0, 360), Spin = (-400, 400),
        };
        brick.AddNode("Crumbs").Add(clay.crumbs);
    }

    public void OnHit(in Contact contact)
    {
        // The emitter moves first, so that the burst starts at the contact.
        crumbs.Node.Position = contact.Point;
        crumbs.Play();
    }

    public void SetHitEffect(Direction side) => SetHitEffectDelay(side, 0);

    /// <summary>Only the side that was hit last glows.</summary>
    public void SetHitEffectDelay(Direction side, float delay)
    {
        if (Node.IsActive)
            Run(Glow());

        IEnumerator<Wait> Glow()
        {
            if (delay > 0)
                yield return Wait.Seconds(delay);
            // The old glow ends only after the delay. If one call waits 0.2 s and another none,
            // the second glows until the first takes over.
            glow?.Stop();
            glow = Run(Show(side));
        }
    }

    /// <summary>Message: it crumbles.</summary>
    void die() => GameSoundManager.instance.playSoundByLock("sound_brick_clay", 0.08f);

    protected override void OnEnable() => HideEffects();

    IEnumerator<Wait> Show(Direction side)
    {
        // A Show stopped in its wait never darkens its own spark, so the next one clears all four.
        HideEffects();
        var effect = Effects[side switch { Direction.Up => 0, Direction.Right => 1, Direction.Down => 2, _ => 3 }];
        effect.Active = true;
        yield return Wait.Seconds(glowTime);
        effect.Active = false;
    }

    void HideEffects()
    {
        foreach (var effect in Effects)
            effect.Active = false;
    }
}
