/*
 * Dying sends off one rocket through Rockets.Fire, which picks the target and deals the harm.
 * Freezing and thawing only hide and show the rocket's picture, which Build hands to the
 * component.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Fires its rocket when it dies.</summary>
public sealed class Missile : Freezable
{
    public SpriteView spRoclet = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Missile, "missile", Numbered | SnowTarget)
        {
            Points = new(40, 200, BrickScoreType.Hit), Burst = "fire", ColourScale = BloodCalType.T1x1,
            Letters = [new('M', Strength: 0.4f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddFreezable(new Missile { spRoclet = brick.AddDetail("missile_rocket", "Rocket") }, "missile_ice");
        // The path ends in the name given to AddDetail above, so the two must be renamed together.
        brick.Add(new Animator(new Animation("wait", 1.2f).Shift("Sp/Rocket", Ease.InOutSine, (0, default), (0.6f, new Vector2(0, 0.05f)), (1.2f, default)).Loop()));
    }

    /// <summary>Message: it dies, even if it is frozen.</summary>
    void die()
    {
        // Without a running battle nothing is fired. ShootRocket only shows the flight, with the
        // start, aim and time that Fire gives it.
        if (BattleBase.Running is { } battle)
            Rockets.Fire(battle, unit, GameEffectManager.instance.ShootRocket);
    }

    protected override void OnFreeze() => spRoclet.Node.Active = false;

    protected override void OnThaw() => spRoclet.Node.Active = true;
}
