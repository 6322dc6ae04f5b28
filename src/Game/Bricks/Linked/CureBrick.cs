/*
 * Once the rows have fallen, the brick looks at the cells above, right, below and left of its main
 * cell and fills up the bricks there. BeforeBrickTurn gathers the cells, and Heal treats one cell
 * and answers whether it found a patient. The brick's own effect, sound and shake come only if at
 * least one cell did.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>After each volley it gives its four neighbours back what they lost.</summary>
public sealed class CureBrick : Freezable
{
    const float healTime = 0.5f;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.CureBrick, "cure", Numbered | SnowTarget)
        {
            Points = new(96, 300), Burst = "glass", Collects = WinConditonType.Cure, Template = "53_Cure/CureInBattle",
            Letters = [new('q', Strength: 0.5f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddFreezable(new CureBrick(), "cure_ice");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.035f, Softness = 0.12f, Tilt = 4 });
    }

    /// <summary>Message: the rows have fallen.</summary>
    void BeforeBrickTurn()
    {
        // Under ice, or without a main cell, it cures nobody.
        if (isIce || unit.GetMainCell() is not { } cell)
            return;
        GridCell?[] around = [cell.GetUpCell(), cell.GetRightCell(), cell.GetDownCell(), cell.GetLeftCell()];
        // Count has to stay: it calls Heal for all four cells, while Any would stop at the first
        // one cured.
        if (around.Count(Heal) == 0)
            return;
        GameEffectManager.instance.PlayEffect("cure_active_fx", unit.CenterPos());
        GameSoundManager.instance.playSoundByLock("sound_brick_cure", 0.2f);
        Get<Wobble>()?.Shake();
    }

    /// <summary>Whether there is somebody to cure.</summary>
    static bool Heal(GridCell? cell)
    {
        // Beyond the field or on an empty cell there is no patient.
        if (cell?.Unit is not { } patient || patient.Kind.Is(Incurable | InLayers | NoTarget))
            return false;
        var cake = patient.Get<Cake>();
        // Of a cake only the bricks at this cell are cured; any other unit has just one. Dead
        // bricks and those without recorded points are left out. One with 3 of 10 goes back to 10,
        // and one that has 12 with 10 recorded keeps its 12.
        var bricks = (cake?.GetBrickBaseByCell(cell) ?? [patient.Node.Need<BrickBase>()])
            .FindAll(static brick => !brick.isDie && brick.RecordHp > 0);
        // A chicken that was knocked over has more than before.
        foreach (var brick in bricks)
            brick.RecoverHpToDelay(Math.Max(brick.hp, brick.RecordHp), healTime);
        if (bricks.Count > 0)
            GameEffectManager.instance.PlayEffect("cure_repair_fx", cake is null ? patient.CenterPos() : cell.CenterPos());
        return bricks.Count > 0;
    }
}
