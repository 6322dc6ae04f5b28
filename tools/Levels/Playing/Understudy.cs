/*
 * Swaps every brick of the given type for ordinary ones, cell by cell and with the level's typical
 * hits, so that the same level can be played without its lead.
 */
namespace BrickVolley.Levels;

/// <summary>Plays a level's lead as plain bricks, to show what the lead is good for.</summary>
static class Understudy
{
    public static void Replace(LevelData level, BrickType lead)
    {
        // The middle value, read before anything is removed: 5, 9, 20 and 40 give 20, and a level
        // without plain bricks gives 30.
        var plain = level.list.Where(static unit => Likeness.IsPlain(unit.Kind)).Select(static unit => unit.HpValue).Order().ToArray();
        var hits = plain is [] ? 30 : plain[plain.Length / 2];
        var id = level.list.Max(static unit => unit.Id);
        // Copied first, because the loop changes the list it reads from.
        foreach (var unit in level.list.Where(unit => unit.Kind.Type == lead).ToArray())
        {
            level.list.Remove(unit);
            for (var y = 0; y < unit.Kind.Rows; y++)
                for (var x = 0; x < unit.Kind.Columns; x++)
                    level.AddCellUnitData(new()
                    {
                        PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Normal)),
                        CellIndex = unit.CellIndex + y * level.levelConfig.Col + x, HpValue = hits,
                        list = [new(CellUnitDataType.ID, ++id)],
                    });
        }
    }
}
