/*
 * Times sleeping copies of one field of bricks in 60 rounds and returns the median of the last 40,
 * so the first 20 only warm up.
 */
namespace BrickVolley.Bench;

/// <summary>What the undo does at the start of every volley.</summary>
sealed class DeepCopy : Figure
{
    const int Bricks = 450;

    protected override string What => $"a sleeping copy of {Bricks} bricks with all they carry";

    protected override double Bound => 5;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        World.Reset();
        var field = World.Scene.Add(Field.Build(Bricks));
        List<double> times = [];
        Node? copy = null;
        for (var round = 0; round < 60; round++)
        {
            // The last copy goes before the clock starts, so its end isn't counted and copies
            // don't pile up.
            copy?.DestroyNow();
            times.Add(Milliseconds(() => copy = field.CopyAsleep()));
        }
        return Median(times[20..]);
    }
}
