namespace BrickVolley.Levels;

/// <summary>Whether the game shows bricks in the colours in which they are drawn: colours follow the hit points.</summary>
static class Shades
{
    public static IEnumerable<Fault> Check(Road road)
    {
        var library = new Library();
        foreach (var (row, level) in road.Make(road.Ready))
            if (Check(library, row, level).FirstOrDefault() is { } wrong)
                yield return new(road.Folder, row.Level, -1, wrong);
    }

    /// <returns>What is shown otherwise than drawn.</returns>
    public static IEnumerable<string> Check(Library library, PlanRow row, LevelData level)
    {
        var (board, paint, columns) = (library.Compose(row), new Paint(level), level.levelConfig.Col);
        var legend = library.Picture(row).Legend;
        // A picture may begin with rows in which only something lands.
        var lowest = Enumerable.Range(0, board.Rows).First(y => Enumerable.Range(0, board.Columns).Any(x => !board.IsFree(x, y)));
        var bottom = level.list.Min(unit => unit.CellIndex / columns) - lowest;
        foreach (var unit in level.list.Where(unit => unit.CellIndex / columns < LevelMetrix.FindRowSizeByCol(columns) && unit.Kind.Picture.Contains("{colour}")))
        {
            var (x, y) = (unit.CellIndex % columns - (columns - board.Columns) / 2, unit.CellIndex / columns - bottom);
            if (legend.IsPlain(board[x, y]) && board[x, y] != paint.Of(unit))
                yield return $"row {y + 1}, column {x + 1}: {board[x, y]} is shown as {paint.Of(unit)}; another brick of that size may be too strong";
        }
    }
}
