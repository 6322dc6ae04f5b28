namespace BrickVolley.Levels;

/// <summary>Somebody sits in a pit: the stone must fall on the shark, if there is one, before a wheel lets the water out.</summary>
sealed class PitGoal(BattleBase battle) : Goal(battle)
{
    /// <summary>Nothing else weighs as much.</summary>
    const float rescue = 1000;

    readonly bool hasShark = LevelManager.Instance.battleLevelController.levelGrid.unitList.Exists(static unit => unit.Get<StoneTrap>() is { hasSharkDie: false });

    public override float WorthOf(CellUnit unit, float harm, bool isDead) =>
        base.WorthOf(unit, harm, isDead) * (IsWheel(unit) ? hasShark ? 0 : 6 : IsStone(unit) && hasShark ? 6 : 1);

    public override float WorthOf(IReadOnlyList<CellUnit> dead)
    {
        var first = dead.FirstOrDefault(static unit => IsWheel(unit) || IsStone(unit));
        return !dead.Any(IsWheel) ? 0 : hasShark && IsWheel(first!) ? -rescue : rescue;
    }

    static bool IsWheel(CellUnit unit) => unit.UnitPrefabKey is BrickType.WaterValve2X1 or BrickType.WaterValve3X1;

    static bool IsStone(CellUnit unit) => unit.UnitPrefabKey is BrickType.TreeStone2x1 or BrickType.TreeStone3x1;
}
