/*
 * Takes the median of 600 frames of the home screen, after ten seconds in which it comes to rest.
 * A subclass may widen the window through Width.
 */
namespace BrickVolley.Bench;

class HomeFrame : Figure
{
    const int Frames = 600;

    protected override string What => "of the processor's time for a frame of the home screen, without the drawing itself";

    protected override double Bound => 6;

    protected override string Unit => "ms";

    protected virtual int Width => 540;

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 12, Width);
        game.Run(10);
        return Median([.. Enumerable.Range(0, Frames).Select(_ => game.Frame())]);
    }
}
