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

    public CellUnit? GetRandomTarget() => AnyOf(Units.FindAll(static unit => unit.Get<BrickBase>() is { isDie: false }));

    public CellUnit? GetMissileTarget() =>
        GetBest(Units.FindAll(static unit => unit.Get<BrickBase>() is { ShouldBeTarget: true }));

    /// <summary>For the player's own missiles.</summary>
    public CellUnit? GetMissileTargetWithExtra() =>
        GetBest(Units.FindAll(static unit => unit.Get<BrickBase>() is { ShouldBeTargetByItemMissile: true }));

    /// <summary>Up to two that a snow shot may freeze.</summary>
    public List<CellUnit> GetSnowLaucherTargets()
    {
        var found = Units.FindAll(static unit => TypeCanBeSnowTarget(unit.UnitPrefabKey)
            && unit.cellState == CellState.Normal && !SnowLaucher.currentHoldCU.Contains(unit)
            && unit.GetMainCell() is { } cell && cell.ToPoint().Y >= 2);
        if (found.Count <= 2)
            return found;
        var first = Any(found);
        found.Remove(first);
        return [first, Any(found)];
    }

    static bool TypeCanBeSnowTarget(BrickType kind) => kind is BrickType.Switch or BrickType.InvsibleSwich or BrickType.Bubble
        or BrickType.HorizontalBomb or BrickType.VerticalBomb or BrickType.Missile or BrickType.Campass or BrickType.WaterMelon
        or BrickType.WaterMelonPieces or BrickType.Orange or BrickType.Virus or BrickType.JucieWaterMelon or BrickType.BlackBerry
        or BrickType.Kiwi or BrickType.CureBrick;

    static CellUnit? GetBest(List<CellUnit> candidates)
    {
        if (candidates.Count < 2)
            return candidates.FirstOrDefault();
        var best = candidates.Max(caculateAttkCorder);
        return AnyOf(candidates.FindAll(unit => caculateAttkCorder(unit) == best));
    }

    /// <summary>The higher, the sooner a missile flies there: first what the level asks for, then what lies lowest.</summary>
    static int caculateAttkCorder(CellUnit unit)
    {
        var (column, row) = unit.GetMainCell()?.ToPoint() ?? default;
        var byRow = 100 - row;
        var order = unit.GetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT);
        return unit.UnitPrefabKey switch
        {
            BrickType.Washer => 60000 + byRow,
            BrickType.Toast => 50000 + byRow,
            var kind when kind.IsTrafficLight() => 40000 - column - 20 * row + byRow,
            BrickType.Chicken when unit.Get<Chicken>() is { curStatus: 0 } => 28000 + byRow,
            BrickType.TrainHead or BrickType.TrainCabin => 25000 + (unit.Get<TrainCabin>()?.OrderOffset ?? 0) + order,
            var kind when kind.IsStoneStatue() => 20000 + order,
            BrickType.Wood1 or BrickType.Wood2 or BrickType.Wood3 => 10000 + byRow,
            _ => byRow,
        };
    }

    static CellUnit? AnyOf(List<CellUnit> units) => units.Count > 0 ? Any(units) : null;

    static T Any<T>(IReadOnlyList<T> list) => list[Rng.Int(0, list.Count)];
}
