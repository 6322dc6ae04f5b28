namespace BrickVolley.Levels;

/// <summary>Turns a row of the plan into a level. The same plan and drawings always give the same bytes.</summary>
sealed class Maker(Library library, Measures measures)
{
    public LevelData Make(PlanRow row)
    {
        var picture = library.Picture(row.Picture);
        var board = picture.Board.Copy();
        // Each level has a chance of its own, so that a change to one leaves the others alone.
        var random = new Random(row.Level);
        foreach (var motif in row.Motifs)
            if (!library.Motif(motif).Apply(board, random))
                throw new InvalidOperationException($"level {row.Level}: there is no place for \"{motif}\" in \"{row.Picture}\"");
        var level = new Layout(board, picture, row.Pace.HitsAt(row.Level), Frame.Around(board, row.Bottom)).Build();
        var config = level.levelConfig;
        config.Number = row.Level;
        config.IsHard = row.Pace.Name == "hard";
        SetTargets(level, row.Asks);
        var measure = measures.Of(row.Level) ?? Measure.Guess(level);
        (config.InitBallCount, config.StarScore) = (measure.Balls, [.. measure.Stars]);
        return level;
    }

    static void SetTargets(LevelData level, WinConditonType[] asks)
    {
        var config = level.levelConfig;
        config.TargetTypes = asks is [] ? [WinConditonType.AllBrick] : asks;
        config.TargetNumbers = [.. config.TargetTypes.Select(type => type == WinConditonType.AllBrick ? 0 : level.list.Count(unit => KindOf(unit).Collects == type))];
    }

    public static BrickKind KindOf(CellUnitData unit)
    {
        var name = BrickDataBase.GetStringByIndex(unit.PrefabIndex);
        return BrickKind.All.First(kind => kind.Type.ToString() == name);
    }
}
