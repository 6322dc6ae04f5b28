using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Stops the beams of lasers and line bombs.</summary>
public sealed class Clay : Component
{
    const float glowTime = 0.4f;

    /// <summary>Where a beam hits it: above, right, below, left.</summary>
    public List<Node> Effects = [];

    Routine? glow;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Clay, "clay", Numbered | Optional | StopsBeams) { Points = new(47, 1000), Burst = "crumbs", Parts = Build },
    ];

    static void Build(BrickTemplate brick)
    {
        var clay = brick.Add(new Clay());
        for (var side = 0; side < 4; side++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * (1 - side));
            var spark = brick.AddPicture("clay_spark", "HitEffect").Node;
            spark.Need<SpriteView>().SortingLayer = "above_brick";
            spark.LocalPosition += new Vector2(cos, sin) * brick.Center;
            spark.LocalAngle = -90 * side;
            spark.Zoom = 1.3f;
            spark.Active = false;
            clay.Effects.Add(spark);
        }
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
            glow?.Stop();
            glow = Run(Show(side));
        }
    }

    protected override void OnEnable() => HideEffects();

    IEnumerator<Wait> Show(Direction side)
    {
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
