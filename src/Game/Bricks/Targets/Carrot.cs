/*
 * Declares the carrot, a numbered brick collected towards a win condition, and gives it a swaying
 * picture. Its death message plays the collecting effect at the centre of its unit.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

public sealed class Carrot : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Carrot, "carrot", Numbered)
        {
            Burst = "leaves", ColourScale = BloodCalType.T1x1, Collects = WinConditonType.Carrot,
            Template = "55_Carrot/CarrotBrickInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Carrot());
        brick.Add(new Wobble { Body = brick.Picture, Sway = 3, Tilt = 10 });
    }

    /// <summary>Message: it is pulled out.</summary>
    void die()
    {
        GameEffectManager.instance.PlayEffect("Carrotcollect_fx", Node.Need<CellUnit>().CenterPos());
        // Keeps the battle's wait counter raised for 0.7 seconds; without a running battle this is
        // skipped.
        BattleBase.Running?.WaitCounterPlusThenMinus(0.7f);
    }
}
