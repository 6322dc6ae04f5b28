namespace BrickVolley.Levels;

/// <summary>Somebody sits in a pit: the stone must fall on the shark, if there is one, before a wheel lets the water out.</summary>
sealed class PitGoal(BattleBase battle) : Goal(battle)
{
    /// <summary>Nothing else weighs as much.</summary>
    const float rescue = 1000;

    readonly bool hasShark = LevelManager.Instance.battleLevelController.levelGrid.unitList
        .Exists(static unit => unit.Get<StoneTrap>() is { hasSharkDie: false });

    /// <summary>Of the wheel, as a share, before the stone falls. With more than half of it gone a ball less or more decides.</summary>
    float gone;

    bool hasStoneFallen;

    public override float WorthOf(CellUnit unit, float harm, bool isDead)
    {
        if (IsWheel(unit) && !hasStoneFallen)
            gone += harm / unit.Get<BrickBase>()!.hp;
        hasStoneFallen |= isDead && IsStone(unit);
        return base.WorthOf(unit, harm, isDead) * (IsWheel(unit) ? hasShark ? 0 : 6 : IsStone(unit) && hasShark ? 6 : 1);
    }

    public override float WorthOf(IReadOnlyList<CellUnit> dead)
    {
        var (isSafe, isOpen) = (!hasShark || hasStoneFallen && gone <= 0.5f, dead.Any(IsWheel));
        (gone, hasStoneFallen) = (0, false);
        return !isOpen ? 0 : isSafe ? rescue : -rescue;
    }

    /// <summary>Where the next thing is that a lesson would point at, in degrees.</summary>
    public static float DirectionOf(BattleBase battle)
    {
        var units = LevelManager.Instance.battleLevelController.levelGrid.unitList;
        var target = units.Find(unit => IsStone(unit) && units.Exists(static pit => pit.Get<StoneTrap>() is { hasSharkDie: false }))
            ?? units.Where(IsWheel).MinBy(wheel => Vector2.Distance(wheel.CenterPos(), battle.startPos));
        var way = target is null ? Vector2.UnitY : target.CenterPos() - battle.startPos;
        return Math.Clamp(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, 10, 170);
    }

    static bool IsWheel(CellUnit unit) => unit.UnitPrefabKey is BrickType.WaterValve2X1 or BrickType.WaterValve3X1;

    static bool IsStone(CellUnit unit) => unit.UnitPrefabKey is BrickType.TreeStone2x1 or BrickType.TreeStone3x1;
}
