namespace BrickVolley.Bench;

/// <summary>A full field of the widest level, as the undo copies it before each volley.</summary>
sealed class UndoCopy : Figure
{
    const int columns = 19, rows = 24;

    protected override string What => $"the undo's copy of {columns * rows} bricks";

    protected override double Bound => 8;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 30);
        FullBattle.Begin(game, 100, static _ => 50, columns, rows);
        List<double> times = [];
        for (var round = 0; round < 60; round++)
        {
            times.Add(ProcessorTime.Milliseconds(LevelManager.Instance.CopyUnitContent));
            game.Frame();
        }
        return Median(times[20..]);
    }
}
