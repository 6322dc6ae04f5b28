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
        Assert.Equal(["TrafficLight1x2 0", "TrafficLight3x1 2", "Truck2x1 0", "Truck3x1 1"], level.list.Select(static unit => $"{unit.Kind.Type} {unit.Status}")
            .Where(static unit => unit.StartsWith('T') && !unit.StartsWith("Train")).Order(StringComparer.Ordinal));
        Assert.Equal("0 0 0 10 10 10 10", string.Join(' ', level.list.Where(static unit => unit.Kind.Collects == WinConditonType.Train)
            .OrderByDescending(static unit => unit.CellIndex / 10).ThenBy(static unit => unit.CellIndex).Select(static unit => unit.Status)));
    }
}
