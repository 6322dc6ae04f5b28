namespace BrickVolley.Bench;

/// <summary>
/// Something that must stay fast. Every class of this kind is found and measured; its name selects it on the
/// command line.
/// </summary>
abstract class Figure
{
    protected abstract string What { get; }

    protected abstract double Bound { get; }

    protected abstract string Unit { get; }

    protected abstract double Measure();

    /// <summary>Prints the figure's line; false when it missed its bound.</summary>
    internal bool Check()
    {
        var value = Measure();
        var isMet = value <= Bound;
        Console.WriteLine($"{(isMet ? "ok    " : "MISSED")} {GetType().Name,-16} {value,8:0.00} of {Bound:0.##} {Unit}: {What}");
        return isMet;
    }

    protected static double Median(List<double> values)
    {
        values.Sort();
        return values[values.Count / 2];
    }
}
