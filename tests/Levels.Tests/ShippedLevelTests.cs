namespace BrickVolley.Levels.Tests;

public class ShippedLevelTests
{
    public static TheoryData<string> Roads => new(Road.All);

    [Fact]
    public void Levels_keep_all_rules() => Assert.Empty(Checker.Check());

    [Theory, MemberData(nameof(Roads))]
    public void Levels_are_what_the_plan_makes_and_the_bots_have_played(string name)
    {
        var road = new Road(name);
        Assert.Empty(road.Unmeasured());
        Assert.Equal(road.Make().Select(LevelFiles.ToBytes), LevelFiles.ReadAll(name).Select(LevelFiles.ToBytes));
    }

    /// <summary>Colours follow the hit points, and so they only come out right if these do.</summary>
    [Theory, MemberData(nameof(Roads))]
    public void Pictures_show_the_colours_in_which_they_are_drawn(string name)
    {
        var (road, library, wrong) = (new Road(name), new Library(), new List<string>());
        foreach (var (row, level) in road.Rows.Zip(road.Make()))
        {
            var (board, paint, columns) = (library.Compose(row), new Paint(level), level.levelConfig.Col);
            var legend = library.Picture(row).Legend;
            var bottom = level.list.Min(unit => unit.CellIndex / columns);
            foreach (var unit in level.list.Where(unit => unit.CellIndex / columns < LevelMetrix.FindRowSizeByCol(columns) && unit.Kind.Picture.Contains("{colour}")))
            {
                var (x, y) = (unit.CellIndex % columns - (columns - board.Columns) / 2, unit.CellIndex / columns - bottom);
                if (legend.IsPlain(board[x, y]) && board[x, y] != paint.Of(unit))
                    wrong.Add($"{row.Picture}, {x} {y}: {board[x, y]} is shown as {paint.Of(unit)}");
            }
        }
        Assert.True(wrong is [], string.Join('\n', wrong));
    }
}
