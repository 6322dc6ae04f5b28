/*
 * Deals damage, from one brick up to the whole field. The wider methods gather their targets, and
 * the damage ends in the overload for a BrickBase, which passes over dead bricks and chooses
 * between harm now and harm later. Where a unit has a BrickBehaviour, its Struck list decides
 * which bricks are hit in its stead.
 */
namespace BrickVolley;

/// <summary>Damage to one brick, a line, or the whole field.</summary>
public sealed partial class LevelManager
{
    public void DoHurtToABrick(CellUnit? unit, int harmHp, HarmType ht, float delay)
    {
        // A null unit also takes this branch and ends harmlessly in the check for a living brick.
        if (unit?.Get<BrickBehaviour>() is not { } kind)
            DoHurtToABrick(unit?.Get<BrickBase>(), harmHp, ht, delay);
        else
            foreach (var brick in kind.Struck)
                DoHurtToABrick(brick, harmHp, ht, delay);
    }

    public void DoHurtToABrick(BrickBase? brick, int harmHp, HarmType ht, float delay)
    {
        if (!brick.Alive())
            return;
        // For such a brick the laser's own harm doesn't count: it is replaced by SureKill.
        if (ht == HarmType.Laser && brick.Kind.Is(BrickTraits.BurnsAtOnce))
            harmHp = BrickBase.SureKill;
        if (delay != 0)
            brick.ReduceHpDelay(harmHp, ht, delay);
        else
            brick.ReduceHp(harmHp, ht, true);
    }

    public void DoHurtToAllBattleGrid(int harmHp, HarmType t, float delay) =>
        DoHurtToList(harmHp, battleLevelController.levelGrid.unitList, t, delay);

    public void DoHurtToList(int v, List<CellUnit> units, HarmType t, float delay)
    {
        // Works on a pooled copy, as a death may take units off the grid's list. A unit killed by
        // an earlier hit is passed over by the check in the loop.
        var copy = ListPool<CellUnit>.Get();
        copy.AddRange(units);
        foreach (var unit in copy)
            if (unit.Alive())
                DoHurtToABrick(unit, v, t, delay);
        ListPool<CellUnit>.Add(copy);
    }

    /// <summary>Deaths may change the list meanwhile.</summary>
    public void DoHurtToList(int v, List<BrickBase> units, HarmType t, float delay)
    {
        // Count is read anew at each step, because foreach would throw once the list changes.
        // Bricks added at the end meanwhile are struck too.
        for (var i = 0; i < units.Count; i++)
            DoHurtToABrick(units[i], v, t, delay);
    }

    public void DoHurtHorizontal(int v, GridCell? cell, CellUnit? exclude, HarmType t, float delay)
    {
        if (cell is not null)
            DoHurtToList(v, GetHorizonBricks(cell, exclude, t), t, delay);
    }

    public void DoHurtVertical(int v, GridCell? cell, CellUnit? exclude, HarmType t, float delay)
    {
        if (cell is not null)
            DoHurtToList(v, GetVerticalBricks(cell, exclude, t), t, delay);
    }

    public void DoMissileHurtToRandomTarget(int v, HarmType t) => DoHurtToABrick(GetMissileTarget(), v, t, 0);

    public void DoHurtToRandomTarget(int v, HarmType t) => DoHurtToABrick(GetRandomTarget(), v, t, 0);

    /// <summary>All ninjas that hang together with this one follow it, one after another.</summary>
    public void DoHurtNearCandy(CellUnit unit)
    {
        if (unit.GetMainCell() is not { } cell)
            return;
        var delay = 0.05f;
        foreach (var near in battleLevelController.GetLinkCellByType(cell, BrickType.Ninja))
        {
            if (near.Get<Candy>() is { } candy)
                candy.KillOther = false;
            DoHurtToABrick(near, BrickBase.SureKill, HarmType.Ball, delay);
            // Three linked ninjas are hit after 0.05, 0.10 and 0.15 seconds. The delay then stands
            // at 0.20, so the counter below is given a time later than the last hit.
            delay += 0.05f;
        }
        BattleBase.Running?.WaitCounterPlusThenMinus(delay);
    }
}
