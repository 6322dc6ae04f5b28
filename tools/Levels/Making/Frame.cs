namespace BrickVolley.Levels;

/// <summary>Where a picture hangs in the field.</summary>
/// <param name="Page">Rows of the field.</param>
/// <param name="Bottom">The picture's lowest row.</param>
readonly record struct Frame(int Columns, int Page, int Bottom)
{
    /// <summary>So many volleys pass at least before the lowest bricks are at the bottom.</summary>
    const int lowest = 6;

    /// <summary>
    /// The narrowest field on which the picture hangs high enough, so that players have time and balls find a way past
    /// it. Of pictures that are too tall for any the rest enters later.
    /// </summary>
    /// <param name="bottom">0 leaves the choice open.</param>
    public static Frame Around(Board board, int bottom)
    {
        var fields = Enumerable.Range(0, LevelMetrix.PageSizeSettingCount)
            .Select(static i => (Columns: LevelMetrix.PageSizeSettingList[i, 0], Page: LevelMetrix.PageSizeSettingList[i, 1]))
            .Where(field => field.Columns >= board.Columns && (field.Columns - board.Columns) % 2 == 0).ToArray();
        foreach (var (columns, page) in fields)
            if (Highest(page) is var highest && highest >= (bottom > 0 ? bottom : lowest))
                return new(columns, page, bottom > 0 ? bottom : highest);
        return new(fields[0].Columns, fields[0].Page, bottom > 0 ? bottom : lowest);

        // With a free row above, if the picture leaves so much room.
        int Highest(int page) => page - 1 - board.Rows - (page - 2 - board.Rows > lowest ? 1 : 0);
    }
}
