namespace BrickVolley;

/// <summary>Refuses what would hang or break a battle: levels are also downloaded and made by hand.</summary>
public sealed partial class LevelData
{
    // Far above any level that can be played.
    const int mostRows = 2000;
    const int mostBalls = 5000;
    const int mostBricks = 5000;
    const int mostPercent = 1000;

    static void CheckHeader(LevelConfigStruct level)
    {
        LevelMetrix.FindRowSizeByCol(level.Col);
        Check(level.Row is > 0 and <= mostRows, "rows", level.Row);
        Check(level.InitBallCount is > 0 and <= mostBalls, "balls", level.InitBallCount);
        Check(level.BallSize <= mostPercent, "percent ball size", level.BallSize);
        Check(level.BallSpeed <= mostPercent, "percent ball speed", level.BallSpeed);
    }

    void CheckUnit(CellUnitData unit)
    {
        var kind = BrickDataBase.GetStringByIndex(unit.PrefabIndex);
        if (unit.CellIndex < 0 || unit.CellIndex >= levelConfig.Row * levelConfig.Col)
            throw new InvalidDataException($"a {kind} lies in cell {unit.CellIndex}, outside of the level");
    }

    /// <summary>Cells have entries of their own on the first page only: that is the field.</summary>
    void CheckCell(CellData cell)
    {
        var field = LevelMetrix.FindRowSizeByCol(levelConfig.Col) * levelConfig.Col;
        if (cell.CellIndex < 0 || cell.CellIndex >= Math.Min(field, levelConfig.Row * levelConfig.Col))
            throw new InvalidDataException($"cell {cell.CellIndex} lies outside of the field");
    }

    static void Check(bool isGood, string what, int value)
    {
        if (!isGood)
            throw new InvalidDataException($"{value} {what} can't be played");
    }
}
