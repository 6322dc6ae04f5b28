namespace BrickVolley.Levels;

/// <summary>Turns a row of the plan into a level. The same plan and drawings always give the same bytes.</summary>
sealed class Maker(Library library, Measures measures)
{
    public LevelData Make(PlanRow row)
    {
        var (board, picture) = (library.Compose(row), library.Picture(row));
        row = row.With(picture);
        var level = new Layout(board, picture, row.Strongest, Frame.Around(board, row)).Build();
        var config = level.levelConfig;
        (config.Number, config.RoundCounter) = (row.Level, row.Rounds);
        var asks = row.Asks is [] ? [.. picture.Asks.DefaultIfEmpty(WinConditonType.AllBrick).Select(static type => (Type: type, Number: 0))] : row.Asks;
        // The game hides carrots in levels of its own accord and has no number for them in level files.
        if (asks.Any(static ask => ask.Type == WinConditonType.Carrot))
            throw new FormatException($"level {row.Level}: no level can ask for carrots, the game hides them itself at Easter");
        config.TargetTypes = [.. asks.Select(static ask => ask.Type)];
        config.TargetNumbers = [.. asks.Select(ask => ask.Number > 0 ? ask.Number : level.CountFor(ask.Type))];
        var measure = measures.Of(row.Level) ?? Measure.Guess(level);
        (config.InitBallCount, config.StarScore) = (row.Balls > 0 ? row.Balls : measure.Balls, [.. measure.Stars]);
        return level;
    }
}
