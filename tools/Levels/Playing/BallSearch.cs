namespace BrickVolley.Levels;

/// <summary>
/// Finds how many balls let a player win as often as wanted. It weighs many ways in which wins could grow with the balls,
/// and each game tells more of them apart.
/// </summary>
sealed class BallSearch
{
    /// <summary>Balls come in steps.</summary>
    const int step = 5;

    public const int Fewest = 20, Most = 250;

    /// <summary>With less than this left for it, nothing will come any more; but a loss or two may always be bad luck.</summary>
    const double hope = 0.02;
    const int badLuck = 2;

    /// <param name="Middle">With so many balls every second game is won.</param>
    /// <param name="Width">How gradually wins grow, as a share of the balls.</param>
    readonly record struct Way(double Middle, double Width)
    {
        public double Wins(int balls) => 1 / (1 + Math.Exp((Math.Log(Middle) - Math.Log(balls)) / Width));
    }

    readonly Way[] ways = [.. from middle in Enumerable.Range(0, 60)
                              from width in (double[])[0.05, 0.1, 0.2, 0.35]
                              select new Way(8 * Math.Pow(1.08, middle), width)];
    readonly double[] weights;
    readonly double wanted;
    int losses;

    public BallSearch(double wanted)
    {
        // Nobody wins every time.
        this.wanted = Math.Min(wanted, 0.97);
        weights = [.. ways.Select(way => 1 / (double)ways.Length)];
    }

    /// <summary>The fewest that seem to do; what to try next.</summary>
    public int Balls => Enumerable.Range(Fewest / step, (Most - Fewest) / step).Select(static steps => steps * step)
        .FirstOrDefault(balls => Wins(balls) >= wanted, Most);

    public static int RoundUp(float balls) => (int)MathF.Ceiling(balls / step) * step;

    /// <summary>Not even the most balls would do.</summary>
    public bool IsHopeless => losses > badLuck && ways.Index().Sum(way => way.Item.Wins(Most) >= wanted ? weights[way.Index] : 0) < hope;

    double Wins(int balls) => ways.Index().Sum(way => weights[way.Index] * way.Item.Wins(balls));

    public void Learn(int balls, bool won)
    {
        losses += won ? 0 : 1;
        for (var i = 0; i < ways.Length; i++)
            weights[i] *= ways[i].Wins(balls) is var wins && won ? wins : 1 - wins;
        var sum = weights.Sum();
        for (var i = 0; i < ways.Length; i++)
            weights[i] /= sum;
    }
}
