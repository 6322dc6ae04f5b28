namespace BrickVolley.Levels;

/// <summary>Where a picture hangs in the field.</summary>
/// <param name="Page">Rows of the field.</param>
/// <param name="Bottom">The picture's lowest row.</param>
readonly record struct Frame(int Columns, int Page, int Bottom)
{
    /// <summary>Fields with more columns have rather small bricks.</summary>
    const int mostColumns = 15;

    /// <summary>Players need so many volleys in any case.</summary>
    const int lowest = 6;

    /// <summary>
    /// The narrowest field on which the picture hangs as high as the level's pace wants, or else nearly so. Of pictures
    /// that are too tall for it the rest enters later.
    /// </summary>
    public static Frame Around(Board board, PlanRow row)
    {
        var wanted = row.Bottom > 0 ? row.Bottom : row.Pace.Room;
        var all = Enumerable.Range(0, LevelMetrix.PageSizeSettingCount)
            .Select(static i => (Columns: LevelMetrix.PageSizeSettingList[i, 0], Page: LevelMetrix.PageSizeSettingList[i, 1]))
            .Where(field => field.Columns >= board.Columns && (field.Columns - board.Columns) % 2 == 0)
            .Where(field => row.Columns is 0 || row.Columns == field.Columns)
            .Select(field => new Frame(field.Columns, field.Page, Math.Min(wanted, field.Page - 1 - board.Rows))).ToArray();
        if (all is [])
            throw new FormatException($"level {row.Level}: no field {(row.Columns > 0 ? $"of {row.Columns} columns " : "")}can hold a picture of {board.Columns} columns in its middle");
        var good = all.Where(frame => frame.Bottom >= Math.Min(wanted, lowest)).ToArray();
        return good is [] ? all[0] with { Bottom = wanted }
            : good.Where(static frame => frame.Columns <= mostColumns).DefaultIfEmpty(good[0]).MaxBy(static frame => frame.Bottom);
    }
}
