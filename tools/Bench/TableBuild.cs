namespace BrickVolley.Bench;

/// <summary>All tables of balance, as they are built at start-up.</summary>
sealed class TableBuild : Figure
{
    protected override string What => "all tables";

    protected override double Bound => 30;

    protected override string Unit => "ms";

    protected override double Measure() =>
        Median(Enumerable.Range(0, 5).Select(static _ => ProcessorTime.Milliseconds(ConfigManager.Instance.InitConfig)).ToList());
}
