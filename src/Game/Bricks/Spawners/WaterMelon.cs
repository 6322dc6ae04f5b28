/*
 * Defines the watermelon, which on its death sends up to two pieces to free cells. All of it
 * happens in die: it makes the turn wait, keeps the cells, lets Thrown.Land place the real pieces
 * later and plays the flight as a mere effect. Both use splitTime and flyTime, so change them
 * together.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Splits, and its halves fly to free cells, where they become pieces to collect.</summary>
public sealed class WaterMelon : Freezable
{
    const int halves = 2;
    const float splitTime = 0.2f, flyTime = 0.5f, waitTime = 1.2f;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.WaterMelon, "watermelon", Numbered | HoldsAim | SnowTarget | StaysLonger)
        {
            Points = new(61, 100), Burst = "juice_melon", Letters = [new('w', Strength: 0.5f)],
            Holds = new(WinConditonType.WaterMelonPieces, static _ => halves), Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddFreezable(new WaterMelon(), "watermelon_ice");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.12f, Tilt = 10 });
    }

    /// <summary>Message: it dies.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle)
            return;
        // Must outlast the landing, which comes after 0.2 + 0.5 = 0.7 s.
        battle.WaitCounterPlusThenMinus(waitTime);
        GameSoundManager.instance.playSoundByLock("sound_brick_melon", 0.1f);
        var indexList = Thrown.KeepCells(halves, topRows: 1);
        if (indexList.Count == 0)
            return;
        foreach (var cell in indexList)
            Thrown.Land(battle, BrickType.WaterMelonPieces, cell, brick.MaxHp, splitTime + flyTime);
        // If only one cell was found, the first and the last are the same, and both halves fly
        // there.
        var piece = BrickKind.Of(BrickType.WaterMelonPieces);
        GameEffectManager.instance.PlayWaterMellonBreak("38_WaterMelon_break_fx", unit.CenterPos(),
            Thrown.Goal(piece, indexList[0]), Thrown.Goal(piece, indexList[^1]), splitTime, flyTime, flyTime);
    }
}
