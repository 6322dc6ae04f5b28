/*
 * The kind table names Build, which puts this behaviour and a Wobble on the template. The rest
 * happens in die: the battle chooses and changes the bricks, and a snow flight is shown to each
 * one it returns.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Melting, it covers up to three plain bricks with ice, so that they don't come nearer.</summary>
public sealed class SnowBrick : BrickBehaviour
{
    const int most = 3;
    const float flightTime = 0.4f;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Snow, "snow", Numbered) { Points = new(59, 1500), Burst = "snow", Letters = [new('s', Strength: 0.5f)], Parts = Build },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new SnowBrick());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.01f, Softness = 0.16f });
    }

    /// <summary>Message: it melts.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle)
            return;
        GameSoundManager.instance.playSoundByLock("sound_brick_freeze", 0.1f);
        // The last argument is the offset from the brick's node to its centre, as the two need not
        // be the same point.
        foreach (var frozen in battle.ChangeIceToRandomNormalBrick(most))
            GameEffectManager.instance.ShootSnow(unit.CenterPos(), frozen.Node, flightTime, frozen.CenterPos() - frozen.Node.Position);
    }
}
