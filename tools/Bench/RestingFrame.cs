/*
 * Counts the bytes this thread allocates per frame while 450 bricks rest. The first 300 frames
 * stay outside the count, and with a bound of zero any allocation misses it.
 */
namespace BrickVolley.Bench;

sealed class RestingFrame : Figure
{
    const int Frames = 300;

    protected override string What => "allocated by a frame in which nothing happens";

    protected override double Bound => 0;

    protected override string Unit => "bytes";

    protected override double Measure()
    {
        using var host = new SteppedHost();
        World.Scene.Add(Field.Build(450));
        host.Step(Frames);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(Frames);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }
}
