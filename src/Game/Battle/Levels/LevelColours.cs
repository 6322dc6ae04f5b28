namespace BrickVolley;

/// <summary>The colours that the game gives a level's bricks when they come into sight, page by page.</summary>
public sealed class LevelColours
{
    /// <summary>The game measures colours by the strongest brick of a group, or by this if all are weaker.</summary>
    public const int LeastMeasure = 50;

    readonly LevelData level;
    readonly Dictionary<(int, BloodCalType), int> strongest;

    public LevelColours(LevelData level)
    {
        this.level = level;
        strongest = level.list.GroupBy(Group).ToDictionary(static group => group.Key,
            static group => Math.Max(LeastMeasure, group.Max(static unit => unit.HpValue)));
    }

    /// <summary>From 0, yellow, to 4, red.</summary>
    public int Of(CellUnitData unit)
    {
        var measure = Group(unit).Kinds == BloodCalType.Default ? unit.HpValue : strongest.GetValueOrDefault(Group(unit), LeastMeasure);
        return Math.Clamp((int)MathF.Ceiling(unit.HpValue * 5f / Math.Max(1, measure)) - 1, 0, 4);
    }

    (int Page, BloodCalType Kinds) Group(CellUnitData unit)
    {
        var columns = level.levelConfig.Col;
        return (unit.CellIndex / columns / LevelMetrix.FindRowSizeByCol(columns), BrickDataBase.GetBloodTypeByBrickType(unit.Kind.Type));
    }
}
