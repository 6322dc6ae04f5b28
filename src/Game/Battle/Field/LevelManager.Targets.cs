namespace BrickVolley;

/// <summary>What to aim at, for everything that looks for a target by itself.</summary>
public sealed partial class LevelManager
{
    List<CellUnit> Units => battleLevelController.levelGrid.unitList;

    public GridCell? GetCellInBattleByWorldPos(Vector2 pos) =>
        battleLevelController.GetcellByPos(pos - battleLevelController.GridContainer.Position, itemWidth);

    public GridCell GetRandomCellInBattle() => Any(battleLevelController.levelGrid.cellList);

    public CellUnit? GetCellUnitByIndex(int index) => Units.Find(unit => unit.GetMainCell()?.Index == index);

    public List<CellUnit> GetCellUnitsByRowRange(int start, int end) => battleLevelController.GetUnitsByRowRange(start, end);

    public void RemoveUnitFromBattleGrid(CellUnit unit) => battleLevelController.RemoveUnit(unit, false);

    /// <summary>For lightning.</summary>
    public CellUnit? GetRandomTarget() =>
        AnyOf(Units.FindAll(static unit => !unit.Kind.Is(BrickTraits.Airy) && unit.Get<BrickBase>() is { isDie: false }));

    public CellUnit? GetMissileTarget() =>
        GetBest(Units.FindAll(static unit => unit.Get<BrickBase>() is { ShouldBeTarget: true }));

    /// <summary>For the player's own missiles, which aren't wasted on what they can't hurt. Null when there is nothing to hit.</summary>
    public CellUnit? GetMissileTargetWithExtra() =>
        GetBest(Units.FindAll(static unit => unit.Get<BrickBase>() is { ShouldBeTargetByItemMissile: true } brick && brick.IsHurtBy(HarmType.Missile)));

    /// <summary>Up to two that a snow shot may freeze.</summary>
    public List<CellUnit> GetSnowLaucherTargets()
    {
        var found = Units.FindAll(static unit => unit.Kind.Is(BrickTraits.SnowTarget)
            && unit.cellState == CellState.Normal && !SnowLaucher.currentHoldCU.Contains(unit)
            && unit.GetMainCell() is { } cell && cell.ToPoint().Y >= 2);
        if (found.Count <= 2)
            return found;
        var first = Any(found);
        found.Remove(first);
        return [first, Any(found)];
    }

    internal static CellUnit? GetBest(List<CellUnit> candidates)
    {
        if (candidates.Count < 2)
            return candidates.FirstOrDefault();
        var best = candidates.Max(caculateAttkCorder);
        return AnyOf(candidates.FindAll(unit => caculateAttkCorder(unit) == best));
    }

    /// <summary>
    /// The higher, the sooner a missile flies there: first what the level asks for, then what lies lowest. What balls fly
    /// through only helps the player, so it comes last.
    /// </summary>
    static int caculateAttkCorder(CellUnit unit)
    {
        var byRow = 100 - (unit.GetMainCell()?.ToPoint().Y ?? 0);
        var rank = unit.Kind.Is(BrickTraits.Airy) ? -1000 : unit.Kind.Rank;
        return rank + (unit.Get<BrickBehaviour>()?.MissileOrder(byRow) ?? byRow);
    }

    static CellUnit? AnyOf(List<CellUnit> units) => units.Count > 0 ? Any(units) : null;

    static T Any<T>(IReadOnlyList<T> list) => list[Rng.Int(0, list.Count)];
}
