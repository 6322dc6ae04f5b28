/*
 * Declares the chocolate brick and reports its death to the running battle through a shared flag.
 * The eating itself is not done by this component.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Eats a neighbour in each turn, unless the volley destroyed some of it.</summary>
public sealed class Chocolate : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Chocolate, "chocolate", Numbered)
        {
            Points = new(50, 0, BrickScoreType.None), Burst = "chocolate", ClearedFor = WinConditonType.Chocolate,
            Letters = [new('d', Strength: 0.5f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Chocolate());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.1f, Tilt = 3 });
    }

    /// <summary>Message: it dies.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_chocolate", 0.08f);
        // One death is enough, and further ones just set the same flag again. It is only set here,
        // never cleared.
        if (BattleBase.Running is { } battle)
            battle.isKillChocolate = true;
    }
}
