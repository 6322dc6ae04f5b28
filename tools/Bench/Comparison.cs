namespace BrickVolley.Bench;

/// <summary>Our time as a multiple of another's. Both take turns, so that a busy machine slows both.</summary>
abstract class Comparison : Figure
{
    const int WarmUps = 20, Rounds = 101;

    protected sealed override string Unit => "times";

    protected abstract void Ours();

    protected abstract void Theirs();

    protected override double Measure()
    {
        List<double> ours = [], theirs = [];
        for (var round = -WarmUps; round < Rounds; round++)
        {
            var (a, b) = (Milliseconds(Ours), Milliseconds(Theirs));
            if (round < 0)
                continue;
            ours.Add(a);
            theirs.Add(b);
        }
        return Median(ours) / Median(theirs);
    }
}
