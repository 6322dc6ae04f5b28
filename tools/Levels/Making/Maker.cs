namespace BrickVolley.Levels;

/// <summary>Turns a row of the plan into a level. The same plan and drawings always give the same bytes.</summary>
sealed class Maker(Library library, Measures measures)
{
    public LevelData Make(PlanRow row)
    {
        var board = library.Compose(row);
        var level = new Layout(board, library.Picture(row.Picture), row.Pace.HitsAt(row.Like), Frame.Around(board, row)).Build();
        var config = level.levelConfig;
        config.Number = row.Level;
        config.TargetTypes = row.Asks is [] ? [WinConditonType.AllBrick] : row.Asks;
        config.TargetNumbers = [.. config.TargetTypes.Select(type => level.list.Sum(unit => unit.Kind.CountFor(type)))];
        var measure = measures.Of(row.Level) ?? Measure.Guess(level);
        (config.InitBallCount, config.StarScore) = (measure.Balls, [.. measure.Stars]);
        return level;
    }
}
