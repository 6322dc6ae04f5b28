/*
 * Draws small levels as text and checks the units that Layout makes of them. A drawing is a
 * legend, an empty line and the picture; Draw sends it through Drawing, Picture and Layout, while
 * the first test reads its picture from a file. Covered are sizes and directions, the values a
 * legend can set, links between units, and the messages for drawings and letters that are refused.
 */
namespace BrickVolley.Levels.Tests;

public class LetterTests
{
    /// <summary>A letter covers as many cells as its kind has, and cabins find their heads.</summary>
    [Fact]
    public void A_drawing_says_how_large_vehicles_are_and_what_trains_pull()
    {
        string[] lines = ["}}}.^h.vvv", "EEcc^f.{{.", "..cccEE..."];
        var path = Path.GetTempFileName();
        File.WriteAllLines(path, lines);
        var level = new Layout(new Board(lines), Picture.Read(path), 50, new(10, 13, 6)).Build();
        File.Delete(path);
        (level.levelConfig.Number, level.levelConfig.InitBallCount, level.levelConfig.StarScore) = (1400, 20, [1, 2, 3]);
        (level.levelConfig.TargetTypes, level.levelConfig.TargetNumbers) = ([WinConditonType.Train], [7]);

        Assert.Empty(new Rules(LevelMetrix.NORMAL_LEVEL, level).Check());
        // Trains are left out here, as they are compared below. Equal letters that touch become
        // one vehicle of that size: ^ above ^ is a TrafficLight1x2, and {{ is a Truck2x1.
        Assert.Equal(["TrafficLight1x2 0", "TrafficLight3x1 2", "Truck2x1 0", "Truck3x1 1"], level.list.Select(static unit => $"{unit.Kind.Type} {unit.Status}")
            .Where(static unit => unit.StartsWith('T') && !unit.StartsWith("Train")).Order(StringComparer.Ordinal));
        // The upper train is a head of two cells and two cabins, three units with status 0. In the
        // lower one three cabins stand left of the head, which makes four units with status 10.
        // Together they are the 7 that the target asks for.
        Assert.Equal("0 0 0 10 10 10 10", string.Join(' ', level.list.Where(static unit => unit.Kind.Collects == WinConditonType.Train)
            .OrderByDescending(static unit => unit.CellIndex / 10).ThenBy(static unit => unit.CellIndex).Select(static unit => unit.Status)));
    }

    /// <summary>
    /// Only \n separates lines here. A text without a legend must still begin with the empty line.
    /// </summary>
    static LevelData Draw(string text)
    {
        var picture = new Picture("test", Drawing.Of(text.Split('\n')));
        return new Layout(picture.Board, picture, 100, new(15, 19, 6)).Build();
    }

    /// <summary>Cells of one letter, as many as the kind has.</summary>
    [Fact]
    public void Any_kind_can_be_drawn_by_its_name()
    {
        // Those that belong to others find their own place among them.
        foreach (var kind in BrickKind.All.Where(static kind => kind.Tie is null))
        {
            // The letter fills a block of the kind's own size, for a 2x2 kind AA above AA.
            // Assert.Single then shows that the cells became one unit and not four.
            var level = Draw($"A {kind.Type} 40 status 1\n\n{string.Join('\n', Enumerable.Repeat(new string('A', kind.Columns), kind.Rows))}");
            Assert.Equal((kind.Type, 1), (Assert.Single(level.list).Kind.Type, level.list[0].Status));
        }
    }

    [Fact]
    public void A_legend_says_hit_points_pieces_and_partners()
    {
        // A bare number is scaled, so 25 becomes 50 and 10 becomes 20, though the 999 of Toast
        // stays as it is. With = the number is taken as written, so 7 stays 7.
        var level = Draw("y Campass 25 status 2\nT Toast 999\nE Orange =7\nk BrickKey 5 to M\nL LockBox\nM LockBox\nc Cake 10 CAKE_HP1 0\n\nyT.E\nkL.M\ncc.k\ncc..");
        // Counts in the order of the level's list, from 0.
        CellUnitData Find(BrickType kind, int nth = 0) => level.list.Where(unit => unit.Kind.Type == kind).ElementAt(nth);

        Assert.Equal([50, 999, 7, 20], [Find(BrickType.Campass).HpValue, Find(BrickType.Toast).HpValue, Find(BrickType.Orange).HpValue, Find(BrickType.Cake).HpValue]);
        // A data name with a value in the legend ends up in the unit's own data.
        Assert.Equal(0, Find(BrickType.Cake).GetCellUnitValue(CellUnitDataType.CAKE_HP1));
        // Both keys belong to the box that is farther from the first one.
        var box = level.list.Single(static unit => unit.Kind.Type == BrickType.LockBox && unit.HpValue == 2);
        // The box was picked by its 2 hit points, as many as there are keys, and both keys must
        // carry its id.
        Assert.Equal([box.Id, box.Id], [Find(BrickType.BrickKey).GetCellUnitValue(CellUnitDataType.LINKID), Find(BrickType.BrickKey, 1).GetCellUnitValue(CellUnitDataType.LINKID)]);
    }

    /// <summary>The letters that plain bricks have are for frozen ones.</summary>
    [Fact]
    public void Plain_bricks_that_are_named_are_not_frozen() => Assert.Equal((30, 0), Draw("r Normal =30\n\nr").list is [var only] ? (only.HpValue, only.Status) : default);

    /// <summary>
    /// Both letters belong to other kinds already. A drawing's own legend may give y a new meaning,
    /// as above, but two kinds can't share a letter by default.
    /// </summary>
    [Theory]
    [InlineData('~')]
    [InlineData('y')]
    public void A_letter_that_is_taken_is_refused_and_free_ones_are_named(char letter)
    {
        var candle = BrickKind.Of(BrickType.Coke) with { Letters = [new(letter)] };
        var message = Assert.Throws<FormatException>(() => Legend.Sort([.. BrickKind.All, candle])).Message;
        Assert.Contains($"\"{letter}\" is taken", message);
        // Takes the first letter the message offers and tries it, so that the advice is shown to
        // work.
        var free = message.Split("of that size: ")[1][0];
        Assert.NotEmpty(Legend.Sort([.. BrickKind.All, candle with { Letters = [new(free)] }]));
    }

    /// <summary>
    /// In turn: a kind that doesn't exist, a word that is no setting, a letter without a meaning,
    /// and a partner that isn't in the picture.
    /// </summary>
    [Theory]
    [InlineData("a Nothing 5\n\na", "no brick is called \"Nothing\"")]
    [InlineData("a Campass 5 colour 3\n\na", "nobody knows what \"colour\" is")]
    [InlineData("\ny€", "nothing is drawn with \"€\"")]
    [InlineData("k BrickKey 5 to L\n\nk", "there is none")]
    public void What_cannot_be_drawn_is_named(string text, string why) => Assert.Contains(why, Assert.Throws<FormatException>(() => Draw(text)).Message);
}
