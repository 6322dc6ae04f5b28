namespace BrickVolley.Bench;

/// <summary>The real thing: a full field of the widest level, as the undo copies it before each volley.</summary>
sealed class UndoCopy : Figure
{
    const int columns = 19, rows = 24;

    protected override string What => $"the undo's copy of {columns * rows} bricks";

    protected override double Bound => 8;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var battle = new BattleField(columns, 0, rows, hits: 50);
        List<double> times = [];
        for (var round = 0; round < 60; round++)
        {
            times.Add(Milliseconds(BattleField.Field.CopyUnitContent));
            battle.Host.Step();
        }
        return Median(times[20..]);
    }
}
