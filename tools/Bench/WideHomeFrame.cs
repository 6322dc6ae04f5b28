namespace BrickVolley.Bench;

/// <summary>Beside the view there is more to paint.</summary>
sealed class WideHomeFrame : HomeFrame
{
    protected override string What => "of the processor's time for a frame of the home screen in a wide window, with what is painted beside it";

    protected override int Width => 1706;
}
